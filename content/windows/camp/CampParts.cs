using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>Parts that the camp's windows share.</summary>
static class CampParts
{
    public const int RepairTip = 20031;
    const int SplendidTip = 20024,
        ForMissingTip = 20039;

    /// <summary>A window that presents one thing in front of rays. Put it into <paramref name="all"/>, between 200 and 800 from the top.</summary>
    public static Node Prize<T>(out Node all, int title, string? sound = "unlock")
        where T : BaseUi, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: .82f);
        all = Kit.Node(window, "m_AllNode", 1000, 1280).PinCenter(0, 40);
        all.Add<Opening>();
        if (sound != null)
            all.Add<SoundAndShake>().Sound = sound;
        Kit.Rays(all, "rays", 960).PinTop(0);
        Kit.Text(all, "m_titletxt", 940, 100, 72, Kit.Gold, tip: title).PinTop(0);
        Kit.Node(all, "m_EffectPos", 10, 10).PinTop(470);
        Kit.Button(all, "m_CloseBtn", Look.Green, 440, 140, tip: SplendidTip).PinBottom(10);
        return window;
    }

    /// <summary>The portrait of a survivor.</summary>
    public static Node Portrait(Node parent, string name, string survivor, float size)
    {
        var field = Kit.Image(parent, name + "Field", "Kit/Plate/Blue", size, size);
        Kit.Icon(field, name, "UI/Icon/Npc/" + survivor, size - 26).PinCenter(0, 2);
        return field;
    }

    /// <summary>A survivor's portrait with a speech bubble.</summary>
    public static Node Remark(Node parent, string survivor, int tip, float width, float height, string text = "remark", string portrait = "speaker")
    {
        var row = Kit.Node(parent, "says", width, height);
        float face = MathF.Min(height, 230);
        Portrait(row, portrait, survivor, face).PinLeft(0);
        var box = Kit.Plate(row, "box", Look.Cream, width - face - 16, height).PinRight(0);
        Kit.Text(box, text, width - face - 76, height - 44, 36, Kit.Brown, tip: tip, wraps: true).PinCenter(0, 4);
        return row;
    }

    /// <summary>An item's picture with a number under it.</summary>
    public static Node Stock(Node field, string icon, string number)
    {
        var size = field.Area!.Size;
        Kit.Icon(field, icon, "medal", size.Y - 76).PinTop(12);
        Kit.Text(field, number, size.X - 20, 56, 42).PinBottom(14);
        return field;
    }

    /// <summary>The medals that a repair takes for missing material.</summary>
    public static Node Substitute(Node parent, string name, string icon, string number, float width)
    {
        var line = Kit.Well(parent, name, width, 96);
        Kit.Text(line, "label", width - 250, 76, 32, Kit.Pale, TextAlignment.Left, ForMissingTip, wraps: true).PinLeft(26, 2);
        Kit.Amount(line, "price", number, "medal", 200, 62, icon).PinRight(14, 2);
        return line;
    }

    /// <summary>A heading in a list.</summary>
    public static Node Heading(Node parent, string name, Look look, float width, int tip = 0, string text = "label")
    {
        var band = Kit.Badge(parent, name, look, width, 66);
        Kit.Text(band, text, width - 160, 52, 38, tip: tip).PinCenter(0, 2);
        return band;
    }

    /// <summary>Gives the profile a camp in its second week, for the windows' sample data.</summary>
    public static void FillCamp()
    {
        if (SystemMgr.Current.m_NpcMgr.GetTotalNum(false) > 0)
            return;
        DevCommands.FinishCampSteps(CampNpcBehaviorMgr.CookStep);
        foreach (
            var (item, amount) in (ReadOnlySpan<(int, double)>)
                [(90012, 4), (90039, 3), (90021, 2), (7007, 64), (90001, 41.66), (90002, 27), (90003, 6), (90004, 140), (90005, 88), (90006, 12)]
        )
            DevCommands.Grant(item, amount);
    }
}
