/*
 * Starts one coroutine for each sleeper, which waits its turn, plays the yawn, then shows the
 * "snore" child and keeps changing its size. Ending.Nap supplies the sleepers.
 */
using System.Collections;

namespace Vornic.Content;

/// <summary>Makes the sleepers yawn and lie down one after the other, from when its node is shown.</summary>
public sealed class Bedtime : Component
{
    public const string Yawn = "yawn",
        Snore = "snore";
    public const float YawnSeconds = 1.5f;
    const float First = 2.8f,
        Apart = .11f;

    public Node[] Sleepers = [];

    protected override void OnStart()
    {
        // The delays grow by .11 seconds: the first sleeper yawns after 2.8 seconds, the sixteenth
        // after 4.45.
        foreach (var (i, sleeper) in Sleepers.Index())
            StartCoroutine(LieDown(sleeper, First + i * Apart));
    }

    static IEnumerator LieDown(Node sleeper, float after)
    {
        yield return Wait.Seconds(after);
        sleeper.GetBelow<Animator>()!.Play(Yawn);
        yield return Wait.Seconds(YawnSeconds);
        var snore = sleeper.Find(Snore)!;
        snore.Active = true;
        for (float seconds = 0; ; seconds += Time.Delta)
        {
            // Grows from 0 to about 1.19 in 1.18 seconds; then the cosine is held and only the
            // sine still moves the size.
            snore.LocalScale = new(.7f - .7f * MathF.Cos(MathF.Min(seconds * 2, MathF.PI * .75f)) + .12f * MathF.Sin(seconds * 2.1f));
            yield return null;
        }
    }
}
