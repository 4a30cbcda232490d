namespace Vornic;

/// <summary>Clear a set of waves. Where it is the stage's only objective, the drops come with its progress.</summary>
public sealed class KillMonstersMode : ClearWavesMode
{
    // Parts of the progress at which something falls, the next one first.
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

    // What finds no place to fall tries again with the next death.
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
        Node.Active = false; // what it still had to say comes too late
        base.EndTask();
    }
}
