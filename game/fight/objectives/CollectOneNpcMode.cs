namespace Vornic;

/// <summary>Objective: rescue one survivor and talk to him. The fight isn't paused.</summary>
public sealed class CollectOneNpcMode : CollectMode
{
    public int m_NewPlotId = -1;

    public override int[] Dialogues => [m_NewPlotId];

    protected override void AllTaken() => ShowNewPlot(m_NewPlotId, EndTask);
}
