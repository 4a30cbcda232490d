namespace Vornic.Tools;

/// <summary>Names the texts of a window that are hard to read: too small, cut off, written over each other, or with a letter that no font has.</summary>
static class Legibility
{
    /// <summary>The least size of a readable text, in pixels on a screen 1080 wide.</summary>
    const float LeastSize = 20;

    /// <summary>The least share of its size to which a long text may shrink, and of the size of the same text in another cell. Below, it looks like a mistake.</summary>
    const float LeastScale = .66f,
        LeastBesideOthers = .93f;

    /// <summary>How near lines may come to each other, and to an edge, because a letter doesn't fill its place.</summary>
    const float Play = 8;

    readonly record struct Box(Vector2 Low, Vector2 High)
    {
        public Vector2 Size => High - Low;

        public Box And(Box other) => new(Vector2.Max(Low, other.Low), Vector2.Min(High, other.High));

        public bool IsLargerThan(float size) => Size.X > size && Size.Y > size;
    }

    readonly record struct Written(Text Text, Box Box)
    {
        public float Scale => Text.FittedLayout.Scale;

        public override string ToString() => $"\"{Text.Content.Replace('\n', ' ')}\"";
    }

    public static List<string> Slips(Node window)
    {
        var slips = new List<string>();
        var written = new List<Written>();
        foreach (var graphic in window.GetAll<Graphic>()) // in the order in which they are drawn
        {
            if (!IsSeen(graphic) || graphic.Node.GetAbove<Canvas>()?.RootCanvas.UnitScale is not { } pixel)
                continue;
            if (graphic is not Text text)
            {
                var cover = InSight(graphic.Node, Placed(graphic.Node, graphic.Area.LowerLeft, graphic.Area.UpperRight));
                written.RemoveAll(under => graphic.Alpha == 1 && cover.And(under.Box) == under.Box);
                continue;
            }
            var letters = Letters(text);
            var now = new Written(text, InSight(text.Node, letters));
            if (!now.Box.IsLargerThan(pixel))
                continue;
            if (now.Scale < LeastScale)
                slips.Add($"{now} is shrunk to {now.Scale * 100:0}%");
            else if (text.FontSize * now.Scale * text.Node.WorldScale.X < LeastSize * pixel)
                slips.Add($"{now} is tiny");
            if (letters.Size.X - now.Box.Size.X > Play * pixel)
                slips.Add($"{now} is cut off");
            foreach (var glyph in text.FittedLayout.Glyphs)
                if (glyph.GlyphId == 0 && glyph.CodePoint is not (' ' or '\n' or 0x200b))
                    slips.Add($"{now} has a letter that no font has: {char.ConvertFromUtf32(glyph.CodePoint)}");
            foreach (var under in written)
                if (now.Box.And(under.Box).IsLargerThan(Play * pixel))
                    slips.Add($"{now} is written over {under}");
            written.Add(now);
        }
        foreach (var cells in written.GroupBy(one => (one.Text.Node.Name, one.Text.FontSize)))
        foreach (var one in cells)
            if (one.Scale < cells.Max(other => other.Scale) * LeastBesideOthers)
                slips.Add($"{one} is smaller than its neighbours");
        return slips;
    }

    static bool IsSeen(Graphic graphic)
    {
        if (graphic.Alpha < .1f || graphic is Text { Content: "" } or Image { Sprite: null })
            return false;
        for (var node = graphic.Node; node != null; node = node.Parent)
            if (node.Area?.Group is { Alpha: < .1f })
                return false;
        return true;
    }

    // Where the letters are, in the space that all canvases share.
    static Box Letters(Text text)
    {
        var layout = text.FittedLayout;
        var (low, high) = (text.Area.LowerLeft, text.Area.UpperRight);
        float left = text.Alignment switch
            {
                TextAlignment.Left => low.X,
                TextAlignment.Right => high.X - layout.Width,
                _ => (low.X + high.X - layout.Width) / 2,
            },
            top = text.AlignsToTop ? high.Y : (low.Y + high.Y + layout.Height) / 2,
            empty = layout.Height / layout.Lines.Count * .2f; // a line's share above its letters, and below them
        return Placed(text.Node, new(left, top - layout.Height + empty), new(left + layout.Width, top - empty));
    }

    // What the screen and the lists above it don't cut off.
    static Box InSight(Node node, Box box)
    {
        for (var above = node.Parent; above?.Area is { } area; above = above.Parent)
            if (area.ClipsChildren || area.Canvas is { IsRoot: true })
                box = box.And(Placed(above, area.LowerLeft, area.UpperRight));
        return box;
    }

    static Box Placed(Node node, Vector2 low, Vector2 high)
    {
        Vector3 a = node.ToWorld(new(low, 0)),
            b = node.ToWorld(new(high, 0));
        return new(new(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y)), new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y)));
    }
}
