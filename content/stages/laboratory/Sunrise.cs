/*
 * Blends the Sun found below the enclosing PathInit from its present values to those of
 * Laboratory.FirstMorning, one step per frame in a coroutine.
 */
using System.Collections;

namespace Vornic.Content;

/// <summary>Changes the map's light to that of the morning, from when its node is shown.</summary>
public sealed class Sunrise : Component
{
    const float Seconds = 4;

    protected override void OnStart() => StartCoroutine(Rise(Node.GetAbove<PathInit>()!.Node.GetBelow<Sun>()!));

    static IEnumerator Rise(Sun sun)
    {
        var day = Laboratory.FirstMorning;
        var (color, strength, sky, haze) = (sun.Color, sun.Strength, sun.SkyColor, sun.FogColor);
        for (float part = 0; part < 1; )
        {
            // A frame of .1 s adds .025. The cap makes the last step exactly 1, so the morning
            // values are reached and never overshot.
            part = MathF.Min(1, part + Time.Delta / Seconds);
            (sun.Color, sun.SkyColor, sun.FogColor) = (Brush.Mix(color, day.Sun, part), Brush.Mix(sky, day.Sky, part), Brush.Mix(haze, day.Haze, part));
            sun.Strength = float.Lerp(strength, day.Strength, part);
            yield return null;
        }
    }
}
