namespace Vornic;

/// <summary>Free one survivor and hear what he has to say. The fight goes on meanwhile.</summary>
public sealed class CollectOneNpcMode : CollectMode
{
    public int m_NewPlotId = -1;

    public override int[] Dialogues => [m_NewPlotId];

    protected override void AllTaken() => ShowNewPlot(m_NewPlotId, EndTask);
}
