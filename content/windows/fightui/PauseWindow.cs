namespace Vornic.Content;

/// <summary>The fight stands still.</summary>
static class PauseWindow
{
    [Template("Prefabs/UI/FightPause")]
    static Node Build()
    {
        var window = Kit.Window<FightPause>();
        Kit.Veil(window).Get<Image>()!.TakesTouches = false;
        var frame = Kit.Frame(window, 900, 1040, tip: 6101, close: "BtnC");
        var choices = Kit.Column(frame, "choices", SettingsWindow.Wide, 430, 22).Top(110);
        choices.Add<SoundChoices>();
        SettingsWindow.SoundChoices(choices);
        Kit.Button(frame, "Btn2", Look.Green, 620, 160, tip: 6102, icon: "play", size: 60).Bottom(290);
        Kit.Button(frame, "Btn1", Look.Red, 420, 120, tip: 6103).Bottom(130);
        Kit.Text(frame, "loss", 800, 60, 32, Kit.Pale, tip: 6121).Bottom(50);
        return window;
    }
}
