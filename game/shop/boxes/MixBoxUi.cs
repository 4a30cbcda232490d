namespace Vornic;

/// <summary>
/// The base of windows in which items fly from boxes to cards. The items are already granted, so closing the window early loses nothing.
/// </summary>
public abstract class MixBoxUi : BaseUi
{
    public ListCells<OpenMixBoxUI_card> m_card = null!;

    /// <summary>The parent of the flying icons, above boxes and cards.</summary>
    public Node m_flights = null!;

    /// <summary>The hint that a touch closes the window.</summary>
    public Node m_hint = null!;

    protected OpenMixBoxUI_card AddCard(int itemId, string amount)
    {
        var cell = m_card.Add();
        cell.Fill(itemId, amount);
        return cell;
    }

    protected void Fly(int itemId, Node from, OpenMixBoxUI_card to, float delay, float seconds) =>
        Node.Add<TenBoxEffect>(flight => (flight.DelayTime, flight.FlyTime) = (delay, seconds))
            .CreateEffect(TemplateHelper.ItemData.Get(itemId)!, from.Position, to.Node.Position, m_flights);
}
