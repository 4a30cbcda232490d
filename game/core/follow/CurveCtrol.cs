namespace Vornic;

/// <summary>An endless road of equal segments. It runs straight at first, and then bends down like the surface of a small planet.</summary>
public sealed class CurveCtrol : Component
{
    public int Speed = 5;

    /// <summary>Where along z the bend begins, and its radius.</summary>
    public int Offset,
        Radio = 10;
    public float CellSize = 1;
    public float StartZ = 1;

    /// <summary>The z at which the road's first segment moves to the far end.</summary>
    public float Border = -12;

    CurveGroup m_CurveGroups = null!;

    Vector3 Start => new(0, 0, StartZ);

    protected override void OnCreate() => m_CurveGroups = Node.GetBelow<CurveGroup>()!;

    protected override void OnStart() => m_CurveGroups.InitOnce(Start, Radio, CellSize, Offset, float.RadiansToDegrees(2 * MathF.Asin(CellSize / 2 / Radio)));

    protected override void OnUpdate()
    {
        StartZ -= Time.Delta * Speed;
        m_CurveGroups.UpdateCell(Start);
        if (StartZ < Border)
            StartZ = m_CurveGroups.CalcNewPos() - CellSize;
    }

    /// <summary>The road's segment at this z.</summary>
    public Node GetForward(float posZ) => m_CurveGroups.GetForward(posZ);
}

/// <summary>The segments of a road, which are the children of its node.</summary>
public sealed class CurveGroup : Component
{
    Curve? m_FirstCurve,
        m_EndCurve;

    public void InitOnce(Vector3 start, float radio, float cellSize, float offset, float dtAngle)
    {
        foreach (var piece in Node.GetAll<Curve>())
        {
            Append(piece);
            piece.InitOnce(radio, cellSize, offset, dtAngle);
        }
        UpdateCell(start);
    }

    void Append(Curve piece)
    {
        m_FirstCurve ??= piece;
        m_EndCurve?.NextCurve = piece;
        m_EndCurve = piece;
        piece.NextCurve = null;
    }

    public void UpdateCell(Vector3 start) => m_FirstCurve?.UpdateCell(start);

    /// <summary>Moves the first segment to the far end, and returns the z of the new first one.</summary>
    public float CalcNewPos()
    {
        if (m_FirstCurve is { NextCurve: { } second } passed)
        {
            m_FirstCurve = second;
            Append(passed);
        }
        return (m_FirstCurve?.Node ?? Node).Position.Z;
    }

    public Node GetForward(float posZ)
    {
        var piece = m_FirstCurve;
        while (piece != null && piece.Node.Position.Z <= posZ)
            piece = piece.NextCurve;
        return piece?.Node ?? Node;
    }
}

/// <summary>One segment of a road.</summary>
public sealed class Curve : Component
{
    const float WidestShift = 4;

    float m_CellSize,
        m_Offset,
        m_DtAngle;
    Vector3 m_CenterPoint;

    public Curve? NextCurve { get; set; }

    /// <param name="dtAngle">The angle of the bend that one segment covers, in degrees.</param>
    public void InitOnce(float radio, float cellSize, float offset, float dtAngle)
    {
        (m_CellSize, m_Offset, m_DtAngle) = (cellSize, offset, dtAngle);
        m_CenterPoint = new(0, -radio, offset);
        Node.Find("Cube")?.LocalPosition = new(GameRandom.Cosmetic.Range(-WidestShift, WidestShift), 0, 0);
    }

    /// <summary>Places this segment and all that follow it behind a position.</summary>
    public void UpdateCell(Vector3 prePos)
    {
        var bend = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(m_DtAngle));
        var at = prePos.Z + m_CellSize <= m_Offset ? prePos + new Vector3(0, 0, m_CellSize) : m_CenterPoint + Vector3.Transform(prePos - m_CenterPoint, bend);
        (Node.Forward, Node.Position) = (at - prePos, at);
        NextCurve?.UpdateCell(at);
    }
}
