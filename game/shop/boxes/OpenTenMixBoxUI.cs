/*
 * Draws, charges and grants ten boxes in Init, then only plays the result. GenerateReward does the
 * booking, and OpenAllBox makes a card per kind of item and schedules the boxes. AddAllBoxEffect
 * shakes the boxes and times the cards, while CompleteOpen sends the icons off when a box has
 * opened. Both compute their times from the same constants and the card's Index, so they must be
 * changed together.
 */
using static Vornic.SpecialItemIdConstVal;

namespace Vornic;

/// <summary>
/// Buys ten boxes when it opens and grants their contents. Then the boxes appear and open together. Equal items fly to the same card.
/// </summary>
public sealed class OpenTenMixBoxUI : MixBoxUi
{
    const int Count = 10;
    const float m_DelayDtTime = .3f,
        m_FlyTime = .5f,
        m_BoxCreateDtTime = .05f,
        StillSeconds = .3f,
        FlashSeconds = .1f;

    /// <summary>The rarity of items. Items that aren't listed are common.</summary>
    static readonly IReadOnlyDictionary<int, int> QualityToEffectIndex = new Dictionary<int, int>
    {
        [GREENCHIP] = 1,
        [BLUECHIP] = 2,
        [PURPLECHIP] = 3,
        [ORANGECHIP] = 4,
        [COLORCHIP] = 5,
    };

    /// <summary>
    /// Index is the card's place in the row, and it sets how long its icons and its turning wait.
    /// </summary>
    sealed record CardInfo(int ItemId, int Index, OpenMixBoxUI_card MOpenTenMixBoxUI_Card);

    public ListCells<OpenTenMixBoxUI_Box> m_Box = null!;

    /// <summary>Blocks all touches until the last card is turned over.</summary>
    public Node m_TouchMask = null!;

    List<List<ItemDTO>> m_ItemDTOs = [];
    List<CardInfo> m_Cards = [];
    readonly List<OpenTenMixBoxUI_Box> m_OpenTenMixBoxUI_Boxs = [];

    /// <summary>
    /// Items that aren't listed get 0.
    /// </summary>
    public static int LevelOf(int itemId) => QualityToEffectIndex.GetValueOrDefault(itemId);

    /// <summary>The rarity of a box, which is that of its rarest item.</summary>
    public static int LevelOf(List<ItemDTO> items) => items.Select(item => LevelOf(item.itemId)).DefaultIfEmpty().Max();

    public override void Init(object? arg)
    {
        if (GenerateReward())
            OpenAllBox();
        else
            Node.After(0, Clock.Unpaused, TouchClose); // a window can't be closed while it is being opened
    }

    bool GenerateReward()
    {
        // Draws before charging, so a failed draw costs nothing. Draw shows its own message in
        // that case.
        m_ItemDTOs = BoxDraw.Draw(TemplateHelper.m_MDTBox, Count, BehaviorTypeConstVal.OPT_MDT_BUY_TEN_BOX).ConvertAll(box => box.Items);
        if (m_ItemDTOs.Count == 0)
            return false;
        // The shop has only checked the medals; the charge is made here and can still fail.
        if (!GameItemFactory.GetInstance().ReduceItem(ShopUI.m_BuyTenCostMDT))
        {
            Events.ShowGameTipsByID.Send(ShopUI.CannotPayTip);
            return false;
        }
        // Everything is granted before the animation starts.
        m_ItemDTOs.ForEach(GameItemFactory.GetInstance().AddItem);
        return true;
    }

    void OpenAllBox()
    {
        var kinds = m_ItemDTOs.SelectMany(items => items).GroupBy(item => item.itemId).OrderByDescending(same => same.Key);
        // Amounts of the same item are added up: 10, 20 and 5 from three boxes make one card with
        // 35.
        m_Cards = [.. kinds.Select((same, place) => new CardInfo(same.Key, place, AddCard(same.Key, UiTools.FormateMoney(same.Sum(item => item.num)))))];
        for (int i = 0; i < Count; i++)
            Node.After(i * m_BoxCreateDtTime, Clock.Unpaused, GenerateBox);
        // The last box appears after .45 s, and this runs after 10 * .05 + .3 = .8 s, when all ten
        // exist.
        Node.After(Count * m_BoxCreateDtTime + StillSeconds, Clock.Unpaused, AddAllBoxEffect);
    }

    void GenerateBox()
    {
        m_OpenTenMixBoxUI_Boxs.Add(m_Box.Add());
        m_OpenTenMixBoxUI_Boxs[^1].ChangeBoxImage(BoxDraw.PictureOf(TemplateHelper.m_MDTBox));
    }

    void AddAllBoxEffect()
    {
        // Boxes and contents are paired by their order. A box may be empty and then gets level 0.
        foreach (var (box, items) in m_OpenTenMixBoxUI_Boxs.Zip(m_ItemDTOs))
        {
            box.SetBoxEffect(LevelOf(items));
            box.Shake(() => CompleteOpen(box, items));
        }
        foreach (var info in m_Cards)
        {
            // Shaking, waiting and flying add up: for Index 2, 1 + .6 + .5 = 2.1 s. The card
            // flashes at 2.2 s and turns over at 2.3 s.
            float landed = OpenTenMixBoxUI_Box.m_BoxRockTime + m_DelayDtTime * info.Index + m_FlyTime;
            Node.After(landed + FlashSeconds, Clock.Unpaused, info.MOpenTenMixBoxUI_Card.Flash);
            Node.After(landed + 2 * FlashSeconds, Clock.Unpaused, () => TurnOver(info));
        }
    }

    void CompleteOpen(OpenTenMixBoxUI_Box box, List<ItemDTO> items)
    {
        foreach (var item in items)
        {
            // There is a match for each item, because the cards were made from these same lists.
            var info = m_Cards.Find(one => one.ItemId == item.itemId)!;
            Fly(item.itemId, box.Node, info.MOpenTenMixBoxUI_Card, m_DelayDtTime * info.Index, m_FlyTime);
        }
    }

    void TurnOver(CardInfo info)
    {
        info.MOpenTenMixBoxUI_Card.TurnOver();
        // The last card has the highest Index and so turns over last, which makes it the one to
        // release the touches.
        if (info == m_Cards[^1])
            (m_TouchMask.Active, m_hint.Active) = (false, true);
    }

    public override void TouchClose()
    {
        // Lets the shop recolor its prices after the charge and the grants.
        Events.UIFresh.Send();
        base.TouchClose();
    }
}
