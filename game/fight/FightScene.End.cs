using Vornic.Util;

namespace Vornic;

// The end of a fight. Only the first result counts: a win can't be followed by a loss.
public partial class FightScene
{
    const float WinSeconds = 3,
        LastDropSeconds = 2.3f, // what dropped later wouldn't reach the winner before the result
        LastShotTimeScale = .3f,
        LastShotSeconds = .25f;

    int ReviveTimes => m_MainPlayerComp.m_PlayerData.GetReviveTimes();
    float Progress => m_TaskModeMgr.GetCurTaskMode()?.Progress ?? 0;
    protected double GainedGold => m_MainPlayerComp.m_PlayerData.GetGold();

    public override void GameWin()
    {
        if (Ended)
            return;
        Ended = true;
        Report(100, FightResultManager.FightState.SUCCESS);
        m_MainPlayerComp.m_PlayerData.ResetProtectTime(-100000);
        if (LastKillFrame == Time.FrameCount)
            SlowDownLastShot();
        ShowTriumph();
        After(LastDropSeconds, m_PassResDropMgr.Stop);
        After(WinSeconds, DelayWin);
        SystemMgr.Current.m_PassMgr.GameSucess(m_PassData.id, ReviveTimes, (int)m_CurTime);
        FightResultManager.instance.KeepAward();
    }

    // Shows that the fight is won, because it goes on until the result window opens.
    void ShowTriumph()
    {
        ResManager.Instance.LoadGameObject(EffectConfig.Triumph).Position = m_MainPlayer.Position;
        AudioManager.Instance.PlayOneShot(AudioConfig.Unlock);
        AudioManager.Instance.Vibrate();
        UIManager.Instance.CloseUI(Wndid.ShopGamingUI); // its offers are useless now
        UIManager.Instance.GetUICompent<FightPlotUI>(Wndid.FightPlotUI)?.TakeBack(PlayerData.ShopHintTip);
        if (UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel) is { } display)
            display.danger.Node.Active = display.m_gameShop.Active = false;
    }

    // Slows the game down for a moment. This affects windows too, so the end of it is counted in frame time.
    static void SlowDownLastShot()
    {
        Time.Scale = LastShotTimeScale;
        General.mg.gGameCtrl.GetTimerMgr().AddTimer(LastShotSeconds, 1, (_, _) => Time.Scale = 1);
    }

    public override void GameLose()
    {
        if (Ended)
            return;
        Ended = true;
        m_WaveMgr.Stop(); // the last of a wave may still fall in this frame, and the next one bring a boss before the result
        Report(Progress, FightResultManager.FightState.FAIL);
        SystemMgr.Current.m_PassMgr.GameLose(m_PassData.id, ReviveTimes, (int)m_CurTime);
        UIManager.Instance.CloseUI(Wndid.FightPanel);
        DelayLose();
    }

    static void Report(float progress, FightResultManager.FightState state)
    {
        FightResultManager.instance.KillProgress = progress;
        FightResultManager.instance.SetFightState(state);
    }

    void DelayWin()
    {
        UIManager.Instance.CloseUI(Wndid.FightNpcPlotUi);
        UIManager.Instance.CloseUI(Wndid.FightPanel);
        new ClearPicture().ClearNameplates();
        m_PropMgr.GatherGold();
        ShowWin();
        Pause();
    }

    void DelayLose()
    {
        UIManager.Instance.CloseUI(Wndid.DialogueUI); // some dialogues are open while the fight goes on
        UIManager.Instance.CloseUI(Wndid.FightNpcPlotUi);
        // The player may have opened these in the same frame.
        UIManager.Instance.CloseUI(Wndid.ShopGamingUI);
        UIManager.Instance.CloseUI(Wndid.FightPausePanel);
        Pause();
        new ClearPicture().Clear();
        m_PropMgr.GatherGold();
        ShowLose();
    }

    protected virtual void ShowWin()
    {
        FightResultManager.instance.ShowWinPopup(GainedGold);
        AudioManager.Instance.StopAllAudio();
    }

    protected virtual void ShowLose()
    {
        AudioManager.Instance.StopAllAudio();
        FightResultManager.instance.ShowLosePopup(GainedGold);
    }

    /// <summary>All that dropped or was placed by the stage.</summary>
    public IEnumerable<Node> Pickups =>
        m_PropMgr.GetProps().Concat(m_MapGo.GetAll<BaseProp>().Select(static placed => placed.Node)).Where(static prop => prop.IsAlive()).Distinct();

    /// <summary>Books all that follows from a fight. Called when it is left, and when the game is closed at its result.</summary>
    public virtual void Settle()
    {
        var (results, profile) = (FightResultManager.instance, SystemMgr.Current);
        results.PayIfDecided();
        if (m_PassMode != 0)
            profile.m_PassMgr.HardPassChange(m_PassData.id, results.GetFightState() == FightResultManager.FightState.SUCCESS);
        else
            profile.m_PassMgr.PassTimesChange(m_PassData.id);
        if (IsNormalHandlePass())
            profile.m_WeaponMgr.ClearFreeSecondWpn();
        profile.SavePlayTime(); // a power cut later on would take all that was played since the start
    }

    public override void OnDestroy()
    {
        if (!Ended)
        {
            Report(Progress, FightResultManager.FightState.QUIT);
            ELKLogMgr.m_Instance.SendELKLog4Pass(ELKLogMgr.PASS_QUIT, ReviveTimes, (int)m_CurTime);
        }
        Settle();
        Report(0, default);
        AudioManager.Instance.StopAllAudio();
        Time.Scale = 1;

        base.OnDestroy();
        m_MapGo.Active = false;
        m_BornNode?.Destroy();
        m_TaskModeMgr.Destroy();
        m_PropMgr.Destroy();
        m_WaveMgr.Destroy();
        m_PlayerMgr.Destroy();
        m_TimerMgr.Destroy();
        m_MapGo.Destroy();
        General.DestroyBulletNode();
        UIManager.Instance.CloseUI(Wndid.FightPanel);
    }
}
