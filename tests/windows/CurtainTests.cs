/*
 * Holds back the task that Curtain.Await waits for and checks what the game does meanwhile and
 * afterwards. A test starts the wait, steps some frames, completes or fails the task, and then
 * looks at the callbacks noted in came or at the windows. AssertOpen is the common end state: no
 * curtain, normal time scale, the frame rate from before and no touch mask.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>What happens while the curtain waits for the next scene.</summary>
public class CurtainTests : RunningGame
{
    readonly TaskCompletionSource making = new();
    readonly List<string> came = [];

    readonly int frameRate;

    public CurtainTests()
    {
        Tools.Screens.Begin(host, stage: 100020);
        // Read before a curtain exists, so it is the rate that has to come back.
        frameRate = Time.TargetFrameRate;
    }

    static bool IsCovered => Scenes.Find(nameof(Curtain)) != null;

    void AssertOpen()
    {
        Assert.False(IsCovered || Screen.IsSceneCovered);
        Assert.Equal((1, frameRate), (BaseScene.TimeScale, Time.TargetFrameRate));
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyTheLastRequestCounts(bool isReady)
    {
        var later = new TaskCompletionSource();
        Curtain.Await(making.Task, () => came.Add("first"));
        Steps(5);
        if (isReady)
            later.SetResult();
        // This second wait replaces the first, so completing the first task afterwards must
        // neither run its callback nor cut this wait short.
        Curtain.Await(later.Task, () => came.Add("last"));
        making.SetResult();
        Steps(5);
        // In the ready case the result is already set, and SetResult would throw.
        later.TrySetResult();
        Seconds(1);
        Assert.Equal(["last"], came);
        AssertOpen();
    }

    [Fact, Faults]
    public void ItOpensEvenIfTheSceneFails()
    {
        Curtain.Await(making.Task, () => throw new InvalidOperationException("a broken scene"));
        Steps(5);
        // The task fails here, and the callback would throw as well if it were run.
        making.SetException(new IOException("a broken model"));
        Seconds(1);
        AssertOpen();
    }

    [Fact]
    public void PicturesBecomeRareOnlyInALongWait()
    {
        Curtain.Await(making.Task, () => came.Add("scene"));
        Steps(2);
        Assert.Equal(frameRate, Time.TargetFrameRate);
        Seconds(1);
        Assert.InRange(Time.TargetFrameRate, 1, frameRate - 1);
        making.SetResult();
        Seconds(1);
        AssertOpen();
    }

    [Fact]
    public void NothingOpensBehindIt()
    {
        Curtain.Await(making.Task, () => came.Add("scene"));
        SystemMgr.Current.m_MiscMgr.AddDialogue(1007);
        // The dialogue stays queued however long the wait is, and comes up once the curtain has
        // gone.
        Seconds(10);
        Assert.False(UIManager.Instance.HasPopup);
        making.SetResult();
        Seconds(2);
        Assert.True(UIManager.Instance.CheckPanelExit(Wndid.DialogueUI));
    }
}
