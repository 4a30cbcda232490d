/*
 * Builds the page for the path Prefabs/UI/FightRespawn: a number over a beating heart, and below
 * it two buttons, one for watching an ad and one with a price in medals.
 */
namespace Vornic.Content;

/// <summary>The window that offers to revive the hero.</summary>
static class ReviveWindow
{
    const int QuestionTip = 6115,
        GetUpTip = 6116;

    [Template("Prefabs/UI/FightRespawn"), InFight]
    static Node Build()
    {
        var window = Kit.Window<FightRespawn>();
        Kit.Veil(window, alpha: .5f);
        var frame = Kit.Frame(window, 860, 1000, tip: QuestionTip);
        Kit.Image(frame, "glow", "Kit/Glow", 520, 520).PinCenter(0, 190).Get<Image>()!.Color = 0xff4a4a;
        Kit.Icon(frame, "heart", "heart", 330).PinCenter(0, 190).Add<Heartbeat>();
        Kit.Text(frame, "RemainSec", 200, 170, 150).PinCenter(0, 200).Add<JumpOnChange>().Sound = "heartbeat";
        Kit.Button(frame, "ADBtn", Look.Green, 700, 180, tip: CommonTips.WatchAd, icon: "ad", size: 62).PinBottom(250).Add<PressMePulse>();
        // The price goes inside the button, which PinBottom hands on. The button's top is at 224,
        // which leaves 26 below the ad button.
        Kit.Price(Kit.Button(frame, "Btn1", Look.Blue, 480, 160, tip: GetUpTip, size: 50).PinBottom(64), "Btn1txt", "medal");
        return window;
    }
}
