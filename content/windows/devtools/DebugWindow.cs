/*
 * Builds the developer panel from code, with a few small helpers for its rows and controls. Panel
 * makes the frame, then the column for the rows, the log and the shared option list, and only then
 * fills the column through Items, Stages, Camp and Device. The log and the list are later children
 * of the frame than the column, so they lie over the rows although the rows are filled after them.
 * Controls are sized in quarters of a row, so that a row's widths and gaps add up to Wide.
 */
namespace Vornic.Content;

/// <summary>The developer panel: rows of controls under four headings. All are visible at once between the main menu's top and bottom bars.</summary>
static class DebugWindow
{
    const int Title = 21000,
        ItemsHeading = 21001,
        StagesHeading = 21002,
        CampHeading = 21003,
        DeviceHeading = 21004;
    const int Add = 21010,
        Remove = 21011,
        Rich = 21012,
        AllGuns = 21013,
        AllPets = 21014,
        AllSecondWeapons = 21015,
        Supply = 21016,
        TripleSupply = 21017,
        RandomSkill = 21018,
        FirstPurchase = 21019;
    const int SetStage = 21020,
        ForceMonster = 21021,
        StartVehicle = 21022,
        StartOther = 21023,
        Win = 21024,
        TripleWin = 21025,
        CheckWaves = 21026,
        ResetBranches = 21027;
    const int Survivors = 21030,
        ResetTutorial = 21031,
        FiveMinutes = 21032;
    const int ShowDialogue = 21040,
        AllDialogues = 21041,
        Seconds = 21042,
        Strength = 21043,
        Vibrate = 21044,
        AdLog = 21045;

    const float Wide = 940,
        High = 78,
        Gap = 10;

    /// <summary>The width of a control. Four fit in a row.</summary>
    const float Quarter = (Wide - 3 * Gap) / 4;

    /// <summary>
    /// The width of several quarters together with the gaps between them, so that a wide control
    /// lines up with the narrow ones in other rows. A quarter is (940 - 30) / 4 = 227.5, two are
    /// 465, three are 702.5 and four are 940 again.
    /// </summary>
    static float Quarters(int count) => count * Quarter + (count - 1) * Gap;

    [Template("Prefabs/UI/DebugUI")]
    static Node Panel()
    {
        var window = Kit.Window<DebugUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 1020, 1510, tip: Title, close: "m_Btn1", name: "bg").PinCenter(0, 4);
        // The height is nearly used up: 13 rows of 78, 4 headings of 56 and 16 gaps of 8 make 1366
        // of 1400. One more row needs 86, so something else has to shrink first.
        var rows = Kit.Column(frame, "rows", Wide, 1400, 8).PinTop(66);
        var log = Log(frame);
        // It must exist before the rows are filled, because each dropdown is given this same list
        // instead of having its own.
        var list = Options(frame);
        Items(rows, list);
        Stages(rows, list);
        Camp(rows);
        Device(rows, list);
        log.Hide();
        return window;
    }

    static void Items(Node rows, DropdownList list)
    {
        Heading(rows, ItemsHeading);
        var row = Row(rows);
        Dropdown(row, "m_ItemDropdown", Quarters(2), list);
        Button(row, "m_ItemBtn", Add, Look.Green);
        Button(row, "m_ItemReduceBtn", Remove, Look.Red);
        Number(Row(rows), "m_ItemNum", Wide, field: 340, low: 1, high: 100);
        Buttons(rows, ("m_CoinBtn", Rich), ("m_ItemWpn", AllGuns), ("m_ItemSubWpn", AllSecondWeapons), ("m_ItemPet", AllPets));
        Buttons(rows, ("m_OnLineReward1", Supply), ("m_OnLineReward3", TripleSupply), ("m_Skill", RandomSkill), ("m_FirstPurchase", FirstPurchase));
    }

    static void Stages(Node rows, DropdownList list)
    {
        Heading(rows, StagesHeading);
        var row = Row(rows);
        Number(row, "m_PassNum", Quarters(3), field: Quarter, low: 0, high: 1);
        Button(row, "m_PassBtn", SetStage, Look.Green);
        row = Row(rows);
        // The dash goes in while the panel is built, so entries appended later come after it and
        // their indexes are shifted by one.
        Dropdown(row, "m_PassDropdown", Quarters(3), list).Options.Add("—");
        Button(row, "m_MonsterBtn", ForceMonster, Look.Green);
        row = Row(rows);
        Dropdown(row, "m_PassCarDropdown", Quarter, list);
        Button(row, "m_PassCarBtn", StartVehicle, Look.Orange);
        Dropdown(row, "m_PassBreakOutDropdown", Quarter, list);
        Button(row, "m_PassBreakOutBtn", StartOther, Look.Orange);
        Buttons(rows, ("m_JS1", Win), ("m_JS3", TripleWin), ("m_PassCheck", CheckWaves), ("m_MResetBranck", ResetBranches));
    }

    static void Camp(Node rows)
    {
        const int steps = 5;
        Heading(rows, CampHeading);
        var row = Row(rows);
        Label(row, Survivors);
        // The five buttons share three quarters: (702.5 - 4 * 10) / 5 = 132.5 each. With the label
        // and the gap after it, the row is 940 wide again.
        for (int step = 1; step <= steps; step++)
            Kit.Button(row, $"m_MCampStep{step}", Look.Blue, (Quarters(3) - (steps - 1) * Gap) / steps, High, text: $"{step}");
        Buttons(rows, ("m_MResetCampGuid", ResetTutorial), ("m_CampAddOnLineTime", FiveMinutes));
    }

    static void Device(Node rows, DropdownList list)
    {
        Heading(rows, DeviceHeading);
        var row = Row(rows);
        Label(row, Seconds);
        // The value is set on the slider that Number returns, so the limits are already in place.
        // Fractions are allowed here, or .5 could not be kept.
        Number(row, "m_VibeDur", Quarters(3), field: Quarter, low: 0, high: 2, whole: false).Value = .5f;
        row = Row(rows);
        Label(row, Strength);
        // The field is narrower than in the other rows, because only two quarters are left between
        // label and button. So the track gets 465 - 130 - 10 - 72 = 253.
        Number(row, "m_VibeAmp", Quarters(2), field: 130, low: 0, high: 255).Value = 255;
        Button(row, "m_VibeBtn", Vibrate, Look.Green);
        row = Row(rows);
        Dropdown(row, "m_DialogueDropdown", Quarter, list);
        Button(row, "m_DialogueBtn", ShowDialogue, Look.Green);
        Button(row, "m_PlotBtn", AllDialogues);
        Button(row, "m_BtnAdLog", AdLog);
    }

    // ---- above the rows ----

    /// <summary>The log. It doesn't cover the last row, which has the button that hides it.</summary>
    static Node Log(Node frame)
    {
        var log = Kit.Plate(frame, "AdLog", Look.Dark, Wide + 20, 1280).PinTop(80);
        Kit.Text(log, "lines", Wide - 40, 1220, 30, Kit.Lime, TextAlignment.Left, wraps: true);
        return log;
    }

    static DropdownList Options(Node frame)
    {
        // The sheet fills the frame and is hidden as a whole, so the veil, the hotspot and the
        // plate come and go together.
        var sheet = Kit.Node(frame, "list").FillParent();
        Kit.Veil(sheet);
        // The negative margin makes the hotspot reach 400 beyond the frame on each side, so that
        // touches beside the frame meet it too. It is added before the plate, which therefore
        // stays on top of it.
        Kit.Hotspot(sheet, "beside").FillParent(-400);
        var plate = Kit.Plate(sheet, "plate", Look.Slate, 760, 1240);
        plate.Add<Opening>();
        var option = Kit.Cell<DropdownList_option>(Kit.Scroll(plate, "options", 720, 1180, gap: 8), "option", 700, High, "Kit/Well");
        option.Add<Button>();
        Kit.Image(option, "chosen", "Kit/Button/Orange", 700, High).FillParent();
        Kit.Text(option, "label", 640, 56, 36, align: TextAlignment.Left).PinCenter(0, 2);
        return sheet.Hide().Add<DropdownList>();
    }

    // ---- parts ----

    static void Heading(Node rows, int words) => Kit.Text(rows, "heading", Wide, 56, 34, Kit.Gold, TextAlignment.Left, tip: words);

    static void Label(Node row, int words) => Kit.Text(row, "label", Quarter, High, 28, Kit.Pale, TextAlignment.Left, tip: words, wraps: true);

    static Node Row(Node rows) => Kit.Row(rows, "row", Wide, High, Gap);

    static void Button(Node row, string name, int words, Look look = Look.Blue, float width = Quarter) =>
        Kit.Button(row, name, look, width, High, tip: words, size: 28);

    /// <summary>
    /// Makes a new row and shares it out evenly. The division is between integers: four buttons get
    /// one quarter each and two get two, but three would also get one each and leave the last
    /// quarter empty. More than four would give a width below zero, so pass one, two or four.
    /// </summary>
    static void Buttons(Node rows, params (string Name, int Words)[] buttons)
    {
        var row = Row(rows);
        foreach (var (name, words) in buttons)
            Button(row, name, words, width: Quarters(4 / buttons.Length));
    }

    static Dropdown Dropdown(Node row, string name, float width, DropdownList list)
    {
        var box = Kit.Bare(row, name, "Kit/Well", width, High);
        Kit.Icon(box, "arrow", "next", 36).PinRight(16).LocalAngles = new(0, 0, -90);
        // The caption starts at 20 and is 80 narrower than the box, which leaves 60 on the right.
        // The arrow takes 16 + 36 = 52 of that, so long captions stay clear of it.
        var label = Kit.Text(box, "caption", width - 80, 56, 34, align: TextAlignment.Left).PinLeft(20).Get<Text>()!;
        return box.Add<Dropdown>(dropdown => (dropdown.Label, dropdown.List) = (label, list));
    }

    /// <summary>A slider with a field for its value. <paramref name="name"/> is the field's name.</summary>
    static Slider Number(Node row, string name, float width, float field, float low, float high, bool whole = true)
    {
        // Room for half of the knob's travel beyond each end of the track. For the item count, 36
        // + 518 + 36 + 10 + 340 = 940, the full width of the row.
        const float knob = 36;
        var both = Kit.Node(row, "number", width, High);
        var track = Kit.Slider(both, name + "Slider", width - field - Gap - 2 * knob).PinLeft(knob);
        var slider = track.Get<Slider>()!;
        (slider.UsesWholeNumbers, slider.Max, slider.Min) = (whole, high, low);
        // The field has the plain name and the track has the one with "Slider" added, so a lookup
        // by the plain name finds the field. InputSlider then ties the two together.
        var input = Kit.Input(both, name, field, High).PinRight(0).Get<InputField>()!;
        track.Add<InputSlider>(mirror => (mirror.slider, mirror.input) = (slider, input));
        return slider;
    }
}
