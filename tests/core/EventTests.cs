/*
 * Checks the rules of the event bus: which arguments an event accepts, who hears a call while the
 * list of listeners changes, and who is left after a cleanup.
 */
namespace Vornic.Tests;

public class EventTests
{
    const int Id = 7;
    readonly EventManager bus = new();
    readonly List<string> heard = [];

    [Fact]
    public void AWrongKindOfArgumentIsRefusedAndNobodyIsTold()
    {
        // The first listener fixes the kinds of argument for this id. Neither the refused call nor
        // the refused listener may spoil it, so the last call is heard once.
        bus.Subscribe<int, int>(Id, (a, b) => heard.Add($"{a} {b}"));
        Assert.Throws<EventManager.BroadcastException>(() => bus.Dispatch(Id, 1, 2f));
        Assert.Throws<EventManager.ListenerException>(() => bus.Subscribe<int>(Id, a => heard.Add("one")));
        bus.Dispatch(Id, 1, 2);
        Assert.Equal(["1 2"], heard);
    }

    [Fact]
    public void WhoComesOrGoesDuringACallCountsFromTheNextOne()
    {
        void Late() => heard.Add("late");
        void Second() => heard.Add("second");
        void First()
        {
            heard.Add("first");
            bus.RemoveSubscribe(Id, First);
            bus.RemoveSubscribe(Id, Second);
            bus.Subscribe(Id, Late);
        }
        bus.Subscribe(Id, First);
        bus.Subscribe(Id, Second);
        // This call goes to those who were listed when it began, so Second is still told although
        // First has removed it.
        bus.Dispatch(Id);
        bus.Dispatch(Id);
        Assert.Equal(["first", "second", "late"], heard);
    }

    [Fact]
    public void OnlyPermanentListenersOutliveACleanup()
    {
        // The mark belongs to the id, not to a listener, and may be set before anyone subscribes.
        bus.MarkAsPermanent(Id);
        bus.Subscribe(Id, () => heard.Add("kept"));
        bus.Subscribe(Id + 1, () => heard.Add("dropped"));
        bus.Cleanup();
        bus.Dispatch(Id);
        bus.Dispatch(Id + 1);
        Assert.Equal(["kept"], heard);
    }
}
