/*
 * Waits, moves the effect in a straight line and then destroys itself; MixBoxUi.Fly sets the times
 * and calls CreateEffect once.
 */
namespace Vornic;

/// <summary>Moves an item's effect from a box to a card after a delay.</summary>
public sealed class TenBoxEffect : Component
{
    public float FlyTime = .15f,
        DelayTime = 10;

    float m_CurTime;
    Vector3 m_StartPos,
        m_EndPos;
    Node? m_Effect;

    public void CreateEffect(ItemItem item, Vector3 start, Vector3 end, Node parent)
    {
        (m_StartPos, m_EndPos) = (start, end);
        // Without an effect nothing is shown, but OnUpdate still removes the component when its
        // time is up.
        if (item.propEffect.Length == 0)
            return;
        m_Effect = UiTools.GetEffect(item.propEffect, parent);
        m_Effect.Active = false;
    }

    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        // With a delay of .3 and a flight of .5, the effect is halfway at .55 s and gone after .8
        // s.
        if (m_CurTime > DelayTime + FlyTime)
            DestroyEffect();
        else if (m_CurTime > DelayTime && m_Effect.IsAlive())
            (m_Effect.Position, m_Effect.Active) = (Vector3.Lerp(m_StartPos, m_EndPos, (m_CurTime - DelayTime) / FlyTime), true);
    }

    public void DestroyEffect()
    {
        m_Effect?.Destroy();
        Destroy();
    }
}
