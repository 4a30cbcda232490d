namespace Vornic;

/// <summary>Objective: collect all pickups. There is one radio message at the beginning and one for each pickup.</summary>
public sealed class CollectPropMode : CollectMode
{
    protected override void OneTaken() => BroadPlotTips(Taken);
}
