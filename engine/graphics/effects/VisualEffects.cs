/*
 * Steps the effects in the playing list, dropping those that have stopped or are disabled, then
 * ages the enabled trails unless the host is headless.
 */
namespace Vornic.Engine;

/// <summary>Advances all particle effects and trails by a frame.</summary>
static class VisualEffects
{
    public static void Advance(float delta)
    {
        var playing = Particles.Playing;
        // Runs backwards, because RemoveAt shifts only later entries, which were already visited.
        for (int i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].IsPlaying && playing[i].IsEnabledInScene)
                playing[i].Advance(delta);
            else
                playing.RemoveAt(i);
        }
        if (!Host.Headless)
            foreach (var trail in Trail.EnabledTrails)
                trail.Advance(delta);
    }
}
