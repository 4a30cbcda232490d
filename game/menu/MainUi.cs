namespace Vornic;

/// <summary>The home between fights: the hero, the way through the stages, and what waits for the player.</summary>
public partial class MainUi : BaseUi
{
    /// <summary>Draws everything anew from the player's state.</summary>
    public void UIFresh() { }
    /// <summary>Draws the strip of stages anew.</summary>
    public void InitPassInfo() { }
    /// <summary>Chooses the start button that fits the next stage.</summary>
    public void FreshEnterBtn() { }
    /// <summary>Pays for the next stage and enters it.</summary>
    public void StartGame() { }
    public void ShowDebugBtn() { }
    /// <summary>After a fight for the camp the menu goes on there.</summary>
    public void ChangeToCampUi() { }
}
