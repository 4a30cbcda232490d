namespace Vornic.Content;

/// <summary>In a dark stage, keeps a small round place in sight.</summary>
public sealed class Clearing : Component
{
    const int Radius = 140;

    protected override void OnStart() => Events.FocusGameObject.Send(Node, true, Radius);
}
