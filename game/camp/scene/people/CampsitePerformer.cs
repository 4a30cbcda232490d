/*
 * Turns towards the first monster of a list that its owner supplies, and enables the gun only
 * while that list has an entry.
 */
using Vornic.Weapon;

namespace Vornic;

/// <summary>The guard at the camp's gate. He shoots the zombies in the order in which they came.</summary>
public sealed class CampsitePerformer : Component
{
    const float TurnRate = 15;

    Gun m_Gun = null!;
    List<Monster> m_AllMonster = [];

    protected override void OnCreate()
    {
        m_Gun = Node.GetBelow<Gun>()!;
        m_Gun.Init(null);
    }

    /// <summary>
    /// Keeps the caller's list itself, so later additions and removals show up in the next frame.
    /// </summary>
    public void Watch(List<Monster> monsters) => m_AllMonster = monsters;

    protected override void OnUpdate() => SetLockMonster(m_AllMonster.Count > 0 ? m_AllMonster[0] : null);

    void SetLockMonster(Monster? target)
    {
        m_Gun.Enabled = target != null;
        if (target == null)
            return;
        float now = Node.LocalAngles.Z,
            wanted = EZMath.SignedAngleBetween(target.Node.Position - Node.Position, Vector3.UnitY);
        // Takes the shorter turn: from 350 to 10 degrees, −340 + 180 wraps to 200, which gives
        // +20.
        float shortWay = Rotations.WrapDegrees(wanted - now + 180) - 180;
        // Capped at 1, or a frame longer than 1/15 s would turn him past the target.
        Node.LocalAngles = new(0, 0, now + shortWay * MathF.Min(1, BaseScene.GetDtTime() * TurnRate));
    }
}
