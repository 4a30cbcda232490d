namespace Vornic;

/// <summary>A piece of scenery that rolls by along its parent's z axis, and comes again from the far end.</summary>
public sealed class LoopRoll : Component
{
    /// <summary>The two ends of its way.</summary>
    public const float MinPos = -30,
        MaxPos = 50;

    /// <summary>It goes so far in so many seconds.</summary>
    public float SpeedDis = 20,
        SpeedTime = 1.6f;

    public void SetSpeedScale(float scale) => SpeedTime /= scale;

    protected override void OnUpdate()
    {
        float z = Node.LocalPosition.Z - SpeedDis / SpeedTime * BaseScene.GetDtTime();
        // It takes along what it has overshot, so that no gap opens between the pieces.
        Node.LocalPosition = new(0, 0, z <= MinPos ? z + (MaxPos - MinPos) : z);
    }
}
