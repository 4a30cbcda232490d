namespace Vornic.Content;

/// <summary>Medals for advertisements, rung by rung.</summary>
static class MedalWindow
{
    [Template("Prefabs/UI/NoMDTUI")]
    static Node Build()
    {
        var window = Kit.Window<NoMDTUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 900, 1080, tip: CommonTips.FreeMedals, close: "CloseBtn");
        Ladder(frame, 800, 680).Top(110);
        Kit.Button(frame, "GetMDTBtn", Look.Green, 560, 180, tip: CommonTips.WatchAd, icon: "ad", size: 60).Bottom(70).Add<Breath>();
        return window;
    }

    /// <summary>The medals of the day's advertisements, which is a button itself.</summary>
    public static Node Ladder(Node parent, float width, float height)
    {
        var ladder = Kit.Bare(parent, "Ad4Mdt", "Kit/Plate/Dark", width, height);
        ladder.Add<MdtLadder>();
        float medal = height * .42f;
        Kit.Rays(ladder, "rays", height * .72f).Top(0);
        Kit.Icon(ladder, "medal", "medal", medal).Top(height * .09f);
        Kit.Text(ladder, "mdtNum", width * .5f, height * .15f, height * .13f).Top(height * .52f);
        var pips = Kit.Row(ladder, "pips", width * .8f, height * .12f, 14).Bottom(height * .155f);
        pips.Get<Layout>()!.Align = .5f;
        for (int i = 1; i <= 5; i++)
            Kit.Icon(Kit.Image(pips, $"slot{i}", "Kit/Well", height * .12f, height * .12f), $"m{i}", "medal", height * .1f);
        var count = Kit.Row(ladder, "count", width * .4f, height * .08f, 8).Bottom(height * .045f);
        count.Get<Layout>()!.Align = .5f;
        Kit.Text(count, "leftChance", 80, height * .08f, height * .065f, Kit.Gold).Get<Text>()!.Hugs = 120;
        Kit.Text(count, "totalChance", 80, height * .08f, height * .065f, Kit.Pale).Get<Text>()!.Hugs = 120;
        Kit.Text(Kit.RedDot(ladder, "newHas", 64), "num", 54, 44, 36).At(0, 2);
        Kit.Badge(ladder, "MdtCDbg", Look.Slate, width * .45f, height * .1f, "MdtCDText").TopLeft(24, 24).Hidden();
        return ladder;
    }
}
