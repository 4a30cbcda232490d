/*
 * Chooses, on each update while the objective runs, the monster that the arrow leads to.
 * Subclasses say through Counts which monsters are wanted. A chosen one is kept until it dies or
 * comes into plain view, so the arrow doesn't jump between two at a similar distance.
 */
namespace Vornic;

/// <summary>The base of objectives about killing monsters. If none of the wanted ones is on screen, the arrow points to the nearest.</summary>
public abstract class HuntMode : BaseTaskMode
{
    const float TooNear = 2;
    Monster? m_Monster;

    protected abstract bool Counts(Wave wave, Monster monster);

    protected override void OnUpdate()
    {
        if (!Running)
            return;
        FindGuidEnemy();
        UpdatePointArrow(true);
        TimeLimitUp();
    }

    void FindGuidEnemy()
    {
        // Even with a target to keep, the loop below still runs, because one wanted monster in
        // plain view is enough to clear it.
        bool keep = m_Monster.IsAlive() && !PlainView.Has(m_Monster) && !m_Monster.m_InDeath;
        var found = keep ? m_Monster : null;
        float best = float.MaxValue;
        var waves = Scene.m_WaveMgr.m_Wave.Values;
        for (int w = 0; w < waves.Count; w++)
            foreach (var monster in waves[w].m_Monsters)
            {
                if (!Counts(waves[w], monster))
                    continue;
                if (PlainView.Has(monster))
                {
                    SetLockEnemy(null);
                    return;
                }
                if (keep)
                    continue;
                float distance = Vector3.DistanceSquared(monster.Node.Position, m_PlayerTsf.Position);
                // Compares squares, which saves the root: at distance 2 the square is 4 and the
                // monster is skipped, at 3 it is 9 and can be chosen.
                if (distance <= TooNear * TooNear || distance >= best)
                    continue;
                (found, best) = (monster, distance);
            }
        SetLockEnemy(found);
    }

    void SetLockEnemy(Monster? monster)
    {
        m_Monster = monster;
        SetTargetTsf(monster?.Node);
    }
}
