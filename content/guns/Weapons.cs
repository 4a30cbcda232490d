/*
 * Turns short rows into the hero's guns. A row picks a Build for looks and recoil, shared by the
 * plain and the super form, and hands it to Gun with an id, a bullet, a sound and a range. Gun
 * assembles the node: the gun component at the root, a "model" child that kicks and a "firePoint"
 * child at the muzzle, with the muzzle effect from Flash. Fan, With and Turning finish a node that
 * Gun has returned, so they rely on the component and names it set up.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>The hero's guns as he carries them: a row for each, and one for its super form.</summary>
static class Weapons
{
    /// <summary>Where the barrel ends, how the gun jumps and shakes the view, and how bright it flashes.</summary>
    public record Build(string Shape, Vector3 Muzzle, float Kick, float Rise, float Settle, float Flash, float Shake = 0)
    {
        /// <summary>Of the flash; powder also throws out a case.</summary>
        public string Fire = Powder;
        /// <summary>
        /// The lamp in Flash takes it whatever Fire is, the flame only for Glow. The rows with
        /// Powder or Back leave it at this default, which then shows in the light alone.
        /// </summary>
        public uint Color = 0xffc070;
    }
    /// <summary>
    /// Names of particle recipes that also steer Flash: Glow tints the flame with Color, Powder
    /// adds a case, and Back does neither.
    /// </summary>
    const string Powder = "muzzle", Glow = "muzzle_glow", Back = "muzzle_rocket";

    /// <summary>
    /// Read a row by the parameters of Build: the Rifle goes .07 back, rises by 3, settles in .10
    /// seconds, flashes at .62 and, as the last number is left out, doesn't shake the view. The
    /// Minigun's "mg_body" gets its barrels from Turning.
    /// </summary>
    static readonly Build
        Rifle = new("ak47", V(0, .012f, .52f), .07f, 3, .10f, .62f),
        Minigun = new("mg_body", V(0, 0, .50f), .05f, 1, .30f, .80f),
        Shotgun = new("shotgun", V(0, .012f, .50f), .20f, 16, .34f, 1.25f, .09f),
        Scatter = new("scatter", V(0, .005f, .42f), .12f, 7, .20f, 1.05f, .03f),
        Sniper = new("awp", V(0, .012f, .79f), .24f, 13, .45f, 1.30f, .12f),
        Laser = new("laser", V(0, .01f, .46f), .04f, 1, .14f, .75f) { Fire = Glow, Color = 0xff5a7a },
        HeavyLaser = new("laserX", V(0, 0, .49f), .16f, 5, .32f, 1.30f, .08f) { Fire = Glow, Color = 0xb06aff },
        Lightning = new("elecgun", V(0, .005f, .47f), .03f, 1, .12f, .85f) { Fire = Glow, Color = 0x6ad0ff },
        Rocket = new("rpg", V(0, .02f, .58f), .26f, 12, .50f, 1.30f, .14f) { Fire = Back },
        Missiles = new("patriot", V(0, .03f, .28f), .12f, 6, .20f, .80f, .03f) { Fire = Back },
        Bouncer = new("bouncegun", V(0, .01f, .38f), .14f, 9, .26f, .70f) { Fire = Glow, Color = 0x7dff8a };

    /// <summary>
    /// The id decides the super look, so the row of a super form has to pass the id that ends in
    /// "_s", and not only the super bullet.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_ak47")]
    static Node Ak47() => Gun<AK47Gun>(Rifle, weapon_ak47, BulletConfig.Bullet_Ak47, "ak47_fire", range: 7);
    [Template("Prefabs/Weapon/weapon_ak47_s")]
    static Node SuperAk47() => Gun<AK47Gun>(Rifle, weapon_ak47_s, BulletConfig.Bullet_Ak47_S, "ak47_fire", range: 7);

    // It has to come up to speed before the first row leaves.
    [Template("Prefabs/Weapon/weapon_mg")]
    static Node Mg() => Gun<MGGun>(Minigun, weapon_mg, BulletConfig.Bullet_Mg, "mg_fire", range: 7, charge: .1f).Turning();
    [Template("Prefabs/Weapon/weapon_mg_s")]
    static Node SuperMg() => Gun<MGGun>(Minigun, weapon_mg_s, BulletConfig.Bullet_Mg_S, "mg_fire", range: 7, charge: .1f).Turning();

    [Template("Prefabs/Weapon/weapon_shotgun")]
    static Node ShotGun() => Gun<ShotGun>(Shotgun, weapon_shotgun, "bullet_shotgun", "shotgun_fire", range: 5);
    [Template("Prefabs/Weapon/weapon_shotgun_s")]
    static Node SuperShotGun() => Gun<ShotGun>(Shotgun, weapon_shotgun_s, "bullet_shotgun_s", "shotgun_fire", range: 5);

    [Template("Prefabs/Weapon/weapon_scatter")]
    static Node ScatterGun() => Gun<ScatterGun>(Scatter, weapon_scatter, BulletConfig.Bullet_Scatter, "scatter_fire", range: 6).Fan(8);
    [Template("Prefabs/Weapon/weapon_scatter_s")]
    static Node SuperScatterGun() => Gun<ScatterGun>(Scatter, weapon_scatter_s, BulletConfig.Bullet_Scatter_S, "scatter_fire", range: 6).Fan(8);

    [Template("Prefabs/Weapon/weapon_awp")]
    static Node Awp() => Gun<LaserGun3>(Sniper, weapon_awp, "bullet_awp", "TrySounds/weapon_awp", range: 10);
    [Template("Prefabs/Weapon/weapon_awp_s")]
    static Node SuperAwp() => Gun<LaserGun3>(Sniper, weapon_awp_s, "bullet_awp_s", "TrySounds/weapon_awp", range: 10);

    [Template("Prefabs/Weapon/weapon_laser")]
    static Node LaserGun() => Gun<LaserGun>(Laser, weapon_laser, "bullet_laser", "laser_fire", range: 7);
    [Template("Prefabs/Weapon/weapon_laser_s")]
    static Node SuperLaserGun() => Gun<LaserGun>(Laser, weapon_laser_s, "bullet_laser_s", "laser_fire", range: 7);

    [Template("Prefabs/Weapon/weapon_laserX")]
    static Node HeavyLaserGun() => Gun<LaserGun2>(HeavyLaser, weapon_laserX, "bullet_laserX", "laser2_fire", range: 8);
    [Template("Prefabs/Weapon/weapon_laserX_s")]
    static Node SuperHeavyLaserGun() => Gun<LaserGun2>(HeavyLaser, weapon_laserX_s, "bullet_laserX_s", "laser2_fire", range: 8);

    /// <summary>
    /// Each form gets a bolt of its own, so the colours can differ although both share the
    /// Lightning build.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_elecgun")]
    static Node ElecGun() => Gun<ElecgunGun>(Lightning, weapon_elecgun, BulletConfig.Bullet_Elecgun, "TrySounds/weapon_elecgun", range: 6.5f).With(Beams.Bolt(0x4ab8ff, 1.1f));
    [Template("Prefabs/Weapon/weapon_elecgun_s")]
    static Node SuperElecGun() => Gun<ElecgunGun>(Lightning, weapon_elecgun_s, BulletConfig.Bullet_Elecgun_S, "TrySounds/weapon_elecgun", range: 6.5f).With(Beams.Bolt(0xb06aff, 1.4f));

    [Template("Prefabs/Weapon/weapon_rpg")]
    static Node Rpg() => Gun<RocketGun>(Rocket, weapon_rpg, "bullet_rpg", "rpg_fire", range: 8);
    [Template("Prefabs/Weapon/weapon_rpg_s")]
    static Node SuperRpg() => Gun<RocketGun>(Rocket, weapon_rpg_s, "bullet_rpg_s", "rpg_fire", range: 8);

    [Template("Prefabs/Weapon/weapon_patriot")]
    static Node Patriot() => Gun<PatriotGun>(Missiles, weapon_patriot, "bullet_patriot", "TrySounds/weapon_patriot", range: 8);
    [Template("Prefabs/Weapon/weapon_patriot_s")]
    static Node SuperPatriot() => Gun<PatriotGun>(Missiles, weapon_patriot_s, "bullet_patriot_s", "TrySounds/weapon_patriot", range: 8);

    [Template("Prefabs/Weapon/weapon_bouncegun")]
    static Node BounceGun() => Gun<BounceGun>(Bouncer, weapon_bouncegun, "bullet_bouncegun", "TrySounds/weapon_bouncegun", range: 7);
    [Template("Prefabs/Weapon/weapon_bouncegun_s")]
    static Node SuperBounceGun() => Gun<BounceGun>(Bouncer, weapon_bouncegun_s, "bullet_bouncegun_s", "TrySounds/weapon_bouncegun", range: 7);

    /// <summary>
    /// Builds one gun as a new node, with T as the component that fires. The charge becomes
    /// FirstShotDtOffset: rows that leave it out get .4, and in this table only the two of the
    /// minigun pass .1.
    /// </summary>
    public static Node Gun<T>(Build build, WeaponBulletId id, string bullet, string sound, float range, float charge = .4f) where T : Gun, new()
    {
        // An enum value prints as its member's name, so weapon_ak47_s gives true and weapon_ak47
        // false. Renaming a member can therefore change how a gun looks.
        bool super = $"{id}".EndsWith("_s");
        var node = new Node();
        var model = new Node("model", node);
        model.Add<Model>(m => { m.Shape = build.Shape; if (super) (m.Glow, m.Tint) = (.18f, 0xffe2a0); });
        // Sits on the model, so the recoil belongs to what is seen, while firePoint is a sibling
        // and keeps its place.
        model.Add<GunKick>(k => (k.Back, k.Rise, k.Seconds, k.Shake) = (build.Kick, build.Rise, build.Settle, build.Shake));
        // The barrel points along z. A turn of -90 about y brings this node's x axis onto z, so
        // its x points out of the muzzle.
        new Node("firePoint", node) { LocalPosition = build.Muzzle, LocalAngles = new(0, -90, 0) };
        node.Add<T>(gun =>
        {
            (gun.m_BulletId, gun.AtkRange, gun.FirstShotDtOffset) = (id, range, charge);
            // Just one of the two is set. A name that BulletPath knows stays a name; another is
            // looked up right here as a template. SoldierGuns copies BulletName but not Bullet, so
            // taking a name out of BulletPath also touches the soldiers who rely on it.
            if (BulletConfig.BulletPath.ContainsKey(bullet)) gun.BulletName = bullet;
            else gun.Bullet = Templates.Find("Prefabs/Bullet/RoleBullet/" + bullet);
            gun.FireClip = Sounds.Find(sound);
            // A Flash of 0 or less leaves FireEffect unset by this method.
            if (build.Flash > 0) gun.FireEffect = Flash(build);
        });
        return node;
    }

    // Flame, light on the street, and the case that jumps out.
    static Node Flash(Build build)
    {
        float size = build.Flash;
        var flash = new Node("flash");
        flash.Add<MuzzleFlash>();
        // The size scales this node and what hangs under it, so the light's offset grows too: with
        // 1.25 its x of .3 becomes .375. The case hangs under flash instead and keeps its size.
        var flame = new Node(GameConstVal.ParticleName, flash) { LocalScale = new(size) };
        // PlaysAtOnce is false here and for the case, so that building the gun doesn't set them
        // off.
        flame.Add<Particles>(p => (p.Recipe, p.Tint, p.PlaysAtOnce) = (build.Fire, build.Fire == Glow ? build.Color : 0xffffff, false));
        // The strength follows the size as well: 4 * 1.25 = 5 for the shotgun, 4 * .62 = 2.48 for
        // the rifle.
        new Node("light", flame) { LocalPosition = new(.3f, 0, -.2f) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach, l.Fade) = (build.Color, 4 * size, 1.2f, .09f));
        if (build.Fire == Powder) new Node("case", flash) { LocalPosition = new(-.42f, 0, 0) }.Add<Particles>(p => (p.Recipe, p.PlaysAtOnce) = ("shell", false));
        return flash;
    }

    /// <summary>Degrees between the lines of its volley.</summary>
    static Node Fan(this Node gun, float angle)
    {
        // Changes the gun it is given and returns the same node, so that a row stays one
        // expression. The ! rests on Gun having put the component at the root.
        gun.Get<Gun>()!.m_DtAngle = angle;
        return gun;
    }

    /// <summary>What stands between its muzzle and the target.</summary>
    static Node With(this Node gun, Node beam)
    {
        // Replaces whatever FireBulletEffect held, and like Fan needs a node that carries a Gun.
        gun.Get<Gun>()!.FireBulletEffect = beam;
        return gun;
    }

    static Node Turning(this Node gun)
    {
        // Hangs under "model", the name that Gun gives, so the barrels move with the body. They
        // have a node of their own so that BarrelSpin needn't turn the body too.
        var barrels = new Node("barrels", gun.Find("model"));
        barrels.Add<Model>(m => m.Shape = "mg_barrels");
        barrels.Add<BarrelSpin>();
        return gun;
    }

    /// <summary>The case that the shotgun throws out.</summary>
    [Template("Prefabs/Effect/weapon/shotgun_dandao_beijing")]
    static Node ShotgunCase()
    {
        // Apart from the "shell" in Flash, which is part of a gun's own effect; this case is a
        // template that is found by its path.
        var node = EffectParts.Single("shell_red", 1, 1.7f);
        node.Find(GameConstVal.ParticleName)!.LocalPosition = new(-.35f, 0, 0);
        return node;
    }
}
