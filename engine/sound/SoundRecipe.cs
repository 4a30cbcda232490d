namespace Vornic.Engine;

public enum Waveform
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,

    /// <summary>Single clicks at random moments, <see cref="Tone.Pitch"/> of them a second: embers, sparks.</summary>
    Crackle,

    /// <summary>A plucked string.</summary>
    Pluck,
}

/// <summary>
/// One of the tones that make a sound. Times are seconds, pitches and filters Hertz, gains decibels. What moves goes from its first value to the one
/// with "To", quickly at first; a "To" of 0 stays where it began.
/// </summary>
public sealed record Tone
{
    public Waveform Waveform;
    public float Gain,
        Pan;

    /// <summary>When it begins within the sound.</summary>
    public float At;

    public float Attack = .001f,
        Hold,
        Release = .2f;

    /// <summary>While it is held it sinks to this part of its strength within <see cref="Decay"/>.</summary>
    public float Sustain = 1,
        Decay = .3f;

    public float Pitch = 440,
        PitchTo,
        PitchTime = .1f;

    /// <summary>Half tones up and down, and how often a second.</summary>
    public float Vibrato,
        VibratoRate = 5;

    /// <summary>How far the pitch wanders by itself, in half tones.</summary>
    public float PitchDrift;

    /// <summary>A second tone that bends this one, at so many times its pitch: bells, metal, growls.</summary>
    public float FmRatio,
        FmDepth = 1,
        FmDecay;

    /// <summary>Several voices side by side, this many hundredths of a half tone apart, spread from left to right.</summary>
    public int Voices = 1;
    public float Detune = 12,
        Width;

    /// <summary>Lets through what lies below, above and around these pitches.</summary>
    public float LowPass,
        LowPassTo,
        HighPass,
        HighPassTo,
        BandPass,
        BandPassTo,
        FilterTime = .1f;

    /// <summary>How sharply <see cref="LowPass"/> and <see cref="BandPass"/> ring; .7 does not.</summary>
    public float Resonance = .7f;

    /// <summary>The mouth it comes from: it moves through these of "aeiour", and the throat is so many times a grown man's length.</summary>
    public string Vowels = "";
    public float ThroatLength = 1;

    /// <summary>The strength flutters this often a second, this deep (0 to 1).</summary>
    public float Tremolo,
        TremoloDepth = .5f;

    public float Drive;
}

/// <summary>A sound: tones, the room they sound in, and how it is handled when it is played.</summary>
public sealed class SoundRecipe
{
    public List<Tone> Tones = [];

    /// <summary>Louder or softer than other sounds, in decibels; without it all sound alike loud.</summary>
    public float Gain;
    public float Drive;
    public float Reverb,
        ReverbSeconds = .6f;
    public float Echo,
        EchoTime = .18f,
        EchoFeedback = .35f;

    /// <summary>So many versions are made, and one is picked at random for each shot.</summary>
    public int Variants = 1;

    /// <summary>Its end runs into its beginning without a seam.</summary>
    public bool Loops;

    /// <summary>How much the pitch differs from shot to shot, in half tones.</summary>
    public float PitchVariation = .3f;

    /// <summary>So many may sound at once; one more ends the oldest.</summary>
    public int MaxVoices = 4;

    public SoundRecipe(params Tone[] tones) => Tones.AddRange(tones);

    public SoundRecipe() { }
}
