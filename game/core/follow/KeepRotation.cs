namespace Vornic;

/// <summary>Keeps its first rotation, whatever its parent does.</summary>
public sealed class KeepRotation : Component
{
    Quaternion m_Rotation;

    protected override void OnCreate() => m_Rotation = Node.Rotation;

    protected override void OnLateUpdate() => Node.Rotation = m_Rotation;
}
