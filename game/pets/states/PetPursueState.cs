namespace Vornic;

/// <summary>The pet follows the hero and regularly looks for a target.</summary>
public sealed class PetPursueState : PetBaseState
{
    /// <summary>The distance from the hero at which a pet has caught up with him.</summary>
    public const float FollowDistance = 3;

    public float PursueSpeed = 6;

    /// <summary>Seconds between two searches for a target.</summary>
    public float AtkCheckTime = .5f;

    /// <summary>Whether the time between two searches only runs while the pet stands beside the hero.</summary>
    public bool LooksOnlyAtRest;

    /// <summary>Seconds between two changes of animation. 0 for pets without a running animation.</summary>
    public float m_StateDtTime;

    Action<bool> m_PursureCallBack = null!;
    bool m_ReachPlace;
    float sinceClip;

    public override void Init(Node playerGo, BasePet pet)
    {
        base.Init(playerGo, pet);
        m_PursureCallBack = PursueCallBack;
    }

    public override void StartState()
    {
        (m_ReachPlace, m_CurTime) = (false, 0);
        m_Pet.m_AutoPath.SetAutoPathEnable(true, FollowDistance, PursueSpeed, m_PlayerGo, m_PursureCallBack);
    }

    public override void EndState() => m_Pet.m_AutoPath.Stop();

    void PursueCallBack(bool reached)
    {
        m_ReachPlace = reached;
        if (!LooksOnlyAtRest)
            sinceClip = 0;
    }

    public override void Update(float dt)
    {
        if (dt <= 0)
            return;
        if (!LooksOnlyAtRest)
            m_CurTime += dt;
        if (m_CurTime >= AtkCheckTime)
        {
            m_CurTime -= AtkCheckTime;
            if (m_Pet.CheckLockMonsterState())
            {
                m_Pet.ChangeToLockMonsterState();
                return;
            }
        }
        if (LooksOnlyAtRest && m_ReachPlace)
            m_CurTime += dt;
        if (m_StateDtTime <= 0 || (sinceClip += dt) < m_StateDtTime)
            return;
        sinceClip = 0;
        m_Pet.PlayAnim(m_ReachPlace ? GameConstVal.Idle : GameConstVal.Run);
    }
}
