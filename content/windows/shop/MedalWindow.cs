using static Vornic.Content.ShopParts;

namespace Vornic.Content;

/// <summary>The window with medals for advertisements. Each one of a day pays more than the last. The shop's page uses the same parts.</summary>
static class MedalWindow
{
    const int EachPaysMoreTip = 17001;

    [Template("Prefabs/UI/NoMDTUI")]
    static Node Build()
    {
        var window = Kit.Popup<NoMDTUI>(out var frame, 900, 1130, CommonTips.FreeMedals, close: "CloseBtn");
        var ladder = Ladder(frame, "Ad4Mdt", 800, 970).PinTop(104);
        Next(ladder, 250).PinTop(44);
        Kit.Text(ladder, "rule", 720, 60, 38, tip: EachPaysMoreTip).PinTop(420);
        Rungs(ladder, 720, 180).PinTop(496);
        LeftToday(ladder, 700, 38).PinTop(696);
        var watch = Face(Kit.Hotspot(ladder, "GetMDTBtn", 560, 160)).PinBottom(40);
        window.Get<NoMDTUI>()!.m_GetMDTBtn = watch.Get<Button>()!; // fields aren't bound to nodes inside the ladder, since it has its own class
        return window;
    }

    /// <summary>The background with the component that fills the parts. It is a button itself and needs all of the parts below.</summary>
    public static Node Ladder(Node parent, string name, float width, float height)
    {
        var ladder = Kit.Bare(parent, name, "Kit/Plate/Dark", width, height);
        ladder.Add<MdtLadder>();
        return ladder;
    }

    /// <summary>The number of medals for the next advertisement.</summary>
    public static Node Next(Node ladder, float size)
    {
        var medal = Lit(ladder, "medal", "medal", size);
        var amount = Centred(medal, "amount", size * 1.4f, size * .42f, 0).PinBottom(-size * .44f);
        Hugging(Kit.Text(amount, "plus", 60, size * .42f, size * .36f, text: "+"), size);
        Hugging(Kit.Text(amount, "mdtNum", 60, size * .42f, size * .36f), size);
        return medal;
    }

    /// <summary>
    /// The number of medals for each advertisement of the day, from "m5" on the left to "m1" on the right. A watched one is hidden, which
    /// reveals a tick.
    /// </summary>
    public static Node Rungs(Node ladder, float width, float height)
    {
        var row = Centred(ladder, "rungs", width, height, 12);
        float each = (width - 48) / 5;
        for (int i = 5; i >= 1; i--)
        {
            var rung = Kit.Well(row, $"mdtItem{i}", each, height);
            Kit.Icon(rung, "taken", "check", each * .6f).PinTop(28);
            Kit.Icon(Kit.Image(rung, $"m{i}", "Kit/Plate/Purple", each, height), "medal", "medal", each * .68f).PinTop(16);
            Kit.Text(rung, "amount", each - 16, 52, 42).PinBottom(16);
        }
        return row;
    }

    public static Node Face(Node button) => AdFace(button, "newHas", "num", "MdtCDbg", "MdtCDText", CommonTips.WatchAd);
}
