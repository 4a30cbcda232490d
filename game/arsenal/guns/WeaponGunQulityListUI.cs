/*
 * Adds a row for each step in the step table, with its highest level and attack bonus, and marks
 * the one that the gun has reached; without a name, the carried gun is used.
 */
namespace Vornic;

/// <summary>The list of all qualities of a gun. Opened with its name.</summary>
[AsksForTips(LevelTip, AttackTip, Places = 1)]
public sealed class WeaponGunQulityListUI : BaseUi
{
    const int LevelTip = 16050,
        AttackTip = 5433;

    public Button m_Btn1 = null!;
    public ListCells<WeaponGunQulityListUI_item> m_item = null!;

    protected override void InitOnceInfo() => m_Btn1.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        var guns = SystemMgr.Current.m_WeaponMgr;
        var gun = TemplateHelper.GetItemDataByName(arg as string ?? guns.GetCurMainWeapon());
        // Null for an unknown gun or one that isn't open. Null equals no step, so no row is marked
        // then.
        int? reached = gun != null && guns.GetWeaponOpenState(gun) ? GunRaise.Step(gun) : null;
        for (int step = 0; step < TemplateHelper.GunsStepUpConfig.items.Count; step++)
        {
            var row = TemplateHelper.GunsStepUpConfig.items[step];
            var cell = m_item.Add();
            AssetHelper.SetSpriteByName(cell.Get<Image>(), string.Format(ResPathDef.SKILL_ITEM_LV_BG, step));
            if (gun != null)
                AssetHelper.SetSpriteByName(cell.icon, gun.image_grow + (step > (int)WeaponMgr.WeaponQuality.Orange ? "_s" : ""));
            cell.title.Content = TemplateHelper.GetTipsInCurLanguage(row.nameID);
            cell.level.Content = TemplateHelper.GetTipsInCurLanguage(LevelTip, row.maxLevel);
            // Turns the factor into a percentage: 1.25 gives 25. A factor of 1 or less has no
            // bonus to show, so its text is hidden.
            cell.attack.Content = TemplateHelper.GetTipsInCurLanguage(AttackTip, MathF.Round((row.atkParam - 1) * 100));
            cell.attack.Node.Active = row.atkParam > 1;
            cell.here.Active = step == reached;
        }
    }
}

public sealed class WeaponGunQulityListUI_item : UIView
{
    public Image icon = null!;
    public Text title = null!,
        level = null!,
        attack = null!;
    public Node here = null!;
}
