/*
 * Builds a boiler that spits burning oil, along with its clips, the fireball and the burning
 * patch. Flamethrower hands the spout node and the period to FlamethrowerCtrl, and the Idle and
 * Attack clips hide and show the jet on that spout. The clip tracks find their nodes by path below
 * trap, so the names boiler and jet must match in both places. Fireball and Patch are templates
 * registered by id, not called from here.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A boiler that throws burning oil around itself.</summary>
static class Flamethrowers
{
    /// <summary>
    /// Sets the reach of the trigger and, through a factor of 2.4, the width of the glow (2.64);
    /// the flames get their own size in Patch.
    /// </summary>
    const float PatchRadius = 1.1f;

    /// <param name="period">Seconds between two eruptions.</param>
    public static Site Flamethrower(this Site site, float x, float y, float period = 6)
    {
        // The base and the solid body belong to root, outside the Animator's node, so the swelling
        // moves only the boiler.
        var root = new Node("Flamethrower");
        Stand(root, "flamer_base");
        Solid(root, .6f);
        var trap = new Node("Trap", root);
        Stand(trap, "flamer", "boiler");
        var spout = new Node(GameConstVal.FireNode, trap) { LocalPosition = new(0, .85f, -1.55f), LocalAngles = new(-42, 0, 0) };
        // The pilot flame starts out burning, while the jet after it starts inactive and is
        // switched on by the Attack clip.
        Burst(new("pilot", spout) { LocalScale = new(.7f) }, "burning");
        Burst(
            new("jet", spout)
            {
                LocalAngles = new(0, 0, 90),
                LocalScale = new(.45f),
                Active = false,
            },
            "flames"
        );
        trap.Add<Animator>(a => a.ClipSetName = "flamer");
        trap.Add<FlamethrowerCtrl>(c => (c.FireNode, c.SkillDt) = (spout, period));
        return site.Place(root, x, y);
    }

    [ClipSet("flamer")]
    static ClipSet Erupting() =>
        new ClipSet()
            .Add(GameConstVal.Idle, 1.6f, loops: true)
            .AddTrack("boiler", (node, t) => Swell(node, .015f * MathF.Sin(t * MathF.Tau)))
            .AddTrack("FireNode/jet", (node, _) => node.Active = false)
            .Add(GameConstVal.Attack, .5f, loops: true)
            .AddTrack("boiler", (node, t) => Swell(node, .08f * MathF.Sin(t * MathF.Tau)))
            .AddTrack("FireNode/jet", (node, _) => node.Active = true);

    /// <summary>
    /// Widens by as much as it flattens, which roughly keeps the volume: .08 gives 1.08 across and
    /// .92 in height, and a negative value stretches the boiler upwards.
    /// </summary>
    static void Swell(Node node, float by) => node.LocalScale = new(1 + by, 1 - by, 1 + by);

    [Model("flamer_base")]
    static Sculpt Base() => Machine().Stripes(.95f, .07f, 16).Paint(DarkSteel).Disc(V(0, .1f, 0), .8f, .1f, .04f, Flat);

    [Model("flamer")]
    static Sculpt Boiler()
    {
        var s = Machine();
        s.Paint(0xe8742a).Disc(V(0, .62f, 0), .56f, .42f, .2f, Flat); // boiler
        s.Paint(DarkSteel).Ring(V(0, .62f, 0), .56f, .05f, Flat); // hoop
        s.Paint(Steel).Cone(V(0, .85f, .1f), V(0, 1.42f, .72f), .19f, .16f); // spout
        s.Paint(DarkSteel).Cone(V(0, 1.36f, .65f), V(0, 1.54f, .85f), .2f, .27f); // mouth of the spout
        // The pipes from both bottles end at the same point, x = 0, so they join in the middle.
        s.BothSides(
            (s, side) =>
                s.Paint(0xc8302a)
                    .Disc(V(.36f * side, .62f, -.52f), .2f, .44f, .14f, Flat)
                    .Paint(Bright)
                    .Cone(V(.36f * side, 1.08f, -.52f), V(0, 1.08f, -.1f), .05f, .05f)
        ); // bottles
        return s;
    }

    // ---- the burning oil: flies up from the spout and lands between three and five units away ----

    [Template(EffectConfig.Shirenhua_dandao)]
    static Node Fireball()
    {
        var ball = new Node().Sounding("fireball");
        Sign(new("core", ball), "Effect/fireball", .9f);
        Burst(new("tail", ball) { LocalScale = new(1.3f) }, "burning");
        ball.Add<Trail>(t => (t.Width, t.FadeSeconds, t.Tint, t.EndTint) = (.55f, .3f, 0xffc040, 0xe8401c));
        ball.Add<FlamethrowerFly>(f =>
        {
            (f.TranslateMinSpeed, f.TranslateMaxSpeed) = (3.2f, 5.2f);
            (f.RotateMinSpeed, f.RotateMaxSpeed) = (170, 190);
            (f.RotateMinDelayTime, f.RotateMaxDelayTime) = (.1f, .2f);
            (f.RotateMinTime, f.RotateMaxTime) = (.6f, .6f);
        });
        return ball;
    }

    /// <summary>
    /// The gradient fades to clear at the rim, which gives the sprite a soft edge around the two
    /// smaller, brighter dots.
    /// </summary>
    [Sprite("Effect/fireball", 64, 64)]
    static void Core(Brush b) =>
        b.RadialGradient(Brush.Rgb(0xff8a20), Brush.Rgb(0xff4a10, 0), 32, 32, 32).Dot(32, 32, 32).Ink(0xffd050).Dot(32, 32, 15).Ink(0xfff8d8).Dot(32, 32, 9);

    [Template("Prefabs/Bullet/AlBullet/" + BulletConfig.Bullet_FlameThrower)]
    static Node Patch()
    {
        // The fire starts on a disc of radius 1.1 in FirePits; .72 brings it to about .79, inside
        // the trigger.
        var flames = Single("pit_fire", size: .72f);
        Marks.Lay(new("glow", flames), "Effect/halo", 2.4f * PatchRadius, 0xff6a20, .7f);
        var patch = new Node { Tag = GameConstVal.AlBulletTag, Layer = Layers.Bullet };
        patch.Trigger(PatchRadius);
        patch.Add<FlameThrowerBullet>(b => (b.m_LiveTime, b.BulletEffect, b.HittedEffectName) = (4, flames, EffectConfig.Firegun_Hit));
        return patch;
    }
}
