/*
 * Drives a timer manager by hand with chosen time steps and compares the calls it makes, noted in
 * a list, with the expected ones. The test framework builds a new instance for each test, so
 * timers and notes are not shared between them.
 */
namespace Vornic.Tests;

public class TimerTests
{
    readonly TimerMgr timers = new();
    readonly List<string> calls = [];

    [Fact]
    public void ACountedTimerTellsItsLastCallAndKeepsWhatItOvershot()
    {
        int id = timers.AddTimer(1, 2, (dt, last) => calls.Add($"{dt} {last}"));
        // The 1.5 beyond the interval is kept and already covers the second one, so the next
        // update fires after only 0.25. Each call is told the time since the call before it.
        timers.Update(2.5f); // a timer fires only once per update, however long that was
        timers.Update(.25f);
        Assert.Equal(["2.5 False", "0.25 True"], calls);
        Assert.Null(timers.GetTimer(id));
    }

    [Fact]
    public void TimersMayComeAndGoInsideACallback()
    {
        int victim = 0;
        timers.AddTimer(
            0,
            1,
            (_, _) =>
            {
                calls.Add("killer");
                timers.RemoveTimer(victim);
                timers.AddTimer(0, 1, (_, _) => calls.Add("child"));
            }
        );
        // The first callback reads this variable when it runs, so it sees the id assigned here.
        victim = timers.AddTimer(0, 0, (_, _) => calls.Add("victim"));
        timers.Update(.1f);
        Assert.Equal(["killer"], calls);
        // The child was added during the first update and has to wait for this one.
        timers.Update(.1f);
        Assert.Equal(["killer", "child"], calls);
    }

    [Fact]
    public void AFailingCallbackLeavesTheOthersAtWork()
    {
        int broken = timers.AddTimer(0, 0, (_, _) => throw new InvalidOperationException());
        // The exception reaches the caller of Update, and the broken timer has to be removed by
        // its id.
        Assert.Throws<InvalidOperationException>(() => timers.Update(.1f));
        timers.RemoveTimer(broken);
        timers.AddTimer(0, 0, (_, _) => calls.Add("works"));
        timers.Update(.1f);
        Assert.Equal(["works"], calls);
    }

    [Fact]
    public void JumpingToTheNextTimerFiresItAndBringsTheOthersNearer()
    {
        timers.AddTimer(3, 1, (_, _) => calls.Add("near"));
        int far = timers.AddTimer(5, 1, (_, _) => calls.Add("far"));
        timers.UpdateToRecentOne(.1f);
        Assert.Equal(["near"], calls);
        // The jump is exactly the 3 that the near timer lacked: 5 - 3 = 2.
        Assert.Equal(2, timers.GetTimer(far)!.GetLeftTime(), 3);
    }
}
