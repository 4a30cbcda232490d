namespace Vornic.Tools;

/// <summary>Measurements of a piece of music. docs/sound.md has the ranges that they should be in.</summary>
/// <param name="Colour">The spectrum: the power of each third of an octave relative to the total, in decibels.</param>
/// <param name="Range">The dynamic range: the difference between the loud and the soft parts, in decibels.</param>
/// <param name="Struck">The share of the bars in which a melody has a note on the first beat.</param>
/// <param name="Clashes">The share of the time in which two notes are a semitone apart.</param>
sealed record MusicMeasures(float[] Colour, float Range, float Struck, float Clashes)
{
    const int Rate = 44100,
        Window = 4096,
        Thirds = 27;
    const float Lowest = 32;

    public static MusicMeasures Of(float[] samples, Song? song) => new(Colours(samples), Loudness(samples), Strikes(song), Dissonance(song));

    public float Deep => Between(60, 150);
    public float Middle => Between(400, 1000);

    /// <summary>The power of a frequency range relative to the total, in decibels.</summary>
    float Between(float low, float high) => 10 * MathF.Log10(Enumerable.Range(Third(low), Third(high) - Third(low)).Sum(i => MathF.Pow(10, Colour[i] / 10)));

    static int Third(float hertz) => Math.Clamp((int)(3 * MathF.Log2(hertz / Lowest)), 0, Thirds - 1);

    public float To(MusicMeasures other) => MathF.Sqrt(Colour.Zip(other.Colour, (a, b) => (a - b) * (a - b)).Average());

    static float[] Colours(float[] samples)
    {
        var spectrum = new Spectrum(Window);
        var powers = new float[Window / 2];
        var sums = new double[Thirds];
        for (int from = 0; from + Window <= samples.Length; from += Window)
        {
            spectrum.Measure(samples.AsSpan(from), powers);
            for (int k = 3; k < powers.Length; k++)
                sums[Third((float)k * Rate / Window)] += powers[k];
        }
        double all = sums.Sum();
        return [.. sums.Select(sum => 10 * (float)Math.Log10(sum / all + 1e-6))];
    }

    static float Loudness(float[] samples)
    {
        List<double> levels = [];
        for (int from = 0; from + 3 * Rate <= samples.Length; from += Rate)
            levels.Add(Mastering.MeasureLoudness(samples.AsSpan(from, 3 * Rate), samples.AsSpan(from, 3 * Rate), ofWholeSound: true));
        if (levels.Count == 0)
            return 0;
        levels = [.. levels.Where(level => level > levels.Max() - 20).Order()]; // without the silence at the beginning and the end
        return (float)(levels[levels.Count * 95 / 100] - levels[levels.Count / 10]);
    }

    static float Strikes(Song? song)
    {
        int bars = 0,
            struck = 0;
        foreach (var part in song?.Instruments.Where(part => part.PlaysMelody) ?? [])
        foreach (var bar in part.Notes.GroupBy(note => (int)((note.StartBeat + .01f) / song!.BeatsPerBar)))
        {
            bars++;
            if (bar.Any(note => MathF.Abs(note.StartBeat - bar.Key * song!.BeatsPerBar) < .05f))
                struck++;
        }
        return (float)struck / Math.Max(1, bars);
    }

    static float Dissonance(Song? song)
    {
        const int steps = 8; // per beat
        if (song == null)
            return 0;
        var sounding = new HashSet<int>[song.LengthInBeats * steps];
        foreach (var part in song.Instruments.Where(part => part.Notes.DistinctBy(note => note.MidiNote).Count() > 1)) // without drums, which have a single key
        foreach (var note in part.Notes)
            for (int i = (int)MathF.Round(note.StartBeat * steps); i < MathF.Round((note.StartBeat + note.Length) * steps); i++)
                (sounding[i % sounding.Length] ??= []).Add((int)note.MidiNote % 12);
        return (float)sounding.Count(keys => keys?.Any(key => keys.Contains((key + 1) % 12)) == true) / sounding.Length;
    }
}
