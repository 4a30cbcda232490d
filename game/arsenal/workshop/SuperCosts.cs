namespace Vornic;

/// <summary>The two items that are needed to make a gun super.</summary>
public sealed class SuperCosts : UIView
{
    public Image CmIcon1 = null!,
        CmIcon2 = null!;
    public Text CmNum1 = null!,
        CmNum2 = null!;

    /// <summary>Shows the items for making a gun super. Returns whether the player has both.</summary>
    public bool Show(ItemItem gun)
    {
        var cost = gun.supercondition;
        ItemDTO first = new((int)cost[1], cost[2], 0),
            second = new((int)cost[3], cost[4], 0);
        CmNum1.ShowPrice(first, CmIcon1, ArsenalViews.m_CM_COLOR);
        CmNum2.ShowPrice(second, CmIcon2, ArsenalViews.m_CM_COLOR);
        return first.IsPayable() && second.IsPayable();
    }
}
