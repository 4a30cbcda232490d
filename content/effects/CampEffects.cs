/*
 * Builds the effects of the camp in two halves. The template methods return nodes that play a
 * particle effect by its name, through Single or Burst, and the properties below define effects
 * under such names, so a renamed effect has to be renamed in both places. Effects that loop have
 * no end of their own, while the others stop after EmissionSeconds and the life of their last
 * particle. Some effects are copies of others and change with them.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Dust, smoke and sparkles in the camp. Its camera is far away, so everything is several times as large as in a fight.</summary>
static class CampEffects
{
    /// <summary>
    /// Negative z is up, so a positive z in a Direction, as in Leaves, makes particles sink.
    /// </summary>
    static readonly Vector3 Up = -Vector3.UnitZ;

    /// <summary>
    /// The dust is emitted for 3 s and its last puff lives up to 1.2 s, so 4.5 covers the whole 4.2
    /// s. If the effect gets longer, this number has to grow too.
    /// </summary>
    [Template(EffectConfig.Build_1)]
    static Node Building() => Single("camp_building", 4.5f, realTime: true);

    /// <summary>
    /// It is just enough for .8 s of emission and 1.2 s of life.
    /// </summary>
    [Template(EffectConfig.Camp_RepairEfect)]
    static Node Mending() => Single("camp_mending", 2, realTime: true);

    /// <summary>
    /// The lines take longest, 1.4 + 1.1 = 2.5 s, and the confetti is gone after 2.3 s, so 3 leaves
    /// a little room.
    /// </summary>
    [Template(EffectConfig.Binansuo_shengji)]
    static Node Rising() => Single("camp_rising", 3, realTime: true);

    /// <summary>
    /// The chips loop, so unlike the three templates above this one is given no duration.
    /// </summary>
    [Template(EffectConfig.Npc_worker_work)]
    static Node Working()
    {
        // The offset sits on a child, so whoever places the root does not overwrite it. Its z of
        // -.3 lifts the chips a little.
        var root = new Node();
        Burst(new("Chips", root) { LocalPosition = new(.2f, 1.2f, -.3f) }, "camp_chips");
        return root;
    }

    // csharpier-ignore-start
    /// <summary>A dense cloud of dust with flying boards, which hides a building under construction.</summary>
    [ParticleEffect("camp_building")]
    static ParticleEffect Dust => new()
    {
        Sprite = ParticleSprite.Smoke, BurstCount = 8, ParticlesPerSecond = 14, EmissionSeconds = 3, LifetimeRange = new(.8f, 1.2f), SpeedRange = new(1.5f, 4), Direction = Up, Spread = 60, Drag = 1, EmitterShape = EmitterShape.Disc, EmitterSize = 2.8f,
        WidthOverLife = new(3.2f, 5), HasRandomRotation = true, SpinSpeed = 40, ColorsOverLife = [0xf4e8d0, 0xdccaa8], AlphasOverLife = [.6f, 1, 1, 0],
        SubEffects =
        [
            new() { Sprite = ParticleSprite.Square, ParticlesPerSecond = 6, EmissionSeconds = 2.8f, LifetimeRange = new(.9f, 1.2f), SpeedRange = new(9, 13), Direction = Up, Spread = 35, Gravity = 20, WidthOverLife = new(.3f, .3f), Stretch = 4, ColorsOverLife = [0xb07c46], AlphasOverLife = [1, 1, 1, 0] },
            new() { Sprite = ParticleSprite.Star, ParticlesPerSecond = 7, EmissionSeconds = 3, LifetimeRange = new(.25f, .4f), SpeedRange = new(2, 6), Direction = Up, Spread = 60, EmitterShape = EmitterShape.Disc, EmitterSize = 3, WidthOverLife = new(2.2f, .6f), HasRandomRotation = true, ColorsOverLife = [0xffe07a], Additive = true },
        ],
    };

    /// <summary>
    /// The outer with expression does not reach the layers, so each part gets the shorter emission
    /// too. Otherwise boards and stars would fly for about 3 s after the dust had stopped.
    /// </summary>
    [ParticleEffect("camp_mending")]
    static ParticleEffect Mend => Dust with { EmissionSeconds = .8f, EmitterSize = 1.8f, SubEffects = [.. Dust.SubEffects.Select(part => part with { EmissionSeconds = .8f })] };

    /// <summary>
    /// About 26 × 1.4, or 36 lines, shoot up from the ring, while some three flat rings spread from
    /// 2 to 12 below them. The confetti comes in a single burst.
    /// </summary>
    [ParticleEffect("camp_rising")]
    static ParticleEffect Rise => new()
    {
        Sprite = ParticleSprite.Line, ParticlesPerSecond = 26, EmissionSeconds = 1.4f, LifetimeRange = new(.6f, 1.1f), SpeedRange = new(6, 11), Direction = Up, Spread = 3, EmitterShape = EmitterShape.Ring, EmitterSize = 3.2f, WidthOverLife = new(.5f, .2f), Stretch = 7,
        ColorsOverLife = [0xffe9a0, 0xffc040], AlphasOverLife = [0, 1, 0], Additive = true,
        SubEffects =
        [
            new() { Sprite = ParticleSprite.Ring, BurstCount = 1, ParticlesPerSecond = 2, EmissionSeconds = 1.2f, LifetimeRange = new(.9f, .9f), SpeedRange = default, FlatOnGround = true, WidthOverLife = new(2, 12), ColorsOverLife = [0xffe07a], Additive = true },
            new() { Sprite = ParticleSprite.Square, BurstCount = 26, LifetimeRange = new(1.5f, 2.3f), SpeedRange = new(9, 16), Direction = Up, Spread = 40, Gravity = 7, Drag = 1.5f, WidthOverLife = new(.4f, .35f), HasRandomRotation = true, SpinSpeed = 400, ColorsOverLife = [0xff6a8a, 0xffd24a, 0x6fe0c0], AlphasOverLife = [1, 1, 0] },
        ],
    };

    /// <summary>
    /// The inner flames are smaller and die sooner: they climb at most 1.8 × .55, about 1, and the
    /// outer ones 2.4 × .8, about 1.9. That keeps the bright yellow low in the middle and the red
    /// at the tips.
    /// </summary>
    [ParticleEffect("camp_bonfire")]
    static ParticleEffect Bonfire => new()
    {
        Sprite = ParticleSprite.Flame, ParticlesPerSecond = 20, Loops = true, LifetimeRange = new(.5f, .8f), SpeedRange = new(1.2f, 2.4f), Direction = Up, Spread = 10, EmitterShape = EmitterShape.Disc, EmitterSize = .5f, WidthOverLife = new(1.5f, .3f),
        ColorsOverLife = [0xffa828, 0xf8641c, 0xc82c14], AlphasOverLife = [.2f, .95f, .8f, 0],
        SubEffects =
        [
            new() { Sprite = ParticleSprite.Flame, ParticlesPerSecond = 12, Loops = true, LifetimeRange = new(.35f, .55f), SpeedRange = new(1, 1.8f), Direction = Up, Spread = 8, EmitterShape = EmitterShape.Disc, EmitterSize = .25f, WidthOverLife = new(1.3f, .3f), ColorsOverLife = [0xffe880, 0xffb030], AlphasOverLife = [.2f, .8f, 0], Additive = true },
            new() { Sprite = ParticleSprite.Spark, ParticlesPerSecond = 6, Loops = true, LifetimeRange = new(1, 2), SpeedRange = new(1.8f, 3.2f), Direction = new(.15f, 0, -1), Spread = 20, EmitterShape = EmitterShape.Disc, EmitterSize = .4f, WidthOverLife = new(.24f, .1f), ColorsOverLife = [0xffb040], Additive = true },
        ],
    };

    /// <summary>
    /// Even the fastest chip stops rising after 5 / 14, about .36 s, and each lives at least .4 s,
    /// so all are seen to turn downward.
    /// </summary>
    [ParticleEffect("camp_chips")]
    static ParticleEffect Chips => new() { Sprite = ParticleSprite.Shard, ParticlesPerSecond = 6, Loops = true, LifetimeRange = new(.4f, .7f), SpeedRange = new(3, 5), Direction = Up, Spread = 45, Gravity = 14, WidthOverLife = new(.26f, .2f), HasRandomRotation = true, SpinSpeed = 400, ColorsOverLife = [0xe8cc90, 0x9a7448], AlphasOverLife = [1, 1, 0] };

    /// <summary>
    /// The blue-white star is the arc. One starts every .083 s and lives .08 to .14 s, so they
    /// barely overlap and the light flickers.
    /// </summary>
    [ParticleEffect("camp_welding")]
    static ParticleEffect Welding => new()
    {
        Sprite = ParticleSprite.Spark, ParticlesPerSecond = 30, Loops = true, LifetimeRange = new(.25f, .5f), SpeedRange = new(3, 6), Direction = Up, Spread = 80, Gravity = 14, WidthOverLife = new(.2f, .06f), Stretch = 3, ColorsOverLife = [0xfff0b0, 0xff9030], Additive = true,
        SubEffects = [new() { Sprite = ParticleSprite.Star, ParticlesPerSecond = 12, Loops = true, LifetimeRange = new(.08f, .14f), SpeedRange = default, WidthOverLife = new(1.5f, .8f), HasRandomRotation = true, ColorsOverLife = [0xbfe4ff], Additive = true }],
    };

    /// <summary>
    /// Direction leans toward positive x, as if in a light wind. About 1.8 × 2.9, or 5 puffs, make
    /// the trail.
    /// </summary>
    [ParticleEffect("camp_chimney")]
    static ParticleEffect Chimney => new() { Sprite = ParticleSprite.Smoke, ParticlesPerSecond = 1.8f, Loops = true, LifetimeRange = new(2.4f, 3.4f), SpeedRange = new(.9f, 1.3f), Direction = new(.45f, .1f, -1), Spread = 8, WidthOverLife = new(.5f, 1.9f), HasRandomRotation = true, SpinSpeed = 16, ColorsOverLife = [0xdcdce4], AlphasOverLife = [0, .42f, .22f, 0] };

    /// <summary>
    /// The lean and the spin come from Chimney, so steam and smoke drift the same way.
    /// </summary>
    [ParticleEffect("camp_steam")]
    static ParticleEffect Steam => Chimney with { ParticlesPerSecond = 3, LifetimeRange = new(1, 1.6f), EmitterShape = EmitterShape.Disc, EmitterSize = .4f, WidthOverLife = new(.3f, 1.1f), ColorsOverLife = [0xffffff], AlphasOverLife = [0, .3f, 0] };

    /// <summary>
    /// The dip to .2 between two peaks lets each one light up twice in its life. About 9 × 3.5, or
    /// 31, are spread over the wide disc.
    /// </summary>
    [ParticleEffect("camp_fireflies")]
    static ParticleEffect Fireflies => new() { Sprite = ParticleSprite.Spark, ParticlesPerSecond = 9, Loops = true, LifetimeRange = new(2.5f, 4.5f), SpeedRange = new(.2f, .7f), EmitterShape = EmitterShape.Disc, EmitterSize = 22, WidthOverLife = new(.4f, .4f), ColorsOverLife = [0xd8ff70], AlphasOverLife = [0, 1, .2f, 1, 0], Additive = true };

    /// <summary>
    /// There is no Gravity: the z of .55 alone makes the leaves sink, at an even pace.
    /// </summary>
    [ParticleEffect("camp_leaves")]
    static ParticleEffect Leaves => new() { Sprite = ParticleSprite.Shard, ParticlesPerSecond = 3, Loops = true, LifetimeRange = new(5, 7), SpeedRange = new(1.4f, 2.2f), Direction = new(.7f, -.2f, .55f), Spread = 20, EmitterShape = EmitterShape.Disc, EmitterSize = 22, WidthOverLife = new(.3f, .3f), HasRandomRotation = true, SpinSpeed = 120, ColorsOverLife = [0xe0962e, 0xc8602a], AlphasOverLife = [0, 1, 1, 0] };

    /// <summary>
    /// The z of -.2 lets the seeds float slightly upward. Rate, life and area are those of Leaves.
    /// </summary>
    [ParticleEffect("camp_seeds")]
    static ParticleEffect Seeds => Leaves with { Sprite = ParticleSprite.SoftDot, SpeedRange = new(.6f, 1.2f), Direction = new(1, .2f, -.2f), ColorsOverLife = [0xffffff], AlphasOverLife = [0, .8f, .8f, 0] };
    // csharpier-ignore-end
}
