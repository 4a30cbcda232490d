namespace Vornic.Tools;

/// <summary>
/// What a player has who comes to a stage of the normal line and has spent what he earned, and what the stage asks and pays in return.
/// The places after the line's last stage belong to the hard line.
/// </summary>
public readonly record struct Curve(int Place)
{
    public const int Stages = 40,
        ChapterLength = 5,
        LastPlace = 75;

    /// <summary>The first places at which a second weapon and a pet are carried.</summary>
    const int SecondFrom = 5,
        PetFrom = 9;

    /// <summary>The hard line's first chapter lies along the normal line. All the rest lies beyond it, a place for each stage.</summary>
    static readonly int[] FirstHardPlaces = [17, 23, 29, 35, 40];

    /// <summary>Up to this level a gun's price grows steeply, and outgrows the pay of the last normal stage.</summary>
    const int LastSteepLevel = 104;

    /// <summary>A gun's steps: the last level of each, its factor on the damage, and what its better power shots are worth in a crowd.</summary>
    public static readonly (int Top, double Attack, double Tricks)[] Steps =
    [
        (10, 1, 1),
        (20, 1.2, 1.1),
        (35, 1.5, 1.18),
        (50, 1.9, 1.3),
        (75, 2.4, 1.5),
        (2 * LastPlace, 3, 1.75),
    ];

    /// <summary>From this step on, each opens a slot for another gun.</summary>
    public const int FirstSlot = 2;

    public int Chapter => (Place - 1) / ChapterLength + 1;

    public static Curve OfHardStage(int number) => new(number <= FirstHardPlaces.Length ? FirstHardPlaces[number - 1] : LastPlace - Stages + number);

    // ---- the player ----

    public int HeroLevel => Place;

    /// <summary>A stage pays for two levels.</summary>
    public int GunLevel => Place == 1 ? 1 : 2 * Place;
    public int GunStep => StepOf(GunLevel);

    /// <summary>All skills together; they open after the second stage.</summary>
    public int SkillUpgrades => Place < 3 ? 0 : Place;

    public string? SecondWeapon => Place >= SecondFrom ? "weapon_hgrenade" : null;
    public string? Pet => Place >= PetFrom ? "Dog" : null;

    /// <summary>Of the second weapon and of the pet.</summary>
    public int CompanionLevel => 1 + Math.Max(0, Place - SecondFrom) * 2 / 3;

    /// <summary>Of the guns in its slots. They get the chips that his own has left over.</summary>
    public int InlaidStep => StepOf(GunLevel * 2 / 3);

    public int CampLevel => Place <= Stages + 3 * ChapterLength ? 2 : 3;

    /// <summary>How many of the camp's buffs he has bought, and how far. Hearts never reach for the three of its last level.</summary>
    public int Buffs => Math.Clamp((Place - 30) / ChapterLength, 2, 5);
    public int BuffLevel => Math.Min(Place / 10, 5);

    /// <summary>The doctor has made the gun super.</summary>
    public bool IsSuper => Place > Stages + ChapterLength;

    /// <summary>What the camp makes of all that he carries. The normal line asks nothing of it, and a super gun does nothing for second weapon and pet.</summary>
    double Camp => Place <= Stages ? 1 : (1 + .02 * Buffs * BuffLevel) * (IsSuper ? 1.3 : 1);

    /// <summary>The damage of one bullet of the assault rifle, before skills.</summary>
    public double Bullet => 10 * Power(GunLevel) * Steps[GunStep].Attack * HeroAttack(HeroLevel);

    /// <summary>All that he brings to bear, as the bullet of a plain rifle that would do as much alone.</summary>
    public double Firepower => Bullet * (1 + .012 * SkillUpgrades) * Steps[GunStep].Tricks * Company * Camp;

    /// <summary>What second weapon, pet and inlaid guns make of the gun alone.</summary>
    public double Company => (1 + 1.2 * CaughtUp * CaughtUp) * (1 + .165 * Math.Max(0, GunStep - FirstSlot + 1));

    // The dead catch up with second weapon and pet only by the third chapter, so that each is felt when it is new.
    double CaughtUp => Math.Clamp((Place - SecondFrom) / 6.0, 0, 1);

    // ---- the stage ----

    /// <summary>In the first stage one bullet is enough.</summary>
    public double CommonHealth => Place == 1 ? 1 : Firepower / 6;
    public double EliteHealth => Firepower / 14;
    public double BossHealth => Firepower / 38;

    /// <summary>What the dead leave behind. The first stages have fewer of them.</summary>
    public int Coins => Math.Min(500, 140 + 30 * Place);

    /// <summary>One hero level for each new stage.</summary>
    public double Experience => 60 + 40 * Place;

    /// <summary>On the normal line it pays for the gun's levels up to the next place, and for a skill. Beyond it, a day's fights pay for three places.</summary>
    public double Gold => GoldAt(Place);

    /// <summary>Pay for raising both the second weapon and the pet.</summary>
    public double WeaponChips => 1.5 * CompanionPrice(CompanionLevel);

    // ---- levels ----

    public static double GoldAt(double place) => PriceOfPlace(Math.Min(place, Stages)) * Math.Pow(1.05, Math.Max(0, place - Stages));

    /// <summary>Of the gun's two levels and the skill that lead from a place to the next.</summary>
    public static double PriceOfPlace(double place) => 2.6 * GunPrice(2 * place);

    public static int StepOf(int gunLevel) => Array.FindIndex(Steps, step => gunLevel <= step.Top);

    /// <summary>The place at which a gun of this level is carried.</summary>
    public static Curve AtGunLevel(int level) => Enumerable.Range(1, LastPlace).Select(place => new Curve(place)).Last(curve => curve.GunLevel <= level);

    /// <summary>How much stronger a gun is than at level 1. The first levels are felt most.</summary>
    public static double Power(int level) => (1 + .12 * (level - 1)) * Math.Pow(1.04, level - 1);

    /// <summary>A gun's, from this level to the next. The last levels keep pace with the pay, so that every day of the second week brings about as many.</summary>
    public static double GunPrice(double level) =>
        100
        * Math.Pow(1.2, Math.Min(level, 20) - 1)
        * Math.Pow(1.14, Math.Clamp(level, 20, LastSteepLevel) - 20)
        * Math.Pow(1.025, Math.Max(0, level - LastSteepLevel));

    public static double HeroAttack(int level) => 1 + .05 * (level - 1);

    public static double CompanionPrice(int level) => 5 * Math.Pow(1.1, level - 1);

    public static double CompanionAttack(int level) => 1 + .08 * (level - 1);
}
