/*
 * Checks in what order background work is done and what is drawn or kept meanwhile. Tests that
 * must catch work half done hold it back with a gate, look at the state, then open the gate and
 * wait for the rest. Each of these waits ends after Patience, so work that never finishes fails a
 * test instead of hanging the run.
 */
namespace Vornic.Tests;

/// <summary>How models, ground and icons are made ready in the background.</summary>
public class PreparationTests
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    [Fact]
    public async Task WhatIsAwaitedOvertakesWhatIsOnlyPrepared()
    {
        using var gate = new ManualResetEventSlim();
        var end = TestContext.Current.CancellationToken;
        // One blocked job per worker fills the pool, so jobs queued later can't start in their
        // turn. A job returns true when the gate opens and false when its wait times out, which
        // the last check looks for.
        var busy = Enumerable.Range(0, WorkerPool.Shared.MaximumConcurrencyLevel).Select(_ => WorkerPool.Run(() => gate.Wait(Patience, end))).ToArray();
        var (next, wanted) = (WorkerPool.Run(() => 1), WorkerPool.Run(() => 2));
        var cached = WorkerPool.RunForCache(() => 3);

        // wanted was queued after next, so it finishes first only if it is moved ahead.
        WorkerPool.Prioritize(wanted);
        Assert.Equal(2, await wanted.WaitAsync(Patience, end));
        Assert.Equal(3, await cached.WaitAsync(Patience, end)); // the cache has a thread of its own
        Assert.False(next.IsCompleted);

        gate.Set();
        Assert.Equal(1, await next.WaitAsync(Patience, end));
        Assert.DoesNotContain(false, await Task.WhenAll(busy));
    }

    [Fact, Faults]
    public void AModelThatCantBeMadeIsEmptySoThatOthersDontMissIt()
    {
        var onlyCut = new ModelAsset("only cut", () => new Sculpt().BeginCut().Ball(default, 1));
        Assert.Empty(onlyCut.LoadTemporarily(isDetailed: false).Vertices);
    }

    [Fact]
    public void TheOldModelIsDrawnUntilAllNewOnesAreReady()
    {
        var end = TestContext.Current.CancellationToken;
        using var host = new Host(new() { Seed = 1 });
        using var gate = new ManualResetEventSlim();
        Models.Register("quick", () => new Sculpt().Ball(default, 1));
        Models.Register("slow", () => gate.Wait(Patience, end) ? new Sculpt().Ball(default, 1) : new());
        var (hero, tank) = (new Node("hero"), new Node("tank"));
        var (figure, hull, smoke) = (hero.Add<Model>(), tank.Add<Model>(m => m.ModelName = "quick"), tank.Add<Particles>());
        new Node("hat", hero) { Active = false }.Add<Model>();
        var turret = new Node("turret", tank).Add<Model>(m => m.ModelName = "slow");
        Renderer[] Drawn() =>
            [.. new Renderer[] { hull, smoke, turret }.SelectMany(r => r.StandIn is { IsNeeded: true } standIn ? standIn.RenderersInPlaceOf(r) : new[] { r })];

        Models.ShowUntilReady(hero, tank);
        hero.Active = false;
        Assert.True(SpinWait.SpinUntil(() => hull.Asset!.Prepare(isDetailed: false).IsCompleted, Patience));
        Assert.Equal([figure], Drawn());

        gate.Set();
        Assert.True(SpinWait.SpinUntil(() => turret.Asset!.Prepare(isDetailed: false).IsCompleted, Patience));
        Assert.Equal([figure], Drawn()); // still the same frame
        // Finished models take effect only here, so all parts change over together and not in the
        // middle of a frame.
        PendingAssets.Clear();
        Assert.Equal([hull, smoke, turret], Drawn());
    }

    /// <summary>
    /// Textures go by scene number until their sizes cover the excess: for 5, camp gives 3 and
    /// street 4, which is enough. For 99 yard goes too, but next stage stays, because its scene is
    /// the current 7.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "camp")]
    [InlineData(5, "camp,street")]
    [InlineData(99, "camp,street,yard")]
    public void GroundOfEarlierScenesGoesTheOldestFirst(long excess, string gone)
    {
        (string, long, int)[] idle = [("yard", 2, 6), ("street", 4, 5), ("next stage", 8, 7), ("camp", 3, 4)];
        Assert.Equal(gone, string.Join(',', FloorTextures.ChooseTexturesToUnload(idle, excess, currentSceneNumber: 7)));
    }

    [Fact]
    public void AFullAtlasHasRoomForTheWholePictureAndBeginsAnewWithTheNext()
    {
        const int side = 64,
            maxPages = 2;
        var packer = new AtlasPacker(side);
        var sizes = new Random(1);
        List<(int Page, int X, int Y, int Width, int Height)> taken = [];
        // Ends when a third page is begun, one more than maxPages, which is what ClearIfFull
        // counts as full.
        while (packer.PageCount <= maxPages)
        {
            var (width, height) = (sizes.Next(1, side), sizes.Next(1, side / 2));
            var (page, x, y) = packer.Allocate(width, height)!.Value;
            Assert.True(x + width <= side && y + height <= side);
            Assert.DoesNotContain(
                taken,
                other => other.Page == page && x < other.X + other.Width && other.X < x + width && y < other.Y + other.Height && other.Y < y + height
            );
            taken.Add((page, x, y, width, height));
        }
        Assert.True(packer.ClearIfFull(maxPages));
        Assert.False(packer.ClearIfFull(maxPages));
        // A picture as large as the page fits at the origin only if nothing placed earlier is
        // left.
        Assert.Equal((0, 0, 0), packer.Allocate(side, side));
        Assert.Null(packer.Allocate(side + 1, 1));
    }
}
