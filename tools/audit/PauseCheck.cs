namespace Vornic.Tools;

/// <summary>Checks that Escape and an absence pause a fight, and that a fight doesn't run while input is blocked.</summary>
sealed class PauseCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>The longest time for which a revival blocks the input, in seconds.</summary>
    const float LongestBlock = 1.5f;

    /// <summary>The longest absence after which the fight needn't be paused.</summary>
    static readonly TimeSpan shortAbsence = TimeSpan.FromSeconds(1.5);

    bool wasPlayable,
        leftPlayable;
    DateTime? left;
    float blocked;

    public override void OnStart() => (wasPlayable, left, blocked) = (false, null, 0);

    public override void OnFrame()
    {
        bool runs = Fight is { Ended: false } fight && fight.GetPauseRef() == 0,
            playable = runs && !General.mg.gGameCtrl.GetHasGlobalTouchMask();
        if (Input.WasBackPressed && wasPlayable && playable && !Popups.Open.Any())
            Add("Escape doesn't pause the fight");
        blocked = runs && !playable ? blocked + Time.Delta : 0;
        if (blocked > LongestBlock)
        {
            Add($"the fight goes on in {Fight!.m_TaskModeMgr.GetCurTaskMode()?.GetType().Name} with blocked input", $"stage {Fight.GetPassData().id}");
            blocked = float.NegativeInfinity;
        }
        CheckReturn(playable);
        wasPlayable = playable;
    }

    void CheckReturn(bool playable)
    {
        if (!World.HasFocus)
        {
            leftPlayable = left == null ? wasPlayable : leftPlayable;
            left ??= Time.Now;
            return;
        }
        if (left is { } since && leftPlayable && playable && Time.Now - since > shortAbsence)
            Add("the fight goes on as soon as the player is back");
        left = null;
    }
}
