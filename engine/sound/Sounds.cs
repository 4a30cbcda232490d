namespace Vornic.Engine;

/// <summary>A sound or a piece of music, made from a recipe.</summary>
public sealed class Sound(string name)
{
    public string Name { get; } = name;
    public float Seconds { get; internal set; }
}

public static class Sounds
{
    public static Sound? Find(string name) => null;
    internal static void Advance(float delta) { }
}

/// <summary>Plays sounds. One source plays one clip, and any number of single shots over it.</summary>
public sealed class SoundSource : Component
{
    public Sound? Clip { get; set; }
    public bool Loop { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    [NotCopied] public bool IsPlaying { get; private set; }
    /// <summary>Seconds from the start of the clip; may be set while it plays.</summary>
    [NotCopied] public float At { get; set; }
    public void Play() { }
    public void PlayOnce(Sound sound, float volume = 1) { }
    public void Pause() { }
    public void Resume() { }
    public void Stop() { }
}
