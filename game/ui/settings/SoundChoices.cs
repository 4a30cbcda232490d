namespace Vornic;

/// <summary>Music, sounds and vibration. Each choice is a pair of buttons: the one that says how it stands is shown, and turns it over.</summary>
public class SoundChoices : View
{
    public Button BtnvolOn = null!,
        BtnvolOff = null!,
        BtnmusicOn = null!,
        BtnmusicOff = null!,
        BtnVibeOn = null!,
        BtnVibeOff = null!;

    static AudioManager Audio => AudioManager.instance;

    protected override void OnCreate()
    {
        Switch(BtnmusicOn, BtnmusicOff, on => Audio.musicVolumn = on);
        Switch(BtnvolOn, BtnvolOff, on => Audio.audioVolumn = on);
        Switch(BtnVibeOn, BtnVibeOff, on => Audio.vibe = on);
    }

    void Switch(Button on, Button off, Action<int> set)
    {
        on.AddClick(() =>
        {
            set(0);
            FlushSoundState();
        });
        off.AddClick(() =>
        {
            set(1);
            FlushSoundState();
        });
    }

    protected override void OnEnable() => FlushSoundState();

    public void FlushSoundState()
    {
        Show(BtnmusicOn, BtnmusicOff, Audio.musicVolumn == 1);
        Show(BtnvolOn, BtnvolOff, Audio.audioVolumn == 1);
        Show(BtnVibeOn, BtnVibeOff, Audio.vibe == 1);

        static void Show(Button on, Button off, bool isOn) => (on.Node.Active, off.Node.Active) = (isOn, !isOn);
    }
}
