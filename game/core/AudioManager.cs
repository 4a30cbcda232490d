namespace Vornic;

/// <summary>All sound and vibration of the game, with the player's volumes.</summary>
public sealed class AudioManager : Component
{
    const string EffectsKey = "audio_stgate",
        MusicKey = "music_state",
        VibeKey = "vibe_state";

    /// <summary>The shortest time between two starts of the same sound, in seconds.</summary>
    const float m_CurClearDtTime = .1f;
    const float SamplesASecond = 44100;

    [OutlivesHost]
    public static AudioManager instance = null!;
    public static AudioManager Instance => instance;

    SoundSource gMainGunAudioSource = null!,
        gAudioSource = null!,
        gSecondAudioSource = null!,
        gMusicSource = null!,
        gPitchedSource = null!;
    float mAudioVolumn,
        mMusicVolumn;
    int mVibe;

    readonly HashSet<string> m_FrameStartAudioSet = [];

    /// <summary>Clips without an entry in <see cref="AudioConfig.AudioScale"/>. Each is logged only once.</summary>
    readonly HashSet<string> unlisted = [];
    float m_CurClearTime;

    // The looping sound of a vehicle. It jumps back to m_StartTime every m_DtTime to m_DtTime + m_DtRange seconds.
    float m_StartTime,
        m_DtTime,
        m_DtRange,
        m_CurTime,
        m_CurDtTime;

    protected override void OnCreate()
    {
        instance = this;
        Button.AnyClicked += CommonClickAudio;
        mVibe = Prefs.GetInt(VibeKey, 1);
        gMainGunAudioSource = Node.Add<SoundSource>();
        gAudioSource = Node.Add<SoundSource>();
        gMusicSource = Node.Add<SoundSource>();
        gPitchedSource = Node.Add<SoundSource>();
        gSecondAudioSource = Node.Add<SoundSource>();
        ApplyAudio(Prefs.GetFloat(EffectsKey, 1));
        ApplyMusic(Prefs.GetFloat(MusicKey, 1));
    }

    // ---- the player's choices ----

    public float audioVolumn
    {
        get => mAudioVolumn;
        set
        {
            ApplyAudio(value);
            Prefs.Set(EffectsKey, value);
        }
    }
    public float musicVolumn
    {
        get => mMusicVolumn;
        set
        {
            ApplyMusic(value);
            Prefs.Set(MusicKey, value);
        }
    }

    /// <summary>Whether the device may vibrate: 1 for yes, 0 for no.</summary>
    public int vibe
    {
        get => mVibe;
        set
        {
            mVibe = value;
            Prefs.Set(VibeKey, value);
        }
    }

    void ApplyAudio(float volume) => mAudioVolumn = gPitchedSource.Volume = gAudioSource.Volume = gMainGunAudioSource.Volume = volume;

    void ApplyMusic(float volume) => mMusicVolumn = gMusicSource.Volume = gSecondAudioSource.Volume = volume;

    public void Vibrate(long milliseconds = 30, byte amplitude = 255)
    {
        if (mVibe != 0)
            Device.Vibrate(milliseconds, amplitude);
    }

    // ---- sources ----

    [Kept]
    public SoundSource GetAudioSource() => gAudioSource;

    public SoundSource GetMusicSource() => gMusicSource;

    /// <summary>Plays the clip of the effects' source after a delay, given in samples.</summary>
    [Kept]
    public void Play(ulong delay) => PlayDelayed(delay / SamplesASecond);

    public void PlayDelayed(float delay) => Node.After(delay, Clock.Unpaused, gAudioSource.Play);

    /// <summary>Plays the clip of the effects' source when <see cref="Time.Total"/> reaches a time.</summary>
    [Kept]
    public void PlayScheduled(double time) => PlayDelayed((float)Math.Max(0, time - Time.Total));

    // ---- single sounds ----

    public Sound? LoadAudioClip(string clipName) => Sounds.Find(clipName);

    public void PlayOneShot(string clipName, float audioScale = 1)
    {
        if (mAudioVolumn > 0)
            PlayOneShot(LoadAudioClip(clipName), audioScale);
    }

    public void PlayOneShot(Sound? clip, float audioScale = 1) => PlayOnce(gAudioSource, clip, audioScale);

    public void PlayOneShotByMainGun(Sound? clip, float audioScale = 1) => PlayOnce(gMainGunAudioSource, clip, audioScale);

    public void CommonClickAudio() => PlayOneShot(AudioConfig.MAIN_BUTTON);

    /// <summary>Plays a clip at another pitch. False if it isn't played, because the same clip has just started.</summary>
    public bool PlayPitched(string clipName, float pitch, float audioScale = 1)
    {
        if (m_FrameStartAudioSet.Contains(clipName))
            return false;
        gPitchedSource.Pitch = pitch;
        PlayOnce(gPitchedSource, LoadAudioClip(clipName), audioScale);
        return true;
    }

    void PlayOnce(SoundSource source, Sound? clip, float audioScale)
    {
        if (clip == null || mAudioVolumn <= 0)
            return;
        string name = clip.Name[(clip.Name.LastIndexOf('/') + 1)..];
        if (!m_FrameStartAudioSet.Add(name))
            return;
        if (!AudioConfig.AudioScale.TryGetValue(name, out float scale))
        {
            scale = 1;
            TellUnlisted(name, isError: source == gMainGunAudioSource);
        }
        source.PlayOneShot(clip, scale * audioScale);
    }

    void TellUnlisted(string name, bool isError)
    {
        if (!unlisted.Add(name))
            return;
        if (isError)
            GameLogger.LogError("not config clip " + name);
        else
            GameLogger.Log("not config clip " + name);
    }

    protected override void OnLateUpdate()
    {
        m_CurClearTime += Time.Delta;
        if (m_CurClearTime < m_CurClearDtTime)
            return;
        m_CurClearTime -= m_CurClearDtTime;
        m_FrameStartAudioSet.Clear();
    }

    public void SetMainGunAudioVolum(float volum) => gMainGunAudioSource.Volume = mAudioVolumn * volum;

    [Kept]
    public void StopMainGunAudio() => gMainGunAudioSource.Stop();

    // ---- music and loops ----

    public void PlayBgMusic(string clipPath, float audioScale = 1) => PlayBgMusic(LoadAudioClip(clipPath), audioScale);

    public void PlayBgMusic(Sound? clip, float audioScale = 1)
    {
        if (clip == null)
            return;
        gMusicSource.Volume = mMusicVolumn * audioScale;
        Loop(gMusicSource, clip);
    }

    /// <summary>Loops a clip from startTime on, and jumps back there every dtTime to dtTime + dtRange seconds of game time.</summary>
    public void PlayLoop(Sound? clip, float startTime, float dtTime, float dtRange)
    {
        if (clip == null)
            return;
        (m_StartTime, m_DtTime, m_DtRange) = (startTime, dtTime, dtRange);
        Loop(gSecondAudioSource, clip);
        JumpBack();
    }

    void JumpBack()
    {
        m_CurTime = 0;
        m_CurDtTime = m_DtTime + GameRandom.Cosmetic.Range(0, m_DtRange);
        gSecondAudioSource.PlaybackPosition = m_StartTime;
    }

    protected override void OnUpdate()
    {
        if (!gSecondAudioSource.IsPlaying)
            return;
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime >= m_CurDtTime)
            JumpBack();
    }

    public void StopPlayLoopAudio()
    {
        gSecondAudioSource.Stop();
        gSecondAudioSource.Clip = null;
    }

    /// <summary>Plays a clip in a loop on a new source. Stop it with <see cref="DestroyLoopSource"/>. Null when sounds are off.</summary>
    public SoundSource? PlayLoopSource(string clipName)
    {
        if (mAudioVolumn <= 0 || LoadAudioClip(clipName) is not { } clip)
            return null;
        var source = Node.Add<SoundSource>(s => s.Volume = mAudioVolumn);
        Loop(source, clip);
        return source;
    }

    public void DestroyLoopSource(SoundSource? source)
    {
        if (!source.IsAlive())
            return;
        source.Stop();
        source.Destroy();
    }

    static void Loop(SoundSource source, Sound clip)
    {
        source.Stop();
        source.Clip = clip;
        source.Loops = true;
        source.Play();
    }

    // ---- all sources together ----

    SoundSource[] All => [gMainGunAudioSource, gAudioSource, gMusicSource, gSecondAudioSource, gPitchedSource];

    public void Pause()
    {
        foreach (var source in All)
            source.Pause();
    }

    public void UnPause()
    {
        foreach (var source in All)
            source.Resume();
    }

    public void StopAllAudio()
    {
        foreach (var source in All)
            source.Stop();
    }
}
