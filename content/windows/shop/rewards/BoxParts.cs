namespace Vornic.Content;

/// <summary>Parts that the windows for boxes share.</summary>
static class BoxParts
{
    const float Size = 460;

    /// <summary>A window with a dark background. Put buttons into the node "Choices", and what appears when the box opens into "Burst".</summary>
    /// <param name="box">The node for the pictures of the box.</param>
    public static Node Window<T>(out Node box)
        where T : BoxUi, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: .93f);
        Kit.Image(window, "shine", "Kit/Glow", 1100, 1100).PinCenter(0, 10).Get<Image>()!.Color = 0x4a68b0;
        Kit.Node(window, "Burst", 0, 0).PinCenter(0, 60).Hide().Add<Bursting>();
        var place = Kit.Node(window, "box", Size, Size).PinCenter(0, -30);
        place.Add<Opening>().Seconds = .35f;
        box = Kit.Node(place, "inner", Size, Size);
        box.Add<PressMePulse>();
        Kit.Node(window, "Choices", 1080, 420).PinBottom(250);
        return window;
    }

    public static Node Picture(Node box, string name, string picture) => LiveBox.Make(box, name, "UI/Icon/" + picture, Size);

    /// <summary>The light from the open box.</summary>
    public static void Light(Node window, string name, uint color = 0xffd876)
    {
        var light = Kit.Node(window.Find("Burst")!, name, 0, 0);
        Kit.Rays(light, "rays", 1250, color).PinCenter(0, 120);
        Kit.Image(light, "glow", "Kit/Glow", 900, 900).PinCenter(0, 60).Get<Image>()!.Color = color;
    }

    /// <summary>The content of the box, shown above it.</summary>
    public static void Prize(Node window, string icon, string number, string picture)
    {
        var prize = Kit.Node(window.Find("Burst")!, "prize", 500, 330).PinCenter(0, 470);
        prize.Add<Opening>().Seconds = .4f;
        Kit.Icon(prize, icon, picture, 230).PinTop(0);
        Kit.Text(prize, number, 500, 90, 84).PinBottom(0);
    }

    public static void TakeOnceOrThrice(Node window)
    {
        var choices = window.Find("Choices")!;
        var more = Kit.Button(choices, "Btn2", Look.Green, 640, 190, tip: CommonTips.TakeThrice, icon: "ad", size: 60).PinTop(0);
        Kit.Price(more, "CmNumAd", "coin");
        more.Add<PressMePulse>();
        Kit.Price(Kit.Button(choices, "Btn1", Look.Blue, 440, 150, tip: CommonTips.Take, size: 50).PinBottom(0), "CmNum", "coin");
    }
}
