namespace Vornic;

// The marks on the buttons of the menu's pages.

/// <summary>Advertisements that pay are left, and how many.</summary>
public sealed class CommonUI_shop : View
{
    public Node m_newHas = null!;
    public Text m_num = null!;
}

/// <summary>Something in the arsenal is new, or can be raised.</summary>
public sealed class CommonUI_weapon : View
{
    public Node m_Newbg = null!,
        m_CanUpgrade = null!;
}

public sealed class CommonUI_skill : View
{
    public Node m_CanUpgrade = null!,
        m_Lockimg = null!;
}

/// <summary>Somebody in the camp has something for the player.</summary>
public sealed class CommonUI_role : View
{
    public Node m_newHas = null!,
        m_NpcIcon = null!,
        m_Lockimg = null!;
}
