namespace Vornic;

/// <summary>A rubber ball that jumps from the first monster it hits to <see cref="BaseBullet.Param1"/> others.</summary>
public sealed class BounceBullet : FlyingBullet
{
    /// <summary>The template of the jumping ball.</summary>
    public Node BouncePopBullet = null!;

    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        AddHittedEffect(monster, false, false);
        var ball = BouncePopBullet.Copy(General.bulletLayer).Get<BouncePopBullet>()!;
        ball.SetBulletId(m_BulletId);
        ball.Init(monster.Node, m_Damage, (int)Param1);
        End();
    }
}

/// <summary>A ball that jumps from monster to monster. Monsters that it hasn't hit yet come first.</summary>
public sealed class BouncePopBullet : BaseBullet
{
    const float BodyHeight = .7f,
        HopHeight = .9f;

    public int BounceTimes = 1;
    public float BounceSpeed = 10,
        BounceRange = 4;

    /// <summary>The factor on the ball's damage after each hit.</summary>
    public float Damping = 1;

    static readonly List<Monster> near = [];

    static BouncePopBullet() => Host.Ended += near.Clear;

    readonly List<Monster> m_BouncedGo = [];
    Monster m_StartObj = null!,
        m_NextMonster = null!;
    Vector3 m_LockPos;
    float m_BounceTime = 1;
    int m_BounceTimes;

    public void Init(Node hitMonster, double damage, int bounceTimes)
    {
        m_StartObj = hitMonster.GetAbove<Monster>()!;
        m_BouncedGo.Add(m_StartObj);
        m_BounceTimes = bounceTimes > 0 ? bounceTimes : BounceTimes;
        m_Damage = Damping * damage;
        Node.Position = hitMonster.Position;
        InitBulletEffect(m_StartObj.m_BodyNode);
        FindNextLink();
    }

    void FindNextLink()
    {
        m_CurTime = 0;
        m_LockPos = m_StartObj.Node.Position;
        MonstersAround(m_LockPos, BounceRange, near);
        var fresh = FirstNewMonster();
        var next = fresh ?? FirstOtherMonster();
        if (m_BounceTimes-- <= 0 || next == null)
        {
            Vanish();
            return;
        }
        m_StartObj = m_NextMonster = next;
        if (fresh == null) // it jumps back to a monster, which takes as long as the last jump
            return;
        m_BouncedGo.Add(fresh);
        m_BounceTime = Vector3.Distance(fresh.Node.Position, m_LockPos) / BounceSpeed;
    }

    void Vanish()
    {
        ReleaseEffect();
        Node.Destroy();
    }

    Monster? FirstNewMonster()
    {
        foreach (var monster in near)
            if (!m_BouncedGo.Contains(monster))
                return monster;
        return null;
    }

    Monster? FirstOtherMonster()
    {
        foreach (var monster in m_BouncedGo)
            if (monster != m_StartObj && near.Contains(monster))
                return monster;
        return null;
    }

    protected override void OnUpdate()
    {
        if (!m_NextMonster.IsAlive())
            Vanish();
        else if (m_NextMonster.m_InDeath)
            FindNextLink();
        else
            Fly();
    }

    void Fly()
    {
        m_CurTime += BaseScene.GetDtTime();
        float t = m_CurTime < m_BounceTime ? m_CurTime / m_BounceTime : 1;
        Node.Position = Vector3.Lerp(m_LockPos, m_NextMonster.Node.Position, t);
        if (m_BulletEffect != null)
            m_BulletEffect.LocalPosition = new(0, 0, -BodyHeight - HopHeight * 4 * t * (1 - t));
        if (t < 1)
            return;
        PlayAudio();
        AddHittedEffect(m_NextMonster, false, false);
        // The hit pushes the monster in the direction of the jump.
        if (m_NextMonster.Node.Position != m_LockPos)
            Node.Right = (m_NextMonster.Node.Position - m_LockPos) with { Z = 0 };
        m_NextMonster.OnHit_Vec(GetDamage(m_NextMonster), Node, false);
        m_Damage *= Damping;
        FindNextLink();
    }
}
