/*
 * Builds the popup once as a template, of which copies are then used. Day makes the seven cards
 * alike, and Build then rearranges the seventh into a wide one and adds the buttons. Nothing here
 * decides which day is current or taken: the plates and the mask for that start hidden, and each
 * card gets a view of its own beside the window's.
 */
namespace Vornic.Content;

/// <summary>The window with the login rewards of seven days.</summary>
static class SevenDayWindow
{
    const int DailyRewardTip = 3085,
        TakeTwiceTip = 6042,
        TomorrowTip = 3066;

    [Template("Prefabs/UI/SevenDayUI")]
    static Node Build()
    {
        var window = Kit.Popup<SevenDayUI>(out var frame, 960, 1480, DailyRewardTip, close: "Btn1");
        // Cards are 16 apart, so the steps are 276 + 16 = 292 across and 310 + 16 = 326 down. Day
        // 5 (i = 4) gets top 430 and x 0.
        for (int i = 0; i < 6; i++)
            Day(frame, i + 1, 276, 310, 170, "Kit/Plate/Slate").PinTop(104 + i / 3 * 326, (i % 3 - 1) * 292);
        // The second row ends at 430 + 310 = 740, and 16 more make 756. The width is that of a
        // whole row: 3 * 276 + 2 * 16 = 860.
        var last = Day(frame, 7, 860, 400, 290, "Kit/Plate/Gold").PinTop(756);
        var light = Kit.Node(last, "light", 0, 0).PinCenter(-190, -14);
        // Moves the light directly above the "current" plate. As the last child it would cover the
        // reward, the texts and the mask.
        light.Index = last.Find("current")!.Index + 1;
        Kit.Rays(light, "rays", 380, 0xffffff);
        Kit.Image(light, "glow", "Kit/Glow", 380, 380);
        last.Find("middle")!.PinCenter(-190, -14).Add<PressMePulse>();
        last.Find("Num")!.SetSize(380, 170).PinCenter(190, -14).Get<Text>()!.FontSize = 130;
        last.Find("day")!.Get<Text>()!.FontSize = 50;
        Kit.Button(frame, "NormalBtn", Look.Blue, 360, 150, tip: CommonTips.Claim, size: 50).PinBottomLeft(50, 118);
        Kit.Button(frame, "AdBtn", Look.Green, 480, 150, tip: TakeTwiceTip, icon: "ad", size: 50).PinBottomRight(50, 118).Add<PressMePulse>();
        Kit.Text(frame, "later", 860, 54, 40, Kit.Gold, tip: TomorrowTip).PinBottom(48);
        return window;
    }

    static Node Day(Node frame, int number, float width, float height, float icon, string plate)
    {
        var day = Kit.Node(frame, $"day{number}", width, height);
        day.Add<SevenDayUI_day>();
        Kit.Image(day, "plate", plate, width, height).FillParent();
        Kit.Image(day, "gunPlate", "Kit/Plate/Purple", width, height).FillParent().Hide();
        Kit.Image(day, "current", "Kit/Plate/Orange", width, height).FillParent().Hide();
        Kit.Text(day, "day", width - 40, 60, 38).PinTop(12);
        var middle = Kit.Node(day, "middle", icon, icon).PinCenter(0, 4);
        Kit.Icon(middle, "reward", "coin", icon);
        Kit.Icon(middle, "quality", "UI/bg/quality_2", icon * 1.3f).PinCenter(0, -20);
        Kit.Node(middle, "effect", 0, 0).PinCenter(0, -20);
        Kit.Icon(middle, "rewardGun", "", icon * 1.5f).PinCenter(0, -8);
        Kit.Text(day, "Num", width - 40, 54, 46).PinBottom(18);
        // Added after the reward and the texts so that it covers them.
        var taken = Kit.Image(day, "getMask", "Kit/Plate/Dark", width, height).FillParent().Hide();
        taken.Get<Image>()!.Alpha = .6f;
        Kit.Icon(taken, "check", "check", 130);
        return day;
    }
}
