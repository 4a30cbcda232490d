namespace Vornic;

/// <summary>The cinema's switch. A film always begins without sound.</summary>
public sealed class MovieCheckTools : Component
{
    public CampVidioTools MCampVidioTools = null!;

    public void StartMovie()
    {
        MCampVidioTools.SetVolum(0);
        MCampVidioTools.StartMovie();
    }

    public void EndMovie() => MCampVidioTools.EndMovie();

    protected override void OnEnable() => MCampVidioTools.SetVolum(0);
}
