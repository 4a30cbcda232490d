/*
 * Plays the opening of a single box on a timeline of delayed steps. Init lays out the cards and
 * blocks touches, OnOpen lights and shakes the box, and CompleteOpen starts a Reveal per card
 * before it lets the player close the window.
 */
namespace Vornic;

/// <summary>Opens one box of the shop, and turns its cards over one by one. Opened with the box's contents, which are already granted.</summary>
public sealed class OpenMixBoxUI : MixBoxUi
{
    const float m_Delay = .3f,
        StillSeconds = .5f,
        FlySeconds = .35f,
        FlyDelay = .1f;

    public OpenTenMixBoxUI_Box m_Box = null!;
    public Node m_StartPos = null!;

    List<ItemDTO> m_ItemDTOs = [];
    List<OpenMixBoxUI_card> m_Cards = [];

    public override void Init(object? arg)
    {
        AddTouchMask();
        // Sorted into a new list, so the caller's list keeps its order. Cards are built from it
        // one to one, and CompleteOpen pairs them by index.
        m_ItemDTOs = [.. ((List<ItemDTO>)arg!).OrderByDescending(item => item.itemId)];
        m_Cards = m_ItemDTOs.ConvertAll(item => AddCard(item.itemId, UiTools.FormateMoneyUP(item.num)));
        Node.After(m_Delay, Clock.Unpaused, OnOpen);
    }

    public void ChangeBoxImage(int index) => m_Box.ChangeBoxImage(index);

    void OnOpen()
    {
        m_Box.SetBoxEffect(OpenTenMixBoxUI.LevelOf(m_ItemDTOs));
        Node.After(StillSeconds, Clock.Unpaused, () => m_Box.Shake(CompleteOpen));
    }

    void CompleteOpen()
    {
        foreach (var (place, item) in m_ItemDTOs.Index())
            Node.After(place * m_Delay, Clock.Unpaused, () => Reveal(item, m_Cards[place]));
        // With 3 cards, the last Reveal starts after .6 s and this runs after .3 * 2.3 = .69 s, so
        // the window can be closed while the last card is still being revealed.
        Node.After(
            m_Delay * (m_Cards.Count - .7f),
            Clock.Unpaused,
            () =>
            {
                Events.UIFresh.Send();
                RemoveTouchMask();
                m_hint.Active = true;
            }
        );
    }

    void Reveal(ItemDTO item, OpenMixBoxUI_card cell)
    {
        Fly(item.itemId, m_StartPos, cell, FlyDelay, FlySeconds);
        Node.After(
            FlySeconds,
            Clock.Unpaused,
            () =>
            {
                cell.Flash();
                cell.TurnOver();
            }
        );
    }
}
