namespace Vornic;

/// <summary>A window in which things fly out of boxes to their cards. It only shows: nothing is lost when it ends early.</summary>
public abstract class MixBoxUi : BaseUi
{
    public Cells<OpenMixBoxUI_card> m_card = null!;

    /// <summary>What flies hangs here, over boxes and cards.</summary>
    public Node m_flights = null!;

    /// <summary>Says that a touch closes it now.</summary>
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
