namespace Vornic.Engine;

/// <summary>Plays sounds: one clip at a time, and any number of one-shots over it.</summary>
public sealed class SoundSource : Component
{
    readonly SourceSettings settings = new();
    Sound? clip;
    float position;
    bool isPaused;

    public Sound? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            if (IsPlaying)
                StopClip();
            clip = value;
            position = 0;
        }
    }

    /// <summary>Whether the clip loops. Set this before <see cref="Play"/>.</summary>
    public bool Loops { get; set; }
    public float Volume
    {
        get => settings.Volume;
        set => settings.Volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>The factor for pitch and speed: 2 is an octave higher and twice as fast. One-shots keep that with which they started.</summary>
    public float Pitch
    {
        get => settings.Pitch;
        set => settings.Pitch = Math.Clamp(value, .1f, 4);
    }

    /// <summary>Whether the clip is playing. One-shots don't count.</summary>
    [NotCopied]
    public bool IsPlaying { get; private set; }

    /// <summary>The position in the clip, in seconds. Setting it while the clip plays jumps there.</summary>
    [NotCopied]
    public float PlaybackPosition
    {
        get => position;
        set
        {
            position = clip == null ? 0 : Math.Clamp(value, 0, clip.Seconds);
            if (!IsPlaying && !isPaused)
                return;
            SoundDevice.PlayClip(settings, clip!, position, Loops);
            if (isPaused)
                SoundDevice.SetSourcePaused(settings, true);
        }
    }

    /// <summary>Starts the clip at <see cref="PlaybackPosition"/>, or at its start if it was already playing or paused. To go on after a pause, use <see cref="Resume"/>.</summary>
    public void Play()
    {
        if (clip == null || !IsEnabledInScene)
            return;
        if (IsPlaying || isPaused)
            position = 0;
        isPaused = false;
        IsPlaying = true;
        SoundDevice.PlayClip(settings, clip, position, Loops);
        Sounds.AddPlayingSource(this);
    }

    public void PlayOneShot(Sound sound, float volume = 1)
    {
        if (IsEnabledInScene && volume > 0 && Volume > 0)
            SoundDevice.PlayOneShot(settings, sound, volume);
    }

    /// <summary>Pauses the clip and all one-shots. Those that start during the pause are heard, like the clicks in the pause menu.</summary>
    public void Pause()
    {
        isPaused |= IsPlaying;
        IsPlaying = false;
        SoundDevice.SetSourcePaused(settings, true);
    }

    public void Resume()
    {
        SoundDevice.SetSourcePaused(settings, false);
        if (!isPaused)
            return;
        isPaused = false;
        IsPlaying = true;
        Sounds.AddPlayingSource(this);
    }

    /// <summary>Stops the clip and all one-shots.</summary>
    public void Stop()
    {
        StopClip();
        SoundDevice.StopSource(settings);
    }

    void StopClip()
    {
        IsPlaying = isPaused = false;
        position = 0;
        SoundDevice.StopClip(settings);
    }

    /// <summary>Advances the position in the clip. Returns false once the clip is neither playing nor paused.</summary>
    internal bool AdvancePosition(float delta)
    {
        if (!IsPlaying)
            return isPaused;
        position += delta * Pitch;
        if (position < clip!.Seconds)
            return true;
        if (Loops)
        {
            position %= clip.Seconds;
            return true;
        }
        IsPlaying = false;
        position = 0;
        return false;
    }

    private protected override void BeforeDisable() => Stop();
}
