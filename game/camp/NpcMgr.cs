namespace Vornic.DataMgr;

/// <summary>The survivors of the camp, their tasks, and what the camp does for the hero.</summary>
public class NpcMgr : BaseDataMgr<NpcDTO>
{
    const string CrowdBuff = "buff_atkNpc";

    public NpcMgr() => OnInit();

    public override void OnInit()
    {
        Init("npc");
        m_Data ??= new();
    }

    public void AfterInit()
    {
        InitCampBuff(false);
        ResetNpcAtkLevel();
        SaveData();
    }

    // ---- the roster ----

    public ItemDTO? GetNpc(int itemId) => m_Data.npcMap.GetValueOrDefault($"{itemId}");

    public ItemDTO? GetNpcAward(int itemId) => m_Data.npcAwardMap.GetValueOrDefault($"{itemId}");

    /// <summary>Came since the camp last said so.</summary>
    public void AddNewNpcCount(double n)
    {
        if (n > 0)
            m_Data.newAddNpcCount += n;
    }

    /// <summary>Survivors held, with or without those who have a post in the camp.</summary>
    public int GetTotalNum(bool ignore) => m_Data.npcMap.Values.Where(npc => ignore || !HasPost(npc.itemId)).Sum(npc => (int)Math.Round(npc.num));

    /// <summary>Such a survivor is there once and stays for good.</summary>
    public static bool HasPost(int itemId) => TemplateHelper.ItemData.Get(itemId) is { } item && TemplateHelper.CampNpcConfig.Get(item.name) is { notFresh: 1 };

    public int CalCampLevel() => TemplateHelper.GetCampLevel(GetTotalNum(false));

    public void SetShowBoyNpc(bool state)
    {
        m_Data.showBoyNpc = state;
        SaveData();
    }

    // ---- tasks ----

    public List<NpcQuestItemDTO> NpcQuestList => m_Data.npcQuestList;

    public List<NpcQuestItemDTO> GetNpcQuestItemDTOListByQuestId(int questId) => m_Data.npcQuestList.FindAll(task => task.npcQuestId == questId);

    public NpcQuestItemDTO? GetAchievementById(int id) => m_Data.achievementMap.Values.FirstOrDefault(step => step.npcQuestId == id);

    public NpcRedHeartItemDTO? GetRedHeartByIndex(int index) => m_Data.npcRedHeartList.ElementAtOrDefault(index);

    /// <summary>Moves on the tasks and achievements that count this.</summary>
    public void NpcQuestChange(float conditionType, double param1, double param2)
    {
        bool moved = false;
        foreach (var row in TemplateHelper.CampTaskConditonMap.GetValueOrDefault((int)conditionType) ?? [])
        {
            double[] report = [row.id, param1, param2];
            moved |=
                FilterFactory.m_Instance.FilterCampTask(row.taskCondition, report) | FilterFactory.m_Instance.FilterCampAchievement(row.taskCondition, report);
        }
        if (moved)
            SaveData();
    }

    /// <summary>Brings what the figures in the camp produce and use up to date. None stands there yet.</summary>
    public void FreshCampInfo() => SaveData();

    // ---- the camp's help in a fight ----

    /// <summary>Opens and locks the buffs by the camp's level. What was learnt stays.</summary>
    public void InitCampBuff(bool isSave)
    {
        int level = CalCampLevel();
        foreach (var row in TemplateHelper.CampBuffConfig.items)
        {
            if (!m_Data.campBuffMap.TryGetValue(row.id, out var buff))
                m_Data.campBuffMap[row.id] = buff = new(row.id, row.unlockCost == 0 ? 1 : 0);
            buff.state = level < row.campLevel ? WeaponStateConstVal.NONE : WeaponStateConstVal.EXIST;
        }
        if (isSave)
            SaveData();
    }

    public bool LockBuff(SkillItemDTO dto) => dto.level == 0 || dto.state == WeaponStateConstVal.NONE;

    /// <summary>The values of a buff, the one it starts from while it is locked; null for an unknown one.</summary>
    public float[]? GetBuffParam(string key)
    {
        if (!m_Data.campBuffMap.TryGetValue(key, out var buff) || TemplateHelper.GetCampBuffById(key) is not { } row)
            return null;
        if (LockBuff(buff))
            return [row.initValue];
        return TemplateHelper.CampBuffDataConfig.Get(buff.level) is { } values
            ? ReflectionUtil.GetValueByProperty<CampBuff_dataItem, float[]>(key, values)
            : null;
    }

    /// <summary>This buff isn't bought: it grows with the number of survivors.</summary>
    public void ResetNpcAtkLevel()
    {
        if (!m_Data.campBuffMap.TryGetValue(CrowdBuff, out var buff))
            return;
        var levels = TemplateHelper.CampBuffDataConfig.items;
        int survivors = GetTotalNum(true),
            level = 1 + levels.SkipLast(1).TakeWhile(row => survivors >= row.buff_atkNpc_cost[0]).Count();
        if (buff.level == level)
            return;
        buff.level = level;
        SaveData();
    }

    // ---- the camp's shop ----

    /// <summary>Purchases by the row of the shop.</summary>
    public Dictionary<string, int> CampShopTimesMap
    {
        get => m_Data.CampShopTimesMap;
        set
        {
            m_Data.CampShopTimesMap = value;
            SaveData();
        }
    }
}
