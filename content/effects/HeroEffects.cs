/*
 * Builds the hero's effects as node trees and draws the pictures they show. Methods with a
 * Template attribute return the node for one path and share a few builders: Flash for a picture
 * over the whole screen, Sign for an icon above a head, Shell for a bubble around the hero.
 * Methods with a Sprite attribute draw on a Brush. Builders find those pictures only by name
 * through Sprites.Find, so a picture and its users must be renamed together. Single and Burst come
 * from EffectParts, but the plain name Flash means this class's own method. Up is negative Z.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>The hero's effects, and the icons shown above the hero and monsters.</summary>
static class HeroEffects
{
    /// <summary>
    /// Differs from the "Prefabs/Effect/Common/" of the tips below in the case of one letter, so
    /// the two can't be merged unless the template lookup ignores case.
    /// </summary>
    const string Common = "Prefabs/Effect/common/";

    /// <summary>Red light at the edges of the screen. It also plays during a pause, because the hero's death pauses the fight.</summary>
    [Template("Prefabs/UI/BeHitted")]
    static Node Hurt() => Flash("Effect/hurt", .5f);

    [Template("Prefabs/UI/DizzEffect")]
    static Node Daze() => Flash("Effect/daze", .45f);

    /// <summary>A glare that is shown every few seconds. It only covers the edges of the screen, so that the fight stays visible.</summary>
    [Sprite("Effect/daze", 270, 480)]
    static void Glare(Brush b) => b.RadialGradient(Brush.Rgb(0xfff6d0, 0), Brush.Rgb(0xfff6d0, .3f), 135, 240, 280).Box(0, 0, 270, 480);

    // A picture that covers the whole screen for a moment.
    static Node Flash(string picture, float seconds)
    {
        var flash = new Node();
        flash.Add<WidgetArea>().FillParent();
        // The picture covers the whole screen, so it has to let touches through, or it would block
        // the controls beneath it while it fades.
        flash.Add<Image>(i =>
        {
            i.Sprite = Sprites.Find(picture);
            i.TakesTouches = false;
        });
        // Fading and DelayDestroy get the same time, so the picture reaches alpha 0 just as the
        // node goes. Fading computes left * (2 - left): halfway through, left is .5 and the alpha
        // is still .75.
        flash.Add<Fading>(f => f.Seconds = seconds);
        flash.Add<DelayDestroy>(d =>
        {
            d.LiveTime = seconds;
            // Lets the countdown run on while the scene's time stands still; otherwise the node
            // would stay for as long as the pause lasts.
            d.m_IgnoreSceneTimeScale = true;
        });
        return flash;
    }

    [Sprite("Effect/hurt", 270, 480)]
    static void Edge(Brush b)
    {
        var (clear, red) = (Brush.Rgb(0xe01010, 0), Brush.Rgb(0xe01010, .45f));
        // Thin, and missing at the top, so that it hides neither the hearts nor approaching monsters.
        b.Gradient(clear, red, 450, 480).Box(0, 450, 270, 30);
        // Gradients run along y, so the side strips are drawn lying down and turned by -90
        // degrees, which maps (x, y) to (y, -x). The box with x from -480 to 0 and y from 0 to 20
        // becomes the left edge, 20 wide and 480 high; y from 250 to 270 becomes the right edge.
        // The colours swap places so that red is on the outside both times.
        b.Transformed(0, 0, 1, -90, b => b.Gradient(red, clear, 0, 20).Box(-480, 0, 480, 20).Gradient(clear, red, 250, 270).Box(-480, 250, 480, 20));
    }

    // ---- icons above heads; they need no translation ----

    [Template(EffectConfig.Fighttips_miss)]
    static Node Dodged() => Passing("Effect/dodge", .9f);

    /// <summary>The loss of a heart is also shown above the hero, because the player looks there and not at the corner of the screen.</summary>
    [Template(EffectConfig.Fighttips_heart)]
    static Node Bitten() => Passing("Effect/heart_lost", 1.1f);

    /// <summary>
    /// Ends through DelayDestroy after SignSeconds, whereas Tip gives the same time to a Fleeting.
    /// </summary>
    static Node Passing(string sprite, float size)
    {
        var root = Sign(sprite, size);
        root.Add<DelayDestroy>(d => d.LiveTime = SignSeconds);
        return root;
    }

    [Template("Prefabs/Effect/Common/fighttips_crit")]
    static Node Crit() => Tip("Effect/crit", .5f);

    [Template("Prefabs/Effect/Common/fighttips_zhansha")]
    static Node Executed() => Tip("Effect/skull_red", .65f);

    [Template("Prefabs/Effect/Common/fighttips_miaosha")]
    static Node Instant() => Tip("Effect/skull_gold", .65f);

    /// <summary>
    /// Has to match the default of Rising.Seconds, also .8, because Sign doesn't set that field. A
    /// shorter time would cut the icon off in its fade, which starts after two thirds of the rise,
    /// at about .53 s; a longer one would keep an invisible node.
    /// </summary>
    const float SignSeconds = .8f;

    static Node Tip(string sprite, float size)
    {
        var root = Sign(sprite, size);
        root.Add<Fleeting>(f => f.Seconds = SignSeconds);
        return root;
    }

    static Node Sign(string sprite, float size)
    {
        var root = new Node();
        // Rising moves and scales only this child, so the root stays free to be placed. The
        // position equals the one Rising computes at t = 0; if only one of them changes, the icon
        // jumps when the first update comes.
        var sign = new Node("sign", root) { LocalPosition = new(0, .2f, -2) };
        sign.Add<SpriteView>(s =>
        {
            s.Sprite = Sprites.Find(sprite);
            s.Size = new(size);
            s.FacesCamera = true;
            s.Order = 60;
        });
        root.Add<Rising>(r => r.Sign = sign);
        return root;
    }

    [Sprite("Effect/dodge")]
    static void DodgeSign(Brush b) =>
        b.Outlined(
            5,
            b => b.Ink(0xbfefff).PathLine("M22 84 Q52 20 98 56", 13).Polygon(3, 84, 74, 116, 70, 104, 36).Ink(0xffffff, .9f).PathLine("M34 98 Q58 52 84 74", 7)
        );

    /// <summary>
    /// The crack is drawn after Outlined has finished, so the outline follows the heart alone.
    /// </summary>
    [Sprite("Effect/heart_lost")]
    static void LostHeart(Brush b) =>
        b.Outlined(
                5,
                b =>
                    b.Gradient(0xff8a7a, 0xe0262f, 20, 112)
                        .Path(
                            "M64 114 C20 82 10 62 12 44 C14 22 34 14 48 20 C56 23 62 30 64 36 C66 30 72 23 80 20 C94 14 114 22 116 44 C118 62 108 82 64 114 Z"
                        )
            )
            .Ink(0x191d29)
            .PathLine("M66 30 L50 54 L78 68 L60 112", 9);

    /// <summary>The sign of a critical hit. An exclamation mark would look like a warning.</summary>
    [Sprite("Effect/crit")]
    static void CritSign(Brush b)
    {
        b.Outlined(5, b => b.Gradient(0xffe45a, 0xff5a1e, 10, 118).Polygon(2, Star(1))).Ink(0xfff8d8).Polygon(1, Star(.5f));

        // Returns 16 corners as x, y pairs, hence 32 numbers. Even corners lie at radius 56 and
        // odd ones at 30, 22.5 degrees apart, which makes eight points. For size 1 the first two
        // corners are (120, 64) and about (91.7, 75.5). Size .5 gives the bright core inside the
        // same star.
        static float[] Star(float size)
        {
            var star = new float[32];
            for (int i = 0; i < 16; i++)
            {
                float r = size * (i % 2 == 0 ? 56 : 30),
                    a = i * MathF.PI / 8;
                (star[i * 2], star[i * 2 + 1]) = (64 + r * MathF.Cos(a), 64 + r * MathF.Sin(a));
            }
            return star;
        }
    }

    [Sprite("Effect/skull_*")]
    static void Skull(Brush b)
    {
        // The part of the sprite name that stands for the * picks the colour. Only "red" is
        // tested, so any other ending, not just "gold", gives the golden skull.
        uint color = b.WildcardMatch == "red" ? 0xff5a46u : 0xffd23au;
        b.Outlined(5, b => b.Ink(color).Dot(64, 54, 38).Box(42, 74, 44, 32, 9))
            .Ink(0x191d29)
            .Dot(49, 56, 10)
            .Dot(79, 56, 10)
            .Polygon(1, 64, 66, 57, 78, 71, 78)
            .Box(54, 90, 4, 16)
            .Box(70, 90, 4, 16);
    }

    // ---- around the hero ----

    /// <summary>A bubble of golden light around a hero who can't be hurt.</summary>
    [Template("Prefabs/Effect/common/invincible")]
    static Node Invincible()
    {
        var root = Shell(0xffd65a, "orbit");
        root.Add<DelayDestroy>();
        return root;
    }

    [Template(EffectConfig.Triumph)]
    static Node Won()
    {
        var root = Single("triumph", seconds: 3);
        root.Add<TriumphLight>();
        return root;
    }

    [Template("Prefabs/Effect/weapon/Shield_role_01")]
    static Node Shield() => Shell(0x5ac8ff, "orbit");

    [Template("Prefabs/Effect/prop/Nanoboostrole_chixu")]
    static Node Boost() => Shell(0xc06aff, "rise");

    /// <summary>
    /// Shared body of Invincible, Shield and Boost. It adds no DelayDestroy: Invincible does that
    /// itself, and the other two return the shell as it is.
    /// </summary>
    static Node Shell(uint color, string particles)
    {
        var root = new Node();
        // The picture is white, so the tint alone gives the colour. Its ring has a radius of 116
        // in 256 pixels, which at size 2.4 makes about 1.09 units.
        new Node("bubble", root) { LocalPosition = new(0, 0, -.95f) }.Add<SpriteView>(s =>
        {
            s.Sprite = Sprites.Find("Effect/bubble");
            s.Size = new(2.4f);
            s.FacesCamera = true;
            s.Tint = color;
            s.Alpha = .7f;
            s.Additive = true;
            s.Order = 20;
        });
        // Lay overwrites the node's z, so the ring stays on the ground while the bubble and the
        // particles hang about .9 units above it.
        Marks.Lay(new("ring", root), "Effect/halo", 2.2f, color, .7f);
        Burst(new(GameConstVal.ParticleName, root) { LocalPosition = new(0, 0, -.9f) }, particles, color);
        root.Add<PopInAndPulse>();
        return root;
    }

    [Sprite("Effect/bubble", 256, 256)]
    static void Bubble(Brush b) =>
        b.RadialGradient(Brush.Rgb(0xffffff, .02f), Brush.Rgb(0xffffff, .38f), 128, 128, 118)
            .Dot(128, 128, 116)
            .Ink(0xffffff, .85f)
            .Ring(128, 128, 116, 5)
            .Ink(0xffffff, .8f)
            .Arc(128, 128, 94, 205, 50, 12)
            .Arc(128, 128, 94, 268, 9, 12);

    // ---- appearances ----

    [Template("Prefabs/Effect/weapon/car_chuxian")]
    static Node CarComes() => Single("dust", 1, 3);

    [Template("Prefabs/Effect/weapon/tank_chuxian")]
    static Node TankComes() => Single("dust", 1, 4);

    [Template("Prefabs/Effect/weapon/RobotZ_chuxian")]
    static Node RobotComes() => Single("wave", 1, 1.2f, 0x8fe4ff);

    [Template("Prefabs/Effect/Common/xiayu_01")]
    static Node Rain() => Single("rain", height: 9);

    /// <summary>
    /// Speed and life are tuned to the height of 9 that Rain passes: a drop falls between 18 * .42
    /// = 7.6 and 20 * .5 = 10 units. If the height changes, these must change too. About 260 * .46
    /// = 120 drops are alive at once. Splashes is the property below, not the class of that name;
    /// its gravity of 1e4 covers the nine units in roughly .04 s.
    /// </summary>
    [ParticleEffect("rain")]
    public static ParticleEffect Drops =>
        new()
        {
            Sprite = ParticleSprite.Line,
            ParticlesPerSecond = 260,
            Loops = true,
            LifetimeRange = new(.42f, .5f),
            SpeedRange = new(18, 20),
            Direction = new(.08f, -.05f, 1),
            Spread = 1,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 11,
            WidthOverLife = new(.05f, .05f),
            Stretch = 16,
            ColorsOverLife = [0xc8dcf0],
            AlphasOverLife = [.35f],
            SubEffects = [Splashes],
        };

    // On the ground, nine units below the cloud.
    static ParticleEffect Splashes =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            ParticlesPerSecond = 70,
            Loops = true,
            LifetimeRange = new(.25f, .4f),
            SpeedRange = new(.01f, .01f),
            Direction = new(0, 0, 1),
            Gravity = 1e4f,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 10,
            FlatOnGround = true,
            WidthOverLife = new(.06f, .42f),
            ColorsOverLife = [0xe4f0f8],
            AlphasOverLife = [.5f, 0],
        };

    // ---- on the ground ----

    [Template(Common + "chooseenemy")]
    static Node Locked()
    {
        // The default scale is zero, so the mark is invisible until something scales the root up.
        var root = new Node { LocalScale = default };
        root.Add<FollowEnemy>();
        // Lay returns the node it was given, so TurnAndFloat lands on the child and its turning
        // leaves the root, which carries FollowEnemy, alone.
        Marks.Lay(new("mark", root), "Effect/lock", 1.7f, 0xff4a2e, 1, glows: false).Add<TurnAndFloat>(t => t.Speed = 90);
        return root;
    }
}
