namespace Vornic.Engine;

public enum Waveform
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,

    /// <summary>Short clicks at random times, as of fire or sparks. <see cref="Tone.Pitch"/> is their average number per second.</summary>
    Crackle,

    /// <summary>A plucked string.</summary>
    Pluck,
}

/// <summary>
/// One of the tones that make up a sound. Times are in seconds, pitches and filter frequencies in Hertz, gains in decibels.
/// A field whose name ends in "To" is the value to which the field without "To" changes, quickly at first; with 0 it doesn't change.
/// </summary>
public sealed record Tone
{
    public Waveform Waveform;
    public float Gain,
        Pan;

    /// <summary>When the tone starts, in seconds after the start of the sound.</summary>
    public float StartTime;

    public float Attack = .001f,
        Hold,
        Release = .2f;

    /// <summary>The fraction to which the tone's level falls while it is held, and how many seconds that takes.</summary>
    public float Sustain = 1,
        Decay = .3f;

    public float Pitch = 440,
        PitchTo,
        PitchSweepTime = .1f;

    /// <summary>The vibrato's depth in semitones, and its frequency in Hertz.</summary>
    public float VibratoDepth,
        VibratoRate = 5;

    /// <summary>How far the tone's pitch drifts at random, in semitones.</summary>
    public float PitchDrift;

    /// <summary>Frequency modulation, for bells, metal and growls: the modulating tone's frequency as a multiple of the pitch (0 for none), how strongly it modulates, and how many seconds it takes to fade (0 if it doesn't).</summary>
    public float ModulationRatio,
        ModulationDepth = 1,
        ModulationDecay;

    /// <summary>How many copies of the tone sound together, slightly out of tune; 1 for the tone alone.</summary>
    public int UnisonVoices = 1;

    /// <summary>How far the outermost of a tone's detuned copies are out of tune, in cents, and how far they are spread to the left and right, from 0 to 1.</summary>
    public float Detune = 12,
        UnisonWidth;

    /// <summary>The frequencies of the tone's low-pass, high-pass and band-pass filters, with 0 for no filter, and how many seconds they take to change.</summary>
    public float LowPass,
        LowPassTo,
        HighPass,
        HighPassTo,
        BandPass,
        BandPassTo,
        FilterSweepTime = .1f;

    /// <summary>The resonance of <see cref="LowPass"/> and <see cref="BandPass"/>; .7 adds none.</summary>
    public float Resonance = .7f;

    /// <summary>The vowels that the tone sings one after the other, out of "aeiou" and "r" as in "her". If empty, the tone is no voice.</summary>
    public string Vowels = "";

    /// <summary>The length of the throat that sings <see cref="Vowels"/>: 1 is a man's, and a longer one sounds like a larger creature.</summary>
    public float ThroatLength = 1;

    /// <summary>The tremolo's frequency in Hertz, with 0 for no tremolo, and its depth from 0 to 1.</summary>
    public float TremoloRate,
        TremoloDepth = .5f;

    /// <summary>How strongly the tone is distorted; 0 for not at all.</summary>
    public float Distortion;
}

/// <summary>Describes a sound: its tones, their reverb and echo, and how it is played.</summary>
public sealed class SoundRecipe
{
    public List<Tone> Tones = [];

    /// <summary>The sound's loudness in decibels, compared with other sounds. Those with the same value are equally loud.</summary>
    public float Gain;

    /// <summary>How strongly the whole sound is distorted; 0 for not at all.</summary>
    public float Distortion;
    public float ReverbLevel,
        ReverbSeconds = .6f;
    public float EchoLevel,
        EchoSeconds = .18f,
        EchoFeedback = .35f;

    /// <summary>How many variants of the sound are generated. Each time the sound is played, one of them is chosen at random.</summary>
    public int Variants = 1;

    /// <summary>Whether the sound can be looped. Its end is then crossfaded into its start.</summary>
    public bool Loops;

    /// <summary>How far the pitch varies at random each time the sound is played, in semitones. With a higher value, the sound's variants and its place between left and right differ more, too.</summary>
    public float PitchVariation = .3f;

    /// <summary>How many one-shots of the sound can play at the same time. One more ends the oldest.</summary>
    public int MaxVoices = 4;

    public SoundRecipe(params Tone[] tones) => Tones.AddRange(tones);

    public SoundRecipe() { }
}
