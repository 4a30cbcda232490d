namespace Vornic.Engine;

/// <summary>The last steps for a finished sound or piece of music: filters out rumble and hiss, sets the loudness and prevents clipping.</summary>
static class Mastering
{
    /// <summary>The loudness of sounds whose <see cref="SoundRecipe.Gain"/> is 0, in decibels relative to full scale, measured in their loudest tenth of a second. Music has its own.</summary>
    public const float TargetLoudness = -17;

    /// <summary>Measures how loud people hear a sound, in decibels relative to full scale. High frequencies count more than low ones. The result is that of the loudest stretch of <paramref name="window"/> seconds, or, with <paramref name="ofWholeSound"/>, that of the whole sound.</summary>
    public static float MeasureLoudness(Span<float> left, Span<float> right, float window = .1f, bool ofWholeSound = false)
    {
        int length = (int)(window * Synth.SampleRate);
        double sum = 0,
            most = 0,
            total = 0;
        var squares = new float[length];
        AudioFilter l = new(),
            r = new(),
            lh = new(),
            rh = new();
        l.SetFrequency(60, .5f);
        r.SetFrequency(60, .5f);
        lh.SetFrequency(1700, .7f);
        rh.SetFrequency(1700, .7f);
        for (int i = 0, at = 0; i < left.Length; i++)
        {
            float a = l.ApplyHighPass(left[i]),
                b = r.ApplyHighPass(right[i]);
            a += lh.ApplyHighPass(a) * .58f;
            b += rh.ApplyHighPass(b) * .58f;
            float square = (a * a + b * b) / 2;
            sum += square - squares[at];
            total += square;
            squares[at] = square;
            if (++at == length)
                at = 0;
            most = Math.Max(most, sum);
        }
        return 10 * (float)Math.Log10(Math.Max(ofWholeSound ? total / left.Length : most / length, 1e-12));
    }

    /// <summary>Prevents clipping: leaves samples up to 0.6 unchanged and compresses louder ones smoothly, so that none reaches full scale.</summary>
    public static float SoftClip(float x)
    {
        const float knee = .6f,
            rest = .96f - knee;
        float size = MathF.Abs(x);
        return size <= knee ? x : MathF.CopySign(knee + rest * MathF.Tanh((size - knee) / rest), x);
    }

    /// <summary>Brings a sound to this loudness and converts it to 16-bit samples, left and right interleaved. Unless it loops, its start and end are faded, which prevents clicks.</summary>
    public static NativeArray<short> Normalize(Span<float> left, Span<float> right, float loudness, bool byAverageLoudness = false, bool loops = false)
    {
        float gain = Synth.DecibelsToGain(loudness - MeasureLoudness(left, right, ofWholeSound: byAverageLoudness));
        var samples = new NativeArray<short>(left.Length * 2);
        int fade = loops ? 0 : Math.Min(300, left.Length / 4);
        for (int i = 0; i < left.Length; i++)
        {
            float edge = fade == 0 ? 1 : Math.Min(1, Math.Min((i + 1) / 12f, (float)(left.Length - 1 - i) / fade));
            samples[i * 2] = (short)(SoftClip(left[i] * gain) * edge * short.MaxValue);
            samples[i * 2 + 1] = (short)(SoftClip(right[i] * gain) * edge * short.MaxValue);
        }
        return samples;
    }

    /// <summary>Damps the highest frequencies, as air does. Without this, sounds made of noise would hiss.</summary>
    public static void DampHighFrequencies(Span<float> samples)
    {
        var filter = new AudioFilter();
        filter.SetFrequency(9500, .6f);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = filter.ApplyLowPass(samples[i]);
    }

    /// <summary>A high-pass filter that removes frequencies too low to hear, and any constant offset from zero.</summary>
    public static void RemoveRumble(Span<float> samples, bool loops = false)
    {
        var filter = new AudioFilter();
        filter.SetFrequency(32, .7f);
        // Runs the end of a loop through the filter first. Otherwise there would be a click where it starts again.
        if (loops)
            foreach (float sample in samples[Math.Max(0, samples.Length - Synth.SampleRate)..])
                filter.ApplyHighPass(sample);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = filter.ApplyHighPass(samples[i]);
    }
}
