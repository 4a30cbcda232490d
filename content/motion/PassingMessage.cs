namespace Vornic.Content;

/// <summary>
/// A message that slides in, stays for some seconds of the fight, and disappears. A pause hides it. It leaves early when it is outdated, and at the
/// fight's end.
/// </summary>
public sealed class PassingMessage : Component
{
    const float Coming = .18f,
        Going = .35f,
        LastWords = .3f;
    public float Seconds = 3.4f;
    WidgetGroup group = null!;
    float height,
        age,
        room = 1;
    bool wasOver;

    // Invisible at first: created after this frame's updates, it is drawn once before its own first update.
    protected override void OnCreate() => (group, height) = (Node.Add<WidgetGroup>(g => g.Alpha = 0), Area.Size.Y);

    protected override void OnUpdate()
    {
        // After the fight's end nobody needs an order or a hint any more. What was said in the last moment speaks of the end, and stays.
        bool isOver = General.mg.CurScene is FightScene { Ended: true };
        if (isOver && !wasOver && age > LastWords || Get<FightPlotUI_FightPlotUIItem>() is { IsOutdated: true })
            age = MathF.Max(age, Seconds - Going);
        wasOver = isOver;

        float here = Tween.ApplyEase(Ease.OutBack, MathF.Min(1, age / Coming));
        Node.LocalScale = new(.85f + .15f * here);
        room = Math.Clamp(room + Time.Delta / Coming * (BaseScene.TimeScale > 0 ? 1 : -1), 0, 1);
        group.Alpha = Math.Clamp(MathF.Min(age / Coming, (Seconds - age) / Going), 0, room);
        // It gives up its place little by little, so that the next line glides there instead of jumping while it is read.
        Area.Size = Area.Size with
        {
            Y = height * Math.Clamp((Seconds - age) / Going, 0, 1),
        };
        if ((age += BaseScene.GetDtTime()) >= Seconds || age >= Seconds - Going && room == 0)
            Node.Destroy();
    }
}
