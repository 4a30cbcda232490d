namespace Vornic;

/// <summary>The page of the hero's skills. So far it tells which ones there will be.</summary>
public sealed class SkillUI : BaseUi
{
    /// <summary>Skills can be learned in it.</summary>
    public static readonly bool IsOpen = false;

    public Cells<SkillUI_item> item = null!;

    protected override void InitOnceInfo()
    {
        foreach (var skill in TemplateHelper.SkillData.items.Where(s => s.id != GameConstVal.SExHp).OrderBy(s => s.location))
        {
            var cell = item.Add();
            AssetHelper.SetSpriteByName(cell.icon, skill.icon);
            cell.Skill = skill;
        }
    }

    public override void ChangeLanguage()
    {
        base.ChangeLanguage();
        foreach (var cell in Node.GetAll<SkillUI_item>())
            cell.Tell();
    }
}

public sealed class SkillUI_item : View
{
    public Image icon = null!;
    public Text title = null!,
        desc = null!;
    internal SkillItem? Skill;

    internal void Tell()
    {
        if (Skill == null)
            return;
        title.Content = TemplateHelper.GetTipsInCurLanguage(Skill.name);
        // "You run faster: +{0}": how much is not known before it is learned.
        desc.Content = TemplateHelper.GetTipsInCurLanguage(Skill.desc_nolearn).Split(':', '：')[0].Trim();
    }
}
