/*
 * Gives the crossbows a common model, weapon node and bolt. One Bow sculpts the model, the other
 * builds the weapon and names its bullet after the shape, and Bolt builds that bullet. Bolt takes
 * speed, push and collider from Bullets.Shot, then replaces the look with a streak that also holds
 * a solid model and perhaps a trail. The weapon's animation is found by the name crossbow, under
 * which Snap is registered.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The shared parts of the five crossbows: model, animation and bolt.</summary>
static class Crossbows
{
    /// <param name="tip">The position of the bow's right end.</param>
    public static Sculpt Bow(uint stock, uint limbs, uint bolt, Vector3 tip, float thick = .016f, float glow = 0)
    {
        // The bend of the right limb, derived from the tip so that bows of different widths keep
        // their curve: a tip at x = .2 puts it at x = .11. The left side mirrors it through d.
        var middle = V(tip.X * .55f, tip.Y + .005f, .27f);
        var s = Gun();
        s.Paint(stock).Box(V(0, -.015f, .04f), V(.024f, .028f, .20f), .012f); // stock
        s.Cone(V(0, -.02f, -.14f), V(0, -.05f, -.30f), .026f, .034f).Grip(-.06f); // butt
        s.Paint(Dark).Box(V(0, .018f, .08f), V(.012f, .008f, .17f), .004f); // rail
        s.Paint(limbs, glow)
            .BothSides(
                (s, d) =>
                {
                    s.Cone(V(0, 0, .25f), middle with { X = middle.X * d }, thick * 1.3f, thick); // limbs
                    s.Cone(middle with { X = middle.X * d }, tip with { X = tip.X * d }, thick, thick * .6f);
                }
            );
        // The string runs from the tips back to z = -.02, where the bolt's rear end lies, so the
        // bow looks drawn.
        s.Paint(0xf0ead8).BothSides((s, d) => s.Cone(tip with { X = tip.X * d }, V(0, .022f, -.02f), .0055f, .0055f)); // string
        s.Paint(Wood).Cone(V(0, .034f, -.02f), V(0, .034f, .33f), .007f, .007f); // bolt
        s.Paint(bolt, glow).Cone(V(0, .034f, .33f), V(0, .034f, .40f), .020f, .003f); // bolt head
        return s;
    }

    public const uint Bronze = 0xffd88a,
        Flame = 0xff7a1a,
        Frost = 0x6fd8ff,
        Current = 0x7a9aff,
        Fuse = 0xff4a2a;

    public static readonly Bullets.Push Shove = new(3.6f, 1, .14f),
        Sting = new(1.4f, .4f, .08f);

    /// <summary>A crossbow that shoots the bolt with the same name as its model.</summary>
    public static Node Bow<T>(string shape, string sound, float range = 5, float charge = 0, bool super = false)
        where T : Crossbow, new()
    {
        // The bullet's name is put together here, so a bullet with the name bullet_ plus the shape
        // has to exist.
        var bow = Gun<T>(new(shape, V(0, .034f, .42f), .12f, 7, .22f, Flash: 0), "bullet_" + shape, sound, range, charge, super);
        bow.Add<Animator>(a => a.ClipSetName = "crossbow");
        return bow;
    }

    /// <summary>The animation of a shot: the bow's arms spring open and vibrate.</summary>
    [ClipSet("crossbow")]
    static ClipSet Snap() =>
        new ClipSet()
            .Add("idle", 1)
            .Add("atk", .3f)
            .AddTrack("model", (model, t) => model.LocalScale = new(1 + .28f * MathF.Exp(-5 * t) * MathF.Cos(t * 18), 1, 1));

    public static Node Bolt<T>(uint color, string trail, Bullets.Push push, string hit, float reach = Bullets.Piercing)
        where T : BaseBullet, new()
    {
        // The wall effect's name comes from the hit effect, so both must be registered. The bolt
        // lives for reach / 17 seconds, about .23 with the default reach.
        var bolt = Bullets.Shot<T>(17, reach, Shine(color), push, hit, hit + "_wall");
        // Replaces the plain streak that Shot has just set; BoltLook makes its own.
        bolt.Get<T>()!.BulletEffect = BoltLook(color, trail);
        return bolt;
    }

    /// <summary>Makes the bolt hit only monsters exactly in its line.</summary>
    public static Node Slim(this Node bolt)
    {
        // Shot made the box .74 high, from .5 extra and the look's width of .24. This needs a bolt
        // that already has its box.
        bolt.Get<BoxCollider>()!.Size = new(.3f, .45f);
        return bolt;
    }

    /// <summary>
    /// The width of .24 also counts towards the hit box in Shot, so changing it changes what a bolt
    /// hits.
    /// </summary>
    public static Bullets.Look Shine(uint color) => new(color, 1.6f, .24f);

    public static Node BoltLook(uint color, string trail)
    {
        var look = Bullets.Streak(Shine(color));
        // The bolt is sculpted along z; the angles turn it to fly along x.
        new Node("bolt", look) { LocalAngles = new(0, 90, -90), LocalScale = new(1.7f) }.Add<Model>(m => (m.ModelName, m.Tint, m.Glow) = ("bolt", color, .5f));
        if (trail != "")
            EffectParts.Burst(new(GameConstVal.ParticleName, look), trail);
        return look;
    }

    [Model("bolt")]
    static Sculpt BoltShape()
    {
        // Painted white because BoltLook tints it with the color of the crossbow.
        var s = Guns.Gun().Paint(0xffffff).Cone(V(0, 0, -.34f), V(0, 0, .1f), .022f, .022f).Cone(V(0, 0, .1f), V(0, 0, .26f), .06f, .004f);
        // Three flat plates through the shaft, turned by 0, 60 and 120 degrees, look like six
        // feathers.
        for (int i = 0; i < 3; i++)
            s.Box(V(0, 0, -.30f), V(.07f, .008f, .06f), .005f, V(0, 0, 60 * i)); // fletching
        return s;
    }
}
