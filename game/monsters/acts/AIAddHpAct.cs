namespace Vornic;

/// <summary>Heals other monsters in range, but not the monster itself.</summary>
public sealed class AIAddHpAct() : SupportAct(2.2f, EffectConfig.Skill01_2018_1)
{
    /// <summary>The percentage of its full health that each monster gets.</summary>
    public float HpPercentage = 3;

    protected override bool CanBegin()
    {
        foreach (var monster in InRange())
            if (monster != m_Monster)
                return true;
        return false;
    }

    protected override void Help(Monster monster)
    {
        if (monster == m_Monster)
            return;
        monster.AddHpByPercent(HpPercentage / 100);
        ResManager.Instance.LoadGameObject(EffectConfig.Skill01_2018_2, monster.m_BodyNode);
    }
}
