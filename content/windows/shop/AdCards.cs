/*
 * Builds a full-screen card and a small banner that show the game's own joke advertisements. The
 * table of spots drives it all: its index picks the hidden page on the card, the picture drawn by
 * Spot and the text counted from FirstLine. Card builds a page for every entry and then hands the
 * parts to the AdCard component, which gets them as ready references. The banner is fixed to the
 * first entry.
 */
namespace Vornic.Content;

/// <summary>The cards that replace advertisements. They jokingly advertise things of the game's own world.</summary>
static class AdCards
{
    const int FirstLine = 6341;
    /// <summary>
    /// An outer entry is one advertisement, and its models are drawn in the order given, so later
    /// ones stand in front. Below moves a model down from the common ground line, or up if
    /// negative: -196 lifts the radio above the crate. A new entry also needs a text at FirstLine
    /// plus its index, and the one-digit index in Spot allows at most ten.
    /// </summary>
    static readonly (string Shape, float X, float Size, float Yaw, float Below)[][] spots =
    [
        [("foreman", 240, 430, -24, 0), ("fire_drum", 540, 250, 0, 0)],
        [("couch", 350, 560, 24, 150)],
        [("walker", 170, 350, 40, 0), ("walker", 360, 380, 10, 10), ("brute", 550, 400, -30, 0)],
        [("crate", 350, 270, 20, 0), ("radio", 350, 240, 20, -196)],
    ];

    [Template("Prefabs/UI/AdCard")]
    static Node Card()
    {
        var card = Kit.Window<AdCard>();
        Kit.Veil(card, alpha: 1, touch: true); // covers the window below completely
        var frame = Kit.Image(card, "Frame", "Kit/Frame", 800, 960);
        frame.Add<Opening>();
        for (int i = 0; i < spots.Length; i++)
        {
            // The pages lie on top of each other in the same place, so they all start hidden.
            var spot = Kit.Node(frame, $"spot{i}", 700, 700).PinTop(50).Hide();
            Kit.Image(spot, "picture", $"Menu/Ad/{i}", 700, 480).PinTop(0);
            Kit.Text(spot, "words", 680, 170, 58, Kit.Cream, tip: FirstLine + i, wraps: true).PinBottom(20);
        }
        Kit.Icon(frame, "mark", "ad", 96).PinTopLeft(-16, -16);
        Kit.Bar(frame, "bar", Look.Green, 560, 48).PinBottom(96).Index = 0;
        var it = card.Get<AdCard>()!;
        // The pages are found by the start of their names and keep the order in which they were
        // built, so position i is advertisement i. Another child of the frame named "spot..."
        // would slip into the list.
        it.Spots = [.. frame.Children.Where(node => node.Name.StartsWith("spot"))];
        it.Bar = frame.Find("barTrough/bar")!.Get<Image>()!;
        it.Left = Kit.Text(frame, "left", 110, 90, 60).PinBottomRight(30, 76).Get<Text>()!;
        it.Done = Kit.Icon(frame, "done", "check", 90).PinBottomRight(36, 80).Hide();
        // The touch area matches the pictures, 700 x 480 at 50 from the top, and is built after
        // the pages so that it lies over them. The words below the picture are outside it.
        it.Picture = Kit.Hotspot(frame, "touch", 700, 480).PinTop(50).Get<Button>()!;
        it.Close = Kit.Close(frame, "close").PinTopRight(-18, -18).Get<Button>()!;
        return card;
    }

    [Template("Prefabs/UI/AdBanner")]
    static Node Banner()
    {
        var banner = new Node("AdBanner");
        banner.Add<WidgetArea>().Size = new(960, 150);
        banner.PinBottom(0);
        Kit.Plate(banner, "plate", Look.Dark, 960, 150);
        // A quarter of the picture's 700 x 480, which keeps its proportions.
        Kit.Image(banner, "picture", "Menu/Ad/0", 175, 120).PinLeft(18, 3);
        Kit.Text(banner, "words", 620, 120, 40, Kit.Cream, tip: FirstLine, wraps: true).PinCenter(50, 3);
        Kit.Icon(banner, "mark", "ad", 64).PinRight(24, 3);
        return banner;
    }

    [Sprite("Menu/Ad/*", 700, 480)]
    static void Spot(Brush b)
    {
        var (sky, light) = b.WildcardMatch[0] switch
        {
            '0' => (0x7a4a3au, 0xffc070u),
            '1' => (0x4a6a8au, 0xbfe4ffu),
            '2' => (0x5a4a8au, 0xffb0d0u),
            _ => (0x3a6a5au, 0xe0ffb8u),
        };
        b.Ink(0x1a1c2e)
            .Box(0, 0, 700, 480, 26)
            .Clipped(
                7,
                7,
                686,
                466,
                20,
                b =>
                {
                    b.Gradient(sky, light, 7, 370).Box(7, 7, 686, 466).Gradient(0x6a5a5a, 0x4a4048, 366, 473).Box(7, 366, 686, 107);
                    // Sizes differ, so the centre is worked out from the ground line at 456: a
                    // walker of 350 is centred at 456 - 175 = 281. The couch, 560 with 150 below,
                    // is centred at 326 and would reach down to 606; the clipping cuts off what
                    // passes the frame.
                    foreach (var (shape, x, size, yaw, below) in spots[b.WildcardMatch[0] - '0'])
                        b.Model(shape, x, 456 - size / 2 + below, size, yaw, 8, clips: "dead", clip: "idle");
                }
            );
    }
}
