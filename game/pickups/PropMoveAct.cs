/*
 * Interpolates the node between two points that SetMoveInfo stores; without that call both points
 * stay at the origin.
 */
namespace Vornic;

/// <summary>Moves a pickup to a place or a moving target. Removed from the pickup on arrival.</summary>
public sealed class PropMoveAct : Component
{
    Vector3 m_StartPos,
        m_EndPos;
    float m_Time = .1f,
        m_CurTime;
    Node? m_Target;

    public void SetMoveInfo(float startX, float startY, Node target, float time)
    {
        // This overload clears m_Target, so the target is stored only after it returns.
        SetMoveInfo(startX, startY, target.Position, time);
        m_Target = target;
    }

    public void SetMoveInfo(float startX, float startY, Vector3 endPos, float time) =>
        (m_StartPos, m_EndPos, m_Time, m_Target) = (new(startX, startY, 0), endPos, time, null);

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_Target.IsAlive())
            m_EndPos = m_Target.Position;
        // A time of zero or less arrives at once. Otherwise Min caps the fraction at exactly 1,
        // which the comparison below needs.
        float t = m_Time > 0 ? MathF.Min(m_CurTime / m_Time, 1) : 1;
        Node.Position = Vector3.Lerp(m_StartPos, m_EndPos, t);
        if (t == 1)
            Destroy();
    }
}
