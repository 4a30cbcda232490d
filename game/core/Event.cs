/*
 * Wraps an event id in a struct for each number of arguments, from none to four, and passes every
 * call on to General.eventMgr. The structs hold nothing but the id, so copies are interchangeable
 * and two events with the same id share their listeners. Such events need the same argument types,
 * or the manager throws.
 */
namespace Vornic;

/// <summary>An event id together with the types of its arguments, so that wrong arguments don't compile.</summary>
public readonly struct Event(int id)
{
    public void Send() => General.eventMgr.Dispatch(id);

    public void Listen(MyHandler handler) => General.eventMgr.Subscribe(id, handler);

    /// <summary>
    /// Takes away one registration. A handler that was added twice is still called once per Send.
    /// </summary>
    public void Forget(MyHandler handler) => General.eventMgr.RemoveSubscribe(id, handler);

    /// <summary>Keeps the event's listeners when the scene changes. Those of other events are removed.</summary>
    public void Keep() => General.eventMgr.MarkAsPermanent(id);
}

public readonly struct Event<T>(int id)
{
    /// <summary>
    /// T comes from the event, not from the value passed: an Event&lt;object&gt; that sends a
    /// string still looks for MyHandler&lt;object&gt;, as Listen registered it.
    /// </summary>
    public void Send(T a) => General.eventMgr.Dispatch(id, a);

    public void Listen(MyHandler<T> handler) => General.eventMgr.Subscribe(id, handler);

    public void Forget(MyHandler<T> handler) => General.eventMgr.RemoveSubscribe(id, handler);

    public void Keep() => General.eventMgr.MarkAsPermanent(id);
}

public readonly struct Event<T1, T2>(int id)
{
    public void Send(T1 a, T2 b) => General.eventMgr.Dispatch(id, a, b);

    public void Listen(MyHandler<T1, T2> handler) => General.eventMgr.Subscribe(id, handler);

    public void Forget(MyHandler<T1, T2> handler) => General.eventMgr.RemoveSubscribe(id, handler);

    public void Keep() => General.eventMgr.MarkAsPermanent(id);
}

public readonly struct Event<T1, T2, T3>(int id)
{
    public void Send(T1 a, T2 b, T3 c) => General.eventMgr.Dispatch(id, a, b, c);

    public void Listen(MyHandler<T1, T2, T3> handler) => General.eventMgr.Subscribe(id, handler);

    public void Forget(MyHandler<T1, T2, T3> handler) => General.eventMgr.RemoveSubscribe(id, handler);

    public void Keep() => General.eventMgr.MarkAsPermanent(id);
}

public readonly struct Event<T1, T2, T3, T4>(int id)
{
    public void Send(T1 a, T2 b, T3 c, T4 d) => General.eventMgr.Dispatch(id, a, b, c, d);

    public void Listen(MyHandler<T1, T2, T3, T4> handler) => General.eventMgr.Subscribe(id, handler);

    public void Forget(MyHandler<T1, T2, T3, T4> handler) => General.eventMgr.RemoveSubscribe(id, handler);

    public void Keep() => General.eventMgr.MarkAsPermanent(id);
}
