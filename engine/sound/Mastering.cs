namespace Vornic.Engine;

/// <summary>The last steps for a finished sound or piece of music: removes rumble, sets the loudness, and prevents clipping.</summary>
static class Mastering
{
    /// <summary>The loudness to which all sounds except music are brought, in decibels relative to full scale. It is measured in the loudest tenth of a second.</summary>
    public const float TargetLoudness = -17;

    /// <summary>The loudness of a sound as people hear it, where high frequencies count more than low ones, in decibels relative to full scale. Measured where the sound is loudest for <paramref name="window"/> seconds, or as the average of the whole sound.</summary>
    public static float MeasureLoudness(Span<float> left, Span<float> right, float window = .1f, bool average = false)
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
            float a = l.HighPass(left[i]),
                b = r.HighPass(right[i]);
            a += lh.HighPass(a) * .58f;
            b += rh.HighPass(b) * .58f;
            float square = (a * a + b * b) / 2;
            sum += square - squares[at];
            total += square;
            squares[at] = square;
            if (++at == length)
                at = 0;
            most = Math.Max(most, sum);
        }
        return 10 * (float)Math.Log10(Math.Max(average ? total / left.Length : most / length, 1e-12));
    }

    /// <summary>Prevents clipping: leaves samples below 0.6 unchanged and compresses higher ones smoothly, so that none exceeds full scale.</summary>
    public static float SoftClip(float x)
    {
        const float knee = .6f,
            rest = .96f - knee;
        float size = MathF.Abs(x);
        return size <= knee ? x : MathF.CopySign(knee + rest * MathF.Tanh((size - knee) / rest), x);
    }

    public static NativeArray<short> Normalize(Span<float> left, Span<float> right, float loudness, bool average = false, bool loops = false)
    {
        float gain = Synth.DecibelsToGain(loudness - MeasureLoudness(left, right, average: average));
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

    /// <summary>Damps the highest frequencies, as air does. Otherwise all sounds made of noise would hiss.</summary>
    public static void RollOffHighs(Span<float> samples)
    {
        var filter = new AudioFilter();
        filter.SetFrequency(9500, .6f);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = filter.LowPass(samples[i]);
    }

    /// <summary>A high-pass filter: removes frequencies too low to hear, and a constant offset.</summary>
    public static void RemoveRumble(Span<float> samples, bool loops = false)
    {
        var filter = new AudioFilter();
        filter.SetFrequency(32, .7f);
        // Runs the end of the loop through the filter first. Otherwise there would be a click between its end and its start.
        if (loops)
            foreach (float sample in samples[Math.Max(0, samples.Length - Synth.SampleRate)..])
                filter.HighPass(sample);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = filter.HighPass(samples[i]);
    }
}
