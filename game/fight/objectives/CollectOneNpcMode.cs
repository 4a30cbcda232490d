namespace Vornic;

/// <summary>Free one survivor and hear what he has to say. The fight goes on meanwhile.</summary>
public sealed class CollectOneNpcMode : CollectMode
{
    public int m_NewPlotId = -1;

    protected override void AllTaken() => ShowNewPlot(m_NewPlotId, EndTask);
}
