namespace Vornic.Engine;

/// <summary>Touch events of a widget and the widgets below it. Positions are in screen pixels.</summary>
public sealed class TouchEvents : Component
{
    /// <summary>Raised for touches, with the finger's position. Enter is also raised when a finger that went down elsewhere moves onto the widget.</summary>
    public event Action<Vector2>? Down,
        Up,
        Enter,
        Exit,
        Clicked;

    /// <summary>Raised while a finger drags, with its position and movement. Goes on outside the widget until the finger is lifted.</summary>
    public event Action<Vector2, Vector2>? Dragged;

    internal void RaiseDown(Vector2 at) => Raise(Down, at);

    internal void RaiseUp(Vector2 at) => Raise(Up, at);

    internal void RaiseEnter(Vector2 at) => Raise(Enter, at);

    internal void RaiseExit(Vector2 at) => Raise(Exit, at);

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
