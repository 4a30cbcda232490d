namespace Vornic.Tools;

/// <summary>Measures how long a player sees a stage's boss alive, from the entrance on, and for how long that boss seems invulnerable.</summary>
sealed class BossTally
{
    // A player doesn't see his bar move by less than this share of it.
    const double Visible = .02;

    readonly List<Monster> monsters = [];
    Monster? boss;
    float lived,
        stood;
    double shown;

    /// <summary>The seconds from the first sight of the boss to his death. Null while no boss has died.</summary>
    public float? Seconds { get; private set; }

    /// <summary>The longest time in which the boss was in the gun's range, and his bar stood still.</summary>
    public float Stood { get; private set; }

    public void Watch(FightScene scene)
    {
        if (Seconds != null)
            return;
        boss ??= scene.m_WaveMgr.GetMonsters(monsters).Find(monster => monster is { IsBoss: true, InCameraView: true });
        if (boss == null)
            return;
        if (!boss.IsAlive() || boss.m_InDeath)
            Seconds = lived;
        else if (boss.Get<AIBossShow3001>() != null)
            lived += Time.Delta; // the fight stands still during his entrance, but the player watches it; other pauses don't count
        else
        {
            lived += BaseScene.GetDtTime();
            WatchBar(boss, scene.m_MainPlayerComp);
        }
    }

    void WatchBar(Monster boss, Player hero)
    {
        if (shown - boss.m_Hp / boss.m_MaxHp is >= Visible or < 0)
            (shown, stood) = (boss.m_Hp / boss.m_MaxHp, 0);
        if (Vector3.Distance(boss.Node.Position, hero.Node.Position) < hero.m_Fight.GetRadius())
            Stood = Math.Max(Stood, stood += BaseScene.GetDtTime());
    }
}
