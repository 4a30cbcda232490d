/*
 * Builds a saw trap whose whole movement is a function of the clip's time t, which runs from 0 to
 * 1. Saw chooses the bullet type by whether the site is a pad, and Make assembles rail, blade, hit
 * box and sound. The clip then calls Move, Sheathe and Place, which all depend on Out, so blade,
 * collider and sparks stay in step. The clip finds its nodes by path below the rail, so the names
 * "blade", "hit" and "whine" must match its tracks.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A trap: a saw blade that comes out of its housing, moves along a rail from left to right and back.</summary>
static class SawPits
{
    const float Half = 2.4f,
        Blade = .85f;

    public static Site Saw(this Site site, float x, float y, float turn = 0) =>
        site.Trap(site.IsPad() ? Make<CtrlEleSawPitfallBullet>() : Make<AlSawPitfallBullet>(), x, y, turn);

    static Node Make<T>()
        where T : SawPitfall, new()
    {
        var pit = new Node("SawPit");
        var rail = Stand(pit, "saw_rail");
        var blade = Part(rail, "blade", "saw_blade");
        // Move and Sheathe are called with 0 to give the trap the pose of the clip's start, so
        // that it begins with the blade at the housing and the collider far away even before the
        // animator has run.
        Move(blade, 0);
        var hit = HitBox<T>(blade, Blade);
        Sheathe(hit.Node, 0);
        hit.m_Animator = rail.Add<Animator>(a => a.ClipSetName = "saw");
        Burst(new Node("whine", rail) { Active = false }.Sounding("saw"), "saw_sparks");
        return pit;
    }

    [ClipSet("saw")]
    static ClipSet Run() =>
        new ClipSet()
            .Add("run", 2.4f, loops: true)
            .AddTrack("blade", Move)
            .AddTrack("blade/hit", Sheathe)
            .AddTrack("whine", (node, t) => (node.Active, node.LocalPosition) = (t is > .08f and < .92f, Place(t)));

    /// <summary>
    /// How far the blade is along its way: 0 until t = .05, 1 at t = .5 and 0 again from t = .95.
    /// At t = .275 it is (.275 - .05) / .45 = .5, the middle of the rail.
    /// </summary>
    static float Out(float t) => Math.Clamp((MathF.Min(t, 1 - t) - .05f) / .45f, 0, 1);

    static Vector3 Place(float t) => V(Half * (2 * Tween.ApplyEase(Ease.InOutSine, Out(t)) - 1), .3f, 0);

    // A saw hurts at every touch, even when it is switched off. So its collider is moved away while the blade is in its housing.
    static void Sheathe(Node hit, float t) => hit.LocalPosition = Out(t) > 0 ? default : new(1000);

    // The blade is scaled down inside its housing.
    static void Move(Node blade, float t)
    {
        blade.LocalPosition = Place(t);
        // Eleven whole turns per loop. With a fraction the blade would jump when the clip starts
        // again.
        blade.LocalAngles = V(0, t * 360 * 11, 0);
        // Grows from .45 to full size by the time Out reaches .11. The collider is a child of the
        // blade and is scaled with it.
        blade.LocalScale = new(MathF.Min(1, .45f + Out(t) * 5));
    }

    [Model("saw_rail")]
    static Sculpt Rail()
    {
        var s = Machine().Stripes(Half + .4f, .42f);
        s.Paint(0x4a525e).Box(V(0, .03f, 0), V(Half + .4f, .03f, .42f), 0); // bed
        // A thin dark box and not a gap: its top at .073 lies just above the bed's at .06, so it
        // stays visible.
        s.Paint(0x15171c).Box(V(0, .065f, 0), V(Half + .1f, .008f, .1f), 0); // slot
        s.Paint(0xd8442e).Box(V(-Half - .32f, .26f, 0), V(.3f, .26f, .56f), .08f); // housing
        s.Paint(DarkSteel).Disc(V(-Half - .32f, .56f, 0), .2f, .07f, .03f, Flat); // motor
        return s;
    }

    [Model("saw_blade")]
    static Sculpt Disc()
    {
        var s = Machine();
        s.Paint(0x8e9aa8).Disc(default, Blade - .16f, .025f, .01f, Flat); // blade
        // Turned by 32 degrees, the outer corner of a tooth reaches about .86 from the centre,
        // which nearly equals the collider's radius Blade.
        for (int i = 0; i < 12; i++)
            s.At(default, V(0, i * 30, 0)).Paint(Bright, .1f).Box(V(0, 0, Blade - .17f), V(.13f, .018f, .13f), 0, V(0, 32, 0)); // teeth
        for (int i = 0; i < 3; i++)
            s.At(default, V(0, i * 120, 0)).Paint(DarkSteel).Box(V(0, .025f, .44f), V(.05f, .008f, .14f), 0); // slits
        s.At(default).Paint(0xd8442e, .2f).Disc(V(0, -.06f, 0), .22f, .16f, .04f, Flat); // hub
        return s;
    }

    /// <summary>
    /// Loops without an end, so the sparks depend on the clip hiding the "whine" node, which it
    /// also moves along with the blade.
    /// </summary>
    [ParticleEffect("saw_sparks")]
    static ParticleEffect Sparks =>
        new()
        {
            Sprite = ParticleSprite.Spark,
            ParticlesPerSecond = 45,
            Loops = true,
            LifetimeRange = new(.15f, .35f),
            SpeedRange = new(3, 6),
            Direction = Vector3.UnitY,
            Spread = 80,
            Gravity = 10,
            WidthOverLife = new(.09f, .03f),
            Stretch = 3.5f,
            ColorsOverLife = [0xfff4c0, 0xff9a30],
            Additive = true,
        };
}
