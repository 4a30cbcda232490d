/*
 * Builds the main page as a tree of nodes. Menu makes the window and hangs a sky, the hero and a
 * canvas on it, and Chapter, Sides, Stages and Start then fill the canvas. They set places,
 * pictures and what is hidden at first. Some nodes are looked up by name, such as "Hero" and the
 * medal's "icon", so a rename has to be made on both sides. A clip for the medal and the pictures
 * of the hero's shadow and the stage marks follow at the end.
 */
namespace Vornic.Content;

/// <summary>The main menu's middle page. The street behind it is a 3D scene of its own; the hero belongs to the window.</summary>
static class MainMenu
{
    const int SevenDaysTip = 6024,
        ChallengeTip = 6026,
        NewsTip = 6028,
        FightTip = 6051,
        RescueTip = 6052,
        MissionTip = 6055,
        MedalsTip = 6609;

    const int SideStoryTip = 11004;
    const float Side = 150;

    [Template("Prefabs/UI/MainUi")]
    static Node Menu()
    {
        var window = Kit.Window<MainUi>();
        // An order below 0 puts it behind the street.
        var sky = Kit.Canvas(window, "Sky", -10);
        Kit.Image(sky, "Bg", "UI/bg/bg1", 1080, 2160).PinTop(0);
        Kit.Node(sky, "Bgeffect").PinTop(400);

        var hero = Hero(window);
        var canvas = Kit.Canvas(window);
        Kit.Node(canvas, "MainRoleAdapter").PinBottom(610);
        // Has to come after Hero, which makes the node that is looked up here. That node holds
        // both skins but neither the shadow nor the pet's node, so turning it leaves those two
        // where they are.
        hero.Turntable = Kit.Hotspot(canvas, "HeroTouch", 480, 820).PinBottom(620).Add<DragRoleModel>(drag => drag.m_MainNode = hero.Node.Find("Hero")!);

        Chapter(canvas);
        Sides(canvas);
        Stages(canvas);
        Start(canvas);
        return window;
    }

    static MenuHero Hero(Node window)
    {
        var hero = new Node("MainRoleNode", window) { LocalAngles = new(0, 0, 180) };
        Marks.Lay(new("Shade", hero), "Menu/Shade", 1.15f, glows: false);
        var turning = new Node("Hero", hero);
        Skin(turning, "Hero01", "hero");
        // Hidden because both skins stand in the same spot.
        Skin(turning, "Hero02", "hero_homespun").Hide();
        return hero.Add<MenuHero>(h => h.PetNode = new Node("PetNode", hero) { LocalPosition = new(.76f, -.15f, 0) });
    }

    static Node Skin(Node turning, string name, string shape)
    {
        var figure = new Node(name, turning) { LocalAngles = new(-90, 0, 0), LocalScale = new(1.15f) };
        figure.Add<Model>(m => (m.ModelName, m.AlwaysDetailed) = (shape, true));
        figure.Add<Animator>(a => a.ClipSetName = "hero");
        // Built from the inside out: weapon_bip_real is made under the figure first, then
        // weapon_bip within it. The inner scale of 1.05 multiplies the figure's 1.15.
        new Node("weapon_bip", new Node("weapon_bip_real", figure)) { LocalScale = new(1.05f) }.Add<PortArms>(hold => hold.Figure = figure);
        new Node("Bip001 L Thigh", new Node("LegL", figure));
        return figure;
    }

    // ---- stages ----

    static void Chapter(Node canvas)
    {
        // Takes the space from 26 to 176 below the frame's head, so the rows in Sides, which begin
        // at 200, stay clear of it.
        var plate = Kit.Bare(canvas, "chapter", "Kit/Button/Cream", 720, 150).PinTop(Kit.HeadHeight + 26);
        Kit.Icon(plate, "SceneImg", "UI/bg/icon1", 122).PinLeft(16, 5);
        Kit.Text(plate, "chapterName", 564, 58, 40, Kit.Brown).PinCenter(64, 33);
        var trough = Kit.Bar(plate, "passProgress", Look.Orange, 470, 26).PinCenter(62, -30);
        var box = Kit.Node(trough, "rewardBox", 64, 64).PinCenter(0, 40);
        Kit.Icon(box, "boxIcon", "UI/Icon/gift1", 70);
    }

    static void Stages(Node canvas)
    {
        var button = Kit.Hotspot(canvas, "levelshow", 700, 150).PinBottom(Kit.FootHeight + 238);
        // The button has two contents in one place: this plate, hidden at first, and the strip
        // below.
        SideStory(Kit.Plate(button, "BranchLevel", Look.Dark, 700, 140).Hide());
        var strip = Kit.Node(button, "levelContent").FillParent();
        Kit.Image(strip, "levelBg", "Kit/Plate/Dark", 680, 96).PinCenter(0, 2).Get<Image>()!.Alpha = .45f;
        Kit.Image(strip, "hardLevelBg", "Kit/Plate/Red", 680, 96).PinCenter(0, 2).Hide();
        // Marks are 126 wide and 230 apart, which leaves 104 between two of them. A link of 180,
        // centred in that gap, reaches 38 under the mark at either end. The links are added first
        // so that the marks come on top.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Kit.Bar(strip, side < 0 ? "link1" : "link2", Look.Green, 180, 30).PinCenter(side * 115, 4);
        for (int i = 0; i < 3; i++)
            Mark(strip, $"pass{i + 1}", 126).PinCenter((i - 1) * 230, 4);
    }

    static void SideStory(Node plate)
    {
        Kit.Icon(plate, "radio", "Menu/Radio", 170).PinLeft(4, 16).Add<Rocking>();
        Kit.Text(plate, "kind", 480, 44, 32, Kit.Gold, tip: SideStoryTip).PinCenter(76, 34);
        Kit.Text(plate, "branchName", 480, 64, 48).PinCenter(76, -18);
    }

    public static Node Mark(Node parent, string name, float size)
    {
        // Begins with the picture of state 0. The number's box, font and offset are shares of
        // `size`, so they keep their proportions: a size of 126 gives a font of about 53.
        var mark = Kit.Image(parent, name, "Menu/Mark/0", size, size);
        mark.Add<StageMark>();
        Kit.Text(mark, "num", size * .66f, size * .5f, size * .42f).PinCenter(0, size * .03f);
        return mark;
    }

    static void Start(Node canvas)
    {
        foreach (
            var (name, look, words) in ((string, Look, int)[])
                [("Btnstart", Look.Orange, FightTip), ("BtnstartHard", Look.Red, FightTip), ("Btnstartbranch", Look.Blue, RescueTip)]
        )
        {
            // The look's name becomes part of the path, such as Kit/Button/Orange, so a look used
            // here needs a picture of that name. The three buttons share one place.
            var button = Kit.Bare(canvas, name, "Kit/Button/" + look, 580, 178).PinBottom(Kit.FootHeight + 44);
            Kit.Text(button, "label", 350, 100, 76, tip: words).PinCenter(-72, 5);
            Kit.Icon(button, "icon", "bolt", 78).PinCenter(152, 5);
            Kit.Text(button, name + "Cost", 90, 70, 58).PinCenter(226, 4);
            button.Add<PressMePulse>();
        }
        // These two also share a place, and both start hidden.
        Other("BtnRandompass", Look.Purple, "flag", MissionTip, "newNum");
        Other("DayFightBtn", Look.Purple, "skull", ChallengeTip, "ChallengeTimes");

        // The box that players get for time spent in the game.
        var box = Kit.Node(canvas, "Olcoinbg", 170, 190).PinBottomLeft(32, Kit.FootHeight + 48).Hide();
        // Both hotspots fill the whole box and lie on one another. Hiding the box hides both.
        foreach (var (name, icon) in ((string, string)[])[("OlcoinBtn", "UI/Icon/boxclose2"), ("OlItemBtn", "UI/Icon/boxclose4")])
            Kit.Icon(Kit.Hotspot(box, name, 170, 190), "icon", icon, 160);
        box.Add<Rocking>();

        void Other(string name, Look look, string icon, int words, string number)
        {
            var button = Kit.IconButton(canvas, name, look, icon, 150).PinBottomRight(40, Kit.FootHeight + 64).Hide();
            Kit.Text(button, "label", 210, 44, 32, tip: words).PinBottom(-26);
            // The number is a child of its dot, so hiding "newNumBg" hides "newNum" with it.
            Kit.Text(Kit.RedDot(button, number + "Bg", 52), number, 44, 36, 30).PinCenter(0, 1);
        }
    }

    // ---- the buttons on both sides ----

    static void Sides(Node canvas)
    {
        float top = Kit.HeadHeight + 200;
        Door("SevenDay", Look.Blue, "calendar", SevenDaysTip, "SevenDayBg").PinTopLeft(28, top);
        // Plays the clip set from Beckons, whose track moves the child "icon" of this button.
        Door("GetMDT", Look.Purple, "medal", MedalsTip, "GetMDTLight").PinTopLeft(28, top + 200).Add<Animator>(a => a.ClipSetName = "medal_door");
        var news = Door("JournalBtn", Look.Green, "mail", NewsTip, null).PinTopLeft(28, top + 400);
        Kit.Badge(news, "JournalNew", Look.Red, 126, 42, tip: CommonTips.New).PinTopRight(-16, -14);
        Kit.IconButton(canvas, "Config", Look.Slate, "gear", 100).PinTopRight(28, Kit.HeadHeight + 45);
        Kit.IconButton(canvas, "DebugBtn", Look.Red, "hammer", 100).PinTopLeft(28, Kit.HeadHeight + 45).Hide();
        Kit.IconButton(canvas, "Cloth", Look.Orange, "UI/Main/skin_homespun", Side).PinTopLeft(28, top + 600).Hide();
        // The offers begin 600 below `top`, clear of the two teasers, which end at 250 + 226 =
        // 476. The order of the names is the order of the rows: TimeGift1 is row 1 and lands at
        // 800.
        foreach (var (row, offer) in ((string[])["FirstCg", "TimeGift1", "TimeGift2"]).Index())
            Kit.IconButton(canvas, offer, Look.Orange, "box", Side).PinTopRight(28, top + 600 + 200 * row).Hide();
        Kit.Input(canvas, "InputFieldCmp", 300).PinTop(Kit.HeadHeight + 200).Hide();

        Teaser("LevelDetailAward").PinTopRight(20, top);
        Teaser("NextDay").PinTopRight(20, top + 250);

        Node Door(string name, Look look, string icon, int words, string? dot)
        {
            var button = Kit.IconButton(canvas, name, look, icon, Side);
            button.Find("icon")!.PinCenter(0, 16);
            Kit.Text(button, "label", Side, 42, 28, tip: words).PinBottom(10);
            // Null means no dot. The news button passes it and gets a badge instead.
            if (dot != null)
                Kit.RedDot(button, dot, 46);
            return button;
        }

        Node Teaser(string name)
        {
            var teaser = Kit.Hotspot(canvas, name, 200, 226);
            teaser.Add<RewardTeaser>();
            Kit.Image(teaser, "plate", "Kit/Button/Slate", 190, 226);
            Kit.Icon(teaser, "down", "UI/bg/quality_2", 190).PinCenter(0, 14);
            Kit.Node(teaser, "effect").PinCenter(0, 20);
            Kit.Icon(teaser, "icon", "UI/Icon/gift1", 150).PinCenter(0, 34);
            Kit.Text(teaser, "name", 176, 44, 32, Kit.Gold).PinBottom(22);
            // A group as large as the teaser, so that dot and text can be switched together. The
            // text takes the same place as "name", so the two can't be read at once.
            var ready = Kit.Node(teaser, "RedPoint", 200, 226);
            Kit.RedDot(ready, "dot", 46).PinTopRight(-4, -8);
            Kit.Text(ready, "claim", 176, 44, 32, Kit.Lime, tip: CommonTips.Claim).PinBottom(22);
            return teaser;
        }
    }

    /// <summary>Lets the medal grow and swing now and then, to attract attention.</summary>
    [ClipSet("medal_door")]
    static ClipSet Beckons() =>
        new ClipSet()
            .Add("beckon", 3.4f, loops: true)
            .AddTrack(
                "icon",
                (medal, t) =>
                {
                    // `swell` climbs from 0 to 1 at t = 1/6 and is back at 0 at t = 1/3. The
                    // minimum then holds it there, so the medal rests until the clip starts over.
                    // At the peak the scale is 1.14 and the turn about 12 degrees. The swing is
                    // multiplied by `swell` too, so it begins and ends upright and the loop
                    // doesn't jump.
                    float swell = MathF.Sin(MathF.Min(1, t * 3) * MathF.PI);
                    (medal.LocalScale, medal.LocalAngles) = (new(1 + .14f * swell), new(0, 0, 14 * swell * MathF.Sin(t * 50)));
                }
            );

    /// <summary>The shadow below the hero.</summary>
    [Sprite("Menu/Shade")]
    static void Shade(Brush b) => b.RadialGradient(Brush.Rgb(0x140f1c, .85f), Brush.Rgb(0x140f1c, 0), 64, 64, 64).Dot(64, 64, 64);

    /// <summary>The icon of a stage: 0 for won, 1 for current, 2 for still to come; 3 to 5 are the same with horns for a boss.</summary>
    [Sprite("Menu/Mark/*", 120, 120)]
    static void MarkPicture(Brush b)
    {
        // Reads one character, so the name after Menu/Mark/ has to begin with a digit from 0 to 5.
        // A 4 gives the colours of 1 and, being at least 3, horns.
        int state = b.WildcardMatch[0] - '0';
        (uint Top, uint Low) color = (state % 3) switch
        {
            0 => (0x9bea6a, 0x3a9a3c),
            1 => (0xffb64d, 0xe45a18),
            _ => (0x55617e, 0x2c3449),
        };
        if (state % 3 == 1)
            b.RadialGradient(Brush.Rgb(0xffd27a, .8f), Brush.Rgb(0xffd27a, 0), 60, 60, 60).Dot(60, 60, 60);
        // Painted before the discs, which cover the bases: the right horn has its corners 78, 26
        // and 98, 40 inside the disc, and its tip at 100, 4 stands out.
        if (state >= 3)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                b.Outlined(4, b => b.Gradient(0xfff3d6, 0xc9a878, 2, 34).Polygon(3, 60 + side * 18, 26, 60 + side * 40, 4, 60 + side * 38, 40));
        // From back to front: shadow, dark rim, lower edge and face. The last two share a radius
        // of 42 but lie 4 units apart, so a darker edge shows below the face.
        b.Ink(0x0a0d16, .4f)
            .Dot(60, 66, 47)
            .Ink(0x191d29)
            .Dot(60, 61, 47)
            .Ink(Brush.Shade(color.Low, -.3f))
            .Dot(60, 62, 42)
            .Gradient(color.Top, color.Low, 20, 100)
            .Dot(60, 58, 42);
        b.Gradient(Brush.Rgb(0xffffff, .5f), Brush.Rgb(0xffffff, .05f), 20, 60).Oval(60, 40, 32, 18);
    }
}
