namespace Vornic;

/// <summary>A card of the shop that is had for an advertisement. It follows by itself how many are left today, and how long the next one takes.</summary>
public abstract class ShopUI_AdBtn : View
{
    public Node EneHas = null!,
        CDbg = null!;
    public Text EneHasNum = null!,
        CDText = null!;

    int shownLeft = -1,
        shownWait = -1;

    protected abstract AdOffer Offer { get; }

    protected abstract void ShowLeft(int left);

    public void Flush()
    {
        (shownLeft, shownWait) = (Offer.Left, Offer.Wait);
        EneHas.Active = shownLeft > 0;
        EneHasNum.Content = $"{shownLeft}";
        CDbg.Active = shownWait > 0;
        CDText.Content = Offer.WaitText;
        ShowLeft(shownLeft);
    }

    protected override void OnUpdate()
    {
        if (Offer.Left != shownLeft || Offer.Wait != shownWait)
            Flush();
    }
}

[AsksForTips(LeftTip, Places = 1)]
public sealed class ShopUI_AdEnergyBtn : ShopUI_AdBtn
{
    const int LeftTip = 3043;

    public Node ItemIcon = null!;
    public Text Valuetxt = null!,
        AdText = null!;

    protected override AdOffer Offer => AdOffer.Energy;

    protected override void ShowLeft(int left) => AdText.ShowTip(LeftTip, left);
}

public sealed class ShopUI_AdBoxBtn : ShopUI_AdBtn
{
    public Text leftChance = null!,
        totalChance = null!;

    /// <summary>A slot for each box of the day; its child is the pip.</summary>
    public Node pips = null!;

    protected override AdOffer Offer => AdOffer.Box;

    protected override void ShowLeft(int left)
    {
        int all = Offer.Limit();
        (leftChance.Content, totalChance.Content) = ($"{left}", $"/{all}");
        foreach (var slot in pips.Children)
            (slot.Active, slot.Children[0].Active) = (slot.Index < all, slot.Index < left);
    }
}

public sealed class ShopUI_MDTEnergyBtn : View
{
    public Node ItemIcon = null!;
    public Text Valuetxt = null!,
        ConsumeValue = null!;
}

public sealed class ShopUI_MDTBoxBtn : View
{
    public Text ConsumeValue = null!;
}

public sealed class ShopUI_MdtBoxTenBtn : View
{
    public Text ItemNum1 = null!;
}
