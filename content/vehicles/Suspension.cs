namespace Vornic.Content;

/// <summary>On a vehicle's model: its wheels turn as it drives, and it leans out of each bend.</summary>
public sealed class Suspension : Component
{
    /// <summary>The number by which its clip runs.</summary>
    public const string Pace = "Pace";
    const float LeanPerTurn = .035f,
        MostLean = 9,
        Rate = 9;

    float heading,
        lean;

    protected override void OnStart() => heading = Node.Parent!.Angles.Z;

    protected override void OnLateUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt <= 0 || Node.GetAbove<BaseCarrie>() is not { } vehicle)
            return;
        bool drives = !General.mg.CurScene.IsNormalHandlePass() || vehicle.Get<Body>()!.Velocity != default;
        Get<Animator>()!.SetParameter(Pace, drives ? 1 : 0);
        float now = Node.Parent!.Angles.Z,
            turn = MathF.IEEERemainder(now - heading, 360) / dt;
        (heading, lean) = (now, float.Lerp(lean, Math.Clamp(turn * LeanPerTurn, -MostLean, MostLean), dt * Rate));
        Node.Parent.LocalAngles = new(0, -lean, 0);
    }
}
