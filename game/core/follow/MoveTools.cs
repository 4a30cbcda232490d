/*
 * Lowers z by Speed units a second, and takes height and rotation from the curve in m_CurveCtrol.
 */
namespace Vornic;

/// <summary>Roadside scenery: once it has passed, it moves to the far end of the road again.</summary>
public sealed class MoveTools : Component
{
    const float Behind = -30,
        Afar = 30;

    public float Speed = 6;
    public CurveCtrol m_CurveCtrol = null!;
    float m_OriX;

    protected override void OnStart() => m_OriX = Node.Position.X;

    protected override void OnUpdate()
    {
        float z = Node.Position.Z - Time.Delta * Speed;
        if (z < Behind)
        {
            Node.Position = new(0, 0, Afar);
            return;
        }
        // Up to Offset the road is flat, then it falls along a circle; the clamp keeps the root
        // real. With radius 50 and past 30 the height is 40 - 50 = -10.
        float past = MathF.Min(MathF.Max(0, z - m_CurveCtrol.Offset), m_CurveCtrol.Radio),
            radius = m_CurveCtrol.Radio;
        Node.Position = new(m_OriX, MathF.Sqrt(radius * radius - past * past) - radius, z);
        Node.LocalRotation = m_CurveCtrol.GetForward(z).LocalRotation;
    }
}
