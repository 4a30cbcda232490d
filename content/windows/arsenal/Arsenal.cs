/*
 * Lays out the arsenal page: one full-size node for each kind of gear, and a row of three tabs
 * that switch between them. Page starts it all: it fills the node for guns with a list and a plate
 * from here, and leaves the other two to GearPage. The public builders serve other windows too.
 * Several parts share one place, and it is up to the attached classes to show the right one. The
 * last methods paint the page's sprites and unlock gear for a sample.
 */
namespace Vornic.Content;

/// <summary>The page with guns, second weapons and pets: details of the chosen one, tabs, and the list.</summary>
static class Arsenal
{
    /// <summary>
    /// Numbers of texts, passed as tip in place of literal words.
    /// </summary>
    const int ComingTip = 3106,
        GunsTip = 6201,
        GadgetsTip = 6202,
        PetsTip = 6203,
        TakingOverTip = 6210,
        PowerTip = 16002,
        FireRateTip = 6205,
        RangeTip = 6206;

    /// <summary>
    /// Each edge is derived from the one above it: the plate starts at HeadHeight + 8, the tabs at
    /// HeadHeight + 586 and the list at HeadHeight + 684. A change of PlateHeight or TabHeight
    /// therefore moves all that is below.
    /// </summary>
    const float Width = 1048,
        PlateHeight = 566,
        TabHeight = 92,
        PlateTop = Kit.HeadHeight + 8,
        TabTop = PlateTop + PlateHeight + 12,
        ListTop = TabTop + TabHeight + 6;

    [Template("Prefabs/UI/WeaponUI")]
    static Node Page()
    {
        var page = Kit.Page<WeaponUI>();
        var canvas = page.Find("Canvas1")!;
        // The three nodes fill the same canvas, so only one can be of use at a time. The tabs hang
        // on the canvas itself and stay when the nodes switch.
        Guns(List<WeaponNode>(canvas, "WeaponNode", ItemTypeConstVal.BASE_MAIN_WEAPON));
        GearPage.Build<WeaponUI_SubWeaponItemUI>(List<SubWeaponNode>(canvas, "SubWeaponNode", ItemTypeConstVal.SUB_WEAPON), guideStep: 23);
        GearPage.Build<WeaponUI_PetItemUI>(List<PetNode>(canvas, "PetNode", ItemTypeConstVal.PET), guideStep: 33);
        Tab(canvas, "m_WeaponTab", GunsTip, -1);
        Tab(canvas, "m_SubWeaponTab", GadgetsTip, 0, guideSteps: 22);
        Tab(canvas, "m_PetTab", PetsTip, 1, guideSteps: 32);
        return page;
    }

    static Node List<T>(Node canvas, string name, int kind)
        where T : ArsenalList, new()
    {
        var node = Kit.Node(canvas, name).FillParent();
        node.Add<T>(list => list.Kind = kind);
        return node;
    }

    /// <summary>
    /// The place counts from the middle: -1, 0 or 1. Three tabs of 340 with two gaps of 14 make
    /// 1048, which is Width. A call without guide steps, as for the guns, gives an empty array, not
    /// null.
    /// </summary>
    static void Tab(Node canvas, string name, int words, int place, params int[] guideSteps)
    {
        const float width = 340;
        var tab = Kit.Bare(canvas, name, "Kit/Button/Slate", width, TabHeight).PinTop(TabTop, place * (width + 14));
        tab.Add<WeaponUI_tab>();
        tab.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = guideSteps);
        Kit.Image(tab, "img_active", "Kit/Button/Orange", width, TabHeight).FillParent().Hide();
        Kit.Icon(tab, "locked", "lock", 62).PinCenter(0, 3).Hide();
        Kit.Text(tab, "txt", width - 100, 60, 38, tip: words).PinCenter(0, 3);
        Kit.RedDot(tab, "newHas", 42).Hide();
        Kit.Icon(tab, "CanUpgrade", "arrowUp", 44).PinLeft(12, 4).Hide();
    }

    // ---- parts that the tabs share ----

    /// <summary>The list below the tabs. Put the cells into the returned node.</summary>
    public static Node Grid(Node page, string name, float cellWidth, float cellHeight)
    {
        // Scroll returns the content, so Parent is the viewport, and stretching that replaces the
        // 900 given here: the list reaches from ListTop down to the foot. Three cells of 338 with
        // two gaps of 14 take 1042, and a padding of 11 on both sides makes 1064, which is Width +
        // 16.
        var list = Kit.Scroll(page, name, Width + 16, 900, new(cellWidth, cellHeight), 3, 14);
        list.Parent!.FillParent(8, Kit.FootHeight, 8, ListTop);
        (list.Get<Layout>()!.Alignment, list.Get<Layout>()!.Padding) = (0, new(11, 12, 11, 8));
        return list;
    }

    /// <summary>The plate above the tabs, with the name on the left and the stand for the model on the right.</summary>
    public static Node TopPlate<T>(Node page, string strip, string name)
        where T : UIView, new()
    {
        var plate = Kit.Image(page, "m_Plate", "Arsenal/Plate", Width, PlateHeight, touch: true).PinTop(PlateTop);
        plate.Add<T>();
        Kit.Rays(plate, "rays", 520, 0x8fd0ff).PinCenter(258, 24);
        Kit.Image(plate, "m_Stand", "UI/bg/quality_0", 520, 430).PinCenter(258, 60);
        Kit.Text(Kit.Image(plate, strip, "UI/Icon/Skill/skill_1bg0", 486, 76).PinTopLeft(22, 22), name, 440, 58, 42).PinCenter(0, 2);
        return plate;
    }

    /// <summary>The effects for a successful upgrade.</summary>
    public static void Fanfare(Node plate)
    {
        // The flash has to cover the plate's other parts, so call this after adding them.
        Kit.Image(plate, "m_Flash", "Arsenal/Flash", Width, PlateHeight).FillParent(4, 10, 4, 4).Hide();
        PopupParts.Confetti(plate).PinCenter(200, -60);
    }

    // ---- guns ----

    static void Guns(Node page)
    {
        Cell(Grid(page, "m_WeaponViewport", 338, 356));
        Plate(page);
        // Added after the plate because it lies over it, though it belongs to the page. It ends
        // 411 to the right of the middle, just before m_detail, which begins at 424.
        Kit.IconButton(page, "m_ShowMaxGunBtn", Look.Slate, "trophy", 78).PinTop(PlateTop + 20, Width / 2 - 152);
    }

    static void Cell(Node list)
    {
        var cell = Kit.Cell<WeaponUI_WeaponItemUI>(list, "m_WeaponItemUI", 338, 356);
        // The button fills the cell and holds all its parts, so the whole cell can be touched.
        // m_AskBg and m_Item both fill the button: the teaser starts hidden, and whoever shows it
        // has to hide the item.
        var button = Kit.Bare(cell, "m_EquipBtn", "", 338, 356).FillParent();
        button.Add<NewbieGuideButton>();
        Kit.Image(button, "m_WeaponBg", "Kit/Rarity/0", 338, 356).FillParent();
        var teaser = Kit.Node(button, "m_AskBg").FillParent().Hide();
        Kit.Icon(teaser, "m_AskIcon", "question", 150).PinCenter(0, 46);
        Kit.Text(teaser, "m_AskTxt", 290, 96, 34, tip: ComingTip, wraps: true).PinBottom(26);
        var item = Kit.Node(button, "m_Item").FillParent();
        Kit.Icon(item, "m_WeaponIcon", "UI/Icon/Weapon/weapon_ak47", 290).PinCenter(0, 46).LocalAngles = new(0, 0, 12);
        Kit.Text(item, "m_WeaponNameTxt", 318, 50, 36).PinBottom(66);
        Kit.Text(item, "m_WeaponLvTxt", 290, 40, 29, Kit.Pale).PinBottom(26);

        // Lies over the level text, so only one of the two can be shown; the same goes for
        // m_MaskTxt and m_Price inside. The lock is a child, so it comes and goes with this node,
        // yet it sits in the cell's upper left corner: 24 + 23 + 264 = 311 from the bottom of 356.
        var way = Kit.Node(item, "m_Mask1", 306, 46).PinBottom(24);
        Kit.Icon(way, "lock", "lock", 62).PinCenter(-122, 264);
        Kit.Text(way, "m_MaskTxt", 300, 44, 29, Kit.Gold);
        Kit.Amount(way, "m_Price", "m_u_CmNum", "coin", 300, 44, "m_u_CmIcon");

        Kit.Image(button, "m_Chosen", "Arsenal/Chosen", 338, 356).FillParent(-5).Hide();
        Kit.Icon(item, "m_Equip", "check", 66).PinTopLeft(8, 8);
        Kit.Badge(item, "m_NewIMG", Look.Red, 134, 46, tip: CommonTips.New).PinTopRight(10, 14);
        Kit.Icon(item, "m_WeaponUp", "arrowUp", 54).PinBottomRight(10, 120);
    }

    static void Plate(Node page)
    {
        var plate = TopPlate<WeaponPlate>(page, "m_WeaponBg", "m_WeaponNameTxt");
        PopupParts.Showcase(plate, "m_Showcase", 205).PinCenter(262, 74);
        PopupParts.Glow(Kit.Node(plate, "m_EffectPos", 10, 10).PinCenter(262, 74), "m_Glow");
        Kit.Icon(plate, "m_Lock", "lock", 230).PinCenter(262, 84).Hide();

        var level = Kit.Bar(plate, "m_LvBar", Look.Blue, 478, 42).PinTopLeft(26, 112);
        Kit.Text(level, "m_WeaponLvTxt", 440, 38, 29).PinCenter(0, 2);

        var attack = Kit.Row(plate, "attack", 480, 66, 14).PinTopLeft(30, 162);
        Kit.Text(attack, "label", 159, 66, 32, Kit.Pale, TextAlignment.Left, CommonTips.Attack);
        Kit.Text(attack, "m_Param1Txt", 180, 66, 54, Kit.Gold).Get<Text>()!.MaxAutoWidth = 180;
        Kit.Text(attack, "m_NextAtk", 120, 50, 34, Kit.Lime).Get<Text>()!.MaxAutoWidth = 120;

        // The bars end at 236 + 3 * 42 = 362 from the top and the actions start at 566 - 28 - 150
        // = 388, which leaves 26 to spare.
        Bars(plate, 480, 42, numbers: false).PinTopLeft(30, 236);
        Actions(plate);
        Kit.IconButton(plate, "m_detail", Look.Blue, "info", 78).PinTopRight(22, 20);

        Fanfare(plate);
        Kit.Node(plate, "m_Giver", 10, 10).Add<WeaponUI_Item_Follow>();
        Kit.Icon(plate, "m_Coin", "coin", 54).PinCenter(262, 74).Hide();
    }

    static void Actions(Node plate)
    {
        const float high = 150;
        // The row has three slots: 24 to 294, 306 to 574 and 584 to 1024. Whatever goes through
        // main lands in the right one, so just one of those parts may be visible at a time; the
        // same holds for m_EquipBtn and m_Equipped on the left.
        var row = Kit.Node(plate, "m_Actions", Width, high).PinBottom(28);
        var main = (Func<Node, Node>)(node => node.PinRight(24));

        DetailsThenEquip(Kit.Bare(row, "m_EquipBtn", "Kit/Button/Blue", 270, high).PinLeft(24)).Add<NewbieGuideButton>();
        var equipped = Kit.Image(row, "m_Equipped", "Kit/Well", 270, high - 12).PinLeft(24, 4);
        Kit.Icon(equipped, "icon", "check", 60).PinCenter(0, 26);
        Kit.Text(equipped, "label", 240, 48, 34, Kit.Pale, tip: CommonTips.Equipped).PinCenter(0, -34);
        Skills(row, 112).PinLeft(314, 4);

        // Lies over the skill icons, which run from 314 to 554, and so starts hidden.
        var offer = Kit.Button(row, "m_UpMoreBtn", Look.Gold, 268, high, label: "m_UpMoreDoTxt", size: 42).PinLeft(306);
        Kit.Price(offer, "m_UpMoreCmNum", "coin", "m_UpMoreCmIcon");
        offer.Hide();
        // Price returns the node of the price, so Parent leads back to the button, which is what
        // must be placed and given the guide step. m_StepUpBtn has step 2 as well, so the step
        // fits whichever of the two is shown.
        var up = main(Kit.Price(Kit.Button(row, "m_UpBtn", Look.Green, 440, high, tip: CommonTips.Upgrade, size: 50), "m_CmNum", "coin", "m_CmIcon").Parent!);
        up.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = [2]);
        up.Add<OnButtonPressed>();
        var step = main(Kit.Button(row, "m_StepUpBtn", Look.Purple, 440, high, tip: CommonTips.StepUp, size: 44));
        step.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = [2]);
        step.Find("label")!.PinCenter(0, 36);
        Costs(step, 420, 58).PinCenter(0, -28);
        var unlock = main(
            Kit.Price(Kit.Button(row, "m_UnlockBtn", Look.Green, 440, high, tip: CommonTips.Unlock, size: 50), "m_u_CmNum", "coin", "m_u_CmIcon").Parent!
        );
        unlock.Add<NewbieGuideButton>();
        var top = main(Kit.Bare(row, "m_MaxTxt", "Kit/Well", 440, high - 12));
        Kit.Text(top, "label", 400, 90, 56, Kit.Gold, tip: CommonTips.Max);
        var way = main(Kit.Image(row, "m_Mask1", "Kit/Well", 440, high - 12));
        Kit.Icon(way, "lock", "lock", 76).PinLeft(20, 2);
        Kit.Text(way, "m_MaskTxt", 316, 110, 36, Kit.Gold, wraps: true).PinCenter(42, 0);

        // A child of the plate and not of the row, so it can be seen while the row is hidden.
        var passing = Kit.Image(plate, "m_LevelInheritance", "Kit/Well", Width - 48, high - 12).PinBottom(34).Hide();
        Kit.Text(passing, "label", Width - 120, 70, 44, Kit.Gold, tip: TakingOverTip);
    }

    /// <summary>The words of the button that leads to the details, where the gun is equipped. A mere "Equip" would seem to have done it.</summary>
    static Node DetailsThenEquip(Node button)
    {
        Kit.Text(button, "label", 224, 60, 40, tip: CommonTips.Details).PinCenter(0, 28);
        var next = Kit.Row(button, "next", 236, 46, 8).PinCenter(0, -28);
        next.Get<Layout>()!.Alignment = .5f;
        Kit.Icon(next, "icon", "arrow", 40);
        Kit.Text(next, "equip", 180, 46, 34, Kit.Pale, tip: CommonTips.Equip).Get<Text>()!.MaxAutoWidth = 180;
        return button;
    }

    // ---- parts that other windows for guns use too ----

    /// <summary>The bars for power, fire rate and range.</summary>
    public static Node Bars(Node parent, float width, float high, bool numbers)
    {
        var bars = Kit.Node(parent, "m_Bars", width, high * 3);
        bars.Add<GunBars>();
        int[] captions = [PowerTip, FireRateTip, RangeTip];
        // The bar gets what captions and numbers leave: of a width of 480, the captions take 192
        // and the bar 288, or 208 if there are numbers.
        float words = width * .4f,
            number = numbers ? 80 : 0;
        for (int i = 0; i < 3; i++)
        {
            Kit.Text(bars, $"m_title{i + 1}", words - 14, high * .86f, high * .7f, Kit.Pale, TextAlignment.Left, tip: captions[i]).PinTopLeft(0, i * high);
            Kit.Bar(bars, $"m_progress{i + 1}", Look.Orange, width - words - number, high * .62f).PinTopLeft(words, i * high + high * .14f);
            if (numbers)
                Kit.Text(bars, $"m_amount{i + 1}", number - 10, high * .86f, high * .7f).PinTopRight(0, i * high);
        }
        return bars;
    }

    public static Node Skills(Node parent, float size)
    {
        // Two icons with 16 between them: at size 112 the row is 240 wide.
        var row = Kit.Node(parent, "m_SkillList", size * 2 + 16, size);
        row.Add<GunSkillIcons>();
        for (int i = 1; i <= 2; i++)
        {
            var frame = Kit.Bare(row, "m_IconBg" + i, "UI/Icon/WeaponSkill/BG2", size, size);
            if (i == 1)
                frame.PinLeft(0);
            else
                frame.PinRight(0);
            Kit.Icon(frame, "m_Icon" + i, "star", size * .66f).PinCenter(0, 3);
        }
        return row;
    }

    /// <summary>A price of up to three materials, and the medals for missing ones.</summary>
    public static Node Costs(Node parent, float width, float high)
    {
        var row = Kit.Row(parent, "m_CostNode", width, high, high * .24f);
        row.Get<Layout>()!.Alignment = .5f;
        row.Add<StepCosts>();
        // Three gaps of .24 high lie between the four costs, hence .72. For 420 by 58 each cost
        // gets (420 - 41.76) / 4 = 94.56.
        float each = (width - high * .72f) / 4;
        for (int i = 1; i <= 4; i++)
        {
            var cost = Kit.Row(row, "m_Cost" + i, each, high, 2);
            cost.Get<Layout>()!.ResizesToContent = true;
            Kit.Icon(cost, "m_costIcon" + i, i == 4 ? "medal" : "chip", high * .9f);
            // Icon and number together may exceed the cost's share by 30%: for a share of 94.56
            // the number may take 122.9 - 52.2 = 70.7.
            Kit.Text(cost, "m_costNum" + i, each, high, high * .66f).Get<Text>()!.MaxAutoWidth = each * 1.3f - high * .9f;
        }
        return row;
    }

    // ---- pictures ----

    [Sprite("Arsenal/Plate", 200, 200, EndCapWidth = 48)]
    static void Stage(Brush b) => KitPaint.Body(b, 0x3c5aa8, 0x1f2a58, 34, 5, 8, gloss: .08f);

    /// <summary>The shelves' colours, darker than those of the qualities, which only owned guns have.</summary>
    static readonly (uint Top, uint Low)[] shelves =
    [
        (0x8a66c8, 0x43307c),
        (0x3fa8b0, 0x1c566e),
        (0xd08a4a, 0x7c3f26),
        (0xc85c78, 0x702848),
        (0x62a85e, 0x2a5a3e),
        (0x5684d8, 0x283f86),
        (0xc0a444, 0x6c5420),
    ];

    /// <summary>The background of a gun that the player doesn't own, by its place in the list.</summary>
    [Sprite("Arsenal/Locked/*", 300, 360, EndCapWidth = 44)]
    static void Locked(Brush b) => KitPaint.Card(b, shelves[Parse.Int(b.WildcardMatch) % shelves.Length]);

    [Sprite("Arsenal/Flash", 200, 200, EndCapWidth = 48)]
    static void Flash(Brush b) => b.Ink(0xffffff).Box(0, 0, b.SpriteWidth, b.SpriteHeight, 30);

    /// <summary>The bright frame around the chosen cell.</summary>
    [Sprite("Arsenal/Chosen", 300, 360, EndCapWidth = 48)]
    static void Chosen(Brush b) => b.Ink(0xffe27a, .35f).PathLine(Edge(b, 7), 14).Ink(0xfff6cf).PathLine(Edge(b, 7), 7);

    /// <summary>
    /// The path of a rounded rectangle, in_ away from the edges and 4 more from the lower one.
    /// Chosen passes 7, half of its thicker line of 14, so that the line just stays within the
    /// sprite. At 300 by 360 the path runs from 7 to 293 across and from 7 to 349 down.
    /// </summary>
    static string Edge(Brush b, float in_)
    {
        float w = b.SpriteWidth - in_,
            h = b.SpriteHeight - in_ - 4,
            r = 32;
        // The invariant culture keeps the point in fractions; a decimal comma would split one
        // number of the path into two.
        return FormattableString.Invariant(
            $"M{in_ + r} {in_} H{w - r} A{r} {r} 0 0 1 {w} {in_ + r} V{h - r} A{r} {r} 0 0 1 {w - r} {h} H{in_ + r} A{r} {r} 0 0 1 {in_} {h - r} V{in_ + r} A{r} {r} 0 0 1 {in_ + r} {in_} Z"
        );
    }

    // The tabs of gadgets and pets open with the first one.
    [Sample(Wndid.WeaponPanel)]
    static void Sample()
    {
        // The cast gives the list a type, which foreach can't infer from the brackets alone.
        foreach (string name in (string[])["weapon_mg", "weapon_hgrenade", GameConstVal.WBeetle])
            DevCommands.Unlock(name);
    }
}
