/*
 * Builds electric sounds as arrays of Tone layers that play together, often a main wave with a
 * quieter one beside it. Each call returns a fresh array and nothing is kept between calls.
 * Pitches are written against the 440 hertz A, so 880 stands an octave above the played note and
 * 220 an octave below it. Where a method takes a brightness, both ends of the filter sweep derive
 * from it, so the sweep keeps its proportions when a caller changes the value.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>Electric instruments. They are written for an A of 440 hertz.</summary>
static class Electric
{
    /// <summary>Soft strings in the background.</summary>
    public static Tone[] Pad(float bright = 1500) =>
        [
            new()
            {
                // The filter opens from half of bright to bright, 750 to 1500 by default. The
                // sweep takes 2 seconds and the attack .45, so the sound goes on brightening after
                // it has reached its full level.
                Waveform = Saw,
                UnisonVoices = 4,
                Detune = 13,
                UnisonWidth = 1,
                Attack = .45f,
                Release = 1.1f,
                LowPass = bright * .5f,
                LowPassTo = bright,
                FilterSweepTime = 2,
                PitchDrift = .06f,
            },
        ];

    public static Tone[] Keys() =>
        [
            new()
            {
                // Sustain 0 lets the note die away even while it is held. The layer at 880 decays
                // in .8 against 2.4 here, so a note starts bright and ends as the plain lower
                // tone.
                Attack = .004f,
                Sustain = 0,
                Decay = 2.4f,
                Release = .5f,
                ModulationRatio = 1,
                ModulationDepth = 1.5f,
                ModulationDecay = .5f,
            },
            new()
            {
                Gain = -13,
                Pitch = 880,
                Attack = .002f,
                Sustain = 0,
                Decay = .8f,
                Release = .3f,
                ModulationRatio = 3.5f,
                ModulationDepth = 1,
                ModulationDecay = .1f,
            },
        ];

    public static Tone[] HardBass(float open = 4800) =>
        [
            new()
            {
                // The filter closes from open to 28 percent of it, 4800 to 1344 by default, which
                // gives the bite at the start. The layer below sets no filter or distortion, so
                // the low tone stays the same whatever open is.
                Waveform = Saw,
                Attack = .003f,
                Sustain = .6f,
                Decay = .3f,
                Release = .06f,
                LowPass = open,
                LowPassTo = open * .28f,
                FilterSweepTime = .22f,
                Resonance = 1.8f,
                UnisonVoices = 2,
                Detune = 9,
                Distortion = 1.8f,
            },
            new()
            {
                Gain = -6,
                Attack = .003f,
                Sustain = .8f,
                Release = .06f,
            },
        ];

    public static Tone[] Arpeggio(float open = 4200) =>
        [
            new()
            {
                // With Sustain 0 the sound is over after its decay of .3, however long the note is
                // held. The filter falls from 4200 to 1260 by default within .2, so the tone has
                // become dull before it is gone.
                Waveform = Square,
                Attack = .002f,
                Sustain = 0,
                Decay = .3f,
                Release = .12f,
                LowPass = open,
                LowPassTo = open * .3f,
                FilterSweepTime = .2f,
                Resonance = 1.6f,
                UnisonVoices = 2,
                Detune = 10,
                UnisonWidth = .7f,
            },
        ];

    public static Tone[] Lead() =>
        [
            new()
            {
                // The second layer sounds an octave lower and repeats this attack and release, so
                // that both start and stop as one. Vibrato is set on this layer alone, which
                // leaves the lower octave steady.
                Waveform = Saw,
                Attack = .012f,
                Sustain = .7f,
                Decay = .5f,
                Release = .2f,
                LowPass = 5200,
                LowPassTo = 2900,
                FilterSweepTime = .4f,
                UnisonVoices = 3,
                Detune = 11,
                UnisonWidth = .5f,
                VibratoDepth = .12f,
                VibratoRate = 5.4f,
            },
            new()
            {
                Waveform = Square,
                Gain = -9,
                Pitch = 220,
                Attack = .012f,
                Sustain = .7f,
                Release = .2f,
                LowPass = 2400,
            },
        ];

    public static Tone[] PowerChord() =>
        [
            new()
            {
                // Neither layer sets a Pitch, so no fifth is added here: a chord has to come from
                // the notes that are played.
                Waveform = Saw,
                Attack = .004f,
                Sustain = .8f,
                Decay = .5f,
                Release = .1f,
                UnisonVoices = 3,
                Detune = 14,
                UnisonWidth = .9f,
                Distortion = 5,
                LowPass = 3800,
            },
            new()
            {
                Waveform = Square,
                Gain = -6,
                Attack = .004f,
                Release = .1f,
                LowPass = 2600,
                Distortion = 3,
            },
        ];

    /// <summary>A theremin.</summary>
    public static Tone[] Theremin() =>
        [
            new()
            {
                // The glide starts at 392, two semitones below 440. The second layer repeats the
                // glide, envelope and vibrato exactly; change them in both, or the layers part in
                // pitch and beat against each other.
                Pitch = 392,
                PitchTo = 440,
                PitchSweepTime = .24f,
                Attack = .08f,
                Sustain = .9f,
                Release = .25f,
                VibratoDepth = .4f,
                VibratoRate = 5.8f,
            },
            new()
            {
                Waveform = Triangle,
                Gain = -9,
                Pitch = 392,
                PitchTo = 440,
                PitchSweepTime = .24f,
                Attack = .08f,
                Sustain = .9f,
                Release = .25f,
                VibratoDepth = .4f,
                VibratoRate = 5.8f,
                LowPass = 2600,
            },
        ];
}
