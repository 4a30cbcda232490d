using System.Buffers.Binary;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vornic.Tools;

/// <summary>Writes sounds as WAV files with a picture of each: its volume, and below it a spectrogram.</summary>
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
        var command = new Command("sounds", "Writes sounds as WAV files, with a sheet of their pictures.") { folder, name };
        command.SetAction(said => Run(said.GetRequiredValue(folder), said.GetRequiredValue(name)));
        return command;
    }

    public static int Run(string folder, string filter)
    {
        Vornic.Content.GameContent.Register();
        Directory.CreateDirectory(folder);
        var names = Sounds.Names.Where(n => n.Contains(filter, StringComparison.OrdinalIgnoreCase)).ToList();
        if (names.Count == 0)
        {
            Console.WriteLine($"No sound's name contains '{filter}'.");
            return 1;
        }
        Console.WriteLine($"{"", -28} seconds  peak  loud  centre Hz   deep middle high (%)");
        int rows = (names.Count + Columns - 1) / Columns;
        using var sheet = SKSurface.Create(new SKImageInfo(Wide * Columns, (High + 22) * rows));
        sheet.Canvas.Clear(new(20, 22, 30));
        var sounds = names.Select(n => Sounds.Find(n)!).ToList(); // found one after the other, then rendered in parallel
        var made = new (short[] Samples, SKBitmap Picture, string Row)[names.Count];
        Parallel.For(
            0,
            names.Count,
            new() { MaxDegreeOfParallelism = 4 },
            i =>
            {
                var samples = sounds[i].Render();
                made[i] = (samples, Draw(samples, out var row), row);
            }
        );
        using var font = new SKFont(SKTypeface.Default, 13);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (int i = 0; i < names.Count; i++)
        {
            Console.WriteLine($"{names[i], -28} {made[i].Row}");
            float x = i % Columns * Wide,
                y = i / Columns * (High + 22);
            sheet.Canvas.DrawBitmap(made[i].Picture, x, y + 18, new SKSamplingOptions());
            sheet.Canvas.DrawText($"{names[i]}  {made[i].Samples.Length / 2f / Rate:0.00} s", x + 4, y + 14, SKTextAlign.Left, font, paint);
            WriteWave(Path.Combine(folder, names[i].Replace('/', '_') + ".wav"), made[i].Samples);
        }
        using var data = sheet.Snapshot().Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(Path.Combine(folder, "sounds.png"), data.ToArray());
        return 0;
    }

    static SKBitmap Draw(short[] samples, out string row)
    {
        int length = samples.Length / 2;
        var mono = new float[length + Window];
        float peak = 0;
        for (int i = 0; i < length; i++)
        {
            mono[i] = (samples[i * 2] + samples[i * 2 + 1]) / 65536f;
            peak = Math.Max(peak, Math.Max(Math.Abs((float)samples[i * 2]), Math.Abs((float)samples[i * 2 + 1])) / 32768);
        }
        var picture = new SKBitmap(Wide - 6, High);
        int top = High / 3,
            below = High - top;
        double sum = 0,
            weighted = 0,
            deep = 0,
            high = 0;
        for (int x = 0; x < picture.Width; x++)
        {
            int from = (int)((long)x * length / picture.Width),
                to = (int)((long)(x + 1) * length / picture.Width);
            float most = 0;
            for (int i = from; i < Math.Max(to, from + 1); i++)
                most = Math.Max(most, Math.Abs(mono[i]));
            for (int y = 0; y < top; y++)
                picture.SetPixel(x, y, Math.Abs(y - top / 2f) < most * top / 2 ? new(90, 200, 255) : new(30, 34, 46));
            var powers = Spectrum(mono.AsSpan(Math.Min(from, length), Window));
            for (int k = 1; k < powers.Length; k++)
            {
                double hertz = (double)k * Rate / Window,
                    power = powers[k];
                sum += power;
                weighted += power * hertz;
                if (hertz < 250)
                    deep += power;
                else if (hertz > 2500)
                    high += power;
            }
            for (int y = 0; y < below; y++)
            {
                double hertz = 40 * Math.Pow(450, 1 - (double)y / below); // 40 Hz to 18 kHz
                int k = Math.Clamp((int)(hertz * Window / Rate), 1, powers.Length - 1);
                float level = Math.Clamp((10 * (float)Math.Log10(powers[k] + 1e-12) + 75) / 65, 0, 1);
                picture.SetPixel(x, top + y, SKColor.FromHsl(260 - 220 * level, 90, 4 + 60 * level));
            }
        }
        row = FormattableString.Invariant(
            $"{(float)length / Rate, 7:0.00} {20 * Math.Log10(peak + 1e-6), 5:0.0} {Loudness(mono, length), 5:0.0} {weighted / (sum + 1e-12), 9:0} {100 * deep / (sum + 1e-12), 8:0} {100 * (sum - deep - high) / (sum + 1e-12), 5:0} {100 * high / (sum + 1e-12), 5:0}"
        );
        return picture;
    }

    /// <summary>The volume of the loudest tenth of a second, in decibels below full scale.</summary>
    static double Loudness(float[] mono, int length)
    {
        double most = 0;
        for (int from = 0; from < length; from += Rate / 40)
        {
            double sum = 0;
            for (int i = from; i < Math.Min(length, from + Rate / 10); i++)
                sum += mono[i] * mono[i];
            most = Math.Max(most, sum / (Rate / 10));
        }
        return 10 * Math.Log10(most + 1e-12);
    }

    static float[] Spectrum(ReadOnlySpan<float> samples)
    {
        var z = new System.Numerics.Complex[Window];
        for (int i = 0; i < Window; i++)
            z[Reverse(i)] = samples[i] * (.5 - .5 * Math.Cos(Math.Tau * i / Window));
        for (int size = 2; size <= Window; size *= 2)
        for (int from = 0; from < Window; from += size)
        for (int k = 0; k < size / 2; k++)
        {
            var odd = System.Numerics.Complex.FromPolarCoordinates(1, -Math.Tau * k / size) * z[from + k + size / 2];
            (z[from + k], z[from + k + size / 2]) = (z[from + k] + odd, z[from + k] - odd);
        }
        return [.. z.Take(Window / 2).Select(c => (float)(c.Magnitude * c.Magnitude / (Window * Window / 16.0)))];
    }

    static int Reverse(int i)
    {
        int back = 0;
        for (int bit = 1; bit < Window; bit <<= 1)
        {
            back = back << 1 | i & 1;
            i >>= 1;
        }
        return back;
    }

    internal static void WriteWave(string path, short[] samples, short sides = 2)
    {
        Span<byte> head = stackalloc byte[44];
        "RIFF"u8.CopyTo(head);
        "WAVEfmt "u8.CopyTo(head[8..]);
        "data"u8.CopyTo(head[36..]);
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
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
