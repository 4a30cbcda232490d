namespace Vornic.Content;

/// <summary>Makes the thumb stick almost transparent while nobody touches it.</summary>
public sealed class ShyStick : Component
{
    const float Idle = .3f;
    Joystick stick = null!;
    WidgetGroup group = null!;

    protected override void OnCreate() => (stick, group) = (Get<Joystick>()!, Node.Add<WidgetGroup>(g => g.Alpha = Idle));

    protected override void OnUpdate() => group.Alpha += ((stick.FingerCount > 0 ? 1 : Idle) - group.Alpha) * MathF.Min(1, Time.Delta * 14);
}
