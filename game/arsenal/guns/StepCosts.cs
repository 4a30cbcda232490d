/*
 * Fills three material cells and a medal cell from a StepPrice, which has already worked out the
 * shortages and the medals that cover them.
 */
namespace Vornic;

/// <summary>The materials for a gun's next step, and the medals for what is missing.</summary>
public sealed class StepCosts : UIView
{
    public Node m_Cost1 = null!,
        m_Cost2 = null!,
        m_Cost3 = null!,
        m_Cost4 = null!;
    public Image m_costIcon1 = null!,
        m_costIcon2 = null!,
        m_costIcon3 = null!;
    public Text m_costNum1 = null!,
        m_costNum2 = null!,
        m_costNum3 = null!,
        m_costNum4 = null!;

    internal void Show(StepPrice price, bool full = false)
    {
        Node[] places = [m_Cost1, m_Cost2, m_Cost3];
        Image[] icons = [m_costIcon1, m_costIcon2, m_costIcon3];
        Text[] numbers = [m_costNum1, m_costNum2, m_costNum3];
        for (int i = 0; i < places.Length; i++)
        {
            places[i].Active = i < price.m_StepConsumItems.Count;
            if (!places[i].Active)
                continue;
            var item = price.m_StepConsumItems[i];
            double owned = StepPrice.Owned(item.itemId);
            AssetHelper.SetSpriteByName(icons[i], string.Format(ResPathDef.RESOURCE_PATH, item.itemId));
            // Shows the owned and the needed amount if the material is short or full is set,
            // otherwise only the need: with 80 owned of 50, just 50.
            numbers[i].Content = full || owned < item.num ? $"{UiTools.FormateMoney(owned)}/{UiTools.FormateMoney(item.num)}" : UiTools.FormateMoney(item.num);
            // A shortage that medals can cover doesn't set the colour flag; the price as a whole
            // must be out of reach too.
            numbers[i].SetColor(ColorUtil.GetTextColor(owned < item.num && !price.IsPayable));
        }
        m_Cost4.Active = price.StandIn > 0;
        m_costNum4.Content = UiTools.FormateMoney(price.StandIn);
        m_costNum4.SetColor(ColorUtil.GetTextColor(!price.IsPayable));
    }
}
