using System.Globalization;
using System.Text;

namespace Vornic.Tools;

/// <summary>
/// Writes all tables that follow a curve over levels, so that the balance is defined in one place.
/// Change a number here and run <c>tools/balance</c>.
/// </summary>
public static partial class Balance
{
    /// <summary>Where the hard line's rows begin in GunsPass_data.</summary>
    const int HardRows = 5000;

    const int HeroLevels = 80,
        GunLevels = 2 * Curve.LastPlace,
        SubLevels = 50,
        SkillLevels = 30,
        Hearts = 4,
        CampLevels = 10;

    /// <summary>How many stages' pay each of the shop's boxes of gold is worth.</summary>
    static readonly double[] GoldOffers = [.3, 1, 3.2];

    /// <summary>The hero's place on the curve as a share of his level, which is ahead because side stories and replays give experience too.</summary>
    const double LevelLead = .9;
    const int Gold = 7001,
        Diamond = 7002,
        Medal = 7005,
        WeaponChip = 7006,
        Heart = 7007,
        GreenChip = 7008,
        BlueChip = 7009,
        PurpleChip = 7010,
        OrangeChip = 7011,
        PrismChip = 7012,
        MedicalKit = 90006,
        Survivor = 90011;

    /// <summary>The second weapons and pets, with their damage as a multiple of the assault rifle's bullet.</summary>
    static readonly (string Name, double Bullets)[] Companions =
    [
        ("weapon_howitzer", 9),
        ("weapon_boomerang", 3.6),
        ("weapon_hgrenade", 6.5),
        ("weapon_traps", 6.5),
        ("weapon_icegrenade", 5),
        ("weapon_elecmine", 5),
        ("weapon_mushroom", 2.5),
        ("weapon_destroyer", 6.2),
        ("weapon_charmroom", 2.5),
        ("UAV", 0.3),
        ("UAV002", 0.8),
        ("Dog", 0.28),
        ("Beetle", 0.9),
        // These hit many monsters at once and often stay behind, so they wound them and leave the kill to the gun.
        ("Maniac", 0.45),
        ("DeathWalker", 0.6),
        ("Ninja", 0.5),
    ];

    /// <summary>The damage of land mines as a multiple of that bullet. It depends on the stage and not on the gun.</summary>
    const double MineBullets = 3.5;

    /// <summary>Turrets, vehicles and traps that belong to a stage, with their damage in the first stage.</summary>
    static readonly (string Name, double Attack)[] StageArms =
    [
        ("S_FireTurret", 3.9),
        ("S_Turret002", 4.4),
        ("S_BoomTurret", 20),
        ("S_Turret003", 9.5),
        ("Carrier", 45),
        ("Tank_carrier", 160),
        ("Tank_turret", 90),
        ("Office_saw", 25),
        ("Office_prick", 30),
        ("Office_bonfire", 12),
        ("Robot", 0.8), // a pet, so as a multiple of the rifle's bullet
        ("S_Turret005", 1.6),
        ("S_Turret006", 6.3),
        ("Office__electrom", 4),
        ("S_Soldier01", 10),
        ("S_Soldier02", 8),
        ("S_Soldier03", 6),
        ("S_Soldier04", 10),
        ("S_Soldier05", 50),
        ("S_Soldier06", 16),
        ("Office_flamethrower", 15),
        ("Office__oilDrum", 80),
    ];

    /// <summary>A hero skill: its value before the first upgrade, and what each upgrade adds.</summary>
    static readonly (string Name, double Start, double Step)[] Skills =
    [
        ("exatk", 1, .03),
        ("exgold", 1, .04),
        ("exspeed", 1, .01),
        ("excrit", 0, .01),
        ("exbufftime", 1, .03),
        ("exdodge", 0, .01),
        ("exbossharm", 1, .04),
        ("exhittime", 1, .015),
    ];

    static string folder = "";

    [Tool]
    static Command Offer()
    {
        var command = new Command("balance", "Writes the tables that follow a curve over levels.");
        command.SetAction(_ =>
        {
            try
            {
                return Run(SourceTables.Folder, SourceTables.Folder);
            }
            catch (InvalidDataException slip)
            {
                Console.WriteLine(slip.Message);
                return 1;
            }
        });
        return command;
    }

    /// <summary>Names the first cell of each table in the folder that the script would change.</summary>
    public static List<string> Stale(string tables)
    {
        var fresh = Directory.CreateTempSubdirectory("balance");
        try
        {
            Run(tables, fresh.FullName);
            return
            [
                .. fresh
                    .GetFiles()
                    .Select(file =>
                        FirstChange(File.ReadAllLines(Path.Combine(tables, file.Name)), File.ReadAllLines(file.FullName)) is { } change
                            ? $"{file.Name}{change}: run tools/balance"
                            : null
                    )
                    .OfType<string>(),
            ];
        }
        finally
        {
            fresh.Delete(recursive: true);
        }
    }

    static string? FirstChange(string[] old, string[] now)
    {
        int line = old.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count();
        if (line == old.Length && line == now.Length)
            return null;
        if (line == 0 || line == old.Length || line == now.Length)
            return " lacks rows or columns, or has too many";
        string[] was = old[line].Split(','),
            becomes = now[line].Split(',');
        int column = was.Zip(becomes).TakeWhile(pair => pair.First == pair.Second).Count();
        return was[0] != becomes[0] || column == was.Length
            ? $", row {was[0]} isn't what the script would write in this place"
            : $", row {was[0]}, column {now[0].Split(',')[column]}: the script would write '{becomes[column]}' and not '{was[column]}'";
    }

    /// <param name="from">The folder with the tables as people have written them.</param>
    public static int Run(string from, string into)
    {
        folder = into;
        WriteStages(from);
        WriteDrops(from);
        WriteGuns(from);
        WriteCompanions();
        WriteStageArms();
        WriteHero();
        WriteRewards();
        WriteCamp();
        return 0;
    }

    static void WriteCompanions()
    {
        Write(
            "GunsSecond_data",
            "curGunLv," + string.Join(',', Companions.Select(c => c.Name)),
            GunLevels,
            level => Companions.Select(c => Num(c.Bullets * CompanionBullet(level)))
        );

        Write(
            "GunsSub_data",
            "level,base_cost_1,base_params_1,base_cost_2,base_params_2",
            SubLevels,
            level =>
                [
                    Pay(WeaponChip, Curve.CompanionPrice(level)),
                    Num(Curve.CompanionAttack(level)),
                    Pay(WeaponChip, 1.5 * Curve.CompanionPrice(level)),
                    Num(1.2 + .1 * (level - 1)),
                ]
        );
    }

    static void WriteStageArms() =>
        Write(
            "GunsPass_data",
            "pass,weapon_mine," + string.Join(',', StageArms.Select(a => a.Name)),
            [.. Enumerable.Range(1, Curve.Stages), .. Enumerable.Range(HardRows + 1, Curve.Stages)],
            stage => StageDamage(stage > HardRows ? Curve.OfHardStage(stage - HardRows) : new(stage)).Select(Num)
        );

    static void WriteHero()
    {
        // The hero gains one level with each new stage that he wins.
        Write("Hero_data", "level,expRequire,atkParams", HeroLevels, level => [Num(60 * level + 20 * level * (level + 1)), Num(Curve.HeroAttack(level))]);

        // The prices continue until every skill is at its top.
        Write(
            "Skill_data",
            "mainLevel,coinCost,level," + string.Join(',', Skills.Select(s => $"skill_{s.Name},skill_{s.Name}_cost")) + ",skill_exhp,skill_exhp_cost",
            Skills.Length * SkillLevels,
            level =>
                [
                    Num(Round(.15 * Curve.PriceOfPlace(Math.Min(level, HeroLevels) * LevelLead) * (1 + .05 * Math.Max(0, level - HeroLevels)))),
                    Num(level),
                    .. Skills.SelectMany(s => level > SkillLevels ? ["", ""] : new[] { Num(s.Start + s.Step * level), Pay(Diamond, 10 + 2 * level) }),
                    .. level > Hearts ? ["", ""] : new[] { Num(3 + level), Pay(Diamond, 30 * level) },
                ]
        );
    }

    // Rewards outside of fights, by the hero's level.
    static void WriteRewards()
    {
        Write("Gold_params", "level,coinParams", HeroLevels, level => [Num(Growth(level))]);
        Write(
            "Shop_data",
            "level,stageGet_1,stageGet_2,stageGet_3",
            HeroLevels,
            level => GoldOffers.Select(stages => Num(Round(stages * Curve.GoldAt(1 + (level - 1) * LevelLead))))
        );
        Write(
            "FallBox_data",
            "level,coin,energy,campRandWeight,campSourceTimes",
            HeroLevels,
            level => [Num(Round(150 * Growth(level))), "5", "90001;30;90002;30;90003;20;90004;10;90005;30", "90001;3;90002;3;90003;2;90004;1;90005;3"]
        );
        Write(
            "PassSpecial_data",
            "level,coinparam,campFinishRand",
            HeroLevels,
            level =>
                [
                    Num(Growth(level)),
                    $"{WeaponChip};2500;{GreenChip + Math.Min(new Curve(Math.Min(level, Curve.Stages)).GunStep, 3)};2000;{Medal};2500;{MedicalKit};2000;{Survivor + level % 6};1000",
                ]
        );
    }

    static void WriteCamp()
    {
        Write(
            "CampResDrop_params",
            "level,adDropTimesParam,taskDropTimes,bhvrDropTimes,fallGroup,taskNeedNumTimes",
            HeroLevels,
            level =>
                [
                    Num(1 + (level - 1) / (double)(HeroLevels - 1)),
                    "1",
                    Num(1 + (level - 1) / (double)(HeroLevels - 1)),
                    level switch
                    {
                        < 15 => $"{Heart};8000;{WeaponChip};1200;{GreenChip};800",
                        < 25 => $"{Heart};7800;{WeaponChip};1200;{GreenChip};700;{BlueChip};300",
                        < 35 => $"{Heart};7600;{WeaponChip};1200;{GreenChip};600;{BlueChip};450;{PurpleChip};150",
                        _ => $"{Heart};7500;{WeaponChip};1200;{GreenChip};400;{BlueChip};500;{PurpleChip};280;{OrangeChip};100;{PrismChip};20",
                    },
                    "1",
                ]
        );

        // The first buff costs nothing. It depends on the number of survivors that is in its cost column.
        string[] buffs = ["atkNpc", "atk", "fireSpeed", "Beheading", "second", "robot", "seckill", "critBoom", "critIgnition"];
        Write(
            "CampBuff_data",
            "level," + string.Join(',', buffs.Select(b => $"buff_{b},buff_{b}_cost")),
            CampLevels,
            level =>
                buffs.SelectMany(b =>
                    new[]
                    {
                        b switch
                        {
                            "atkNpc" => Num(1 + .04 * (level - 1)),
                            "atk" or "second" or "robot" => Num(1 + .05 * level),
                            "fireSpeed" => Num(1 + .02 * level),
                            "critBoom" or "critIgnition" => Num(10 * level),
                            "Beheading" => Num(3 + level),
                            _ => Num(level), // a chance in whole percent
                        },
                        b == "atkNpc" ? Num(4 + 7 * level) : Num(10 + 5 * level * (level + 1) / 2),
                    }
                )
        );
    }

    /// <summary>The damage of second weapons and pets at a level of the gun. They stay in proportion to it, if the player upgrades them as the curve expects.</summary>
    static double CompanionBullet(int gunLevel)
    {
        var curve = Curve.AtGunLevel(gunLevel);
        return curve.Bullet * Curve.Power(gunLevel) / Curve.Power(curve.GunLevel) / Curve.CompanionAttack(curve.CompanionLevel);
    }

    static double[] StageDamage(Curve curve)
    {
        double bullet = curve.Bullet * (1 + .012 * curve.SkillUpgrades) / Curve.CompanionAttack(curve.CompanionLevel);
        // The robot stays equal to the other pets, whose damage is multiplied by the step's factor again in the fight.
        double pet = bullet * Curve.Steps[curve.GunStep].Attack;
        return [MineBullets * bullet, .. StageArms.Select(arm => arm.Attack * (arm.Name == GameConstVal.WRobot ? pet : curve.Firepower / 10))];
    }

    /// <summary>How much more gold rewards contain for a hero of this level than at level 1.</summary>
    static double Growth(int level) => Curve.GoldAt(1 + (level - 1) * LevelLead) / Curve.GoldAt(1);

    static string Pay(int item, double amount) => $"{item};{Num(Round(amount))}";

    static string Num(double value) =>
        Math.Round(
                value,
                value < 10 ? 3
                    : value < 100 ? 1
                    : 0
            )
            .ToString(CultureInfo.InvariantCulture);

    /// <summary>Rounds to two or three digits, like a price.</summary>
    static double Round(double value)
    {
        double unit = value < 100 ? 1 : Math.Pow(10, Math.Floor(Math.Log10(value)) - 2) * 5;
        return Math.Round(value / unit) * unit;
    }

    static void Write(string table, string header, int rows, Func<int, IEnumerable<string>> row) => Write(table, header, [.. Enumerable.Range(1, rows)], row);

    static void Write(string table, string header, int[] keys, Func<int, IEnumerable<string>> row)
    {
        var text = new StringBuilder(header).Append('\n');
        foreach (int key in keys)
            text.Append(key).Append(',').AppendJoin(',', row(key)).Append('\n');
        File.WriteAllText(Path.Combine(folder, table + ".csv"), text.ToString());
    }
}
