namespace Vornic.Content;

/// <summary>Adds turrets to a stage: <c>stage.Turret("S_BoomTurret", 2, 5, seconds: 30).WithRange(propId: 1)</c>.</summary>
static class StageTurrets
{
    const float Radius = 1.7f;

    /// <summary>Adds a turret. It is inactive until a ring or an objective activates it, and then works for some seconds.</summary>
    public static Site Turret(this Site site, string kind, float x, float y, float seconds = Turrets.Life) =>
        site.Place(Turrets.Folder + kind, x, y).With<DelayDestroy>(life => life.LiveTime = seconds);

    /// <summary>Adds the ring in which the hero has to stand for some seconds to activate the turret.</summary>
    /// <param name="propId">The number that waves and other rings get when it is activated.</param>
    /// <param name="after">The rings that have to be activated first.</param>
    public static Site WithRange(this Site turret, int propId = -1, float seconds = 2, params ActiveInfo[] after)
    {
        var node = new Node("range", turret.Node) { Layer = GameConstVal.OnlyMainRoleLayer };
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, HeroRole.Reach(Radius)));
        var range = node.Add<ActivateTurret>();
        (range.m_PropId, range.ActiveTime, range.ActiveCondition) = (propId, seconds, after);
        (range.m_OpenRange, range.m_GreenRange) = (Ring(node, "open", 0xffc83a), Ring(node, "green", 0x6dff7a));
        range.m_GreenRange.Active = false;
        if (after.Length > 0)
            range.m_OpenRange.Add<DimUntilOpen>();
        range.m_Progress = ProgressBar.Over(node, height: 2.6f);
        return turret;
    }

    static Node Ring(Node parent, string name, uint color)
    {
        var ring = Marks.Lay(new(name, parent), "Effect/wake", 2 * Radius + .3f, color, .9f);
        ring.Add<TurnAndFloat>(t => t.Speed = 25);
        return ring;
    }
}

/// <summary>Dims a turret's ring while it waits for another one.</summary>
public sealed class DimUntilOpen : Component
{
    const float Dim = .18f;
    float bright;

    protected override void OnStart() => bright = Get<SpriteView>()!.Alpha;

    protected override void OnUpdate() => Get<SpriteView>()!.Alpha = Node.GetAbove<BaseActiveRange>()!.GetCanActive() ? bright : Dim;
}
