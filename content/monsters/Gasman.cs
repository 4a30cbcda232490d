using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// A monster with a burning gas bottle on his back. When he dies he explodes, and the explosion also hurts the monsters in the ring around him.
/// </summary>
static class Gasman
{
    const float Size = 1.1f,
        Blast = 2.3f;

    [Model("dead_gasman")]
    static Sculpt Shape()
    {
        const uint skin = 0x88a868;
        var s = Body(new(skin, 0x5a6068, 0x44484e, 0x2a2624) { Eyes = 0xff8a2a }).OpenSkull().BareShoulder(skin, -1);
        s.On("Chest").Blend(.02f).Paint(0xe0301e, .25f).Cone(V(0, .78f, -.4f), V(0, 1.3f, -.44f), .27f, .27f); // bottle
        s.Blend(.004f).Paint(0xf0d028, .3f).Disc(V(0, 1.1f, -.425f), .28f, .06f, .01f, V(86, 0, 0));
        s.Paint(0xc8a050).Cone(V(0, 1.55f, -.46f), V(0, 1.68f, -.47f), .06f, .05f).Ring(V(0, 1.66f, -.47f), .1f, .028f, V(90, 0, 0)); // valve
        return s.BothSides((s, d) => s.Paint(0x3a2c22).Ring(V(.12f * d, .96f, -.02f), .17f, .026f, V(0, 90, 0))); // straps
    }

    [ClipSet("dead_gasman")]
    static ClipSet Moves() => Walks(2.9f, Size, Flail);

    /// <summary><see cref="Al2014Bullet"/> returns the fireball to the pool when its own time is over.</summary>
    [Template(Effects + "2014_skill01")]
    static Node Fireball() => EffectParts.Pooled("gas_blast", 2, light: 10, shake: .35f);

    /// <summary>Fills the ring, and ends with the explosion.</summary>
    [ParticleEffect("gas_blast")]
    static ParticleEffect Flames =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 34,
            LifetimeRange = new(.3f, .44f),
            SpeedRange = new(2, 9),
            Spread = 90,
            Drag = 3,
            Gravity = -4,
            WidthOverLife = new(.9f, 1.6f),
            HasRandomRotation = true,
            ColorsOverLife = [0xfff0a0, 0xff8a28, 0xa03820],
            AlphasOverLife = [1, .9f, 0],
            SubEffects = [EffectParts.Flash(ParticleSprite.SoftDot, life: new(.16f, .16f), width: new(3, 6), 0xfff2c0, 0xff9a30)],
        };

    [Template("Prefabs/Monster/Enemy2014")]
    static Node Build()
    {
        var blast = Trigger(Blast - .35f);
        blast.Add<Al2014Bullet>(b => (b.Pushing(9).Damage, b.m_LiveTime, b.HittedEnemyClip) = (45, .45f, Sounds.Find("explosion")));
        var root = Enemy<Monster2014>("dead_gasman", "dead_gasman", Size, .38f, 1.8f, m => (m.Weight, m.m_ExplodeBullet) = (1.2f, blast));
        var flame = root.Emits("burning", "Chest", V(0, .85f, -.47f));
        flame.PlaysOnEnable = false;
        root.Get<Monster2014>()!.CtlParticle = flame;
        var skin = root.Find("Skin")!;
        var ring = Marks.Lay(new("Ring", root), "Effect/blast_ring", 2.1f * Blast / root.LocalScale.X, glows: false).SeenThroughMonsters();
        ring.SetParent(skin);
        root.Add<BlastRing>(r => r.Ring = ring);
        skin.Name = Monster2014.RoleNode;
        return root;
    }
}

/// <summary>Shows in which ring a living monster's explosion would hurt. Whoever is thrown down by a victory doesn't explode, and lies there without it.</summary>
public sealed class BlastRing : AiBase
{
    public Node Ring = null!;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        Ring.Active = true;
    }

    public override void Death()
    {
        base.Death();
        Ring.Active = false;
    }
}
