namespace Vornic;

/// <summary>A skill's cell on the page of skills.</summary>
public sealed class SkillUI_item : UIView
{
    const int Highlight = 6;
    const float BurstSeconds = .8f,
        TipSeconds = .8f;

    public int Location;
    public Image bg = null!,
        icon = null!,
        m_lockIcon = null!,
        m_lv = null!,
        m_choose = null!;
    public Text name = null!,
        m_lvTxt = null!,
        m_num = null!;
    public WidgetGroup m_upTip = null!;

    [Optional]
    public Image? ProgressBar;

    // The values that the cell displays. While the roulette runs, the saved ones are already newer.
    int level,
        step;

    public bool IsLit { get; private set; }

    public void Show(SkillItem skill)
    {
        (level, step) = (skill.Level(), skill.Step());
        AssetHelper.SetSpriteByName(icon, skill.icon);
        AssetHelper.SetSpriteByName(m_lockIcon, skill.icon);
        name.ShowTip(skill.name);
        m_lvTxt.Content = $"{level}";
        (icon.Node.Active, m_lockIcon.Node.Active) = (level > 0, level == 0);
        m_lv.Node.Active = level > 0 && !skill.IsHp();
        name.Node.Active = !skill.IsHp();
        if (ProgressBar == null)
        {
            ChooseUI(false);
            return;
        }
        ProgressBar.Node.Active = skill.HasNextLevel();
        ProgressBar.FillAmount = SkillUI_tip.HpProgress(level);
    }

    /// <summary>Switches the roulette's light on a skill's cell on or off. It fades out after being switched off.</summary>
    public void ChooseUI(bool lit)
    {
        bg.ShowSprite(ResPathDef.SKILL_ITEM_BG, lit ? Highlight : step);
        m_lv.ShowSprite(ResPathDef.SKILL_ITEM_LV_BG, lit ? Highlight : step);
        bg.Alpha = m_lockIcon.Alpha = lit || level > 0 ? 1 : .5f;
        if (lit == IsLit)
            return;
        IsLit = lit;
        Tween.StopAll(m_choose.Node);
        if (lit)
            Glow(1);
        else
            Tween.Run(m_choose.Node, .22f, t => Glow(1 - t));

        void Glow(float strength) => (m_choose.Alpha, Node.LocalScale) = (strength, new(1 + .06f * strength));
    }

    public void Burst(string effect)
    {
        UiTools.GetEffect(effect, Node).Destroy(BurstSeconds);
        Tween.StopAll(icon.Node, finish: true);
        Tween.PunchScale(icon.Node, .45f, .5f);
    }

    /// <summary>Shows the gain as a text that rises and fades.</summary>
    public void SetUpTip(string gain, Shade color)
    {
        var tip = m_upTip.Node;
        m_num.Content = "+" + gain;
        m_num.SetColor(color);
        Tween.StopAll(tip);
        tip.Active = true;
        Tween
            .Run(tip, TipSeconds, t => (tip.Area!.Offset, m_upTip.Alpha) = (new(0, 90 * Tween.ApplyEase(Ease.OutCubic, t)), MathF.Min(1, 5 * (1 - t))))
            .Then(() => tip.Active = false);
    }
}
