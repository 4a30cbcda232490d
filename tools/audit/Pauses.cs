/*
 * Notes when a fight runs on although it should wait: after Escape, while input is blocked, and on
 * the return from an absence. Each look is compared with the one before through ran, which is why
 * ran is set last in Look.
 */
namespace Vornic.Tools;

/// <summary>A running fight waits for whoever presses Escape, comes back to it, or can't steer.</summary>
sealed class Pauses(Audit audit) : AuditCheck(audit)
{
    /// <summary>The hero may get up so long.</summary>
    const float LongestBlock = 1.5f;
    static readonly TimeSpan shortAbsence = TimeSpan.FromSeconds(1.5);

    bool ran,
        ranBeforeAbsence;
    DateTime? left;
    float blocked;

    public override void Begin() => (ran, left, blocked) = (false, null, 0);

    public override void Look()
    {
        bool goesOn = Fight is { Ended: false } fight && fight.GetPauseRef() == 0,
            runs = goesOn && !General.mg.gGameCtrl.GetHasGlobalTouchMask();
        if (Input.Back && ran && runs && !Popups.Open.Any())
            Note("Escape doesn't pause the fight");
        blocked = goesOn && !runs ? blocked + Time.Delta : 0;
        if (blocked > LongestBlock)
        {
            Note($"the fight goes on in {Fight!.m_TaskModeMgr.GetCurTaskMode()?.GetType().Name} while he can't steer", $"stage {Fight.GetPassData().id}");
            // Minus infinity stays so whatever is added, so one block gives one note; its end sets
            // the sum back to 0.
            blocked = float.NegativeInfinity;
        }
        ComeAndGo(runs);
        ran = runs;
    }

    void ComeAndGo(bool runs)
    {
        if (!World.HasFocus)
        {
            // Look hasn't updated ran yet, so the first look without focus still finds the state
            // from before the absence, and later ones keep it.
            ranBeforeAbsence = left == null ? ran : ranBeforeAbsence;
            left ??= Time.Now;
            return;
        }
        if (left is { } since && ranBeforeAbsence && runs && Time.Now - since > shortAbsence)
            Note("the fight goes on as soon as he comes back");
        left = null;
    }
}
