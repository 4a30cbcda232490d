namespace Vornic.Tools;

/// <summary>
/// The equipment of a player who reaches a stage of the normal line and has spent all that he has earned, and the health and rewards of
/// that stage. The places after the last normal stage belong to the hard line.
/// </summary>
public readonly record struct Curve(int Place)
{
    public const int Stages = 40,
        ChapterLength = 5,
        LastPlace = 75;

    /// <summary>The first places at which a player has a second weapon and a pet.</summary>
    const int SecondFrom = 5,
        PetFrom = 9;

    /// <summary>
    /// The places of the first five hard stages, which players reach while they are still on the normal line. The others follow after its end.
    /// </summary>
    static readonly int[] FirstHardPlaces = [17, 23, 29, 35, 40];

    /// <summary>Up to this level the price of a gun's levels grows faster than the gold of the stages.</summary>
    const int LastSteepLevel = 104;

    /// <summary>A gun's steps: the last level of each, its factor on the damage, and the factor of its better skills against a crowd.</summary>
    public static readonly (int Top, double Attack, double Tricks)[] Steps =
    [
        (10, 1, 1),
        (20, 1.2, 1.1),
        (35, 1.5, 1.18),
        (50, 1.9, 1.3),
        (75, 2.4, 1.5),
        (2 * LastPlace, 3, 1.75),
    ];

    /// <summary>The first step that opens a slot for an inlaid gun. Each later one opens another.</summary>
    public const int FirstSlot = 2;

    public int Chapter => (Place - 1) / ChapterLength + 1;

    public static Curve OfHardStage(int number) => new(number <= FirstHardPlaces.Length ? FirstHardPlaces[number - 1] : LastPlace - Stages + number);

    // ---- the player ----

    public int HeroLevel => Place;

    /// <summary>The gold of a stage is enough for two levels.</summary>
    public int GunLevel => Place == 1 ? 1 : 2 * Place;
    public int GunStep => StepOf(GunLevel);

    /// <summary>The number of upgrades of all skills. Skills open after the second stage.</summary>
    public int SkillUpgrades => Place < 3 ? 0 : Place;

    public string? SecondWeapon => Place >= SecondFrom ? "weapon_hgrenade" : null;
    public string? Pet => Place >= PetFrom ? "Dog" : null;

    /// <summary>The level of the second weapon and of the pet.</summary>
    public int CompanionLevel => 1 + Math.Max(0, Place - SecondFrom) * 2 / 3;

    /// <summary>The step of the inlaid guns. They get the chips that the main gun doesn't need.</summary>
    public int InlaidStep => StepOf(GunLevel * 2 / 3);

    public int CampLevel => Place <= Stages + 3 * ChapterLength ? 2 : 3;

    /// <summary>
    /// The number of the camp's buffs that the player has, and their level. He never has enough hearts for the three buffs of the camp's last
    /// level.
    /// </summary>
    public int Buffs => Math.Clamp((Place - 30) / ChapterLength, 2, 5);
    public int BuffLevel => Math.Min(Place / 10, 5);

    /// <summary>Whether the player has a super gun.</summary>
    public bool IsSuper => Place > Stages + ChapterLength;

    /// <summary>The factor of the camp's buffs and of a super gun on the whole damage. The normal line is balanced without them.</summary>
    double Camp => Place <= Stages ? 1 : (1 + .02 * Buffs * BuffLevel) * (IsSuper ? 1.3 : 1);

    /// <summary>The damage of one bullet of the assault rifle, before skills.</summary>
    public double Bullet => 10 * Power(GunLevel) * Steps[GunStep].Attack * HeroAttack(HeroLevel);

    /// <summary>The player's whole strength: the damage of a bullet with which a plain rifle alone would be as strong.</summary>
    public double Firepower => Bullet * (1 + .012 * SkillUpgrades) * Steps[GunStep].Tricks * Company * Camp;

    /// <summary>The factor of second weapon, pet and inlaid guns.</summary>
    public double Company => (1 + 1.2 * CaughtUp * CaughtUp) * (1 + .165 * Math.Max(0, GunStep - FirstSlot + 1));

    // Monsters get tougher for second weapon and pet only slowly, until the third chapter, so that players feel how much these help.
    double CaughtUp => Math.Clamp((Place - SecondFrom) / 6.0, 0, 1);

    // ---- the stage ----

    /// <summary>The health of a common monster. In the first stage one bullet kills it.</summary>
    public double CommonHealth => Place == 1 ? 1 : Firepower / 6;
    public double EliteHealth => Firepower / 14;
    public double BossHealth => Firepower / 38;

    /// <summary>About the number of coins that drop. The first stages have fewer monsters.</summary>
    public int Coins => Math.Min(500, 140 + 30 * Place);

    /// <summary>Experience for a win: one hero level for each new stage.</summary>
    public double Experience => 60 + 40 * Place;

    /// <summary>
    /// Gold for a win. On the normal line it is enough for two levels of the gun and one skill. On the hard line a day's fights pay for three
    /// places.
    /// </summary>
    public double Gold => GoldAt(Place);

    /// <summary>Weapon chips for a win, enough to raise both the second weapon and the pet.</summary>
    public double WeaponChips => 1.5 * CompanionPrice(CompanionLevel);

    // ---- levels ----

    public static double GoldAt(double place) => PriceOfPlace(Math.Min(place, Stages)) * Math.Pow(1.05, Math.Max(0, place - Stages));

    /// <summary>The price of two gun levels and one skill, which lead to the next place.</summary>
    public static double PriceOfPlace(double place) => 2.6 * GunPrice(2 * place);

    public static int StepOf(int gunLevel) => Array.FindIndex(Steps, step => gunLevel <= step.Top);

    /// <summary>The place at which players have a gun of this level.</summary>
    public static Curve AtGunLevel(int level) => Enumerable.Range(1, LastPlace).Select(place => new Curve(place)).Last(curve => curve.GunLevel <= level);

    /// <summary>A gun's damage compared with level 1. The first levels make the greatest difference.</summary>
    public static double Power(int level) => (1 + .12 * (level - 1)) * Math.Pow(1.04, level - 1);

    /// <summary>
    /// The price from this level of a gun to the next. The last levels grow as slowly as the rewards, so that each day of the second week brings
    /// about the same number of levels.
    /// </summary>
    public static double GunPrice(double level) =>
        100
        * Math.Pow(1.2, Math.Min(level, 20) - 1)
        * Math.Pow(1.14, Math.Clamp(level, 20, LastSteepLevel) - 20)
        * Math.Pow(1.025, Math.Max(0, level - LastSteepLevel));

    public static double HeroAttack(int level) => 1 + .05 * (level - 1);

    public static double CompanionPrice(int level) => 5 * Math.Pow(1.1, level - 1);

    public static double CompanionAttack(int level) => 1 + .08 * (level - 1);
}
