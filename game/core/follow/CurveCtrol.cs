namespace Vornic;

/// <summary>An endless road of equal pieces that runs straight, then bends down like the horizon of a small planet.</summary>
public sealed class CurveCtrol : Component
{
    public int Speed = 5;

    /// <summary>Where along z the bend begins, and its radius.</summary>
    public int Offset,
        Radio = 10;
    public float CellSize = 1;
    public float StartZ = 1;

    /// <summary>Behind this the first piece goes to the far end.</summary>
    public float Border = -12;

    readonly LinkedList<Node> pieces = [];

    protected override void OnStart()
    {
        foreach (var piece in Node.GetBelow<CurveGroup>()!.Node.GetAll<Curve>())
        {
            pieces.AddLast(piece.Node);
            if (piece.Node.Find("Cube") is { } cube)
                cube.LocalPosition = new(Chance.Looks.Range(-4f, 4f), 0, 0);
        }
        Lay();
    }

    protected override void OnUpdate()
    {
        StartZ -= Time.Delta * Speed;
        Lay();
        if (StartZ >= Border || pieces.First is not { } first)
            return;
        pieces.RemoveFirst();
        pieces.AddLast(first);
        StartZ = pieces.First!.Value.Position.Z - CellSize;
    }

    void Lay()
    {
        var center = new Vector3(0, -Radio, Offset);
        var bend = Quaternion.CreateFromAxisAngle(Vector3.UnitX, 2 * MathF.Asin(CellSize / 2 / Radio));
        var at = new Vector3(0, 0, StartZ);
        foreach (var piece in pieces)
        {
            var before = at;
            at = at.Z + CellSize <= Offset ? at + new Vector3(0, 0, CellSize) : center + Vector3.Transform(at - center, bend);
            piece.Forward = at - before;
            piece.Position = at;
        }
    }

    /// <summary>The piece of road that lies at z.</summary>
    public Node GetForward(float posZ) => pieces.FirstOrDefault(p => p.Position.Z > posZ) ?? Node.GetBelow<CurveGroup>()!.Node;
}

/// <summary>Above the pieces of a road, which follow each other in the order of the nodes.</summary>
public sealed class CurveGroup : Component;

public sealed class Curve : Component;
