namespace Vornic.Content;

/// <summary>
/// Sits on an objective to kill a boss, and tells by radio how to fight him. That comes after his entrance, when it can be followed. Who then keeps away from
/// him is told once why he doesn't get hurt: the gun takes whoever is nearest, so he seems invulnerable behind the others.
/// </summary>
public sealed class BossHint : Component
{
    const float AfterEntrance = .5f,
        SecondsUnhurt = 4;

    // The share of his health below which nobody sees his bar move.
    const double Scratch = .01;
    const int GetCloser = 12014;

    public int Tip;
    bool told;
    float seconds;
    double health;

    protected override void OnUpdate()
    {
        var hunt = Node.Get<KillAppointMonsterMode>()!;
        if (
            hunt.GetCurTaskState() != BaseTaskMode.TaskState.Begin
            || ((FightScene)General.mg.CurScene).m_WaveMgr.GetMonsterById(hunt.m_MonsterIds[0]) is not { } boss
        )
            return;
        seconds += BaseScene.GetDtTime();
        if (!told && seconds > AfterEntrance)
        {
            Events.ShowFightPlotByID.Send(Tip);
            (told, seconds, health) = (true, 0, boss.m_Hp);
        }
        else if (health - boss.m_Hp > boss.m_MaxHp * Scratch)
            (seconds, health) = (0, boss.m_Hp);
        else if (told && seconds > SecondsUnhurt && !boss.Node.GetAll<SkillAct>().Exists(static act => act.UnderWay)) // nobody should come closer to a blow
        {
            Events.ShowFightPlotByID.Send(GetCloser);
            Enabled = false;
        }
    }
}
