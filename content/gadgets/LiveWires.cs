/*
 * Builds the trap's node and defines the model, pictures and effects that go with it. LiveWire
 * puts a standing model, a flat puddle picture and a circular hit box on one node and places it on
 * the site. Model and puddle are looked up by name, so the strings passed there must equal those
 * in the Model and Sprite attributes. The turning arcs are a template of their own under an
 * EffectConfig key, and LiveWire doesn't attach them.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A trap: a broken power line in a puddle.</summary>
static class LiveWires
{
    /// <summary>
    /// Puddle, hit circle, arcs and sparks all derive from this: the hit circle gets 1.35 - .25 =
    /// 1.1, each arc is 1.25 long and the sparks start within 1.15.
    /// </summary>
    const float Radius = 1.35f;

    public static Site LiveWire(this Site site, float x, float y)
    {
        var pit = new Node("LiveWire");
        Stand(pit, "live_wire");
        Marks.Lay(new("puddle", pit), "Effect/live_puddle", 2.3f * Radius, glows: false);
        HitBox<AiElePitBullet>(pit, Radius - .25f).HittedEffectName = EffectConfig.Elecgun_Hit;
        return site.Place(pit, x, y);
    }

    [Model("live_wire")]
    static Sculpt Wire()
    {
        var s = Machine();
        s.Paint(Steel).Box(V(-1.15f, .42f, 1.15f), V(.36f, .42f, .26f), .05f, V(0, 0, 7)); // fuse box
        s.Paint(Warning, .3f).Box(V(-1.15f, .5f, .88f), V(.17f, .17f, .015f), .01f, V(0, 0, 45)); // warning sign
        Vector3[] bends = [V(-1, .2f, .9f), V(-.8f, .07f, .3f), V(-.2f, .07f, .6f), V(.35f, .07f, .3f), V(.1f, .2f, -.15f)];
        for (int i = 1; i < bends.Length; i++)
            s.Paint(0x17191e).Cone(bends[i - 1], bends[i], .07f, .07f).Ball(bends[i], .07f); // cable
        for (int i = -1; i <= 1; i++)
            s.Paint(0xffb060, 1.5f).Cone(bends[^1], bends[^1] + V(.14f * i, .08f, -.24f), .03f, .012f); // bare ends
        return s;
    }

    [Sprite("Effect/live_puddle", 256, 256)]
    static void Puddle(Brush b)
    {
        b.Ink(0x16324a, .85f).Oval(128, 128, 110, 100).Oval(70, 170, 56, 48).Oval(190, 84, 52, 46);
        b.RadialGradient(Brush.Rgb(Shock, .75f), Brush.Rgb(Shock, .1f), 128, 128, 110).Oval(128, 128, 104, 94);
        for (int i = 0; i < 16; i++)
            b.Ink(0xff4a2e).Arc(128, 128, 120, i * 22.5f, 11, 7);
    }

    [Template(EffectConfig.JiGuan_Electromagnetic)]
    static Node Arcs()
    {
        var root = Single("live_sparks", height: .15f);
        for (int i = 0; i < 3; i++)
        {
            var arc = Above(root, "arc", .15f);
            arc.Add<Beam>(b => (b.Length, b.Width, b.Jaggedness, b.Tint) = (Radius - .1f, .07f, .5f, Shock));
            // The speeds are -136, 34 and 204, so no arc stands still and one turns against the
            // other two.
            arc.Add<TurnAndFloat>(t => t.Speed = 170 * (i - .8f));
        }
        return root;
    }

    /// <summary>
    /// A charged pylon uses this effect too, at a smaller size, so a change here shows in both
    /// places.
    /// </summary>
    [ParticleEffect("live_sparks")]
    static ParticleEffect Sparks =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 18,
            Loops = true,
            LifetimeRange = new(.06f, .16f),
            SpeedRange = default,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = Radius - .2f,
            WidthOverLife = new(.7f, .2f),
            HasRandomRotation = true,
            ColorsOverLife = [0xe0fbff, Shock],
            Additive = true,
        };
}
