namespace Vornic;

/// <summary>A part of the scenery that moves past a vehicle along its parent's z axis, and starts again at the far end.</summary>
public sealed class LoopRoll : Component
{
    /// <summary>The two ends of the way on which the scenery moves.</summary>
    public const float MinPos = -30,
        MaxPos = 50;

    /// <summary>The distance that the scenery covers in <see cref="SpeedTime"/> seconds.</summary>
    public float SpeedDis = 20,
        SpeedTime = 1.6f;

    public void SetSpeedScale(float scale) => SpeedTime /= scale;

    protected override void OnUpdate()
    {
        float z = Node.LocalPosition.Z - SpeedDis / SpeedTime * BaseScene.GetDtTime();
        // Keep the distance by which the end was passed, so that no gap opens between the parts.
        Node.LocalPosition = new(0, 0, z <= MinPos ? z + (MaxPos - MinPos) : z);
    }
}
