namespace Vornic.DataMgr;

/// <summary>
/// The survivors. The roster counts all who have come home; a share of them stands in the camp as figures, each with a task and a
/// production slot. Those with a post (the old woman, the cook, …) are there once, always have a figure, and don't count for the camp's level.
/// </summary>
public partial class NpcMgr : BaseDataMgr<NpcDTO>
{
    public const string Boy = "Npc_boy";
    const int BoyStage = 400009;

    static GameItemFactory Items => GameItemFactory.GetInstance();
    static bool TasksAreOpen => SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep);

    /// <summary>What the hero's level makes of all gold that the camp pays.</summary>
    public static double GoldFactor => TemplateHelper.GoldParamsConfig.Get(SystemMgr.Current.m_AttrMgr.GetLevel())?.coinParams ?? 1;

    public NpcMgr() => OnInit();

    public override void OnInit()
    {
        Init("npc");
        m_Data ??= new();
    }

    public void AfterInit()
    {
        // Who isn't in the game any more stays in the roster, in case he comes back, but has no figure.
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

    public ItemDTO? GetNpcAward(int itemId) => m_Data.npcAwardMap.GetValueOrDefault($"{itemId}");

    int Held(string? npcId) => npcId != null && TemplateHelper.GetItemDataByName(npcId) is { } item ? (int)Math.Round(GetNpc(item.id)?.num ?? 0) : 0;

    /// <summary>Survivors held, with or without those who have a post.</summary>
    public int GetTotalNum(bool ignore) =>
        m_Data.npcMap.Values.Where(npc => SurvivorRow(npc.itemId) is { } row && (ignore || row.notFresh != 1)).Sum(npc => (int)Math.Round(npc.num));

    public int CalCampLevel() => TemplateHelper.GetCampLevel(GetTotalNum(false));

    /// <summary>With how many survivors the camp grows beyond that level, those with a post included; null for the highest, which takes in everybody.</summary>
    public int? GetCapacity(int campLevel) =>
        2 * campLevel < TemplateHelper.NpcMax.Length ? TemplateHelper.NpcMax[2 * campLevel - 1] + GetTotalNum(true) - GetTotalNum(false) : null;

    // ---- who came since the camp last said so ----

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

    /// <summary>How often it was bought. What can be owned only once counts as bought, wherever it came from.</summary>
    public int GetShopCount(CampShopItem offer)
    {
        bool owned =
            TemplateHelper.ItemData.Get(offer.propId)?.showtype is { } type
            && (ItemTypeConstVal.isWeapon(type) || type is ItemTypeConstVal.SKIN or ItemTypeConstVal.RESCUE)
            && Items.GetItem(offer.propId) > 0;
        return Math.Max(m_Data.CampShopTimesMap.GetValueOrDefault($"{offer.id}"), owned ? 1 : 0);
    }

    public void CountPurchase(CampShopItem offer)
    {
        m_Data.CampShopTimesMap[$"{offer.id}"] = GetShopCount(offer) + 1;
        SaveData();
    }

    void SyncShopCounts() => CampShopTimesMap = TemplateHelper.CampShopConfig.items.ToDictionary(offer => $"{offer.id}", GetShopCount);
}
