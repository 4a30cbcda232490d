namespace Vornic.Content;

/// <summary>A widget that pops up each time it is shown, stays for a moment and fades.</summary>
public sealed class PopUpAndFade : Component
{
    public float Seconds = 3;

    WidgetGroup group = null!;
    float age;

    protected override void OnCreate() => group = Node.Add<WidgetGroup>();

    protected override void OnEnable() => age = 0;

    protected override void OnUpdate()
    {
        age += Time.Delta;
        Node.LocalScale = new(Tween.ApplyEase(Ease.OutBack, MathF.Min(1, age / .3f)));
        group.Alpha = Math.Clamp((Seconds - age) * 2, 0, 1);
    }
}
