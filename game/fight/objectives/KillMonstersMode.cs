namespace Vornic;

/// <summary>Objective: kill all monsters of certain waves. If it is the stage's only objective, materials and chips drop as it progresses.</summary>
public sealed class KillMonstersMode : ClearWavesMode
{
    // The progress values (0 to 1) at which something drops, in ascending order.
    readonly record struct Schedule(Queue<float> At, Func<bool> Drop);

    readonly Schedule?[] schedules = new Schedule?[4];

    public void SetWpnChipDropCount(int dropId, int dropCount) => Plan(0, dropCount, .8f, () => Drops.AddWpnChipDropProp(dropId));

    public void SetSourceDropCount(int dropId, int dropCount) => Plan(1, dropCount, .8f, () => Drops.AddSourceDropProp(dropId));

    public void SetCampWpnChipResDropCount(int[] dropInfo, int dropCount) => Plan(2, dropCount, .8f, () => Drops.AddCampSourceDropProp(dropInfo));

    public void SetGarbagePropCount(int dropCount) => Plan(3, dropCount, .03f, () => Drops.AddGargabeProp());

    static PassResDropMgr Drops => Scene.m_PassResDropMgr;

    void Plan(int place, int count, float last, Func<bool> drop) =>
        schedules[place] = new(new(Enumerable.Range(0, count).Select(_ => GameRandom.Range(.01f, last)).Order()), drop);

    protected override void ShowProgress(float part)
    {
        BroadTargetTips(0, NumberText.Percent(Progress));
        TryDropProp(part);
        Events.FightUiProgress.Send(part);
    }

    // If there is no place for a drop, it is tried again at the next kill.
    void TryDropProp(float part)
    {
        foreach (var schedule in schedules)
            if (schedule is { At.Count: > 0 } due && part > due.At.Peek() && due.Drop())
                due.At.Dequeue();
    }

    protected override void AllWavesEnded()
    {
        BroadPlotTips(0);
        base.AllWavesEnded();
    }

    public override void EndTask()
    {
        Node.Active = false; // stops the radio messages that were still to come
        base.EndTask();
    }
}
