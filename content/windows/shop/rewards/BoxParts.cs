namespace Vornic.Content;

/// <summary>What the windows of all boxes share.</summary>
static class BoxParts
{
    /// <summary>The box on its dark ground, with room for buttons in the node "Choices"; what is in "Burst" comes when it opens.</summary>
    public static Node Box<T>(string kind)
        where T : BoxUi, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: .86f);
        var burst = Kit.Node(window, "Burst", 0, 0).At(0, 60).Hidden();
        Kit.Rays(burst, "rays", 1250).At(0, 120);
        Kit.Image(burst, "glow", "Kit/Glow", 900, 900).At(0, 60).Get<Image>()!.Color = 0xffd876;
        burst.Add<Bursting>();

        var box = Kit.Node(window, "box", 460, 460).At(0, -30);
        box.Add<Opening>().Seconds = .35f;
        var inner = Kit.Node(box, "inner", 460, 460);
        inner.Add<Breath>();
        LiveBox.Make(inner, "box_close", "UI/Icon/boxclose" + kind, 460);
        LiveBox.Make(inner, "box_open", "UI/Icon/boxopen" + kind, 460).Hidden();
        Kit.Node(window, "Choices", 1080, 420).Bottom(250);
        return window;
    }

    /// <summary>What was in the box, over it.</summary>
    public static void Prize(Node window, string icon, string number, string picture)
    {
        var prize = Kit.Node(window.Find("Burst")!, "prize", 500, 330).At(0, 470);
        prize.Add<Opening>().Seconds = .4f;
        Kit.Icon(prize, icon, picture, 230).Top(0);
        Kit.Text(prize, number, 500, 90, 84).Bottom(0);
    }

    public static void TakeOnceOrThrice(Node window)
    {
        var choices = window.Find("Choices")!;
        var more = Kit.Button(choices, "Btn2", Look.Green, 640, 190, tip: CommonTips.TakeThrice, icon: "ad", size: 60).Top(0);
        Kit.Price(more, "CmNumAd", "coin");
        more.Add<Breath>();
        Kit.Price(Kit.Button(choices, "Btn1", Look.Blue, 440, 150, tip: CommonTips.Take, size: 50).Bottom(0), "CmNum", "coin");
    }
}
