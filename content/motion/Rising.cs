/*
 * Animates the separate Sign node from an age that restarts whenever this is enabled.
 */
namespace Vornic.Content;

/// <summary>A sign that pops up, rises and fades.</summary>
public sealed class Rising : Component
{
    public Node Sign = null!;
    public float Seconds = .8f;
    float age;

    protected override void OnEnable() => age = 0;

    protected override void OnUpdate()
    {
        age += Time.Delta;
        float t = MathF.Min(age / Seconds, 1);
        Sign.LocalScale = new(Tween.ApplyEase(Ease.OutBack, MathF.Min(age / .15f, 1)));
        Sign.LocalPosition = new(0, .2f + .5f * t, -2 - .7f * t);
        // Alpha stays 1 until t is 2/3, about .53 of .8 seconds, and then falls to 0.
        Sign.Get<SpriteView>()!.Alpha = MathF.Min(1, 3 * (1 - t));
    }
}
