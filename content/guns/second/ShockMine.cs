/*
 * Registers a plain and a raised mine weapon, with their models and the effect that crackles on
 * the mine. Both templates call Laid, which builds from the inside out: the lightning chain goes
 * into the explosion, and the explosion into the mine. The raised weapon takes the same path with
 * another shape and color, and changes the gun's count and offset. The shape string ties a mine to
 * its model, so it must match the name in a Model attribute.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A mine whose lightning jumps from the first monster to others. The raised weapon places two at a time.</summary>
static class ShockMine
{
    const uint Blue = 0x4ab8ff,
        Violet = 0xb06aff;

    [Template(Folder + "weapon_elecmine")]
    static Node Plain() => Layer<EleSubGun>(Laid("second_elecmine", Blue));

    [Template(Folder + "weapon_elecmine_1")]
    static Node Raised() => Layer<EleSubGun>(Laid("second_elecmine_1", Violet), gun => (gun.m_BaseCount, gun.m_Offset) = (2, 2.2f), raised: true);

    static Node Laid(string shape, uint color)
    {
        var chain = Beams.Chain(color);
        // Beams.Chain has set a damping of .75, which this replaces with .45; the link range of
        // 1.6 and the hit effect stay.
        var current = chain.Get<ElecPopBullet>()!;
        (current.LinkTimes, current.Damping) = (3, .45f);
        var blast = Blast<EleMineExplode>(
            1.4f,
            Burst("shock", 1.2f, color),
            "TrySounds/weapon_elecmine",
            push: 3,
            b => (b.LinkBullet, b.SpeedBuffTime, b.HittedEffectName) = (chain, 2, EffectConfig.Elecgun_Hit)
        );
        return Mine<EleMineBullet>(
            shape,
            size: 1.7f,
            color,
            reach: .7f,
            seconds: Waits,
            blast,
            b => EffectParts.Burst(new("sparks", b.BulletEffect) { LocalPosition = new(0, 0, -.55f) }, "crackle", color)
        );
    }

    /// <summary>
    /// At 14 stars a second that live about .1 seconds, one or two are visible on average. Without
    /// speed they stay where they appear in the box.
    /// </summary>
    [ParticleEffect("crackle")]
    static ParticleEffect Crackle =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 14,
            Loops = true,
            LifetimeRange = new(.06f, .14f),
            SpeedRange = default,
            EmitterShape = EmitterShape.Box,
            EmitterSize = .25f,
            WidthOverLife = new(.6f, .2f),
            HasRandomRotation = true,
            Additive = true,
        };

    [Model("second_elecmine")]
    static Sculpt PlainModel() => Model(0x2f6ad0, Light, 0x5ad0ff);

    [Model("second_elecmine_1")]
    static Sculpt RaisedModel() => Model(0x6a3ac0, Gold, 0xd08aff);

    static Sculpt Model(uint paint, uint trim, uint light)
    {
        var s = Thing();
        s.Paint(paint).Disc(V(0, .055f, 0), .19f, .055f, .04f, V(90, 0, 0)); // case
        for (int i = 0; i < 2; i++)
            s.Paint(0xe08a44).Ring(V(0, .13f + .05f * i, 0), .085f - .02f * i, .024f, V(90, 0, 0)); // coil
        s.Paint(light, .5f).Ball(V(0, .27f, 0), .08f); // globe
        for (int i = 0; i < 3; i++)
        {
            // Turns the shapes that follow, so the prongs stand at 60, 180 and 300 degrees around
            // the globe.
            s.At(default, V(0, 120 * i + 60, 0));
            s.Paint(trim).Cone(V(0, .05f, .17f), V(0, .12f, .27f), .034f, .026f).Cone(V(0, .12f, .27f), V(0, .25f, .21f), .026f, .016f); // prong
            s.Paint(light, .5f).Ball(V(0, .26f, .205f), .03f);
        }
        return s;
    }
}
