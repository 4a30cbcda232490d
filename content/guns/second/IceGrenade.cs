/*
 * Builds a grenade that puts a freezing effect on monsters, with its frost burst and models. Plain
 * and Raised go through Thrown with the same radius and differ in the buff they pass, which is
 * handed to the bullet for the monsters it hits. Thrown relies on Grenade for flight and
 * collision, and on Burst to find the frost recipe by name and scale it.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A grenade that freezes monsters. Those frozen by the raised weapon die at the next hit.</summary>
static class IceGrenade
{
    /// <summary>
    /// Colours both the trail in flight and the light of the explosion.
    /// </summary>
    const uint Frost = 0x9fe4ff;

    [Template(Folder + "weapon_icegrenade")]
    static Node Plain() => Thrower<IcegrenadeGun>(Thrown("second_icegrenade", radius: 2.3f, AiBuffType.FrozenA));

    [Template(Folder + "weapon_icegrenade_1")]
    static Node Raised() => Thrower<IcegrenadeGun>(Thrown("second_icegrenade_1", radius: 2.3f, AiBuffType.FrozenB), raised: true);

    /// <summary>
    /// The burst is drawn for a radius of 2.7, so 2.3 gives a scale of about .85. The callback runs
    /// last, and its BackTime of 2 replaces the .22 of other grenades, while the push speeds from
    /// Grenade stay as they are.
    /// </summary>
    static Node Thrown(string shape, float radius, AiBuffType ice) =>
        Grenade<IceHgrenadeBullet>(shape, Frost, radius, Burst("frost_burst", radius / 2.7f, Frost), b => (b.HitMonsterBuff, b.BackTime) = (ice, 2));

    /// <summary>
    /// The flash is the main effect, and the with expression adds the other layers to a copy of it.
    /// All of them are scaled together by Burst, so the sizes below hold for scale 1.
    /// </summary>
    [ParticleEffect("frost_burst")]
    static ParticleEffect FrostBurst =>
        EffectParts.Flash(ParticleSprite.Ring, life: new(.35f, .35f), width: new(1, 6.4f), 0xffffff, 0x6fc8ff) with
        {
            FlatOnGround = true,
            SubEffects =
            [
                new()
                {
                    // The frozen patch on the ground. Its two dots don't move, and lie on top of
                    // each other: at an opacity of .7 each they cover 1 - .3 * .3 = .91 at first.
                    // The patch lives 1.2 to 1.4 seconds, so the twinkling stars, the last of
                    // which end by .9 + .4 = 1.3, have ice under them almost to the end.
                    Sprite = ParticleSprite.SoftDot,
                    BurstCount = 2,
                    LifetimeRange = new(1.2f, 1.4f),
                    SpeedRange = default,
                    FlatOnGround = true,
                    WidthOverLife = new(6, 6.4f),
                    ColorsOverLife = [0xe8faff, 0x8fd4ff],
                    AlphasOverLife = [.7f, .5f, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Shard,
                    BurstCount = 34,
                    LifetimeRange = new(.6f, 1.1f),
                    SpeedRange = new(3, 8),
                    Spread = 75,
                    Gravity = 15,
                    WidthOverLife = new(.42f, .2f),
                    HasRandomRotation = true,
                    SpinSpeed = 300,
                    ColorsOverLife = [0xffffff, 0x58b8f0],
                    AlphasOverLife = [1, 1, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 14,
                    LifetimeRange = new(.5f, .9f),
                    SpeedRange = new(4, 7),
                    EmitterShape = EmitterShape.Ring,
                    EmitterSize = .3f,
                    Drag = 3,
                    WidthOverLife = new(.7f, 1.5f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xffffff, 0xb8e8ff],
                    AlphasOverLife = [.7f, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 30,
                    EmissionSeconds = .9f,
                    LifetimeRange = new(.2f, .4f),
                    SpeedRange = new(.1f, .5f),
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = 2.5f,
                    WidthOverLife = new(.5f, .1f),
                    ColorsOverLife = [0xffffff],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// With no spikes the last loop in Model doesn't run.
    /// </summary>
    [Model("second_icegrenade")]
    static Sculpt PlainModel() => Model(0xeef4fb, spikes: 0);

    [Model("second_icegrenade_1")]
    static Sculpt RaisedModel() => Model(Gold, spikes: 7);

    static Sculpt Model(uint trim, int spikes)
    {
        var s = Thing();
        s.Paint(0x3ab4f4, .45f).Disc(default, .115f, .15f, .04f, V(90, 0, 0)); // flask
        s.Paint(trim).BothSides((s, d) => s.Disc(V(0, .155f * d, 0), .135f, .034f, .018f, V(90, 0, 0))); // caps
        // Three bars through one centre, at 0, 60 and 120 degrees, make the six arms. They reach z
        // = .124, and the flask only .115, so they stand out from the glass.
        for (int i = 0; i < 3; i++)
            s.Paint(0xffffff, .6f).Box(V(0, 0, .11f), V(.011f, .075f, .014f), .006f, V(0, 0, 60 * i)); // snowflake
        s.Paint(0x2a62d0).Disc(V(0, .215f, 0), .05f, .035f, .012f, V(90, 0, 0)); // valve
        s.Box(V(.08f, .25f, 0), V(.09f, .013f, .03f), .01f, V(0, 0, -10)).Box(V(.172f, .14f, 0), V(.013f, .1f, .03f), .01f, V(0, 0, 4)); // lever
        s.Paint(trim).Ring(V(-.1f, .24f, 0), .05f, .013f); // pin
        // Seven icicles stand at 50 to 308 degrees, which leaves the front free for the snowflake.
        // An eighth would come to 351 and cover it. The remainder by 3 varies the height of the
        // tips: -.02, .05, .12, and again from the start.
        for (int i = 0; i < spikes; i++)
            s.At(default, V(0, 50 + 43 * i, 0)).Paint(0xc8f2ff, .5f).Cone(V(0, -.07f, .1f), V(0, -.02f + .07f * (i % 3), .26f), .048f, .006f); // icicles
        return s;
    }
}
