namespace Vornic;

/// <summary>The maniac swings at whoever is nearest, but leaps at anybody; first of all at one who is upon the hero.</summary>
public sealed class ManiacLockState : PetLockMonsterState
{
    /// <summary>So near, the hero's target is a danger to him.</summary>
    public float FoceLockMonsterDis = 2;

    protected override Monster? SearchLockMonster()
    {
        if (m_Pet.m_AtkState.GetTriggerType() == TriggerSkillType.First)
            return SearchNearestMonster();
        if (m_Pet.m_Player.m_Fight.GetLockEnemyTsf() is not { } herosTarget)
            return m_Pet.InCameraView ? SerachRandomMonster() : SearchNearestPlayerMonster();
        bool heroIsSafe = Vector3.Distance(herosTarget.Position, m_PlayerGo.Position) >= FoceLockMonsterDis;
        return m_Pet.InCameraView && heroIsSafe ? SerachRandomMonster() : herosTarget.Get<Monster>();
    }
}
