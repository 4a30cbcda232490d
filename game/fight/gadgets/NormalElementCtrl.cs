/*
 * Shows the states that ElementCtrl reports through these overrides. The glow goes off when the
 * pad is used and returns only in TimeOver, so a used-up pad stays dark.
 */
namespace Vornic;

/// <summary>A pad that shows its charge as a bar, and glows while it can be used.</summary>
public sealed class NormalElementCtrl : ElementCtrl
{
    HoldProgress progress = null!;

    protected override void Init()
    {
        progress = Get<HoldProgress>()!;
        PowerDecreaseEnd();
    }

    protected override void PowerIncrease(float percent) => progress.Show(percent);

    protected override void PowerDecrease(float percent) => progress.Show(percent);

    protected override void PowerDecreaseEnd() => progress.Hide();

    protected override void PowerIncreaseEnd()
    {
        // A charge that completes in its first frame has never shown the bar, which then stays
        // hidden. Otherwise the bar is filled and stays full until the gadgets switch back.
        if (progress.IsShown)
            progress.Show(1);
        Glow(false);
    }

    protected override void TimeOver()
    {
        PowerDecreaseEnd();
        Glow(true);
    }

    protected override void Close() => PowerDecreaseEnd();

    void Glow(bool on) => Node.Find(GameConstVal.EffectNode)!.Active = on;
}
