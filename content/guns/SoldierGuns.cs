/*
 * Builds the soldiers' guns from the hero's, so that a change to the sound or muzzle effect of a
 * hero's gun reaches the soldier who carries its like. Each template calls Like with a name, an id
 * and, where the soldier's gun differs, a callback that replaces copied values. The hero's
 * templates have to be findable when these methods run.
 */
using Vornic.Weapon;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>
/// The guns of the camp's defenders. They look and sound like the hero's guns, and are disabled at first. A gun is attached to a hand, and the figure
/// has a "FirePoint" next to that hand.
/// </summary>
static class SoldierGuns
{
    public const string Folder = CampRescueCtrl.Folder + "Gun/";

    [Template(Folder + "S_Soldier01")]
    static Node Rifle() => Like<CampSoldierAk47Gun>("ak47", S_Soldier01);

    /// <summary>
    /// The callback changes only the count; the bullet still comes from the hero's gun by name.
    /// </summary>
    [Template(Folder + "S_Soldier02")]
    static Node MachineGun() => Like<CampSoldierMGGun>("mg", S_Soldier02, gun => gun.m_BaseCount = 2);

    [Template(Folder + "S_Soldier03")]
    static Node Flames() =>
        Like<CampSoldierFireGun>(
            "firegun",
            S_Soldier03,
            gun => (gun.Bullet, gun.FireBulletEffect, gun.m_StopEffect) = (Flamer.Tongue(1), Flamer.Flames("flame_jet", 1), Flamer.LastFlames(1))
        );

    [Template(Folder + "S_Soldier04")]
    static Node Laser() =>
        Like<CampSoldierLasser2Gun>("laserX", S_Soldier04, gun => (gun.Bullet, gun.FireBulletEffect) = (LaserTurret.Bullet(), LaserTurret.Look()));

    [Template(Folder + "S_Soldier05")]
    static Node Launcher() =>
        Like<CampSoldierRpgGun>(
            "rpg",
            S_Soldier05,
            gun =>
                gun.Bullet = Rockets.Rocket<RocketBullet, RocketExplode>(
                    15,
                    .6f,
                    2,
                    EffectConfig.RPG_Hit,
                    b => b.BulletEffect = Rockets.Hull("shot_rocket", "rocket_trail")
                )
        );

    [Template(Folder + "S_Soldier06")]
    static Node Lightning() => Like<CampSoldierElecgunGun>("elecgun", S_Soldier06, gun => gun.Bullet = LightningTurret.Bullet());

    /// <summary>
    /// The name serves twice: "rpg" finds the hero's "weapon_rpg" and is also the name of the
    /// model. A name without a hero's gun ends in a null reference.
    /// </summary>
    static Node Like<T>(string name, WeaponBulletId id, Action<T>? set = null)
        where T : CampSoldierGun, new()
    {
        var heros = Templates.Find("Prefabs/Weapon/weapon_" + name)!.Get<Gun>()!;
        var node = new Node();
        node.Add<Model>(m => m.ModelName = name);
        node.Add<T>(gun =>
        {
            (gun.Enabled, gun.m_BulletId, gun.FireClip) = (false, id, heros.FireClip);
            (gun.FireEffect, gun.FireBulletEffect, gun.m_StopEffect) = (heros.FireEffect, heros.FireBulletEffect, heros.m_StopEffect);
            // Runs after the copying, so that set can replace the hero's effects, and before the
            // check below, so that a Bullet it supplies keeps the hero's BulletName from being
            // used. Rifle and MachineGun supply none and fall back to that name.
            set?.Invoke(gun);
            if (gun.Bullet == null)
                gun.BulletName = heros.BulletName;
        });
        return node;
    }
}
