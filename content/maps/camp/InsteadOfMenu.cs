namespace Vornic.Content;

/// <summary>While its node is shown the menu's street, with its sun and its music, is not.</summary>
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
