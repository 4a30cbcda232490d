/*
 * Moves its node to the target's position while that lives; rotation and scale are left alone.
 */
namespace Vornic;

/// <summary>Copies the position of another node.</summary>
public sealed class LockRotation : Component
{
    public Node? m_LockTsf;

    public void SetLockTsf(Node? node) => m_LockTsf = node;

    protected override void OnUpdate()
    {
        if (m_LockTsf.IsAlive())
            Node.Position = m_LockTsf.Position;
    }
}
