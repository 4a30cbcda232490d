namespace Vornic;

/// <summary>Objective: rescue one survivor and talk to him. The fight isn't paused.</summary>
public sealed class CollectOneNpcMode : CollectMode
{
    public int m_NewPlotId = -1;

    protected override void AllTaken() => ShowNewPlot(m_NewPlotId, EndTask);
}
