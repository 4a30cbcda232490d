namespace Vornic.Content;

/// <summary>The radio message at the beginning of a drive.</summary>
public sealed class TrafficNews : Component
{
    public int Tip;

    protected override void OnStart() => Events.ShowFightPlotByID.Send(Tip);
}
