/*
 * Builds the display of a fight: Display makes the layers and the fixed controls, and its helpers
 * fill the layer for what changes. Own adds the hero's hearts, money, timers and weapon charge,
 * Objective adds the column at the top, and Arrow adds the pointers to targets. Errands ties the
 * objective steps to the pointer's icons, so an entry added there appears in both. Many nodes
 * start hidden or are found again by name, so names and the order of renaming matter.
 */
namespace Vornic.Content;

/// <summary>The display during a fight. Everything is at the edges of the screen, to keep the view of the hero free.</summary>
static class FightHud
{
    internal const int DragToRun = 12001,
        OrKeys = 12002;
    const float ObjectiveWidth = 620,
        Edge = 24;

    [Template("Prefabs/UI/FightUI"), InFight]
    static Node Display()
    {
        var window = Kit.Window<FightUI>();
        // These layers are the first children, so what is in them lies under the controls and
        // texts added later.
        foreach (string layer in new[] { "BossHpNode", "CryStalNode", "PetNameNode", "NpcProgress" })
            Kit.Node(window, layer).FillParent();
        var still = Kit.Node(window, "StaticNode").FillParent();
        var moving = Kit.Node(window, "DynamicNode").FillParent();

        var danger = Kit.Image(still, "danger", "Fight/Edges", 100, 100).FillParent().Hide();
        danger.Add<FadePulse>();
        danger.Add<LastHeart>();
        var stick = Kit.Stick(still, "stick", 100, 100).FillParent();
        stick.Add<ShyStick>();
        stick.Find("base")!.PinBottomLeft(70, 250);
        // The node itself marks the point that is touched: the picture's offset puts it 23 from
        // the left edge and 11 from the top edge of the hand. Move the node and not the picture.
        var hand = Kit.Node(still, "hand", 0, 0);
        Kit.Icon(hand, "picture", "hand", 150).PinCenter(52, -64);
        var lesson = Kit.Image(still, "lesson", "Kit/Plate/Dark", 760, 170).PinBottom(570); // above the stick and the radio's lines
        // The stick's touch area fills the screen below this plate, so the plate would otherwise
        // swallow drags that start on it.
        lesson.Get<Image>()!.TakesTouches = false;
        Kit.Text(lesson, "drag", 700, 70, 56, Kit.Gold).PinCenter(0, 30).Add<MultilingualText>().TextId = DragToRun;
        Kit.Text(lesson, "keys", 700, 50, 36, Kit.Cream).PinCenter(0, -34).Add<MultilingualText>().TextId = OrKeys;
        still.Add<FirstSteps>(f => (f.Stick, f.Hand, f.Lesson) = (stick, hand.Hide(), lesson.Hide()));
        Kit.IconButton(still, "pause", Look.Blue, "pause", 104).PinTopRight(Edge, 112);
        Kit.IconButton(still, "gameShop", Look.Green, "cart", 104).PinTopRight(Edge, 232);

        Own(moving);
        Objective(moving);
        Arrow(moving);
        return window;
    }

    static void Own(Node moving)
    {
        var hearts = Kit.Row(moving, "hearts", 620, 62, 2).PinTopLeft(Edge, 28);
        var heart = Kit.Cell<FightUI_HeartItem>(hearts, "HeartItem", 60, 60);
        Kit.Icon(heart, "heart", "heart", 60);
        Kit.Icon(heart, "heartbreak", "heartEmpty", 60);

        var gold = Kit.Money(moving, "gold", "coin", "cointxt", 236).PinTopRight(Edge, 26);
        var coin = Kit.Icon(moving, "flyingCoin", "coin", 46).Hide();
        gold.Add<CoinFlight>(f => (f.Coin, f.Goal) = (coin, gold.Find("icon")!));

        // The gold display takes 236 from the edge at 24 and so ends at 260. An offset of 24 + 248
        // = 272 leaves 12 between the two.
        var chips = Kit.Money(moving, "chips", "UI/Icon/t_7006", "ChipCount", 160).PinTopRight(Edge + 248, 26).Hide();
        // Both money displays are made with a child called "icon". The new name sets this one
        // apart, and it can be given only after the lookup.
        chips.Find("icon")!.Name = "ChipIcon";

        // With the pivot at the top, the column grows downwards when timers are added, and its
        // upper end stays in place.
        var times = Kit.Column(moving, "times", 122, 0, 10).SetPivot(.5f, 1).PinTopLeft(Edge, 108);
        times.Get<Layout>()!.ResizesToContent = true;
        var time = Kit.Cell<FightUI_Itemtime>(times, "Itemtime", 118, 118);
        Kit.Image(time, "plate", "Fight/Disc/Cream", 118, 118);
        Await(time, Kit.Icon(time, "Itemicon", "", 88));
        Ring(time, "Timepro", 118, 0x4fb82e);

        var power = Kit.Node(moving, "GunPowerProgress", 170, 170).PinBottomRight(60, 300).Hide();
        Kit.Image(power, "plate", "Fight/Disc/Dark", 170, 170); // not blue or green like a button: it takes no taps
        Await(power, Kit.Icon(power, "Itemicon", "", 122).PinCenter(0, 2));
        Ring(power, "PowerBg", 170, Kit.Gold);
        power.Add<DimWithoutTarget>();
    }

    // A frame appears together with the picture in it. A fight goes on while pictures are made, so it could be empty for a moment.
    static void Await(Node frame, Node picture) => frame.Add<WidgetGroup>().AwaitedImage = picture.Get<Image>();

    internal static void Ring(Node parent, string name, float size, uint color)
    {
        // The small lift, about 2 for a size of 170, puts the ring over the disc, which is painted
        // around y = 78 in a sprite 160 high while the ring is painted around 80.
        var ring = Kit.Image(parent, name, "Fight/Ring", size, size).PinCenter(0, size * .012f);
        (ring.Get<Image>()!.FillDirection, ring.Get<Image>()!.Color) = (FillDirection.Clockwise, color);
    }

    static void Objective(Node moving)
    {
        var column = Kit.Column(moving, "objective", ObjectiveWidth, 100, 12).SetPivot(.5f, 1).PinTop(116);
        column.Get<Layout>()!.ResizesToContent = true;
        Kit.Badge(column, "ChallengeStage", Look.Purple, 420, 56, "ChallengeStep").Hide();

        var plate = Kit.Image(column, "task", "Kit/Plate/Dark", ObjectiveWidth, 90).Hide();
        var lines = plate.Add<Layout>();
        (lines.Arrangement, lines.ResizesToContent, lines.Gap, lines.Padding) = (Arrangement.Column, true, new(6), new(0, 22, 0, 14));
        plate.Get<Image>()!.Alpha = .88f;
        var words = Kit.Text(plate, "wavetxt", ObjectiveWidth - 50, 46, 37, Kit.Cream);
        words.Add<Animator>().ClipSetName = "fight_line";
        // The returned node gets a new name here and on the next line. The loop and the skull
        // below find the bars by these names, so they must come after.
        Kit.Bar(plate, "content", Look.Orange, 550, 26).Name = "progress_bg";
        Kit.Bar(plate, "BossHpContent", Look.Red, 550, 38).Name = "ChallengeBoss_Progress_bg";
        foreach (string bar in new[] { "progress_bg", "ChallengeBoss_Progress_bg" })
        {
            plate.Find(bar)!.Add<Unrolling>();
            plate.Find(bar)!.Hide();
        }
        Kit.Icon(plate.Find("ChallengeBoss_Progress_bg")!, "skull", "skull", 64).PinLeft(-26);

        var clock = Kit.Row(plate, "countdown", ObjectiveWidth - 50, 50, 14).Hide();
        clock.Get<Layout>()!.Alignment = .5f;
        Kit.Icon(clock, "clock", "clock", 44);
        Kit.Text(clock, "countdownname", 280, 44, 33, Kit.Pale).Get<Text>()!.MaxAutoWidth = 280;
        Kit.Text(clock, "countdowntime", 170, 50, 42, Kit.Gold, TextAlignment.Left);

        // Cells are 120 wide because a step's link sits at 37.5 and steps are scaled by 1.6: 37.5
        // * 1.6 = 60, halfway to the next step.
        Kit.Row(column, "TaskIconNode", 0, 50, 0).Get<Layout>()!.CellSize = new(120, 50);
        // The 1 at the end keeps these hidden steps apart from the pointer's icons, which have the
        // plain names.
        foreach (var (name, icon) in Errands)
            Step(moving, name + "1", icon);

        Kit.Column(column, "CrystalTotalHpNode", ObjectiveWidth, 0, 0).Get<Layout>()!.ResizesToContent = true;
        // The cells are 84 by 84, the size of the disc that BodyBars makes for a guarded crystal.
        // Change both together.
        var crystals = Kit.Grid(column, "CrystalModeHpNode", ObjectiveWidth, 0, 6, 84, 84, 12).Get<Layout>()!;
        (crystals.Alignment, crystals.ResizesToContent) = (.5f, true);
    }

    /// <summary>Objectives with their own icons, which are used in the row of objectives and on the pointer.</summary>
    static readonly (string Name, string Icon)[] Errands =
    [
        ("monster", "skull"),
        ("capture", "flag"),
        ("battery", "crosshair"),
        ("property", "star"),
        ("copter", "helicopter"),
    ];

    // The game's code colours the disc and the link: dark, or green when the objective is done. The icons on them keep their colours.
    static void Step(Node parent, string name, string icon)
    {
        // Scaling turns 50 into 80. With the pivot at .7 of the height, 9 of the extra 30 go up
        // and 21 go down.
        var step = Kit.Icon(parent, name, "Fight/Step", 50).Hide();
        step.LocalScale = new(1.6f);
        step.Area!.Pivot = new(.5f, .7f); // so that it grows away from the plate above
        Kit.Icon(step, "rim", "Fight/StepRim", 50);
        Kit.Icon(step, "picture", icon, 35);
        Kit.Icon(Kit.Icon(step, "Arrow", "Fight/Step", 21).PinCenter(37.5f, 0), "picture", "next", 15);
    }

    /// <summary>
    /// Painted white, because a tint multiplies the picture's colours and so comes out unchanged on
    /// white.
    /// </summary>
    [Sprite("Fight/Step", 100, 100)]
    static void StepDisc(Brush b) => b.Ink(0xffffff).Dot(50, 50, 48);

    /// <summary>
    /// Both rings have the same radius, so the dark one shows (8 - 3.5) / 2 = 2.25 on each side of
    /// the cream one.
    /// </summary>
    [Sprite("Fight/StepRim", 100, 100)]
    static void StepRim(Brush b) => b.Ink(0x191d29).Ring(50, 50, 45.5f, 8).Ink(Kit.Cream).Ring(50, 50, 45.5f, 3.5f);

    /// <summary>
    /// The line of text pops up and settles: the scale is 1 at both ends and 1.175 at t = .5. The
    /// factor 1 - t moves the peak of about 1.2 forward to roughly a third of the clip, so it grows
    /// faster than it shrinks.
    /// </summary>
    [ClipSet("fight_line")]
    static ClipSet Line() =>
        new ClipSet().Add("rest", 1).Add("changePlayTips", .5f).AddTrack("", (line, t) => line.LocalScale = new(1 + .35f * MathF.Sin(t * MathF.PI) * (1 - t)));

    static void Arrow(Node moving)
    {
        const float side = 86,
            top = 560,
            foot = 600; // so that the distance below it doesn't cover the second weapon's button
        var all = Kit.Node(moving, "ArrorNode").FillParent().Hide();
        // Four empty nodes mark the corners of the area for the pointers. A pointer is 130 wide,
        // so one centred on a corner still keeps 86 - 65 = 21 from the side of the screen.
        Kit.Node(all, "RightTop", 0, 0).PinTopRight(side, top);
        Kit.Node(all, "LeftTop", 0, 0).PinTopLeft(side, top);
        Kit.Node(all, "RightBottom", 0, 0).PinBottomRight(side, foot);
        Kit.Node(all, "LeftBottom", 0, 0).PinBottomLeft(side, foot);

        // The target icon and the distance hang on the pointer's node and not on the turning
        // picture, so they stay upright when that picture turns.
        Kit.Icon(Pointer("ArrowBg", "RotateNode", "Distance"), "target", "skull", 56).PinCenter(2, 2);
        var badge = Pointer("ArrowPointBg", "RotateNodePoint", "DistancePoint");
        // All the icons lie on the same spot, so only the one for the current objective should be
        // visible.
        foreach (var (name, icon) in Errands)
            Kit.Icon(badge, name, icon, 60);
        badge.Find("monster")!.Add<PointedAt>();
        badge.Find("property")!.Add<PointedAt>();

        Node Pointer(string name, string turning, string distance)
        {
            var node = Kit.Node(all, name, 130, 130);
            Kit.Image(node, turning, "Fight/Pointer", 130, 130);
            Kit.Text(node, distance, 130, 42, 32, Kit.Gold).PinCenter(0, -92);
            return node;
        }
    }
}
