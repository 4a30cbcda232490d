namespace Vornic.Tools;

/// <summary>The power spectrum of a short piece of sound, by a fast Fourier transform. Index k stands for k × 44,100 / length Hertz.</summary>
sealed class Spectrum
{
    readonly int length;
    readonly float[] window,
        cos,
        sin,
        re,
        im;
    readonly int[] place;

    /// <param name="length">A power of two.</param>
    public Spectrum(int length)
    {
        this.length = length;
        int bits = int.Log2(length);
        window = [.. Enumerable.Range(0, length).Select(i => (float)(.5 - .5 * Math.Cos(Math.Tau * i / length)))];
        cos = [.. Enumerable.Range(0, length / 2).Select(i => (float)Math.Cos(Math.Tau * i / length))];
        sin = [.. Enumerable.Range(0, length / 2).Select(i => (float)-Math.Sin(Math.Tau * i / length))];
        place = [.. Enumerable.Range(0, length).Select(i => Enumerable.Range(0, bits).Sum(bit => (i >> bit & 1) << (bits - 1 - bit)))];
        (re, im) = (new float[length], new float[length]);
    }

    /// <summary>Measures the first samples. If there are too few, silence is added.</summary>
    public void Measure(ReadOnlySpan<float> samples, Span<float> powers)
    {
        for (int i = 0; i < length; i++)
            (re[place[i]], im[i]) = (i < samples.Length ? samples[i] * window[i] : 0, 0);
        for (int size = 2; size <= length; size *= 2)
        for (int from = 0; from < length; from += size)
        for (int k = 0, turn = 0; k < size / 2; k++, turn += length / size)
        {
            int a = from + k,
                b = a + size / 2;
            float x = re[b] * cos[turn] - im[b] * sin[turn],
                y = re[b] * sin[turn] + im[b] * cos[turn];
            (re[b], im[b]) = (re[a] - x, im[a] - y);
            (re[a], im[a]) = (re[a] + x, im[a] + y);
        }
        float full = length * length / 16f;
        for (int k = 0; k < powers.Length; k++)
            powers[k] = (re[k] * re[k] + im[k] * im[k]) / full;
    }
}
