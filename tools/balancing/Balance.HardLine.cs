using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

// The hard line has the stages of the normal line, at later places of the curve. Each has the monsters of another chapter, and its own mixture of them.
public static partial class Balance
{
    /// <summary>The least number of common monsters that make a wave a crowd, which is replaced.</summary>
    const int Crowd = 10;

    /// <summary>The most seconds between two monsters of a burst.</summary>
    const double SlowestBurst = .4;

    /// <summary>The stage in which running costs stamina, so that fast monsters or a chase would be impossible to escape.</summary>
    const int StaminaStage = 34;
    const string BossType = "3";
    const double SpeedBonus = .25;

    /// <summary>The drop of common monsters. They leave fewer hearts and buffs, so that a fight that takes too long is lost.</summary>
    const string CommonDrop = "300101";
    const double DropFactor = .3;

    /// <summary>A factor on the health of each chapter's boss, besides what his later place on the curve adds. Since his fight has a time limit, he stops players who are far behind the curve.</summary>
    static readonly double[] BossPressure = [.7, .86, 1.1, 1.15, 1.1, 1.25, 2.05, .72];

    /// <summary>The health of those who come together with a boss, compared with other waves. It is less, because they protect him.</summary>
    const double EscortShare = .8;

    /// <summary>The size and mixture of a stage's crowds, compared with the same stage on the normal line.</summary>
    /// <param name="Fast">The share of fast monsters; <paramref name="Tough"/> is that of tough ones.</param>
    /// <param name="PerElite">The number of monsters for which there is one elite.</param>
    readonly record struct CrowdMix(double Size, double Fast, double Tough, int PerElite);

    static readonly CrowdMix Horde = new(1.7, .08, .06, 90),
        Chase = new(1.45, .22, .07, 80),
        Heavies = new(1.15, .08, .22, 70),
        Escort = new(1.3, .1, .1, 36);
    static readonly CrowdMix[] CrowdMixes = [Horde, Chase, Heavies, Escort];

    /// <summary>The common monsters of each chapter.</summary>
    static readonly (int Plain, int Fast, int Tough)[] CommonMonsters =
    [
        (1001, 1002, 1003),
        (1004, 1002, 1005),
        (1031, 1032, 1033),
        (1041, 1042, 1043),
        (1051, 1052, 1053),
        (1061, 1062, 1063),
        (1071, 1072, 1073),
        (1081, 1082, 1083),
    ];

    /// <summary>Elites that fit into any crowd, with the chapter in which the player first meets each.</summary>
    // csharpier-ignore
    static readonly (int Kind, int Chapter)[] Elites =
    [
        (2003, 1), (2004, 1), (2012, 2), (2001, 3), (2002, 3), (2005, 4), (2013, 4), (2016, 5), (2017, 6), (2020, 6), (2021, 7),
    ];

    /// <summary>A factor on the monsters' health, for stages whose normal version is easier or harder than the others.</summary>
    // csharpier-ignore
    static readonly Dictionary<int, double> HealthFactors = new()
    {
        [1] = 1.6, [2] = 1.8, [3] = 2.9, [4] = 1.2, [5] = 1.85, [6] = .95, [8] = .55, [9] = .9, [10] = .95, [12] = .9, [13] = .9, [14] = .72,
        [16] = .58, [17] = .55, [18] = .78, [20] = 1.15, [21] = .65, [23] = .95, [24] = .72, [25] = .7, [26] = .85, [27] = .8, [28] = .9,
        [29] = .75, [30] = .85, [31] = .68, [32] = .46, [33] = .46, [34] = .42, [35] = .85, [37] = .62, [38] = .62, [39] = .66, [40] = .75,
    };

    /// <summary>A factor on how long monsters keep coming. Tougher monsters would make a long stage drag on.</summary>
    // csharpier-ignore
    static readonly Dictionary<int, double> LengthFactors = new()
    {
        [5] = 1.05, [7] = .85, [10] = .85, [14] = .8, [15] = .85, [16] = .8, [18] = .9, [20] = .9, [24] = .75, [25] = .85, [26] = .9,
        [29] = .85, [31] = .85, [32] = .65, [33] = .8, [35] = .9, [37] = .85, [38] = .95, [39] = .8,
    };

    /// <summary>A factor on the number of monsters, for stages in which the hero is often on his way and leaves the crowd behind.</summary>
    // csharpier-ignore
    static readonly Dictionary<int, double> CountFactors = new()
    {
        [2] = 1.3, [3] = 1.35, [7] = 1.2, [15] = 1.25, [16] = 1.4, [22] = 1.15, [31] = 1.15, [32] = 1.45, [34] = .9, [35] = 1.15,
        [38] = 1.45,
    };

    /// <summary>The factor on the health of a hard stage's waves. The first chapter of the hard line is played beside the normal line, with what that leaves over.</summary>
    static double HealthFactor(int number) => (number <= Curve.ChapterLength ? 1.3 : 2.8) * HealthFactors.GetValueOrDefault(number, 1);

    static void WriteHardLine(TableFile stages, TableFile waves, TableFile monsters)
    {
        waves.Remove(HardLine.WaveShift, HardLine.WaveShift + NormalLine);
        for (int number = 1; number <= Curve.Stages; number++)
        {
            int normal = NormalLine + number,
                hard = normal + HardLine.StageShift;
            var curve = Curve.OfHardStage(number);
            int[] own = Ints(stages[normal, "waveID"]);
            stages.Copy(normal, hard);
            stages.Set(
                hard,
                [
                    .. Health(curve),
                    .. Pay(curve, experience: .2),
                    .. Finds(curve),
                    ("collider", $"Prefabs/MapData/{hard}"),
                    ("waveID", string.Join(';', own.Select(wave => wave + HardLine.WaveShift))),
                    ("nextID", $"{hard + 1}"),
                    ("passType", $"{(int)PassType.HardPass}"),
                    ("moveSpeed", Num(Real(stages[normal, "moveSpeed"]) + (number == StaminaStage ? 0 : SpeedBonus))),
                    ("dropID", CommonDrop),
                    ("dropRate", Num(DropFactor)),
                ]
            );
            int boss = Array.Find(own, wave => Ints(waves[wave, "enemyID"]).Any(kind => monsters[kind, "type"] == BossType));
            foreach (int wave in own)
            {
                bool escorts = boss > 0 && wave != boss && waves[wave, "trigMode"] == waves[boss, "trigMode"];
                double pressure = wave == boss ? BossPressure[new Curve(number).Chapter - 1] : HealthFactor(number) * (escorts ? EscortShare : 1);
                waves.Copy(wave, wave + HardLine.WaveShift);
                Harden(waves, wave + HardLine.WaveShift, number, pressure, monsters, withElites: !escorts);
            }
        }
    }

    static void Harden(TableFile waves, int wave, int number, double pressure, TableFile monsters, bool withElites)
    {
        if (Ints(waves[wave, "trigMode"]) is [(int)Wave.TriggerType.TriggerByWaveEnd, var before])
            waves[wave, "trigMode"] = $"{(int)Wave.TriggerType.TriggerByWaveEnd};{before + HardLine.WaveShift}";
        int[] kinds = Ints(waves[wave, "enemyID"]),
            counts = Ints(waves[wave, "enemyNum"]);
        double toughness = Real(waves[wave, "HpParam"]) * pressure,
            length = LengthFactors.GetValueOrDefault(number, 1);
        waves.Set(wave, ("HpParam", Num(Math.Round(toughness, 2))), ("delayTime", Num(Math.Round(Real(waves[wave, "delayTime"]) * length))));
        List<(int Kind, int Count)> twin = [.. kinds.Zip(counts)];
        // A wave of only fast monsters is there for an objective that counts them.
        if (kinds.Length != counts.Length || !CommonMonsters.Any(home => kinds.Contains(home.Plain)) || Common(twin) < Crowd)
        {
            waves[wave, "dtTime"] = Num(Math.Round(Real(waves[wave, "dtTime"]) * length, 2));
            return;
        }

        // Bursts stay as they are, and continuous waves keep their pace.
        if (Real(waves[wave, "dtTime"]) > SlowestBurst)
            twin = twin.ConvertAll(group => IsCommon(group.Kind) ? group with { Count = (int)Math.Round(group.Count * length) } : group);
        var crowd = ReplaceMonsters(twin, wave, number, withElites);
        double Health(List<(int Kind, int Count)> groups) =>
            groups.Sum(group => group.Count * Real(monsters[group.Kind, "baseHp"]) * (IsCommon(group.Kind) ? 1 : .4));
        waves.Set(
            wave,
            ("enemyID", string.Join(';', crowd.Select(group => group.Kind))),
            ("enemyNum", string.Join(';', crowd.Select(group => group.Count))),
            ("dtTime", Num(Math.Round(Real(waves[wave, "dtTime"]) * twin.Sum(group => group.Count) / crowd.Sum(group => group.Count), 2))),
            ("HpParam", Num(Math.Round(toughness * Health(twin) / Health(crowd), 2)))
        );
    }

    // Elites and sleeping monsters aren't replaced, since an objective may need them. None join a boss, whose marks theirs would cover.
    static List<(int Kind, int Count)> ReplaceMonsters(List<(int Kind, int Count)> twin, int wave, int number, bool withElites)
    {
        // The new monsters come from chapters that the player has seen by then.
        int chapter = new Curve(number).Chapter,
            seen = Math.Min(Curve.OfHardStage(number).Chapter - 1, CommonMonsters.Length);
        var homes = CommonMonsters.Take(seen).Where((_, home) => home + 1 != chapter).ToArray();
        var guests = Elites.Where(guest => guest.Chapter <= seen && guest.Chapter != chapter).ToArray();
        var (locals, newcomers, temper) = (CommonMonsters[chapter - 1], homes[number % homes.Length], TemperOf(number));
        double size = Common(twin) * temper.Size * CountFactors.GetValueOrDefault(number, 1),
            plain = size * (1 - temper.Fast - temper.Tough);
        (int Kind, double Count)[] groups =
        [
            (locals.Plain, plain / 3),
            (newcomers.Plain, plain * 2 / 3),
            (newcomers.Fast, size * temper.Fast),
            (newcomers.Tough, size * temper.Tough),
            (guests[(number * 3 + wave % 100) % guests.Length].Kind, withElites ? size / temper.PerElite : 0),
            .. twin.Where(group => !IsCommon(group.Kind)).Select(group => (group.Kind, (double)group.Count)),
        ];
        return
        [
            .. groups
                .GroupBy(group => group.Kind, group => group.Count)
                .Select(kind => (Kind: kind.Key, Count: (int)Math.Round(kind.Sum())))
                .Where(group => group.Count > 0),
        ];
    }

    static CrowdMix TemperOf(int number) => number == StaminaStage ? Horde : CrowdMixes[(number - 1) % CrowdMixes.Length];

    static bool IsCommon(int kind) => CommonMonsters.Any(home => kind == home.Plain || kind == home.Fast || kind == home.Tough);

    static int Common(List<(int Kind, int Count)> groups) => groups.Where(group => IsCommon(group.Kind)).Sum(group => group.Count);

    static int[] Ints(string cell) => [.. cell.Split(';').Select(Int)];
}
