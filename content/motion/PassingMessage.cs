namespace Vornic.Content;

/// <summary>Slides in, stays for a while of the fight's time and goes. While the fight stands still it makes room.</summary>
public sealed class PassingMessage : Component
{
    const float Coming = .18f,
        Going = .35f;
    public float Seconds = 3.4f;
    Group group = null!;
    float age,
        room = 1;

    // Born after this frame's updates, it is drawn once before its first.
    protected override void OnCreate() => group = Node.Add<Group>(g => g.Alpha = 0);

    protected override void OnUpdate()
    {
        float here = Tween.Curve(Ease.OutBack, MathF.Min(1, age / Coming));
        Node.LocalScale = new(.85f + .15f * here);
        room = Math.Clamp(room + Time.Delta / Coming * (BaseScene.TimeScale > 0 ? 1 : -1), 0, 1);
        group.Alpha = Math.Clamp(MathF.Min(age / Coming, (Seconds - age) / Going), 0, room);
        if ((age += BaseScene.GetDtTime()) >= Seconds)
            Node.Destroy();
    }
}
