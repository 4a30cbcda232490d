/*
 * Collects the strings and numbers by which code refers to things defined in data and scenes:
 * items, skills, pickups, tags, child nodes, layers and animation clips. Nearly all are
 * compile-time constants, and a string works only if it equals the name on the other side, case
 * included. LasserMask is the exception that changes at run time: it is 0, a mask without layers,
 * until the game's start sets it, so beams must not be tested before that. QualityName is indexed
 * from 0, the lowest step with text 4929, to 5 with text 4934; a higher index throws.
 */
namespace Vornic;

/// <summary>Names and numbers that rules, tables and templates share.</summary>
public static class GameConstVal
{
    // Running numbers (guids) start after these.
    public const int MonsterStartGuid = 100000;
    /// <summary>
    /// The first pet gets 2 and the first crystal 1001, which leaves 999 numbers, 2 to 1000, before
    /// the pets' range would run into the crystals'.
    /// </summary>
    public const int PetStartGuid = 1;
    /// <summary>
    /// Crystals have 1001 to 100000, which is 99000 numbers, before they would reach the first
    /// monster's 100001. Moving a start value shrinks or widens the neighbouring range.
    /// </summary>
    public const int CrystalStartGuid = 1000;

    [Kept]
    public const string LanguagePre = "tips:";
    public const string EmepyStr = "";

    // Item names
    public const string WAK47 = "weapon_ak47";
    public const string WBounceGun = "weapon_bouncegun";
    public const string WMG = "weapon_mg";
    public const string WLaser = "weapon_laser";
    /// <summary>
    /// Differs from WLaser by the final capital X alone. A test with StartsWith or Contains for
    /// WLaser is also true for this gun, so compare whole names.
    /// </summary>
    public const string WLaserX = "weapon_laserX";
    public const string WAwp = "weapon_awp";
    public const string WRPG = "weapon_rpg";
    public const string WScatter = "weapon_scatter";
    public const string WFireGun = "weapon_firegun";
    public const string WShotGun = "weapon_shotgun";
    public const string WElecGun = "weapon_elecgun";
    public const string WTornadoGun = "weapon_tornado";
    public const string WPartriotGun = "weapon_patriot";
    public const string WBubbleGun = "weapon_bubble";
    public const string WWeaponBoomcrossbow = "weapon_boomcrossbow";
    public const string WIcecrossbowGun = "weapon_icecrossbow";
    public const string WFirecrossbowGun = "weapon_firecrossbow";
    public const string WElecrossbowGun = "weapon_elecrossbow";
    public const string WCrossbowGun = "weapon_crossbow";
    public const string WWeapon_Mine = "weapon_mine";
    public const string WWeapon_Traps = "weapon_traps";
    public const string WWeapon_Mushroom = "weapon_mushroom";
    public const string WWeapon_Charmroom = "weapon_charmroom";
    public const string WHowitzer = "weapon_howitzer";
    public const string WBoomerangeGun = "weapon_boomerang";
    public const string WWeaponElecMine = "weapon_elecmine";
    public const string WWeaponHgrenade = "weapon_hgrenade";
    public const string WWeaponDestroyer = "weapon_destroyer";
    public const string WWeaponIcegrenade = "weapon_icegrenade";
    public const string WSFireTurret = "S_FireTurret";
    /// <summary>
    /// The numbered turrets are keyed S_Turret, without the Fire of the C# name. The numbers have
    /// three digits and skip 004, so names can't be produced by simply counting up.
    /// </summary>
    public const string WSFireTurret002 = "S_Turret002";
    public const string WSFireTurret003 = "S_Turret003";
    public const string WSFireTurret005 = "S_Turret005";
    public const string WSFireTurret006 = "S_Turret006";
    public const string WSFireBoomTurret = "S_BoomTurret";
    /// <summary>
    /// Soldiers are numbered with two digits, 01 to 06, unlike the three digits of the turrets.
    /// Code that builds such a key from a number has to pad it to match.
    /// </summary>
    public const string WS_Soldier01 = "S_Soldier01";
    public const string WS_Soldier02 = "S_Soldier02";
    public const string WS_Soldier03 = "S_Soldier03";

    [Kept]
    public const string WS_Soldier04 = "S_Soldier04";
    public const string WS_Soldier05 = "S_Soldier05";
    public const string WS_Soldier06 = "S_Soldier06";

    [Kept]
    public const string WTank_carrier = "Tank_carrier";
    public const string WTank_turret = "Tank_turret";

    [Kept]
    public const string WCarrier = "Carrier";

    [Kept]
    public const string WOfficeSaw = "Office_saw";

    [Kept]
    public const string WOfficePick = "Office_prick";
    public const string WOfficeBonfire = "Office_bonfire";
    /// <summary>
    /// The key has two underscores after Office, as WOfficeOilDrum's does, while the other Office
    /// names here have one. Splitting at the underscore therefore gives an empty middle part for
    /// these two.
    /// </summary>
    public const string WOfficeEleTrom = "Office__electrom";

    [Kept]
    public const string WOfficeFlamethrower = "Office_flamethrower";

    [Kept]
    public const string WOfficeOilDrum = "Office__oilDrum";
    public const string WRobot = "Robot";
    public const string WUAV = "UAV";
    /// <summary>
    /// Begins with the whole of WUAV's value, so a prefix test for "UAV" matches both; equality
    /// tells them apart.
    /// </summary>
    public const string WUAV002 = "UAV002";
    public const string WDog = "Dog";
    public const string WBeetle = "Beetle";
    public const string WManiac = "Maniac";
    public const string WDeadthWalker = "DeathWalker";
    public const string WNinja = "Ninja";
    public const string WWeaponChip = "weaponChip";

    // Hero skills
    public const string SExAtk = "skill_exatk";
    /// <summary>
    /// Skill names start with "skill_ex", with an underscore after skill. The clips Skill01 to
    /// Skill03 have none, so the prefix "skill_" separates a hero skill from a clip.
    /// </summary>
    public const string SExGold = "skill_exgold";
    public const string SExHp = "skill_exhp";
    public const string SExSpeed = "skill_exspeed";
    public const string SExCrit = "skill_excrit";
    public const string SExBuffTime = "skill_exbufftime";
    public const string SExDodge = "skill_exdodge";
    public const string SExBossHarm = "skill_exbossharm";
    public const string SExHitTime = "skill_exhittime";

    // Pickups
    [Kept]
    public const string PCarProp = "CarProp";
    /// <summary>
    /// A pickup's value is its constant's name without the leading P. It is a different string from
    /// the item name of a similar gun: "FireGunProp" isn't "weapon_firegun", so one can't be used
    /// to look up the other.
    /// </summary>
    public const string PGoldProp = "GoldProp";

    [Kept]
    public const string PCureProp = "CureProp";

    [Kept]
    public const string PFireGunProp = "FireGunProp";

    [Kept]
    public const string PLaserXProp = "LaserXProp";

    [Kept]
    public const string PLaserProp = "LaserProp";

    [Kept]
    public const string PMedicalKitProp = "MedicalKitProp";

    [Kept]
    public const string PRPGProp = "RPGProp";

    [Kept]
    public const string PScatterProp = "ScatterProp";

    [Kept]
    public const string PShieldProp = "ShieldProp";

    // Records
    public const string Level = "_level";
    /// <summary>
    /// Like Level and Cost, this starts with an underscore and can be joined to a name: "role" +
    /// Level gives "role_level", the same string as RoleLevel. Data stored under such a key is
    /// found again only while the string stays unchanged.
    /// </summary>
    public const string State = "_state";
    public const string Cost = "_cost";

    [Kept]
    public const string RoleLevel = "role_level";

    [Kept]
    public const string RoleExp = "role_exp";

    /// <summary>
    /// Gold and diamond have no "role_" in front, unlike RoleLevel and RoleExp, so their keys can't
    /// be built from a common prefix.
    /// </summary>
    [Kept]
    public const string RoleGold = "gold";

    [Kept]
    public const string RoleDiamond = "diamond";

    // Tags
    public const string NPCTag = "NPC";
    public const string MainRoleTag = "MainRole";

    [Kept]
    public const string BillboardTag = "Billboard";

    [Kept]
    public const string CampRedHeartTag = "RedHeart";
    public const string MonsterTag = "Monster";
    public const string MapTag = "StaticMap";
    /// <summary>
    /// Bullets have three tags, this one, AlBulletTag and MonsterBulletTag. Code meant for bullets
    /// of all three kinds has to test each, since a comparison with one misses the other two.
    /// </summary>
    public const string MainRoleBulletTag = "MainBullet";
    public const string AlBulletTag = "AlBullet";
    public const string MonsterBulletTag = "MonsterBullet";
    public const string PropTag = "Prop";
    /// <summary>
    /// The same text as the item name WCarrier, but used as a tag. The two are separate constants,
    /// so changing one doesn't change the other.
    /// </summary>
    public const string CarrierTag = "Carrier";
    public const string ShieldTag = "Shield";
    public const string DamageRangeTag = "MainRoleDamageRange";
    public const string MonsterActiveTag = "MonsterActNode";

    // Child nodes
    public const string LockEffect = "LockEffect";
    public const string ElecEffect = "ElecEffect";
    public const string FireNode2 = "FireNode2";
    public const string EffectNode = "Effect";
    /// <summary>
    /// FirePoint, FirePoint1 and FirePoint2 are three distinct names. The plain one is not an alias
    /// of the one numbered 1, so a search by exact name finds just the node asked for.
    /// </summary>
    public const string FirePoint = "FirePoint";
    public const string FirePoint1 = "FirePoint1";
    public const string FirePoint2 = "FirePoint2";
    public const string FireNode = "FireNode";
    public const string BodyNode = "BodyNode";
    public const string HpNode = "HpNode";
    public const string RotNode = "RotNode";
    public const string NameNode = "NameNode";
    public const string ElementNode = "ElementNode";
    /// <summary>
    /// A name made of digits, with a leading zero. The number 1 converted to text gives "1", which
    /// doesn't match; it would need the format "00".
    /// </summary>
    public const string ParticleName = "01";
    public const string ExplodeCollision = "ExplodeCollision";

    // Layers
    [Kept]
    public const int DefaultVal = 0;
    /// <summary>
    /// These are layer indexes, not bit masks. To put one into a mask such as LasserMask it has to
    /// be shifted: 1 &lt;&lt; 10 is 0x400, whereas 10 itself would set bits 1 and 3.
    /// </summary>
    public const int FlyMonsterLayer = 10;
    public const int CrossMonsterLayer = 11;
    public const int StaticMapLayer = 12;
    public const int MainRoleLayer = 13;
    /// <summary>
    /// Flying monsters, cross monsters and bosses have layers of their own, 10, 11 and 20. A check
    /// against 14 alone doesn't cover them.
    /// </summary>
    public const int MonsterLayer = 14;
    public const int PetLayer = 21;
    /// <summary>
    /// The static map has two layers, 12 and 24, and pets have 21 and 23. A mask for either group
    /// needs both bits.
    /// </summary>
    public const int StaticMapLayer2 = 24;
    public const int Pet2Layer = 23;
    public const int OnlyMainRoleLayer = 19;
    public const int BossLayer = 20;

    [Kept]
    public const int BuildLayer = 30;

    // Masks
    [Kept]
    public const int ShadowCullingMask = 0x706100;

    [Kept]
    public const int NoShadowCullingMask = 0x2100;

    /// <summary>The layers that stop laser beams and electric arcs. Set when the game starts.</summary>
    [OutlivesHost]
    public static int LasserMask;

    // Camp survivors
    public const string Npc_drstrange = "Npc_drstrange";
    public const string Npc_OldWoman = "Npc_oldwoman";

    // Clips
    public const string ShowBossEnd = "showbossend";
    /// <summary>
    /// Is the beginning of ShowBossEnd's value and itself begins with Show's, so these clips have
    /// to be told apart by equality, not by prefix.
    /// </summary>
    public const string ShowBoss = "showboss";
    public const string RoleDead = "roledead";
    public const string RoleReborn = "rolereborn";
    public const string Close = "close";
    public const string Death = "death";
    public const string Skill01 = "skill01";
    public const string Attack = "attack";

    [Kept]
    public const string GunAtk = "atk";
    public const string Skill02 = "skill02";
    public const string Skill03 = "skill03";
    public const string Run = "run";
    public const string Shoot = "shoot";
    public const string Idle_Deploy = "idle_deploy";
    public const string Born = "born";
    public const string Show = "show";
    public const string Wait = "wait";
    public const string Fire = "fire";
    /// <summary>
    /// IdleUi and Idle_Deploy begin with this value, as the three directional runs begin with
    /// Run's. A prefix test would take them for the plain clip.
    /// </summary>
    public const string Idle = "idle";

    /// <summary>The suffix in the name of a super gun's model.</summary>
    public const string Golden = "_gold";
    public const string IdleUi = "idle_ui";
    public const string Run_left = "run_left";
    public const string Run_back = "run_back";
    public const string Run_right = "run_right";
    public const string Greet = "greet";
    public const string Cheer = "cheer";
    public const string Cry = "cry";

    // Others
    public const string SpeedSymbolStr = "SpeedSymbol";
    public const string Horizontal = "Horizontal";
    public const string Vertical = "Vertical";
    public const string TextMeshName = "Name";
    public const string Shader_BlinkSpeed = "_Speed";
    /// <summary>
    /// By the common shader convention, a texture's name with _ST is the vector that holds its
    /// tiling in x and y and its offset in z and w.
    /// </summary>
    public const string MainTex_ST = "_MainTex_ST";
    public const string BubbleEffect = "bubble_hit";

    /// <summary>The texts with the names of the guns' steps, lowest first.</summary>
    public static readonly int[] QualityName = [4929, 4930, 4931, 4932, 4933, 4934];
}
