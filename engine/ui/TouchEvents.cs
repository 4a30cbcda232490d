namespace Vornic.Engine;

/// <summary>Raises events for touches on its widget and the widgets below it. Positions are in screen pixels.</summary>
public sealed class TouchEvents : Component
{
    /// <summary>Raised with the finger's position. A tap raises Entered, Pressed, Released, Clicked and Exited, in this order. A finger that only moves across the widget raises Entered and Exited. Released is raised even if the finger has left the widget before it is lifted.</summary>
    public event Action<Vector2>? Pressed,
        Released,
        Entered,
        Exited,
        Clicked;

    /// <summary>Raised when a finger that went down on the widget moves, with its position and movement, even outside the widget.</summary>
    public event Action<Vector2, Vector2>? Dragged;

    internal void RaisePressed(Vector2 at) => Raise(Pressed, at);

    internal void RaiseReleased(Vector2 at) => Raise(Released, at);

    internal void RaiseEntered(Vector2 at) => Raise(Entered, at);

    internal void RaiseExited(Vector2 at) => Raise(Exited, at);

    internal void RaiseClicked(Vector2 at) => Raise(Clicked, at);

    internal void RaiseDragged(Vector2 at, Vector2 by)
    {
        if (IsEnabledInScene && Dragged != null)
            ExceptionGuard.Call((Dragged, at, by), static x => x.Dragged(x.at, x.by));
    }

    void Raise(Action<Vector2>? action, Vector2 at)
    {
        if (IsEnabledInScene && action != null)
            ExceptionGuard.Call((action, at), static x => x.action(x.at));
    }
}
