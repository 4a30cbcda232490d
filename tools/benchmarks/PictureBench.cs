/*
 * Draws the same kind of crowded fight at one quality level after another and prints the median
 * time of a frame for each. Every count gets a new host and data folder, while the levels of one
 * count share a running fight.
 */
namespace Vornic.Tools;

/// <summary>Measures drawing a full street at each level of <see cref="GraphicsQuality"/>.</summary>
static class PictureBench
{
    const int Frames = 60;

    public static void Run(int[] counts)
    {
        foreach (int count in counts)
            Run(count);
    }

    static void Run(int count)
    {
        using var folder = new TempFolder();
        using var host = new Host(folder.Options(window: true) with { Unattended = true });
        TrialStage.StartGame(host);
        host.Step(1 / 30f);
        var crowd = new Crowd(count, around: 7);
        for (int i = 0; i < Frames; i++)
        {
            crowd.Fill();
            host.Step(1 / 30f);
        }
        // Waits for the models before the first measured frame, so that their preparation doesn't
        // count as drawing.
        Models.Prepare(General.gameRoot).Wait();
        for (int level = GraphicsQuality.Reduction; level <= GraphicsQuality.MaxReduction; level++)
        {
            GraphicsQuality.SetMinReduction(level);
            var times = new Timings();
            for (int i = 0; i < Frames; i++)
            {
                crowd.Fill();
                host.StepAndDraw(1 / 30f);
                times.Add(Window.LastFrameMilliseconds);
            }
            // The median keeps a few slow frames after the change of level from shifting the
            // result.
            Console.WriteLine($"{count} monsters at quality {level}: {times.Median:0.0} ms a frame, {Host.DrawCallCount} draw calls");
        }
    }
}
