/*
 * Renders tones into left and right sample buffers at 44,100 Hz. AddTone runs the steps in order:
 * AddWaveform sums the unison voices in temporary buffers, ApplyFilters shapes these in place, and
 * a last loop applies envelope, tremolo, distortion and panning and adds the result to what the
 * buffers already hold. NoiseRandom and AudioFilter are structs that change with each sample, so
 * they are passed by reference; a copy would not advance the caller's state. All randomness comes
 * from the seed.
 */
namespace Vornic.Engine;

/// <summary>A fast random number generator (xorshift). The same seed gives the same numbers.</summary>
struct NoiseRandom(uint seed)
{
    /// <summary>
    /// The product wraps at 32 bits. Setting the lowest bit keeps the state from being 0, from
    /// which xorshift would return 0 forever.
    /// </summary>
    uint state = seed * 2654435761u | 1;

    public uint Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        return state ^= state << 5;
    }

    /// <summary>A random number from −1 to 1.</summary>
    public float NextSignedFraction() => (int)Next() * (1f / int.MaxValue);

    /// <summary>A random number from 0 to 1.</summary>
    public float NextFraction() => (Next() >> 8) * (1f / (1 << 24));
}

/// <summary>A state variable filter with a low-pass, a high-pass and a band-pass output. Its frequency can change while it runs.</summary>
struct AudioFilter
{
    /// <summary>
    /// The two integrators are the filter's memory between samples. SetFrequency must run before
    /// the first sample, since an input factor of 0 lets nothing through.
    /// </summary>
    float frequencyFactor,
        damping,
        inputFactor,
        firstIntegrator,
        secondIntegrator,
        bandPassOutput,
        highPassOutput;

    public void SetFrequency(float hertz, float resonance)
    {
        // The tangent grows without bound towards half the sample rate, so the frequency is capped
        // at 45% of the rate, which is 19,845 Hz.
        frequencyFactor = MathF.Tan(MathF.PI * Math.Clamp(hertz, 15, Synth.SampleRate * .45f) / Synth.SampleRate);
        damping = 1 / resonance;
        inputFactor = 1 / (1 + frequencyFactor * (frequencyFactor + damping));
    }

    /// <summary>
    /// Advances the filter by one sample and sets all three outputs. The other two methods call
    /// this one, so call just one of the three for each sample.
    /// </summary>
    public float ApplyLowPass(float x)
    {
        highPassOutput = (x - (frequencyFactor + damping) * firstIntegrator - secondIntegrator) * inputFactor;
        bandPassOutput = frequencyFactor * highPassOutput + firstIntegrator;
        firstIntegrator = frequencyFactor * highPassOutput + bandPassOutput;
        float low = frequencyFactor * bandPassOutput + secondIntegrator;
        secondIntegrator = frequencyFactor * bandPassOutput + low;
        return low;
    }

    public float ApplyHighPass(float x)
    {
        ApplyLowPass(x);
        return highPassOutput;
    }

    /// <summary>Returns the filter's band-pass output. Sound at the filter's own frequency keeps its level.</summary>
    public float ApplyBandPass(float x)
    {
        ApplyLowPass(x);
        return bandPassOutput * damping;
    }
}

/// <summary>A software synthesizer that renders tones to samples.</summary>
static class Synth
{
    public const int SampleRate = 44100;
    const int SamplesPerParameterUpdate = 16; // pitch and filter frequencies change slowly, so they are updated only once in this many samples

    /// <summary>
    /// The last of the 4097 entries closes the circle, so that Sine can read entry i + 1 when i is
    /// 4095.
    /// </summary>
    static readonly float[] sineTable = [.. Enumerable.Range(0, 4097).Select(i => (float)Math.Sin(i * Math.Tau / 4096))];

    // The three strongest resonances of the mouth for each vowel, in Hertz.
    static float[] GetFormants(char vowel) =>
        vowel switch
        {
            'a' => [730, 1090, 2440],
            'e' => [530, 1840, 2480],
            'i' => [270, 2290, 3010],
            'o' => [570, 840, 2410],
            'u' => [300, 870, 2240],
            _ => [490, 1350, 1690],
        };

    /// <summary>
    /// AddTone computes its length from the same parts. A note that is longer than Hold replaces
    /// it: with no start time, attack .01, hold .1, release .2 and a note of .5, the result is .71
    /// seconds.
    /// </summary>
    public static float GetDuration(Tone tone, float noteSeconds = 0) => tone.StartTime + tone.Attack + Math.Max(tone.Hold, noteSeconds) + tone.Release;

    /// <summary>
    /// Divides by 20 because the gain applies to amplitude: −20 dB gives .1, and 0 dB gives 1.
    /// </summary>
    public static float DecibelsToGain(float decibels) => MathF.Pow(10, decibels / 20);

    /// <summary>The sine of an angle that is given in whole turns.</summary>
    static float Sine(float turns)
    {
        // Wraps to one turn, for negative angles too: −.25 becomes .75.
        turns -= MathF.Floor(turns);
        float place = turns * 4096;
        int i = (int)place;
        return sineTable[i] + (sineTable[i + 1] - sineTable[i]) * (place - i);
    }

    /// <summary>Adds a tone to the samples. <paramref name="noteSeconds"/> is the length of the note that is played, or 0 for a sound that isn't music.</summary>
    public static void AddTone(Tone tone, float pitchFactor, float noteSeconds, uint seed, Span<float> left, Span<float> right)
    {
        float hold = Math.Max(tone.Hold, noteSeconds);
        // The tone is cut off where the left buffer ends, and skipped if it starts after that. The
        // right buffer must be at least as long as the left.
        int start = (int)(tone.StartTime * SampleRate),
            count = Math.Min((int)((tone.Attack + hold + tone.Release) * SampleRate), left.Length - start);
        if (count <= 0)
            return;
        var random = new NoiseRandom(seed + 77);
        // The second buffer is needed only if the voices are spread out. Otherwise it stays empty,
        // the loops skip it, and the right side is made from the first buffer.
        bool isWide = tone.UnisonVoices > 1 && tone.UnisonWidth > 0;
        using NativeArray<float> one = new(count),
            other = new(isWide ? count : 0);
        Span<float> a = one,
            b = other;

        for (int v = 0; v < tone.UnisonVoices; v++)
        {
            // Spreads the voices evenly from −1 to 1: three voices get −1, 0 and 1, and with a
            // Detune of 10 they are 10 cents flat, in tune and 10 cents sharp. A single voice
            // would divide 0 by 0.
            float side = tone.UnisonVoices == 1 ? 0 : v * 2f / (tone.UnisonVoices - 1) - 1;
            float cents = side * tone.Detune;
            float panning = isWide ? side * tone.UnisonWidth : 0;
            // Dividing by the root of the voice count keeps the loudness about even, since voices
            // that are out of step add up in power rather than in amplitude.
            AddWaveform(
                tone,
                pitchFactor * MathF.Pow(2, cents / 1200),
                noteSeconds > 0 ? .35f : 0,
                ref random,
                a,
                b,
                (1 - panning) / MathF.Sqrt(tone.UnisonVoices),
                (1 + panning) / MathF.Sqrt(tone.UnisonVoices)
            );
        }
        // The low-pass and band-pass filters follow the pitch only half as far: they rise by one octave when the note is two octaves higher.
        float cutoffFactor = pitchFactor == 1 ? 1 : MathF.Sqrt(pitchFactor);
        ApplyFilters(tone, cutoffFactor, a);
        ApplyFilters(tone, cutoffFactor, b);

        // Panning keeps the total power equal. In the middle both sides get a factor of about 1;
        // at −1 the left gets 1.414 and the right 0.
        float gain = DecibelsToGain(tone.Gain) * (tone.Waveform is Waveform.Noise or Waveform.Crackle ? GetNoiseMakeUpGain(tone) : 1),
            angle = (tone.Pan + 1) * MathF.PI / 4,
            l0 = MathF.Cos(angle) * 1.414f * gain,
            r0 = MathF.Sin(angle) * 1.414f * gain;
        // Attack and fade are at least one sample long because both are used as divisors. If the
        // buffer cuts the tone short, the fade shrinks with it.
        int attack = Math.Max(1, (int)(tone.Attack * SampleRate)),
            end = attack + (int)(hold * SampleRate),
            fade = Math.Max(1, count - end);
        // After the decay time, e^−5 or .7% of the distance to the sustain level is left. Over the
        // fade, the release falls to e^−6.9, about a thousandth.
        float sink = MathF.Exp(-5 / (Math.Max(tone.Decay, .001f) * SampleRate)),
            fall = MathF.Exp(-6.9f / fade);
        float strength = 1,
            release = 1,
            flutter = 0;
        for (int i = 0; i < count; i++)
        {
            float level;
            if (i < attack)
                level = (float)i / attack;
            else
            {
                // The release starts from the strength reached so far, so there is no jump when
                // the hold ends.
                if (i < end)
                    strength = tone.Sustain + (strength - tone.Sustain) * sink;
                else
                    release *= fall;
                level = strength * release;
                // The release doesn't quite reach 0, so the last 200 samples, about 4.5 ms, also
                // fade in a straight line to avoid a click.
                if (count - i < 200)
                    level *= (count - i) / 200f;
            }
            if (tone.TremoloRate > 0)
            {
                flutter += tone.TremoloRate / SampleRate;
                // The level swings between 1 − TremoloDepth and 1: a depth of .4 starts at .8 and
                // moves between .6 and 1.
                level *= 1 - tone.TremoloDepth * (.5f + .5f * Sine(flutter));
            }
            float x = a[i] * level,
                y = isWide ? b[i] * level : x;
            if (tone.Distortion > 0)
            {
                // This comes after the envelope, so the quiet end of a tone is distorted less than
                // its loud part.
                x = MathF.Tanh(x * (1 + tone.Distortion));
                y = isWide ? MathF.Tanh(y * (1 + tone.Distortion)) : x;
            }
            left[start + i] += x * l0;
            right[start + i] += y * r0;
        }
    }

    /// <summary>The gain that restores the level of filtered noise. Noise contains all frequencies, so a filter leaves little of it.</summary>
    static float GetNoiseMakeUpGain(Tone tone)
    {
        // Estimates how wide a band the filters leave, from their starting frequencies, so a sweep
        // doesn't change the gain. With just a low-pass at 2000 Hz it is √(22050 / 2000), about
        // 3.3.
        float wide = SampleRate / 2f;
        if (tone.LowPass > 0)
            wide = Math.Min(wide, tone.LowPass);
        if (tone.BandPass > 0)
            wide = Math.Min(wide, tone.BandPass * 1.6f / tone.Resonance);
        if (tone.Vowels != "")
            wide = Math.Min(wide, 1500);
        // The high-pass takes away at most 80% of the band, which keeps the divisor above 0 even
        // if it lies above the low-pass.
        return MathF.Sqrt(SampleRate / 2f / (wide - Math.Min(tone.HighPass, wide * .8f)));
    }

    /// <param name="vibratoFadeIn">Seconds until the vibrato of a note has reached its full depth.</param>
    static void AddWaveform(
        Tone tone,
        float pitchFactor,
        float vibratoFadeIn,
        ref NoiseRandom random,
        Span<float> a,
        Span<float> b,
        float toLeft,
        float toRight
    )
    {
        if (tone.Waveform == Waveform.Pluck)
        {
            // A plucked string ignores pitch sweep, vibrato, drift and modulation.
            AddPluckedString(tone.Pitch * pitchFactor, ref random, a, b, toLeft, toRight);
            return;
        }
        // Unison voices start at random phases, because voices that start together would add up to
        // one loud peak.
        float phase = tone.Waveform is Waveform.Sine or Waveform.Triangle && tone.UnisonVoices == 1 ? 0 : random.NextFraction(),
            bendPhase = 0;
        // The pitch starts at Pitch and nears PitchTo by a constant factor per update. From 880 to
        // 440 Hz, about 443 Hz is reached after PitchSweepTime. Without a PitchTo the distance is
        // 0 and the pitch stays.
        float to = (tone.PitchTo > 0 ? tone.PitchTo : tone.Pitch) * pitchFactor,
            away = tone.Pitch * pitchFactor - to,
            nearer = MathF.Exp(-5f * SamplesPerParameterUpdate / (tone.PitchSweepTime * SampleRate));
        float bend = tone.ModulationDepth,
            bendFade = tone.ModulationDecay > 0 ? MathF.Exp(-5f * SamplesPerParameterUpdate / (tone.ModulationDecay * SampleRate)) : 1;
        float wander = 0,
            wanderTo = 0,
            step = 0,
            spark = 0;
        for (int i = 0; i < a.Length; i++)
        {
            if (i % SamplesPerParameterUpdate == 0)
            {
                float hertz = to + away;
                away *= nearer;
                bend *= bendFade;
                if (tone.VibratoDepth > 0)
                    hertz *= MathF.Pow(
                        2,
                        tone.VibratoDepth
                            / 12
                            * Sine(tone.VibratoRate * i / SampleRate)
                            * (vibratoFadeIn > 0 ? MathF.Min(1, i / (vibratoFadeIn * SampleRate)) : 1)
                    );
                if (tone.PitchDrift > 0)
                {
                    // Picks a new target every 1024 samples, about 23 ms. Moving 5% closer at each
                    // update makes the pitch glide instead of jump; PitchDrift is the limit in
                    // semitones.
                    if (i % (SamplesPerParameterUpdate * 64) == 0)
                        wanderTo = random.NextSignedFraction();
                    wander += (wanderTo - wander) * .05f;
                    hertz *= MathF.Pow(2, tone.PitchDrift / 12 * wander);
                }
                // The part of a turn per sample. The cap below one half keeps the two ranges in
                // GetPolyBlepCorrection from overlapping.
                step = Math.Min(hertz / SampleRate, .45f);
            }
            float x;
            switch (tone.Waveform)
            {
                case Waveform.Noise:
                    x = random.NextSignedFraction();
                    break;
                case Waveform.Crackle:
                    // Here the step is the chance of a new spark in each sample, so a pitch of 50
                    // Hz gives about 50 sparks a second. Each dies down by half in about 38
                    // samples.
                    if (random.NextFraction() < step)
                        spark = random.NextFraction() * 3;
                    x = spark * random.NextSignedFraction();
                    spark *= .982f;
                    break;
                default:
                    float shift = 0;
                    // Phase modulation by a sine at ModulationRatio times the pitch. A depth of 1
                    // shifts the phase by up to .159 turns, about one radian.
                    if (tone.ModulationRatio > 0)
                    {
                        bendPhase += step * tone.ModulationRatio;
                        bendPhase -= (int)bendPhase;
                        shift = bend * Sine(bendPhase) * .159f;
                    }
                    float turn = phase + shift;
                    // The shift can be negative, so this needs Floor, whereas the cast is enough
                    // for the phase, which only grows.
                    turn -= MathF.Floor(turn);
                    // A saw jumps down once per turn, so its correction is subtracted. A square
                    // jumps up at 0 and down at one half, so it gets two corrections, the second
                    // moved by half a turn.
                    x = tone.Waveform switch
                    {
                        Waveform.Sine => Sine(turn),
                        Waveform.Triangle => 4 * MathF.Abs(turn - .5f) - 1,
                        Waveform.Saw => 2 * turn - 1 - GetPolyBlepCorrection(turn, step),
                        _ => (turn < .5f ? 1 : -1) + GetPolyBlepCorrection(turn, step) - GetPolyBlepCorrection(turn < .5f ? turn + .5f : turn - .5f, step),
                    };
                    phase += step;
                    phase -= (int)phase;
                    break;
            }
            a[i] += x * toLeft;
            if (i < b.Length)
                b[i] += x * toRight;
        }
    }

    /// <summary>The correction that smooths the jumps in a saw or square wave (PolyBLEP). Without it, there would be aliasing.</summary>
    static float GetPolyBlepCorrection(float turn, float step)
    {
        // Rounds off the sample on either side of a jump. With a step of .01, turn .005 gives −.25
        // and turn .995 gives .25, so a rising square passes through −.75 and .75 instead of −1
        // and 1.
        if (turn < step)
        {
            turn /= step;
            return turn + turn - turn * turn - 1;
        }
        if (turn > 1 - step)
        {
            turn = (turn - 1) / step;
            return turn * turn + turn + turn + 1;
        }
        return 0;
    }

    /// <summary>
    /// Sends a burst of noise round a delay line one period long (Karplus-Strong), which turns it
    /// into a tone of that pitch. The frequency must be above 0.
    /// </summary>
    static void AddPluckedString(float hertz, ref NoiseRandom random, Span<float> a, Span<float> b, float toLeft, float toRight)
    {
        // The averaging in the loop delays by another half sample, which is taken off here. At 441
        // Hz, the period of 100 samples becomes 99.5: a line of 100 entries, read halfway between
        // two.
        float length = SampleRate / hertz - .5f;
        var line = new float[(int)length + 1];
        float soft = 0;
        for (int i = 0; i < line.Length; i++)
            line[i] = soft += (random.NextSignedFraction() - soft) * .5f;
        // Applied once per period, this brings the string to a thousandth after .6 + 500 / (hertz
        // + 100) seconds: 3.1 at 100 Hz, 1.6 at 400 Hz.
        float part = length - (int)length,
            damp = MathF.Exp(-6.9f / (hertz * (.6f + 500 / (hertz + 100)))),
            before = 0;
        for (int i = 0, at = 0; i < a.Length; i++)
        {
            int next = at + 1 == line.Length ? 0 : at + 1;
            float x = line[at] * part + line[next] * (1 - part);
            // Averaging with the previous sample weakens high overtones on each round, so the tone
            // grows duller as it fades.
            line[at] = (x + before) * .5f * damp;
            before = x;
            at = next;
            a[i] += x * toLeft * 1.6f;
            if (i < b.Length)
                b[i] += x * toRight * 1.6f;
        }
    }

    /// <summary>
    /// Runs the filters one after the other in place. Each call starts with fresh filter state, so
    /// left and right don't mix.
    /// </summary>
    static void ApplyFilters(Tone tone, float cutoffFactor, Span<float> a)
    {
        if (tone.Vowels != "")
            ApplyFormants(tone, a);
        ApplySweepingFilter(
            a,
            tone.BandPass,
            tone.BandPassTo,
            tone.FilterSweepTime,
            tone.Resonance,
            cutoffFactor,
            static (ref AudioFilter f, float x) => f.ApplyBandPass(x)
        );
        ApplySweepingFilter(
            a,
            tone.LowPass,
            tone.LowPassTo,
            tone.FilterSweepTime,
            tone.Resonance,
            cutoffFactor,
            static (ref AudioFilter f, float x) => f.ApplyLowPass(x)
        );
        // The high-pass has a fixed resonance and, with a factor of 1, doesn't follow the pitch of
        // the note.
        ApplySweepingFilter(a, tone.HighPass, tone.HighPassTo, tone.FilterSweepTime, .7f, 1, static (ref AudioFilter f, float x) => f.ApplyHighPass(x));
    }

    delegate float FilterFunction(ref AudioFilter filter, float x);

    static void ApplySweepingFilter(Span<float> a, float from, float to, float time, float resonance, float cutoffFactor, FilterFunction pass)
    {
        // A frequency of 0 turns the filter off, and a target of 0 means no sweep.
        if (from <= 0)
            return;
        if (to <= 0)
            to = from;
        float away = (from - to) * cutoffFactor,
            nearer = MathF.Exp(-5f * SamplesPerParameterUpdate / (time * SampleRate));
        to *= cutoffFactor;
        var filter = new AudioFilter();
        for (int i = 0; i < a.Length; i++)
        {
            // A steady filter is set up once. In a sweep, new factors leave the integrators alone,
            // so the sound goes on without a break.
            if (i % SamplesPerParameterUpdate == 0 && (i == 0 || from != to))
            {
                filter.SetFrequency(to + away, resonance);
                away *= nearer;
            }
            a[i] = pass(ref filter, a[i]);
        }
    }

    static void ApplyFormants(Tone tone, Span<float> a)
    {
        Span<AudioFilter> mouth = stackalloc AudioFilter[3];
        // Memory from stackalloc isn't guaranteed to be zero, and leftover values would sound as
        // noise.
        mouth.Clear();
        for (int i = 0; i < a.Length; i++)
        {
            if (i % (SamplesPerParameterUpdate * 4) == 0)
            {
                // Glides through the vowels over the whole tone. Halfway through "ai" the place is
                // .5, and the first resonance lies at 500 Hz, between 730 and 270. A single vowel
                // blends with itself.
                float place = (tone.Vowels.Length - 1) * (float)i / a.Length;
                int at = (int)place;
                float[] from = GetFormants(tone.Vowels[at]),
                    to = GetFormants(tone.Vowels[Math.Min(at + 1, tone.Vowels.Length - 1)]);
                for (int f = 0; f < 3; f++)
                    mouth[f].SetFrequency((from[f] + (to[f] - from[f]) * (place - at)) / tone.ThroatLength, 5 + f * 2);
            }
            float x = a[i];
            // The three resonances filter the same input side by side; in a row, each would remove
            // what the others let through.
            a[i] = 2.2f * (mouth[0].ApplyBandPass(x) + .6f * mouth[1].ApplyBandPass(x) + .35f * mouth[2].ApplyBandPass(x)) + .04f * x;
        }
    }
}
