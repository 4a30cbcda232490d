namespace Vornic.DataMgr;

/// <summary>
/// The survivors. The roster counts all who have been rescued. Some of them stand in the camp as figures, which can have a task and have a
/// production slot. Survivors with a post (the old woman, the cook, …) always have a figure and don't count for the camp's level.
/// </summary>
public partial class NpcMgr : BaseDataMgr<NpcDTO>
{
    public const string Boy = "Npc_boy";
    const int BoyStage = 400009;

    static GameItemFactory Items => GameItemFactory.GetInstance();
    static bool TasksAreOpen => SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep);

    /// <summary>All gold from the camp is multiplied by this factor, which depends on the hero's level.</summary>
    public static double GoldFactor => TemplateHelper.GoldParamsConfig.Get(SystemMgr.Current.m_AttrMgr.GetLevel())?.coinParams ?? 1;

    public NpcMgr() => OnInit();

    public override void OnInit()
    {
        Init("npc");
        m_Data ??= new();
    }

    public void AfterInit()
    {
        // Survivors that this version doesn't know stay in the roster, in case a later one does, but have no figure.
        bool figuresLeft = m_Data.npcQuestList.RemoveAll(figure => SurvivorRow(figure?.npcId) == null) > 0;
        foreach (var slot in m_Data.npcRedHeartList)
            slot.MergeData();
        if (Calendar.GameDaysSince(ref m_Data.lastFreshTime) > 0)
            Fresh(true);
        else if (figuresLeft || m_Data.npcQuestList.Count > 0 && m_Data.npcRedHeartList.Count == 0)
            ResetRedHeartInfo(true);
        EndVainSearch();
        SyncShopCounts();
        InitCampBuff(false);
        ResetNpcAtkLevel();
        SaveData();
    }

    public List<NpcQuestItemDTO> NpcQuestList
    {
        get => m_Data.npcQuestList;
        set => Set(ref m_Data.npcQuestList, value);
    }

    [Kept]
    public double LastFreshTime
    {
        get => m_Data.lastFreshTime;
        set => Set(ref m_Data.lastFreshTime, value);
    }

    public double OpenCampTime
    {
        get => m_Data.OpenCampTime;
        set => Set(ref m_Data.OpenCampTime, value);
    }

    public int CampShowLevel
    {
        get => m_Data.campShowLevel;
        set => Set(ref m_Data.campShowLevel, value);
    }

    public Dictionary<string, ItemDTO> NpcMap
    {
        get => m_Data.npcMap;
        set => Set(ref m_Data.npcMap, value);
    }

    [Kept]
    public Dictionary<string, ItemDTO> NpcAwardMap
    {
        get => m_Data.npcAwardMap;
        set => Set(ref m_Data.npcAwardMap, value);
    }

    public Dictionary<string, int> CampShopTimesMap
    {
        get => m_Data.CampShopTimesMap;
        set => Set(ref m_Data.CampShopTimesMap, value);
    }

    public Dictionary<string, SkillItemDTO> CampBuffMap
    {
        get => m_Data.campBuffMap;
        set => Set(ref m_Data.campBuffMap, value);
    }

    public Dictionary<string, NpcQuestItemDTO> AchievementMap
    {
        get => m_Data.achievementMap;
        set => Set(ref m_Data.achievementMap, value);
    }

    // ---- the roster ----

    public static CampNpcItem? SurvivorRow(string? npcId) => npcId == null ? null : TemplateHelper.CampNpcConfig.Get(npcId);

    static CampNpcItem? SurvivorRow(int itemId) => SurvivorRow(TemplateHelper.ItemData.Get(itemId)?.name);

    public static bool HasPost(int itemId) => SurvivorRow(itemId) is { notFresh: 1 };

    public static bool HasPost(string? npcId) => SurvivorRow(npcId) is { notFresh: 1 };

    public static bool IsWorker(string? npcId) => npcId is SpecialItemIdConstVal.NPC_WORKER_STR or SpecialItemIdConstVal.NPC_WORKER01_STR;

    public ItemDTO? GetNpc(int itemId) => m_Data.npcMap.GetValueOrDefault($"{itemId}");

    [Kept]
    public ItemDTO? GetNpcAward(int itemId) => m_Data.npcAwardMap.GetValueOrDefault($"{itemId}");

    int Held(string? npcId) => npcId != null && TemplateHelper.GetItemDataByName(npcId) is { } item ? (int)Math.Round(GetNpc(item.id)?.num ?? 0) : 0;

    /// <summary>The number of rescued survivors. With <paramref name="ignore"/> those with a post are included.</summary>
    public int GetTotalNum(bool ignore) =>
        m_Data.npcMap.Values.Where(npc => SurvivorRow(npc.itemId) is { } row && (ignore || row.notFresh != 1)).Sum(npc => (int)Math.Round(npc.num));

    public int CalCampLevel() => TemplateHelper.GetCampLevel(GetTotalNum(false));

    /// <summary>
    /// How many survivors, those with a post included, the camp holds at a level. More raise its level. Null for the highest level, which has no
    /// limit.
    /// </summary>
    public int? GetCapacity(int campLevel) =>
        2 * campLevel < TemplateHelper.NpcMax.Length ? TemplateHelper.NpcMax[2 * campLevel - 1] + GetTotalNum(true) - GetTotalNum(false) : null;

    // ---- newcomers that the camp's page hasn't announced yet ----

    public void AddNewNpcCount(double n) => m_Data.newAddNpcCount += Math.Max(0, n);

    public double GetNewNpcAddCount() => m_Data.newAddNpcCount;

    public void ResetNpcAddCount()
    {
        m_Data.newAddNpcCount = 0;
        SaveData();
    }

    // ---- the guard and the shop ----

    public void FirstEnterFresh() => m_Data.FirstEnterFresh();

    public double GetGuardRewardCount() => m_Data.GetGuardCurDataRewardCount();

    public double AddGuardReward(Vector3 dstPos)
    {
        double gold = m_Data.AddGuardReward();
        if (gold <= 0)
            return gold;
        SaveData();
        Grant(new(SpecialItemIdConstVal.GOLD, gold, BehaviorTypeConstVal.OPT_GUARD_GENERATE_COIN), dstPos);
        return gold;
    }

    static void Grant(ItemDTO item, Vector3 fliesFrom)
    {
        Events.ShowRewardGetEffect.Send(item.itemId, item.num, fliesFrom);
        Items.AddItem(item);
    }

    // ---- the camp's goods ----

    /// <summary>How often an offer was bought. For an item that can only be owned once it matters only whether the player has it, wherever it came from.</summary>
    public int GetShopCount(CampShopItem offer) =>
        TemplateHelper.ItemData.Get(offer.propId)?.showtype is { } type
        && (ItemTypeConstVal.isWeapon(type) || type is ItemTypeConstVal.SKIN or ItemTypeConstVal.RESCUE)
            ? Math.Sign(Items.GetItem(offer.propId))
            : m_Data.CampShopTimesMap.GetValueOrDefault($"{offer.id}");

    public void CountPurchase(CampShopItem offer)
    {
        m_Data.CampShopTimesMap[$"{offer.id}"] = GetShopCount(offer) + 1;
        SaveData();
    }

    void SyncShopCounts() => CampShopTimesMap = TemplateHelper.CampShopConfig.items.ToDictionary(offer => $"{offer.id}", GetShopCount);
}
