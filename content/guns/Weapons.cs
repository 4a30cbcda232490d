using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>The hero's guns as he carries them: a row for each, and one for its super form.</summary>
static class Weapons
{
    /// <summary>Where the barrel ends, how the gun jumps and shakes the view, and how bright it flashes.</summary>
    record Build(string Shape, Vector3 Muzzle, float Kick, float Rise, float Settle, float Flash, float Shake = 0);

    static readonly Build
        Rifle = new("ak47", V(0, .012f, .52f), .07f, 3, .10f, .62f),
        Minigun = new("minigun_body", V(0, 0, .50f), .05f, 1, .30f, .80f),
        Shotgun = new("shotgun", V(0, .012f, .50f), .20f, 16, .34f, 1.25f, .09f);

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

    static Node Gun<T>(Build build, WeaponBulletId id, string bullet, string sound, float range, float charge = .4f) where T : Gun, new()
    {
        bool super = $"{id}".EndsWith("_s");
        var node = new Node();
        var model = new Node("model", node);
        model.Add<Model>(m => { m.Shape = build.Shape; if (super) (m.Glow, m.Tint) = (.18f, 0xffe2a0); });
        model.Add<GunKick>(k => (k.Back, k.Rise, k.Seconds, k.Shake) = (build.Kick, build.Rise, build.Settle, build.Shake));
        new Node("firePoint", node) { LocalPosition = build.Muzzle, LocalAngles = new(0, -90, 0) };
        node.Add<T>(gun =>
        {
            (gun.m_BulletId, gun.AtkRange, gun.FirstShotDtOffset) = (id, range, charge);
            if (BulletConfig.BulletPath.ContainsKey(bullet)) gun.BulletName = bullet;
            else gun.Bullet = Templates.Find("Prefabs/Bullet/RoleBullet/" + bullet);
            gun.FireClip = Sounds.Find(sound);
            gun.FireEffect = Flash(build.Flash);
        });
        return node;
    }

    // Flame, light on the street, and the case that jumps out.
    static Node Flash(float size)
    {
        var flash = new Node("flash");
        flash.Add<MuzzleFlash>();
        var flame = new Node(GameConstVal.ParticleName, flash) { LocalScale = new(size) };
        flame.Add<Particles>(p => (p.Recipe, p.PlaysAtOnce) = ("muzzle", false));
        new Node("light", flame) { LocalPosition = new(.3f, 0, -.2f) }.Add<Lamp>(l => (l.Strength, l.Reach, l.Fade) = (4 * size, 1.2f, .09f));
        new Node("case", flash) { LocalPosition = new(-.42f, 0, 0) }.Add<Particles>(p => (p.Recipe, p.PlaysAtOnce) = ("shell", false));
        return flash;
    }

    static Node Turning(this Node gun)
    {
        var barrels = new Node("barrels", gun.Find("model"));
        barrels.Add<Model>(m => m.Shape = "minigun_barrels");
        barrels.Add<BarrelSpin>();
        return gun;
    }

    /// <summary>The case that the shotgun throws out.</summary>
    [Template("Prefabs/Effect/weapon/shotgun_dandao_beijing")]
    static Node ShotgunCase()
    {
        var node = EffectParts.Single("shell_red", 1, 1.7f);
        node.Find(GameConstVal.ParticleName)!.LocalPosition = new(-.35f, 0, 0);
        return node;
    }
}
