namespace Vornic;

/// <summary>Take every pickup. Its lines: one at the beginning, then one for each that is taken.</summary>
public sealed class CollectPropMode : CollectMode
{
    protected override void OneTaken() => BroadPlotTips(Taken);
}
