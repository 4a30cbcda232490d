namespace Vornic;

/// <summary>The collider of a monster's arm. It uses the time of the monster's act, which stops while the monster is frozen.</summary>
public abstract class ArmBullet : MonsterMissile
{
    protected Action? m_TriggerMapAct;
    AiBase m_AiBase = null!;

    public void SetAiBase(AiBase act) => m_AiBase = act;

    /// <summary>Sets what pulls the arm back when it hits a wall.</summary>
    public void SetCollisionMapAct(Action pullBack) => m_TriggerMapAct = pullBack;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange) =>
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);

    protected abstract void Move(float way);

    protected abstract void Push(Player hero);

    protected override void OnUpdate()
    {
        if (m_IsInDelayDestroy)
            return;
        float dt = m_AiBase.GetDtTime();
        m_CurTime += dt;
        if (m_CurTime >= m_LiveTime)
            Node.Destroy();
        else
            Move(m_Speed * dt);
    }

    protected override void OnHero(Player hero, Node body)
    {
        if (!hero.OnHitted(1))
            return;
        Push(hero);
        Disarm();
        PlayEnd(body.Position);
    }
}

/// <summary>A hand that moves straight forward until it hits a wall.</summary>
public class StretchHandBullet : ArmBullet
{
    protected override void Move(float way) => Node.Position += Node.Right * way;

    protected override void Push(Player hero) => hero.StartBackActOnPos(Node);

    protected override void OnWall()
    {
        PlayAudio();
        m_TriggerMapAct?.Invoke();
        Node.Destroy();
    }
}

public sealed class StretchHand4001Bullet : StretchHandBullet;

/// <summary>An arm that swings clockwise and isn't stopped by walls. Its speed is in degrees per second.</summary>
public sealed class SwingHandBullet : ArmBullet
{
    protected override void Move(float way) => Node.LocalAngles -= new Vector3(0, 0, way);

    protected override void Push(Player hero) => hero.OnHit_RealVec(Node, -Node.Up);
}
