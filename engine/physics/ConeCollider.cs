namespace Vornic.Engine;

/// <summary>Narrow at the node, wide at its end along +x.</summary>
public sealed class ConeCollider : Collider
{
    float length = 1,
        startWidth = .1f,
        width = 1;
    public float Length
    {
        get => length;
        set
        {
            length = value;
            MarkChanged();
        }
    }

    /// <summary>Its width at the node and near its end.</summary>
    public float StartWidth
    {
        get => startWidth;
        set
        {
            startWidth = value;
            MarkChanged();
        }
    }
    public float Width
    {
        get => width;
        set
        {
            width = value;
            MarkChanged();
        }
    }

    internal override void UpdateShape()
    {
        Span<Vector2> corners =
        [
            Node.OnPlane(Offset + new Vector2(0, -startWidth / 2)),
            Node.OnPlane(Offset + new Vector2(length * .8f, -width / 2)),
            Node.OnPlane(Offset + new Vector2(length, 0)),
            Node.OnPlane(Offset + new Vector2(length * .8f, width / 2)),
            Node.OnPlane(Offset + new Vector2(0, startWidth / 2)),
        ];
        Shape.SetCorners(corners);
    }
}
