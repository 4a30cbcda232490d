namespace Vornic.Engine;

/// <summary>A collider in the shape of a cone, which starts at the node and gets wider along the node's x axis. Its wide end is slightly pointed.</summary>
public sealed class ConeCollider : Collider
{
    float length = 1,
        startWidth = .1f,
        endWidth = 1;
    public float Length
    {
        get => length;
        set
        {
            length = value;
            MarkChanged();
        }
    }

    /// <summary>The cone's width where it starts. Towards the other end it grows to <see cref="EndWidth"/>.</summary>
    public float StartWidth
    {
        get => startWidth;
        set
        {
            startWidth = value;
            MarkChanged();
        }
    }
    public float EndWidth
    {
        get => endWidth;
        set
        {
            endWidth = value;
            MarkChanged();
        }
    }

    internal override void UpdateShape()
    {
        Span<Vector2> corners =
        [
            Node.ToGroundPlane(Offset + new Vector2(0, -startWidth / 2)),
            Node.ToGroundPlane(Offset + new Vector2(length * .8f, -endWidth / 2)),
            Node.ToGroundPlane(Offset + new Vector2(length, 0)),
            Node.ToGroundPlane(Offset + new Vector2(length * .8f, endWidth / 2)),
            Node.ToGroundPlane(Offset + new Vector2(0, startWidth / 2)),
        ];
        Shape.SetCorners(corners);
    }
}
