/*
 * Builds groups of linked portals and shows the state of each one. PortalGroup puts a single
 * PortalEleCtrol on the group's node, then places a pad with its own PortalEle at every position
 * and tells the map about an entrance there. Make also creates the vortex, the lock and the clock
 * and hands them to PortalLook. That component reads the pad's state in each late update and shows
 * the one that fits, so it displays the state but never changes it.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A portal: a ring of emitters in the floor, with a vortex of light while it is open.</summary>
static class Portals
{
    const float Radius = 1.1f,
        Top = .14f;
    public const uint Violet = 0xb070ff;

    /// <summary>Places two or more connected portals. They may stand in places that can't be reached otherwise.</summary>
    /// <param name="color">Distinguishes several groups of portals.</param>
    public static void PortalGroup(this Site site, (float X, float Y)[] places, float coolDown = 8, uint color = Violet)
    {
        var group = site.Group("Portals");
        group.Node.Add<PortalEleCtrol>();
        foreach (var (x, y) in places)
        {
            group.Place(Make(coolDown, color), x, y);
            site.Map.Entrance(x, y);
        }
    }

    static Node Make(float coolDown, uint color)
    {
        var pad = new Node("Portal") { Layer = GameConstVal.OnlyMainRoleLayer };
        // Only .6 wide from the centre, while the ring has a radius of 1.1, so touching the rim
        // isn't enough to set off the trigger.
        pad.Trigger(Radius - .5f);
        pad.Add<PortalEle>(p => p.m_ActiveTime = coolDown);
        Stand(pad, "portal");
        var look = pad.Add<PortalLook>();
        look.Whirl = new Node("open", pad);
        // The spin is on the picture and not on its parent, so the halo beside it doesn't turn.
        // Hiding the parent hides both.
        Lid(look.Whirl, "whirl", "Effect/whirl", 2 * Radius - .2f, Top + .01f, color, glows: false).Add<TurnAndFloat>(t => t.Speed = 200);
        Marks.Lay(new("halo", look.Whirl), "Effect/halo", 3.6f, color, .8f);
        look.Lock = Lid(pad, "lock", "Effect/padlock", 1, Top, 0x9aa6bc, glows: false);
        look.Clock = Dial.On(pad, 2 * Radius - .3f, Top, color);
        return pad;
    }

    [Model("portal")]
    static Sculpt Pad()
    {
        // The well's surface is at .08 + .04 = .12, just below Top, so that the pictures laid at
        // Top aren't buried in it.
        var s = Machine();
        s.Paint(0x7c8496).Disc(V(0, .05f, 0), Radius + .15f, .05f, .03f, Flat); // rim
        s.Paint(0x1c1a2c).Disc(V(0, .08f, 0), Radius - .06f, .04f, .02f, Flat); // well
        for (int i = 0; i < 4; i++)
        {
            // Turns the frame for both shapes that follow, which puts the emitters at 45, 135, 225
            // and 315 degrees, each with its light above it.
            s.At(default, V(0, 45 + 90 * i, 0));
            s.Paint(0x98a0b4).Box(V(0, .42f, Radius + .12f), V(.14f, .44f, .12f), .05f, V(-12, 0, 0)); // emitter
            s.Paint(0xb070ff, .9f).Ball(V(0, .92f, Radius), .12f); // light of the emitter
        }
        return s;
    }

    [Sprite("Effect/whirl", 256, 256)]
    static void Whirl(Brush b)
    {
        // Drawn in greys and white only, because the color of the group is applied as a tint in
        // Make.
        b.RadialGradient(Brush.Rgb(0x101010), Brush.Rgb(0xa0a0a0), 128, 128, 124).Dot(128, 128, 124);
        for (int i = 0; i < 4; i++)
            b.Transformed(128, 128, 1, i * 90, b => b.Ink(0xffffff).Path("M0 0 C40 -10 80 30 52 112 C70 104 84 94 96 78 C100 10 44 -26 0 0 Z"));
    }

    [Sprite("Effect/padlock", 128, 128)]
    static void Padlock(Brush b) => b.Ink(0xffffff).Arc(64, 50, 24, 170, 200, 13).Box(26, 54, 76, 58, 10).Ink(0x191d29).Dot(64, 78, 9).Box(60, 80, 8, 20, 3);

    [Template(EffectConfig.Cuansongmen_1)]
    static Node Glow() => Single("portal");

    /// <summary>
    /// With 2.5 rings per second that live 1.2 seconds, about three are visible at a time, and each
    /// rises 1.5 * 1.2 = 1.8 before it fades out.
    /// </summary>
    [ParticleEffect("portal")]
    static ParticleEffect Column =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            ParticlesPerSecond = 2.5f,
            Loops = true,
            LifetimeRange = new(1.2f, 1.2f),
            SpeedRange = new(1.5f, 1.5f),
            Direction = Skyward,
            Spread = 0,
            FlatOnGround = true,
            WidthOverLife = new(2.1f, 1.5f),
            ColorsOverLife = [0xe8d8ff],
            AlphasOverLife = [0, .7f, 0],
            Additive = true,
            SubEffects =
            [
                new()
                {
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 14,
                    Loops = true,
                    LifetimeRange = new(.6f, 1),
                    SpeedRange = new(1, 2.4f),
                    Direction = Skyward,
                    Spread = 4,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .8f,
                    WidthOverLife = new(.26f, .08f),
                    ColorsOverLife = [0xf0e4ff],
                    AlphasOverLife = [0, 1, 0],
                    Additive = true,
                },
            ],
        };

    [Template(EffectConfig.Chuansong_1)]
    static Node Jump()
    {
        var flash = Single("take", 1.2f, 1.8f, 0xd8c0ff, .6f, realTime: true);
        Burst(new("wave", flash), "wave", Violet);
        return flash;
    }
}

/// <summary>Shows a portal's state: a vortex if it is open, a clock while it cools down, a lock if no other portal is open.</summary>
public sealed class PortalLook : Component
{
    /// <summary>
    /// Whoever adds this component must set these and Clock before its first late update, which
    /// uses them without a null check.
    /// </summary>
    public Node Whirl = null!,
        Lock = null!;
    public SpriteView Clock = null!;
    /// <summary>
    /// The state seen in the previous late update, needed to notice a change.
    /// </summary>
    PortalState was;

    protected override void OnLateUpdate()
    {
        var pad = Get<PortalEle>()!;
        var state = pad.GetProtalState();
        Whirl.Active = state == PortalState.Active;
        Lock.Active = state == PortalState.Frozen;
        Clock.Enabled = state == PortalState.CountDown;
        Dial.Show(Clock, pad.Cooled);
        // Plays once, in the frame in which an open portal starts to cool down. A change from
        // Frozen to CountDown stays silent, and so do the later frames of the countdown, as was is
        // CountDown by then.
        if (was == PortalState.Active && Clock.Enabled)
            PositionalSound.Play("portal", Node);
        // Has to come after the comparison above, or the change would never be seen.
        was = state;
    }
}
