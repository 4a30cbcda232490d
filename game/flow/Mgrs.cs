namespace Vornic;

/// <summary>Holds the managers, loads the game and updates it in every frame.</summary>
public sealed class Mgrs : Component
{
    const double LongAbsence = 3600 * 1000;

    // A request to release assets is carried out within this many frames.
    const int ReleaseFrames = 5,
        CollectAt = 2;

    /// <summary>The player's progress, or null until the tables are loaded.</summary>
    [NotCopied]
    public SystemMgr gSystemMgr = null!;

    [NotCopied]
    public GameCtrl gGameCtrl = null!;

    public BaseScene CurScene { get; set; } = null!;

    double m_LeaveFocusMills;
    int m_CurClearFrame = ReleaseFrames;
    bool m_NeedClearRes;

    /// <summary>Set to true to release unused assets over the next frames.</summary>
    public bool NeedClearRes
    {
        get => m_NeedClearRes;
        set
        {
            m_NeedClearRes = value;
            m_CurClearFrame = ReleaseFrames;
        }
    }

    static double Now => DateTimeUtil.Now;
    MiscMgr Misc => gSystemMgr.m_MiscMgr;

    /// <summary>Loads tables and progress, then enters the main scene.</summary>
    public async Task Run()
    {
        UIManager.Instance.Init();
        await TemplateHelper.Init();
        if (Files.IsInUseElsewhere)
            throw new StartException(StartException.AlreadyRunning, Files.DataFolder);
        gSystemMgr = new();
        Misc.FallBoxFocusTime = Now;
        gGameCtrl = new();
        gGameCtrl.ChangeToMainScene(true);
    }

    protected override void OnUpdate()
    {
        if (gSystemMgr != null && Host.HasFocus)
            gSystemMgr.CountPlayTime(Time.Delta);
        gGameCtrl?.Update(Time.Delta);
        Screen.PrioritizesFrameRate = CurScene is FightScene && BaseScene.TimeScale > 0;
        if (m_NeedClearRes)
            Release();
    }

    void Release()
    {
        m_CurClearFrame--;
        if (m_CurClearFrame == CollectAt)
        {
            if (CurScene is MainScene)
                General.DestroyBulletNode();
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        }
        else if (m_CurClearFrame < 0)
            NeedClearRes = false;
    }

    // ---- leaving and coming back ----

    protected override void OnFocus(bool gained)
    {
        double away = gained && m_LeaveFocusMills != 0 ? Now - m_LeaveFocusMills : 0;
        m_LeaveFocusMills = gained ? 0 : Now;
        if (gSystemMgr == null || gGameCtrl == null)
            return;
        if (gained)
        {
            Misc.FallBoxFocusTime = Now;
            IgnoreReturningClick();
        }
        else
            gSystemMgr.SavePlayTime(); // the program may be ended in the background without OnDestroy
        if (away > LongAbsence)
            CheckTimeRight();
    }

    // The click that brings the player back to the game's window isn't meant as an answer to a popup.
    void IgnoreReturningClick()
    {
        if (UIManager.Instance.HasModalPopup)
            IgnoreTouches();
    }

    /// <summary>Blocks all input for a moment.</summary>
    public void IgnoreTouches()
    {
        gGameCtrl.AddGlobalTouchMask(this);
        Node.After(BaseUi.Quiet, Clock.Unpaused, () => gGameCtrl.RemoveGlobalTouchMask(this));
    }

    // After a long absence a new day may have begun, so the menu starts again with the logo. This waits for the end of a fight.
    void CheckTimeRight()
    {
        if (gGameCtrl.BeginsAnew)
            return; // an earlier absence still waits
        gGameCtrl.BeginsAnew = true;
        if (CurScene is MainScene)
            CurScene.After(0, BeginAnew); // by the clock of the scene, which stands still while a curtain hides the way into a fight
    }

    // Waits until no advertisement or popup is open, and nothing is being shown that blocks input, so that the player loses neither a reward nor what is said or offered.
    void BeginAnew()
    {
        var windows = UIManager.Instance;
        if (General.adManager.IsShowing || (windows.HasPopup || gGameCtrl.GetHasGlobalTouchMask()) && !windows.CheckPanelExit(Wndid.LogoPanel))
        {
            CurScene.After(0, BeginAnew); // in the next frame, before anything can open
            return;
        }
        gGameCtrl.m_GameGuideMgr.ClearAll();
        windows.ClossAllUI(true);
        gGameCtrl.ClearGlobalTouchMask();
        gGameCtrl.ChangeToMainScene(true);
    }

    protected override void OnQuit()
    {
        if (CurScene is FightScene { Ended: true } fight)
            fight.Settle();
    }

    protected override void OnDestroy()
    {
        if (gSystemMgr == null || Misc.m_DeleteData != 0)
            return;
        Misc.FreshMicInfo();
        gSystemMgr.SavePlayTime();
    }

    // ---- called by windows ----

    /// <summary>Deletes the player's progress and starts again.</summary>
    public void ClearData()
    {
        gSystemMgr.ClearData();
        gSystemMgr.AfterInit();
    }

    /// <summary>Reads the player's progress again.</summary>
    public void ResetData()
    {
        gSystemMgr.SavePlayTime();
        gSystemMgr.ResetData();
    }

    /// <summary>
    /// Whether a window may open by itself now. It may not while the player is away, because the click that brings him back would answer it, nor during
    /// a popup, a conversation or anything else that needs his attention.
    /// </summary>
    public bool CheckCanOpenAutoUI() =>
        Host.HasFocus
        && CurScene is MainScene
        && !gGameCtrl.GetHasGlobalTouchMask()
        && !gGameCtrl.m_GameGuideMgr.IsHaveGuide()
        && UIManager.Instance is { HasPopup: false } windows
        && windows.GetTopUi() != null;
}
