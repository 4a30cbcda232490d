namespace Vornic.Engine;

/// <summary>Narrow at the node, wide at its end along +x.</summary>
public sealed class ConeCollider : Collider
{
    float length = 1,
        muzzle = .1f,
        width = 1;
    public float Length
    {
        get => length;
        set
        {
            length = value;
            Change();
        }
    }

    /// <summary>Its width at the node and near its end.</summary>
    public float Muzzle
    {
        get => muzzle;
        set
        {
            muzzle = value;
            Change();
        }
    }
    public float Width
    {
        get => width;
        set
        {
            width = value;
            Change();
        }
    }

    internal override void Trace()
    {
        Span<Vector2> corners =
        [
            Node.OnPlane(Offset + new Vector2(0, -muzzle / 2)),
            Node.OnPlane(Offset + new Vector2(length * .8f, -width / 2)),
            Node.OnPlane(Offset + new Vector2(length, 0)),
            Node.OnPlane(Offset + new Vector2(length * .8f, width / 2)),
            Node.OnPlane(Offset + new Vector2(0, muzzle / 2)),
        ];
        Outline.SetCorners(corners);
    }
}
