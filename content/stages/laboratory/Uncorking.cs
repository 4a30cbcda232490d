using System.Collections;

namespace Vornic.Content;

/// <summary>Shakes the chimney's lid from when its node is shown. The lid flies off when the camera has arrived.</summary>
public sealed class Uncorking : Component
{
    const float Rattles = 1.7f,
        Flies = 1.6f;

    public Node Lid = null!;

    /// <summary>The steam is hidden until the lid flies off.</summary>
    public Node Steam = null!;

    protected override void OnStart() => StartCoroutine(BlowOff());

    IEnumerator BlowOff()
    {
        var from = Lid.LocalPosition;
        for (float t = 0; t < 1; t += Time.Delta / Rattles)
        {
            Lid.LocalAngles = new(0, 16 * t * MathF.Sin(t * 60), 0);
            yield return null;
        }
        Steam.Active = true;
        for (float t = 0; t < 1; t += Time.Delta / Flies)
        {
            (Lid.LocalPosition, Lid.LocalAngles) = (from + new Vector3(-9 * t, -4 * t, -9 * t * (1 - t)), new(0, 900 * t, 0));
            yield return null;
        }
        Lid.Active = false;
    }
}
