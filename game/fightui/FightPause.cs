namespace Vornic;

/// <summary>Halts the fight as long as it is open.</summary>
public sealed class FightPause : BaseUi
{
    public Button Btn1 = null!,
        Btn2 = null!,
        BtnC = null!;
    public SoundChoices choices = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(OnClickQuit);
        Btn2.AddClick(TouchClose);
        BtnC.AddClick(TouchClose);
    }

    // Ends with the window, however that goes.
    public override void Init(object? arg) => General.mg.CurScene.Pause(this);

    static void OnClickQuit()
    {
        if (General.mg.CurScene is CampFightScene { Ended: false })
            SystemMgr.Current.m_CampNpcBhvrMgr.SetCampBuildActive(0);
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }
}
