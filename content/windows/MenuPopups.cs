/*
 * Builds the small windows of the main menu and draws pictures they show. The Template methods
 * make a window through Kit, fill a frame with named parts and return the root. The Sprite methods
 * paint the picture of their path on a Brush, so a path must read the same where it is drawn and
 * where it is used. Journal makes five tabs and calls Issue for as many sheets, whose photographs
 * come from Photo by number.
 */
namespace Vornic.Content;

/// <summary>The small windows of the main menu.</summary>
static class MenuPopups
{
    // ---- before a fight ----

    [Template("Prefabs/UI/ConfirmBranchPassUI")]
    static Node SideStage()
    {
        var window = Kit.Window<ConfirmBranchPassUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 880, 860, tip: 6056, close: "Close");
        Kit.Rays(frame, "rays", 420).Top(70);
        Kit.Icon(frame, "radio", "Menu/Radio", 320).Top(110);
        Kit.Text(frame, "confirmtxt", 760, 150, 42, wraps: true).Top(450);
        Kit.Button(frame, "DelayBtn", Look.Slate, 350, 140, tip: 6053).BottomLeft(56, 64);
        // With buttons of 350 and 390 and 56 at either side, 28 of the 880 are left between the
        // two.
        Kit.Price(Kit.Button(frame, "Confirm", Look.Green, 390, 140, tip: 6054).BottomRight(56, 64), "cost", "bolt");
        return window;
    }

    [Sprite("Menu/Radio", 320, 320)]
    static void Radio(Brush b) => b.Model("radio", 160, 165, 300, yaw: 24, pitch: 12);

    [Template("Prefabs/UI/ConfirmEnterPassUI")]
    static Node Replay()
    {
        var window = Kit.Window<ConfirmEnterPassUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 820, 620, tip: 6027, close: "Btn1");
        Kit.Text(frame, "confirmtxt", 700, 170, 48, wraps: true).Top(130);
        Kit.Price(Kit.Button(frame, "Confirm", Look.Orange, 440, 160, tip: 6003).Bottom(70), "cost", "bolt");
        return window;
    }

    // ---- rewards to come ----

    [Template("Prefabs/UI/NextDayWeapon")]
    static Node Coming()
    {
        var window = Kit.Window<NextDayWeapon>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 860, 1060, title: "TitleTxt", close: "BtnC");
        Kit.Text(frame, "NextGunName", 720, 70, 54).Top(100);
        Kit.Rays(frame, "rays", 640).Top(150);
        Kit.Icon(frame, "NextGunDown", "UI/bg/quality_2", 430).Top(220);
        Kit.Node(frame, "NextDay").Top(380);
        Kit.Icon(frame, "NextGunIcon", "UI/Icon/gift1", 360).Top(200);
        Kit.Text(frame, "Destxt", 720, 66, 46, Kit.Gold).Top(690);
        Kit.Text(frame, "LeftTxt", 720, 56, 38, Kit.Pale).Top(760);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: 6006).Bottom(64);
        return window;
    }

    // ---- the player ----

    [Template("Prefabs/UI/UserMsgUI")]
    static Node Player()
    {
        var window = Kit.Window<UserMsgUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 940, 1300, tip: 6029, close: "Btn1");
        var head = Kit.Plate(frame, "head", Look.Dark, 850, 220).Top(96);
        Kit.Image(head, "userIcon", "Kit/Face", 170, 170).Left(26, 4);
        Kit.Icon(head, "star", "star", 116).Left(226, 4);
        Kit.Text(head, "level", 90, 60, 46).Left(239, 0);
        var bar = Kit.Bar(head, "expBg", Look.Blue, 440, 56).Right(34, 4);
        Kit.Text(bar, "curLevelExp", 410, 46, 34).At(0, 1);

        Kit.Text(frame, "things", 800, 60, 44, Kit.Gold, tip: 6030).Top(336);
        var grid = Kit.Grid(Kit.Well(frame, "well", 850, 780).Pivot(.5f, 1).Top(406), "Content", 820, 750, 3, 262, 236, 14).Pivot(.5f, 1).Top(15);
        // Three cells of 262, two gaps of 14 and the margins make 818 of 820, and three rows make
        // 740 of 750. There is hardly room to spare, so cell, gap and grid have to change
        // together.
        grid.Get<Layout>()!.Margin = new(2);
        var cell = Kit.Cell<UserMsgUI_MatItemUI>(grid, "MatItemUI", 262, 236);
        var button = Kit.Bare(cell, "MatItemBtn", "Kit/Rarity/0", 262, 236);
        Kit.Text(button, "MatName", 236, 42, 29).Top(12);
        Kit.Icon(button, "MatIcon", "coin", 112).At(0, 2);
        Kit.Text(button, "CurCount", 236, 48, 38).Bottom(12);
        Kit.Node(cell, "bubblePos").Top(56);

        // One bubble is built for the frame, not one in each cell. With its pivot on the lower
        // edge it stands upward from where it is put, and the arrow hangs 32 below it.
        var bubble = Kit.Bubble(frame, "Bubble", 480, 150).Pivot(.5f, 0).Hidden();
        Kit.Image(bubble, "arrow", "Kit/BubbleArrow", 56, 40).Bottom(-32);
        Kit.Text(bubble, "desc", 430, 120, 33, Kit.Ink, wraps: true);
        return window;
    }

    // ---- the newspaper ----

    [Template("Prefabs/UI/JournalUI")]
    static Node Journal()
    {
        var window = Kit.Window<JournalUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 940, 1240, tip: 6060, close: "Close");
        for (int i = 1; i <= 5; i++)
        {
            // Offsets run from -336 to 336 in steps of 168, which leaves 12 between tabs 156 wide.
            var tab = Kit.Bare(frame, $"Page{i}", "Kit/Button/Slate", 156, 96).Top(100, (i - 3) * 168);
            Kit.Image(tab, "active", "Kit/Button/Orange", 156, 96).Fill().Hidden();
            // The labels run against the node names: Page1 reads 5 and Page5 reads 1.
            Kit.Text(tab, "number", 120, 60, 44, text: $"{6 - i}").At(0, 4);
            Issue(frame, i);
        }
        return window;
    }

    /// <summary>
    /// The sheets lie on one spot and start hidden, so one has to be shown before there is anything
    /// to read.
    /// </summary>
    static void Issue(Node frame, int number)
    {
        var sheet = Kit.Plate(frame, $"Edition{number}", Look.Cream, 850, 950).Bottom(64).Hidden();
        // Headlines and bodies take turns in the text numbers: issue 1 has 6061 and 6062, issue 5
        // has 6069 and 6070.
        Kit.Text(sheet, "headline", 760, 130, 56, Kit.Brown, tip: 6059 + number * 2, wraps: true).Top(36);
        Kit.Image(sheet, "line", "Kit/Flat", 740, 5).Top(176).Get<Image>()!.Color = Kit.Brown;
        Kit.Image(sheet, "photo", $"Menu/Photo/{number}", 740, 420).Top(204);
        var words = Kit.Text(sheet, "words", 740, 264, 44, Kit.Brown, TextAlign.Left, tip: 6060 + number * 2, wraps: true).Bottom(40);
        words.Get<Text>()!.FromTop = true;
    }

    /// <summary>Press photographs: an evening sky and who was there.</summary>
    [Sprite("Menu/Photo/*", 740, 420)]
    static void Photo(Brush b)
    {
        (string Shape, float X, float Size, float Yaw, float Below)[][] scenes =
        [
            [("brute", 170, 370, 40, 0), ("hero", 400, 350, -16, 0), ("walker", 610, 310, -50, 0)], [("crate", 370, 220, 20, 0), ("radio", 370, 200, 20, -160)], [("foreman", 480, 380, -30, 0), ("coin", 160, 100, 20, 0), ("coin", 240, 80, -20, 0)],
            [("prop_chip", 180, 210, 20, 0), ("prop_chip", 370, 260, -10, 0), ("prop_chip", 570, 190, 30, 0)], [("couch", 280, 430, 24, 110), ("fire_drum", 610, 280, 0, 0)],
        ];
        b.Ink(0x3a2a1c).Box(0, 0, 740, 420, 10).Inside(8, 8, 724, 404, 6, b =>
        {
            b.Fade(0x8a5a6a, 0xffc890, 8, 310).Box(8, 8, 724, 404).Fade(0x6a5a5a, 0x4a4048, 316, 412).Box(8, 316, 724, 96);
            // Rest holds what the star stood for, so picture 3 takes scenes[2], and only 1 to 5
            // have a scene. A model's middle is put half its size above 392, so big and small
            // stand on one ground: a size of 370 gives 207. Below shifts it from there, as -160
            // lifts the radio onto the crate.
            foreach (var (shape, x, size, yaw, below) in scenes[b.Rest[0] - '1']) b.Model(shape, x, 392 - size / 2 + below, size, yaw, 8, clips: shape == "hero" ? "hero" : "dead", clip: shape == "hero" ? "idle_ui" : "idle");
        });
    }
}
