/*
 * Builds a mushroom trap with its spore cloud, effects and models. Planted makes three things: the
 * mine that waits, the puff that goes off, and the cloud handed to the mine as its extra bullet.
 * Plain and Raised pass it to Layer, so the gun places it while the hero runs. One size factor
 * enlarges puff and cloud together. Toadstool is the common shape, which the charm mushroom builds
 * on too.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>
/// A mushroom that bursts when a monster steps on it, and leaves a cloud of spores. That of the raised weapon is larger and lasts longer.
/// </summary>
static class Mushroom
{
    /// <summary>The radius for which the cloud is drawn.</summary>
    const float Cloud = 1.8f;
    /// <summary>
    /// Colours the ring on the ground, the light of the puff and its flash.
    /// </summary>
    const uint Spores = 0xa8f03a;

    [Template(Folder + "weapon_mushroom")]
    static Node Plain() => Layer<MushroomGun>(Planted("second_mushroom", size: 1, seconds: 1.6f));

    [Template(Folder + "weapon_mushroom_1")]
    static Node Raised() => Layer<MushroomGun>(Planted("second_mushroom_1", size: 1.2f, seconds: 2f), raised: true);

    static Node Planted(string shape, float size, float seconds)
    {
        // The size is applied here once, through the node's scale. The area is hung under this
        // node without keeping its world transform, so it takes on the scale: 1.8 becomes 2.16 for
        // the raised form. Multiplying the radius passed to Field as well would enlarge it twice.
        var cloud = new Node("cloud") { LocalScale = new(size) };
        Field<MushRoomVenomBullet>(cloud, Cloud, seconds, hit: "");
        // The blast isn't under the scaled node, so its radius has to be multiplied here. With a
        // push of 1 for .2 seconds monsters move less than .2 units, and so stay within the cloud.
        var puff = Blast<RocketExplode>(Cloud * size, Burst("mushroom_puff", size, Spores), "TrySounds/weapon_mushroom", push: 1);
        // Two different times: the mine waits for Waits seconds, while the seconds parameter went
        // to the cloud. The reach of .7 is well below the blast radius, so a monster that sets it
        // off is inside the blast.
        return Mine<MineBullet>(shape, size: 1.8f, Spores, reach: .7f, seconds: Waits, puff, b => b.ExtraBullet = cloud);
    }

    [ParticleEffect("mushroom_puff")]
    static ParticleEffect Puff =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 14,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(2, 5),
            Spread = 95,
            Drag = 3.5f,
            WidthOverLife = new(.6f, 1.5f),
            HasRandomRotation = true,
            ColorsOverLife = [0xe8ff90, 0x7ac02c],
            AlphasOverLife = [.9f, .6f, 0],
            SubEffects =
            [
                EffectParts.Flash(ParticleSprite.Ring, life: new(.3f, .3f), width: new(.6f, 4.4f), Spores) with
                {
                    FlatOnGround = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Dot,
                    BurstCount = 14,
                    LifetimeRange = new(.5f, .8f),
                    SpeedRange = new(3, 6),
                    Spread = 65,
                    Gravity = 14,
                    WidthOverLife = new(.2f, .12f),
                    ColorsOverLife = [0xfff6dc, 0x8ad02c],
                    AlphasOverLife = [1, 1, 0],
                },
            ],
        };

    /// <summary>
    /// The smoke starts within .8 of the cloud's radius, because puffs up to 1.4 wide spread beyond
    /// the point where they start.
    /// </summary>
    [ParticleEffect("mushroom_cloud")]
    static ParticleEffect Spore =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 20,
            Loops = true,
            LifetimeRange = new(.8f, 1.3f),
            SpeedRange = new(.2f, .6f),
            Spread = 50,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = Cloud * .8f,
            WidthOverLife = new(.7f, 1.4f),
            HasRandomRotation = true,
            SpinSpeed = 30,
            ColorsOverLife = [0xc0f048, 0x4f9a24],
            AlphasOverLife = [0, .5f, 0],
            SubEffects =
            [
                new()
                {
                    // The tint on the ground. Width is a diameter, hence twice the radius. The
                    // burst of 1 shows the first patch without waiting a third of a second, and
                    // with 3 a second living nearly a second each, about three overlap and hide
                    // each other's fading.
                    Sprite = ParticleSprite.Dot,
                    BurstCount = 1,
                    ParticlesPerSecond = 3,
                    Loops = true,
                    LifetimeRange = new(.9f, 1),
                    SpeedRange = default,
                    FlatOnGround = true,
                    WidthOverLife = new(Cloud * 2, Cloud * 2.1f),
                    ColorsOverLife = [0x62b020],
                    AlphasOverLife = [0, .22f, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Dot,
                    ParticlesPerSecond = 18,
                    Loops = true,
                    LifetimeRange = new(.6f, 1.1f),
                    SpeedRange = new(.6f, 1.4f),
                    Spread = 15,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = Cloud,
                    WidthOverLife = new(.14f, .06f),
                    ColorsOverLife = [0xf0ff90],
                    AlphasOverLife = [0, 1, 0],
                    Additive = true,
                },
            ],
        };

    [Model("second_mushroom")]
    static Sculpt PlainModel() => Toadstool(Thing(), default, 1, 0x62c030, 0xf6ffd8);

    [Model("second_mushroom_1")]
    static Sculpt RaisedModel()
    {
        var s = Toadstool(Thing(), default, 1, 0x1f9a6a, Gold);
        // The small ones differ in size, .54 on one side and .42 on the other, so that the group
        // doesn't look mirrored.
        return s.BothSides((s, d) => Toadstool(s, V(.23f * d, 0, .11f), .48f + .06f * d, 0x62c030, Gold));
    }

    /// <summary>
    /// Each position and thickness is multiplied by size, so new parts must be too. At replaces the
    /// frame instead of adding to it, so the loop has to pass foot again with each turn. The loop
    /// sets no paint and keeps that of the top dot. The frame is reset on return, and callers rely
    /// on this when they place a face or another toadstool.
    /// </summary>
    public static Sculpt Toadstool(Sculpt s, Vector3 foot, float size, uint cap, uint dots)
    {
        s.At(foot).Paint(0xf4e8c8).Cone(V(0, .07f, 0) * size, V(0, .25f, 0) * size, .09f * size, .062f * size); // stem
        s.Paint(cap).Ball(V(0, .3f, 0) * size, V(.23f, .125f, .23f) * size); // cap
        s.Paint(dots, .35f).Ball(V(0, .412f, 0) * size, V(.058f, .022f, .058f) * size); // dots
        for (int i = 0; i < 6; i++)
            s.At(foot, V(0, 60 * i, 0)).Ball(V(0, .355f, .16f) * size, V(.046f, .04f, .044f) * size);
        return s.At(default);
    }
}
