namespace Vornic;

/// <summary>The display over a fight.</summary>
public class FightUI : BaseUi
{
    /// <summary>The shop in the fight.</summary>
    public Node m_gameShop = null!;
    /// <summary>An advertisement comes: regaining the focus after it opens no pause.</summary>
    public void PauseFromAd() { }
}
