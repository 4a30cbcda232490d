/*
 * Builds the journal popup, with five tabs along the top and one sheet for each issue in the same
 * place below them. All sheets and the tabs' orange images start hidden, so something must show
 * one of each after the window is built. The number of an issue picks its node names, its tips and
 * its photograph, which Photo paints.
 */
namespace Vornic.Content;

/// <summary>The window with the journal's issues.</summary>
static class JournalWindow
{
    const int TitleTip = 6060;

    [Template("Prefabs/UI/JournalUI")]
    static Node Build()
    {
        var window = Kit.Popup<JournalUI>(out var frame, 940, 1240, TitleTip, close: "Close");
        for (int i = 1; i <= 5; i++)
        {
            // The offsets run from -336 to 336 around the third tab; a step of 168 leaves 12
            // between tabs 156 wide.
            var tab = Kit.Bare(frame, $"Page{i}", "Kit/Button/Slate", 156, 96).PinTop(100, (i - 3) * 168);
            Kit.Image(tab, "active", "Kit/Button/Orange", 156, 96).FillParent().Hide();
            // Labels run against the node names: Page1, at the left, shows 5 and Page5 shows 1.
            Kit.Text(tab, "number", 120, 60, 44, text: $"{6 - i}").PinCenter(0, 4);
            Issue(frame, i);
        }
        return window;
    }

    static void Issue(Node frame, int number)
    {
        var sheet = Kit.Plate(frame, $"Edition{number}", Look.Cream, 850, 950).PinBottom(64).Hide();
        // Headlines and words take turns in the tip numbers: issue 1 uses 6061 and 6062, issue 5
        // uses 6069 and 6070.
        Kit.Text(sheet, "headline", 760, 130, 56, Kit.Brown, tip: 6059 + number * 2, wraps: true).PinTop(36);
        Kit.Image(sheet, "line", "Kit/Flat", 740, 5).PinTop(176).Get<Image>()!.Color = Kit.Brown;
        Kit.Image(sheet, "photo", $"Menu/Photo/{number}", 740, 420).PinTop(204);
        var words = Kit.Text(sheet, "words", 740, 264, 44, Kit.Brown, TextAlignment.Left, tip: TitleTip + number * 2, wraps: true).PinBottom(40);
        words.Get<Text>()!.AlignsToTop = true;
    }

    /// <summary>The journal's photographs: an evening sky with some characters.</summary>
    [Sprite("Menu/Photo/*", 740, 420)]
    static void Photo(Brush b)
    {
        (string Shape, float X, float Size, float Yaw, float Below)[][] scenes =
        [
            [("brute", 170, 370, 40, 0), ("hero", 400, 350, -16, 0), ("walker", 610, 310, -50, 0)],
            [("crate", 370, 220, 20, 0), ("radio", 370, 200, 20, -160)],
            [("foreman", 480, 380, -30, 0), ("coin", 160, 100, 20, 0), ("coin", 240, 80, -20, 0)],
            [("prop_chip", 180, 210, 20, 0), ("prop_chip", 370, 260, -10, 0), ("prop_chip", 570, 190, 30, 0)],
            [("couch", 280, 430, 24, 110), ("fire_drum", 610, 280, 0, 0)],
        ];
        b.Ink(0x3a2a1c)
            .Box(0, 0, 740, 420, 10)
            .Clipped(
                8,
                8,
                724,
                404,
                6,
                b =>
                {
                    b.Gradient(0x8a5a6a, 0xffc890, 8, 310).Box(8, 8, 724, 404).Gradient(0x6a5a5a, 0x4a4048, 316, 412).Box(8, 316, 724, 96);
                    // The name's first character picks the scene, "1" the first; one outside 1 to
                    // 5 throws. Subtracting half the size stands figures of different sizes on the
                    // same line at 392, and below moves them off it: -160 lifts the radio onto the
                    // crate.
                    foreach (var (shape, x, size, yaw, below) in scenes[b.WildcardMatch[0] - '1'])
                        b.Model(
                            shape,
                            x,
                            392 - size / 2 + below,
                            size,
                            yaw,
                            8,
                            clips: shape == "hero" ? "hero" : "dead",
                            clip: shape == "hero" ? "idle_ui" : "idle"
                        );
                }
            );
    }
}
