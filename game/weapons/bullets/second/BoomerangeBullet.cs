namespace Vornic;

/// <summary>
/// A boomerang: flies out for <see cref="BaseBullet.m_EffectTime"/> or until it hits a wall, and returns to the hero in the same time. It does damage both ways.
/// </summary>
public sealed class BoomerangeBullet : BaseBullet
{
    /// <summary>The square of the distance at which the hero catches the boomerang.</summary>
    const float Caught = .25f;

    Node? m_PlayerTsf;
    bool m_InBackState;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        m_InBackState = false;
        m_PlayerTsf = General.mg.CurScene.GetMainPlayer();
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt <= 0)
            return;
        m_CurTime += dt;
        if (m_InBackState)
            ComeBack();
        else if (m_CurTime < m_EffectTime)
            Node.Move(new(m_Speed * dt, 0, 0));
        else
            TurnBack();
    }

    void ComeBack()
    {
        if (m_CurTime >= m_EffectTime || !m_PlayerTsf.IsAlive() || Vector3.DistanceSquared(Node.Position, m_PlayerTsf.Position) <= Caught)
            Node.Destroy();
        else
            Node.Position = Vector3.Lerp(Node.Position, m_PlayerTsf.Position, m_CurTime / m_EffectTime);
    }

    void TurnBack()
    {
        if (!m_InBackState)
            (m_InBackState, m_CurTime) = (true, 0);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
        {
            monster.OnHit_Pos(GetDamage(monster), Node, false);
            OnHitted();
        }
        else if (other.Tag == GameConstVal.MapTag)
        {
            OnHitted();
            TurnBack();
        }
        else if (other.Tag == GameConstVal.ShieldTag)
        {
            other.Node.GetAbove<AIShieldEvent>()?.AddHittedEffect(Node.Position);
            TurnBack();
        }
    }

    void OnHitted()
    {
        PlayAudio();
        AddHittedEffect(null, false, true);
    }
}
