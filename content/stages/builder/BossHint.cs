namespace Vornic.Content;

/// <summary>
/// Sits on an objective to kill a boss, and tells by radio how to fight him. That comes after his entrance, when it can be followed. Whose gun then shoots
/// others, or nobody, is told once why the boss's bar hardly moves.
/// </summary>
public sealed class BossHint : Component
{
    const float AfterEntrance = .5f,
        Patience = 4;

    /// <summary>
    /// The share of his health that a boss has to lose before the hero's gun has aimed elsewhere for these seconds. At that pace a fight takes almost two minutes.
    /// </summary>
    const double Noticeable = .04;
    const int GetCloser = 12014;

    public int Tip;
    bool told;
    float seconds;
    double health;

    protected override void OnUpdate()
    {
        var (hunt, scene) = (Node.Get<KillAppointMonsterMode>()!, (FightScene)General.mg.CurScene);
        if (hunt.GetCurTaskState() != BaseTaskMode.TaskState.Begin || scene.m_WaveMgr.GetMonsterById(hunt.m_MonsterIds[0]) is not { } boss)
            return;
        if (!told || CouldGetCloser(scene.m_MainPlayerComp, boss))
            seconds += BaseScene.GetDtTime();
        if (!told && seconds > AfterEntrance)
        {
            Events.ShowFightPlotByID.Send(Tip);
            (told, seconds, health) = (true, 0, boss.m_Hp);
        }
        else if (health - boss.m_Hp > boss.m_MaxHp * Noticeable)
            (seconds, health) = (0, boss.m_Hp);
        else if (told && seconds > Patience)
        {
            Events.ShowFightPlotByID.Send(GetCloser);
            Enabled = false;
        }
    }

    // A boss below ground or in a leap has no body, and it's right to run from him.
    static bool CouldGetCloser(Player hero, Monster boss) => boss.Get<Collider>()!.Enabled && hero.m_Fight.GetLockEnemy() != boss.Node;
}
