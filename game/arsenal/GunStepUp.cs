/*
 * Covers a gun's step up from the question to the result, with a list of all steps.
 * ConfirmStepUpUI gets its price through Init, its gun through SetUiInfo and the deed itself
 * through SetConfirmAction, so its caller has to supply all three. WeaponGunStepUpSuccessUI reads
 * the step from the gun, so it expects the step to be done already. WeaponGunQulityListUI goes
 * through GunsStepUpConfig and marks where the carried gun stands.
 */
namespace Vornic;

/// <summary>Asks before a gun is stepped up: what it becomes, and what it costs.</summary>
public sealed class ConfirmStepUpUI : BaseUi
{
    public Button m_Btn1 = null!, m_Btn2 = null!;
    public Text m_GunName = null!;
    public Image m_toGun = null!, m_Stand = null!;
    public Node m_costTip = null!;
    public StepLines m_Lines = null!;
    public StepCosts m_CostNode = null!;

    Action? m_CofirmAction;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClick(TouchClose);
        m_Btn2.AddClick(OnConfirm);
    }

    public override void Init(object? arg)
    {
        if (arg is not StepPrice price) return;
        // With full, the owned amount is shown even where there is enough of a material.
        m_CostNode.Show(price, full: true);
        m_costTip.Active = price.StandIn > 0;
    }

    /// <summary>
    /// The level is the step before the change. With 2, the stand is that of step 3 and the lines
    /// compare 2 with 3, so a next step must exist in the tables.
    /// </summary>
    public void SetUiInfo(int qualityLevel, ItemItem itemCfg)
    {
        m_GunName.Content = TemplateHelper.GetTipsInCurLanguage(itemCfg.sourceLanguage);
        AssetHelper.SetSpriteByName(m_toGun, WeaponUI_WeaponItemUI.Picture(itemCfg));
        AssetHelper.SetSpriteByName(m_Stand, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, qualityLevel + 1));
        m_Lines.Show(itemCfg, qualityLevel);
    }

    public void SetConfirmAction(Action action) => m_CofirmAction = action;

    public void OnConfirm()
    {
        TouchClose();   // what follows may open the next window
        m_CofirmAction?.Invoke();
    }
}

/// <summary>Shows what a gun has become. Opened with its name.</summary>
public sealed class WeaponGunStepUpSuccessUI : BaseUi
{
    public Image m_bgBottom = null!, m_MatIcon = null!;
    public Node m_EffectPos = null!;
    public Text m_MatName = null!;
    public StepLines m_Lines = null!;
    public Button m_CloseBtn = null!;

    protected override void InitOnceInfo() => m_CloseBtn.AddClick(TouchClose);

    public override void Init(object? arg)
    {
        // With an unknown name or another argument the window stays unfilled, but its close button
        // works.
        if (arg is not string name || TemplateHelper.GetItemDataByName(name) is not { } gun) return;
        int step = GunRaise.Step(gun);
        AssetHelper.SetSpriteByName(m_bgBottom, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, step));
        AssetHelper.SetSpriteByName(m_MatIcon, WeaponUI_WeaponItemUI.Picture(gun));
        m_MatName.Content = TemplateHelper.GetTipsInCurLanguage(gun.sourceLanguage);
        // The gun already has its new step: at 3 the lines compare 2 with 3. The lower limit keeps
        // a gun of step 0 from asking the tables for step -1.
        m_Lines.Show(gun, Math.Max(0, step - 1));
        if (TemplateHelper.EffectData.Get(EffectConstVal.QUALITY_BG) is { } light) UiTools.GetEffect(string.Format(light.path, step), m_EffectPos, 53);
        Tween.PunchScale(m_MatIcon.Node, .2f, .5f).After(.15f);
    }
}

/// <summary>The qualities that a gun can reach, one after the other.</summary>
public sealed class WeaponGunQulityListUI : BaseUi
{
    const int LevelTip = 6213, AttackTip = 5433;

    public Button m_Btn1 = null!;
    public Cells<WeaponGunQulityListUI_item> m_item = null!;

    protected override void InitOnceInfo() => m_Btn1.AddClick(TouchClose);

    public override void Init(object? arg)
    {
        // Without a carried gun the steps are still listed, but no picture is set and no step is
        // marked.
        var carried = TemplateHelper.GetItemDataByName(SystemMgr.Current.m_WeaponMgr.GetCurMainWeapon());
        for (int step = 0; step < TemplateHelper.GunsStepUpConfig.items.Count; step++)
        {
            var row = TemplateHelper.GunsStepUpConfig.items[step];
            var cell = m_item.Add();
            AssetHelper.SetSpriteByName(cell.Get<Image>(), string.Format(ResPathDef.SKILL_ITEM_LV_BG, step));
            // All cells show the carried gun. The steps above Orange use its \"_s\" picture.
            if (carried != null) AssetHelper.SetSpriteByName(cell.icon, carried.image_grow + (step > (int)WeaponMgr.WeaponQuality.Orange ? "_s" : ""));
            cell.title.Content = TemplateHelper.GetTipsInCurLanguage(row.nameID);
            cell.level.Content = $"{TemplateHelper.GetTipsInCurLanguage(LevelTip)}: {row.maxLevel}";
            // Turns the factor into a percentage gain: 1.15 becomes 15. Rounding removes the small
            // error of the float subtraction.
            cell.attack.Content = TemplateHelper.GetTipsInCurLanguage(AttackTip, MathF.Round((row.atkParam - 1) * 100));
            // A step that doesn't raise the attack has no gain to show.
            cell.attack.Node.Active = row.atkParam > 1;
            cell.here.Active = carried != null && GunRaise.Step(carried) == step;
        }
    }
}

public sealed class WeaponGunQulityListUI_item : View
{
    public Image icon = null!;
    public Text title = null!, level = null!, attack = null!;
    public Node here = null!;
}
