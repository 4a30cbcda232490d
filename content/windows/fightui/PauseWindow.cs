/*
 * Builds the page for the path Prefabs/UI/FightPause: a frame with the sound settings, which
 * SettingsWindow fills in, above the buttons to resume and to quit.
 */
namespace Vornic.Content;

/// <summary>The window for a paused fight.</summary>
static class PauseWindow
{
    const int PausedTip = 6101,
        ResumeTip = 6102,
        QuitTip = 6103,
        WarningTip = 6121;

    [Template("Prefabs/UI/FightPause"), InFight]
    static Node Build()
    {
        var window = Kit.Window<FightPause>();
        Kit.Veil(window).Get<Image>()!.TakesTouches = false;
        var frame = Kit.Frame(window, 900, 1040, tip: PausedTip, close: "BtnC");
        // The column ends 540 below the frame's top and the resume button begins at 590, so only
        // 50 are left for more choices.
        var choices = Kit.Column(frame, "choices", SettingsWindow.Wide, 430, 22).PinTop(110);
        choices.Add<SoundChoices>();
        SettingsWindow.SoundChoices(choices);
        Kit.Button(frame, "Btn2", Look.Green, 620, 160, tip: ResumeTip, icon: "play", size: 60).PinBottom(290);
        Kit.Button(frame, "Btn1", Look.Red, 420, 120, tip: QuitTip).PinBottom(130);
        Kit.Text(frame, "loss", 800, 60, 32, Kit.Pale, tip: WarningTip).PinBottom(50);
        return window;
    }
}
