namespace Vornic.Content;

/// <summary>A message that slides in, stays for some seconds of the fight, and disappears. It is hidden during a pause.</summary>
public sealed class PassingMessage : Component
{
    const float Coming = .18f,
        Going = .35f;
    public float Seconds = 3.4f;
    WidgetGroup group = null!;
    float age,
        room = 1;

    // Invisible at first: created after this frame's updates, it is drawn once before its own first update.
    protected override void OnCreate() => group = Node.Add<WidgetGroup>(g => g.Alpha = 0);

    protected override void OnUpdate()
    {
        float here = Tween.ApplyEase(Ease.OutBack, MathF.Min(1, age / Coming));
        Node.LocalScale = new(.85f + .15f * here);
        room = Math.Clamp(room + Time.Delta / Coming * (BaseScene.TimeScale > 0 ? 1 : -1), 0, 1);
        group.Alpha = Math.Clamp(MathF.Min(age / Coming, (Seconds - age) / Going), 0, room);
        if ((age += BaseScene.GetDtTime()) >= Seconds)
            Node.Destroy();
    }
}
