namespace Vornic.Engine;

/// <summary>The volume and pitch of one <see cref="SoundSource"/>. The main thread sets them, and the sound thread reads them.</summary>
sealed class SourceSettings
{
    public volatile float Volume = 1,
        Pitch = 1;
}

/// <summary>Mixes all sounds that are playing. The main thread starts and stops them, and the sound thread mixes.</summary>
/// <param name="isMuted">Whether it begins in silence: see <see cref="IsMuted"/>.</param>
sealed class Mixer(bool isMuted = false)
{
    const int MaxOneShots = 40,
        MinSamplesToPause = Synth.SampleRate / 10, // a one-shot that has played for less than this isn't paused: it may be the click on the pause button
        MinOneShotGapSamples = Synth.SampleRate * 6 / 100; // one-shots of the same sound start at least this far apart: closer together they sound like an error

    /// <summary>How long a clip fades out when it is stopped or paused, and music fades in after a pause. A sudden end of music would sound like an error.</summary>
    public const float ClipFadeSeconds = .5f;

    const float GainStepPerSample = 1f / 350, // a change of volume takes up to 8 ms, which prevents clicks
        MusicGain = .48f, // the gain of music at full volume; that of all other sounds is 1
        OneShotFadeSeconds = .15f, // how long a one-shot fades out when it is stopped or paused, or makes room for a new one
        ReplacedClipFadeSeconds = .25f, // how long a clip fades out when another one replaces it
        ClipSeekFadeSeconds = .008f; // how long a clip fades out at its old position when it jumps: as long as it fades in at the new one, so that it stays equally loud

    sealed class Voice
    {
        public required Sound Sound;
        public required SourceSettings Settings;
        public NativeArray<short>? Samples;
        public double SamplePosition;
        public float FromSecond,
            Pitch = 1, // of a one-shot; a clip always has its source's pitch
            Volume = 1,
            Gain, // the volume that is heard now, which follows all changes smoothly
            Pan,
            GainBeforeFadeOut, // the last gain before the voice began to fade out
            FadeSeconds = ClipFadeSeconds;
        public int MaxDelaySamples, // a one-shot whose samples still aren't loaded after this time is dropped: it would come too late
            DelaySamples; // how many more samples to wait before the voice starts
        public bool IsOneShot,
            Loops,
            IsPaused,
            IsEnding;
    }

    readonly Lock voicesLock = new();
    readonly List<Voice> voices = [];
    readonly Random random = new();
    float levelWithoutMusic,
        limiterGain = 1,
        peakLevel,
        masterGain = isMuted ? 0 : 1;
    long mixedSamples; // how many samples have been mixed since the start, which serves as a clock

    /// <summary>Whether everything fades out. All sounds go on silently, so none has to be caught up with afterwards.</summary>
    public volatile bool IsMuted = isMuted;

    public int VoiceCount
    {
        get
        {
            lock (voicesLock)
                return voices.Count;
        }
    }

    public void PlayClip(SourceSettings settings, Sound sound, float fromSecond, bool loops)
    {
        lock (voicesLock)
        {
            foreach (var voice in voices)
                if (voice.Settings == settings && !voice.IsOneShot)
                    (voice.FadeSeconds, voice.IsEnding) = (voice.Sound == sound && !voice.IsEnding ? ClipSeekFadeSeconds : ReplacedClipFadeSeconds, true);
            voices.Add(
                new()
                {
                    Sound = sound,
                    Settings = settings,
                    FromSecond = fromSecond,
                    Loops = loops,
                }
            );
        }
    }

    public void PlayOneShot(SourceSettings settings, Sound sound, float volume)
    {
        lock (voicesLock)
        {
            if (voices.Count >= MaxOneShots * 2)
                return; // so many voices mean that the device no longer requests samples
            Voice? oldest = null;
            int same = 0,
                all = 0;
            foreach (var voice in voices)
            {
                if (!voice.IsOneShot || voice.IsEnding)
                    continue;
                all++;
                if (voice.Sound != sound)
                    continue;
                if (voice.DelaySamples > 0)
                    return; // another one-shot of this sound is already waiting to start
                oldest ??= voice;
                same++;
            }
            if (same >= sound.MaxVoices)
                oldest!.IsEnding = true;
            else if (all >= MaxOneShots)
                voices.First(v => v.IsOneShot && !v.IsEnding).IsEnding = true;
            int wait = (int)Math.Clamp(sound.LastOneShotStartSample + MinOneShotGapSamples - mixedSamples, 0, MinOneShotGapSamples);
            sound.LastOneShotStartSample = mixedSamples + wait;
            voices.Add(
                new()
                {
                    Sound = sound,
                    Settings = settings,
                    IsOneShot = true,
                    Samples = sound.PickRandomVariant(random),
                    Volume = volume,
                    Gain = volume * settings.Volume,
                    GainBeforeFadeOut = volume * settings.Volume,
                    FadeSeconds = OneShotFadeSeconds,
                    MaxDelaySamples = Synth.SampleRate / 8,
                    DelaySamples = wait,
                    Pitch = settings.Pitch * MathF.Pow(2, sound.PitchVariation * (random.NextSingle() * 2 - 1) / 12),
                    Pan = sound.PitchVariation * .3f * (random.NextSingle() * 2 - 1),
                }
            );
        }
    }

    public void StopSource(SourceSettings settings)
    {
        lock (voicesLock)
            foreach (var voice in voices)
                if (voice.Settings == settings)
                {
                    voice.IsEnding = true;
                    if (voice.IsOneShot && voice.SamplePosition == 0)
                        voice.Gain = 0; // it hasn't been heard yet, so it needs no fade-out
                }
    }

    /// <summary>Pauses or resumes everything that the source is playing. Sounds that start during a pause are heard, and so is a one-shot that has only just started: the click on the pause button.</summary>
    public void SetSourcePaused(SourceSettings settings, bool paused)
    {
        lock (voicesLock)
            foreach (var voice in voices)
                if (voice.Settings == settings)
                    voice.IsPaused = paused && (!voice.IsOneShot || voice.SamplePosition >= MinSamplesToPause);
    }

    public void StopClip(SourceSettings settings)
    {
        lock (voicesLock)
            foreach (var voice in voices)
                if (voice.Settings == settings && !voice.IsOneShot)
                    voice.IsEnding = true;
    }

    /// <summary>Frees the sound's samples, unless it is playing.</summary>
    public void UnloadSound(Sound sound)
    {
        lock (voicesLock)
            if (!voices.Exists(v => v.Sound == sound))
                sound.Unload();
    }

    /// <summary>Mixes the next samples of all voices into the buffer, left and right interleaved.</summary>
    public void Mix(Span<float> buffer)
    {
        buffer.Clear();
        lock (voicesLock)
        {
            // Music gets quieter while other sounds are loud.
            float musicGain = MusicGain * (1 - Math.Clamp((levelWithoutMusic - .08f) * 4, 0, .45f));
            for (int i = 0; i < voices.Count; i++)
                if (voices[i].Sound.IsMusic)
                    MixVoice(voices[i], buffer, musicGain);
            double music = SumOfSquares(buffer);
            for (int i = 0; i < voices.Count; i++)
                if (!voices[i].Sound.IsMusic)
                    MixVoice(voices[i], buffer, 1);
            double heard = Math.Max(0, SumOfSquares(buffer) - music);
            float loud = (float)Math.Sqrt(heard / Math.Max(1, buffer.Length));
            levelWithoutMusic += (loud - levelWithoutMusic) * (loud > levelWithoutMusic ? .25f : .03f);
            for (int i = voices.Count - 1; i >= 0; i--)
            {
                var voice = voices[i];
                if (!voice.IsEnding || voice.Gain > 0)
                    continue;
                voices.RemoveAt(i);
                if (voice.Sound.IsMusic)
                    UnloadSound(voice.Sound); // music takes a lot of memory, so it isn't kept
            }
            mixedSamples += buffer.Length / 2;
        }
        ApplyLimiter(buffer);
        ApplyMasterGain(buffer);
    }

    static double SumOfSquares(ReadOnlySpan<float> buffer)
    {
        double sum = 0;
        foreach (float x in buffer)
            sum += x * x;
        return sum;
    }

    static void MixVoice(Voice voice, Span<float> buffer, float gain)
    {
        if (SoundRecorder.Current is not { } recorder)
        {
            AddVoiceSamples(voice, buffer, gain);
            return;
        }
        AddVoiceSamples(voice, recorder.GetClearedVoiceBuffer(), gain);
        recorder.RecordAndMixVoice(voice.Sound, buffer);
    }

    static void AddVoiceSamples(Voice voice, Span<float> buffer, float sourceGain)
    {
        if (voice.Samples == null)
        {
            if (voice.IsOneShot && (voice.MaxDelaySamples -= buffer.Length / 2) < 0)
                voice.IsEnding = true;
            if (voice.IsEnding)
            {
                voice.Gain = 0;
                return;
            }
            if ((voice.Samples = voice.Sound.GetVariant(0)) == null)
                return;
            voice.SamplePosition = voice.FromSecond * Synth.SampleRate;
        }
        var samples = voice.Samples.All;
        int length = samples.Length / 2;
        bool silent = voice.IsEnding || voice.IsPaused;
        float goal = silent ? 0 : voice.Volume * voice.Settings.Volume * sourceGain,
            step = Math.Max(.02f, Math.Max(goal, voice.Gain)) * GainStepPerSample;
        if (goal == 0 || voice.Sound.IsMusic && goal > voice.Gain && voice.GainBeforeFadeOut > 0)
            step = Math.Max(.02f, voice.GainBeforeFadeOut) / (voice.FadeSeconds * Synth.SampleRate);
        if (silent && voice.Gain <= 0)
            return;
        int begins = Math.Min(voice.DelaySamples * 2, buffer.Length);
        voice.DelaySamples -= begins / 2;
        // A one-shot keeps the pitch with which it started, since the source's pitch may have been changed for the next one.
        double speed = voice.IsOneShot ? voice.Pitch : voice.Settings.Pitch;
        float left = 1 - Math.Max(0, voice.Pan),
            right = 1 + Math.Min(0, voice.Pan);
        for (int i = begins; i < buffer.Length; i += 2)
        {
            if (voice.Gain < goal)
                voice.Gain = Math.Min(goal, voice.Gain + step);
            else if (voice.Gain > goal)
                voice.Gain = Math.Max(goal, voice.Gain - step);
            if (voice.Gain <= 0 && silent)
                return;
            int at = (int)voice.SamplePosition;
            if (at >= length)
            {
                if (!voice.Loops)
                {
                    voice.IsEnding = true;
                    voice.Gain = 0;
                    return;
                }
                voice.SamplePosition -= length;
                at = Math.Min((int)voice.SamplePosition, length - 1);
            }
            int next =
                at + 1 < length ? at + 1
                : voice.Loops ? 0
                : at;
            float part = (float)(voice.SamplePosition - at),
                gain = voice.Gain / short.MaxValue;
            buffer[i] += (samples[at * 2] * (1 - part) + samples[next * 2] * part) * gain * left;
            buffer[i + 1] += (samples[at * 2 + 1] * (1 - part) + samples[next * 2 + 1] * part) * gain * right;
            voice.SamplePosition += speed;
        }
        if (goal > 0)
            voice.GainBeforeFadeOut = voice.Gain;
    }

    /// <summary>A limiter: lowers the volume within 2 ms when all sounds together are too loud, and raises it again slowly.</summary>
    void ApplyLimiter(Span<float> buffer)
    {
        const float full = .7f,
            rest = .875f; // leaves room, since the device's signal can rise higher between two samples than at either of them
        for (int i = 0; i < buffer.Length; i += 2)
        {
            peakLevel = Math.Max(Math.Max(MathF.Abs(buffer[i]), MathF.Abs(buffer[i + 1])), peakLevel * .9998f);
            float goal = peakLevel > full ? full / peakLevel : 1;
            limiterGain += (goal - limiterGain) * (goal < limiterGain ? .03f : .0004f);
            buffer[i] = Mastering.SoftClip(buffer[i] * limiterGain) * rest;
            buffer[i + 1] = Mastering.SoftClip(buffer[i + 1] * limiterGain) * rest;
        }
    }

    void ApplyMasterGain(Span<float> buffer)
    {
        float goal = IsMuted ? 0 : 1;
        if (masterGain == 1 && goal == 1)
            return;
        const float step = 1 / (ClipFadeSeconds * Synth.SampleRate);
        for (int i = 0; i < buffer.Length; i += 2)
        {
            masterGain = Math.Clamp(goal, masterGain - step, masterGain + step);
            buffer[i] *= masterGain;
            buffer[i + 1] *= masterGain;
        }
    }
}
