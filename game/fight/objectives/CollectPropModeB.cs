/*
 * Adds radio messages to the collecting flow of the base: a hint shortly after the beginning, one
 * whenever CollectingProp names a listed pickup, and one for each pickup taken.
 */
namespace Vornic;

/// <summary>Objective: collect pickups that take some time. Trigger zones below the objective's node only work once it has begun.</summary>
public sealed class CollectPropModeB : CollectMode
{
    const int HintLine = 1,
        CollectingLine = 2,
        MoreLine = 3,
        LastLine = 4;
    const float HintAfter = 1;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        SetTriggerEventEnable(false);
    }

    public override void BeginTask()
    {
        Events.CollectingProp.Listen(CollectingProp);
        SetTriggerEventEnable(true);
        base.BeginTask();
        Node.After(HintAfter, Clock.Unpaused, () => BroadPlotTips(HintLine));
    }

    void CollectingProp(GameProp kind, Node pickup)
    {
        if (IsListed(pickup))
            BroadPlotTips(CollectingLine);
    }

    /// <summary>
    /// The pickup has already left m_Props, so an empty list means that it was the last one.
    /// </summary>
    protected override void OneTaken() => BroadPlotTips(m_Props.Count > 0 ? MoreLine : LastLine);

    protected override void Forget()
    {
        base.Forget();
        Events.CollectingProp.Forget(CollectingProp);
    }
}
