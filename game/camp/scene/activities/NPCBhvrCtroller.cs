namespace Vornic;

/// <summary>Every few seconds: starts the activities whose time has come, and shows which buildings are worn out.</summary>
public sealed class NPCBhvrCtroller : Component
{
    const float TickSeconds = 5;

    /// <summary>The slide when it is whole, and when it is broken.</summary>
    public Node MSlider1Go = null!,
        MSlider2Go = null!;

    /// <summary>What is only there while cinema and bonfire work.</summary>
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
            Tend(life.GetNeedRepairBonFire(), camp?.m_RepariBonFire, works => MFireEffect.Active = works, MNPCBhvrTaletelling, MNPCBhvrCDance, MNPCBhvrWarm);
        if (life.GetMovieActiveOpen())
            Tend(life.GetNeedRepairMovie(), camp?.m_RepariMovie, works => MMovieGo.Active = works, MNPCBhvrWatchMovie);
        if (life.GetSliderActiveOpen())
            Tend(life.GetNeedRepairSlider(), camp?.m_RepariSlider, SetSliderState, MNPCBhvrPlaySlider);
        if (steps.GetStepFinished(CampNpcBehaviorMgr.CookStep))
            Tend(life.GetNeedRepairCook(), camp?.m_RepairCook, null, MNPCBhvrCook);
    }

    /// <summary>A building holds one activity at a time, the first of its list that can start. It breaks only when that has ended.</summary>
    static void Tend(bool broken, Button? repair, Action<bool>? showWorking, params NPCBhvrBase[] activities)
    {
        bool busy = activities.Any(one => one.IsActInProgress()) || !broken && activities.Any(one => one.TriggerAct());
        if (broken && busy)
            return;
        repair?.Node.Active = broken;
        showWorking?.Invoke(!broken);
    }

    public void SetSliderState(bool ok) => (MSlider1Go.Active, MSlider2Go.Active) = (ok, !ok);
}
