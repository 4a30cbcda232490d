/*
 * Builds the bullets that appear at full length at once, together with their pictures and the
 * components that animate them. Beam joins a bullet to a look made by Light, while Current makes
 * an electric bullet whose link is a Chain, and Chain shows a Bolt. Pictures are laid out by Strip
 * and drawn on demand, with the colour read back out of the sprite's name. BeamLight then fades a
 * beam, and Flickering keeps swapping a bolt's picture.
 */
using System.Globalization;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>What is there at once: light, current, and the sniper's line.</summary>
static class Beams
{
    const string Folder = "Prefabs/Bullet/RoleBullet/";
    /// <summary>Of every picture here, before a bullet stretches it.</summary>
    const float Length = 5.75f;

    // ---- light ----

    [Template(Folder + "bullet_laser")]
    static Node Laser() => Beam<LaserBullet>(weapon_laser, 9, .5f, .20f, Light(0xff3a5a, .30f), EffectConfig.Laser_Hit);
    [Template(Folder + "bullet_laser_s")]
    static Node SuperLaser() => Beam<LaserBullet>(weapon_laser_s, 9, .5f, .24f, Light(0xff3ad0, .30f), EffectConfig.Laser_Hit_S);

    [Template(Folder + "bullet_laserX")]
    static Node HeavyLaser() => Beam<LaserBulletX>(weapon_laserX, 9, 0, .30f, Light(0x9a4aff, .62f), EffectConfig.Laser_Hit_S, push: 7);
    [Template(Folder + "bullet_laserX_s")]
    static Node SuperHeavyLaser() => Beam<LaserBulletX>(weapon_laserX_s, 9, 0, .34f, Light(0x4a6aff, .74f), EffectConfig.Laser_Hit_S, push: 8);

    [Template(Folder + "bullet_awp")]
    static Node Sniper() => Beam<AwpBullet>(weapon_awp, 13, .35f, .42f, Light(0xffd27a, .26f), EffectConfig.Awp_Hit, push: 8, "headshot");
    [Template(Folder + "bullet_awp_s")]
    static Node SuperSniper() => Beam<AwpBullet>(weapon_awp_s, 13, .4f, .46f, Light(0xff8a3a, .34f), EffectConfig.Awp_Hit, push: 9, "headshot");

    /// <param name="width">Of what it hurts; 0 for those that end at the first in their way.</param>
    static Node Beam<T>(WeaponBulletId id, float reach, float width, float seen, Node look, string hit, float push = 2.5f, string sound = "elegunhit") where T : BeamBullet, new()
    {
        // The look has to come from Light, since its BeamLight is fetched here without a check for
        // null. It gets the same seconds as m_ShowTime, so the beam has thinned out just when its
        // time is up. The push falls to a third within .14: 7 becomes about 2.33.
        var node = Bullets.Bare<T>(id, b =>
        {
            (b.m_Length, b.m_BaseLength, b.m_ShowTime) = (reach, Length, seen);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push, push / 3, .14f);
            (b.HittedEffectName, b.HittedWallEffectName) = (hit, hit);
            b.HittedEnemyClip = Sounds.Find(sound);
            b.BulletEffect = look;
            look.Get<BeamLight>()!.Seconds = seen;
        });
        if (width > 0) node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(Length, width)));
        return node;
    }

    static Node Light(uint color, float width)
    {
        var beam = new Node("beam");
        // The coloured strip is 3.2 times as wide as the white core, so .30 gives a glow of .96.
        // Its small shift along z keeps the two from lying in the same plane.
        Strip(beam, $"Beam/{color:x6}", width * 3.2f).LocalPosition += new Vector3(0, 0, .01f);
        Strip(beam, "Beam/ffffff", width);
        // The lamps stand at 12, 54 and 96 percent of the length, which is .69, 3.105 and 5.52.
        // BeamLight.Show overwrites their strength and has the same 7 written into it, so change
        // both together.
        for (int i = 0; i < 3; i++) new Node("lamp", beam) { LocalPosition = new(Length * (.12f + .42f * i), 0, 0) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach) = (color, 7, 1.5f));
        beam.Add<BeamLight>();
        return beam;
    }

    static Node Strip(Node on, string sprite, float width)
    {
        // Shifted by half its length, the strip begins at the parent's origin, and stretching the
        // parent along x leaves that end in place.
        var strip = new Node("strip", on) { LocalPosition = new(Length / 2, 0, 0) };
        strip.Add<SpriteView>(s => (s.Sprite, s.Size, s.Glows, s.Order) = (Sprites.Find(sprite), new(Length, width), true, 12));
        return strip;
    }

    [Sprite("Beam/*", 64, 64)]
    static void Ray(Brush b)
    {
        // Rest is what the star in the sprite's name stood for: "Beam/ff3a5a" gives 0xff3a5a.
        // Callers format with x6, which keeps the leading zeros.
        uint color = Convert.ToUInt32(b.Rest, 16);
        b.Fade(Brush.Rgb(color, 0), Brush.Rgb(color), 0, 28).Box(0, 0, 64, 28).Ink(color).Box(0, 28, 64, 8).Fade(Brush.Rgb(color), Brush.Rgb(color, 0), 36, 64).Box(0, 36, 64, 28);
    }

    // ---- current ----

    [Template(Folder + "bullet_elecgun")]
    static Node Current() => Current(weapon_elecgun, 0x4ab8ff);
    [Template(Folder + "bullet_elecgun_s")]
    static Node SuperCurrent() => Current(weapon_elecgun_s, 0xb06aff);

    static Node Current(WeaponBulletId id, uint color) => Bullets.Bare<ElecNewBullet>(id, b =>
    {
        (b.m_Length, b.m_BaseLength, b.m_EffectTime, b.m_ShowTime) = (8, Length, 0, 0);
        (b.HittedEffectName, b.HittedWallEffectName) = (EffectConfig.Elecgun_Hit, EffectConfig.Elecgun_HitWall);
        b.HittedEnemyClip = Sounds.Find("elegunhit");
        b.LinkBullet = Chain(id, color);
    });

    /// <summary>Current that leaps on from whom it strikes.</summary>
    public static Node Chain(WeaponBulletId id, uint color) => Bullets.Bare<ElecPopBullet>(id, b =>
    {
        b.HittedEffectName = EffectConfig.Elecgun_Hit;
        b.LinkEffect = Bolt(color, .9f);
        // Must equal the length at which Strip lays out the bolt, as this is the unstretched size.
        b.LinkEffect.Add<LinkTools>(l => l.m_BaseLength = Length);
    });

    /// <summary>A bolt that never stands still.</summary>
    public static Node Bolt(uint color, float width)
    {
        var bolt = new Node("bolt");
        Strip(bolt, $"Beam/{color:x6}", width * .8f).Get<SpriteView>()!.Alpha = .45f;
        // The 0 after the colour picks the first picture; Flickering replaces it from its first
        // update on.
        var line = Strip(bolt, $"Bolt/{color:x6}0", width);
        line.Add<Flickering>(c => c.Color = color);
        new Node("lamp", bolt) { LocalPosition = new(Length * .7f, 0, 0) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach) = (color, 2.4f, 1.2f));
        return bolt;
    }

    [Sprite("Bolt/*", 256, 64)]
    static void Zigzag(Brush b)
    {
        uint color = Convert.ToUInt32(b.Rest[..6], 16);
        // The seventh character is the seed, so a name gives the same bolt whenever it is drawn,
        // and another digit gives another bolt.
        var chance = new Random(b.Rest[6]);
        var way = new System.Text.StringBuilder("M0 32");
        // Thirteen corners from x = 18 to 234. Each moves by at most 5 sideways, so they stay in
        // order, and y stays between 12 and 52. Start and end are fixed at y = 32.
        for (int x = 18; x < 250; x += 18) way.Append(CultureInfo.InvariantCulture, $" L{x + chance.Next(-5, 6)} {32 + chance.Next(-20, 21)}");
        string path = way.Append(" L256 32").ToString();
        b.Ink(color, .35f).PathLine(path, 13).Ink(color, .9f).PathLine(path, 7).Ink(0xffffff).PathLine(path, 3);
    }
}

/// <summary>A beam that is fat at first, thins out and takes its light along. It begins anew each time it is shown.</summary>
public sealed class BeamLight : Component
{
    public float Seconds = .2f;
    float age;

    /// <summary>
    /// Resets and shows at once, or a beam that is used again would appear thin and dark until its
    /// next update.
    /// </summary>
    protected override void OnEnable() { age = 0; Show(); }
    protected override void OnUpdate() { age += BaseScene.GetDtTime(); Show(); }

    void Show()
    {
        // Halfway through, left is .5: the beam is .36 of its width, the lamps are at 3.5 and the
        // strips at alpha .8. The strips only begin to fade once left drops below .625.
        float left = Math.Clamp(1 - age / Seconds, 0, 1);
        Node.LocalScale = new(1, .15f + .85f * left * left, 1);
        foreach (var part in Node.Children)
        {
            if (part.Get<SpriteView>() is { } strip) strip.Alpha = MathF.Min(1, left * 1.6f);
            if (part.Get<Lamp>() is { } lamp) lamp.Strength = 7 * left;
        }
    }
}

/// <summary>Another bolt every moment.</summary>
public sealed class Flickering : Component
{
    const float Moment = .045f;
    const int Bolts = 5;
    public uint Color;
    float left;

    protected override void OnUpdate()
    {
        if ((left -= BaseScene.GetDtTime()) > 0) return;
        left = Moment;
        // Zigzag reads a single character as the seed, so Bolts can't go beyond 10 without
        // pictures repeating.
        Get<SpriteView>()!.Sprite = Sprites.Find($"Bolt/{Color:x6}{Chance.Looks.Range(0, Bolts)}");
        // Turns 0 into -1 and 1 into 1, which mirrors the bolt at random and doubles the number of
        // shapes seen.
        Node.LocalScale = new(1, Chance.Looks.Range(0, 2) * 2 - 1, 1);
    }
}
