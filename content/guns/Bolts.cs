/*
 * Builds five kinds of crossbow, each in a normal and a super form, with the bolts, blasts and
 * trails that belong to them. Strings tie the methods together more than calls do: an attribute
 * names what a method makes, and other methods ask for bullets, clips, shapes and recipes by that
 * name. A bow goes through Bow to Gun. A bolt goes through Bolt to Bullets.Shot, which sets speed,
 * push and collider before Bolt puts its own look in place; the electric bolt and the blasts are
 * built with Rockets instead.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.Weapons;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>The crossbows in the hero's hands, and what they shoot.</summary>
static class Bolts
{
    /// <summary>
    /// Has to stay const: attributes take only compile-time values, and the paths below are joined
    /// inside them.
    /// </summary>
    const string Folder = "Prefabs/Bullet/RoleBullet/";
    const uint Bronze = 0xffd88a, Flame = 0xff7a1a, Frost = 0x6fd8ff, Current = 0x7a9aff, Powder = 0xff4a2a;

    /// <summary>
    /// The two bronze bolts use Shove, 3.6 falling to 1 over .14 s. The bolts with a trail use the
    /// weaker Nudge, which isn't the Nudge of Bullets.
    /// </summary>
    static readonly Bullets.Push Shove = new(3.6f, 1, .14f), Nudge = new(1.4f, .4f, .08f);

    // ---- bows ----

    [Template("Prefabs/Weapon/weapon_crossbow")]
    static Node Plain() => Bow<CrossbowGun>("crossbow", weapon_crossbow, "TrySounds/weapon_crossbow");
    /// <summary>
    /// Passes the same shape string as Plain and so shares its model, clips and bolt path; only the
    /// id differs. The other super bows pair up the same way.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_crossbow_s")]
    static Node SuperPlain() => Bow<CrossbowGun>("crossbow", weapon_crossbow_s, "TrySounds/weapon_crossbow");

    [Template("Prefabs/Weapon/weapon_firecrossbow")]
    static Node Fire() => Bow<FireCrossbowGun>("firecrossbow", weapon_firecrossbow, "firecrossbow");
    [Template("Prefabs/Weapon/weapon_firecrossbow_s")]
    static Node SuperFire() => Bow<FireCrossbowGun>("firecrossbow", weapon_firecrossbow_s, "firecrossbow");

    [Template("Prefabs/Weapon/weapon_icecrossbow")]
    static Node Ice() => Bow<IceCrossbowGun>("icecrossbow", weapon_icecrossbow, "TrySounds/weapon_icecrossbow");
    [Template("Prefabs/Weapon/weapon_icecrossbow_s")]
    static Node SuperIce() => Bow<IceCrossbowGun>("icecrossbow", weapon_icecrossbow_s, "TrySounds/weapon_icecrossbow");

    [Template("Prefabs/Weapon/weapon_elecrossbow")]
    static Node Electric() => Bow<EleCrossbowGun>("elecrossbow", weapon_elecrossbow, "elecorssbow");
    [Template("Prefabs/Weapon/weapon_elecrossbow_s")]
    static Node SuperElectric() => Bow<EleCrossbowGun>("elecrossbow", weapon_elecrossbow_s, "elecorssbow");

    [Template("Prefabs/Weapon/weapon_boomcrossbow")]
    static Node Explosive() => Bow<BoomCrossbowGun>("boomcrossbow", weapon_boomcrossbow, "TrySounds/weapon_boomcrossbow");
    [Template("Prefabs/Weapon/weapon_boomcrossbow_s")]
    static Node SuperExplosive() => Bow<BoomCrossbowGun>("boomcrossbow", weapon_boomcrossbow_s, "TrySounds/weapon_boomcrossbow");

    /// <summary>A bow shoots the bolt of its shape's name.</summary>
    static Node Bow<T>(string shape, WeaponBulletId id, string sound) where T : Crossbow, new()
    {
        // The shape string also makes the bolt's path: firecrossbow asks for bullet_firecrossbow,
        // so a new shape needs a bolt template under the matching name.
        var bow = Gun<T>(new(shape, V(0, .034f, .42f), .12f, 7, .22f, Flash: 0), id, "bullet_" + shape, sound, range: 7.5f);
        // Must match the name on Snap. Its atk clip stretches the node called model along x: 1.28
        // times at t = 0, about .88 at .17 s when the cosine is near -1, and 1.04 at .3 s, so
        // almost nothing is left to jump when the clip ends.
        bow.Add<Animator>(a => a.Clips = "crossbow");
        return bow;
    }

    /// <summary>The arms spring open and swing out.</summary>
    [Clips("crossbow")]
    static ClipSet Snap() => new ClipSet()
        .Add("idle", 1)
        .Add("atk", .3f).Track("model", (model, t) => model.LocalScale = new(1 + .28f * MathF.Exp(-5 * t) * MathF.Cos(t * 18), 1, 1));

    // ---- bolts ----

    [Template(Folder + "bullet_crossbow")]
    static Node PlainBolt() => Bolt<NormalCrossBowBullet>(weapon_crossbow, Bronze, "", Shove, EffectConfig.Crossbow_Hit);
    /// <summary>
    /// Differs from PlainBolt only in its id. Bow doesn't ask for this path, since the super bow's
    /// shape string gives bullet_crossbow too.
    /// </summary>
    [Template(Folder + "bullet_crossbow_s")]
    static Node SplitBolt() => Bolt<NormalCrossBowBullet>(weapon_crossbow_s, Bronze, "", Shove, EffectConfig.Crossbow_Hit);
    [Template(Folder + "bullet_firecrossbow")]
    static Node FireBolt() => Bolt<FireCrossBowBullet>(weapon_firecrossbow, Flame, "bolt_fire", Nudge, EffectConfig.Fircrossbow_Hit);
    [Template(Folder + "bullet_icecrossbow")]
    static Node IceBolt() => Bolt<IceCrossBowBullet>(weapon_icecrossbow, Frost, "bolt_ice", Nudge, EffectConfig.Icecrossbow_Hit);
    [Template(Folder + "bullet_icecrossbow_frozen")]
    static Node FreezingBolt()
    {
        var bolt = Bolt<IceCrossBowFrozenBullet>(weapon_icecrossbow_s, 0xd8f8ff, "bolt_frost", Nudge, EffectConfig.Icecrossbow_Hit);
        // Has to follow Bolt, which replaces the effect node that Shot made; scaling any earlier
        // would be lost.
        bolt.Get<BaseBullet>()!.BulletEffect!.LocalScale = new(1.6f);
        // Shot made the trigger .34 wide (.1 plus the light's .24). This doubles it to about match
        // the enlarged look.
        bolt.Get<BoxCollider>()!.Size = new(.3f, .7f);
        return bolt;
    }

    [Template(Folder + "bullet_elecrossbow")]
    static Node ElectricBolt()
    {
        // Doesn't pass through Bolt, so the look is set in the callback and the push and hit
        // effect are written by hand below.
        var bolt = Rockets.Rocket<EleCrossBowBullet, EleCrossBowExplode>(weapon_elecrossbow, 17, .6f, 1.5f, EffectConfig.Eleccrossbow_Attack, b => b.BulletEffect = Look(Current, "bolt_spark"));
        // The blast sits in a child found by name, and it is the blast, not the bolt, that gets
        // the push, the hit effect and the hit sound here.
        var blast = bolt.Find(GameConstVal.ExplodeCollision)!.Get<EleCrossBowExplode>()!;
        (blast.BackStartSpeed, blast.BackEndSpeed, blast.BackTime) = (Nudge.From, Nudge.To, Nudge.Seconds);
        (blast.HittedEffectName, blast.HittedEnemyClip) = (EffectConfig.Eleccrossbow_Hit, Sounds.Find("elegunhit"));
        return bolt;
    }

    [Template(Folder + "bullet_elecrossbowpop")]
    static Node BoltCurrent() => Beams.Chain(weapon_elecrossbow_s, Current);

    [Template(Folder + "bullet_boomcrossbow")]
    static Node ExplosiveBolt() => Bolt<BoomCrossBowBullet>(weapon_boomcrossbow, Powder, "bolt_fuse", Nudge, EffectConfig.Crossbow_Hit);

    /// <summary>
    /// The path is a constant of the skill's config, so whoever spawns the blast through that
    /// constant and this template can't drift apart.
    /// </summary>
    [Template(WeaponBoomcrossbowGunSkillCfg.ExplodeBullet)]
    static Node BoltExplosion() => Blast<BoomCrossBoRocketExplodeBullet>(weapon_boomcrossbow, 1.3f, EffectConfig.Boomcrossbow_Hit);

    [Template(WeaponBoomcrossbowGunSkillCfg.FireBuffExplodeBullet)]
    static Node LastFire() => Blast<BoomCrossBowExplodeByBuff>(weapon_boomcrossbow_s, 1, EffectConfig.Boomcrossbow_Death);

    static Node Blast<T>(WeaponBulletId id, float radius, string effect) where T : RocketExplode, new()
    {
        var root = new Node();
        // Area fills the node it is given, so root itself carries the blast and can be returned as
        // the template.
        Rockets.Area<T>(root, id, radius, effect);
        return root;
    }

    static Node Bolt<T>(WeaponBulletId id, uint color, string trail, Bullets.Push push, string hit) where T : BaseBullet, new()
    {
        // At speed 17 and reach 10 a bolt lives 10 / 17, about .59 s. The wall effect's name is
        // derived, so a hit effect passed in needs a partner whose name ends in _wall.
        var bolt = Bullets.Shot<T>(id, 17, 10, Light(color), push, hit, hit + "_wall");
        // Replaces the bare streak from Shot with one that also carries the model and the trail.
        bolt.Get<T>()!.BulletEffect = Look(color, trail);
        return bolt;
    }

    static Bullets.Look Light(uint color) => new(color, 1.6f, .24f);

    static Node Look(uint color, string trail)
    {
        var look = Bullets.Streak(Light(color));
        // The sculpture lies along z while the streak trails along negative x, so the node is
        // turned to line them up. At 1.7 times, the .6 long shape becomes about 1 unit.
        new Node("bolt", look) { LocalAngles = new(0, 90, -90), LocalScale = new(1.7f) }.Add<Model>(m => (m.Shape, m.Tint, m.Glow) = ("bolt", color, .5f));
        // An empty trail means no particles, as with the two bronze bolts. Otherwise the name must
        // be that of a recipe below.
        if (trail != "") EffectParts.Burst(new(GameConstVal.ParticleName, look), trail);
        return look;
    }

    [Sculpture("bolt")]
    static Sculpt Shape()
    {
        // White, so that the tint set in Look decides the colour and one shape serves every bolt
        // built there.
        var s = Guns.Gun().Paint(0xffffff).Cone(V(0, 0, -.34f), V(0, 0, .1f), .022f, .022f).Cone(V(0, 0, .1f), V(0, 0, .26f), .06f, .004f);
        // Each box is centred on the shaft and sticks out on both sides, so three of them at 0, 60
        // and 120 degrees make six fins.
        for (int i = 0; i < 3; i++) s.Box(V(0, 0, -.30f), V(.07f, .008f, .06f), .005f, V(0, 0, 60 * i));
        return s;
    }

    /// <summary>
    /// Gives FireTrail's flames their direction; the sparks in the same recipe name none and spread
    /// over 180 degrees.
    /// </summary>
    static readonly Vector3 Up = new(0, 0, -1);

    [Recipe("bolt_fire")]
    static Recipe FireTrail => new()
    {
        Grain = Grain.Flame, Rate = 130, Loops = true, Life = new(.25f, .5f), Speed = new(.2f, 1), Toward = Up, Spread = 60, From = From.Ball, Size = .1f, Width = new(.55f, .08f), Turns = true, Colors = [0xffe888, 0xff9a28, 0xe04018], Alphas = [.9f, .9f, 0], Glows = true,
        With = [new() { Grain = Grain.Spark, Rate = 30, Loops = true, Life = new(.3f, .6f), Speed = new(.5f, 2), Spread = 180, Gravity = 5, Width = new(.07f, .02f), Colors = [0xffc050], Glows = true }],
    };

    [Recipe("bolt_ice")]
    static Recipe IceTrail => new() { Grain = Grain.Shard, Rate = 90, Loops = true, Life = new(.25f, .5f), Speed = new(.2f, .9f), Spread = 180, Gravity = 3, Width = new(.2f, .04f), Turns = true, Spin = 200, Colors = [0xe8fbff, 0x6fc8f0], Glows = true };

    /// <summary>
    /// Starts from IceTrail, so its grain, life, gravity, spin and colours follow any change made
    /// there; rate, width and the added soft glow are set here.
    /// </summary>
    [Recipe("bolt_frost")]
    static Recipe FrostTrail => IceTrail with { Rate = 150, Width = new(.3f, .05f), With = [new() { Grain = Grain.Soft, Rate = 60, Loops = true, Life = new(.3f, .6f), Speed = new(.1f, .5f), Width = new(.35f, .8f), Colors = [0x8fe0ff], Alphas = [.5f, 0], Glows = true }] };

    [Recipe("bolt_spark")]
    static Recipe SparkTrail => new() { Grain = Grain.Star, Rate = 120, Loops = true, Life = new(.1f, .25f), Speed = new(.2f, 1.5f), From = From.Ball, Size = .16f, Width = new(.5f, .1f), Turns = true, Colors = [0xffffff, 0x70a0ff], Glows = true };

    [Recipe("bolt_fuse")]
    static Recipe FuseTrail => new()
    {
        Grain = Grain.Smoke, Rate = 45, Loops = true, Life = new(.35f, .7f), Speed = new(.1f, .5f), Width = new(.16f, .5f), Turns = true, Colors = [0xffc070, 0x8a8078, 0x6a6872], Alphas = [.9f, .5f, 0],
        With = [new() { Grain = Grain.Spark, Rate = 60, Loops = true, Life = new(.1f, .3f), Speed = new(1, 3.5f), Spread = 180, Gravity = 8, Width = new(.08f, .02f), Stretch = 2.5f, Colors = [0xfff0a0, 0xff7020], Glows = true }],
    };
}
