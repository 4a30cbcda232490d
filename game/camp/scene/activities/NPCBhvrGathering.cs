namespace Vornic;

/// <summary>An activity for which several people walk to their places, stay for a while, and part again.</summary>
public abstract class NPCBhvrGathering : NPCBhvrBase
{
    /// <summary>None begins with less of the day or the night left, in seconds of the camp's clock.</summary>
    protected const float m_ToEndMinTime = 150;

    /// <summary>After its people have left, the bonfire stays free for so long.</summary>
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

    /// <summary>Seconds that are left of the phase.</summary>
    float m_EndedTime;

    /// <summary>When the player looked away from a run, in milliseconds of the wall clock.</summary>
    double? m_DisableTime;

    protected abstract (int Least, int Most) People { get; }

    /// <summary>Seconds of the run, of the farewell, and of the rest after it.</summary>
    protected abstract (float Run, float End, float Pause) Seconds { get; }

    protected abstract bool IsDue { get; }

    protected abstract GatheringBhvr NewParticipant();

    /// <summary>Notes the start on the camp's clock.</summary>
    protected abstract void Stamp();

    /// <summary>At night, not shortly before daybreak, and not twice in one night.</summary>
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
                m_ActBehavior.ForEach(one => one.Release()); // after long frames some are not done with their farewell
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

    // ---- a run goes on while nobody looks ----

    protected override void OnDisable() => CacheBackTime();

    protected override void OnEnable() => CalcEndTime();

    protected override void OnFocus(bool gained)
    {
        if (gained)
            CalcEndTime();
        else
            CacheBackTime();
    }

    void CacheBackTime()
    {
        if (m_Phase == Phase.Running)
            m_DisableTime ??= DateTimeUtil.Now;
    }

    void CalcEndTime()
    {
        if (m_Phase == Phase.Running && m_DisableTime is { } since)
            m_EndedTime -= (float)Math.Max(0, DateTimeUtil.Now - since) / DateTimeUtil.m_Sec_Mills;
        m_DisableTime = null;
    }
}
