namespace Vornic;

/// <summary>The maniac chooses a new target for each jump.</summary>
public sealed class ManiacAtkState : PetAtkState
{
    public override void TriggerSkill()
    {
        if (m_NeedTriggerSkill == TriggerSkillType.Second && m_Pet.m_LockState.GetLockMonster() is { } other)
            SetLockMonster(other);
        base.TriggerSkill();
    }
}
