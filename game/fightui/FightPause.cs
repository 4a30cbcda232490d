namespace Vornic;

/// <summary>The pause window. The fight is paused while it is open.</summary>
public sealed class FightPause : BaseUi
{
    public Button Btn1 = null!,
        Btn2 = null!,
        BtnC = null!;

    /// <summary>The warning that leaving the fight loses the items found.</summary>
    public Node loss = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClickListener(OnClickQuit);
        Btn2.AddClickListener(TouchClose);
        BtnC.AddClickListener(TouchClose);
    }

    public override void Init(object? arg)
    {
        General.mg.CurScene.Pause(this); // the pause ends with the window, whichever way that is closed
        loss.Active = General.mg.CurScene is not FightScene { Ended: true };
    }

    /// <summary>Resumes the fight without closing the window.</summary>
    public void OnClickResume() => General.mg.CurScene.Resume(this);

    static void OnClickQuit()
    {
        if (General.mg.CurScene is CampFightScene { Ended: false })
            SystemMgr.Current.m_CampNpcBhvrMgr.SetCampBuildActive(0);
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }
}
