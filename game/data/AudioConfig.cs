namespace Vornic;

/// <summary>Sounds that the rules play by name, and how loud each clip is.</summary>
public static class AudioConfig
{
    public const string EQUIP_WEAPON = "equip_weapon";
    public const string NORMAL_BOX = "box";
    public const string COIN_BOX = "coin_box";
    public const string MAIN_BUTTON = "main_click";
    public const string FIGHT_RESULT = "fight_result";
    public const string CAMP_UP = "campUp";
    public const string CAMP_BUILD = "campbuild";
    public const string CAMP_GUID_CHEER = "camp_guid_cheer";
    public const string COUNTDOWN = "countdown";
    public const string GAIN_PROP = "gainprop";
    public const string Weapon_Traps_Close = "TrySounds/weapon_traps-1";
    public const string Weapon_Traps_Destroy = "TrySounds/weapon_traps-2";
    public const string Maniac_1 = "TrySounds/Maniac-1";
    public const string Maniac_2 = "TrySounds/Maniac-2";
    public const string Deadth_1 = "TrySounds/DeathWalker-1";
    public const string Deadth_2 = "TrySounds/DeathWalker-2";
    public const string IceIhgrenade = "TrySounds/weapon_icegrenade";
    public const string BossWanning = "TrySounds/Wanning";
    public const string FemaleBeHitted = "TrySounds/FemaleBeHitted";
    public const string Shield = "TrySounds/Shield";
    public const string Gold = "TrySounds/Gold";
    public const string Coin = "gold";
    public const string MonsterGroan = "monster_groan";
    public const string MonsterAttack = "monster_attack";
    public const string MonsterDeath = "monster_death";
    public const string BossRoar = "boss_roar";

    public const float PetFireAudioScale = .15f;
    public const float MainWpnFireAudioScale = 1;
    public const float SupportAudioScale = 1;
    public const float GoldAudioScale = 1;

    /// <summary>A grenade's burst plays one of them.</summary>
    public static readonly IReadOnlyList<string> DestroyAudios =
    [
        "TrySounds/weapon_destroyer-1",
        "TrySounds/weapon_destroyer-2",
        "TrySounds/weapon_destroyer-3",
        "TrySounds/weapon_destroyer-4",
    ];

    /// <summary>Every clip by its name without folder, with the factor of its volume. Weapons and pets sound by their own names.</summary>
    public static readonly IReadOnlyDictionary<string, float> AudioScale = new[]
    {
        "drum_blast",
        "drum_lit",
        "fireball",
        "helicopter",
        "hold_tick",
        "pad_off",
        "pad_on",
        "portal",
        "pylon",
        "rescued",
        "squad_plane",
        "squad_lands",
        "squad_bomb",
        "saw",
        "spikes",
        "ak47_fire",
        "ak47_hit",
        "box",
        "campbuild",
        "campUp",
        "camp_guid_cheer",
        "car_run",
        "coin_box",
        "countdown",
        "earth",
        "elecorssbow",
        "elegunhit",
        "equip_weapon",
        "fight_result",
        "firecrossbow",
        "firegun_fire",
        "gainprop",
        "gold",
        "headshot",
        "laser2_fire",
        "laser_fire",
        "main_click",
        "metal",
        "mg_fire",
        "redHeart",
        "reload",
        "rpg_fire",
        "rpg_hit",
        "small_blast",
        "bubble_pop",
        "scatter_fire",
        "shotgun_fire",
        "Bgm_common",
        "Bgm_rain",
        "Bgm_refinery",
        "Bgm_refinery_boss",
        "FemaleBeHitted",
        "Gold",
        "Shield",
        "Wanning",
        "weapon_ak47",
        "weapon_laser",
        "weapon_rpg",
        "weapon_mg",
        "weapon_scatter",
        "weapon_firegun-burn",
        "weapon_firegun-fire",
        "weapon_laserX",
        "weapon_awp",
        "weapon_elecgun",
        "weapon_shotgun",
        "weapon_bouncegun",
        "weapon_firecrossbow",
        "weapon_icecrossbow",
        "weapon_elecrossbow",
        "weapon_crossbow",
        "weapon_patriot",
        "weapon_tornado",
        "weapon_boomcrossbow",
        "weapon_bubble",
        "weapon_howitzer",
        "weapon_boomerang",
        "weapon_hgrenade",
        "weapon_traps-1",
        "weapon_traps-2",
        "weapon_traps-3",
        "weapon_icegrenade",
        "weapon_elecmine",
        "weapon_mushroom",
        "weapon_destroyer-1",
        "weapon_destroyer-2",
        "weapon_destroyer-3",
        "weapon_destroyer-4",
        "weapon_charmroom",
        "Maniac-1",
        "Maniac-2",
        "Maniac-3",
        "DeathWalker-1",
        "DeathWalker-2",
        "Ninja-1",
        "Ninja-2",
        "dog_fire",
        "beetle_fire",
        "beetle_burst",
        "drone_fire",
        "saucer_fire",
        "punch",
        "maniac_slam",
        "blade_hit",
        "scythe_hit",
        "robot_pound",
        "robot_beam",
        "tank_run",
        "tank_fire",
        "throw",
        "howitzer_fire",
        "turret_born",
        "turret_end",
        "turret_fire",
        "turret_flames",
        "turret_laser",
        "train_pass",
        "alarm",
        "boss_roar",
        "denied",
        "explosion",
        "loss",
        "monster_attack",
        "monster_death",
        "monster_groan",
        "revive",
        "step",
        "unlock",
        "upgrade",
        "win",
        "window_close",
        "window_open",
    }.ToDictionary(name => name, _ => 1f);
}
