/*
 * Films what the window shows after a change and reports which assets were still missing while it
 * could be seen. The constructor hangs Record on Window.AfterDraw, so frames run by Take become
 * shots, while those run by Wait are let pass. Take makes the change, runs frames until it is done
 * and hands over to Tell, which sums up the delays, prints them and has SaveStrip draw a strip.
 * Then Forget frees the pictures. The hook holds one film at a time, and Dispose clears it.
 */
using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Tools;

/// <summary>Keeps the pictures that follow a change, in real time, and names what they were shown without. What the curtain covers doesn't count.</summary>
sealed class TransitionFilm : IDisposable
{
    const int Scale = 2,
        StripLength = 9,
        NamesTold = 8;

    sealed record Shot(double Time, SKBitmap Picture, string[] Missing, float Curtain);

    readonly Host host;
    readonly string folder;
    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly List<Shot> shots = [];
    bool records;

    /// <summary>The changes after which something was shown too late.</summary>
    public List<string> Late { get; } = [];

    public TransitionFilm(Host host, string folder)
    {
        (this.host, this.folder) = (host, Directory.CreateDirectory(folder).FullName);
        Window.AfterDraw = Record;
    }

    public void Dispose()
    {
        Window.AfterDraw = null;
        Forget();
    }

    void Forget()
    {
        shots.ForEach(shot => shot.Picture.Dispose());
        shots.Clear();
    }

    static float CurtainAlpha => Scenes.Find(nameof(Curtain))?.Get<WidgetGroup>()?.Alpha ?? 0;

    /// <summary>Films until something has come and the curtain is gone, and some seconds more.</summary>
    public void Take(string name, Action? change = null, Func<bool>? until = null, float seconds = 2, Action? meanwhile = null)
    {
        (records, double begun) = (true, clock.Elapsed.TotalSeconds);
        change?.Invoke();
        Window.RunFrame(host);
        // Without until the comparison is null == false, which is false, so just the curtain is
        // waited for. Nothing else ends this loop, so until has to come true at some time.
        while (until?.Invoke() == false || CurtainAlpha > 0)
        {
            meanwhile?.Invoke();
            Window.RunFrame(host);
        }
        // The time told ends here: the seconds that follow are filmed, but are not part of it.
        double came = clock.Elapsed.TotalSeconds;
        while (clock.Elapsed.TotalSeconds < came + seconds)
            Window.RunFrame(host);
        records = false;
        Tell(name, begun, came - begun);
        Forget();
    }

    public void Wait(float seconds, Action? meanwhile = null)
    {
        for (double end = clock.Elapsed.TotalSeconds + seconds; clock.Elapsed.TotalSeconds < end; Window.RunFrame(host))
            meanwhile?.Invoke();
    }

    unsafe void Record()
    {
        if (!records)
            return;
        // Raylib collects what is drawn in a batch. Without this the last of it would be missing
        // from the pixels read.
        Rlgl.DrawRenderBatchActive();
        byte* pixels = Rlgl.ReadScreenPixels(Screen.Width, Screen.Height);
        var picture = new SKBitmap(new SKImageInfo(Screen.Width / Scale, Screen.Height / Scale, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using (var whole = new SKPixmap(picture.Info.WithSize(Screen.Width, Screen.Height), (nint)pixels))
        using (var small = picture.PeekPixels())
            whole.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear));
        Raylib.MemFree(pixels);
        shots.Add(new(clock.Elapsed.TotalSeconds, picture, [.. PendingAssets.Names], CurtainAlpha));
        if (shots.Count > 3 && IsDull(^2) && IsDull(^3)) // the long wait for what comes
        {
            // Drops the middle of a calm stretch. With calm shots at 0, 0.1, 0.2 and 0.3 s the one
            // at 0.2 goes, and once 0.4 is there the one at 0.3. As a shot lasts until the next,
            // the sums in Tell stay the same.
            shots[^2].Picture.Dispose();
            shots.RemoveAt(shots.Count - 2);
        }
    }

    /// <summary>
    /// Calm is fully covered, or bare with nothing missing; a half-drawn curtain never is. The
    /// curtain must also be as in the newest shot, so that the shots around a change of it are
    /// kept.
    /// </summary>
    bool IsDull(Index at) => shots[at] is { Curtain: 1 } or { Missing: [], Curtain: 0 } && shots[at].Curtain == shots[^1].Curtain;

    void Tell(string name, double begun, double took)
    {
        var late = new Dictionary<string, double>();
        double covered = 0;
        for (int i = 0; i + 1 < shots.Count; i++)
        {
            // A shot counts until the next was taken, so the last adds nothing. If an asset is
            // missing at 1.0 and 1.1 s and there at 1.3, it was 0.3 s late.
            double shown = shots[i + 1].Time - shots[i].Time;
            if (shots[i].Curtain == 1)
                covered += shown;
            else
                foreach (string asset in shots[i].Missing)
                    late[asset] = late.GetValueOrDefault(asset) + shown;
        }
        Console.WriteLine(
            FormattableString.Invariant($"{name}: {took:0.00} s, {(late.Count == 0 ? "complete" : $"{late.Count} came late")}")
                + (covered > 0 ? FormattableString.Invariant($", {covered:0.00} s of curtain") : "")
                + string.Concat(
                    late.OrderByDescending(one => one.Value).Take(NamesTold).Select(one => FormattableString.Invariant($"\n    {one.Value:0.00} s {one.Key}"))
                )
        );
        if (late.Count > 0)
            Late.Add(name);
        SaveStrip(Path.Combine(folder, name + ".jpg"), begun);
    }

    // The first pictures, those at which something was late or came, and the last.
    void SaveStrip(string file, double begun)
    {
        var changes = Enumerable.Range(1, shots.Count - 1).Where(i => !shots[i].Missing.SequenceEqual(shots[i - 1].Missing)).SelectMany(i => (int[])[i - 1, i]);
        var evenly = Enumerable.Range(0, StripLength).Select(i => i * (shots.Count - 1) / (StripLength - 1));
        // Seven places at most go to changes, so that the first and last shot fit, and even steps
        // fill the rest. With 17 shots and a change at index 5 this gives 0, 2, 4, 5, 6, 8, 10, 12
        // and 16.
        int[] chosen = [.. changes.Take(StripLength - 2).Append(0).Append(shots.Count - 1).Concat(evenly).Distinct().Take(StripLength).Order()];
        int width = Screen.Width / Scale,
            height = Screen.Height / Scale;
        const int head = 18;
        using var strip = new SKBitmap(width * chosen.Length, height + head);
        using (var canvas = new SKCanvas(strip))
        using (var ink = new SKPaint { Color = SKColors.White })
        using (var font = new SKFont(SKTypeface.Default, 13))
            for (int i = 0; i < chosen.Length; i++)
            {
                var shot = shots[chosen[i]];
                canvas.DrawBitmap(shot.Picture, i * width, head, SKSamplingOptions.Default);
                canvas.DrawText(
                    FormattableString.Invariant($"{shot.Time - begun:0.00} s, lacks {shot.Missing.Length}"),
                    i * width + 4,
                    head - 5,
                    SKTextAlign.Left,
                    font,
                    ink
                );
            }
        using var to = File.Create(file);
        strip.Encode(to, SKEncodedImageFormat.Jpeg, 80);
    }
}
