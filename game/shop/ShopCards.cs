/*
 * Draws the shop's cards for energy and boxes, which are paid for either with advertisements or
 * with medals. The advertisement cards refresh themselves: OnUpdate compares their offer with the
 * values last drawn and calls Flush on a difference, which ends in the subclass's ShowLeft. The
 * medal cards don't poll; they change only when ShowPrice is called, so the caller must repeat it
 * when the balance changes.
 */
namespace Vornic;

/// <summary>An item of the shop that costs an advertisement. Shows how many are left today, and the wait until the next one.</summary>
public abstract class ShopUI_AdBtn : UIView
{
    public Node m_EneHas = null!,
        m_CDbg = null!;
    public Text m_EneHasNum = null!,
        m_CDText = null!;

    /// <summary>
    /// Left and Wait are never negative, so −1 makes the first OnUpdate draw the card even if Flush
    /// wasn't called before.
    /// </summary>
    int shownLeft = -1,
        shownWait = -1;

    protected abstract AdOffer Offer { get; }

    protected abstract void ShowLeft(int left);

    public void Flush()
    {
        (shownLeft, shownWait) = (Offer.Left, Offer.Wait);
        m_EneHas.Active = shownLeft > 0;
        m_EneHasNum.Content = $"{shownLeft}";
        // Hidden as well when no advertisement is left, since Wait is 0 then.
        m_CDbg.Active = shownWait > 0;
        m_CDText.Content = Offer.WaitText;
        ShowLeft(shownLeft);
    }

    protected override void OnUpdate()
    {
        // Wait is in whole seconds, so this check runs on each update but a countdown redraws the
        // card only when the second changes.
        if (Offer.Left != shownLeft || Offer.Wait != shownWait)
            Flush();
    }
}

[AsksForTips(LeftTip, Places = 1)]
public sealed class ShopUI_AdEnergyBtn : ShopUI_AdBtn
{
    const int LeftTip = 3043;

    public Node m_ItemIcon = null!;
    public Text m_Valuetxt = null!,
        m_AdText = null!;

    protected override AdOffer Offer => AdOffer.Energy;

    protected override void ShowLeft(int left) => m_AdText.ShowTip(LeftTip, left);
}

public sealed class ShopUI_AdBoxBtn : ShopUI_AdBtn
{
    public Text m_leftChance = null!,
        m_totalChance = null!;

    /// <summary>A slot for each box of the day. Its child is the mark.</summary>
    public Node m_pips = null!;

    protected override AdOffer Offer => AdOffer.Box;

    protected override void ShowLeft(int left)
    {
        int all = Offer.Limit();
        (m_leftChance.Content, m_totalChance.Content) = ($"{left}", $"/{all}");
        // With a limit of 5 and 2 left, slots 0 to 4 are visible and the marks of 0 and 1 are lit.
        // A limit above the number of slots shows only in the text.
        foreach (var slot in m_pips.Children)
            (slot.Active, slot.Children[0].Active) = (slot.Index < all, slot.Index < left);
    }
}

/// <summary>An item of the shop that costs medals.</summary>
public abstract class ShopUI_PriceBtn : UIView
{
    public Image m_face = null!;

    protected abstract Text Price { get; }

    public void ShowPrice(ItemDTO price)
    {
        // The fraction is cut off for display only; IsPayable checks the full price.
        Price.Content = $"{(int)price.num}";
        Price.SetColor(ColorUtil.GetTextColor(!price.IsPayable()));
        m_face.Light("Green", price.IsPayable());
    }
}

public sealed class ShopUI_MDTEnergyBtn : ShopUI_PriceBtn
{
    public Node m_ItemIcon = null!;
    public Text m_Valuetxt = null!,
        m_ConsumeValue = null!;

    protected override Text Price => m_ConsumeValue;
}

public sealed class ShopUI_MDTBoxBtn : ShopUI_PriceBtn
{
    public Text m_ConsumeValue = null!;

    protected override Text Price => m_ConsumeValue;
}

public sealed class ShopUI_MdtBoxTenBtn : ShopUI_PriceBtn
{
    public Text m_ItemNum1 = null!;

    protected override Text Price => m_ItemNum1;
}
