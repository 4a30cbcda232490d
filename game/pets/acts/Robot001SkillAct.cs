namespace Vornic;

/// <summary>The robot keeps up with its target while it strikes. After a kill it begins the same skill anew.</summary>
public abstract class Robot001SkillAct : PetStrikeAct
{
    /// <summary>The gap that it keeps, least and most.</summary>
    public float MinOffset = .05f,
        MaxOffset = .15f;

    /// <summary>Its speed, in those of its target.</summary>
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
        Leave();
        // It may have begun again at once on somebody near.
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
