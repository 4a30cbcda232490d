namespace Vornic.Content;

/// <summary>The map of all stages.</summary>
static class StageMap
{
    const int NextAreaTip = 6020,
        BackToStageTip = 6021,
        NormalTip = 6022,
        HardTip = 6023,
        StageMapTip = 6057;

    const float Wide = 940,
        Half = 458;

    [Template("Prefabs/UI/LevelDetail")]
    static Node Map()
    {
        var window = Kit.Window<LevelDetail>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 1030, 1640, tip: StageMapTip, close: "CloseBtn");
        frame.Fill(25, 130, 25, 150);
        var ground = Kit.Node(frame, "ground").Fill(26, 40, 26, 40);
        Kit.Image(ground, "bg", "Menu/Map/1", 900, 1500).Fill();
        Kit.Image(ground, "bgHard", "Menu/Map/5", 900, 1500).Fill().Hidden();

        var list = Kit.Scroll(frame, "ScrollView", Wide, 1400, gap: 14);
        list.Parent!.Fill(45, 56, 45, 84);
        Header(list);
        Pair(list);
        Weapon(list);

        Kit.Bare(frame, "topTip", "Kit/Button/Orange", 440, 92).Top(96).Hidden();
        Kit.Bare(frame, "bottomTip", "Kit/Button/Orange", 440, 92).Bottom(64).Hidden();
        foreach (string tip in (string[])["topTip", "bottomTip"])
            Kit.Text(frame.Find(tip)!, "label", 390, 60, 36, tip: BackToStageTip).At(0, 4);

        Line("EasyBtn", "easyChooseEffect", NormalTip, -1);
        Line("HardBtn", "hardChooseEffect", HardTip, 1);
        return window;

        void Line(string name, string chosen, int words, int side)
        {
            var tab = Kit.Bare(frame, name, "Kit/Button/Slate", 300, 96).Bottom(-70, side * 170).Hidden();
            Kit.Image(tab, chosen, side < 0 ? "Kit/Button/Green" : "Kit/Button/Red", 300, 96).Fill().Hidden();
            Kit.Text(tab, "label", 260, 60, 40, tip: words).At(0, 4);
        }
    }

    static void Header(Node list)
    {
        var cell = Kit.Cell<LevelDetail_step>(list, "step", Wide, 130);
        var plate = Kit.Bare(cell, "UnfoldBtn", "Kit/Button/Cream", Wide, 126).At(0, 0);
        Kit.Icon(plate, "StepIcon", "UI/bg/icon1", 112).Left(20, 4);
        Kit.Text(plate, "StepName", 560, 58, 42, Kit.Brown, TextAlign.Left).Left(152, 22);
        Kit.Text(plate, "betweenTxt", 400, 44, 32, Kit.Brown, TextAlign.Left).Left(152, -28);
        Kit.Text(plate, "lockedTxt", 400, 44, 32, Kit.Brown, TextAlign.Left, tip: NextAreaTip).Left(152, -28);
        Kit.Icon(plate, "arrow", "next", 70).Right(34, 4);
        Kit.Icon(plate, "locked", "lock", 84).Right(30, 4);
    }

    static void Pair(Node list)
    {
        var cell = Kit.Cell<LevelDetail_progress>(list, "progress", Wide, 270);
        // The road runs through the row, under the marks.
        Kit.Bar(cell, "mask", Look.Green, Wide - 30, 30).Bottom(34);
        Side("Left", -1);
        Side("Right", 1);

        void Side(string name, int side)
        {
            var half = Kit.Node(cell, name, Half, 270).At(side * (Wide - Half) / 2, 0).Hidden();
            half.Add<LevelDetail_half>();
            Kit.Image(half, "BgImg", "UI/LevelDetail/dt1_bg1", Half, 204).Top(0);
            Kit.Text(half, "Name", 284, 50, 36, align: TextAlign.Left).TopLeft(26, 16);
            Kit.Icon(half, "Gift", "UI/Icon/boxclose2", 136).TopRight(18, 34);
            Kit.Icon(half, "Opened", "check", 80).TopRight(12, 100).Hidden();
            Kit.Icon(half, "HardGet", "skull", 62).TopLeft(124, 76).Hidden();
            Kit.IconButton(half, "Retry", Look.Blue, "again", 88).TopLeft(24, 72);
            MainMenu.Mark(half, "Level", 112).Bottom(-8);
        }
    }

    static void Weapon(Node list)
    {
        var cell = Kit.Cell<LevelDetail_gun>(list, "gun", Wide, 300);
        Kit.Image(cell, "ground", "Kit/Plate/Slate", Wide, 290);
        Kit.Icon(cell, "GunBottom", "UI/bg/quality_1", 260).At(0, 0);
        Kit.Node(cell, "EffectNode").At(0, 10);
        Kit.Icon(cell, "GunIcon", "UI/Icon/Weapon/weapon_ak47", 230).At(0, 26);
        Kit.Text(cell, "GunName", 300, 54, 38).TopRight(24, 34);
        Kit.Text(cell, "Name", 300, 50, 34, align: TextAlign.Left).TopLeft(26, 34);
        MainMenu.Mark(cell, "level", 112).BottomLeft(30, 26);
        Kit.IconButton(cell, "Retry", Look.Blue, "again", 92).BottomRight(34, 36);
    }

    /// <summary>The land below the stages, by the kind of their line.</summary>
    [Sprite("Menu/Map/*", 900, 1500, Ends = 40)]
    static void Land(Brush b)
    {
        var (top, low) = b.Rest == "1" ? (0x5a7a86u, 0x3a4e62u) : (0x7a4658u, 0x452a44u);
        b.Fade(top, low, 0, b.Height).Box(0, 0, b.Width, b.Height, 30);
    }
}
