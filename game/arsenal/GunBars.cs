/*
 * Fills three bars from a gun's weaponParams in a short animation, and writes the same numbers as
 * text where the layout has labels for them.
 */
namespace Vornic;

/// <summary>The bars for a gun's attack, rate of fire and range, each from 0 to 100.</summary>
public sealed class GunBars : UIView
{
    public Image m_progress1 = null!,
        m_progress2 = null!,
        m_progress3 = null!;

    [Optional]
    public Text m_amount1 = null!,
        m_amount2 = null!,
        m_amount3 = null!;

    public void Show(ItemItem gun)
    {
        Image[] bars = [m_progress1, m_progress2, m_progress3];
        Text?[] amounts = [m_amount1, m_amount2, m_amount3];
        // A run still going for an earlier gun would keep writing its values to the same bars.
        Tween.StopAll(Node);
        Tween.Run(
            Node,
            .4f,
            t =>
            {
                // A parameter of 80 fills .4 of the bar at t = .5.
                for (int i = 0; i < bars.Length; i++)
                    bars[i].FillAmount = gun.weaponParams[i] / 100f * t;
            }
        );
        for (int i = 0; i < amounts.Length; i++)
            if (amounts[i] is { } amount)
                amount.Content = $"{gun.weaponParams[i]}";
    }
}
