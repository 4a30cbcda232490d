namespace Vornic.Content;

/// <summary>What the radio says as the drive begins.</summary>
public sealed class TrafficNews : Component
{
    public int Tip;

    protected override void OnStart() => Events.ShowFightPlotByID.Send(Tip);
}
