namespace Vornic;

/// <summary>An activity for which several survivors walk to their places, stay for a while and leave again.</summary>
public abstract class NPCBhvrGathering : NPCBhvrBase
{
    /// <summary>The least time that must be left of the day or night for a gathering to begin, in seconds of the camp's clock.</summary>
    protected const float m_ToEndMinTime = 150;

    /// <summary>The pause after an activity at the bonfire.</summary>
    protected const float FireRestSeconds = 15;

    enum Phase
    {
        None,
        Gathering,
        Running,
        Ending,
        Resting,
    }

    protected readonly List<GatheringBhvr> m_ActBehavior = [];
    Phase m_Phase;

    /// <summary>Seconds left of the gathering's present phase.</summary>
    float m_EndedTime;

    /// <summary>When the camp's page was left during a gathering, on the camp's clock.</summary>
    double? m_DisableTime;

    protected abstract (int Least, int Most) People { get; }

    /// <summary>The gathering's lengths in seconds: of the run, of everybody's leaving, and of the pause afterwards.</summary>
    protected abstract (float Run, float End, float Pause) Seconds { get; }

    protected abstract bool IsDue { get; }

    protected abstract GatheringBhvr NewParticipant();

    /// <summary>Saves the time at which the gathering has started.</summary>
    protected abstract void Stamp();

    /// <summary>Whether a gathering is due: at night, unless daybreak is near or it has already taken place in this night.</summary>
    protected static bool IsDueTonight(double lastStart, float leastLeft = m_ToEndMinTime) =>
        Life.GetToLightTime() >= leastLeft && !(lastStart > 0 && Life.GetCampCurTime() - lastStart < CampNpcBehaviorMgr.DayChangeSkyTime);

    protected virtual IEnumerable<NpcBehavior> Candidates() => Joinable();

    public override bool IsActInProgress() => m_Phase != Phase.None;

    public override bool TriggerAct()
    {
        if (IsActInProgress())
            return true;
        if (!IsDue)
            return false;
        var chosen = Candidates().Take(People.Most).ToList();
        if (chosen.Count < People.Least)
            return false;
        StartBhvr(chosen);
        return true;
    }

    protected virtual void StartBhvr(List<NpcBehavior> chosen)
    {
        Stamp();
        (m_Phase, m_DisableTime) = (Phase.Gathering, null);
        foreach (var body in chosen)
        {
            var participant = NewParticipant();
            participant.StartBhvr(body, Node, m_ActBehavior.Count);
            m_ActBehavior.Add(participant);
        }
        ShowEye(true);
    }

    protected override void OnUpdate()
    {
        if (m_Phase == Phase.None)
            return;
        m_ActBehavior.RemoveAll(static one => !one.MNpcBehavior.IsAlive());
        foreach (var participant in m_ActBehavior)
            participant.OnUpdate(Time.Delta);
        if (m_Phase == Phase.Gathering ? m_ActBehavior.TrueForAll(static one => one.InPlace) : (m_EndedTime -= Time.Delta) <= 0)
            NextPhase();
    }

    void NextPhase()
    {
        switch (m_Phase)
        {
            case Phase.Gathering:
                (m_Phase, m_EndedTime) = (Phase.Running, Seconds.Run);
                m_ActBehavior.ForEach(one => one.AllAreThere());
                break;
            case Phase.Running:
                (m_Phase, m_EndedTime) = (Phase.Ending, Seconds.End);
                m_ActBehavior.ForEach(one => one.End());
                break;
            case Phase.Ending:
                (m_Phase, m_EndedTime) = (Seconds.Pause > 0 ? Phase.Resting : Phase.None, Seconds.Pause);
                m_ActBehavior.ForEach(one => one.Release()); // some survivors may not have finished leaving after long frames
                Finish();
                m_ActBehavior.Clear();
                ShowEye(false);
                break;
            default:
                m_Phase = Phase.None;
                break;
        }
    }

    protected virtual void Finish() => Pay(m_ActBehavior.ConvertAll(one => one.MNpcBehavior));

    // ---- time on other pages counts as time of the run ----

    protected override void OnDisable()
    {
        if (m_Phase == Phase.Running)
            m_DisableTime = Life.GetCampCurTime();
    }

    protected override void OnEnable()
    {
        if (m_Phase == Phase.Running && m_DisableTime is { } since)
            m_EndedTime -= (float)(Life.GetCampCurTime() - since);
        m_DisableTime = null;
    }
}
