/*
 * Builds the SkillUI page and paints its pictures. Build puts the machine, its bulbs and the draw
 * button on Canvas1, and the detail bubbles on Canvas2. The cells and bubbles both get their place
 * from ring through Middle, so that a bubble meets its cell, and the skill's location ties the two
 * together in their names and components. Location 0 is the health skill in the middle, built by
 * the same Cell and Box methods and then rearranged.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>The page with the hero's skills: eight cells, around which the light of the roulette runs, and the health skill in the middle.</summary>
static class SkillPage
{
    const int AllBoughtTip = 4177,
        RandomTip = 6223,
        LearnTip = 6224,
        UpgradesTip = 6225;

    /// <summary>
    /// Three cells and two gaps take 3 * 292 + 2 * 16 = 908 across and 3 * 316 + 2 * 16 = 980 down.
    /// That leaves 68 at the sides and 72 above and below for the machine's rim and bulbs, so
    /// enlarge the machine along with the cells.
    /// </summary>
    const float CellWidth = 292,
        CellHeight = 316,
        Gap = 16,
        MachineWidth = 1044,
        MachineHeight = 1124,
        MachineUp = 132,
        BoxWidth = 860,
        BoxHeight = 400;
    const int MostHearts = 8;

    /// <summary>The cells' columns and rows, counted from the middle, clockwise.</summary>
    static readonly Vector2[] ring = [new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0)];

    /// <summary>The colour of the light behind each skill's picture, by the skill's location.</summary>
    static readonly uint[] lights = [0xff5a7a, 0xff8a3a, 0xffd24a, 0xff4a4a, 0x4ab4ff, 0xffe45a, 0x5ae0ff, 0x5ae88a, 0xd07aff];

    [Template("Prefabs/UI/SkillUI")]
    static Node Build()
    {
        var page = Kit.Page<SkillUI>();
        var canvas = page.Find("Canvas1")!;
        Kit.Hotspot(canvas, "m_BgBtn").FillParent();
        Kit.Rays(canvas, "rays", 2100, 0xd0a0ff).PinCenter(0, MachineUp);
        var machine = Kit.Image(canvas, "machine", "Skills/Machine", MachineWidth, MachineHeight).PinCenter(0, MachineUp);
        Bulbs(machine);
        Kit.Text(Kit.Image(machine, "banner", "Kit/Banner", 560, 104).PinTop(-66), "title", 490, 70, 50, tip: CommonTips.Skills).PinCenter(0, 3);
        Draw(canvas);

        var over = Kit.Canvas(page, "Canvas2", 20);
        var boxes = Kit.Node(over, "Tips").FillParent();
        PopupParts.Confetti(over);
        Hearts(machine);
        HeartsBox(boxes);
        // Pairs the locations in display order with the places clockwise from the top left. Zip
        // stops at the shorter list, so a ninth location would be left out without an error.
        foreach (var (location, place) in SkillUI.m_ShowSequence.Zip(ring))
        {
            Cell(machine, location, place);
            StepBox(boxes, location, place);
        }
        return page;
    }

    /// <summary>
    /// Turns a column and row into an offset from the machine's middle: (-1, 1) gives (-308, 332),
    /// and the health skill's (0, 0) stays in the middle.
    /// </summary>
    static Vector2 Middle(Vector2 place) => place * new Vector2(CellWidth + Gap, CellHeight + Gap);

    static void Bulbs(Node machine)
    {
        // Marquee reads an Image from each child and takes the phase from the child's index, so
        // this node may hold nothing but bulbs, in order round the rim. With four bulbs to a wave,
        // the 36 make nine whole waves, and the light runs on from the last to the first without a
        // jump.
        const int aSide = 9;
        var bulbs = Kit.Node(machine, "bulbs");
        bulbs.Add<Marquee>();
        var corner = new Vector2(MachineWidth - 76, MachineHeight - 84) / 2;
        for (int i = 0; i < 4 * aSide; i++)
        {
            // The even entries of ring are the corners, and the remainder leads the last side back
            // to the first corner. A side stops at 8/9 of its length, so that a corner bulb is not
            // made twice. For i = 12 the side runs from (1, 1) to (1, -1), a third of the way
            // along, which gives (484, 173) before the shift by 4.
            var at = corner * Vector2.Lerp(ring[i / aSide * 2], ring[(i / aSide * 2 + 2) % ring.Length], i % aSide / (float)aSide);
            Kit.Image(bulbs, "bulb", "Skills/Bulb", 64, 64).PinCenter(at.X, at.Y + 4);
        }
    }

    // ---- the cells ----

    static Node Cell(Node machine, int location, Vector2 place, string field = "UI/Icon/Skill/skill_bg0")
    {
        // The location names the cell and also picks its colour from lights, so it has to lie
        // between 0 and 8.
        var cell = Kit.Hotspot(machine, "m_skill_item" + location, CellWidth, CellHeight).PinCenter(Middle(place).X, Middle(place).Y);
        cell.Add<SkillUI_item>(item => item.Location = location);
        // The halo reaches 44 beyond the cell and starts fully transparent, so it is unseen until
        // its alpha is raised.
        Kit.Image(cell, "m_choose", "Skills/Halo", CellWidth, CellHeight).FillParent(-44).Get<Image>()!.Alpha = 0;
        Kit.Image(cell, "bg", field, CellWidth, CellHeight).FillParent();
        Kit.Image(cell, "light", "Kit/Glow", 270, 270).PinCenter(0, 36).Get<Image>()!.Color = lights[location];
        Kit.Icon(cell, "icon", "star", 184).PinCenter(0, 36);
        // The lock is a child of m_lockIcon, so hiding that picture hides the lock with it.
        Kit.Icon(Kit.Icon(cell, "m_lockIcon", "star", 150).PinCenter(0, 36), "lock", "lock", 70).PinCenter(72, -56);
        Kit.Text(cell, "name", CellWidth - 24, 76, 33).PinBottom(18);
        Kit.Text(Kit.Image(cell, "m_lv", "UI/Icon/Skill/skill_1bg0", 84, 58).PinTopRight(12, 12), "m_lvTxt", 70, 46, 38).PinCenter(0, 2);
        var gain = Kit.Node(cell, "m_upTip", CellWidth, 90).Hide();
        gain.Add<WidgetGroup>();
        Kit.Text(gain, "m_num", CellWidth, 100, 80);
        return cell;
    }

    static void Hearts(Node machine)
    {
        var cell = Cell(machine, 0, default, "Skills/Hub");
        // Cell places these pictures 36 above the middle to leave room for the name; on the round
        // hub they belong in its centre.
        foreach (string picture in (string[])["light", "icon", "m_lockIcon"])
            cell.Find(picture)!.PinCenter(0, 0);
        cell.Find("m_lockIcon")!.Add<Heartbeat>();
        // The ring fits the groove painted in Hub: both have radius 122 and width 20, and the
        // groove's centre at 154 is 4 off the middle of a picture 316 high, hence the 4 here.
        // Index 2 puts it right after m_choose and bg, behind the light and the icons.
        var bar = Kit.Image(cell, "ProgressBar", "Skills/Ring", 264, 264).PinCenter(0, 4);
        (bar.Get<Image>()!.FillDirection, bar.Index) = (FillDirection.Clockwise, 2);
    }

    // ---- the roulette ----

    static void Draw(Node canvas)
    {
        // This is the machine's lower edge, 132 - 562 = -430, from which the count and the button
        // are placed downwards.
        const float top = MachineUp - MachineHeight / 2;
        var count = Kit.Row(canvas, "count", 700, 60, 16).PinCenter(0, top - 44);
        count.Get<Layout>()!.Alignment = .5f;
        Kit.Text(count, "label", 420, 54, 38, Kit.Pale, tip: UpgradesTip).Get<Text>()!.MaxAutoWidth = 420;
        Kit.Text(count, "m_TotalTimes", 160, 60, 46, Kit.Gold).Get<Text>()!.MaxAutoWidth = 160;

        var button = Kit.Button(canvas, "m_UpBtn", Look.Green, 720, 196, tip: RandomTip, label: "m_UpdateText", size: 62).PinCenter(0, top - 186);
        Kit.Price(button, "m_RanCmNum", "coin", "m_RanCmIcon");
        // Starts hidden, as it lies over the label and the price of the same button.
        Kit.Text(button, "m_Maxtxt", 640, 130, 48, tip: AllBoughtTip, wraps: true).PinCenter(0, 6).Hide();
        button.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = [12]);

        // Takes the place of the draw button and starts hidden; whoever shows it should hide the
        // button.
        var notice = Kit.Well(canvas, "m_TimesNode", 720, 180).PinCenter(0, top - 186).Hide();
        Kit.Icon(notice, "lock", "lock", 96).PinLeft(34, 2);
        Kit.Text(notice, "m_TimesText", 530, 140, 44, Kit.Gold, wraps: true).PinCenter(60, 2);
    }

    // ---- bubbles with details ----

    // Above the cell, but in the top row below it.
    static Node Box<T>(Node boxes, int location, Vector2 place, float wordsFrom)
        where T : SkillUI_tip, new()
    {
        // The tip node marks the point where the arrow meets the cell's edge. MachineUp is added
        // because bubbles are placed from the canvas's middle and cells from the machine's. For
        // the top left cell side is -1, so the point is (-308, 132 + 332 - 158 = 306), the cell's
        // lower edge.
        float side = place.Y > 0 ? -1 : 1;
        var tip = Kit.Node(boxes, "m_tip" + location, 10, 10).PinCenter(Middle(place).X, MachineUp + Middle(place).Y + side * CellHeight / 2).Hide();
        tip.Add<T>(box => box.Location = location);
        tip.Add<Opening>();
        // Subtracting the cell's own offset undoes that of the tip node, so the box stands at -90,
        // 0 or 90 on the page. It leans towards its cell, yet its half width of 430 keeps it near
        // the middle.
        var box = Kit.Plate(tip, "m_Box", Look.Cream, BoxWidth, BoxHeight).PinCenter(place.X * 90 - Middle(place).X, side * (BoxHeight / 2 + 8));
        Kit.Image(tip, "m_arrow", PopupParts.CreamArrow(side > 0), 64, 46).PinCenter(0, side > 0 ? 2 : 6).LocalAngles = new(0, 0, side > 0 ? 0 : 180);
        float width = BoxWidth - wordsFrom - 34;
        Kit.Text(box, "m_title", width, 66, 52, Kit.Ink, TextAlignment.Left).PinTopLeft(wordsFrom, 26);
        Kit.Text(box, "m_tip_text", width, 116, 39, Kit.Brown, TextAlignment.Left, wraps: true).PinTopLeft(wordsFrom, 94);
        // Shares the corner with the buy button and starts hidden, for a skill with nothing left
        // to buy.
        Kit.Text(box, "m_tipMax", 380, 120, 44, Kit.Brown, wraps: true).PinBottomRight(30, 40).Hide();
        var buy = Kit.Button(box, "m_Btn", Look.Green, 380, 150, label: "m_dotxt", size: 48).PinBottomRight(30, 32);
        Kit.Text(buy, "m_unlocktxt", 312, 108, 48, tip: LearnTip).PinCenter(0, 4);
        Kit.Price(buy, "m_CmNum", "gem", "m_CmIcon");
        return box;
    }

    static void StepBox(Node boxes, int location, Vector2 place)
    {
        // The words start at 316, which is the picture's 256 with 30 on either side, and get 860 -
        // 316 - 34 = 510 of width.
        var box = Box<SkillUI_stepTip>(boxes, location, place, 316);
        var field = Kit.Image(box, "icon", "UI/Icon/Skill/positive/skill_bg0", 256, 330).PinLeft(30, 3);
        Kit.Icon(field, "m_icon", "star", 190).PinCenter(0, 44);
        Kit.Icon(field, "m_iconLock", "lock", 140);
        var level = Kit.Row(field, "lvBox", 220, 70, 2).PinBottom(26);
        level.Get<Layout>()!.Alignment = .5f;
        Kit.Text(level, "m_lvNum", 100, 70, 56, Kit.Gold).Get<Text>()!.MaxAutoWidth = 100;
        Kit.Text(level, "m_lvMax", 110, 60, 42).Get<Text>()!.MaxAutoWidth = 110;
    }

    static void HeartsBox(Node boxes)
    {
        var box = Box<SkillUI_hpTip>(boxes, 0, default, 38);
        // Box made the title 788 wide; at 300 it ends at 338 and leaves room for the hearts, which
        // start at 860 - 20 - 480 = 360.
        box.Find("m_title")!.SetSize(300, 66).PinTopLeft(38, 26);
        var hearts = Kit.Row(box, "bloodIcons", 480, 64, 2).PinTopRight(20, 28);
        for (int i = 1; i <= MostHearts; i++)
            Kit.Icon(hearts, "m_icon" + i, "heart", 62);

        // Ends at 36 + 390 = 426, short of the buy button that starts at 450.
        var progress = Kit.Node(box, "progress_bg", 390, 130).PinBottomLeft(36, 48);
        Kit.Text(progress, "label", 380, 50, 35, Kit.Brown, tip: UpgradesTip).PinTop(0);
        var words = Kit.Row(Kit.Bar(progress, "m_Progress", Look.Red, 390, 62).PinBottom(4), "proWord", 300, 50, 6).PinCenter(0, 2);
        words.Get<Layout>()!.Alignment = .5f;
        foreach (string name in (string[])["m_CurText", "m_MaxText"])
            Kit.Text(words, name, 130, 50, 38).Get<Text>()!.MaxAutoWidth = 130;
    }

    // ---- pictures ----

    [Sprite("Skills/Machine", 400, 400, EndCapWidth = 110)]
    static void Machine(Brush b)
    {
        KitPaint.Body(b, 0xff6a58, 0xb42440, 60, 6, 10, gloss: 0);
        // The boxes are painted from the outside in, a dark line, a gold rim and the dark field,
        // and each covers the middle of the one before. The outer corner ends at 56 + 44 = 100,
        // within the end cap of 110.
        b.Ink(0x191d29)
            .Box(56, 56, b.SpriteWidth - 112, b.SpriteHeight - 120, 44)
            .Gradient(0xffe27a, 0xe08a1a, 56, b.SpriteHeight - 60)
            .Box(59, 59, b.SpriteWidth - 118, b.SpriteHeight - 126, 41);
        b.Gradient(0x2c2152, 0x1b1636, 60, b.SpriteHeight - 60).Box(65, 65, b.SpriteWidth - 130, b.SpriteHeight - 138, 36);
    }

    [Sprite("Skills/Bulb", 64, 64)]
    static void Bulb(Brush b) =>
        b.RadialGradient(Brush.Rgb(0xffe9a0, .9f), Brush.Rgb(0xffd24a, 0), 32, 32, 32)
            .Dot(32, 32, 32)
            .Ink(0xffc83a)
            .Dot(32, 32, 13)
            .Ink(0xfffbe6)
            .Dot(32, 31, 10);

    /// <summary>The background of a skill at a step. The one after the last step is used under the roulette's light.</summary>
    [Sprite("UI/Icon/Skill/skill_bg*", 300, 360, EndCapWidth = 44)]
    static void Field(Brush b)
    {
        if (b.WildcardMatch == "6")
            KitPaint.Body(b, 0xfff6c0, 0xffb020, 32, 5, 8);
        else
            KitPaint.Cell(b);
    }

    [Sprite("Skills/Halo", 260, 260, EndCapWidth = 100)]
    static void Halo(Brush b)
    {
        // Draws eleven boxes, one inside the other: the eight at 0 to 28 are faint gold that adds
        // up towards the inside, and the three at 32 to 40 form the bright white edge. They stay
        // within the 44 by which the halo reaches past its cell. The radius shrinks with the
        // inset, so the corners keep a common centre.
        for (int inset = 0; inset < 44; inset += 4)
            b.Ink(inset < 32 ? 0xffd24au : 0xffffffu, inset < 32 ? .1f : .7f)
                .Box(inset, inset, b.SpriteWidth - 2 * inset, b.SpriteHeight - 2 * inset - 6, 76 - inset);
    }

    [Sprite("Skills/Hub", 292, 316)]
    static void Hub(Brush b) =>
        b.Ink(0x120e26).Dot(146, 154, 140).Ink(0x4a3a7a).Ring(146, 154, 122, 20).Gradient(0x7a2c5c, 0x3c1a48, 50, 260).Dot(146, 154, 106);

    [Sprite("Skills/Ring", 264, 264)]
    static void Ring(Brush b) => b.Gradient(0xffa0b0, 0xff3a5a, 0, 264).Ring(132, 132, 122, 20);

    [Sample(Wndid.SkillUI)]
    static void Sample()
    {
        // Sets levels in the current skill manager, 1 for health skills and 4 for the others, and
        // returns nothing, as the page is left to read them from there.
        foreach (var skill in TemplateHelper.SkillData.items)
            SystemMgr.Current.m_SkillMgr.SetSkillLevel(skill.id, skill.IsHp() ? 1 : 4);
    }
}
