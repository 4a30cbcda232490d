namespace Vornic.Content;

/// <summary>Parts that the arsenal's popups share.</summary>
static class PopupParts
{
    const int QualityTip = 6212,
        TopLevelTip = 6213;
    const uint NoteGround = 0x12161f,
        NoteEdge = 0xc9d3e8;

    public static Node Lines(Node parent)
    {
        var lines = Kit.Node(parent, "m_Lines", 820, 330);
        lines.Add<StepLines>();
        int[] captions = [QualityTip, TopLevelTip, CommonTips.Attack];
        for (int i = 0; i < 3; i++)
        {
            var line = Kit.Well(lines, $"m_Up{i + 1}", 820, 100).PinTop(i * 114);
            Kit.Text(line, $"m_title{i + 1}", 210, 88, 34, Kit.Pale, TextAlignment.Left, wraps: true, tip: captions[i]).PinLeft(28, 2);
            Kit.Text(line, $"m_old{i + 1}", 252, 60, 40).PinCenter(-40, 2);
            Kit.Icon(line, "arrow", "arrow", 46).PinCenter(114, 2);
            Kit.Text(line, $"m_new{i + 1}", 264, 60, 42).PinRight(8, 2);
        }
        return lines;
    }

    // A box above a point, with an arrow that points down to it. It is dark because its texts have the colours of the qualities.
    public static Node Pointed(Node window, float width, float high)
    {
        var point = Kit.Node(window, "m_Point", 10, 10);
        var box = Kit.Image(point, "m_Content", "Arsenal/Note", width, high);
        box.PinCenter(0, 92 + high / 2);
        Kit.Image(point, "m_Arrow", "Arsenal/NoteArrow", 56, 40).PinCenter(0, 83);
        Kit.Text(box, "m_title", width - 70, 56, 46, Kit.Gold, TextAlignment.Left).PinTop(20);
        return box;
    }

    /// <summary>The place for the animated model of a weapon or pet. It is drawn above everything else in the window.</summary>
    public static Node Showcase(Node parent, string name, float radius)
    {
        var place = Kit.Node(parent, name, 10, 10);
        place.Add<Showcase>().Radius = radius;
        return place;
    }

    public static Node Glow(Node parent, string name)
    {
        var place = Kit.Node(parent, name, 10, 10);
        place.Add<CellGlow>();
        return place;
    }

    /// <summary>Confetti for a success. Hidden, since a copy is made each time that it plays.</summary>
    public static Node Confetti(Node parent)
    {
        var place = Kit.Node(parent, "m_Confetti", 10, 10).Hide();
        place.Add<Confetti>();
        return place;
    }

    /// <summary>A window for a success, with rays and confetti. Put the content into <paramref name="all"/>, between 110 and 1130 from the top.</summary>
    public static Node Triumph<T>(out Node all, int title, string close = "CloseBtn", string sound = "fanfare")
        where T : BaseUi, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: .94f);
        all = Kit.Node(window, "m_AllNode", 1000, 1320).PinCenter(0, 30);
        all.Add<Opening>();
        all.Add<SoundAndShake>().Sound = sound;
        Kit.Rays(all, "rays", 1400).PinTop(-200);
        Kit.Rays(all, "inner rays", 900, Kit.White).PinTop(50).Get<Spin>()!.DegreesASecond = -16;
        Confetti(all).PinTop(500).Active = true;
        Kit.Text(all, "m_titletxt", 960, 110, 88, Kit.Gold, tip: title).PinTop(-10);
        Kit.Button(all, close, Look.Green, 440, 140, tip: CommonTips.Continue).PinBottom(10);
        return window;
    }

    /// <summary>Content for <see cref="Triumph"/>: an upgraded weapon on a golden stand, with its name.</summary>
    public static void Golden(Node all, string name, float radius)
    {
        Kit.Image(all, "stand", "UI/bg/quality_4", 780, 600).PinTop(310);
        Showcase(all, name, radius).PinTop(470);
        Kit.Text(all, "m_Name", 900, 76, 56).PinTop(104);
    }

    [Sprite("Arsenal/Note", 300, 140, EndCapWidth = 44)]
    static void Note(Brush b) =>
        b.Ink(NoteEdge).Box(0, 0, b.SpriteWidth, b.SpriteHeight, 30).Ink(NoteGround).Box(5, 5, b.SpriteWidth - 10, b.SpriteHeight - 10, 25);

    [Sprite("Arsenal/NoteArrow", 56, 40)]
    static void NoteArrow(Brush b) => b.Ink(NoteEdge).Polygon(6, 0, -12, 56, -12, 28, 39).Ink(NoteGround).Polygon(4, 8, -14, 48, -14, 28, 31);

    /// <summary>The sprite of an arrow for a cream-coloured box. It points down. The box is darker at its lower edge, so there are two.</summary>
    public static string CreamArrow(bool atFoot) => "Arsenal/CreamArrow/" + (atFoot ? "foot" : "head");

    [Sprite("Arsenal/CreamArrow/*", 56, 40)]
    static void Tip(Brush b) =>
        b.Ink(0x191d29).Polygon(6, 0, -12, 56, -12, 28, 39).Ink(b.WildcardMatch == "foot" ? 0xe8c98eu : 0xfff8e6u).Polygon(4, 8, -14, 48, -14, 28, 31);
}
