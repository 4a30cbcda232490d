namespace Vornic;

/// <summary>Who is charged with a hit. A monster takes it through another door for each range of ids.</summary>
public enum WeaponBulletId
{
    None,

    // The hero's main guns: the plain form, then the super one.
    weapon_ak47 = 1, weapon_ak47_s,
    weapon_mg, weapon_mg_s,
    weapon_laser, weapon_laser_s,
    weapon_scatter, weapon_scatter_s,
    weapon_firegun, weapon_firegun_s,
    weapon_rpg, weapon_rpg_s,
    weapon_laserX, weapon_laserX_s,
    weapon_awp, weapon_awp_s,
    weapon_elecgun, weapon_elecgun_s,
    weapon_shotgun, weapon_shotgun_s,
    weapon_bouncegun, weapon_bouncegun_s,
    weapon_crossbow, weapon_crossbow_s,
    weapon_firecrossbow, weapon_firecrossbow_s,
    weapon_icecrossbow, weapon_icecrossbow_s,
    weapon_elecrossbow, weapon_elecrossbow_s,
    weapon_patriot, weapon_patriot_s,
    weapon_tornado, weapon_tornado_s,
    weapon_boomcrossbow, weapon_boomcrossbow_s,
    weapon_bubble, weapon_bubble_s,

    // Second weapons
    weapon_howitzer = 1001, weapon_howitzer_s,
    weapon_boomerang, weapon_boomerang_s,
    weapon_hgrenade, weapon_hgrenade_s,
    weapon_traps, weapon_traps_s,
    weapon_icegrenade, weapon_icegrenade_s,
    weapon_elecmine, weapon_elecmine_s,
    weapon_mushroom, weapon_mushroom_s,
    weapon_destroyer, weapon_destroyer_s,
    weapon_charmroom, weapon_charmroom_,
    weapon_Mine = 1901, weapon_Min_s,

    // Pets
    UAV = 2001, UAV002, Dog, Beetle, Maniac, DeathWalker, NinJa,
    Robot = 2901,

    // What stands in the stages
    Office_saw = 3001, Office_prick, Office_bonfire, Office_electrom, Office_flamethrower, Office__oilDrum,
    S_FireTurret = 4001, S_Turret002, S_BoomTurret, S_Turret003, S_Turret005, S_Turret006,
    S_RoleTurretGun = 4100,
    Al2014Bullet = 5001,
    S_Soldier01 = 6001, S_Soldier02, S_Soldier03, S_Soldier04, S_Soldier05, S_Soldier06, S_SoldierExplod,
    Car002 = 7001, Car003,

    // Damage over time
    FireBuff = 8001, FrozenBuffC,
}
