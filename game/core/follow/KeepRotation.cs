namespace Vornic;

/// <summary>Keeps the turn it was made with, whatever carries it.</summary>
public sealed class KeepRotation : Component
{
    Quaternion m_Rotation;

    protected override void OnCreate() => m_Rotation = Node.Rotation;

    protected override void OnLateUpdate() => Node.Rotation = m_Rotation;
}
