namespace Vornic.Content;

/// <summary>The hero has fallen and may get up once more.</summary>
static class ReviveWindow
{
    const int QuestionTip = 6115,
        GetUpTip = 6116;

    [Template("Prefabs/UI/FightRespawn"), InFight]
    static Node Build()
    {
        var window = Kit.Window<FightRespawn>();
        Kit.Veil(window, alpha: .5f);
        var frame = Kit.Frame(window, 900, 900, tip: QuestionTip);
        Kit.Image(frame, "glow", "Kit/Glow", 520, 520).At(0, 120).Get<Image>()!.Color = 0xff4a4a;
        Kit.Icon(frame, "heart", "heart", 330).At(0, 120).Add<Heartbeat>();
        Kit.Text(frame, "RemainSec", 200, 170, 150).At(0, 130).Add<Ticking>();
        Kit.Price(Kit.Button(frame, "Btn1", Look.Blue, 380, 170, tip: GetUpTip, size: 54).BottomLeft(50, 60), "Btn1txt", "medal");
        Kit.Button(frame, "ADBtn", Look.Green, 380, 170, tip: CommonTips.WatchAd, icon: "ad", size: 46).BottomRight(50, 60);
        return window;
    }
}
