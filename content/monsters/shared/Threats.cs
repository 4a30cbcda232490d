/*
 * Declares node trees and particle effects for what monsters throw, for heavy impacts, roars and
 * charges, and the arrow that shows where a monster will rush. Methods marked Template build a
 * tree, properties marked ParticleEffect describe particles, and the method marked Sprite draws a
 * picture. They are joined by name: a tree passes a string such as "rush" or "Effect/charge", and
 * the member whose attribute bears it supplies the content, so both strings have to change
 * together. The class keeps no state, and each property builds a new description whenever it is
 * read.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The effects of what monsters throw, and of attacks that are about to begin. They glow red or yellow.</summary>
static class Threats
{
    /// <summary>
    /// The prefix of the template paths below. It has to stay a constant, because attribute
    /// arguments must be known at compile time.
    /// </summary>
    const string Enemy = Missiles.Effects;

    // ---- thrown objects ----

    [Template("Prefabs/Bullet/AlBullet/HotStone")]
    static Node HotStone()
    {
        var root = Missiles.Thrown("hot_stone", 1, .22f, 7, 19.8f, "stone_hit");
        // Thrown must already have set the bullet and its effect here. The exclamation marks only
        // quiet the compiler, so a missing one throws.
        root.Get<RugbyBullet>()!.BulletEffect!.Rimmed();
        return root;
    }

    [ParticleEffect("ember_trail")]
    static ParticleEffect Trail =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 34,
            Loops = true,
            LifetimeRange = new(.2f, .4f),
            SpeedRange = new(0, .3f),
            WidthOverLife = new(.42f, .08f),
            HasRandomRotation = true,
            ColorsOverLife = [0xff7060, 0xf02038, 0x601028], // unlike the yellow of the hero's own shots
            AlphasOverLife = [.9f, .7f, 0],
            Additive = true,
        };

    /// <summary>
    /// The shards fly up, which is negative Z, and gravity brings them down again. The star is a
    /// sub-effect, so it comes with each burst without being named elsewhere.
    /// </summary>
    [ParticleEffect("stone_hit")]
    static ParticleEffect StoneHit =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            BurstCount = 8,
            LifetimeRange = new(.35f, .6f),
            SpeedRange = new(2, 5),
            Direction = V(0, 0, -1),
            Spread = 80,
            Gravity = 14,
            WidthOverLife = new(.16f, .1f),
            HasRandomRotation = true,
            SpinSpeed = 500,
            ColorsOverLife = [0xff8a30, 0x5a4038],
            AlphasOverLife = [1, 1, 0],
            SubEffects = [Flash(ParticleSprite.Star, life: new(.1f, .1f), width: new(1.1f, .4f), 0xffd080) with { HasRandomRotation = true }],
        };

    // ---- heavy impacts ----

    /// <summary>The impact of something very heavy.</summary>
    [ParticleEffect("slam")]
    static ParticleEffect Slam =>
        Flash(ParticleSprite.Ring, life: new(.35f, .35f), width: new(.8f, 7), 0xfff0c0) with
        {
            FlatOnGround = true,
            AlphasOverLife = [.9f, 0],
            SubEffects =
            [
                new()
                {
                    // The dust starts on a ring and is braked by drag while it widens from .6 to
                    // 1.5. The shards after it have gravity instead, so they fly farther and drop.
                    Sprite = ParticleSprite.Smoke,
                    BurstCount = 22,
                    LifetimeRange = new(.5f, 1.1f),
                    SpeedRange = new(2, 5),
                    Direction = V(0, 0, -1),
                    Spread = 95,
                    EmitterShape = EmitterShape.Ring,
                    EmitterSize = .6f,
                    Drag = 3.5f,
                    WidthOverLife = new(.6f, 1.5f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xc8bca8, 0x8f887c],
                    AlphasOverLife = [.85f, .5f, 0],
                },
                new()
                {
                    Sprite = ParticleSprite.Shard,
                    BurstCount = 14,
                    LifetimeRange = new(.6f, 1),
                    SpeedRange = new(4, 9),
                    Direction = V(0, 0, -1),
                    Spread = 60,
                    Gravity = 17,
                    WidthOverLife = new(.28f, .16f),
                    HasRandomRotation = true,
                    SpinSpeed = 500,
                    ColorsOverLife = [0x6a6660, 0x4a4844],
                    AlphasOverLife = [1, 1, 0],
                },
            ],
        };

    /// <summary>Rings in front of a roaring mouth.</summary>
    [ParticleEffect("roar")]
    static ParticleEffect Roar =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            ParticlesPerSecond = 9,
            EmissionSeconds = 1,
            LifetimeRange = new(.45f, .45f),
            SpeedRange = default,
            FlatOnGround = true,
            WidthOverLife = new(.6f, 5),
            ColorsOverLife = [0xffb060],
            AlphasOverLife = [.65f, 0],
            Additive = true,
        };

    /// <summary>Dust and fire behind a charging monster.</summary>
    [Template(Enemy + "2004_skill01")]
    static Node Rush() => Single("rush", 1);

    [Template(Enemy + "3009_skill02")]
    static Node LongRush()
    {
        var root = Single("long_rush", 2, 1.3f);
        // Only the child is moved, so the root's own position stays free for whoever places the
        // effect. The child must bear this name, or Find has nothing to move.
        root.Find(GameConstVal.ParticleName)!.LocalPosition = new(0, -1, 0); // behind the boss: at its place it would hide the jaws
        return root;
    }

    /// <summary>The effect above a monster that was made faster.</summary>
    [Template(Enemy + "2021_skill01_2")]
    static Node Haste() => Single("rise", tint: 0xffc040);

    [ParticleEffect("rush")]
    static ParticleEffect RushDust => Dust(.95f);

    [ParticleEffect("long_rush")]
    static ParticleEffect LongRushDust => Dust(1.6f);

    /// <summary>
    /// The seconds go to the smoke and to the sparks, since each has its own emission time;
    /// otherwise one would outlast the other. At 40 puffs a second, .95 gives about 38 puffs and
    /// 1.6 about 64. The last puff lingers up to .6 seconds more. Negative Y is backwards, as in
    /// LongRush.
    /// </summary>
    static ParticleEffect Dust(float seconds) =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 40,
            EmissionSeconds = seconds,
            LifetimeRange = new(.3f, .6f),
            SpeedRange = new(.3f, 1.2f),
            Direction = V(0, -1, -.4f),
            Spread = 40,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .3f,
            Drag = 2,
            WidthOverLife = new(.3f, .8f),
            HasRandomRotation = true,
            ColorsOverLife = [0xd8cbb4, 0x8f887c],
            AlphasOverLife = [.7f, 0],
            SubEffects =
            [
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 30,
                    EmissionSeconds = seconds,
                    LifetimeRange = new(.15f, .3f),
                    SpeedRange = new(2, 5),
                    Direction = V(0, -1, -.6f),
                    Spread = 30,
                    Gravity = 8,
                    WidthOverLife = new(.09f, .03f),
                    Stretch = 3,
                    ColorsOverLife = [0xffe080, 0xff5a20],
                    Additive = true,
                },
            ],
        };

    // ---- where a monster will rush ----

    /// <summary>An arrow on the ground in front of a monster. It is one unit long before it is stretched.</summary>
    [Template(Enemy + "3001_yujing")]
    static Node Arrow()
    {
        var root = new Node();
        root.Add<WarningEffect>();
        // The quarter turn lays the arrow's X axis along Y, the axis on which monsters charge, so
        // stretching this node along its own X makes the arrow longer.
        var stretched = new Node(GameConstVal.ParticleName, root) { LocalAngles = V(0, 0, 90) };
        // Half a unit forward puts the tail on the pivot. The picture then covers 0 to 1, and
        // stretched to 4 it covers 0 to 4 instead of growing backwards under the monster.
        var arrow = new Node("Arrow", stretched) { LocalPosition = V(.5f, 0, 0) };
        // Lay has to come first, because SeenThroughMonsters changes the SpriteView that it finds
        // on the node.
        Marks.Lay(arrow, "Effect/charge", 1, glows: false).SeenThroughMonsters();
        arrow.Add<QuickFadePulse>();
        return root;
    }

    [Sprite("Effect/charge", 256, 256)]
    static void Charge(Brush b)
    {
        // The box covers 6 to 232 across and 24 to 232 down. The two lines are drawn after it, so
        // that they lie on its long edges.
        b.Ink(0xff2a1a, .30f).Box(6, 24, 226, 208, 14).Ink(0xffc890, .9f).Line(6, 6, 28, 232, 28).Line(6, 6, 228, 232, 228);
        // Four arrowheads, 56 pixels apart, point along X and grow stronger towards the front:
        // their opacity is .35, .53, .71 and .89. The last tip is at 242 of 256. A fifth would
        // leave the picture and push the opacity above 1.
        for (int i = 0; i < 4; i++)
            b.Ink(0xff5a2a, .35f + .18f * i)
                .Polygon(3, 20 + i * 56, 60, 44 + i * 56, 60, 74 + i * 56, 128, 44 + i * 56, 196, 20 + i * 56, 196, 50 + i * 56, 128);
    }
}
