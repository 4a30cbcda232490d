namespace Vornic;

/// <summary>The two items that come with an offer.</summary>
public sealed class OfferGifts : UIView
{
    public Image m_ItemIcon1 = null!,
        m_ItemIcon2 = null!;
    public Text m_ItemCount1 = null!,
        m_ItemCount2 = null!;

    /// <summary>Shows two gifts from a setting with pairs of item and amount, starting with the given pair. Hidden if the setting has fewer.</summary>
    public void Show(string key, int first)
    {
        var gifts = GameItemFactory.GetInstance().DealItems(Config.Texts(key), BehaviorTypeConstVal.OPT_TIME_GIFT1) ?? [];
        Node.Active = first >= 0 && first + 1 < gifts.Count;
        if (!Node.Active)
            return;
        Show(m_ItemIcon1, m_ItemCount1, gifts[first]);
        Show(m_ItemIcon2, m_ItemCount2, gifts[first + 1]);
    }

    static void Show(Image icon, Text count, ItemDTO gift)
    {
        icon.ShowItem(gift.itemId);
        count.Content = $"X {(long)gift.num}";
    }
}
