namespace Vornic.Engine;

public enum Waveform
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,

    /// <summary>Short clicks at random times, as of fire or sparks. <see cref="Tone.Pitch"/> is their number per second.</summary>
    Crackle,

    /// <summary>A plucked string.</summary>
    Pluck,
}

/// <summary>
/// One of the tones that make up a sound. Times are in seconds, pitches and filter frequencies in Hertz, gains in decibels. Where a field
/// has a second one that ends in "To", the value changes from the first to the second, quickly at first; with 0 for the second it doesn't change.
/// </summary>
public sealed record Tone
{
    public Waveform Waveform;
    public float Gain,
        Pan;

    /// <summary>The time at which the tone starts within the sound.</summary>
    public float StartTime;

    public float Attack = .001f,
        Hold,
        Release = .2f;

    /// <summary>While the tone is held, its level falls to this fraction within <see cref="Decay"/> seconds.</summary>
    public float Sustain = 1,
        Decay = .3f;

    public float Pitch = 440,
        PitchTo,
        PitchSweepTime = .1f;

    /// <summary>The depth of the vibrato in semitones, and its frequency.</summary>
    public float VibratoDepth,
        VibratoRate = 5;

    /// <summary>How far the tone's pitch drifts at random, in semitones.</summary>
    public float PitchDrift;

    /// <summary>Frequency modulation by a second tone, for bells, metal and growls. The second tone's frequency is this multiple of the pitch.</summary>
    public float FmRatio,
        FmDepth = 1,
        FmDecay;

    /// <summary>How many detuned copies of the tone sound together; 1 for the tone alone.</summary>
    public int UnisonVoices = 1;

    /// <summary>How far the outermost of a tone's detuned copies are out of tune, in cents, and how far they are spread to the left and right, from 0 to 1.</summary>
    public float Detune = 12,
        UnisonWidth;

    /// <summary>The cutoff frequencies of a low-pass, a high-pass and a band-pass filter; 0 for none.</summary>
    public float LowPass,
        LowPassTo,
        HighPass,
        HighPassTo,
        BandPass,
        BandPassTo,
        FilterSweepTime = .1f;

    /// <summary>The resonance of <see cref="LowPass"/> and <see cref="BandPass"/>; .7 adds none.</summary>
    public float Resonance = .7f;

    /// <summary>Makes the tone sound like a voice that sings these vowels, out of "aeiour". A throat length of 1 is a man's.</summary>
    public string Vowels = "";
    public float ThroatLength = 1;

    /// <summary>The frequency of the tremolo, and its depth from 0 to 1.</summary>
    public float TremoloRate,
        TremoloDepth = .5f;

    /// <summary>How strongly the tone is distorted; 0 for not at all.</summary>
    public float Drive;
}

/// <summary>Describes a sound: its tones, their reverb and echo, and how it is played.</summary>
public sealed class SoundRecipe
{
    public List<Tone> Tones = [];

    /// <summary>How much louder than other sounds this one is, in decibels. With 0 all are equally loud.</summary>
    public float Gain;

    /// <summary>How strongly all tones together are distorted; 0 for not at all.</summary>
    public float Drive;
    public float Reverb,
        ReverbSeconds = .6f;
    public float Echo,
        EchoTime = .18f,
        EchoFeedback = .35f;

    /// <summary>How many versions of the sound are made. One of them is chosen at random each time.</summary>
    public int Variants = 1;

    /// <summary>Whether the sound's end is crossfaded into its start, so that it can be looped.</summary>
    public bool Loops;

    /// <summary>How much the pitch varies each time the sound is played, in semitones.</summary>
    public float PitchVariation = .3f;

    /// <summary>How many copies of the sound can play at the same time. Starting another one ends the oldest.</summary>
    public int MaxVoices = 4;

    public SoundRecipe(params Tone[] tones) => Tones.AddRange(tones);

    public SoundRecipe() { }
}
