namespace Vornic.DataMgr;

// Buffs that the camp gives the hero in fights. They are unlocked by the camp's level and raised with hearts.
public partial class NpcMgr
{
    /// <summary>The buff that isn't bought: it grows with the number of survivors.</summary>
    public const string CrowdBuff = "buff_atkNpc";

    public static int TopBuffLevel => TemplateHelper.CampBuffDataConfig.items.Count;

    /// <summary>Unlocks and locks the buffs by the camp's level. Their own levels are kept.</summary>
    public void InitCampBuff(bool isSave)
    {
        int level = CalCampLevel();
        bool changed = false;
        foreach (var row in TemplateHelper.CampBuffConfig.items)
        {
            int state = level < row.campLevel ? WeaponStateConstVal.NONE : WeaponStateConstVal.EXIST;
            if (m_Data.campBuffMap.TryGetValue(row.id, out var buff) && buff.state == state)
                continue;
            buff ??= m_Data.campBuffMap[row.id] = new(row.id, row.unlockCost == 0 ? 1 : 0);
            buff.state = state;
            changed = true;
        }
        if (isSave && changed)
            SaveData();
    }

    public bool LockBuff(SkillItemDTO dto) => dto.level == 0 || dto.state == WeaponStateConstVal.NONE;

    /// <summary>The values of a buff at its level, its initial value while it is locked, or null if there is no such buff.</summary>
    public float[]? GetBuffParam(string key)
    {
        if (!m_Data.campBuffMap.TryGetValue(key, out var buff) || TemplateHelper.GetCampBuffById(key) is not { } row)
            return null;
        return LockBuff(buff) ? [row.initValue] : BuffColumn(key, buff.level);
    }

    public static float[]? BuffColumn(string column, int level) =>
        TemplateHelper.CampBuffDataConfig.Get(level) is { } values ? ReflectionUtil.GetValueByProperty<CampBuff_dataItem, float[]>(column, values) : null;

    public void ResetNpcAtkLevel()
    {
        if (!m_Data.campBuffMap.TryGetValue(CrowdBuff, out var buff))
            return;
        int survivors = GetTotalNum(true);
        Set(ref buff.level, 1 + TemplateHelper.CampBuffDataConfig.items.SkipLast(1).TakeWhile(row => survivors >= row.buff_atkNpc_cost[0]).Count());
    }

    // ---- raising ----

    /// <summary>The price of a buff's next level in hearts, or null at the highest level.</summary>
    public double? GetBuffCost(CampBuffItem row) =>
        m_Data.campBuffMap[row.id].level switch
        {
            0 => row.unlockCost,
            int level when level < TopBuffLevel => BuffColumn(row.id + GameConstVal.Cost, level)![0],
            _ => null,
        };

    /// <summary>Whether the buff can be raised now. Its icon then shows a mark.</summary>
    public bool CanRaiseBuff(CampBuffItem row) =>
        row.id != CrowdBuff && !LockBuff(m_Data.campBuffMap[row.id]) && GetBuffCost(row) <= Items.GetItem(SpecialItemIdConstVal.RED_HEART);

    public bool CanRaiseAnyBuff() => TemplateHelper.CampBuffConfig.items.Any(CanRaiseBuff);

    /// <summary>Learns a buff or raises its level. False when there are too few hearts.</summary>
    public bool RaiseBuff(CampBuffItem row)
    {
        if (GetBuffCost(row) is not { } cost)
            return false;
        var buff = m_Data.campBuffMap[row.id];
        bool isLearnt = buff.level > 0;
        var hearts = new ItemDTO(
            SpecialItemIdConstVal.RED_HEART,
            cost,
            isLearnt ? BehaviorTypeConstVal.OPT_CAMP_BUFF_UPGRADE : BehaviorTypeConstVal.OPT_CAMP_BUFF_UNLOCK
        )
        {
            paramStr1 = row.id,
            paramStr2 = isLearnt ? $"{buff.level}" : null,
        };
        if (!Items.ReduceItem(hearts))
            return false;
        buff.level++;
        SaveData();
        return true;
    }
}
