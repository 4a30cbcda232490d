/*
 * Switches one heart between whole and broken, with a short punch when it breaks.
 */
namespace Vornic;

public sealed class FightUI_HeartItem : UIView
{
    public Node heart = null!,
        heartbreak = null!;

    public void Show(bool full)
    {
        if (heart.Active && !full)
            Tween.PunchScale(Node, .5f, .5f);
        (heart.Active, heartbreak.Active) = (full, !full);
    }
}
