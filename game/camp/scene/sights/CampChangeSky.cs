namespace Vornic;

/// <summary>Day and night of the camp's page. The film runs in the dark.</summary>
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
