namespace Vornic.Content;

/// <summary>Shows a widget whenever another one is hidden.</summary>
public sealed class InsteadOf : Component
{
    public Node Other = null!,
        Shown = null!;

    protected override void OnUpdate() => Shown.Active = !Other.Active;
}
