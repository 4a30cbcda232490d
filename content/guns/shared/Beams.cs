/*
 * Builds the nodes for beams and lightning and draws their pictures. Beam wraps a finished look,
 * such as one from Ray, in a bullet; Chain does the same for jumping lightning with a look from
 * Bolt. Ray and Bolt are both made of strips that start at the node's origin and run along x for
 * Length, so a bullet can stretch them from its own position. Sprite names carry the color as six
 * hex digits, which RayPicture and Zigzag read back when they draw.
 */
using System.Globalization;

namespace Vornic.Content;

/// <summary>Beams: laser light, lightning, and the sniper rifle's line.</summary>
static class Beams
{
    /// <summary>The length of all pictures in this file before a bullet stretches them.</summary>
    public const float Length = 5.75f;

    /// <param name="width">The width in which the beam hurts, or 0 if it ends at the first thing in its way.</param>
    public static Node Beam<T>(float reach, float width, float seen, Node look, string hit, float push = 2.5f, string sound = "elegunhit")
        where T : BeamBullet, new()
    {
        // The look must carry a BeamLight, because its fading time is set here to the time for
        // which the bullet shows.
        var node = Bullets.Bare<T>(b =>
        {
            (b.m_Length, b.m_BaseLength, b.m_ShowTime) = (reach, Length, seen);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push, push / 3, .14f);
            (b.HittedEffectName, b.HittedWallEffectName) = (hit, hit);
            b.HittedEnemyClip = Sounds.Find(sound);
            b.BulletEffect = look;
            look.Get<BeamLight>()!.Seconds = seen;
        });
        // The box is moved forward by half its length, so it covers the same stretch as the
        // strips. With a width of 0 the node gets no collider.
        if (width > 0)
            node.Add<BoxCollider>(c => (c.IsTrigger, c.Size, c.Offset) = (true, new(Length, width), new(Length / 2, 0)));
        return node;
    }

    public static Node Ray(uint color, float width, float light = 7)
    {
        var beam = new Node("beam");
        // The colored glow is 3.2 times as wide as the white core. Both have the same drawing
        // order, so the small step in z keeps the glow beneath the core.
        Strip(beam, $"Beam/{color:x6}", width * 3.2f).LocalPosition += new Vector3(0, 0, .01f);
        Strip(beam, "Beam/ffffff", width);
        // The lamps stand at 12, 54 and 96 percent of the length.
        for (int i = 0; i < 3; i++)
            new Node("lamp", beam) { LocalPosition = new(Length * (.12f + .42f * i), 0, 0) }.Add<PointLight>(l =>
                (l.Color, l.Strength, l.Range) = (color, light, 1.5f)
            );
        // BeamLight collects strips and lamps once, in OnCreate, so parts added after that would
        // not fade with the beam.
        beam.Add<BeamLight>();
        beam.Add<Reused>();
        return beam;
    }

    public static Node Strip(Node on, string sprite, float width)
    {
        var strip = new Node("strip", on) { LocalPosition = new(Length / 2, 0, 0) };
        strip.Add<SpriteView>(s => (s.Sprite, s.Size, s.Additive, s.Order) = (Sprites.Find(sprite), new(Length, width), true, 12));
        return strip;
    }

    /// <summary>The picture of a ray: it widens from the muzzle and has a rounded end.</summary>
    [Sprite("Beam/*", 128, 64)]
    static void RayPicture(Brush b)
    {
        uint color = Convert.ToUInt32(b.WildcardMatch, 16);
        var (clear, full) = (Brush.Rgb(color, 0), Brush.Rgb(color));
        for (int x = 0; x < 128; x++)
        {
            // Half the height of the beam in this column, at most 32 pixels. It is about 3.6 at x
            // = 0, full from x = 40, and shrinks over the last 20 columns to about 5 at x = 127;
            // the square root makes both ends round.
            float half = 32 * MathF.Sqrt(MathF.Min(1, MathF.Min((x + .5f) / 40, (127.5f - x) / 20)));
            b.Gradient(clear, full, 32 - half, 32 - half / 8).Box(x, 32 - half, 1, half);
            b.Gradient(full, clear, 32 + half / 8, 32 + half).Box(x, 32, 1, half);
        }
    }

    /// <summary>Lightning that jumps from the monster hit to others near it.</summary>
    public static Node Chain(uint color, float damping = .75f) =>
        Bullets.Bare<ElecPopBullet>(b =>
        {
            (b.LinkRange, b.Damping, b.HittedEffectName) = (1.6f, damping, EffectConfig.Elecgun_Hit);
            b.LinkEffect = Bolt(color, .9f);
            b.LinkEffect.Add<LinkTools>(l => l.m_BaseLength = Length);
            // The bolt disappears after the same time that LinkTools uses, so the two must share
            // this constant.
            b.LinkEffect.Add<Fleeting>(f => f.Seconds = LinkTools.Seconds);
        });

    /// <summary>A flickering lightning.</summary>
    public static Node Bolt(uint color, float width)
    {
        var bolt = new Node("bolt");
        Strip(bolt, $"Beam/{color:x6}", width * .8f).Get<SpriteView>()!.Alpha = .45f;
        // The 0 at the end picks the first picture; Flickering then swaps it. Only this strip
        // flickers, while the faint glow behind it holds steady.
        var line = Strip(bolt, $"Bolt/{color:x6}0", width);
        line.Add<Flickering>(c => c.Color = color);
        new Node("lamp", bolt) { LocalPosition = new(Length * .7f, 0, 0) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (color, 2.4f, 1.2f));
        return bolt;
    }

    [Sprite("Bolt/*", 256, 64)]
    static void Zigzag(Brush b)
    {
        uint color = Convert.ToUInt32(b.WildcardMatch[..6], 16);
        // The seventh character is the seed, so a name gives the same zigzag whenever it is drawn,
        // and another digit gives another one.
        var chance = new Random(b.WildcardMatch[6]);
        var way = new System.Text.StringBuilder("M0 32");
        // Makes 13 bends, at x = 18 to 234 before the shift. Shifts of up to 5 can't make the line
        // run backwards, since neighbors are 18 apart. Heights stay within 12 to 52, which leaves
        // room for the widest stroke, and both ends lie at 32 so that the bolt meets its start and
        // target in the middle.
        for (int x = 18; x < 250; x += 18)
            way.Append(CultureInfo.InvariantCulture, $" L{x + chance.Next(-5, 6)} {32 + chance.Next(-20, 21)}");
        string path = way.Append(" L256 32").ToString();
        b.Ink(color, .35f).PathLine(path, 13).Ink(color, .9f).PathLine(path, 7).Ink(0xffffff).PathLine(path, 3);
    }
}
