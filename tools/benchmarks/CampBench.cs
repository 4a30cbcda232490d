namespace Vornic.Tools;

/// <summary>Measures a frame of a full camp at night with a hundred drops on the ground, without drawing.</summary>
static class CampBench
{
    const int Drops = 100;
    const float Seconds = 15;

    public static void Run()
    {
        using var folder = new TempFolder();
        using var host = new Host(folder.Options(window: false));
        Screens.Begin(host);
        TrialCamp.Grown(3, more: 34);
        TrialCamp.SkipTo(night: true);
        TrialCamp.Scatter(Drops);
        var camp = TrialCamp.Open();
        new TimedRun(host).For(Seconds);
        FrameProfiler.Reset();
        var times = new TimedRun(host).For(Seconds).Steps;
        Console.WriteLine(
            $"{camp.Bodies.Count} people and {camp.m_RedHeartNode.Children.Count} drops: {times.Median:0.00} ms a frame, {times.Worst:0.0} at worst"
        );
        Console.WriteLine($"    {string.Join(", ", FrameProfiler.FormatAverages(times.Count))}");
    }
}
