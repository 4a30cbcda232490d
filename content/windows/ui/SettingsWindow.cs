namespace Vornic.Content;

static class SettingsWindow
{
    internal const float Wide = 820, RowHeight = 124;

    [Template("Prefabs/UI/GameConfigUI")]
    static Node Settings()
    {
        var window = Kit.Window<GameConfigUI>();
        Kit.Veil(window).Get<Image>()!.TakesTouches = false;
        var frame = Kit.Frame(window, Wide + 100, 1130, tip: 6019, close: "BtnC", name: "bg");
        Kit.Text(frame, "Version", 300, 34, 26, Kit.Pale).Bottom(44);
        Kit.Hotspot(frame, "BtnGm", 110, 90).BottomLeft(20, 20);

        var choices = Level<GameConfigUI_Level1>(1);
        SoundChoices(choices);
        Kit.Text(Row(choices, "BtnLanguage", "globe", 6301), "languageTxt", 300, 60, 36, Kit.Gold, TextAlign.Right, text: "English").Right(90, 2);
        Row(choices, "about", "info", 6302);
        Kit.Button(choices, "Btn2", Look.Green, 420, 124, tip: 6009);

        var about = Level<GameConfigUI_Level2>(2);
        Row(about, "BtnTS", "info", 6303);
        Row(about, "BtnPP", "shield", 6304);
        Row(about, "BtnAC", "ad", 6305);
        Row(about, "BtnDM", "people", 6306);
        Kit.Button(about, "ReturnBtn", Look.Slate, 420, 124, tip: 6010, icon: "back");

        var data = Level<GameConfigUI_Level3>(3);
        Row(data, "BtnDMD", "warning", 6307);
        Kit.Button(data, "ReturnBtn", Look.Slate, 420, 124, tip: 6010, icon: "back");

        var question = Level<GameConfigUI_Level4>(4);
        Kit.Icon(question, "icon", "warning", 190);
        Kit.Text(question, "desc", Wide - 60, 260, 42, tip: 6309, wraps: true);
        var answers = Kit.Row(question, "answers", Wide, 130, 30);
        answers.Get<Layout>()!.Align = .5f;
        Kit.Button(answers, "ConfirmBtn", Look.Red, 370, 124, tip: 6308);
        Kit.Button(answers, "CancelBtn", Look.Green, 370, 124, tip: 6007);
        return window;

        Node Level<T>(int number) where T : View, new()
        {
            var level = Kit.Column(frame, "i_Level" + number, Wide, 930, 26).At(0, 0);
            level.Get<Layout>()!.Align = .5f;
            level.Add<T>();
            level.Active = number == 1;
            return level;
        }
    }

    internal static void SoundChoices(Node list)
    {
        Choice("music", 6104, "Btnmusic");
        Choice("sound", 6105, "Btnvol");
        Choice("vibration", 6106, "BtnVibe");

        void Choice(string icon, int words, string name)
        {
            var row = Line(Kit.Image(list, icon, "Kit/Well", Wide, RowHeight), icon, words);
            Kit.Bare(row, name + "On", "Kit/SwitchOn", 150, 76).Right(34);
            Kit.Bare(row, name + "Off", "Kit/SwitchOff", 150, 76).Right(34).Hidden();
        }
    }

    /// <summary>A line to tap that leads on.</summary>
    static Node Row(Node list, string name, string icon, int words)
    {
        var row = Line(Kit.Bare(list, name, "Kit/Button/Slate", Wide, RowHeight), icon, words);
        Kit.Icon(row, "next", "next", 50).Right(30, 3);
        return row;
    }

    static Node Line(Node row, string icon, int words)
    {
        Kit.Icon(row, "icon", icon, 76).Left(28, 3);
        Kit.Text(row, "label", 440, 70, 42, align: TextAlign.Left, tip: words).Left(130, 3);
        return row;
    }
}
