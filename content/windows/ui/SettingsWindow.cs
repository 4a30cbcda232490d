/*
 * Builds the settings window as four pages in one frame: choices, information, data and the
 * question before deletion. Level makes each page as a column with its own view. The first page
 * starts active, and nothing here switches between them. Row and Choice make the two kinds of
 * lines, and both use Line for the icon and the label. SoundChoices is internal, so other windows
 * can put the same switches into a list of their own.
 */
namespace Vornic.Content;

static class SettingsWindow
{
    const int SettingsTip = 6019,
        MusicTip = 6104,
        SoundTip = 6105,
        VibrationTip = 6106,
        AboutTip = 6302,
        TermsOfServiceTip = 6303,
        PrivacyTip = 6304,
        AdChoicesTip = 6305,
        YourDataTip = 6306,
        DeleteMyDataTip = 6307,
        DeleteTip = 6308,
        DeleteWarningTip = 6309,
        NoTailoredAdsTip = 17030;

    /// <summary>
    /// The settings frame is 100 wider than a row, which leaves 50 on each side.
    /// </summary>
    internal const float Wide = 820,
        RowHeight = 124;

    [Template("Prefabs/UI/GameConfigUI")]
    static Node Settings()
    {
        var window = Kit.Window<GameConfigUI>();
        Kit.Veil(window).Get<Image>()!.TakesTouches = false;
        var frame = Kit.Frame(window, Wide + 100, 1130, tip: SettingsTip, close: "BtnC", name: "bg");
        Kit.Text(frame, "Version", 300, 34, 26, Kit.Pale).PinBottom(44);
        Kit.Hotspot(frame, "BtnGm", 110, 90).PinBottomLeft(20, 20);

        // Five rows and a button, each 124 high, with five gaps of 26 take 874 of the column's
        // 930. Another row wouldn't fit.
        var choices = Level<GameConfigUI_Level1>(1);
        SoundChoices(choices);
        // The text ends 90 from the right edge, 10 before the arrow, which lies between 80 and 30.
        Kit.Text(Row(choices, "BtnLanguage", "globe", CommonTips.Language), "languageTxt", 300, 60, 36, Kit.Gold, TextAlignment.Right, text: "English")
            .PinRight(90, 2);
        Row(choices, "about", "info", AboutTip);
        Kit.Button(choices, "Btn2", Look.Green, 420, 124, tip: CommonTips.Continue);

        var about = Level<GameConfigUI_Level2>(2);
        Row(about, "BtnTS", "info", TermsOfServiceTip);
        Row(about, "BtnPP", "shield", PrivacyTip);
        Row(about, "BtnAC", "ad", AdChoicesTip);
        Row(about, "BtnDM", "people", YourDataTip);
        Kit.Button(about, "ReturnBtn", Look.Slate, 420, 124, tip: CommonTips.Back, icon: "back");

        var data = Level<GameConfigUI_Level3>(3);
        // The game has no personalised advertisements, so there is nothing to choose. The row only says that.
        var ads = Kit.Bare(Kit.Node(data, "OOIA", Wide, 170), "BtnOOIA", "Kit/Well", Wide, 170);
        Kit.Icon(ads, "icon", "shield", 76).PinLeft(28, 3);
        Kit.Text(ads, "label", 650, 130, 36, Kit.Pale, TextAlignment.Left, NoTailoredAdsTip, wraps: true).PinLeft(130, 3);
        Row(data, "BtnDMD", "warning", DeleteMyDataTip);
        Kit.Button(data, "ReturnBtn", Look.Slate, 420, 124, tip: CommonTips.Back, icon: "back");

        var question = Level<GameConfigUI_Level4>(4);
        Kit.Icon(question, "icon", "warning", 190);
        Kit.Text(question, "desc", Wide - 60, 260, 42, tip: DeleteWarningTip, wraps: true);
        // Two buttons of 370 and the gap of 30 take 770 of the 820.
        var answers = Kit.Row(question, "answers", Wide, 130, 30);
        answers.Get<Layout>()!.Alignment = .5f;
        Kit.Button(answers, "ConfirmBtn", Look.Red, 370, 124, tip: DeleteTip);
        Kit.Button(answers, "CancelBtn", Look.Green, 370, 124, tip: CommonTips.Cancel);
        return window;

        Node Level<T>(int number)
            where T : UIView, new()
        {
            var level = Kit.Column(frame, "i_Level" + number, Wide, 930, 26).PinCenter(0, 0);
            level.Get<Layout>()!.Alignment = .5f;
            level.Add<T>();
            // All pages have the same place in the frame, so two active ones would cover each
            // other.
            level.Active = number == 1;
            return level;
        }
    }

    /// <summary>
    /// The rows get no position here, so the list must arrange its children, as a Kit.Column does.
    /// </summary>
    internal static void SoundChoices(Node list)
    {
        Choice("music", MusicTip, "Btnmusic");
        Choice("sound", SoundTip, "Btnvol");
        Choice("vibration", VibrationTip, "BtnVibe");

        void Choice(string icon, int words, string name)
        {
            // A plain image, unlike in Row, because the switch is what the player taps and not the
            // whole line.
            var row = Line(Kit.Image(list, icon, "Kit/Well", Wide, RowHeight), icon, words);
            // Both switches have the same place, so one of them must be hidden; at first that is
            // Off. The name "Btnmusic" gives BtnmusicOn and BtnmusicOff.
            Kit.Bare(row, name + "On", "Kit/SwitchOn", 150, 76).PinRight(34);
            Kit.Bare(row, name + "Off", "Kit/SwitchOff", 150, 76).PinRight(34).Hide();
        }
    }

    /// <summary>A row that opens the next page when tapped.</summary>
    static Node Row(Node list, string name, string icon, int words)
    {
        var row = Line(Kit.Bare(list, name, "Kit/Button/Slate", Wide, RowHeight), icon, words);
        Kit.Icon(row, "next", "next", 50).PinRight(30, 3);
        return row;
    }

    /// <summary>
    /// Returns the given row, so that callers can add more to it. The icon ends at 28 + 76 = 104,
    /// and the label starts 26 after it.
    /// </summary>
    static Node Line(Node row, string icon, int words)
    {
        Kit.Icon(row, "icon", icon, 76).PinLeft(28, 3);
        Kit.Text(row, "label", 440, 70, 42, align: TextAlignment.Left, tip: words).PinLeft(130, 3);
        return row;
    }
}
