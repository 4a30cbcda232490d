namespace Vornic;

/// <summary>Starts activities that are due and shows which buildings are worn out. Checks both every few seconds.</summary>
public sealed class NPCBhvrCtroller : Component
{
    const float TickSeconds = 5;

    /// <summary>The models of the intact and of the broken slide.</summary>
    public Node MSlider1Go = null!,
        MSlider2Go = null!;

    /// <summary>The models that are shown only while the cinema or the bonfire isn't worn out.</summary>
    public Node MMovieGo = null!,
        MFireEffect = null!;
    public NPCBhvrTaletelling MNPCBhvrTaletelling = null!;
    public NPCBhvrDance MNPCBhvrCDance = null!;
    public NPCBhvrWarm MNPCBhvrWarm = null!;
    public NPCBhvrPlaySlider MNPCBhvrPlaySlider = null!;
    public NPCBhvrWatchMovie MNPCBhvrWatchMovie = null!;
    public NPCBhvrCook MNPCBhvrCook = null!;

    float m_CurTime;

    protected override void OnEnable() => m_CurTime = TickSeconds;

    protected override void OnUpdate()
    {
        if ((m_CurTime += Time.Delta) <= TickSeconds)
            return;
        m_CurTime = 0;

        var (steps, life, camp) = (SystemMgr.Current.m_CampGuidMgr, SystemMgr.Current.m_CampNpcBhvrMgr, CampsiteUI.Current);
        if (steps.GetStepFinished(CampNpcBehaviorMgr.BoneFireStep))
            Tend(life.GetNeedRepairBonFire(), CheckBoneFireAct, () => FireIsTaken, camp?.m_RepariBonFire, works => MFireEffect.Active = works);
        if (life.GetMovieActiveOpen())
            Tend(life.GetNeedRepairMovie(), MNPCBhvrWatchMovie, camp?.m_RepariMovie, works => MMovieGo.Active = works);
        if (life.GetSliderActiveOpen())
            Tend(life.GetNeedRepairSlider(), MNPCBhvrPlaySlider, camp?.m_RepariSlider, SetSliderState);
        if (steps.GetStepFinished(CampNpcBehaviorMgr.CookStep))
            Tend(life.GetNeedRepairCook(), MNPCBhvrCook, camp?.m_RepairCook, null);
    }

    bool FireIsTaken => MNPCBhvrTaletelling.IsActInProgress() || MNPCBhvrCDance.IsActInProgress() || MNPCBhvrWarm.IsActInProgress();

    /// <summary>Starts an activity at the bonfire, one at a time: storytelling is tried first, then the dance.</summary>
    bool CheckBoneFireAct() => !FireIsTaken && (MNPCBhvrTaletelling.TriggerAct() || MNPCBhvrCDance.TriggerAct() || MNPCBhvrWarm.TriggerAct());

    static void Tend(bool broken, NPCBhvrBase activity, Button? repair, Action<bool>? showWorking) =>
        Tend(broken, activity.TriggerAct, activity.IsActInProgress, repair, showWorking);

    /// <summary>Starts a building's activity if it is due. One that wears out meanwhile is shown as broken only afterwards.</summary>
    static void Tend(bool broken, Func<bool> start, Func<bool> isInUse, Button? repair, Action<bool>? showWorking)
    {
        if (!broken)
            start();
        else if (isInUse())
            return;
        repair?.Node.Active = broken;
        showWorking?.Invoke(!broken);
    }

    public void SetSliderState(bool ok) => (MSlider1Go.Active, MSlider2Go.Active) = (ok, !ok);
}
