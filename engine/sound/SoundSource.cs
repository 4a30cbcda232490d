namespace Vornic.Engine;

/// <summary>Plays sounds. One source plays one clip, and any number of single shots over it.</summary>
public sealed class SoundSource : Component
{
    readonly Channel channel = new();
    Sound? clip;
    float at;
    bool paused;

    public Sound? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            if (IsPlaying)
                EndClip();
            clip = value;
            at = 0;
        }
    }
    public bool Loop { get; set; }
    public float Volume
    {
        get => channel.Volume;
        set => channel.Volume = Math.Clamp(value, 0, 1);
    }
    public float Pitch
    {
        get => channel.Pitch;
        set => channel.Pitch = Math.Clamp(value, .1f, 4);
    }

    [NotCopied]
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds from the start of the clip; may be set while it plays.</summary>
    [NotCopied]
    public float At
    {
        get => at;
        set
        {
            at = clip == null ? 0 : Math.Clamp(value, 0, clip.Seconds);
            if (!IsPlaying && !paused)
                return;
            SoundDevice.Play(channel, clip!, at, Loop);
            if (paused)
                SoundDevice.Pause(channel, true);
        }
    }

    /// <summary>Starts the clip, from <see cref="At"/> when that was set while it stood still.</summary>
    public void Play()
    {
        if (clip == null || !IsOn)
            return;
        if (IsPlaying || paused)
            at = 0;
        paused = false;
        IsPlaying = true;
        SoundDevice.Play(channel, clip, at, Loop);
        Sounds.Watch(this);
    }

    public void PlayOnce(Sound sound, float volume = 1)
    {
        if (IsOn && volume > 0 && Volume > 0)
            SoundDevice.PlayOneShot(channel, sound, volume);
    }

    /// <summary>Halts the clip and all shots. A shot that is fired meanwhile sounds: the menu over a halted fight clicks.</summary>
    public void Pause()
    {
        paused |= IsPlaying;
        IsPlaying = false;
        SoundDevice.Pause(channel, true);
    }

    public void Resume()
    {
        SoundDevice.Pause(channel, false);
        if (!paused)
            return;
        paused = false;
        IsPlaying = true;
        Sounds.Watch(this);
    }

    /// <summary>Ends the clip and all shots.</summary>
    public void Stop()
    {
        EndClip();
        SoundDevice.Stop(channel);
    }

    void EndClip()
    {
        IsPlaying = paused = false;
        at = 0;
        SoundDevice.StopClip(channel);
    }

    /// <summary>False when there is nothing more to follow.</summary>
    internal bool Advance(float delta)
    {
        if (!IsPlaying)
            return paused;
        at += delta * Pitch;
        if (at < clip!.Seconds)
            return true;
        if (Loop)
        {
            at %= clip.Seconds;
            return true;
        }
        IsPlaying = false;
        at = 0;
        return false;
    }

    private protected override void SwitchedOff() => Stop();
}
