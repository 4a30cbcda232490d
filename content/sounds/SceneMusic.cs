namespace Vornic.Content;

/// <summary>
/// Plays music while its node is shown. It continues with the part at which it stopped, so that short visits don't always play the beginning.
/// </summary>
public sealed class SceneMusic : Component
{
    static readonly Dictionary<string, float> left = [];

    public string Piece = "Bgm_menu";

    /// <summary>The number of parts of equal length in the piece.</summary>
    public int Parts = 6;

    protected override void OnEnable()
    {
        if (Source is not { } source)
            return;
        AudioManager.instance.PlayBgMusic(Piece);
        if (source.Clip is { } clip && left.TryGetValue(Piece, out float at))
            source.PlaybackPosition = MathF.Floor(at / clip.Seconds * Parts) * clip.Seconds / Parts;
    }

    // Other music may have replaced it, as when the camp is shown instead of the menu.
    protected override void OnDisable()
    {
        if (Source is { } source && source.Clip == Sounds.Find(Piece))
            source.Stop();
    }

    protected override void OnUpdate()
    {
        if (Source is { IsPlaying: true } source && source.Clip == Sounds.Find(Piece))
            left[Piece] = source.PlaybackPosition;
    }

    static SoundSource? Source => AudioManager.instance.IsAlive() ? AudioManager.instance.GetMusicSource() : null;
}
