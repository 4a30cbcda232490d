namespace Vornic;

/// <summary>Halts the fight as long as it is open.</summary>
public sealed class FightPause : BaseUi
{
    public Button Btn1 = null!,
        Btn2 = null!,
        BtnC = null!;

    /// <summary>The warning that leaving costs what was found.</summary>
    public Node loss = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(OnClickQuit);
        Btn2.AddClick(TouchClose);
        BtnC.AddClick(TouchClose);
    }

    public override void Init(object? arg)
    {
        General.mg.CurScene.Pause(this); // ends with the window, however that goes
        loss.Active = General.mg.CurScene is not FightScene { Ended: true };
    }

    /// <summary>The fight goes on behind the open window.</summary>
    public void OnClickResume() => General.mg.CurScene.Resume(this);

    static void OnClickQuit()
    {
        if (General.mg.CurScene is CampFightScene { Ended: false })
            SystemMgr.Current.m_CampNpcBhvrMgr.SetCampBuildActive(0);
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }
}
