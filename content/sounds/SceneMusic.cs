namespace Vornic.Content;

/// <summary>Plays a piece of music whenever its node is shown. It goes on at the part where it was left, so that short visits don't hear its first bars for ever.</summary>
public sealed class SceneMusic : Component
{
    static readonly Dictionary<string, float> left = [];

    public string Piece = "Bgm_menu";

    /// <summary>So many parts of the same length the piece has.</summary>
    public int Parts = 6;

    protected override void OnEnable()
    {
        if (Source is not { } source)
            return;
        AudioManager.instance.PlayBgMusic(Piece);
        if (source.Clip is { } clip && left.TryGetValue(Piece, out float at))
            source.At = MathF.Floor(at / clip.Seconds * Parts) * clip.Seconds / Parts;
    }

    protected override void OnUpdate()
    {
        if (Source is { IsPlaying: true } source && source.Clip == Sounds.Find(Piece))
            left[Piece] = source.At;
    }

    static SoundSource? Source => AudioManager.instance.IsAlive() ? AudioManager.instance.GetMusicSource() : null;
}
