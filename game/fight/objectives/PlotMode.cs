namespace Vornic;

/// <summary>Pauses the fight for a dialogue.</summary>
public class PlotMode : BaseTaskMode
{
    public int m_NewPlotId = -1;

    public override int[] Dialogues => [m_NewPlotId];

    public override void Init(TaskModeMgr mgr, Node player)
    {
        Node.Active = false;
        base.Init(mgr, player);
    }

    public override void BeginTask()
    {
        Scene.Pause(this);
        Node.Active = true;
        base.BeginTask();
        Talk();
    }

    protected virtual void Talk() => ShowNewPlot(m_NewPlotId, EndTask);

    public override void EndTask()
    {
        Scene.Resume(this);
        base.EndTask();
    }
}
