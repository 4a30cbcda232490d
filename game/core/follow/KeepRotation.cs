namespace Vornic;

/// <summary>Keeps its node's first rotation, whatever the parent does.</summary>
public sealed class KeepRotation : Component
{
    Quaternion m_Rotation;

    protected override void OnCreate() => m_Rotation = Node.Rotation;

    protected override void OnLateUpdate() => Node.Rotation = m_Rotation;
}
