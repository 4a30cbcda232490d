namespace Vornic.Tools;

/// <summary>Measures how long a stage's boss lives once he has come into the picture.</summary>
sealed class BossTally
{
    readonly List<Monster> monsters = [];
    Monster? boss;
    float seenAt;

    /// <summary>The seconds that the boss lived in the picture. Null while no boss has died.</summary>
    public float? Seconds { get; private set; }

    public void Watch(FightScene scene)
    {
        if (boss == null && scene.m_WaveMgr.GetMonsters(monsters).Find(monster => monster is { IsBoss: true, InCameraView: true }) is { } entering)
            (boss, seenAt) = (entering, scene.m_CurTime);
        if (boss != null && Seconds == null && (!boss.IsAlive() || boss.m_InDeath))
            Seconds = scene.m_CurTime - seenAt;
    }
}
