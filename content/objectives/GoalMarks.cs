using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;

namespace Vornic.Content;

/// <summary>The marks of an objective: a circle to stand in, and a bobbing arrow above it.</summary>
static class GoalMarks
{
    public const float CircleRadius = 1.35f;

    /// <summary>The part of a circle's picture that its ring fills.</summary>
    const float Ring = .94f;
    public const uint Gold = 0xffd83a;
    public const string Done = "Prefabs/Effect/prop/hold_done";

    /// <summary>The radius of the trigger of a circle. The hero is inside as soon as the ring at his feet touches it.</summary>
    public static float Reach(float circle) => HeroRole.Reach(Ring * circle);

    [Template(Done)]
    static Node Flash() => Single("take", 1, 1.5f, Gold, .6f);

    /// <summary>The circle of an objective. It is white while the hero is outside. It is yellow and turns while he is inside.</summary>
    [Template(EffectConfig.NpcRecycleEffect)]
    public static Node Circle()
    {
        var circle = new Node("Circle");
        Marks.Lay(new(CircleProp.White, circle), "Effect/stay", 2 * CircleRadius, glows: false).Add<TurnAndFloat>(t => t.Speed = 25);
        Marks
            .Lay(new(CircleProp.Yellow, circle) { Active = false }, "Effect/stay_inside", 2 * CircleRadius, Gold, glows: false)
            .Add<TurnAndFloat>(t => t.Speed = 140);
        return circle;
    }

    [Sprite("Effect/stay", 256, 256)]
    static void Dashes(Brush b)
    {
        b.RadialGradient(Brush.Rgb(0xffffff, 0), Brush.Rgb(0xffffff, .22f), 128, 128, 120).Dot(128, 128, 120);
        for (int i = 0; i < 18; i++)
            b.Ink(0x191d29, .3f).Arc(128, 128, 118, i * 20, 11, 10).Ink(0xe4ecf4, .8f).Arc(128, 128, 118, i * 20, 11, 5.5f);
    }

    [Sprite("Effect/stay_inside", 256, 256)]
    static void Filled(Brush b)
    {
        b.Ink(0xffffff, .25f).Dot(128, 128, 120).Ink(0xffffff).Ring(128, 128, 119, 10);
        for (int i = 0; i < 4; i++)
            b.Arc(128, 128, 100, i * 90, 40, 7);
    }

    public static Node Arrow(Node parent, float height, uint color = Gold)
    {
        var arrow = Sign(new("arrow", parent), "Effect/here", .85f, color);
        arrow.Add<TurnAndFloat>(t => (t.Speed, t.Bob, t.Height) = (0, .16f, height));
        return arrow;
    }

    [Sprite("Effect/here", 128, 128)]
    static void Here(Brush b) =>
        b.Outlined(6, b => b.Gradient(0xffffff, 0xc8c8c8, 14, 116).Polygon(5, 46, 14, 82, 14, 82, 60, 108, 60, 64, 114, 20, 60, 46, 60));

    /// <summary>Something at which the hero has to stay for some time.</summary>
    public static Node Hold<T>(GameProp kind, float seconds, float radius, float height)
        where T : HoldProp, new()
    {
        var root = new Node($"{kind}") { Tag = GameConstVal.PropTag, Layer = GameConstVal.OnlyMainRoleLayer };
        root.Trigger(Reach(radius));
        root.Add<T>(prop => (prop.m_PropName, prop.m_ActiveTime) = (kind, seconds));
        root.Add<VisibilityProbe>(); // this still reports whether it is on screen after its children are gone
        ProgressBar.Over(root, 3);
        var circle = Circle();
        circle.SetParent(root);
        circle.LocalScale = new(radius / CircleRadius);
        root.Add<HoldLook>(look => (look.Circle, look.Arrow) = (circle, Arrow(root, height)));
        return root;
    }

    [ParticleEffect("zone_rays")]
    static ParticleEffect Rays =>
        new()
        {
            Sprite = ParticleSprite.Line,
            ParticlesPerSecond = 34,
            Loops = true,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(.6f, 1.1f),
            Direction = Skyward,
            Spread = 1,
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .93f,
            WidthOverLife = new(.05f, .03f),
            Stretch = 7,
            AlphasOverLife = [0, .9f, 0],
            Additive = true,
            MovesWithNode = true,
        };

    /// <summary>The place that the hero has to reach: a ring of green light.</summary>
    public static Node Zone(string name, float radius, int triggerId)
    {
        var zone = new Node(name) { Layer = GameConstVal.OnlyMainRoleLayer };
        zone.Trigger(Reach(radius));
        zone.Add<TriggerEvent>(z => z.m_TriggerId = triggerId);
        Marks.Lay(new("ring", zone), "Effect/stay_inside", 2 * radius, Ready, glows: false).Add<TurnAndFloat>(t => t.Speed = 40);
        Burst(new("rays", zone) { LocalScale = new(radius) }, "zone_rays", Ready);
        return zone;
    }
}

/// <summary>Shows the circle and the arrow only while the device or item can be used.</summary>
public sealed class HoldLook : Component
{
    const float TickEvery = .25f;

    public Node Circle = null!,
        Arrow = null!;
    float sinceTick;

    protected override void OnCreate() => Events.GainProp.Listen(Sparkle);

    protected override void OnDestroy() => Events.GainProp.Forget(Sparkle);

    void Sparkle(GameProp kind, Node pickup)
    {
        if (pickup == Node)
            ResManager.Instance.LoadGameObject(GoalMarks.Done).Position = Node.Position;
    }

    protected override void OnLateUpdate()
    {
        bool open = Get<Collider>()!.Enabled,
            inside = open && Get<HoldProp>()!.HeroInside;
        Circle.Active = open;
        Circle.Find(CircleProp.Yellow)!.Active = inside;
        Circle.Find(CircleProp.White)!.Active = !inside;
        Arrow.Active = open && !Get<HoldProgress>()!.IsShown;
        if (!inside || (sinceTick += BaseScene.GetDtTime()) < TickEvery)
            return;
        sinceTick = 0;
        PositionalSound.Play("hold_tick", Node);
    }
}
