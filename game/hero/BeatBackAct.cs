namespace Vornic;

/// <summary>Knocks the hero back with a small hop, or pulls him to a place. Enabled only during that time.</summary>
public sealed class BeatBackAct : Component
{
    /// <summary>The fraction of the knock-back's time that the hop takes.</summary>
    const float HopPart = .4f;

    /// <summary>The hero's model, which the hop lifts.</summary>
    public Node m_HeorNode = null!;

    /// <summary>The speed at which the hop begins.</summary>
    public float m_V0;

    Player m_Player = null!;
    float m_Weight = 1,
        m_G,
        m_CurTime,
        m_LerpTime;
    float m_BackStartSpeed,
        m_BackEndSpeed,
        m_BackTime;
    bool m_InBeatBackState,
        m_InLertPoPos;
    Vector2 m_SpeedVec2;
    Vector3 m_LertLockPos;

    public bool Pulling => m_InLertPoPos;

    public void Init(Player player, float weight) => (m_Player, m_Weight, m_CurTime) = (player, weight, 0);

    public void OnHit_Pos(Node hitter)
    {
        var away = Node.Position - hitter.Position;
        if (away == default)
            away = hitter.Right;
        var way = new Vector2(away.X, away.Y);
        way = way.Length() > .00001f ? Vector2.Normalize(way) : default;
        OnHitedImp(way.X, way.Y, hitter);
    }

    public void OnHit_Vec(Node hitter) => OnHitedImp(hitter.Right.X, hitter.Right.Y, hitter);

    [Kept]
    public void OnHit_RealVec(Node hitter, Vector3 direction) => OnHitedImp(direction.X, direction.Y, hitter);

    /// <summary>Knocks the hero back, as strongly as the bullet or monster says. Nothing else knocks him back.</summary>
    public void OnHitedImp(float dirX, float dirY, Node hitter)
    {
        if (m_InLertPoPos || m_InBeatBackState)
            return;
        (m_BackStartSpeed, m_BackEndSpeed, m_BackTime) =
            hitter.Get<BaseBullet>() is { } bullet ? (bullet.BackStartSpeed, bullet.BackEndSpeed, bullet.BackTime)
            : hitter.Get<Monster>() is { } monster ? (monster.BackStartSpeed, monster.BackEndSpeed, monster.BackTime)
            : default;
        if (m_BackTime <= 0)
        {
            m_Player.EndBackAct();
            return;
        }
        m_CurTime = 0;
        m_SpeedVec2 = new(dirX, dirY);
        m_InBeatBackState = true;
        m_G = 2 * m_V0 / (HopPart * m_BackTime);
        m_Player.SetSpeed(default);
    }

    public void StartBackActToPos(Vector3 position, float time)
    {
        (m_LertLockPos, m_LerpTime, m_CurTime, m_InLertPoPos) = (position, time, 0, true);
        m_Player.SetSpeed(default);
    }

    /// <summary>Cancels the knock-back and puts the model back on the ground.</summary>
    public void Stop()
    {
        if (m_InBeatBackState || m_InLertPoPos)
            m_Player.SetSpeed(default);
        m_InBeatBackState = m_InLertPoPos = false;
        m_CurTime = 0;
        m_HeorNode.LocalPosition = default;
        Enabled = false;
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt <= 0)
        {
            if (m_InBeatBackState)
                m_Player.SetSpeed(default);
            return;
        }
        m_CurTime += dt;
        if (m_InBeatBackState && m_CurTime < m_BackTime)
            Slide(m_CurTime / m_BackTime);
        else if (m_InLertPoPos && m_CurTime < m_LerpTime)
            Node.Position = Vector3.Lerp(Node.Position, m_LertLockPos, m_CurTime / m_LerpTime);
        else
            m_Player.EndBackAct();
    }

    void Slide(float part)
    {
        m_Player.SetSpeed(m_SpeedVec2 * float.Lerp(m_BackStartSpeed, m_BackEndSpeed, part) / m_Weight);
        m_HeorNode.LocalPosition = new(0, 0, -MathF.Max(m_V0 * m_CurTime - .5f * m_G * m_CurTime * m_CurTime, 0));
    }
}
