/*
 * Relays commands to the cinema's screen and mutes it at each start, enable and disable; the
 * volume stays at 0 until other code sets it, as MovieEyeAct does during a close-up.
 */
namespace Vornic;

/// <summary>Starts, pauses and ends the cinema's film, which always begins without sound.</summary>
public sealed class MovieCheckTools : Component
{
    public CampVidioTools MCampVidioTools = null!;

    public void StartMovie()
    {
        MCampVidioTools.SetVolum(0);
        MCampVidioTools.StartMovie();
    }

    public void PauseMovie() => MCampVidioTools.PauseMovie();

    public void ResumeMovie() => MCampVidioTools.ResumeMovie();

    public void EndMovie() => MCampVidioTools.EndMovie();

    protected override void OnEnable() => MCampVidioTools.SetVolum(0);

    protected override void OnDisable() => MCampVidioTools.SetVolum(0);
}
