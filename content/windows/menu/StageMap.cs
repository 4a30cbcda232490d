/*
 * Builds the stage map as a scrolling list with three kinds of cell: a chapter header, a row with
 * up to two stages, and a row with one stage and a weapon as its prize. Map makes the window and
 * calls Header, Pair and Weapon, which share Road, Stop, Card and Again so that the road and cards
 * line up from row to row. Card also serves the window for replaying a stage. The sprite methods
 * at the end draw the road, its travelled part, the glow around a card, the roadside scenes and
 * the land behind.
 */
namespace Vornic.Content;

/// <summary>The window with the map of all stages: a road runs down through all rows, with stages on both sides.</summary>
static class StageMap
{
    const int NextAreaTip = 6020,
        BackToStageTip = 6021,
        NormalTip = 6022,
        HardTip = 6023,
        StageMapTip = 6057;

    /// <summary>
    /// These sizes depend on each other. A card's centre is Aside from the middle of the road, so
    /// the card reaches from 260 - 197 = 63 to 457. That clears the road's edge at 46 and the
    /// mark's edge at 62, and stays inside half of Wide, 470.
    /// </summary>
    const float Wide = 940,
        HeaderHeight = 160,
        RowHeight = 300,
        CardWidth = 394,
        CardHeight = 276,
        Aside = 260,
        RoadWidth = 92,
        MarkSize = 124;

    [Template("Prefabs/UI/LevelDetail")]
    static Node Map()
    {
        var window = Kit.Popup<LevelDetail>(out var frame, 1030, 1640, StageMapTip, close: "CloseBtn");
        frame.FillParent(25, 120, 25, 134); // high enough for a chapter with four rows and the headers above and below
        var ground = Kit.Node(frame, "ground").FillParent(26, 60, 26, 84);
        // Both backgrounds fill the same ground, and the hard one starts hidden. The numbers 1 and
        // 5 choose the colours in Land.
        Kit.Image(ground, "bg", "Menu/Map/1", 900, 1500).FillParent();
        Kit.Image(ground, "bgHard", "Menu/Map/5", 900, 1500).FillParent().Hide();

        // The rows must touch for the road to run on without a break, hence no gap. The list's
        // parent is then stretched to the frame, so the height of 1400 isn't final; the insets of
        // 45 leave 940 of a frame 1030 wide, which is Wide.
        var list = Kit.Scroll(frame, "ScrollView", Wide, 1400, gap: 0);
        list.Parent!.FillParent(45, 60, 45, 84);
        Header(list);
        Pair(list);
        Weapon(list);

        // Two hidden strips, one at each end of the map, with the same words for going back to the
        // stage. The loop below finds them by name, so a new name must be changed in both places.
        Kit.Bare(frame, "topTip", "Kit/Button/Orange", 490, 92).PinTop(96).Hide();
        Kit.Bare(frame, "bottomTip", "Kit/Button/Orange", 490, 92).PinBottom(64).Hide();
        foreach (string tip in (string[])["topTip", "bottomTip"])
            Kit.Text(frame.Find(tip)!, "label", 440, 60, 36, tip: BackToStageTip).PinCenter(0, 4);

        // The side gives both place and colour: -1 puts the normal tab 170 to the left with a
        // green highlight, 1 puts the hard tab 170 to the right with a red one. At 300 wide they
        // are 40 apart. Tabs and highlights start hidden.
        Line("EasyBtn", "easyChooseEffect", NormalTip, -1);
        Line("HardBtn", "hardChooseEffect", HardTip, 1);
        return window;

        void Line(string name, string chosen, int words, int side)
        {
            var tab = Kit.Bare(frame, name, "Kit/Button/Slate", 300, 96).PinBottom(-70, side * 170).Hide();
            Kit.Image(tab, chosen, side < 0 ? "Kit/Button/Green" : "Kit/Button/Red", 300, 96).FillParent().Hide();
            Kit.Text(tab, "label", 260, 60, 40, tip: words).PinCenter(0, 4);
        }
    }

    static void Header(Node list)
    {
        var cell = Kit.Cell<LevelDetail_step>(list, "step", Wide, HeaderHeight);
        Road(cell, HeaderHeight);
        var plate = Kit.Hotspot(cell, "UnfoldBtn", Wide - 60, 144).PinCenter(0, 0);
        Kit.Image(plate, "stepBg", "Kit/Button/Cream", Wide - 60, 144);
        // The same plate in a reddish tint for hard stages. It lies exactly over the normal one
        // and starts hidden.
        Kit.Image(plate, "stepBgHard", "Kit/Button/Cream", Wide - 60, 144).Hide().Get<Image>()!.Color = 0xffc8c0;
        Kit.Icon(plate, "StepIcon", "UI/bg/icon1", 116).PinLeft(18, 5);
        Kit.Text(plate, "StepName", 626, 56, 42, Kit.Brown, TextAlignment.Left).PinLeft(144, 27);
        Kit.Text(plate, "betweenTxt", 400, 40, 32, Kit.Brown, TextAlignment.Left).PinLeft(144, -21);
        // This text has the same place as "betweenTxt", and the lock below overlaps the arrow, so
        // a header has room for just one of each pair at a time: range and arrow, or locked text
        // and lock.
        Kit.Text(plate, "lockedTxt", 400, 40, 32, Kit.Brown, TextAlignment.Left, tip: NextAreaTip).PinLeft(144, -21);
        Kit.Icon(plate, "arrow", "next", 70).PinRight(34, 5);
        Kit.Icon(plate, "locked", "lock", 84).PinRight(28, 5);
    }

    static void Pair(Node list)
    {
        var cell = Kit.Cell<LevelDetail_progress>(list, "progress", Wide, RowHeight);
        Road(cell, RowHeight);
        // This lies where the right half goes and is built before it, so a right-hand stage is
        // drawn over the scene, and the scene fills the space when that half is hidden.
        Kit.Image(cell, "roadside", "Menu/Map/Roadside/0", 360, 250).PinRight(20);
        Side("Left", -1);
        Side("Right", 1);

        void Side(string name, int side)
        {
            // A half is centred Aside from the road and starts hidden, since a row may lack a
            // stage on one side. Everything that belongs to the stage is its child, so showing or
            // hiding the half is enough.
            var half = Kit.Node(cell, name, CardWidth, RowHeight).PinCenter(side * Aside, 0).Hide();
            half.Add<LevelDetail_half>();
            // The left path is raised by 68 and the right one lowered by 68, so that the two marks
            // on the road don't collide: their centres are 136 apart and a mark is 124 high.
            Stop(half, side, up: -side * 68);
            Kit.Image(half, "AwardBg", "Kit/Glow", 190, 190).PinTopRight(-27, -19).Get<Image>()!.Color = 0xffd876;
            Kit.Icon(half, "Gift", "UI/Icon/boxclose2", 116).PinTopRight(10, 18);
            Kit.Icon(half, "Opened", "check", 64).PinTopRight(8, 76).Hide();
            Kit.Icon(half, "HardGet", "skull", 58).PinTopLeft(22, 112).Hide();
            // Built after the card and the gift, so that the button lies over them and takes
            // touches on the whole card.
            Again(half, "Retry");
            // The mark belongs to the half but stands on the road, so the half's own offset is
            // undone: on the right, 260 - 260 = 0. Its height must equal the one given to Stop, or
            // the path misses the mark.
            MainMenu.Mark(half, "Level", MarkSize).PinCenter(-side * Aside, -side * 68);
        }
    }

    static void Weapon(Node list)
    {
        var cell = Kit.Cell<LevelDetail_gun>(list, "gun", Wide, RowHeight);
        Road(cell, RowHeight);
        var left = Kit.Node(cell, "stage", CardWidth, RowHeight).PinCenter(-Aside, 0);
        // With a single stage in the row there is no second mark to avoid, so path and mark stay
        // at middle height.
        Stop(left, -1, up: 0);
        Again(left, "GunRetry");
        MainMenu.Mark(cell, "level", MarkSize).PinCenter(0, 0);

        var prize = Kit.Node(cell, "prize", CardWidth, RowHeight).PinCenter(Aside, 0);
        // The prize is stacked from back to front: rays, quality plate, a node for an effect, then
        // the weapon. Keep this order, or the plate covers the weapon.
        Kit.Rays(prize, "rays", 330).PinCenter(0, 26).Get<Image>()!.Alpha = .55f;
        Kit.Icon(prize, "GunBottom", "UI/bg/quality_1", 250).PinCenter(0, 24);
        Kit.Node(prize, "EffectNode").PinCenter(0, 34);
        Kit.Icon(prize, "GunIcon", "UI/Icon/Weapon/weapon_ak47", 200).PinCenter(0, 46);
        Kit.Text(prize, "GunName", CardWidth - 30, 50, 38).PinBottom(8);
    }

    /// <summary>The button for playing a won stage again. It covers the whole card and has an icon in the corner.</summary>
    static void Again(Node parent, string name)
    {
        // The hotspot has exactly the size of Card and is centred like it. If the card's size or
        // place changes, this must follow.
        var card = Kit.Hotspot(parent, name, CardWidth, CardHeight);
        var corner = Kit.Image(card, "corner", "Kit/Button/" + Look.Blue, 80, 80).PinTopLeft(16, 14);
        Kit.Icon(corner, "icon", "again", 50).PinCenter(0, 2);
    }

    /// <summary>A stage's card and the path between it and the road.</summary>
    static void Stop(Node parent, int side, float up)
    {
        // The path is 60 wide, and its centre is 207 from the card's centre, or 53 from the
        // road's. So it spans 23 to 83 and overlaps both the road's edge at 46 and the card's edge
        // at 63, leaving no gap. It is built before the card, which hides its outer end.
        Kit.Image(parent, "path", "Kit/Flat", 60, 22).PinCenter(-side * (CardWidth / 2 + 10), up).Get<Image>()!.Color = 0x252b38;
        Card(parent);
    }

    /// <summary>A stage's picture with its name.</summary>
    public static Node Card(Node parent)
    {
        // The children go from back to front. "Here" is 28 larger than the card and comes first,
        // so that just a pulsing rim of 14 shows around the background.
        var card = Kit.Node(parent, "card", CardWidth, CardHeight);
        card.Add<StageCard>();
        Kit.Image(card, "Here", "Menu/Map/Here", CardWidth + 28, CardHeight + 28).Add<FadePulse>(b => (b.Least, b.Seconds) = (.5f, 1.4f));
        Kit.Image(card, "BgImg", "UI/LevelDetail/dt1_bg1", CardWidth, CardHeight);
        Kit.Image(card, "Picture", "Menu/Stage/0", Postcard.Width, Postcard.Height).PinTop(12);
        Kit.Text(card, "Name", CardWidth - 12, 48, 34).PinBottom(18);
        return card;
    }

    /// <summary>The part of the road in one row. It is lit as far as the player has come.</summary>
    static void Road(Node row, float height)
    {
        // Slightly longer than the row, so that there is no gap.
        Kit.Image(row, "road", "Menu/Map/Road", RoadWidth, height + 2);
        // The travelled road has the same size and place as the road below it and fills from the
        // top, so a partial fill uncovers the way downwards, in the direction of the list.
        Kit.Image(row, "mask", "Menu/Map/Way", RoadWidth, height + 2).Get<Image>()!.FillDirection = FillDirection.FromTop;
    }

    /// <summary>
    /// The dashes are 30 long and start at 15, then every 60, so the last ends at 285. That leaves
    /// 15 free at both ends, and two stacked rows make a normal gap of 30 where they meet.
    /// </summary>
    [Sprite("Menu/Map/Road", (int)RoadWidth, (int)RowHeight)]
    static void Asphalt(Brush b)
    {
        b.Ink(0x191d29).Box(0, 0, RoadWidth, RowHeight);
        b.Ink(0x8a94a8).Box(4, 0, RoadWidth - 8, RowHeight); // kerbs
        b.Ink(0x2b3140).Box(12, 0, RoadWidth - 24, RowHeight);
        for (float y = 15; y < RowHeight; y += 60)
            b.Ink(0x66708a).Box(RoadWidth / 2 - 4, y, 8, 30, 3);
    }

    /// <summary>
    /// The dashes are at the same heights as in Asphalt, so they cover the grey ones exactly. The
    /// green starts at 12 and leaves the kerbs visible.
    /// </summary>
    [Sprite("Menu/Map/Way", (int)RoadWidth, (int)RowHeight)]
    static void Travelled(Brush b)
    {
        b.Ink(0x4fae46).Box(12, 0, RoadWidth - 24, RowHeight);
        b.Ink(0x7fd85c).Box(26, 0, RoadWidth - 52, RowHeight);
        for (float y = 15; y < RowHeight; y += 60)
            b.Ink(0xfff3d6).Box(RoadWidth / 2 - 4, y, 8, 30, 3);
    }

    /// <summary>
    /// The size is written out and must stay CardWidth + 28 by CardHeight + 28. A faint band of 6
    /// surrounds the solid box, of which 8 still show beyond the card.
    /// </summary>
    [Sprite("Menu/Map/Here", 422, 304)]
    static void Here(Brush b) => b.Ink(0xffd24a, .35f).Box(0, 0, 422, 304, 46).Ink(0xfff0a8).Box(6, 6, 410, 292, 40);

    /// <summary>The picture beside the road if there is no second stage in a row.</summary>
    [Sprite("Menu/Map/Roadside/*", 360, 250)]
    static void Roadside(Brush b)
    {
        (string Thing, string Small, string Dead)[] views = [("car_burnt", "cone", "walker"), ("dumpster", "tyres", "runner"), ("barrier", "drum", "worker")];
        // The first character after the slash is the index, so "0" to "2" are valid and a higher
        // digit is out of range. Add a view here before a new number is used.
        var (thing, small, dead) = views[b.WildcardMatch[0] - '0'];
        b.Ink(0x101520, .22f).Oval(190, 178, 165, 50);
        b.Model(thing, 230, 128, 230, yaw: -40, pitch: 24);
        b.Model(small, 305, 182, 84, pitch: 24);
        b.Model(dead, 88, 134, 170, yaw: -50, pitch: 14, clips: "dead", clip: "run", progress: .2f);
    }

    /// <summary>The landscape behind the stages: one for normal and one for hard.</summary>
    [Sprite("Menu/Map/*", 900, 1500)]
    static void Land(Brush b)
    {
        // Just "1" gets the normal colours; any other name that ends up here, such as the "5" used
        // by Map, gets the hard ones.
        var (top, low) = b.WildcardMatch == "1" ? (0x4f7478u, 0x33485cu) : (0x74445au, 0x402844u);
        b.Gradient(top, low, 0, b.SpriteHeight).Box(0, 0, b.SpriteWidth, b.SpriteHeight, 24);
        // Blocks of buildings, as on a town map.
        var dice = new Random(3);
        // The fixed seed gives the same pattern whenever the picture is drawn. Steps of 144 and
        // 134 around blocks of 126 x 116 leave streets 18 wide, and the limits of 120 before the
        // edges keep the last blocks inside: at 900 x 1500 there are 6 columns and 11 rows.
        for (float y = 24; y < b.SpriteHeight - 120; y += 134)
        for (float x = 22; x < b.SpriteWidth - 120; x += 144)
            b.Ink(dice.Next(3) == 0 ? 0x101520u : 0xffffffu, .045f).Box(x, y, 126, 116, 16);
    }
}
