namespace Vornic.Tools;

// The rounds of the first two challenges have the same strength on every day. So extra crowds come beside them, each when the one before
// is dead, larger and much tougher. Every player soon reaches a crowd that is too strong, and is chased by it until the end.
public static partial class Balance
{
    /// <summary>The daily challenges, each with the place on the curve for which it is made. The last one takes its strength from the player.</summary>
    static readonly (int Stage, int Place)[] Challenges = [(600001, 15), (600002, 14)];

    /// <summary>The number of lines of crowds. They alternate, so that one is at full strength while another has nearly gone.</summary>
    const int Lines = 3,
        Crowds = 17,
        Turns = Crowds / Lines;
    const double CrowdGrowth = 2;
    internal const int Chairman = 600003;
    const int Escorts = 21;
    const string Lifts = "A1;A2;A3;A4";

    /// <summary>Monsters that throw, against players who stand still.</summary>
    static readonly int[] Throwers = [2003, 2016];

    static void WriteChallenges(TableFile stages, TableFile waves)
    {
        foreach (var (stage, place) in Challenges)
        {
            int first = FirstCrowd(stage);
            int[] rounds = [.. Ints(stages[stage, "waveID"]).Where(wave => wave < first)];
            waves.Remove(first - 1, first + 99);
            for (int rung = 0; rung < Crowds; rung++)
            {
                var dead = CommonMonsters[rung * CommonMonsters.Length / Crowds];
                waves.Copy(rounds[0], first + rung);
                waves.Set(
                    first + rung,
                    ("trigMode", Turn(waves, rounds[0], first, rung)),
                    ("enemyID", $"{dead.Plain}"),
                    ("enemyNum", $"{8 + 2 * rung}"),
                    ("dtTime", "0.25"),
                    ("NumTime", "2"),
                    ("SpeedParam", "0.1"),
                    ("HpParam", Factor(2 * Math.Pow(CrowdGrowth, rung)))
                );
            }
            // The throwers come after every three crowds, and no crowd waits for them.
            for (int turn = 0; turn < Turns; turn++)
            {
                int rung = Lines * turn + Lines - 1;
                waves.Copy(first + rung, first + Crowds + turn);
                waves.Set(
                    first + Crowds + turn,
                    ("trigMode", $"{(int)Wave.TriggerType.TriggerByWaveEnd};{first + rung}"),
                    ("enemyID", $"{Throwers[turn % Throwers.Length]}"),
                    ("enemyNum", "2")
                );
            }
            stages.Set(stage, [.. Health(new(place)), ("waveID", string.Join(';', [.. rounds, .. Enumerable.Range(first, Crowds + Turns)]))]);
        }
        WriteEscort(stages, waves);
    }

    // The boss of the last challenge keeps his wounds, so a last try is short. His escort is there from the first second, and lasts for the two minutes of a try.
    static void WriteEscort(TableFile stages, TableFile waves)
    {
        int first = FirstCrowd(Chairman);
        int[] own = [.. Ints(stages[Chairman, "waveID"]).Where(wave => wave < first)];
        int entrance = own[0];
        waves.Remove(first - 1, first + 99);
        for (int crowd = 0; crowd < Escorts; crowd++)
        {
            var dead = CommonMonsters[(crowd + 1) % CommonMonsters.Length];
            waves.Copy(entrance, first + crowd);
            waves.Set(
                first + crowd,
                ("trigMode", Turn(waves, entrance, first, crowd)),
                ("nodeID", Lifts),
                ("enemyID", $"{dead.Plain};{dead.Fast};{dead.Tough};{Throwers[crowd % Throwers.Length]}"),
                ("enemyNum", "34;5;3;1"),
                ("dtTime", "0.15"),
                ("NumTime", "2"),
                ("delayTime", "0"),
                ("warning", "0"),
                ("SpeedParam", "0.1"),
                ("HpParam", "1.1")
            );
        }
        stages[Chairman, "waveID"] = string.Join(';', [.. own, .. Enumerable.Range(first, Escorts)]);
    }

    static int FirstCrowd(int stage) => stage / 1000 * 1000 + stage % 10 * 100 + 1;

    /// <summary>When a crowd comes: the first of each line with the first wave, every other one when the crowd before it in its line is dead.</summary>
    static string Turn(TableFile waves, int opening, int first, int crowd) =>
        crowd < Lines ? waves[opening, "trigMode"] : $"{(int)Wave.TriggerType.TriggerByWaveEnd};{first + crowd - Lines}";
}
