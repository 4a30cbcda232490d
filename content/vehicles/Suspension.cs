namespace Vornic.Content;

/// <summary>Turns a vehicle's wheels while it drives, and makes it lean in curves.</summary>
public sealed class Suspension : Component
{
    /// <summary>The animator's parameter for the speed of the clip.</summary>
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
