/*
 * Waits until the hero gains the device, then counts down and calls HeldOut. Init looks up the
 * child nodes, BeginTask shows the device and listens for its events, GainProp sets the countdown
 * flag, and OnUpdate acts on it. A subclass's HeldOut has to lead to EndTask, as nothing else here
 * ends the objective.
 */
namespace Vornic;

/// <summary>The base of objectives in which the hero switches something on and then has to survive a countdown.</summary>
public abstract class HoldOutMode : BaseTaskMode
{
    public const string PropName = "NormalProp",
        EffectName = "NormalPropEffect",
        LandingClip = "helidown";
    protected const float LandingSeconds = 1;
    /// <summary>
    /// This and the next constants are positions in m_PlotTipsId; BroadPlotTips skips a position
    /// that is missing or holds no positive id.
    /// </summary>
    protected const int EndLine = 5;
    const int CollectingLine = 1,
        ActivatedLine = 2,
        ClockLabel = 3;

    protected BaseProp m_CurProp = null!;
    Node m_PropEffectNode = null!;
    Node? m_TriggerNode;

    /// <summary>The name of the child node that appears when the device has been switched on.</summary>
    public virtual string TriggerName => "TriggerNode";
    protected virtual bool TargetOutOfView => m_CurProp.IsAlive() && !m_CurProp.m_InCameraView;
    protected override bool OnlyAsks => true;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        // A missing entry yields 0 and fails the pattern, so the clock then has no label.
        if (m_PlotTipsId.ElementAtOrDefault(ClockLabel) is > 0 and var label)
            m_Tips = TemplateHelper.GetTipsInCurLanguage(label);
        // The device and its effect node must exist, whereas the trigger node is optional and is
        // checked before use.
        m_CurProp = Node.Find(PropName)!.Get<BaseProp>()!;
        m_PropEffectNode = Node.Find(EffectName)!;
        m_TriggerNode = Node.Find(TriggerName);
        SetTargetTsf(m_CurProp.Node);
    }

    public override void BeginTask()
    {
        Events.GainProp.Listen(GainProp);
        Events.CollectingProp.Listen(CollectingProp);
        base.BeginTask();
        BroadTargetTips(0);
        BroadPlotTips(0);
        m_CurProp.Node.Active = true;
        m_CurProp.Get<Collider>()!.Enabled = true;
    }

    void CollectingProp(GameProp kind, Node pickup)
    {
        if (pickup == m_CurProp.Node)
            BroadPlotTips(CollectingLine);
    }

    void GainProp(GameProp kind, Node pickup)
    {
        if (pickup != m_CurProp.Node)
            return;
        BroadPlotTips(ActivatedLine);
        m_StartCountDown = true;
        Activated();
        m_PropEffectNode.Active = true;
        if (m_TriggerNode != null)
            m_TriggerNode.Active = true;
    }

    protected override void OnUpdate()
    {
        if (!Running)
            return;
        UpdatePointArrow(TargetOutOfView);
        // Time stands still until the device is on. Passing false keeps BroadCoolDown from calling
        // EndTask, because HeldOut decides when the objective ends.
        if (!m_StartCountDown || (m_CountDownTime = BroadCoolDown(m_CountDownTime, false)) > 0)
            return;
        // Clearing the flag makes HeldOut run only once, even if it delays EndTask.
        m_StartCountDown = false;
        ClearClock();
        HeldOut();
    }

    protected virtual void Activated() { }

    protected abstract void HeldOut();

    /// <summary>Hides the signal and lets the helicopter with this name land.</summary>
    protected void Land(string helicopter)
    {
        m_PropEffectNode.Active = false;
        var node = Node.Find(helicopter)!;
        node.Active = true;
        node.Get<Animator>()?.Play(LandingClip);
    }

    public override void EndTask()
    {
        Forget();
        base.EndTask();
    }

    protected override void Forget()
    {
        Events.GainProp.Forget(GainProp);
        Events.CollectingProp.Forget(CollectingProp);
    }
}
