using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

// The hard line: the normal one's stages, farther on the curve. The dead of another chapter have moved in, and each stage has a temper of its own.
public static partial class Balance
{
    /// <summary>A wave of so many common dead is a crowd, and is made anew.</summary>
    const int Crowd = 10;
    const string BossType = "3";
    const double Quicker = .25;

    /// <summary>The common dead leave fewer hearts and buffs, so that a fight which drags is lost.</summary>
    const string CommonDrop = "300101";
    const double Scarcer = .3;

    /// <summary>A boss's health against his twin's. He is hit alone, so he needs less than the crowds get.</summary>
    const double BossPressure = 2;

    /// <summary>What a stage's crowds are made of, against its twin's.</summary>
    /// <param name="Fast">A part of the crowd, as <paramref name="Tough"/> is.</param>
    /// <param name="PerElite">So many bring an elite along.</param>
    readonly record struct Temper(double Size, double Fast, double Tough, int PerElite);

    static readonly Temper Horde = new(1.7, .08, .06, 90),
        Chase = new(1.4, .3, .06, 80),
        Heavies = new(1.15, .08, .22, 70),
        Escort = new(1.3, .1, .1, 36);
    static readonly Temper[] Tempers = [Horde, Chase, Heavies, Escort];

    /// <summary>The common dead of each chapter.</summary>
    static readonly (int Plain, int Fast, int Tough)[] Natives =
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

    /// <summary>The elites that fit into any crowd, with the chapter in which each is first met.</summary>
    // csharpier-ignore
    static readonly (int Kind, int Chapter)[] Guests =
    [
        (2003, 1), (2004, 1), (2012, 2), (2001, 3), (2002, 3), (2005, 4), (2013, 4), (2014, 5), (2016, 5), (2017, 6), (2020, 6), (2006, 7), (2021, 7),
    ];

    /// <summary>The stages whose twin is gentler or fiercer than the rest.</summary>
    // csharpier-ignore
    static readonly Dictionary<int, double> Evened = new()
    {
        [1] = 1.7, [2] = 1.15, [3] = 1.32, [4] = 1.35, [5] = 1.65, [8] = .9, [10] = .85, [16] = .8, [17] = .72, [21] = .7, [23] = .85, [24] = .88,
        [26] = .9, [27] = .72, [30] = .85, [31] = .82, [32] = .7, [33] = .8, [34] = .8, [35] = .75, [37] = .85, [38] = .78, [40] = .9,
    };

    /// <summary>The health of a hard stage's waves against its twin's. The first chapter is fought on the way, with what the normal line has left over.</summary>
    static double Pressure(int number) => (number <= Curve.ChapterLength ? 1.3 : 3.2) * Evened.GetValueOrDefault(number, 1);

    static void WriteHardLine(Sheet stages, Sheet waves, Sheet monsters)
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
                    ("moveSpeed", Num(Real(stages[normal, "moveSpeed"]) + Quicker)),
                    ("dropID", CommonDrop),
                    ("dropRate", Num(Scarcer)),
                ]
            );
            foreach (int wave in own)
            {
                waves.Copy(wave, wave + HardLine.WaveShift);
                Harden(waves, wave + HardLine.WaveShift, number, monsters);
            }
        }
    }

    static void Harden(Sheet waves, int wave, int number, Sheet monsters)
    {
        if (Ints(waves[wave, "trigMode"]) is [(int)Wave.TriggerType.TriggerByWaveEnd, var before])
            waves[wave, "trigMode"] = $"{(int)Wave.TriggerType.TriggerByWaveEnd};{before + HardLine.WaveShift}";
        int[] kinds = Ints(waves[wave, "enemyID"]),
            counts = Ints(waves[wave, "enemyNum"]);
        bool hasBoss = kinds.Any(kind => monsters[kind, "type"] == BossType);
        double toughness = Real(waves[wave, "HpParam"]) * (hasBoss ? Math.Min(BossPressure, Pressure(number)) : Pressure(number));
        waves[wave, "HpParam"] = Num(Math.Round(toughness, 2));
        List<(int Kind, int Count)> twin = [.. kinds.Zip(counts)];
        // A wave of runners alone is there for an objective that counts them.
        if (kinds.Length != counts.Length || !Natives.Any(home => kinds.Contains(home.Plain)) || Common(twin) < Crowd)
            return;

        var crowd = Recast(twin, wave, number);
        double Health(List<(int Kind, int Count)> groups) =>
            groups.Sum(group => group.Count * Real(monsters[group.Kind, "baseHp"]) * (IsCommon(group.Kind) ? 1 : .4));
        waves.Set(
            wave,
            ("enemyID", string.Join(';', crowd.Select(group => group.Kind))),
            ("enemyNum", string.Join(';', crowd.Select(group => group.Count))),
            ("dtTime", Num(Math.Round(Real(waves[wave, "dtTime"]) * counts.Sum() / crowd.Sum(group => group.Count), 2))),
            ("HpParam", Num(Math.Round(toughness * Health(twin) / Health(crowd), 2)))
        );
    }

    // Elites and sleepers stay as they are: an objective may be waiting for them.
    static List<(int Kind, int Count)> Recast(List<(int Kind, int Count)> twin, int wave, int number)
    {
        // The newcomers are from places that the player has seen by then.
        int chapter = new Curve(number).Chapter,
            seen = Math.Min(Curve.OfHardStage(number).Chapter - 1, Natives.Length);
        var homes = Natives.Take(seen).Where((_, home) => home + 1 != chapter).ToArray();
        var guests = Guests.Where(guest => guest.Chapter <= seen && guest.Chapter != chapter).ToArray();
        var (locals, newcomers, temper) = (Natives[chapter - 1], homes[number % homes.Length], Tempers[(number - 1) % Tempers.Length]);
        double size = Common(twin) * temper.Size,
            plain = size * (1 - temper.Fast - temper.Tough);
        (int Kind, double Count)[] groups =
        [
            (locals.Plain, plain / 3),
            (newcomers.Plain, plain * 2 / 3),
            (newcomers.Fast, size * temper.Fast),
            (newcomers.Tough, size * temper.Tough),
            (guests[(number * 3 + wave % 100) % guests.Length].Kind, size / temper.PerElite),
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

    static bool IsCommon(int kind) => Natives.Any(home => kind == home.Plain || kind == home.Fast || kind == home.Tough);

    static int Common(List<(int Kind, int Count)> groups) => groups.Where(group => IsCommon(group.Kind)).Sum(group => group.Count);

    static int[] Ints(string cell) => [.. cell.Split(';').Select(Int)];
}
