namespace Vornic;

/// <summary>The maniac strikes at the nearest monster, but jumps at any. A monster close to the hero comes first.</summary>
public sealed class ManiacLockState : PetLockMonsterState
{
    /// <summary>If the hero's target is nearer to him than this, the maniac attacks it first.</summary>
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
