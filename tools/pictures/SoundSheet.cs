/*
 * Renders the sounds whose names match a filter, and leaves a WAV file for each variant, one sheet
 * of pictures and printed tables of measurements. Run is the way through it: it builds a Made for
 * each sound in parallel, and each of these renders, writes, measures and draws on its own. Only
 * then does one thread put the pictures on the sheet. Sounds without a song are measured by
 * SoundMeasures and listed by Print, those with one by MusicMeasures and PrintMusic.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vornic.Tools;

/// <summary>Writes sounds as WAV files with a picture of each (its volume, and below it a spectrogram), and prints measurements.</summary>
static class SoundSheet
{
    const int Rate = 44100,
        Window = 1024,
        Wide = 300,
        High = 150,
        Columns = 5;

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder") { DefaultValueFactory = _ => "pictures/sounds" };
        var name = new Argument<string>("name") { Description = "Only sounds with this in their name.", DefaultValueFactory = _ => "" };
        var command = new Command("sounds", "Writes sounds as WAV files, with a sheet of their pictures, and prints what docs/sound.md has ranges for.")
        {
            folder,
            name,
        };
        command.SetAction(said => Run(said.GetRequiredValue(folder), said.GetRequiredValue(name)));
        return command;
    }

    public static int Run(string folder, string filter)
    {
        Vornic.Content.GameContent.Register();
        Directory.CreateDirectory(folder);
        var sounds = Sounds.Names.Where(n => n.Contains(filter, StringComparison.OrdinalIgnoreCase)).Select(n => Sounds.Find(n)!).ToList();
        if (sounds.Count == 0)
        {
            Console.WriteLine($"No sound's name contains '{filter}'.");
            return 1;
        }
        int rows = (sounds.Count + Columns - 1) / Columns;
        using var sheet = SKSurface.Create(new SKImageInfo(Wide * Columns, (High + 22) * rows));
        sheet.Canvas.Clear(new(20, 22, 30));
        var made = new Made[sounds.Count]; // generated in parallel
        // Each task writes only the slot of its own index, so the array needs no lock and keeps
        // the order of sounds, on which the drawing loop below relies.
        Parallel.For(0, made.Length, new() { MaxDegreeOfParallelism = 4 }, i => made[i] = new(sounds[i], folder));
        using var font = new SKFont(SKTypeface.Default, 13);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (int i = 0; i < made.Length; i++)
        {
            float x = i % Columns * Wide,
                y = i / Columns * (High + 22);
            sheet.Canvas.DrawBitmap(made[i].Picture, x, y + 18, new SKSamplingOptions());
            sheet.Canvas.DrawText($"{sounds[i]}  {sounds[i].Seconds:0.00} s", x + 4, y + 14, SKTextAlign.Left, font, paint);
        }
        using var data = sheet.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(Path.Combine(folder, "sounds.png"), data.ToArray());
        Print([.. made.Where(m => m.Sound.Song == null)]);
        PrintMusic([.. made.Where(m => m.Sound.Song != null)]);
        return 0;
    }

    /// <summary>A sound with its variants, written to disk and measured.</summary>
    sealed class Made
    {
        public readonly Sound Sound;
        public readonly SKBitmap Picture;
        public readonly float Peak,
            Loud;
        /// <summary>
        /// Just one of Measures and Music is set, by whether the sound has a song. Run splits the
        /// list by the same test, so the printing methods can take theirs as not null.
        /// </summary>
        public readonly SoundMeasures? Measures;
        public readonly MusicMeasures? Music;

        /// <summary>
        /// Needs at least one variant: loudness, picture and music measures come from the first
        /// alone, while the peak covers all and SoundMeasures compares them.
        /// </summary>
        public Made(Sound sound, string folder)
        {
            Sound = sound;
            List<float[]> variants = [];
            for (int variant = 0; variant < sound.VariantCount; variant++)
            {
                var samples = sound.Render(variant);
                WriteWave(Path.Combine(folder, $"{sound.Path.Replace('/', '_')}{(variant == 0 ? "" : $" {variant + 1}")}.wav"), samples);
                // The samples of the two channels alternate. Adding a pair and dividing by 65536
                // gives their mean on a scale of ±1: 16384 and 16384 become 0.5.
                variants.Add([.. samples.Chunk(2).Select(pair => (pair[0] + pair[1]) / 65536f)]);
                // The peak is taken from the single channels, before they are mixed. The cast
                // comes first because Math.Abs throws for a short of -32768.
                Peak = Math.Max(Peak, samples.Max(x => Math.Abs((float)x)) / short.MaxValue);
            }
            Loud = Mastering.MeasureLoudness(variants[0], variants[0], ofWholeSound: sound.Song != null);
            Picture = Draw(variants[0]);
            if (sound.Song == null)
                Measures = SoundMeasures.Of(variants);
            else
                Music = MusicMeasures.Of(variants[0], sound.Song);
        }

        /// <summary>
        /// Decibels relative to full scale: a peak of 0.5 is about -6. The small addend keeps
        /// silence finite, at -120.
        /// </summary>
        public float PeakLevel => 20 * MathF.Log10(Peak + 1e-6f);
    }

    static void Print(List<Made> sounds)
    {
        if (sounds.Count > 0)
            Console.WriteLine($"{"", -30} seconds  peak  loud  attack  ring  centre  tone  hiss  apart");
        foreach (var made in sounds)
        {
            var m = made.Measures!;
            Console.WriteLine(
                FormattableString.Invariant(
                    $"{made.Sound, -30} {made.Sound.Seconds, 7:0.00} {made.PeakLevel, 5:0.0} {made.Loud, 5:0.0} {m.Attack, 7:0} {m.Ring, 5:0} {m.Centre, 7:0} {m.Tone, 5:0.00} {100 * m.Hiss, 4:0}% {(made.Sound.VariantCount == 1 ? "     –" : $"{m.Apart, 6:0.0}")}"
                )
            );
        }
    }

    static void PrintMusic(List<Made> pieces)
    {
        if (pieces.Count == 0)
            return;
        Console.WriteLine();
        Console.WriteLine($"{"", -30} seconds  peak   deep middle  range struck clashes  nearest");
        foreach (var made in pieces)
        {
            var m = made.Music!;
            var nearest = pieces.Where(other => other != made).MinBy(other => m.To(other.Music!));
            Console.WriteLine(
                FormattableString.Invariant(
                    $"{made.Sound, -30} {made.Sound.Seconds, 7:0.0} {made.PeakLevel, 5:0.0} {m.Deep, 6:0.0} {m.Middle, 6:0.0} {m.Range, 6:0.0} {100 * m.Struck, 5:0}% {100 * m.Clashes, 3:0}%"
                ) + (nearest == null ? "" : FormattableString.Invariant($"  {m.To(nearest.Music!):0.0} dB from {nearest.Sound}"))
            );
        }
        var rows = new Data.Tables(TemplateHelper.Folder).Get<Data.Scene>().items;
        var chapters = pieces.Where(made => rows.Any(row => row.bgmName == made.Sound.Name)).ToList();
        // Skip(i + 1) takes each pair once, so 4 pieces give 6 distances. A single piece gives
        // none, and Average would throw on that.
        var pairs = chapters.SelectMany((one, i) => chapters.Skip(i + 1).Select(other => one.Music!.To(other.Music!))).ToList();
        if (pairs.Count > 0)
            Console.WriteLine(FormattableString.Invariant($"On average the pieces of two chapters are {pairs.Average():0.0} dB apart."));
    }

    static SKBitmap Draw(float[] samples)
    {
        var picture = new SKBitmap(Wide - 6, High);
        int top = High / 3,
            below = High - top;
        var spectrum = new Spectrum(Window);
        var powers = new float[Window / 2];
        for (int x = 0; x < picture.Width; x++)
        {
            // Each column stands for an equal share of the sound. In int the product would
            // overflow with more than about 7.3 million samples, some 166 seconds.
            int from = (int)((long)x * samples.Length / picture.Width),
                to = (int)((long)(x + 1) * samples.Length / picture.Width);
            float most = 0;
            // Looks at one sample at least, because from and to can be equal in a sound with fewer
            // samples than the picture has columns.
            for (int i = from; i < Math.Min(Math.Max(to, from + 1), samples.Length); i++)
                most = Math.Max(most, Math.Abs(samples[i]));
            for (int y = 0; y < top; y++)
                picture.SetPixel(x, y, Math.Abs(y - top / 2f) < most * top / 2 ? new(90, 200, 255) : new(30, 34, 46));
            // Only the 1024 samples from the column's start are measured, so in sounds over about
            // 6.8 seconds the spectrogram skips some between columns. The volume above it misses
            // none.
            spectrum.Measure(samples.AsSpan(from), powers);
            for (int y = 0; y < below; y++)
            {
                double hertz = 40 * Math.Pow(450, 1 - (double)y / below); // 40 Hz to 18 kHz
                // Rows are spaced evenly in pitch: y = 50 is about 849 Hz, which falls in bin 19.
                // The lowest row would get bin 0 and is raised to 1.
                int k = Math.Clamp((int)(hertz * Window / Rate), 1, powers.Length - 1);
                // Maps -75 dB to 0 and -10 dB to 1, and cuts off what is beyond. The addend avoids
                // the logarithm of 0.
                float level = Math.Clamp((10 * MathF.Log10(powers[k] + 1e-12f) + 75) / 65, 0, 1);
                picture.SetPixel(x, top + y, SKColor.FromHsl(260 - 220 * level, 90, 4 + 60 * level));
            }
        }
        return picture;
    }

    internal static void WriteWave(string path, short[] samples, short sides = 2)
    {
        Span<byte> head = stackalloc byte[44];
        "RIFF"u8.CopyTo(head);
        "WAVEfmt "u8.CopyTo(head[8..]);
        "data"u8.CopyTo(head[36..]);
        // The size that RIFF wants leaves out the first 8 bytes: 44 - 8 = 36, plus 2 bytes for
        // each sample.
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], 36 + samples.Length * 2);
        BinaryPrimitives.WriteInt32LittleEndian(head[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(head[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(head[22..], sides);
        BinaryPrimitives.WriteInt32LittleEndian(head[24..], Rate);
        BinaryPrimitives.WriteInt32LittleEndian(head[28..], Rate * 2 * sides);
        BinaryPrimitives.WriteInt16LittleEndian(head[32..], (short)(2 * sides));
        BinaryPrimitives.WriteInt16LittleEndian(head[34..], 16);
        BinaryPrimitives.WriteInt32LittleEndian(head[40..], samples.Length * 2);
        using var file = File.Create(path);
        file.Write(head);
        // The bytes go out as they lie in memory, which is the order that WAV needs if the machine
        // is little-endian.
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
