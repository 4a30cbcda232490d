namespace Vornic.Content;

/// <summary>What the arsenal's popups share.</summary>
static class PopupParts
{
    const int QualityTip = 6212,
        TopLevelTip = 6213;

    public static Node Lines(Node parent)
    {
        var lines = Kit.Node(parent, "m_Lines", 820, 330);
        lines.Add<StepLines>();
        int[] captions = [QualityTip, TopLevelTip, CommonTips.Attack];
        for (int i = 0; i < 3; i++)
        {
            var line = Kit.Well(lines, $"m_Up{i + 1}", 820, 100).Top(i * 114);
            Kit.Text(line, $"m_title{i + 1}", 290, 60, 34, Kit.Pale, TextAlign.Left, tip: captions[i]).Left(28, 2);
            Kit.Text(line, $"m_old{i + 1}", 190, 60, 40).At(30, 2);
            Kit.Icon(line, "arrow", "arrow", 46).At(158, 2);
            Kit.Text(line, $"m_new{i + 1}", 200, 60, 42).Right(16, 2);
        }
        return lines;
    }

    // The box hangs above its point, and its arrow reaches down to it.
    public static Node Pointed(Node window, float width, float high)
    {
        var point = Kit.Node(window, "m_Point", 10, 10);
        var box = Kit.Image(point, "m_Content", "Kit/Plate/Dark", width, high).Pivot(.5f, 0);
        box.At(0, 92 + high / 2);
        Kit.Image(point, "m_Arrow", "Arsenal/Arrow", 56, 40).At(0, 80);
        Kit.Text(box, "m_title", width - 70, 56, 40, Kit.Gold, TextAlign.Left).Top(20);
        return box;
    }

    [Sprite("Arsenal/Arrow", 56, 40)]
    static void Arrow(Brush b) => b.Ink(0x191d29).Shape(6, 0, -12, 56, -12, 28, 39).Ink(0x1e2433).Shape(4, 8, -14, 48, -14, 28, 31);
}
