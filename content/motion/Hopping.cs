namespace Vornic.Content;

/// <summary>A widget that falls into place with a bounce when it is shown, and then floats up and down.</summary>
public sealed class Hopping : Component
{
    const float FallSeconds = .55f;

    /// <summary>The height of the fall and of the floating, in canvas units.</summary>
    public float Fall = 70,
        Float = 5;

    Vector2 rest;
    float age,
        beat;

    protected override void OnCreate() => (rest, beat) = (Area.Offset, GameRandom.Cosmetic.Range(0, MathF.Tau));

    protected override void OnEnable() => (age, Node.LocalScale) = (0, Vector3.Zero);

    protected override void OnUpdate()
    {
        float fallen = MathF.Min(1, (age += Time.Delta) / FallSeconds);
        Node.LocalScale = new(Tween.ApplyEase(Ease.OutBack, MathF.Min(1, fallen * 2)));
        Area.Offset = rest + new Vector2(0, Fall * (1 - Tween.ApplyEase(Ease.OutBounce, fallen)) + Float * MathF.Sin(beat + age * 2.6f));
    }
}
