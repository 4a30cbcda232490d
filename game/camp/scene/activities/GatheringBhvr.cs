using static Vornic.NPCBhvrBase;

namespace Vornic;

/// <summary>
/// What one survivor does during a gathering. He walks to his place, then <see cref="Stay"/> and later <see cref="Leave"/> run: they start
/// an animation and yield the seconds until their next step.
/// </summary>
public abstract class GatheringBhvr
{
    // Lengths of the animation clips.
    protected const float SitSeconds = 3.4f,
        WarmSeconds = 7,
        CheerSeconds = 3.34f,
        ApplaudSeconds = 3.7f,
        SitCheerSeconds = 5,
        SitApplaudSeconds = 3;
    const float UnitsASecond = 2;

    IEnumerator<float>? m_Script;
    Vector3 m_StartPos;
    float m_CurTime,
        m_Wait,
        m_MoveTime;
    bool m_Released;

    public NpcBehavior MNpcBehavior { get; private set; } = null!;

    /// <summary>Whether the survivor has taken his place. The activity begins when all have.</summary>
    public bool InPlace { get; protected set; }

    /// <summary>The activity's node, which is also its center, and the node of the survivor's place.</summary>
    protected Node Middle { get; private set; } = null!;
    protected Node MTargetPoint => Middle.Children[MIndex];

    /// <summary>The index of the survivor's place. The first to be chosen has place 0.</summary>
    protected int MIndex { get; private set; }

    protected CampNpcItem Row => MNpcBehavior.GetCampNpcItem();

    /// <summary>The direction that the survivor faces at his place.</summary>
    protected virtual Vector3 Facing => Middle.Position - MTargetPoint.Position;

    protected abstract IEnumerable<float> Stay();

    protected abstract IEnumerable<float> Leave();

    public void StartBhvr(NpcBehavior body, Node middle, int index)
    {
        (MNpcBehavior, Middle, MIndex, m_StartPos) = (body, middle, index, body.Node.Position);
        m_MoveTime = MathF.Max(Vector3.Distance(m_StartPos, MTargetPoint.Position) / UnitsASecond, .1f);
        body.SetNpcLock(true);
        body.Node.Up = MTargetPoint.Position - m_StartPos;
        Play(Walk);
    }

    public void OnUpdate(float dt)
    {
        m_CurTime += dt;
        if (m_Script == null)
            WalkOn();
        else if (!m_Released && m_CurTime > m_Wait)
            GoOn();
    }

    void WalkOn()
    {
        MNpcBehavior.Node.Position = Vector3.Lerp(m_StartPos, MTargetPoint.Position, MathF.Min(1, m_CurTime / m_MoveTime));
        if (m_CurTime < m_MoveTime)
            return;
        MNpcBehavior.Node.Up = Facing;
        Follow(Stay());
    }

    protected void Follow(IEnumerable<float> script)
    {
        m_Script = script.GetEnumerator();
        GoOn();
    }

    void GoOn()
    {
        if (m_Script!.MoveNext())
            (m_CurTime, m_Wait) = (0, m_Script.Current);
        else
            Release();
    }

    public virtual void AllAreThere() { }

    public void End() => Follow(Leave());

    public void Release()
    {
        if (m_Released)
            return;
        m_Released = true;
        MNpcBehavior.SetSpeed(1);
        MNpcBehavior.SetNpcLock(false);
    }

    // ---- steps for Stay and Leave ----

    protected static bool Maybe => GameRandom.Cosmetic.Chance(.5f);

    /// <summary>Seconds until the survivor may react again.</summary>
    protected static float CheckAnimTime => GameRandom.Cosmetic.Range(8f, 20f);

    /// <summary>Plays a clip and returns the seconds to wait for it.</summary>
    protected float Play(string clip, float seconds = 0)
    {
        MNpcBehavior.PlayAnim(clip, false);
        return seconds;
    }

    protected void MaybeSay(int[] lines, bool seated)
    {
        if (Maybe)
            AddTips(MNpcBehavior, lines, 1, seated);
    }

    protected float Rejoice(bool seated) =>
        seated
            ? (Maybe ? Play(Sit_Cheer, SitCheerSeconds) : Play(Sit_Applaud, SitApplaudSeconds))
            : (Maybe ? Play(Cheer, CheerSeconds) : Play(Applaud, ApplaudSeconds));

    protected float StandUp()
    {
        MNpcBehavior.PlayAnimFromEnd(Sit, true);
        MNpcBehavior.SetSpeed(-1);
        return SitSeconds;
    }

    /// <summary>The survivor sits down or keeps standing, and now and then says a line or reacts.</summary>
    protected IEnumerable<float> Attend(int[] lines, bool seated, Func<float> react)
    {
        if (seated)
            yield return Play(Sit, SitSeconds);
        InPlace = true;
        while (true)
        {
            yield return Play(seated ? Sit_Idle : Idle, CheckAnimTime);
            MaybeSay(lines, seated);
            if (Maybe)
                yield return react();
        }
    }

    protected IEnumerable<float> SitByTheFire(int[] lines) => Attend(lines, seated: true, () => Play(Sit_Warm, WarmSeconds));
}
