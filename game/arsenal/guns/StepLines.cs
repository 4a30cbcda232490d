/*
 * Fills two columns of texts, one for a step and one for the step after it, from tables indexed by
 * step.
 */
namespace Vornic;

/// <summary>A gun's quality, highest level and attack before and after a step.</summary>
public sealed class StepLines : UIView
{
    public Text m_old1 = null!,
        m_old2 = null!,
        m_old3 = null!,
        m_new1 = null!,
        m_new2 = null!,
        m_new3 = null!;

    /// <summary>
    /// The step after from must still be a valid index into the step, name and colour tables, so
    /// the highest step can't be passed.
    /// </summary>
    public void Show(ItemItem gun, int from)
    {
        Fill(gun, from, m_old1, m_old2, m_old3);
        Fill(gun, from + 1, m_new1, m_new2, m_new3);
    }

    static void Fill(ItemItem gun, int step, Text name, Text level, Text attack)
    {
        var guns = SystemMgr.Current.m_WeaponMgr;
        name.Content = TemplateHelper.GetTipsInCurLanguage(GameConstVal.QualityName[step]);
        level.Content = $"{TemplateHelper.GunsStepUpConfig.items[step].maxLevel}";
        // Both columns use the gun's present level, so the attacks differ only by the step.
        attack.Content = UiTools.FormateMoney(guns.GetWpnShowAtk(gun.name, guns.GetWeaponLevel(gun.name), step));
        var color = ColorUtil.GetColor(Config.Texts(ConfigKey.QUALITY_COLOR)[step]);
        foreach (var text in (Text[])[name, level, attack])
            text.SetColor(color);
    }
}
