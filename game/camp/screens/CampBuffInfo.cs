namespace Vornic;

/// <summary>The texts and state of a buff for its window.</summary>
public sealed class CampBuffInfo(CampBuffItem row)
{
    static NpcMgr Survivors => SystemMgr.Current.m_NpcMgr;
    SkillItemDTO Saved => Survivors.CampBuffMap[row.id];

    public CampBuffItem Row => row;
    public string Name => TemplateHelper.GetTipsInCurLanguage(row.name);
    public int Level => Saved.level;
    public bool IsOpen => Saved.state != WeaponStateConstVal.NONE;
    public bool IsLocked => Survivors.LockBuff(Saved);
    public bool IsTop => Level >= NpcMgr.TopBuffLevel;
    public bool CanBeRaised => Survivors.CanRaiseBuff(row);
    public double? Cost => Survivors.GetBuffCost(row);
    public string Value => ValueAt(Level);

    public string Description =>
        IsTop ? TemplateHelper.GetTipsInCurLanguage(row.max_desc, Value)
        : Level == 0 ? TemplateHelper.GetTipsInCurLanguage(row.desc_nolearn, ValueAt(1))
        : TemplateHelper.GetTipsInCurLanguage(row.desc, Value, ValueAt(Level + 1));

    string ValueAt(int level) => GetPercentStr(row, NpcMgr.BuffColumn(row.id, level)?[0] ?? row.initValue);

    /// <summary>The increase that a buff brings over the value without it, in percent.</summary>
    public static string GetPercentStr(CampBuffItem row, float value) => NumberText.Percent((value - row.initValue) * (row.denominator == 1 ? 100 : 1), "0.#");

    /// <summary>Shows the buff's icon, half transparent while the buff is locked.</summary>
    public void ShowIcon(Image icon)
    {
        AssetHelper.SetSpriteByName(icon, row.icon);
        icon.SetColor(ColorUtil.GetSpecialColor(IsLocked, ColorUtil.m_HalfColor));
    }
}
