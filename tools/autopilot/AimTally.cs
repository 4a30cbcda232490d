namespace Vornic.Tools;

/// <summary>Measures how long the hero aims at a monster behind a wall, which his shots can't reach.</summary>
sealed class AimTally
{
    int frames,
        walledFrames;

    /// <summary>The percentage of the time with a target in which a wall is between the hero and the target.</summary>
    public float PercentWalled => 100f * walledFrames / Math.Max(1, frames);

    public void Watch(FightScene scene)
    {
        if (BaseScene.TimeScale == 0 || scene.m_MainPlayerComp.m_Fight.GetLockEnemyTsf() is not { } target)
            return;
        frames++;
        Vector2 from = scene.m_MainPlayer.Position.AsVector2(),
            way = target.Position.AsVector2() - from;
        if (Physics.RayCast(from, Vector2.Normalize(way), way.Length(), 1 << GameConstVal.StaticMapLayer) != null)
            walledFrames++;
    }
}
