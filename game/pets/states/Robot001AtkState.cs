namespace Vornic;

/// <summary>When the robot's beam has killed its target, the robot moves it to the next one.</summary>
public sealed class Robot001AtkState : PetAtkState
{
    public override void Update(float dt)
    {
        if (m_CurSkillAct is Robot001Skill2Act beam && m_LockMonster.m_InDeath && m_Pet.m_LockState.GetLockMonster() is { } next)
        {
            SetLockMonster(next);
            beam.ResetInfo();
        }
        base.Update(dt);
    }
}
