namespace Vornic;

// The marks on the buttons for the menu's five pages.

/// <summary>Shows how many rewarded advertisements are left today.</summary>
public sealed class CommonUI_shop : UIView
{
    public Node m_newHas = null!;
    public Text m_num = null!;
}

/// <summary>Shows that there are new weapons, or that a carried one can be upgraded.</summary>
public sealed class CommonUI_weapon : UIView
{
    public Node m_Newbg = null!,
        m_CanUpgrade = null!;
}

public sealed class CommonUI_skill : UIView
{
    public Node m_CanUpgrade = null!,
        m_Lockimg = null!;
}

/// <summary>Shows that there is something to take in the camp.</summary>
public sealed class CommonUI_role : UIView
{
    public Node m_newHas = null!,
        m_NpcIcon = null!,
        m_Lockimg = null!;
}
