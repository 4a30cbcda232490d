/*
 * Measures when delayed calls arrive, by noting the game's total time at each call. The
 * constructor starts a fight and notes the time; a test then hangs a delay on a node, lets seconds
 * pass and compares the list of calls. The other tests look at whether nodes are still alive after
 * a while.
 */
namespace Vornic.Tests;

/// <summary>Components that act after a delay, or follow something, in a fight that can be paused.</summary>
public class DelayTests : RunningGame
{
    readonly Node node;
    readonly List<double> calls = [];
    readonly double begin;

    public DelayTests()
    {
        StartInFirstStage();
        node = new("late");
        begin = Time.Total;
    }

    /// <summary>
    /// Notes the seconds since the test began, rounded to tenths so that the length of a frame
    /// doesn't matter.
    /// </summary>
    void Call() => calls.Add(Math.Round(Time.Total - begin, 1));

    [Fact]
    public void EachDelayMayBeLongerThanTheLast()
    {
        // The offset is added to the delay after each call: the waits are 1, 1.5 and 2 seconds, so
        // the calls come at 1, 2.5 and 4.5. After the third the component removes itself.
        node.Add<DelayCallBack>(d =>
        {
            d.SetAction(Call, 1, true);
            d.SetCallTimes(3);
            d.SetLiveOffset(.5f);
        });
        Seconds(6);
        Assert.Equal([1, 2.5, 4.5], calls);
        Assert.Null(node.Get<DelayCallBack>());
    }

    // How many seconds it takes until it acts, if the fight is paused for the first second.
    public static TheoryData<string, Action<Node, Action>, double> Waits =>
        new()
        {
            { "game time", (n, call) => n.After(1, Clock.Game, call), 2 },
            { "frame time", (n, call) => n.After(1, Clock.Unpaused, call), 1 },
            { "the scene", (_, call) => General.mg.CurScene.After(1, call), 2 },
            { "frames of the game", (n, call) => n.Add<DelayFrameCallBack>().SetAction(call, 30), 2 },
            { "frames", (n, call) => n.Add<DelayFrameCallBack>().SetAction(call, 30, true), 1 },
        };

    [Theory, MemberData(nameof(Waits))]
    public void OnlySomeWaitForAHaltedFight(string clock, Action<Node, Action> start, double seconds)
    {
        // The delay starts while the fight is paused. One that heeds the pause begins to count at
        // 1.05 and acts at about 2; one that doesn't has acted at about 1, before the fight
        // resumes.
        General.mg.CurScene.Pause(this);
        start(node, Call);
        Seconds(1.05f);
        General.mg.CurScene.Resume(this);
        Seconds(2);
        Assert.True(calls is [var at] && Math.Abs(at - seconds) < .15, $"{clock}: {string.Join(' ', calls)}");
    }

    // A cached window is only hidden. Its delayed calls would otherwise run when it is opened again.
    [Fact]
    public void AWindowThatClosesDropsWhatItWasToDo()
    {
        var windows = UIManager.Instance;
        windows.CacheUI(Wndid.ShopPanel);
        windows.Show(Wndid.ShopPanel);
        windows.GetPanelCompent(Wndid.ShopPanel)!.Node.After(.5f, Clock.Unpaused, Call);
        windows.CloseUI(Wndid.ShopPanel);
        // Opened again at once, so a call left over from the first time would still have its half
        // second to run.
        windows.Show(Wndid.ShopPanel);
        Seconds(1);
        Assert.Empty(calls);
    }

    [Fact]
    public void ParkedThingsLiveOnAndDestroyedOnesDoNot()
    {
        var parked = new Node();
        parked.Add<DelayFarAway>();
        var gone = new Node();
        gone.Add<FrameDestroy>(d => d.DestroyFrame = 3);
        // Two frames are one fewer than DestroyFrame, so the node must still be there.
        Steps(2);
        Assert.True(gone.IsAlive());
        Seconds(1.1f);
        Assert.Equal((true, false), (parked.IsAlive(), gone.IsAlive()));
        Assert.Equal(10000, parked.Position.Z);
    }
}
