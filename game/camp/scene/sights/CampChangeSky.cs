namespace Vornic;

/// <summary>Switches the camp's page between day and night. The cinema is shown only at night.</summary>
public sealed class CampChangeSky() : CampDayFader(30, 4)
{
    const float FirstCheckSeconds = .5f;

    public MovieCheckTools? MMovioTools;

    protected override void OnEnable() => CheckIn(FirstCheckSeconds);

    protected override void OnFocus(bool gained)
    {
        if (gained)
            CheckIn(FirstCheckSeconds);
    }

    protected override void OnDaybreak() => MMovioTools?.EndMovie();

    protected override void OnNightfall() => MMovioTools?.StartMovie();
}
