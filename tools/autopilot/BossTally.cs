namespace Vornic.Tools;

/// <summary>Measures how long a player sees a stage's boss alive, from the entrance on.</summary>
sealed class BossTally
{
    readonly List<Monster> monsters = [];
    Monster? boss;
    float lived;

    /// <summary>The seconds from the first sight of the boss to his death. Null while no boss has died.</summary>
    public float? Seconds { get; private set; }

    public void Watch(FightScene scene)
    {
        if (Seconds != null)
            return;
        boss ??= scene.m_WaveMgr.GetMonsters(monsters).Find(monster => monster is { IsBoss: true, InCameraView: true });
        if (boss == null)
            return;
        if (!boss.IsAlive() || boss.m_InDeath)
            Seconds = lived;
        else // The fight stands still during his entrance, but the player watches it. Other pauses don't count.
            lived += boss.Get<AIBossShow3001>() == null ? BaseScene.GetDtTime() : Time.Delta;
    }
}
