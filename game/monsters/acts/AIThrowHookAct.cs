namespace Vornic;

/// <summary>Throws a hook and hauls in the hero if it catches him. Its clip carries the hook out and home.</summary>
public sealed class AIThrowHookAct : SkillAct
{
    enum Stage
    {
        Throwing,
        Holding,
        Reeling,
    }

    // Seconds from the beginning: it takes aim, the hook hangs at full reach, it is over.
    const float m_FaceTime = .7f,
        m_PauseStartTime = 1.3f,
        m_PauseEndTime = 1.8f,
        m_SkillTime = 3;

    /// <summary>Seconds between a catch and the haul, and by how many the hero is there before the hook.</summary>
    const float HoldSeconds = .5f,
        Lead = .35f;

    AIHookPosition m_HookPos = null!;
    Stage stage;
    float m_BackTime;
    bool m_HookPlayer;

    protected override void OnCreate() => m_HookPos = Node.GetBelow<AIHookPosition>(hidden: true)!;

    protected override void Begin()
    {
        stage = Stage.Throwing;
        SetClipDirection(1);
    }

    protected override void Act(float dt)
    {
        switch (stage)
        {
            case Stage.Throwing:
                if (m_CurTime < m_FaceTime)
                    m_Monster.Face(HeroPlace);
                SetClipDirection(m_CurTime is > m_PauseStartTime and < m_PauseEndTime ? 0 : 1);
                if (m_CurTime > m_SkillTime)
                    End();
                break;
            case Stage.Holding when m_CurTime > 0:
                stage = Stage.Reeling;
                SetClipDirection(-1);
                if (m_HookPlayer)
                    Haul();
                break;
            case Stage.Reeling when m_CurTime >= m_BackTime:
                End();
                break;
        }
    }

    /// <summary>The hook has struck the hero, or a wall.</summary>
    public void StartBackAct(bool hookPlayer)
    {
        if (!m_StartAct)
            return;
        if (stage != Stage.Throwing)
        {
            // On its way home from a wall it takes him along at once.
            if (hookPlayer && !m_HookPlayer)
                Haul();
            return;
        }
        if (hookPlayer && m_HookPos.CanUseSkill())
            m_Player.Get<Player>()!.LockMove(HoldSeconds);
        SetClipDirection(0);
        (stage, m_HookPlayer, m_BackTime, m_CurTime) = (Stage.Holding, hookPlayer, m_CurTime, -HoldSeconds);
    }

    // No wall stops a haul, so where he would be set down in one the hook comes home empty.
    void Haul()
    {
        if (m_HookPos.CanUseSkill())
            m_Player.Get<Player>()!.StartBackActToPos(m_HookPos.Node.Position, m_BackTime - Lead);
    }
}
