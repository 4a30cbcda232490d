/*
 * Builds a panel with three empty image frames for the AssetLoadTest component, and paints the
 * three sprites whose names begin with the test atlas's path.
 */
namespace Vornic.Content;

/// <summary>A test of loading pictures: three empty frames, and an atlas with the pictures for them.</summary>
static class AssetLoadTestWindow
{
    const string Atlas = ResPathDef.TestAtlas + "/";

    [Template(GameManager.TestPanel)]
    static Node Panel()
    {
        var panel = new Node("AssetLoadTestUI");
        panel.Add<Canvas>().Order = 400;
        var frame = Kit.Image(panel, "Frame", "Kit/Frame", 960, 460).PinBottom(60);
        // The offsets are -296, 0 and 296 for wells 280 wide, so 16 stay free between them. The
        // images are named Image1 to Image3, counted from 1.
        for (int i = 0; i < 3; i++)
            Kit.Image(Kit.Well(frame, "well", 280, 340).PinCenter((i - 1) * 296, 4), $"Image{i + 1}", "", 100, 100);
        panel.Add<AssetLoadTest>();
        return panel;
    }

    [Sprite(Atlas + "boss", 270, 270)]
    static void Boss(Brush b) => b.Model("foreman", 135, 135, 270, yaw: 20, pitch: 6, clips: "dead", clip: "idle");

    [Sprite(Atlas + "icon_jiu1", 160, 220)]
    static void Bottle(Brush b)
    {
        // Neck and body overlap from 76 to 92, so they join into one bottle.
        b.Outlined(6, b => b.Gradient(0x8fd070, 0x2f7a3c, 10, 210).Box(64, 12, 32, 80, 8).Box(38, 76, 84, 130, 24), drop: 4); // glass
        b.Ink(Kit.Cream).Box(38, 120, 84, 52).Ink(0xd0402c).Dot(80, 146, 15); // label
    }

    [Sprite(Atlas + "btn_gulebu_ghjl", 240, 110)]
    static void Button(Brush b) => KitPaint.Body(b, 0xffb04a, 0xe0621a, 30, 5, 8, gloss: .2f);
}
