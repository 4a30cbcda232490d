/*
 * Measures two costs of the bare engine: copying a template, and moving many bodies that find
 * their way around walls. Each measurement creates its own host with a fixed seed, so the random
 * layout is repeatable. Both repeat the work before the figures that count, so that first-time
 * costs stay out of the averages.
 */
using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>Measures the engine without the game.</summary>
static class EngineBench
{
    const int Frames = 600,
        Walls = 12;

    public static void Run(int[] counts)
    {
        Copies();
        foreach (int count in counts)
            Crowd(count);
    }

    /// <summary>Bodies that follow a moving target around walls and avoid each other.</summary>
    static void Crowd(int count)
    {
        using var host = new Host(new() { Seed = 1 });
        // The mask has one bit for each layer, so layer 12 is 1 << 12 = 4096.
        NavGrid.WallMask = 1 << Walls;
        for (int i = 0; i < 25; i++)
            new Node("wall")
            {
                Position = new(GameRandom.Range(-15f, 15f), GameRandom.Range(-40f, 40f), 0),
                Angles = new(0, 0, GameRandom.Range(0, 180)),
                Layer = Walls,
            }.Add<BoxCollider>(b => b.Size = new(5, 1));
        // The scan comes after the walls are placed and before any walker asks for a walkable
        // spot. Its area reaches 5 units past the range of wall centres, while a wall's corner is
        // only about 2.55 from its centre.
        NavGrid.Scan(new(-20, -45), new(20, 45));
        var all = new List<PathFollower>();
        for (int i = 0; i < count; i++)
        {
            var node = new Node("walker") { Position = new(NavGrid.NearestWalkable(new(GameRandom.Range(-19f, 19f), GameRandom.Range(-44f, 44f))), 0) };
            node.Add<Body>();
            node.Add<CircleCollider>(c => c.Radius = .4f);
            node.Add<Avoidance>();
            all.Add(
                node.Add<PathFollower>(f =>
                {
                    f.MaxSpeed = 3;
                    f.Radius = .4f;
                    // At 30 steps a second this is six frames.
                    f.ReplanSeconds = .2f;
                    f.TurnSpeed = 300;
                })
            );
        }
        double worst = 0;
        long bytes = 0;
        var watch = new Stopwatch();
        for (int frame = -Frames; frame < Frames; frame++)
        {
            if (frame == 0)
            {
                // The warm-up ends here: time, worst frame and the count of bytes start anew,
                // while the bodies keep their places.
                watch.Reset();
                worst = 0;
                bytes = GC.GetAllocatedBytesForCurrentThread();
            }
            // The target runs on an ellipse by 0.3 radians a second, thus at 3 to 7.5 units a
            // second. The bodies, limited to 3, have to keep moving.
            var (sin, cos) = MathF.SinCos(frame * .01f);
            foreach (var one in all)
                one.Destination = new(cos * 10, sin * 25);
            // The watch adds up all frames, so the difference to this value is the time of one
            // step. Setting the destinations isn't timed.
            double before = watch.Elapsed.TotalMilliseconds;
            watch.Start();
            host.Step(1 / 30f);
            watch.Stop();
            worst = Math.Max(worst, watch.Elapsed.TotalMilliseconds - before);
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Console.WriteLine($"{count} bodies: {watch.Elapsed.TotalMilliseconds / Frames:0.000} ms a frame, {worst:0.0} at worst, {bytes / Frames} bytes");
    }

    static void Copies()
    {
        const int count = 500;
        using var host = new Host(new() { Seed = 1 });
        var template = Templates.Build(Figure);
        var copies = new List<Node>();
        double milliseconds = 0;
        for (int round = 0; round < 20; round++)
        {
            var watch = Stopwatch.StartNew();
            for (int i = 0; i < count; i++)
                copies.Add(template.Copy());
            // Each round overwrites the last value, so only the twentieth is reported. Destroying
            // the copies and the step after it lie outside the time.
            milliseconds = watch.Elapsed.TotalMilliseconds;
            foreach (var copy in copies)
                copy.DestroyNow();
            copies.Clear();
            host.Step(1 / 30f);
        }
        Console.WriteLine($"copy of 30 nodes: {milliseconds / count:0.000} ms");
    }

    /// <summary>
    /// Builds 30 nodes: the root, six bones on it, and the other 23 each below the newest of those
    /// six. Bones 1 to 4 thus hang side by side on bone 0. Every third bone, ten in all, has a
    /// model.
    /// </summary>
    static Node Figure()
    {
        var root = new Node("figure");
        root.Add<Body>();
        root.Add<CircleCollider>();
        root.Add<Animator>();
        for (int i = 0; i < 29; i++)
        {
            var bone = new Node("bone", i % 5 == 0 ? root : root.Children[^1]);
            if (i % 3 == 0)
                bone.Add<Model>();
        }
        return root;
    }
}
