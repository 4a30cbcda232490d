namespace Vornic.Content;

/// <summary>Makes a node pop up when it is created, and then pulse a little.</summary>
public sealed class PopInAndPulse : Component
{
    float age;

    protected override void OnUpdate()
    {
        age += Time.Delta;
        Node.LocalScale = new(Tween.ApplyEase(Ease.OutBack, MathF.Min(age / .25f, 1)) * (1 + .03f * MathF.Sin(age * 5)));
    }
}
