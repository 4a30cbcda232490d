namespace Vornic.Tools;

/// <summary>Measurements of a sound. docs/sound.md has the ranges that they should be in.</summary>
/// <param name="Attack">Milliseconds until the sound is loudest.</param>
/// <param name="Ring">The decay: milliseconds from the loudest moment until the level stays more than 20 dB below it.</param>
/// <param name="Centre">The spectral centroid in Hertz, weighted by the ear's sensitivity.</param>
/// <param name="Tone">How periodic the sound is: 0 is noise, 1 a pure tone.</param>
/// <param name="Hiss">The share of the power above 6500 Hertz.</param>
/// <param name="Apart">How much the variants of the sound differ, in decibels. 0 if there is only one.</param>
sealed record SoundMeasures(float Attack, float Ring, float Centre, float Tone, float Hiss, float Apart)
{
    const int Rate = 44100,
        Window = 2048,
        Step = 441;

    public static SoundMeasures Of(IReadOnlyList<float[]> takes)
    {
        float[] first = takes[0];
        var strength = Strength(first);
        int top = Array.IndexOf(strength, strength.Max()),
            from = Array.FindIndex(strength, x => x > strength[top] / 10),
            end = Array.FindLastIndex(strength, x => x > strength[top] / 10);
        var heard = Heard(first);
        var (centre, hiss) = Pitches(heard);
        float apart = 0;
        for (int i = 1; i < takes.Count; i++)
            apart += Distance(takes[i - 1], takes[i]) / (takes.Count - 1);
        return new(top - from, end - top, centre, Periodic(heard), hiss, apart);
    }

    /// <summary>The level of the next 10 milliseconds, for each millisecond.</summary>
    static float[] Strength(float[] samples)
    {
        var strength = new float[samples.Length * 1000 / Rate + 1];
        for (int i = 0; i < strength.Length; i++)
        {
            float sum = 0;
            foreach (float x in Piece(samples, i * Rate / 1000, Rate / 100))
                sum += x * x;
            strength[i] = MathF.Sqrt(sum);
        }
        return strength;
    }

    static ReadOnlySpan<float> Piece(float[] samples, int from, int length) =>
        samples.AsSpan(Math.Min(from, samples.Length), Math.Clamp(samples.Length - from, 0, length));

    static float[] Heard(float[] samples)
    {
        AudioFilter deep = new(),
            high = new();
        deep.SetFrequency(60, .5f);
        high.SetFrequency(1700, .7f);
        return [.. samples.Select(x => deep.ApplyHighPass(x)).Select(x => x + high.ApplyHighPass(x) * .58f)];
    }

    static (float Centre, float Hiss) Pitches(float[] samples)
    {
        var spectrum = new Spectrum(Window);
        var powers = new float[Window / 2];
        double all = 0,
            weighted = 0,
            hiss = 0;
        for (int from = 0; from < samples.Length; from += Window / 4)
        {
            spectrum.Measure(samples.AsSpan(from), powers);
            for (int k = 1; k < powers.Length; k++)
            {
                float hertz = (float)k * Rate / Window;
                all += powers[k];
                weighted += powers[k] * hertz;
                if (hertz > 6500)
                    hiss += powers[k];
            }
        }
        return ((float)(weighted / all), (float)(hiss / all));
    }

    /// <summary>The highest autocorrelation at the periods of tones from 50 to 2000 Hertz, averaged over the sound and weighted by its energy.</summary>
    static float Periodic(float[] samples)
    {
        double all = 0,
            alike = 0;
        for (int from = 0; from < samples.Length; from += Window / 2)
        {
            var piece = Piece(samples, from, Window);
            double energy = 0;
            foreach (float x in piece)
                energy += x * x;
            if (energy < 1e-6)
                continue;
            double best = 0;
            for (int lag = Rate / 2000; lag < Math.Min(Rate / 50, piece.Length * 3 / 4); lag++)
            {
                double both = 0,
                    one = 1e-9,
                    other = 1e-9;
                for (int i = lag; i < piece.Length; i++)
                {
                    both += piece[i] * piece[i - lag];
                    one += piece[i] * piece[i];
                    other += piece[i - lag] * piece[i - lag];
                }
                // With a long lag, little of a short sound overlaps, so the result is less reliable and counts less.
                best = Math.Max(best, both / Math.Sqrt(one * other) * Math.Min(1, 2 * Math.Min(one, other) / energy));
            }
            all += energy;
            alike += energy * best;
        }
        return (float)(alike / Math.Max(all, 1e-9));
    }

    /// <summary>The mean difference between two variants at equal loudness, in decibels, over all thirds of an octave and moments in which one can be heard.</summary>
    static float Distance(float[] one, float[] other)
    {
        var (a, b) = (Bands(one), Bands(other));
        float top = a.Concat(b).SelectMany(row => row).Max(),
            louder = a.SelectMany(row => row).Max() - b.SelectMany(row => row).Max(),
            sum = 0;
        int count = 0;
        for (int i = 0; i < Math.Max(a.Count, b.Count); i++)
        for (int band = 0; band < a[0].Length; band++)
        {
            float floor = top - 30,
                x = Math.Max(floor, i < a.Count ? a[i][band] : floor),
                y = Math.Max(floor, i < b.Count ? b[i][band] + louder : floor);
            if (x == floor && y == floor)
                continue;
            sum += Math.Abs(x - y);
            count++;
        }
        return sum / Math.Max(1, count);
    }

    static List<float[]> Bands(float[] samples)
    {
        const int length = 1024,
            bands = 24;
        var spectrum = new Spectrum(length);
        var powers = new float[length / 2];
        List<float[]> rows = [];
        for (int from = 0; from < samples.Length; from += Step)
        {
            spectrum.Measure(samples.AsSpan(from), powers);
            var row = new float[bands];
            for (int k = 1; k < powers.Length; k++)
                row[Math.Clamp((int)(3 * MathF.Log2((float)k * Rate / length / 60)), 0, bands - 1)] += powers[k];
            rows.Add([.. row.Select(power => 10 * MathF.Log10(power + 1e-9f))]);
        }
        return rows;
    }
}
