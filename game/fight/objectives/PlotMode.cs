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

    /// <summary>Waits until the player has closed his window: a last shot can hit just when he opens it, and a helicopter lands all the same.</summary>
    public override void BeginTask()
    {
        if (UIManager.Instance.CheckPanelExit(Wndid.FightPausePanel) || UIManager.Instance.CheckPanelExit(Wndid.ShopGamingUI))
        {
            Scene.After(0, BeginTask); // by the fight's clock, which stands still meanwhile
            return;
        }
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
