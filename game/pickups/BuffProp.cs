/*
 * Grants the hero a buff and shows a countdown of the same length.
 */
namespace Vornic;

/// <summary>A pickup that contains a buff.</summary>
public sealed class BuffProp : TimedProp
{
    public float EffectTime = 5;
    public BuffType m_BuffType;
    public float m_Val,
        m_Val2,
        m_Val3;

    public override string CountdownItem => $"{m_PropName}";

    protected override void Grant(Player player)
    {
        // The manager's factor scales the time: 1.5 turns 5 into 7.5, for buff and countdown
        // alike.
        float time = player.m_BuffMgr.GetBuffAdTime() * EffectTime;
        player.m_BuffMgr.AddBuff(m_BuffType, time, m_Val, m_Val2, m_Val3);
        Events.AddFightUICountItem.Send(CountdownItem, CountdownItem, time);
    }
}
