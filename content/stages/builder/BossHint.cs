namespace Vornic.Content;

/// <summary>Sits on an objective to kill a boss, and tells by radio how to fight him. That comes after his entrance, when it can be followed.</summary>
public sealed class BossHint : Component
{
    const float AfterEntrance = .5f;

    public int Tip;
    float seconds;

    protected override void OnUpdate()
    {
        var hunt = Node.Get<KillAppointMonsterMode>()!;
        if (hunt.GetCurTaskState() != BaseTaskMode.TaskState.Begin || ((FightScene)General.mg.CurScene).m_WaveMgr.GetMonsterById(hunt.m_MonsterIds[0]) == null)
            return;
        seconds += BaseScene.GetDtTime();
        if (seconds < AfterEntrance)
            return;
        Events.ShowFightPlotByID.Send(Tip);
        Enabled = false;
    }
}
