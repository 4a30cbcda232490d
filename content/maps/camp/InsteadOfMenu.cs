namespace Vornic.Content;

/// <summary>Hides the menu's street, with its sun and music, while its node is shown.</summary>
public sealed class InsteadOfMenu : Component
{
    public Node Menu = null!;

    protected override void OnEnable() => Menu.Active = false;

    protected override void OnDisable()
    {
        if (Menu.IsAlive())
            Menu.Active = true;
    }
}
