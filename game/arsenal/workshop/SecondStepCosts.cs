namespace Vornic;

/// <summary>The two materials for raising a second weapon, and the price that replaces what is missing.</summary>
public sealed class SecondStepCosts : UIView
{
    public Image costIcon1 = null!,
        costIcon2 = null!,
        costIcon3 = null!;
    public Text costNum1 = null!,
        costNum2 = null!,
        costNum3 = null!;
    public Node Cost3 = null!;

    /// <summary>Shows what raising a second weapon costs. Returns whether the player can afford it.</summary>
    public bool Show(ItemItem weapon)
    {
        var price = new SecondStepPrice(weapon);
        Material(costIcon1, costNum1, price.Materials[0]);
        Material(costIcon2, costNum2, price.Materials[1]);
        Cost3.Active = price.StandIn.num > 0;
        costNum3.ShowPrice(price.StandIn, costIcon3);
        return price.StandIn.IsPayable();

        void Material(Image icon, Text text, ItemDTO need)
        {
            icon.ShowItem(need.itemId);
            text.Content = $"{Math.Floor(StepPrice.Owned(need.itemId))}/{Math.Ceiling(need.num)}";
            text.SetColor(ColorUtil.GetTextColor(!need.IsPayable() && !price.StandIn.IsPayable()));
        }
    }
}
