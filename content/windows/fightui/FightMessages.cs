namespace Vornic.Content;

/// <summary>Messages during a fight.</summary>
static class FightMessages
{
    [Template("Prefabs/UI/FightPlotUI"), InFight]
    static Node Messages()
    {
        var window = Kit.Window<FightPlotUI>();
        // At the bottom, because bosses and most crowds come from above; low enough that two of them stay below the charge of the second weapon.
        var list = Kit.Column(window, "list", 860, 500, 10).PinBottom(70);
        list.Get<Layout>()!.Alignment = 1;
        var line = Kit.Cell<FightPlotUI_FightPlotUIItem>(list, "FightPlotUIItem", 840, 108, "Kit/Plate/Dark");
        line.Get<Image>()!.TakesTouches = false;
        line.Get<Image>()!.Alpha = .86f;
        line.Add<PassingMessage>();
        Kit.Icon(line, "radio", "radio", 66).PinLeft(16, 4);
        Kit.Text(line, "Plottxt", 710, 84, 36, Kit.Cream, TextAlignment.Left, wraps: true).PinLeft(94, 4);
        return window;
    }

    /// <summary>The warning before a boss. The fight is paused while it is shown.</summary>
    [Template("Prefabs/UI/BossWarning")]
    static Node Warning()
    {
        const int words = 6118;
        var banner = new Node("BossWarning");
        banner.Add<WidgetArea>().FillParent();
        banner.Add<DelayDestroy>(d => (d.LiveTime, d.m_IgnoreSceneTimeScale) = (1.2f, true));
        Kit.Image(banner, "edges", "Fight/Edges", 100, 100).FillParent().Add<FadePulse>().Seconds = .4f;
        var band = Kit.Image(banner, "band", "Kit/Flat", 1080, 240).FillWidth().PinCenter(0, 330);
        (band.Get<Image>()!.Color, band.Get<Image>()!.Alpha) = (0xa81420, .9f);
        band.Add<Unrolling>();
        Kit.Image(band, "over", "Fight/Stripes", 1080, 30).FillWidth().PinTop(0);
        Kit.Image(band, "under", "Fight/Stripes", 1080, 30).FillWidth().PinBottom(0);
        Kit.Icon(band, "left", "skull", 130).PinLeft(40);
        Kit.Icon(band, "right", "skull", 130).PinRight(40);
        Kit.Text(band, "words", 700, 130, 64, Kit.Gold).Add<MultilingualText>().TextId = words;
        return banner;
    }

    [Sample(Wndid.FightPlotUI)]
    static void Speak(FightPlotUI window)
    {
        const int fourWaves = 12005;
        Events.ShowFightPlotByID.Send(fourWaves);
    }
}
