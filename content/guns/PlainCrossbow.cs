using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Crossbows;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The crossbow, whose rate of fire grows with each step.</summary>
static class PlainCrossbow
{
    [Template("Prefabs/Weapon/weapon_crossbow"), Strength(22, 18.7, 18.1, 15.6, Super = .6f)]
    static Node Carried() => Bow<CrossbowGun>("crossbow", "TrySounds/weapon_crossbow");

    [Template("Prefabs/Weapon/weapon_crossbow_s")]
    static Node SuperCarried() => Bow<CrossbowGun>("crossbow", "TrySounds/weapon_crossbow", super: true);

    [Model("crossbow")]
    static Sculpt Shape() => Bow(0x8a5428, 0xc98a4a, 0xd8e0ea, V(.27f, 0, .16f)).Paint(0xd8a83a).Disc(V(0, 0, .25f), .034f, .03f, .012f);

    [Template(BulletFolder + "bullet_crossbow")]
    static Node Bullet() => Bolt<NormalCrossBowBullet>(Bronze, "", Shove, EffectConfig.Crossbow_Hit).Slim();

    /// <summary>A short range, because it starts where a bolt has hit, close to the edge of the screen.</summary>
    [Template(WeaponCrossbowGunSkillCfg.CrossBowSplitPath)]
    static Node Splinter() => Bolt<NormalCrossBowBullet>(Bronze, "", Shove, EffectConfig.Crossbow_Hit, reach: 1.8f).Slim();

    [Sound("TrySounds/weapon_crossbow")]
    static SoundRecipe ShotSound() => GunSounds.Bow();
}
