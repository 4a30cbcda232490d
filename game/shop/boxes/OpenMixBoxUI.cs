namespace Vornic;

/// <summary>One box of the shop shakes, opens, and its cards turn over one by one. Opened with what was in it, which is the player's already.</summary>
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
        m_ItemDTOs = [.. ((List<ItemDTO>)arg!).OrderByDescending(item => item.itemId)];
        m_Cards = m_ItemDTOs.ConvertAll(item => AddCard(item.itemId, UiTools.FormateMoneyUP(item.num)));
        Later(m_Delay, OnOpen);
    }

    public void ChangeBoxImage(int index) => m_Box.ChangeBoxImage(index);

    void OnOpen()
    {
        m_Box.SetBoxEffect(OpenTenMixBoxUI.LevelOf(m_ItemDTOs));
        Later(StillSeconds, () => m_Box.Shake(CompleteOpen));
    }

    void CompleteOpen()
    {
        foreach (var (place, item) in m_ItemDTOs.Index())
            Later(place * m_Delay, () => Reveal(item, m_Cards[place]));
        Later(
            m_Delay * (m_Cards.Count - .7f),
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
        Later(
            FlySeconds,
            () =>
            {
                cell.Flash();
                cell.TurnOver();
            }
        );
    }
}
