namespace Vornic.Tools;

/// <summary>Finds the place where the objective needs the pilot. He knows only what a player knows: where the pointer has pointed, and what is on the screen.</summary>
sealed class PilotErrand
{
    const float Sight = 6;

    readonly List<Collider> around = [];
    FightScene? followed;
    Node? target;
    Vector2? known;

    /// <summary>Whether the pilot has arrived, and must stay there for a while.</summary>
    public bool Holds { get; private set; }

    /// <param name="range">How near the pilot has to come to a monster.</param>
    public Vector2? Goal(FightScene scene, Vector2 here, float range)
    {
        if (followed != scene)
            Events.PointArrowAngle.Listen(Pointed);
        followed = scene;
        Holds = false;
        if (Wanted() is not { } wanted)
            return null;
        if (wanted.GetAll<Renderer>().Exists(part => part.IsInView))
            known = wanted.Position.AsVector2();
        if (known is not { } goal || wanted.Get<Monster>() != null && Vector2.Distance(goal, here) < range - 1)
            return null;
        if (!NavGrid.AreConnected(goal, here))
            return WayToPortal(here);
        Holds = wanted.Get<BaseProp>() is HoldProp or CircleProp && Vector2.Distance(goal, here) < wanted.Get<CircleCollider>()!.Radius;
        return goal;
    }

    /// <summary>Adds the switches that have to be stood on, and the gadgets that are about to hurt.</summary>
    public void LookAtGadgets(Vector2 here, List<Vector2> finds, PilotMarks marks)
    {
        Physics.FindCollidersInCircle(here, Sight, ~0, around);
        foreach (var reach in around.Where(reach => reach.IsTrigger))
        {
            var place = reach.Node.Position.AsVector2();
            bool asks =
                reach.Get<ElementCtrl>() is { m_EleCtrlerState: not (ElementCtrl.EleCtrlState.Active or ElementCtrl.EleCtrlState.Close) }
                || reach.Get<BaseActiveRange>() != null;
            if (asks || reach.Get<CircleProp>() != null)
            {
                finds.Add(place);
                Holds |= Vector2.Distance(place, here) < ((CircleCollider)reach).Radius;
            }
            float danger =
                reach.Get<AiElePitBullet>() != null ? .3f
                : reach.Get<OilDrum>() is { Burns: true } ? 1.6f
                : 0;
            if (danger > 0)
                marks.KeepOff(reach.Node, danger);
        }
    }

    // Monsters that only have to be killed come by themselves, and a device that is switched on doesn't need him.
    Node? Wanted()
    {
        var now =
            followed!.m_TaskModeMgr.GetCurTaskMode() is { Target: { } aim } and not HuntMode && aim.IsAlive() && aim.Get<HoldProp>() is not { Enabled: false }
                ? aim
                : null;
        if (now != target)
            (target, known) = (now, null);
        return now;
    }

    void Pointed(float angle, string distance, FightTaskUiType kind)
    {
        if (angle < 0 || Wanted() == null)
            return;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        known = followed!.m_MainPlayer.Position.AsVector2() + new Vector2(-sin, cos) * (int.Parse(distance.TrimEnd('m')) + .5f);
    }

    /// <summary>The way to the nearest portal on the pilot's side. A portal takes only those who step in while it is open. So he waits beside a closed one, and steps off one that has opened under him.</summary>
    public static Vector2? WayToPortal(Vector2 here)
    {
        var pads = General.gameRoot.GetAll<PortalEle>().Where(pad => NavGrid.AreConnected(pad.Node.Position.AsVector2(), here));
        if (pads.MinBy(pad => Vector2.Distance(pad.Node.Position.AsVector2(), here)) is not { } nearest)
            return null;
        var place = nearest.Node.Position.AsVector2();
        bool standsOnIt = Vector2.Distance(place, here) < nearest.Get<CircleCollider>()!.Radius + PilotSteering.HeroRadius;
        return nearest.GetProtalState() == PortalState.Active && !standsOnIt ? place : NavGrid.NearestReachable(place + new Vector2(3, 0), here);
    }
}
