namespace Vornic.Engine;

public enum Arrangement
{
    Row,
    Column,
    Grid,
}

/// <summary>
/// Arranges the active children in a row from left to right, in a column from top to bottom, or in a grid.
/// The children of a row or column are centred on the other axis.
/// </summary>
public sealed class Layout : Component
{
    static readonly List<Layout> invalidLayouts = [];
    bool isInvalid,
        isApplying;

    public Arrangement Arrangement { get; set; } = Arrangement.Column;
    public Vector2 Gap { get; set; }

    /// <summary>The space between the layout's edges and its children: left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>The size that each child gets. In rows and columns, 0 keeps the child's own size on that axis.</summary>
    public Vector2 CellSize { get; set; }

    /// <summary>The number of columns in a grid; 0 for as many as fit.</summary>
    public int ColumnCount { get; set; }

    /// <summary>Where the children stand if there is room to spare: 0 at the start, 0.5 at the centre, 1 at the end.</summary>
    public float Alignment { get; set; }

    /// <summary>Whether the layout is always as long as its content: a row in width, a column or a grid in height.</summary>
    public bool ResizesToContent { get; set; }

    private protected override void BeforeEnable()
    {
        Area.Layout = this;
        Invalidate();
    }

    private protected override void BeforeDisable()
    {
        if (Node.Area != null)
            Node.Area.Layout = null;
    }

    internal void Invalidate()
    {
        if (isInvalid || isApplying)
            return;
        isInvalid = true;
        invalidLayouts.Add(this);
    }

    /// <summary>Applies all layouts that have changed. The deepest come first, since a layout that changes its size affects those around it.</summary>
    internal static void ApplyInvalidLayouts()
    {
        for (int round = 0; invalidLayouts.Count > 0 && round < 100; round++)
        {
            int deepest = 0,
                depth = -1;
            for (int i = 0; i < invalidLayouts.Count; i++)
                if (GetDepth(invalidLayouts[i].Node) is var d && d > depth)
                    (deepest, depth) = (i, d);
            var next = invalidLayouts[deepest];
            invalidLayouts.RemoveAt(deepest);
            next.isInvalid = false;
            if (next.IsEnabledInScene)
                next.Apply();
        }
    }

    static int GetDepth(Node node)
    {
        int depth = 0;
        for (var n = node.Parent; n != null; n = n.Parent)
            depth++;
        return depth;
    }

    static Layout() => Host.Ended += invalidLayouts.Clear;

    /// <summary>Arranges the children now. Without this call it happens before the next frame is drawn.</summary>
    public void Apply()
    {
        if (isApplying)
            return;
        isApplying = true;
        int count = 0;
        foreach (var child in Node.LiveChildren)
            if (child.Active && child.Area != null)
            {
                child.Area.Layout?.ApplyIfInvalid();
                count++;
            }
        if (Arrangement == Arrangement.Grid)
            ArrangeGrid(count);
        else
            ArrangeRowOrColumn(count);
        isApplying = false;
    }

    void ApplyIfInvalid()
    {
        if (isInvalid)
            Apply();
    }

    void ArrangeRowOrColumn(int count)
    {
        bool row = Arrangement == Arrangement.Row;
        float gap = row ? Gap.X : Gap.Y,
            total = MathF.Max(0, count - 1) * gap;
        foreach (var child in Node.LiveChildren)
            if (child.Active && child.Area is { } area)
                total += GetLengthAlongFlow(GetChildSize(area), row);
        float padding = row ? Padding.X + Padding.Z : Padding.Y + Padding.W;
        ResizeToContent(total + padding, row);
        float at = (row ? Padding.X : Padding.W) + (GetLengthAlongFlow(Area.ActualSize, row) - padding - total) * Alignment;
        float across = row ? (Padding.Y - Padding.W) / 2 : (Padding.X - Padding.Z) / 2;
        foreach (var child in Node.LiveChildren)
        {
            if (!child.Active || child.Area is not { } area)
                continue;
            var size = GetChildSize(area);
            var middle = row ? new Vector2(at + size.X / 2, -Area.ActualSize.Y / 2 + across) : new Vector2(Area.ActualSize.X / 2 + across, -at - size.Y / 2);
            PlaceChild(area, middle, size);
            at += GetLengthAlongFlow(size, row) + gap;
        }
    }

    void ArrangeGrid(int count)
    {
        var cell = CellSize.X > 0 ? CellSize : new Vector2(100);
        float room = Area.ActualSize.X - Padding.X - Padding.Z;
        int columns = Math.Max(1, ColumnCount > 0 ? ColumnCount : (int)((room + Gap.X + .01f) / (cell.X + Gap.X)));
        int rows = (count + columns - 1) / columns;
        ResizeToContent(rows * cell.Y + Math.Max(0, rows - 1) * Gap.Y + Padding.Y + Padding.W, false);
        int i = 0;
        foreach (var child in Node.LiveChildren)
        {
            if (!child.Active || child.Area is not { } area)
                continue;
            int row = i / columns,
                column = i % columns,
                inRow = Math.Min(columns, count - row * columns);
            float start = Padding.X + (room - inRow * cell.X - (inRow - 1) * Gap.X) * Alignment;
            PlaceChild(area, new(start + column * (cell.X + Gap.X) + cell.X / 2, -Padding.W - row * (cell.Y + Gap.Y) - cell.Y / 2), cell);
            i++;
        }
    }

    Vector2 GetChildSize(WidgetArea area) => new(CellSize.X > 0 ? CellSize.X : area.ActualSize.X, CellSize.Y > 0 ? CellSize.Y : area.ActualSize.Y);

    static float GetLengthAlongFlow(Vector2 size, bool row) => row ? size.X : size.Y;

    void ResizeToContent(float length, bool row)
    {
        if (!ResizesToContent)
            return;
        if (row)
            Area.Size += new Vector2(length - Area.ActualSize.X, 0);
        else
            Area.Size += new Vector2(0, length - Area.ActualSize.Y);
    }

    // Places a child. Its centre is relative to the parent's upper left corner.
    static void PlaceChild(WidgetArea area, Vector2 middle, Vector2 size)
    {
        area.AnchorMin = area.AnchorMax = new(0, 1);
        area.Size = size;
        area.Offset = middle + (area.Pivot - new Vector2(.5f)) * size;
    }
}
