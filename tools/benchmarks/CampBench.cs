using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>What the full camp costs at night with a hundred drops lying about, and how long its tab takes to open.</summary>
static class CampBench
{
    const int Frames = 900,
        Drops = 100;
    const float Frame = 1 / 60f;

    public static void Run()
    {
        Measure(window: false, host => host.Step(Frame), "without its picture");
        Measure(window: true, host => host.Draw(Frame), "with its picture");
    }

    static void Measure(bool window, Action<Host> frame, string how)
    {
        using var host = new Host(
            new()
            {
                Window = window,
                Width = 540,
                Height = 960,
                Seed = 1,
                DataFolder = Directory.CreateTempSubdirectory("bench").FullName,
            }
        );
        Screens.Begin(host);
        TrialCamp.Grown(3, more: 34);
        TrialCamp.SkipTo(night: true);
        TrialCamp.Scatter(Drops);
        StageModels.PrepareCamp().Wait();
        frame(host);
        double first = Opening(),
            again = Opening();

        int frames = window ? Frames / 10 : Frames;
        for (int i = 0; i < Frames; i++)
            host.Step(Frame);
        Costs.Reset();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        double[] times = new double[frames];
        for (int i = 0; i < frames; i++)
            times[i] = Milliseconds(() => frame(host));
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Array.Sort(times);
        var camp = CampsiteUI.Shown!;
        Console.WriteLine(
            $"camp of {camp.Bodies.Count} people and {camp.m_RedHeartNode.Children.Count} drops {how}: {times[frames / 2]:0.000} ms a frame, {times[^1]:0.0} at worst, {bytes / frames} bytes"
        );
        Console.WriteLine(
            $"    opens in {first:0} ms, again in {again:0} ms; {(window ? $"{Host.DrawCalls} draw calls" : string.Join(", ", Costs.All(frames)))}"
        );

        // From the tap to the end of the first frame.
        double Opening()
        {
            TrialCamp.Turn(CommonUI.MainPage);
            frame(host);
            return Milliseconds(() =>
            {
                TrialCamp.Open();
                frame(host);
            });
        }
    }

    static double Milliseconds(Action work)
    {
        long before = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(before).TotalMilliseconds;
    }
}
