namespace Vornic;

/// <summary>The robot follows its target while it strikes. After a kill it starts the same skill again.</summary>
public abstract class Robot001SkillAct : PetStrikeAct
{
    /// <summary>The robot's smallest and largest distance to its target.</summary>
    public float MinOffset = .05f,
        MaxOffset = .15f;

    /// <summary>The robot's speed, as a multiple of its target's.</summary>
    public float FollowMonsterSpeedParam = 1;

    public override void SetLockMonster(Monster monster)
    {
        base.SetLockMonster(monster);
        float touching = m_Pet.Touching(monster);
        (m_LockTools.MinRadio, m_LockTools.MaxRadio) = (touching + MinOffset, touching + MaxOffset);
        m_LockTools.SetFollowState(true);
        m_LockTools.SetFollowSpeed(monster.GetMonsterSpeed() * FollowMonsterSpeedParam);
    }

    protected override bool BreakCall()
    {
        LeaveTarget();
        // The skill may have started again at once with another target.
        if (!m_Controller.Runs(this))
            PassTurn();
        return true;
    }

    protected override void WindDown()
    {
        m_Pet.PlayAnim(GameConstVal.Idle);
        m_Controller.EndSkill();
    }
}
