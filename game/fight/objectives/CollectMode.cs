/*
 * Works through the list of pickups that are still to be taken. Init gathers them and turns their
 * colliders off; BeginTask turns these on and listens for GainProp. Each gained pickup leaves the
 * list, the count and the arrow's target are renewed, and AllTaken runs when nothing is left.
 */
namespace Vornic;

/// <summary>The base of objectives in which the hero collects the pickups below the objective's node. These are hidden until it begins.</summary>
public abstract class CollectMode : BaseTaskMode
{
    /// <summary>The pickups that are left to collect. The arrow points to the first.</summary>
    protected List<BaseProp> m_Props = [];
    /// <summary>
    /// Set once in Init, so that Taken can be derived: 5 pickups with 3 left gives 2.
    /// </summary>
    protected int m_TargetPropCount;

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.CollectProp;
    protected override bool OnlyAsks => m_TargetPropCount == 1; // a single thing isn't counted
    protected int Taken => m_TargetPropCount - m_Props.Count;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        Node.Active = false;
        base.Init(mgr, player);
        m_Props = Node.GetAll<BaseProp>(includeInactive: true);
        m_TargetPropCount = m_Props.Count;
        SetPropsEnable(false);
    }

    public override void BeginTask()
    {
        Events.GainProp.Listen(GainProp);
        SetPropsEnable(true);
        Node.Active = true;
        base.BeginTask();
        ShowCount();
        BroadPlotTips(0);
        SetTsf();
    }

    void SetPropsEnable(bool enable)
    {
        foreach (var prop in m_Props)
            prop.Get<Collider>()!.Enabled = enable;
    }

    void SetTsf() => SetTargetTsf(m_Props.FirstOrDefault()?.Node);

    void ShowCount() => BroadTargetTips(0, Taken, m_TargetPropCount);

    protected bool IsListed(Node pickup) => m_Props.Exists(prop => prop.Node == pickup);

    protected override void OnUpdate()
    {
        if (!Running)
            return;
        // The pattern needs a first pickup that is out of view, so an empty list hides the arrow
        // as well.
        UpdatePointArrow(m_Props is [{ m_InCameraView: false }, ..]);
        TimeLimitUp();
    }

    void GainProp(GameProp kind, Node pickup)
    {
        // Nothing is removed if the pickup isn't one of this objective's or has been counted
        // before.
        if (m_Props.RemoveAll(prop => prop.Node == pickup) == 0)
            return;
        ShowCount();
        SetTsf();
        OneTaken();
        if (m_Props.Count == 0)
            AllTaken();
    }

    protected virtual void OneTaken() { }

    protected virtual void AllTaken() => EndTask();

    public override void EndTask()
    {
        Forget();
        base.EndTask();
    }

    protected override void Forget() => Events.GainProp.Forget(GainProp);
}
