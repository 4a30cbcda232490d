/*
 * Builds a gas fire trap: its node with the hit box, its model and the flames registered under an
 * effect id. FirePit picks one of two hit box types by IsPad and leaves the placing to Trap. Half
 * sets the pan, the hit box and the spread of the fire together, so these keep matching when it
 * changes; the burners and the spacing of the bars are fixed numbers.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A trap: a grate over gas burners.</summary>
static class FirePits
{
    const float Half = 1.2f;

    public static Site FirePit(this Site site, float x, float y) =>
        site.Trap(site.IsPad() ? Make<CtrlEleFirePitfallBullet>() : Make<AiFirePitfallBullet>(), x, y);

    static Node Make<T>()
        where T : FirePitfall, new()
    {
        var pit = new Node("FirePit");
        Stand(pit, "fire_pit");
        HitBox<T>(pit, 2 * Half, 2 * Half).HittedEffectName = EffectConfig.Firegun_Hit;
        return pit;
    }

    [Model("fire_pit")]
    static Sculpt Grate()
    {
        var s = Machine().Stripes(Half, Half);
        // The sizes of a box are half extents, so this spans the 2 × Half of the hit box and rests
        // on the ground.
        s.Paint(0x1c1512).Box(V(0, .02f, 0), V(Half, .02f, Half), 0); // pan
        // i % 3 gives the column and i / 3 the row, both shifted to −1, 0 or 1: i = 5 lands at x =
        // .72, z = 0.
        for (int i = 0; i < 9; i++)
            s.Paint(0xff5a1e, 1).Disc(V((i % 3 - 1) * .72f, .04f, (i / 3 - 1) * .72f), .2f, .015f, .01f, Flat); // burners
        for (int i = -3; i <= 3; i++)
            s.Paint(0x4a4e56).Box(V(i * .31f, .08f, 0), V(.04f, .025f, Half - .08f), .015f); // bars
        return s;
    }

    [Template(EffectConfig.JiGuan_huoyan_1)]
    static Node Flames() => Single("pit_fire");

    /// <summary>
    /// Patch in Flamethrowers uses this effect too, at size .72, so a change here also changes the
    /// burning oil.
    /// </summary>
    [ParticleEffect("pit_fire")]
    static ParticleEffect Fire =>
        new()
        {
            Sprite = ParticleSprite.Flame,
            ParticlesPerSecond = 80,
            Loops = true,
            LifetimeRange = new(.35f, .6f),
            SpeedRange = new(1.6f, 3),
            Direction = Skyward,
            Spread = 6,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = Half - .1f,
            WidthOverLife = new(.8f, .15f),
            Stretch = 1.4f,
            ColorsOverLife = [0xffe468, 0xffa02c, 0xe8501c],
            AlphasOverLife = [.85f, .95f, .6f],
            SubEffects =
            [
                new()
                {
                    // At 8 a second and .3 to .5 seconds of life, only about three of these wide,
                    // unmoving glows exist at once.
                    ParticlesPerSecond = 8,
                    Loops = true,
                    LifetimeRange = new(.3f, .5f),
                    SpeedRange = default,
                    WidthOverLife = new(4, 3.6f),
                    ColorsOverLife = [0xff7a20],
                    AlphasOverLife = [0, .3f, 0],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 14,
                    Loops = true,
                    LifetimeRange = new(.5f, 1),
                    SpeedRange = new(2, 4),
                    Direction = Skyward,
                    Spread = 25,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = 1,
                    WidthOverLife = new(.09f, .02f),
                    ColorsOverLife = [0xffc050],
                    Additive = true,
                },
            ],
        };
}
