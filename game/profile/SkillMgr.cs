/*
 * Keeps a level, step and state for each skill, plus one purchase count shared by all skills, in
 * the record loaded under the key "skill". AfterInit brings the loaded data in line with the
 * current tables, and its steps depend on their order. LevelUp changes only a level; it neither
 * takes the price nor counts the purchase, so SetTimes must be called separately for the next
 * price to rise. A skill's value in a fight is the table value of its level plus a bonus for its
 * step.
 */
namespace Vornic.DataMgr;

/// <summary>The hero's permanent skills. The price of an upgrade rises with the number of upgrades bought for all skills together.</summary>
public class SkillMgr : BaseDataMgr<SkillDTO>
{
    static IReadOnlyList<SkillStepUpItem> Steps => TemplateHelper.SkillStepUpConfig.items;

    public SkillMgr() => OnInit();

    public override void OnInit()
    {
        Init("skill");
        // Creates an empty record if Init leaves none, because the other methods use m_Data
        // without a null check.
        m_Data ??= new();
    }

    protected override void Mend(SkillDTO record)
    {
        Mending.Within(ref record.times, 0);
        // Entries whose id has no row in SkillData are skipped and stay in the record unchanged.
        foreach (var (name, skill) in record.itemMap.Where(skill => TemplateHelper.SkillData.Get(skill.Key) != null))
        {
            Mending.Within(ref skill.level, 0, TemplateHelper.SkillDataConfig.items.Count);
            // ValueAt reads the first element for a level above 0, so the level drops until the
            // skill has a value there. With values only up to level 5, a saved 7 becomes 5; with
            // none it ends at 0, which uses init instead.
            while (skill.level > 0 && Values(skill.level, name).Length == 0)
                skill.level--;
            Mending.Within(ref skill.step, 0, Steps.Count - 1);
        }
    }

    public void AfterInit()
    {
        SetSkillState(Config.Text(ConfigKey.DEFAULT_SKILL), WeaponStateConstVal.EXIST);
        // Math.Max lets a step rise with the level but never fall, even if the step table now
        // yields a lower one.
        foreach (var row in TemplateHelper.SkillData.items)
            if (row.id != GameConstVal.SExHp)
                SetSkillStep(row.id, Math.Max(GetSkillStep(row.id), CalStep(row)));
        int hpLevel = GetSkillLevel(GameConstVal.SExHp);
        if (!m_Data.isRemoveHpTimes)
        {
            // Older versions counted levels of the health skill as upgrades.
            m_Data.times -= hpLevel;
            m_Data.isRemoveHpTimes = true;
            SaveData();
        }
        // Must follow the correction of times above, because the guaranteed level is computed from
        // times.
        ResetHpLevel(hpLevel);
    }

    // ---- one skill ----

    SkillItemDTO Entry(string skillName)
    {
        // Even a getter adds an entry for an unknown skill, with level 0 and state NONE. So don't
        // ask for new names while enumerating itemMap.
        if (!m_Data.itemMap.TryGetValue(skillName, out var entry))
            m_Data.itemMap[skillName] = entry = new(skillName, 0);
        return entry;
    }

    public int GetSkillLevel(string skillName) => Entry(skillName).level;

    public void SetSkillLevel(string skillName, int level) => Set(ref Entry(skillName).level, level);

    public int GetSkillStep(string skillName) => Entry(skillName).step;

    public void SetSkillStep(string skillName, int step) => Set(ref Entry(skillName).step, step);

    public int GetSkillState(string skillName) => Entry(skillName).state;

    public void SetSkillState(string skillName, int state) => Set(ref Entry(skillName).state, state);

    [Kept]
    public int GetSkillState(SkillItem itemConfig, int curCharLevel)
    {
        // Asking changes the data: a skill in state NONE becomes NEW, while other states are
        // returned as they are.
        if (GetSkillState(itemConfig.id) == WeaponStateConstVal.NONE)
            SetSkillState(itemConfig.id, WeaponStateConstVal.NEW);
        return GetSkillState(itemConfig.id);
    }

    /// <summary>
    /// The state check leaves out entries that Entry created merely because someone asked for them.
    /// </summary>
    public Dictionary<string, int> GetSkillLvMap() =>
        m_Data.itemMap.Where(skill => skill.Value.state > WeaponStateConstVal.NONE).ToDictionary(skill => skill.Key, skill => skill.Value.level);

    public int CalStep(SkillItem cfg) => CalStep(cfg, GetSkillLevel(cfg.id));

    /// <summary>The step that a skill has reached at a level.</summary>
    public static int CalStep(SkillItem cfg, int curLv)
    {
        // Takes the first step whose maxLevel isn't below the level, which relies on ascending
        // rows. With maxLevel 10, 20 and 30, level 10 gives step 0, level 11 gives 1, and level 35
        // falls through to the last step, 2.
        for (int i = 0; i < Steps.Count; i++)
            if (curLv <= Steps[i].maxLevel)
                return i;
        return Steps.Count - 1;
    }

    // ---- upgrades ----

    public int GetTimes() => m_Data.times;

    /// <summary>Counts a bought skill upgrade.</summary>
    public void SetTimes()
    {
        // GetSkillUpdateItem looks up row times + 1, so this moves the price of all skills to the
        // next row.
        m_Data.times++;
        SaveData();
    }

    /// <summary>The price of the next skill upgrade, or null if all are bought.</summary>
    public ItemDTO? GetSkillUpdateItem() =>
        TemplateHelper.SkillDataConfig.Get(m_Data.times + 1) is { } row
            ? new(SpecialItemIdConstVal.GOLD, row.coinCost, BehaviorTypeConstVal.OPT_SKILL_UPDATE)
            : null;

    public bool CanLevelUp(SkillItem skillItem, bool ignoreHp)
    {
        if (ignoreHp && skillItem.id == GameConstVal.SExHp || GetSkillUpdateItem() is not { } price)
            return false;
        int next = GetSkillLevel(skillItem.id) + 1;
        // Only logs. The method still returns false, since Values gives an empty array for a
        // missing row.
        if (TemplateHelper.SkillDataConfig.Get(next) == null)
            GameLogger.LogError(skillItem.id + "在等级表中不存在");
        return Values(next, skillItem.id).Length > 0 && skillItem.weight > 0 && GameItemFactory.GetInstance().GetItem(price.itemId) >= price.num;
    }

    public bool LevelUp(string skillName)
    {
        int level = GetSkillLevel(skillName);
        // Checks only the end of the table. Gold, weight and the skill's own values are tested by
        // CanLevelUp.
        if (level >= TemplateHelper.SkillDataConfig.items.Count)
            return false;
        SetSkillLevel(skillName, level + 1);
        return true;
    }

    /// <summary>Raises the health skill to the level that the number of bought upgrades guarantees. Returns whether it rose.</summary>
    public bool ResetHpLevel(int hpLevel)
    {
        var thresholds = Config.Ints(ConfigKey.HP_SKILL_SECURITY_AT_THE_END);
        // Each threshold strictly below times guarantees one level. With thresholds 5, 10 and 20
        // and times 11, sure is 2: level 0 rises to 2, 3 stays, and 5 is lowered to 3, for which
        // the result is false.
        int sure = thresholds.Count(threshold => threshold < m_Data.times),
            level = Math.Clamp(hpLevel, sure, thresholds.Length);
        if (level != hpLevel)
            SetSkillLevel(GameConstVal.SExHp, level);
        return level > hpLevel;
    }

    // ---- values ----

    public static float[] Values(int level, string skillName) =>
        TemplateHelper.SkillDataConfig.Get(level) is { } row ? ReflectionUtil.GetValueByProperty<Skill_dataItem, float[]>(skillName, row) ?? [] : [];

    /// <summary>The skill's value in a fight.</summary>
    public float CalSkillParam(string skillName) => ValueAt(skillName, GetSkillLevel(skillName), GetSkillStep(skillName));

    /// <summary>
    /// Level 0 ignores the step and needs a SkillData row. Above 0, a level value of 12 and a step
    /// bonus of 3 give 15; the level must have a value, as Mend ensures for loaded data.
    /// </summary>
    public static float ValueAt(string skillName, int level, int step) =>
        level == 0
            ? TemplateHelper.SkillData.Get(skillName)!.init
            : Values(level, skillName)[0] + ReflectionUtil.GetValueByProperty<SkillStepUpItem, float>(skillName, Steps[step]);

    public float GetHitTimeSkillParam() => CalSkillParam(GameConstVal.SExHitTime);
}
