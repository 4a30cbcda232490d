namespace Vornic.Content;

/// <summary>
/// Throws pickups that appear off screen to a place where the hero sees them. At the victory, all that still lie about fly into his hands, because
/// the player takes the fight for over and no longer runs to them. On a road, these are the ones that still lie ahead.
/// </summary>
public sealed class ThrownToHero : Component
{
    const float Seconds = .7f,
        Height = 3.5f,
        Nearest = 2.6f,
        Farthest = 4.2f;

    /// <summary>The largest angle in degrees between the throw and the direct line to the hero.</summary>
    const int Aside = 40;

    Vector3 from,
        to;
    float flown = 1;
    bool won,
        onRoad;

    protected override void OnStart()
    {
        if (General.mg.CurScene is not FightScene scene)
        {
            Enabled = false;
            return;
        }
        onRoad = !scene.IsNormalHandlePass();
        // Items placed by the stage stay where they are, except that a photo comes at the victory: it is easily overlooked.
        bool dropped = scene.m_PropMgr.GetProps().Contains(Node);
        Enabled = dropped || Get<CampPhotoProp>() != null;
        if (dropped && !onRoad && Get<PropMoveAct>() == null && Camera.Main?.IsInView(Node.Position, margin: .05f) == false)
            Throw();
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt == 0)
            return;
        bool missed = onRoad && Node.Position.Y < Hero.Y;
        if (!won && !missed && ((FightScene)General.mg.CurScene).Ended && Get<PropMoveAct>() == null)
        {
            won = true;
            (from, flown) = (Node.Position, 0);
            Node.Find(GameConstVal.TextMeshName)?.Active = false; // in his hands all names would be written over each other
        }
        if (flown < 1)
            Fly(dt);
    }

    static Vector2 Hero => General.mg.CurScene.GetMainPlayer()!.Position.AsVector2();

    void Throw()
    {
        (from, flown) = (Node.Position, 0);
        var side = Vector2.TransformNormal(
            Vector2.Normalize(from.AsVector2() - Hero),
            Matrix3x2.CreateRotation(float.DegreesToRadians(GameRandom.Range(-Aside, Aside + 1)))
        );
        var aim = NavGrid.NearestReachable(Hero + side * GameRandom.Range(Nearest, Farthest), Hero);
        to = General.mg.CurScene.GetPropMgr()!.LandingOf(Node, new(aim, 0));
    }

    void Fly(float dt)
    {
        flown = MathF.Min(flown + dt / Seconds, 1);
        Node.Position = Vector3.Lerp(from, won ? new(Hero, 0) : to, flown) with { Z = -Height * 4 * flown * (1 - flown) };
    }
}
