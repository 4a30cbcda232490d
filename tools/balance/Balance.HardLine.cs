using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

// The hard line: the normal one's stages, farther on the curve, where the dead of other chapters join every crowd.
public static partial class Balance
{
    /// <summary>A ring's wave of so many gets visitors, and of so many more an elite with them.</summary>
    const int Crowd = 20,
        GreatCrowd = 45;
    const double Quicker = .2;

    /// <summary>The fast and the tough common dead of each chapter.</summary>
    static readonly (int Fast, int Tough)[] Visitors =
    [
        (1002, 1003),
        (1002, 1005),
        (1032, 1033),
        (1042, 1043),
        (1052, 1053),
        (1062, 1063),
        (1072, 1073),
        (1082, 1083),
    ];

    /// <summary>The elites that fit into any crowd, with the chapter in which each is first met.</summary>
    // csharpier-ignore
    static readonly (int Kind, int Chapter)[] Guests =
    [
        (2003, 1), (2004, 1), (2012, 2), (2001, 3), (2002, 3), (2005, 4), (2013, 4), (2014, 5), (2016, 5), (2017, 6), (2020, 6), (2006, 7), (2021, 7),
    ];

    static void WriteHardLine(Sheet stages, Sheet waves)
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
                    .. Pay(curve, gold: .7, experience: .25),
                    .. Finds(curve),
                    ("collider", $"Prefabs/MapData/{hard}"),
                    ("waveID", string.Join(';', own.Select(wave => wave + HardLine.WaveShift))),
                    ("nextID", $"{hard + 1}"),
                    ("passType", $"{(int)PassType.HardPass}"),
                    ("moveSpeed", Num(Real(stages[normal, "moveSpeed"]) + Quicker)),
                    ("dropID", ""),
                    ("dropRate", ""),
                ]
            );
            foreach (int wave in own)
                Harden(waves, wave, curve, new Curve(number).Chapter);
        }
    }

    // Nobody is taken out of a wave: an objective may be waiting for him.
    static void Harden(Sheet waves, int wave, Curve curve, int chapter)
    {
        int hard = wave + HardLine.WaveShift;
        waves.Copy(wave, hard);
        if (Ints(waves[wave, "trigMode"]) is [(int)Wave.TriggerType.TriggerByWaveEnd, var before])
            waves[hard, "trigMode"] = $"{(int)Wave.TriggerType.TriggerByWaveEnd};{before + HardLine.WaveShift}";
        int[] kinds = Ints(waves[wave, "enemyID"]),
            counts = Ints(waves[wave, "enemyNum"]);
        int size = counts.Sum();
        if (size < Crowd || kinds.Length != counts.Length || !waves[wave, "nodeID"].Contains("RNode"))
            return;

        // They come from places that the player has seen by then.
        int seen = Math.Min(curve.Chapter - 1, Visitors.Length);
        var homes = Visitors.Take(seen).Where((_, home) => home + 1 != chapter).ToArray();
        var guests = Guests.Where(guest => guest.Chapter <= seen && guest.Chapter != chapter).ToArray();
        var (fast, tough) = homes[wave / 100 % homes.Length];
        var all = kinds
            .Zip(counts)
            .Concat([(fast, size / 8), (tough, size / 20), (guests[(wave / 100 * 3 + wave % 100) % guests.Length].Kind, size < GreatCrowd ? 0 : 1)])
            .GroupBy(group => group.Item1, group => group.Item2)
            .Where(kind => kind.Sum() > 0)
            .ToList();
        waves.Set(hard, ("enemyID", string.Join(';', all.Select(kind => kind.Key))), ("enemyNum", string.Join(';', all.Select(kind => kind.Sum()))));
    }

    static int[] Ints(string cell) => [.. cell.Split(';').Select(Int)];
}
