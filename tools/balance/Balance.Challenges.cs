namespace Vornic.Tools;

// The rounds of the first two challenges are as strong on the last day as on the first. So crowds come beside them that no round waits for,
// each when the one before has fallen and many times as tough: every player soon meets his match, and has it at his heels to the end.
public static partial class Balance
{
    /// <summary>Their places on the curve. The last challenge grows with the player by itself.</summary>
    static readonly (int Stage, int Place)[] Challenges = [(600001, 16), (600002, 16)];

    /// <summary>Lines of crowds take turns, so that one is at full strength while another dwindles.</summary>
    const int Lines = 3,
        Rungs = 18;
    const double RungFactor = 2;

    static void WriteChallenges(Sheet stages, Sheet waves)
    {
        foreach (var (stage, place) in Challenges)
        {
            int first = stage / 1000 * 1000 + stage % 10 * 100 + 1;
            int[] rounds = [.. Ints(stages[stage, "waveID"]).Where(wave => wave < first)];
            waves.Remove(first - 1, first + 99);
            for (int rung = 0; rung < Rungs; rung++)
            {
                var dead = Natives[rung * Natives.Length / Rungs];
                waves.Copy(rounds[0], first + rung);
                waves.Set(
                    first + rung,
                    ("trigMode", rung < Lines ? waves[rounds[0], "trigMode"] : $"{(int)Wave.TriggerType.TriggerByWaveEnd};{first + rung - Lines}"),
                    ("enemyID", $"{dead.Plain}"),
                    ("enemyNum", "16"),
                    ("dtTime", "0.1"),
                    ("NumTime", "2"),
                    ("SpeedParam", "0"),
                    ("HpParam", Factor(Math.Pow(RungFactor, rung)))
                );
            }
            stages.Set(stage, [.. Health(new(place)), ("waveID", string.Join(';', [.. rounds, .. Enumerable.Range(first, Rungs)]))]);
        }
    }
}
