namespace Vornic;

/// <summary>Throws a hook and pulls the hero in if it hits him. The animation moves the hook out and, played backward, back again.</summary>
public sealed class AIThrowHookAct : SkillAct
{
    enum Stage
    {
        Throwing,
        Holding,
        Reeling,
    }

    // Seconds from the beginning of the skill: until when the monster aims, between which times the hook stays fully extended, and the end.
    const float m_FaceTime = .7f,
        m_PauseStartTime = 1.3f,
        m_PauseEndTime = 1.8f,
        m_SkillTime = 3;

    /// <summary>Seconds between a hit and the pull, and how much earlier than the hook the hero arrives.</summary>
    const float HoldSeconds = .5f,
        HeroArrivesEarlier = .35f;

    /// <summary>Who has run this far from where the hook caught him is no longer on it. He can while the monster is frozen or stunned.</summary>
    const float LooseDistance = 1;

    public override float Seconds =>
        stage switch
        {
            Stage.Throwing => m_CurTime,
            _ when returned => m_SkillTime - m_BackTime + MathF.Max(m_CurTime, 0),
            Stage.Holding => m_BackTime,
            _ => m_BackTime - Math.Clamp(m_BackTime - m_PauseStartTime, 0, m_PauseEndTime - m_PauseStartTime) - m_CurTime,
        };

    AIHookPosition m_HookPos = null!;
    Stage stage;
    float m_BackTime;
    bool m_HookPlayer;
    Vector3 caughtAt;

    /// <summary>Whether the hook was already on its way back when it hit something. Played backward, the animation would throw it out once more.</summary>
    bool returned;

    protected override void OnCreate() => m_HookPos = Node.GetBelow<AIHookPosition>(includeInactive: true)!;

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
                SetClipDirection(returned ? 1 : -1);
                if (m_HookPlayer && Vector3.Distance(HeroPlace, caughtAt) < LooseDistance)
                    PullHero();
                break;
            case Stage.Reeling when m_CurTime >= m_BackTime:
                End();
                break;
        }
    }

    /// <summary>Called when the hook has hit the hero (true) or a wall (false).</summary>
    public void StartBackAct(bool hookPlayer)
    {
        if (!m_StartAct)
            return;
        if (stage != Stage.Throwing)
        {
            // A hook that returns from a wall and touches the hero pulls him in at once.
            if (hookPlayer && !m_HookPlayer)
                PullHero();
            return;
        }
        if (hookPlayer && m_HookPos.CanUseSkill())
            m_Player.Get<Player>()!.LockMove(HoldSeconds);
        SetClipDirection(0);
        caughtAt = HeroPlace;
        returned = m_CurTime > m_PauseEndTime;
        (stage, m_HookPlayer, m_BackTime, m_CurTime) = (Stage.Holding, hookPlayer, returned ? m_SkillTime - m_CurTime : m_CurTime, -HoldSeconds);
    }

    // Pulls the hero in. He passes through walls on the way, so he isn't pulled if he would end up inside one.
    void PullHero()
    {
        if (m_HookPos.CanUseSkill())
            m_Player.Get<Player>()!.StartBackActToPos(m_HookPos.Node.Position, m_BackTime - m_CurTime - HeroArrivesEarlier);
    }
}
