/*
 * Builds the two forms of the boomerang, with the sprite and models they show. Plain and Raised
 * let Flying make the bullet and its picture, then hand the bullet to Thrower, which builds the
 * gun and runs Whirs on it. These parts meet only by name: the shape passed to Flying must equal
 * the name on a Model method, and the blur it looks up must equal the name on Whirl.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A boomerang that hurts a row of monsters on its way out and back. The raised weapon throws three at a time.</summary>
static class Boomerang
{
    [Template(Folder + "weapon_boomerang")]
    static Node Plain() => Thrower<BoomerangGun>(Flying("second_boomerang", 0x5ae8d0), gun => Whirs(gun, throws: 1));

    [Template(Folder + "weapon_boomerang_1")]
    static Node Raised() => Thrower<BoomerangGun>(Flying("second_boomerang_1", Gold), gun => Whirs(gun, throws: 3), raised: true);

    /// <summary>
    /// Thrower runs this after its own settings, so the clip set here replaces the usual "throw"
    /// sound.
    /// </summary>
    static void Whirs(BoomerangGun gun, int throws) =>
        (gun.FireClip, gun.ContinuousFireCount, gun.ContinuousFireDtTimeParam) = (Sounds.Find("TrySounds/weapon_boomerang"), throws, .08f);

    static Node Flying(string shape, uint trail)
    {
        var picture = new Node("picture");
        picture.Add<Trail>(t => (t.Width, t.FadeSeconds, t.Tint, t.EndTint) = (.7f, .25f, trail, trail));
        var spin = new Node("spin", picture);
        spin.Add<TurnAndFloat>(t => t.Speed = 1100);
        new Node("model", spin) { LocalAngles = new(0, 180, 0), LocalScale = new(2.3f) }.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .2f));
        new Node("blur", spin).Add<SpriteView>(s => (s.Sprite, s.Size, s.Tint, s.Additive) = (Sprites.Find("Effect/spin_blur"), new(1.8f), trail, true));

        var node = Bullets.Bare<BoomerangeBullet>(b =>
        {
            (b.m_Speed, b.m_EffectTime, b.BulletEffect) = (7, .55f, picture);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (3, 1, .12f);
            (b.HittedEffectName, b.HittedEnemyClip) = (EffectConfig.Boomerang_Hit, Sounds.Find("ak47_hit"));
        });
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .65f));
        return node;
    }

    [Sprite("Effect/spin_blur")]
    static void Whirl(Brush b)
    {
        // The second pass repeats the arcs half a turn on, at 180 to 250 and 150 to 260 degrees.
        // The ink is white so that the tint set in Flying gives the blur its colour.
        for (int i = 0; i < 2; i++)
            b.Ink(0xffffff, .8f).Arc(64, 64, 58, 180 * i, 70, 6).Ink(0xffffff, .35f).Arc(64, 64, 48, 180 * i - 30, 110, 9);
    }

    [Model("second_boomerang")]
    static Sculpt PlainModel()
    {
        var s = Thing().Blend(.03f);
        // Each wing is turned 128 degrees from upright, which leaves 104 degrees between the two.
        // The tips end .36 * cos 128, about .22, below the elbow, so raising the elbow by .11
        // centres the shape on its origin.
        s.BothSides((s, d) => Wing(s.At(V(0, .11f, 0), V(0, 0, 128 * d)), .36f, 0xd88a3c, 0x28c8b0));
        return s;
    }

    [Model("second_boomerang_1")]
    static Sculpt RaisedModel()
    {
        var s = Thing().Blend(.03f);
        for (int i = 0; i < 3; i++)
            Wing(s.At(default, V(0, 0, 120 * i)), .3f, Gold, 0xe03a2c);
        s.At(default).Paint(0x5ae8ff, 1).Ball(default, V(.055f, .055f, .05f)); // jewel
        return s;
    }

    static void Wing(Sculpt s, float length, uint paint, uint stripes)
    {
        s.Paint(paint).Box(V(0, length / 2 - .02f, 0), V(.058f, length / 2 + .02f, .024f), .024f); // blade
        s.Blend(.004f).Paint(stripes).Ball(V(0, length - .02f, 0), V(.066f, .075f, .03f)); // tip
        s.Paint(0xfff3d6).Box(V(0, length * .58f, 0), V(.062f, .014f, .028f), .012f); // band
        // The wide blend is restored here for the next wing, whose blade would otherwise join the
        // first with a hard seam.
        s.Paint(stripes).Box(V(0, length * .44f, 0), V(.062f, .014f, .028f), .012f).Blend(.03f);
    }
}
