/*
 * Decides in every frame whether the lesson is shown, and if so leads the stick's knob and the
 * hand in a circle. Once done is set, it stays so until the component is enabled again.
 */
namespace Vornic.Content;

/// <summary>Explains steering to a player who has never won a stage: a text and a moving stick, until he has run.</summary>
public sealed class FirstSteps : Component
{
    const float Pace = 2.6f,
        Swing = .8f;
    public Node Stick = null!,
        Hand = null!,
        Lesson = null!;
    bool done;

    /// <summary>
    /// The second test leaves out a player who repeats the first stage after getting further.
    /// </summary>
    static bool IsNewcomer =>
        General.mg.CurScene.GetPassData()?.id == TemplateHelper.m_MinNormalId && General.mg.gSystemMgr.m_PassMgr.GetCurPassId() == TemplateHelper.m_MinNormalId;

    protected override void OnEnable() => done = false;

    protected override void OnUpdate()
    {
        var stick = Stick.Get<Joystick>()!;
        // Without a hero the comparison with null is false, so the lesson goes on.
        done |= stick.FingerCount > 0 || General.mg.CurScene.GetMainPlayerComp()?.Get<Body>()!.Velocity.Length() > 1;
        Lesson.Active = Hand.Active = !done && BaseScene.TimeScale > 0 && IsNewcomer;
        if (!Hand.Active)
            return;
        // ShyStick fades a stick that no finger touches, which would hide the demonstration.
        Stick.Get<WidgetGroup>()!.Alpha = 1;
        var (sin, cos) = MathF.SinCos((float)Time.Total * Pace);
        stick.Knob!.Area!.Offset = new Vector2(cos, sin) * stick.KnobReach * Swing;
        Hand.Position = stick.Knob.Position;
    }
}
