/*
 * Gathers clip names as constants, so that callers share one spelling, and offers a table of
 * volume factors. Some names carry the folder TrySounds and others have none; the table drops the
 * folder, so a lookup in AudioScale must use only the part after the last slash. The table is
 * built from Sounds.Names when AudioScale is first read, and is then kept.
 */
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
    public const string CampMend = "camp_mend";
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
    /// <summary>
    /// Differs from Gold by folder and by capital letter. Without the folder the keys are still
    /// two, gold and Gold, because a dictionary's default string comparison heeds case.
    /// </summary>
    public const string Coin = "gold";
    public const string MonsterGroan = "monster_groan";
    public const string MonsterAttack = "monster_attack";
    public const string MonsterDeath = "monster_death";
    public const string MonsterFalls = "monster_falls";
    public const string BossRoar = "boss_roar";
    public const string Headshot = "headshot";
    public const string Step = "step";
    public const string HeroFalls = "hero_falls";
    public const string Revive = "revive";
    public const string WindowOpen = "window_open";
    public const string WindowClose = "window_close";
    public const string Unlock = "unlock";
    public const string Upgrade = "upgrade";
    public const string Raise = "raise";
    public const string Denied = "denied";
    public const string Fanfare = "fanfare";
    public const string BoxRattle = "box_rattle";
    public const string SkillHeart = "skill_heart";
    public const string RouletteTick = "roulette_tick";
    public const string RouletteStop = "roulette_stop";

    /// <summary>
    /// These scales are separate from AudioScale, which doesn't take them in; changing one here
    /// leaves the table at 1.
    /// </summary>
    public const float PetFireAudioScale = .15f;
    public const float MainWpnFireAudioScale = 1;
    public const float SupportAudioScale = 1;
    public const float GoldAudioScale = 1;

    /// <summary>Sounds of an exploding grenade, of which one is played at random.</summary>
    public static readonly IReadOnlyList<string> DestroyAudios =
    [
        "TrySounds/weapon_destroyer-1",
        "TrySounds/weapon_destroyer-2",
        "TrySounds/weapon_destroyer-3",
        "TrySounds/weapon_destroyer-4",
    ];

    /// <summary>
    /// For TrySounds/Shield the slash is at index 9, so the key is Shield; for box LastIndexOf
    /// gives -1, so the slice starts at 0 and keeps the whole name. Distinct is needed because
    /// ToDictionary throws on a repeated key, which two folders with a clip of the same name would
    /// cause. Lazy defers reading Sounds.Names until the first use, so names added after that
    /// aren't in the table.
    /// </summary>
    static readonly Lazy<IReadOnlyDictionary<string, float>> scales = new(() =>
        Sounds.Names.Select(name => name[(name.LastIndexOf('/') + 1)..]).Distinct().ToDictionary(name => name, _ => 1f)
    );

    /// <summary>The volume factor of every registered clip, by its name without folder. All are 1, because the clips are already equally loud.</summary>
    public static IReadOnlyDictionary<string, float> AudioScale => scales.Value;
}
