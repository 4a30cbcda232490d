namespace Vornic;

/// <summary>
/// Switches for music, sounds and vibration. Each is a pair of buttons: the one that shows the current state is visible, and a click on it changes
/// the state.
/// </summary>
public class SoundChoices : UIView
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
        Bind(BtnmusicOn, OnClickMusicOn);
        Bind(BtnmusicOff, OnClickMusicOff);
        Bind(BtnvolOn, OnClickAudioOn);
        Bind(BtnvolOff, OnClickAudioOff);
        Bind(BtnVibeOn, OnClickVibeOn);
        Bind(BtnVibeOff, OnClickVibeOff);
    }

    void Bind(Button button, Action turn) => button.AddClickListener(turn + FlushSoundState);

    static void OnClickMusicOn() => Audio.musicVolumn = 0;

    static void OnClickMusicOff() => Audio.musicVolumn = 1;

    static void OnClickAudioOn() => Audio.audioVolumn = 0;

    static void OnClickAudioOff() => Audio.audioVolumn = 1;

    static void OnClickVibeOn() => Audio.vibe = 0;

    static void OnClickVibeOff() => Audio.vibe = 1;

    protected override void OnEnable() => FlushSoundState();

    public void FlushSoundState()
    {
        Show(BtnmusicOn, BtnmusicOff, Audio.musicVolumn == 1);
        Show(BtnvolOn, BtnvolOff, Audio.audioVolumn == 1);
        Show(BtnVibeOn, BtnVibeOff, Audio.vibe == 1);

        static void Show(Button on, Button off, bool isOn) => (on.Node.Active, off.Node.Active) = (isOn, !isOn);
    }
}
