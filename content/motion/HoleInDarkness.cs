namespace Vornic.Content;

/// <summary>In a dark stage, keeps a circle around a node visible.</summary>
public sealed class HoleInDarkness : Component
{
    public int Radius = 140;
    bool open;

    // Not in OnEnable: a map's nodes are enabled before the darkness exists.
    protected override void OnUpdate() => Open(true);

    protected override void OnDisable() => Open(false);

    void Open(bool wanted)
    {
        if (open != wanted)
            Events.FocusGameObject.Send(Node, open = wanted, Radius);
    }
}
