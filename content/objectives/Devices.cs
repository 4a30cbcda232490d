/*
 * Builds the effect node of a working device, and the models of a radio, a winch, a chest and a
 * fuel can. AtWork asks for its particle effects by name, so the strings there must match the
 * attributes of the two effect properties. Each model method takes a sculpt from Machine, paints
 * parts onto it and returns it. Up is positive Y in the models but negative Z in the effects.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The devices that the hero switches on, and the items that he has to collect.</summary>
static class Devices
{
    /// <summary>The effect of a device that works: a rotating light, and red smoke if a helicopter has to find it.</summary>
    public static Node AtWork(bool smoke)
    {
        // Created inactive, so the light and the particles wait until the node is shown.
        var effect = new Node(HoldOutMode.EffectName) { Active = false }.Sounding("pad_on");
        var lamp = Above(effect, "lamp", 1.6f);
        // Only the range is set, because Beacon overwrites the light's colour and strength in each
        // frame. Beacon looks for the light on its own node, so both must stay on the lamp.
        lamp.Add<PointLight>(l => l.Range = 1.5f);
        lamp.Add<Beacon>(b => (b.Color, b.Other) = (0xff4a2a, Busy));
        Burst(lamp, "signal", Busy);
        if (smoke)
            Burst(new("flare", effect) { LocalPosition = new(.8f, -.2f, -.2f) }, "flare");
        return effect;
    }

    /// <summary>
    /// The rings don't move, they only widen and fade. One starts every .625 seconds and lives 1.1,
    /// so one or two are visible at a time.
    /// </summary>
    [ParticleEffect("signal")]
    static ParticleEffect Signal =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            ParticlesPerSecond = 1.6f,
            Loops = true,
            LifetimeRange = new(1.1f, 1.1f),
            SpeedRange = default,
            WidthOverLife = new(.3f, 3),
            AlphasOverLife = [1, 0],
            Additive = true,
        };

    /// <summary>
    /// At 13 puffs a second that live 1.8 seconds on average, about 23 are in the air at once.
    /// </summary>
    [ParticleEffect("flare")]
    static ParticleEffect Flare =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 13,
            Loops = true,
            LifetimeRange = new(1.4f, 2.2f),
            SpeedRange = new(1.2f, 1.8f),
            Direction = new(.25f, .15f, -1),
            Spread = 10,
            WidthOverLife = new(.25f, 1.3f),
            HasRandomRotation = true,
            SpinSpeed = 30,
            ColorsOverLife = [0xff6a4a, 0xe83a3a, 0xc87a78],
            AlphasOverLife = [.9f, .55f, 0],
            SubEffects =
            [
                new()
                {
                    // About two of these short-lived stars exist at any moment, each at a random
                    // angle, which makes the source flicker.
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 20,
                    Loops = true,
                    LifetimeRange = new(.08f, .14f),
                    SpeedRange = default,
                    WidthOverLife = new(.9f, .4f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xffd8c8],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// Box takes a centre and half sizes. The crate, .24 ± .24, stands on the ground and ends at
    /// .48, just where the set begins (.76 - .28). Whoever changes one height has to move what
    /// stands on it.
    /// </summary>
    [Model("field_radio")]
    static Sculpt FieldRadio()
    {
        var s = Machine();
        s.Paint(0x8a6a40).Box(V(0, .24f, 0), V(.5f, .24f, .36f), .03f); // crate
        s.Paint(0x5c7a44).Box(V(0, .76f, 0), V(.44f, .28f, .26f), .06f); // set
        s.Paint(0x9dffb0, 1.2f).Box(V(-.14f, .84f, -.26f), V(.2f, .09f, .015f), .01f); // scale
        for (int i = 0; i < 3; i++)
            s.Paint(Bright).Disc(V(-.26f + .24f * i, .62f, -.27f), .06f, .03f, .01f); // knobs
        s.Paint(DarkSteel).Cone(V(.3f, 1, .1f), V(.3f, 1.62f, .1f), .04f, .025f); // aerial
        s.Paint(0xeef2f8).Cone(V(.3f, 1.4f, .1f), V(.16f, 1.58f, -.06f), .06f, .36f); // dish
        s.Paint(0xff3a2a, 1.4f).Ball(V(.08f, 1.68f, -.14f), .07f); // light of the dish
        return s;
    }

    [Model("winch")]
    static Sculpt Winch()
    {
        var s = Machine().Stripes(.62f, .45f);
        s.BothSides((s, side) => s.Paint(0x2f7fb8).Box(V(.48f * side, .5f, 0), V(.08f, .5f, .38f), .06f)); // cheeks
        s.Paint(0x4a4038).Disc(V(0, .62f, 0), .3f, .4f, .03f, V(0, 90, 0)); // drum
        // The five rings lie at x from -.3 to .3, between the cheeks, whose inner faces are at .48
        // - .08 = .4.
        for (int i = -2; i <= 2; i++)
            s.Paint(Bright).Ring(V(.15f * i, .62f, 0), .31f, .045f, V(0, 90, 0)); // rope
        s.Paint(DarkSteel).Cone(V(.6f, .7f, 0), V(.72f, 1.35f, -.25f), .045f, .04f); // lever
        s.Paint(0xff3a2a, .5f).Ball(V(.73f, 1.4f, -.27f), .12f); // knob of the lever
        return s;
    }

    [Model("supply_chest")]
    static Sculpt Chest()
    {
        var s = Machine();
        s.Paint(0x2f86c8, .1f).Box(V(0, .28f, 0), V(.56f, .28f, .38f), .05f); // chest
        s.Paint(0x4aa6e8, .15f).Box(V(0, .62f, 0), V(.59f, .09f, .41f), .06f); // lid
        // Half a depth of .425 lets the straps stand out from the chest (.38) and the lid (.41).
        s.BothSides((s, side) => s.Paint(GoalMarks.Gold, .3f).Box(V(.36f * side, .37f, 0), V(.06f, .36f, .425f), .03f)); // straps
        // The two bars differ in height by a hair, so that their top faces don't coincide and
        // flicker where they cross.
        s.Paint(0xffffff, .4f).Box(V(0, .715f, 0), V(.18f, .008f, .055f), 0).Box(V(0, .715f, 0), V(.055f, .009f, .18f), 0); // cross
        s.Paint(GoalMarks.Gold, .4f).Box(V(0, .5f, -.41f), V(.08f, .1f, .025f), .02f); // lock
        return s;
    }

    [Model("prop_fuel")]
    static Sculpt Can()
    {
        var s = Machine();
        s.Paint(0xe8402a, .2f).Box(V(0, .27f, 0), V(.22f, .27f, .1f), .05f); // can
        // Tilted 38 degrees to either side, the ribs form an X. They are .007 deeper than the can
        // on each face, so one pair shows on front and back.
        s.BothSides((s, side) => s.Paint(0xffb09a, .2f).Box(V(0, .26f, 0), V(.02f, .2f, .107f), 0, V(0, 0, 38 * side))); // ribs
        s.Paint(0xb82a1c).Box(V(.05f, .62f, 0), V(.13f, .025f, .035f), .02f).Box(V(.16f, .57f, 0), V(.025f, .05f, .035f), .02f); // handle
        s.Paint(GoalMarks.Gold, .3f).Cone(V(-.12f, .52f, 0), V(-.2f, .65f, 0), .06f, .055f); // cap
        return s;
    }
}
