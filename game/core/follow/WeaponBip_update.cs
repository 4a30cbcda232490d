namespace Vornic;

/// <summary>Keeps a gun's model in the hand, and limits its rotation so that it never turns upside down.</summary>
public sealed class WeaponBip_update : Component
{
    const float WidestYaw = 98;

    public Node weaponBip_Trans = null!;

    protected override void OnStart() => Node.LocalScale = weaponBip_Trans.LocalScale;

    protected override void OnUpdate()
    {
        var angles = weaponBip_Trans.LocalAngles;
        float yaw = angles.Y > 180 ? angles.Y - 360 : angles.Y;
        Node.Position = weaponBip_Trans.Position;
        Node.LocalAngles = MathF.Abs(yaw) > WidestYaw ? angles with { Y = -90 } : angles;
    }
}
