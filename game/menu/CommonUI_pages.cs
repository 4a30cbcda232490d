namespace Vornic;

// The marks on the buttons of the menu's pages.

/// <summary>Advertisements that pay are left, and how many.</summary>
public sealed class CommonUI_shop : View
{
    public Node newHas = null!;
    public Text num = null!;
}

/// <summary>Something in the arsenal is new, or can be raised.</summary>
public sealed class CommonUI_weapon : View
{
    public Node Newbg = null!,
        CanUpgrade = null!;
}

public sealed class CommonUI_skill : View
{
    public Node CanUpgrade = null!,
        Lockimg = null!;
}

/// <summary>Somebody in the camp has something for the player.</summary>
public sealed class CommonUI_role : View
{
    public Node newHas = null!,
        NpcIcon = null!,
        Lockimg = null!;
}
