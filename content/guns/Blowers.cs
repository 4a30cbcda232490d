/*
 * Builds the guns that blow fire, bubbles and wind, along with their bullets, ground patches,
 * particle recipes and pictures. A gun names its bullet by string, and a bullet gets a look node,
 * a trigger collider and its hit effects. The flame gun is different, as its visible fire hangs on
 * the gun while the bullet is only an area that hurts. Patch serves burning ground and water
 * alike, Sphere draws both the flying bubble and the one around a monster, and Whirl builds both
 * tornadoes. Recipes, sprites and sculptures are looked up by key, so a key and its users must
 * change together.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.Weapons;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>Guns that blow something over the street: flames, bubbles, whirlwinds.</summary>
static class Blowers
{
    const string Folder = "Prefabs/Bullet/RoleBullet/";
    /// <summary>
    /// Up is negative z here, which is why lights and effects are raised with negative z values.
    /// </summary>
    static readonly Vector3 Up = new(0, 0, -1), Ahead = new(1, 0, 0);

    // ---- fire ----

    const float FlameLength = 4.6f, FlameWidth = 2.2f;

    [Template("Prefabs/Weapon/weapon_firegun")]
    static Node FlameGun() => FlameGun(weapon_firegun, "flame_jet");
    [Template("Prefabs/Weapon/weapon_firegun_s")]
    static Node SuperFlameGun() => FlameGun(weapon_firegun_s, "flame_jet_s");

    static Node FlameGun(WeaponBulletId id, string flame)
    {
        // The point (0, .03, .48) lies .01 past the end of the nozzle in the "firegun" sculpture.
        // Both flame guns name the same bullet and differ in their id and the recipe of their jet.
        var gun = Gun<FireGun>(new("firegun", V(0, .03f, .48f), .02f, 1, .12f, Flash: 0), id, "bullet_firegun", "firegun_fire", range: 4.4f);
        var jet = new Node("jet");
        EffectParts.Burst(new(GameConstVal.ParticleName, jet), flame);
        // Lamps at .7, 2.0 and 3.3 light the street along the jet, all within FlameLength.
        for (int i = 0; i < 3; i++) new Node("light", jet) { LocalPosition = new(.7f + 1.3f * i, 0, -.2f) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach) = (0xff9030, 5, 1.5f));
        var part = gun.Get<FireGun>()!;
        (part.FireBulletEffect, part.m_StopEffect) = (jet, EffectParts.Single("flame_end", .8f));
        return gun;
    }

    [Template(Folder + "bullet_firegun")]
    static Node Flame()
    {
        // No BulletEffect is set, because the gun's own jet is what the player sees. The bullet
        // lives for just .1.
        var node = Bullets.Bare<FireGunBullet>(weapon_firegun, b => (b.m_LiveTime, b.HittedEffectName, b.HittedEnemyClip) = (.1f, EffectConfig.Firegun_Hit, Sounds.Find("TrySounds/weapon_firegun-burn")));
        // Widens from .5 at the muzzle to 2.2 at 4.6. It is set apart from the jet's recipe, so a
        // longer or wider flame needs new numbers here to hurt where it burns.
        node.Add<ConeCollider>(c => (c.IsTrigger, c.Length, c.Muzzle, c.Width) = (true, FlameLength, .5f, FlameWidth));
        return node;
    }

    /// <summary>
    /// The radius that hurts, .45, is a little more than the .42 over which the "ground_fire"
    /// recipe spreads its flames; the trail below has .7 against .6.
    /// </summary>
    [Template(Folder + "bullet_firegun_s_vestigital")]
    static Node BurningGround() => Patch<FireGunBullet_Vestigtal>(weapon_firegun_s, .45f, "ground_fire", "TrySounds/weapon_firegun-burn");
    [Template(Folder + "bullet_firecrossbow_s_vestigital")]
    static Node Trail() => Patch<FireCrossbowBullet_Vestigtal>(weapon_firecrossbow_s, .7f, "trail_fire", "TrySounds/weapon_firegun-burn");

    static Node Patch<T>(WeaponBulletId id, float radius, string recipe, string sound) where T : GroundPatch, new()
    {
        var look = new Node("look");
        EffectParts.Burst(new(GameConstVal.ParticleName, look), recipe);
        // The recipe's name also decides on the light: fire gets an orange lamp, the puddle none.
        // Renaming "puddle" without changing this test would make water glow like fire.
        if (recipe != "puddle") new Node("light", look) { LocalPosition = new(0, 0, -.5f) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach) = (0xff8a30, 3, 1.2f));
        var node = Bullets.Bare<T>(id, b => (b.BulletEffect, b.HittedEnemyClip, b.HittedEffectName) = (look, Sounds.Find(sound), EffectConfig.Firegun_Hit));
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return node;
    }

    /// <summary>
    /// Before drag, the grains fly between 9 × .34 = 3.1 and 12.5 × .50 = 6.25, on either side of
    /// FlameLength. The super jet derives from this recipe and takes With[0] and With[1] by
    /// position, so the soft glow and the sparks must remain first and second.
    /// </summary>
    [Recipe("flame_jet")]
    static Recipe Jet => new()
    {
        Grain = Grain.Smoke, Rate = 95, Loops = true, Life = new(.34f, .50f), Speed = new(9, 12.5f), Toward = Ahead, Spread = 10, Drag = 1.1f, Gravity = -1.5f, Width = new(.16f, 1.5f), Turns = true, Spin = 60, Colors = [0xfff6c0, 0xffc040, 0xff7a1c, 0xb8341a, 0x4a3a40], Alphas = [.9f, .9f, .85f, .55f, 0],
        With =
        [
            new() { Grain = Grain.Soft, Rate = 60, Loops = true, Life = new(.22f, .38f), Speed = new(9, 13), Toward = Ahead, Spread = 7, Drag = 1, Width = new(.3f, 1.7f), Colors = [0xffe890, 0xff7a20], Alphas = [.75f, 0], Glows = true },
            new() { Grain = Grain.Spark, Rate = 36, Loops = true, Life = new(.35f, .7f), Speed = new(7, 13), Toward = Ahead, Spread = 16, Drag = 1.5f, Gravity = -2, Width = new(.10f, .03f), Stretch = 2.5f, Colors = [0xfff0a0, 0xff8020], Glows = true },
            new() { Grain = Grain.Star, Rate = 30, Loops = true, Life = new(.04f, .06f), Speed = default, Width = new(.7f, .4f), Turns = true, Colors = [0xbfe0ff, 0x5a9aff], Alphas = [.9f, 0], Glows = true },
        ],
    };

    // Three times as large: finer grains, and no star at the muzzle.
    [Recipe("flame_jet_s")]
    static Recipe SuperJet => Jet with { Rate = 130, Speed = new(6, 9), Width = new(.10f, .8f), Colors = [0xf0f8ff, 0x9ad8ff, 0xffa83a, 0xff4a1a, 0x4a3a40], With = [Jet.With[0] with { Speed = new(6, 9), Width = new(.14f, .9f) }, Jet.With[1] with { Width = new(.05f, .01f) }] };

    /// <summary>Low flames over a disc of this size.</summary>
    static Recipe Ground(float size, float width) => new()
    {
        Grain = Grain.Flame, Rate = 34, Loops = true, Life = new(.3f, .55f), Speed = new(.2f, .5f), Toward = Up, Spread = 12, From = From.Disc, Size = size, Width = new(width, width * .2f), Stretch = 1.3f, Colors = [0xffe468, 0xffa02c, 0xe8501c], Alphas = [.5f, .95f, 0],
        With = [new() { Grain = Grain.Soft, Rate = 8, Loops = true, Life = new(.4f, .6f), Speed = default, From = From.Disc, Size = size * .6f, Lies = true, Width = new(size * 1.6f, size * 1.8f), Colors = [0xff6a18], Alphas = [0, .5f, 0], Glows = true }],
    };
    /// <summary>
    /// Ground derives its glow from the size: .42 gives a light between .67 and .76 wide, so the
    /// glow follows when the flames are spread further.
    /// </summary>
    [Recipe("ground_fire")] static Recipe GroundFire => Ground(.42f, .15f);
    [Recipe("trail_fire")] static Recipe TrailFire => Ground(.6f, .4f);

    /// <summary>
    /// A single burst without a loop. Its grains live for .6 at most, within the .8 that FlameGun
    /// gives this effect.
    /// </summary>
    [Recipe("flame_end")]
    static Recipe LastFlame => new() { Grain = Grain.Smoke, Burst = 5, Life = new(.3f, .6f), Speed = new(1, 5), Toward = Ahead, Spread = 14, Drag = 3, Gravity = -2, Width = new(.2f, .8f), Turns = true, Colors = [0xffc050, 0xe05a1c, 0x5a4a4c], Alphas = [.9f, .6f, 0] };

    // ---- bubbles ----

    [Template("Prefabs/Weapon/weapon_bubble")]
    static Node Bubbler() => Bubbler(weapon_bubble);
    [Template("Prefabs/Weapon/weapon_bubble_s")]
    static Node SuperBubbler() => Bubbler(weapon_bubble_s);

    /// <summary>
    /// Both bubble guns share handling, bullet name, sound and range; only the id tells them apart.
    /// </summary>
    static Node Bubbler(WeaponBulletId id) => Gun<BubbleGun>(new("bubble", V(0, .01f, .36f), .06f, 4, .25f, Flash: 0), id, BulletConfig.Bullet_Dubble, "TrySounds/weapon_bubble", range: 7);

    [Template(Folder + "bullet_bubble")]
    static Node Bubble()
    {
        // The trail is a child of the look beside the sphere, so the trembling of the sphere
        // doesn't shake it.
        var look = new Node("bubble");
        Sphere(look, .62f, .95f);
        EffectParts.Burst(new(GameConstVal.ParticleName, look), "bubble_trail");
        look.Add<PatriotRocketFly>();
        // The push lasts for BubbleSeconds, the same constant that ends the bubble around the
        // monster, so carrying and bursting stop together. Its speed falls from 4.6 to 0 over that
        // time.
        var node = Bullets.Bare<BubbleBullet>(weapon_bubble, b =>
        {
            (b.m_Speed, b.m_LiveTime, b.BulletEffect) = (8, 1.8f, look);
            // It carries its monster up for as long as it holds.
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (4.6f, 0, BubbleSeconds);
            (b.HittedEnemyEffect, b.HittedWallEffectName) = (Templates.Find("Prefabs/Effect/weapon/bubble_mark"), EffectConfig.Bubble_Hit_Wall);
            b.HittedEnemyClip = Sounds.Find("TrySounds/weapon_bubble");
        });
        // Slightly larger than the picture, whose radius is .31, so a near miss still catches.
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .38f));
        return node;
    }

    /// <summary>
    /// Shared by the bullet's push and the mark's life. Replacing either use with a number of its
    /// own would let a monster hang without a bubble, or drop while still inside one.
    /// </summary>
    const float BubbleSeconds = 1;

    /// <summary>Around a monster; it bursts.</summary>
    [Template("Prefabs/Effect/weapon/bubble_mark")]
    static Node Mark()
    {
        var mark = new Node();
        Sphere(mark, 1.9f, .85f);
        mark.Add<BubbleEffectNode>(b =>
        {
            b.LiveTime = BubbleSeconds;
            // The node has to exist before Area is called, since Area is handed it to set up as
            // the explosion.
            b.ExplodeBullet = new();
            Rockets.Area<RocketExplode>(b.ExplodeBullet, weapon_bubble, 1.5f, EffectConfig.Bubble_BaoZha);
        });
        return mark;
    }

    [Template(Folder + "bubble_explode_water")]
    static Node Water() => Patch<BubbleExplodeWater>(weapon_bubble_s, 1, "puddle", "");

    /// <summary>
    /// The picture and its Wobbling sit on a child of their own, so the changing scale touches
    /// neither the parent's collider nor its particles.
    /// </summary>
    static void Sphere(Node on, float width, float alpha)
    {
        var sphere = new Node("sphere", on);
        sphere.Add<SpriteView>(s => (s.Sprite, s.Size, s.Alpha, s.FacesCamera, s.Order) = (Sprites.Find("Effect/water_bubble"), new(width), alpha, true, 12));
        sphere.Add<Wobbling>();
    }

    [Sprite("Effect/water_bubble", 192, 192)]
    static void Skin(Brush b)
    {
        // Drawn from back to front: the body, the rim, two coloured arcs and last the white
        // highlights, which would be covered if they came earlier. A radius of 88 around the
        // centre at 96 leaves a margin of 8 for the rim's width.
        b.Glow(Brush.Rgb(0x9fe8ff, .10f), Brush.Rgb(0x58c8ff, .55f), 96, 96, 88).Dot(96, 96, 88)
            .Ink(0xd8f8ff, .95f).Ring(96, 96, 86, 5).Ink(0xff9ae0, .55f).Arc(96, 96, 78, 20, 70, 7).Ink(0xfff0a0, .5f).Arc(96, 96, 70, 35, 50, 5)
            .Ink(0xffffff, .95f).Oval(64, 56, 19, 12).Ink(0xffffff, .8f).Dot(40, 84, 6);
    }

    [Recipe("bubble_trail")]
    static Recipe Foam => new() { Grain = Grain.Ring, Rate = 14, Loops = true, Life = new(.3f, .6f), Speed = new(.2f, .6f), From = From.Ball, Size = .2f, Gravity = -.5f, Width = new(.10f, .16f), Colors = [0xd8f8ff], Alphas = [.9f, 0] };

    /// <summary>
    /// Every layer is a burst and none loops, so it ends by itself after .55, when the last drops
    /// are gone.
    /// </summary>
    [Recipe("bubble_burst")]
    static Recipe Burst => new()
    {
        Grain = Grain.Ring, Burst = 1, Life = new(.22f, .24f), Speed = default, Width = new(1.6f, 3.2f), Colors = [0xc8f4ff], Alphas = [1, 0], Glows = true,
        With =
        [
            new() { Grain = Grain.Dot, Burst = 18, Life = new(.3f, .55f), Speed = new(2.5f, 6), Toward = Up, Spread = 100, Gravity = 13, Width = new(.15f, .06f), Stretch = 1.5f, Colors = [0xe8fbff, 0x58c0f0], Alphas = [1, 1, 0] },
            new() { Grain = Grain.Soft, Burst = 1, Life = new(.12f, .14f), Speed = default, Width = new(2.4f, 3), Colors = [0x8fe0ff], Alphas = [.7f, 0], Glows = true },
            new() { Grain = Grain.Ring, Burst = 1, Life = new(.34f, .36f), Speed = default, Lies = true, Width = new(.8f, 3.6f), Colors = [0x9fe8ff], Alphas = [.8f, 0], Glows = true },
        ],
    };

    /// <summary>
    /// Ten grains in a second that live .5 to .7 keep five to seven of them lying there at once.
    /// Their alpha begins and ends at 0, so the water looks steady although grains come and go.
    /// </summary>
    [Recipe("puddle")]
    static Recipe Puddle => new()
    {
        Grain = Grain.Soft, Rate = 10, Loops = true, Life = new(.5f, .7f), Speed = default, From = From.Disc, Size = .2f, Lies = true, Width = new(.9f, 1), Colors = [0x4ab0f0], Alphas = [0, .55f, 0],
        With = [new() { Grain = Grain.Ring, Rate = 5, Loops = true, Life = new(.5f, .7f), Speed = default, From = From.Disc, Size = .3f, Lies = true, Width = new(.1f, .6f), Colors = [0xd8f8ff], Alphas = [.9f, 0] }],
    };

    // ---- wind ----

    [Template("Prefabs/Weapon/weapon_tornado")]
    static Node WindGun() => WindGun(weapon_tornado, BulletConfig.Bullet_Tornado);
    [Template("Prefabs/Weapon/weapon_tornado_s")]
    static Node SuperWindGun() => WindGun(weapon_tornado_s, BulletConfig.Bullet_Tornado_S);

    /// <summary>
    /// Shared by both wind guns, which differ in their id and in the bullet they name.
    /// </summary>
    static Node WindGun(WeaponBulletId id, string bullet) => Gun<TornadoGun>(new("tornado", V(0, 0, .42f), .16f, 6, .3f, Flash: 0, Shake: .03f), id, bullet, "TrySounds/weapon_tornado", range: 7);

    [Template(Folder + "bullet_tornado")]
    static Node Tornado() => Whirl(weapon_tornado, 0xd8fff4, EffectConfig.Tornado_Hit);
    [Template(Folder + "bullet_tornado_s")]
    static Node SuperTornado() => Whirl(weapon_tornado_s, 0xb8a8ff, EffectConfig.Tornado_Hit_s);
    /// <summary>
    /// Borrows the leaping current of the lightning gun, with the tornado's id and a violet colour.
    /// </summary>
    [Template(Folder + "bullet_tornadopop_s")]
    static Node WindCurrent() => Beams.Chain(weapon_tornado_s, 0x9a8aff);

    static Node Whirl(WeaponBulletId id, uint color, string hit)
    {
        var look = new Node("whirl");
        // Only the funnel turns. The model hangs below it with a fixed tilt, and the particles
        // hang on the look beside it, so they keep their own motion.
        var funnel = new Node("funnel", look);
        funnel.Add<Turning>(t => t.Speed = -900);
        // The sculpture grows along y; -90 degrees around x turns that to negative z, which is up
        // in the scene.
        new Node("model", funnel) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m => (m.Shape, m.Tint, m.Alpha, m.Glow, m.CastsShadow) = ("whirl", color, .8f, .25f, false));
        EffectParts.Burst(new(GameConstVal.ParticleName, look), "whirl", color);
        var node = Bullets.Bare<TornadoBullet>(id, b =>
        {
            (b.m_Speed, b.m_LiveTime, b.BulletEffect) = (5.5f, 1.7f, look);
            // Up into the air, and along with it.
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (8, 4, .8f);
            (b.HittedEffectName, b.HittedEnemyClip) = (hit, Sounds.Find("ak47_hit"));
        });
        // Fits the funnel's top, where the bands reach a radius of .93. It is a flat circle, so
        // the narrow foot catches just as widely.
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .95f));
        return node;
    }

    /// <summary>Three bands of wind wind upward, ever wider.</summary>
    [Sculpture("whirl")]
    static Sculpt Funnel()
    {
        const int steps = 22;
        var s = new Sculpt().Detail(.06f, .03f).Melt(.02f);
        for (int band = 0; band < 3; band++)
            for (int i = 0; i < steps; i++)
            {
                // Gives a point on the current band's spiral. At step 0 the radius is .08 and the
                // height .06; at step 22 they are .93 and 2.06, after 9 radians or about 1.4
                // turns. Squaring t keeps the foot slim and flares the top, and the bands start a
                // third of a turn apart.
                Vector3 At(int step)
                {
                    float t = (float)step / steps, a = band * MathF.Tau / 3 + t * 9, r = .08f + .85f * t * t;
                    // The sine term sways all three bands sideways by the same amount at the same
                    // height, so the funnel bends as a whole.
                    return V(r * MathF.Cos(a) + .1f * MathF.Sin(t * 7), .06f + 2 * t, r * MathF.Sin(a));
                }
                // Thin at both ends, about .055, and nearly .12 in the middle, so a band tapers
                // out instead of stopping bluntly.
                float thick = .05f + .07f * MathF.Sin(MathF.PI * (i + .5f) / steps);
                // Neighbouring cones share the point At(i + 1), which leaves no gaps in the band.
                s.Paint(band == 0 ? 0x8fc8c8u : 0xffffffu).Cone(At(i), At(i + 1), thick, thick);
            }
        return s;
    }

    /// <summary>
    /// Has the same key as the sculpture. Whirl uses both: Model.Shape names the sculpture and
    /// Burst names this recipe.
    /// </summary>
    [Recipe("whirl")]
    static Recipe Wind => new()
    {
        Grain = Grain.Smoke, Rate = 40, Loops = true, Life = new(.3f, .6f), Speed = new(1.5f, 3.5f), Toward = Up, Spread = 35, From = From.Ring, Size = .35f, Width = new(.3f, .9f), Turns = true, Spin = 300, Colors = [0xd8d0c0, 0xe8f4f0], Alphas = [.0f, .4f, 0],
        With =
        [
            new() { Grain = Grain.Line, Rate = 30, Loops = true, Life = new(.15f, .3f), Speed = new(4, 7), Spread = 180, From = From.Ring, Size = .7f, Width = new(.05f, .02f), Stretch = 8, Colors = [0xffffff], Alphas = [0, .8f, 0], Glows = true },
            new() { Grain = Grain.Shard, Rate = 18, Loops = true, Life = new(.4f, .8f), Speed = new(2, 5), Toward = Up, Spread = 50, From = From.Disc, Size = .6f, Gravity = 6, Width = new(.14f, .08f), Turns = true, Spin = 600, Colors = [0x8a7a5a, 0x5a8a4a], Alphas = [1, 1, 0] },
        ],
    };
}

/// <summary>Trembles like a bubble.</summary>
public sealed class Wobbling : Component
{
    float age;

    /// <summary>
    /// A random start sets bubbles out of step. One tremble takes 2π / 11, about .57, so a range of
    /// 6 covers every phase.
    /// </summary>
    protected override void OnCreate() => age = Chance.Looks.Range(0, 6f);

    protected override void OnUpdate()
    {
        age += Time.Delta;
        float by = .07f * MathF.Sin(age * 11);
        // What one axis gains the other loses, 1.07 against .93 at the peak, so the area hardly
        // changes. This overwrites the node's scale at each update, so the size of a bubble
        // belongs in SpriteView.Size.
        Node.LocalScale = new(1 + by, 1 - by, 1);
    }
}
