namespace Vornic;

/// <summary>
/// Every few minutes the survivor nearest to the slide takes a ride. The six child nodes are the way: the foot of the steps, their top, where
/// he sits down, the end of the chute, the landing, and the direction that he faces afterwards.
/// </summary>
public sealed class NPCBhvrPlaySlider : NPCBhvrBase
{
    const float UnitsASecond = 1.5f,
        CheerSeconds = 3.34f;

    /// <summary>One part of the ride: its length, and what is called in each frame with the progress from 0 to 1.</summary>
    readonly record struct Leg(float Seconds, Action<float>? Meanwhile = null);

    NpcBehavior m_ActBehavior = null!;
    IEnumerator<Leg>? m_Ride;
    float m_CurTime;

    protected override (string, CampDropPoint) Reward => (ConfigKey.CAMP_SLIDEBEHAVIORHEARTFALL, CampDropPoint.Slider);

    public override bool Settle(bool toNext) => Life.CalcSlideRward(toNext);

    protected override Button EyeOf(CampsiteUI camp) => camp.m_SliderEye;

    public override bool IsActInProgress() => m_Ride != null;

    public override bool TriggerAct()
    {
        double last = Life.GetLastTriggerSliderTime();
        if (IsActInProgress() || last > 0 && Life.GetCampCurTime() - last < CampNpcBehaviorMgr.SliderDt || FindNearestSliderNpc() is not { } rider)
            return false;
        Life.SaveSliderTime();
        (m_ActBehavior, m_CurTime) = (rider, 0);
        m_Ride = Ride(rider).GetEnumerator();
        return m_Ride.MoveNext();
    }

    NpcBehavior? FindNearestSliderNpc() => Joinable().MinBy(body => Vector3.Distance(body.Node.Position, Node.Children[0].Position));

    protected override void OnUpdate()
    {
        if (m_Ride == null)
            return;
        var leg = m_Ride.Current;
        float part = MathF.Min(1, (m_CurTime += Time.Delta) / leg.Seconds);
        leg.Meanwhile?.Invoke(part);
        if (part < 1)
            return;
        m_CurTime = 0;
        if (m_ActBehavior.IsAlive() && m_Ride.MoveNext())
            return;
        m_Ride = null;
        ShowEye(false);
    }

    IEnumerable<Leg> Ride(NpcBehavior rider)
    {
        var (node, way) = (rider.Node, Node.Children);
        rider.SetNpcLock(true);
        rider.PlayAnim(Walk, false);
        ShowEye(true);
        node.Up = way[0].Position - node.Position;
        yield return MoveTo(way[0], MathF.Max(Vector3.Distance(node.Position, way[0].Position) / UnitsASecond, .1f));

        // On the last steps he turns towards the chute.
        var climb = Toward(1, 2);
        yield return climb with
        {
            Meanwhile = climb.Meanwhile + (part => node.Rotation = Quaternion.Slerp(way[1].Rotation, way[2].Rotation, MathF.Max(0, part - .8f) / .2f)),
        };
        yield return Toward(2, .5f);

        rider.PlayAnim(Sit, false);
        yield return Toward(3, 3.4f);
        rider.PlayAnim(Sit_Idle, false);
        yield return Toward(4, .7f);

        node.Rotation = way[5].Rotation;
        rider.PlayAnimFromEnd(Sit, true);
        rider.SetSpeed(-1);
        yield return new(3.5f);

        rider.SetSpeed(1);
        rider.PlayAnim(Cheer, false);
        AddTips(rider, rider.GetCampNpcItem().sliderWords, 1, useSitNode: false);
        yield return new(CheerSeconds);

        rider.SetNpcLock(false);
        Pay([rider]);
        ShowEye(false);
        yield return new(1);

        Leg Toward(int point, float seconds)
        {
            node.Rotation = way[point].Rotation;
            return MoveTo(way[point], seconds);
        }

        Leg MoveTo(Node point, float seconds)
        {
            var from = node.Position;
            return new(seconds, part => node.Position = Vector3.Lerp(from, point.Position, part));
        }
    }
}
