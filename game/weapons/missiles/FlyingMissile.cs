/*
 * Moves the missile by m_Speed * dt along x each update until m_CurTime reaches m_LiveTime, then
 * calls OnSpent, which subclasses can extend.
 */
namespace Vornic;

/// <summary>A monster's bullet that flies straight until its time is over.</summary>
public abstract class FlyingMissile : MonsterMissile
{
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        InitImp();
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
    }

    protected override void OnUpdate()
    {
        // After Disarm the missile neither moves nor ages here, so OnSpent is not reached.
        if (m_IsInDelayDestroy)
            return;
        float dt = BaseScene.GetDtTime();
        m_CurTime += dt;
        if (m_CurTime < m_LiveTime)
            Node.Move(new(m_Speed * dt, 0, 0));
        else
            OnSpent();
    }

    protected virtual void OnSpent() => Node.Destroy();
}
