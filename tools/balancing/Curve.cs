using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>
/// The balance curve: what a player has when he reaches a stage of the normal line and has spent what he earned, and what the stage demands and pays.
/// The places after the last normal stage belong to the hard line.
/// </summary>
public readonly record struct Curve(int Place)
{
    public const int Stages = 40,
        ChapterLength = 5,
        LastPlace = 75;

    /// <summary>The places from which on the player has a second weapon and a pet.</summary>
    const int SecondFrom = 5,
        PetFrom = 9;

    /// <summary>The first chapter of the hard line is played beside the normal line. The rest comes after it, with one place for each stage.</summary>
    static readonly int[] FirstHardPlaces = [17, 23, 29, 35, 40];

    /// <summary>The level up to which a gun's price grows steeply, until it exceeds what the last normal stage pays.</summary>
    const int LastSteepLevel = 104;

    /// <summary>The steps of a gun: the last level of each, its factor on the damage, and the value of its better special shots against a crowd.</summary>
    public static readonly (int Top, double Attack, double Tricks)[] Steps =
    [
        (10, 1, 1),
        (20, 1.2, 1.1),
        (35, 1.5, 1.18),
        (50, 1.9, 1.3),
        (75, 2.4, 1.5),
        (2 * LastPlace, 3, 1.75),
    ];

    /// <summary>
    /// The place whose gun a player has who always takes three times the gold: three places on, and two before the twelfth stage. He waits at the top of each step
    /// but the first, because its rarer chips come no sooner for him.
    /// </summary>
    public Curve WithTripleGold
    {
        get
        {
            int step = Math.Max(StepOf(GunLevel + 1), 1); // whoever follows the curve has the chips when he comes to the top
            return Enumerable.Range(Place, Place < 12 ? 3 : 4).Select(place => new Curve(place)).Last(curve => curve.GunStep <= step);
        }
    }

    public int Chapter => (Place - 1) / ChapterLength + 1;

    public static Curve OfHardStage(int number) => new(number <= FirstHardPlaces.Length ? FirstHardPlaces[number - 1] : LastPlace - Stages + number);

    // ---- the player ----

    public int HeroLevel => Place;

    /// <summary>The level of the player's gun. A stage pays for two levels.</summary>
    public int GunLevel => Place == 1 ? 1 : 2 * Place;
    public int GunStep => StepOf(GunLevel);

    /// <summary>The sum of the upgrades of all skills, which open after the second stage.</summary>
    public int SkillUpgrades => Place < 3 ? 0 : Place;

    public string? SecondWeapon => Place >= SecondFrom ? "weapon_hgrenade" : null;
    public string? Pet => Place >= PetFrom ? "Dog" : null;

    /// <summary>The level of the second weapon and of the pet.</summary>
    public int CompanionLevel => 1 + Math.Max(0, Place - SecondFrom) * 2 / 3;

    /// <summary>The step of the guns that are inserted into the player's own. They get the chips that his own gun leaves over.</summary>
    public int InlaidStep => StepOf(GunLevel * 2 / 3);

    public int CampLevel => Place <= Stages + 3 * ChapterLength ? 2 : 3;

    /// <summary>How many of the camp's buffs the player has bought, and their level. There are never enough hearts for the last level, which costs three.</summary>
    public int Buffs => Math.Clamp((Place - 30) / ChapterLength, 2, 5);
    public int BuffLevel => Math.Min(Place / 10, 5);

    /// <summary>Whether the gun has been made a super gun in the camp.</summary>
    public bool IsSuper => Place > Stages + ChapterLength;

    /// <summary>The factor that the camp adds to all weapons of the player. The normal line doesn't need it, and a super gun doesn't improve second weapon and pet.</summary>
    double Camp => Place <= Stages ? 1 : (1 + .02 * Buffs * BuffLevel) * (IsSuper ? 1.3 : 1);

    /// <summary>The damage of one bullet of the assault rifle, before skills.</summary>
    public double Bullet => 10 * Power(GunLevel) * Steps[GunStep].Attack * HeroAttack(HeroLevel);

    /// <summary>The player's total strength: the damage that a bullet of a plain rifle would need to have the same effect alone.</summary>
    public double Firepower => Bullet * (1 + .012 * SkillUpgrades) * Steps[GunStep].Tricks * Company * Camp;

    /// <summary>The factor that second weapon, pet and inserted guns add to the gun.</summary>
    public double Company => (1 + 1.2 * CaughtUp * CaughtUp) * (1 + .165 * Math.Max(0, GunStep - WeaponMgr.FirstSlot + 1));

    // Monsters are adapted to second weapon and pet only by the third chapter, so that both feel strong when they are new.
    double CaughtUp => Math.Clamp((Place - SecondFrom) / 6.0, 0, 1);

    // ---- the stage ----

    /// <summary>The health of a common monster. In the first stage one bullet kills.</summary>
    public double CommonHealth => Place == 1 ? 1 : Firepower / 5.6;
    public double EliteHealth => Firepower / 14;
    public double BossHealth => Firepower / 38;

    /// <summary>How many coins the monsters leave. There are fewer monsters in the first stages.</summary>
    public int Coins => Math.Min(500, 140 + 30 * Place);

    /// <summary>The experience for a new stage: enough for one hero level.</summary>
    public double Experience => 60 + 40 * Place;

    /// <summary>The gold that a stage pays. On the normal line it buys the gun's levels up to the next place, and a skill. After that, a day's fights pay for three places.</summary>
    public double Gold => GoldAt(Place);

    /// <summary>The weapon chips that a stage pays: enough for the next level of both the second weapon and the pet.</summary>
    public double WeaponChips => 1.5 * CompanionPrice(CompanionLevel);

    // ---- levels ----

    public static double GoldAt(double place) => PriceOfPlace(Math.Min(place, Stages)) * Math.Pow(1.05, Math.Max(0, place - Stages));

    /// <summary>The price of the two gun levels and the skill between a place and the next one.</summary>
    public static double PriceOfPlace(double place) => 2.75 * GunPrice(2 * place);

    public static int StepOf(int gunLevel) => Array.FindIndex(Steps, step => gunLevel <= step.Top);

    /// <summary>The place at which a player has a gun of this level.</summary>
    public static Curve AtGunLevel(int level) => Enumerable.Range(1, LastPlace).Select(place => new Curve(place)).Last(curve => curve.GunLevel <= level);

    /// <summary>How much stronger a gun is than at level 1. The first levels add most.</summary>
    public static double Power(int level) => (1 + .12 * (level - 1)) * Math.Pow(1.04, level - 1);

    /// <summary>
    /// The price of a gun's next level. It grows so steeply that three times the gold buys only three to six levels more. Beyond the normal line the last levels
    /// grow with the pay, so that a player can buy about as many on each day of the second week.
    /// </summary>
    public static double GunPrice(double level) =>
        100
        * Math.Pow(1.45, Math.Min(level, 20) - 1)
        * Math.Pow(1.22, Math.Clamp(level, 20, 2 * Stages) - 20)
        * Math.Pow(1.14, Math.Clamp(level, 2 * Stages, LastSteepLevel) - 2 * Stages)
        * Math.Pow(1.025, Math.Max(0, level - LastSteepLevel));

    public static double HeroAttack(int level) => 1 + .05 * (level - 1);

    public static double CompanionPrice(int level) => 5 * Math.Pow(1.1, level - 1);

    public static double CompanionAttack(int level) => 1 + .08 * (level - 1);
}
