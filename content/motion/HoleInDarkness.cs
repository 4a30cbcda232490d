namespace Vornic.Content;

/// <summary>In a dark stage, keeps a round place about its node in sight.</summary>
public sealed class HoleInDarkness : Component
{
    public int Radius = 140;
    bool open;

    // Not on enabling: a map's are enabled before the dark has fallen.
    protected override void OnUpdate() => Open(true);

    protected override void OnDisable() => Open(false);

    void Open(bool wanted)
    {
        if (open != wanted)
            Events.FocusGameObject.Send(Node, open = wanted, Radius);
    }
}
