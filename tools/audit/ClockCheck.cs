namespace Vornic.Tools;

/// <summary>Checks that the game's clock stands still in a pause and only there, and that the menu has no more objects after many fights than at first.</summary>
sealed class ClockCheck(Audit audit) : AuditCheck(audit)
{
    const int Visits = 5;
    const float Patience = 5;

    readonly List<int> counts = [];
    BaseScene? scene;
    int fewest;
    float stands;

    public override void OnStart()
    {
        counts.Clear();
        (scene, stands) = (null, 0);
    }

    public override void OnFrame()
    {
        if (General.mg.CurScene is not { } now)
            return;
        if (BaseScene.TimeScale == 0 != now.GetPauseRef() > 0)
            Add("the clock and the pauses disagree", $"{BaseScene.TimeScale} with {now.GetPauseRef()} pauses");
        if (Time.Scale != 1 && Fight is not { Ended: true })
            Add("the slow motion goes on");
        stands = Fight == null && BaseScene.TimeScale == 0 && !Popups.Open.Any() ? stands + Time.Delta : 0;
        if (stands > Patience)
        {
            Add("the menu's clock stands still");
            stands = float.NegativeInfinity;
        }
        CountObjects(now);
    }

    // Windows that were open stay in store, so the fewest objects of each visit to the menu count.
    void CountObjects(BaseScene now)
    {
        if (now != scene)
        {
            if (scene is MainScene && fewest < int.MaxValue)
                counts.Add(fewest);
            (scene, fewest) = (now, int.MaxValue);
            if (counts.Count >= 2 * Visits && counts.TakeLast(Visits).Min() > 1.2 * counts.Take(Visits).Max())
                Add("more and more objects are left over", string.Join(", ", counts));
        }
        if (now is MainScene && Windows.CheckPanelExit(Wndid.MainPanel))
            fewest = Math.Min(fewest, World.ComponentCount);
    }
}
