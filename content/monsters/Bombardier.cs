/*
 * Builds an enemy that shells a marked place, together with its body, its firing pose and its
 * effects. Build creates the shell first, then the monster, then the muzzle on it, and last the
 * act that needs the shell and the muzzle. The act, the "skill01" clip and the shell keep separate
 * times, so a change to one of them must be checked against the others. Blast sizes both the
 * trigger and the warning mark.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A monster with a mortar on his back. He marks a place near the hero and bows, and a shell lands there.</summary>
static class Bombardier
{
    const float Size = 1.2f,
        Blast = 1.7f;

    [Model("dead_bombardier")]
    static Sculpt Shape()
    {
        const uint skin = 0x84a464,
            olive = 0x5e6a3c;
        var s = Body(new(skin, 0xb09a60, olive, 0x2a2624) { Bulk = 1.2f }).BareShoulder(skin, 1, 1.2f).OpenSkull();
        s.On("Head").Blend(.004f).Paint(0xc82a30).Ball(V(-.1f, 1.52f, .04f), V(.17f, .075f, .18f)); // beret
        s.On("Chest").Blend(.01f).Paint(0x4a5240).Cone(V(0, .74f, -.32f), V(0, 1.7f, -.5f), .17f, .18f); // tube
        // The tube leans back by .18 over a height of .96, about 11 degrees, so a turn of 79
        // instead of 90 sets the bands square across it. Their centres lie on its axis: at height
        // 1.55 that is z = -.32 - .18 * .81 / .96, or about -.47.
        s.Blend(.004f)
            .Paint(0xe8b828)
            .Disc(V(0, 1.55f, -.47f), .195f, .05f, .01f, V(79, 0, 0))
            .Paint(0x2a2c2a)
            .Disc(V(0, 1.8f, -.52f), .22f, .07f, .03f, V(79, 0, 0));
        s.Paint(0xff6a20, 1.4f).Ball(V(0, 1.86f, -.535f), V(.15f, .07f, .15f)); // glow inside the barrel
        return s.BothSides((s, d) => s.Paint(0xc82a30).Cone(V(.25f * d, .74f, -.22f), V(.27f * d, .98f, -.26f), .05f, .085f)); // spare shells
    }

    /// <summary>
    /// Timed hands Fire the time in seconds, so the figures in Fire are moments within these 2.6
    /// seconds.
    /// </summary>
    [ClipSet("dead_bombardier")]
    static ClipSet Moves() => Walks(1.7f, Size, Lumber).Timed("skill01", 2.6f, Fire);

    /// <summary>Points at the place, ducks, covers his ears, and is pushed into his knees by the shot at two seconds.</summary>
    static void Fire(Pose p, float s)
    {
        // The duck starts at 1.3, before the pointing ends at 1.55, so the arms pass from one pose
        // into the other without coming to rest between them. The duck ends together with the
        // clip.
        float point = During(s, 0, 1.55f, .3f),
            duck = During(s, 1.3f, 2.6f, .25f),
            kick = Swell(s, 1.98f, 2.06f, 2.4f);
        // The ducking and the kick add up here: with both at 1, Brace gets .5 + .6 + 1 = 2.1.
        Brace(p, .5f + .6f * duck + kick);
        // Subtracting keeps the offset that the pose has after Brace; an assignment would discard
        // it.
        p.BodyOffset -= V(0, .12f * kick, 0);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(.1f + .4f * duck + .2f * kick, -.3f * point, 0), V(.2f * duck, .3f * point, 0), V(.6f * point, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, 1.3f * point, .3f * point + .35f * duck), V(0, 0, 2 * duck));
        (p["ArmL"], p["ForeL"]) = (V(0, .6f * point, .35f), V(0, 1.5f * point, .8f + 1.2f * duck));
    }

    /// <summary>
    /// Both effect paths lead to this builder, so the shell bursts in the same way whether it hits
    /// or misses.
    /// </summary>
    [Template(SniperrifleBullet.MissEffect)]
    [Template(SniperrifleBullet.HitEffect)]
    static Node Shellburst() => Single("explosion", 1.2f, 1.1f, height: .06f).Loud("explosion", .25f);

    [Template("Prefabs/Monster/Enemy2006")]
    static Node Build()
    {
        // The trigger gets 1.7 - .3 = 1.4, a little less than the 1.7 at which the mark is shown,
        // so the outermost strip of the mark lies beyond it.
        var strike = Trigger(Blast - .3f, armed: false);
        // The mark is shown at half its size.
        strike.Add<SniperrifleBullet>(b => (b.Pushing(7).m_LiveTime, b.BulletEffect) = (1.9f, Warnings.Danger(Blast * 2)));
        var root = Enemy<Monster2006>("dead_bombardier", "dead_bombardier", Size, .38f, 2.35f, m => m.Weight = 2.5f);
        var mouth = root.Muzzle(0, 2.6f);
        // The 2.55 here is just under the 2.6 seconds of "skill01". Change the two together.
        root.Add<AISniperrifleAct>(a =>
        {
            (a.m_BulletPrefab, a.m_FireEffectPrefab, a.FirePoint) = (strike, Single("mortar_shot").Loud("dead_mortar"), mouth);
            (a.DtTime, a.m_AnimTime, a.Cry) = (1, 2.55f, "dead_order");
        });
        return root;
    }

    [ParticleEffect("mortar_shot")]
    static ParticleEffect MortarShot =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 9,
            LifetimeRange = new(.15f, .2f),
            SpeedRange = new(2, 14),
            Spread = 12,
            WidthOverLife = new(.6f, .9f),
            HasRandomRotation = true,
            ColorsOverLife = [0xfff0a0, 0xff8a28],
            AlphasOverLife = [1, .6f],
            SubEffects = [Flash(ParticleSprite.Star, life: new(.1f, .1f), width: new(2, 1), 0xfff0b0)],
        };
}
