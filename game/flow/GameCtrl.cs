namespace Vornic;

/// <summary>Changes between the main scene and fights, and owns the managers that are kept across scenes.</summary>
public sealed class GameCtrl
{
    const string MainMap = "binansuo_03",
        LogoMap = "Logo";
    const int MenuRate = 60,
        FightRate = 30;

    readonly TimerMgr m_TimerMgr = new();
    readonly RefCounter touchMask = new();
    FrameCtrl? m_FrameCtrl;
    Node? m_GlobalMask;

    public GameTipsMgr m_GameTipsMgr { get; } = new();
    public GameGuideMgr m_GameGuideMgr { get; } = new();
    public EffectCacheMgr EffectCache { get; } = new();
    public BulletCacheMgr BulletCache { get; } = new();

    public GameCtrl() => touchMask.Changed = ShowMask;

    /// <summary>Timers that continue during a pause and across scenes.</summary>
    public TimerMgr GetTimerMgr() => m_TimerMgr;

    [Kept]
    public FrameCtrl? GetFrameCtrl() => m_FrameCtrl;

    public void Update(float dt)
    {
        m_FrameCtrl?.Update(dt);
        m_TimerMgr.Update(dt);
    }

    // ---- scenes ----

    /// <summary>Enters a stage. Does nothing if the stage doesn't exist or its kind is unknown.</summary>
    public void ChangeToFightScene(int passId, int passMode)
    {
        if (TemplateHelper.PassData.Get(passId) is not { } passData)
        {
            GameLogger.LogError($"There is no stage {passId}.");
            return;
        }
        if (NewFight(passData, passMode) is not { } scene)
        {
            GameLogger.LogError($"Stage {passId} is of no known kind: {passData.passType}.");
            return;
        }
        Change(scene, passData);
    }

    /// <summary>Enters a stage as a plain fight, without the rules of its kind.</summary>
    [Kept]
    public void ChangeToCarFightScene(PassItem passData) => Change(new(passData, 0), passData);

    void Change(FightScene scene, PassItem passData)
    {
        scene.GenerateShopGamingInfos();
        var offers = scene.GetShopGamingInfo().Select(info => info.GamingDataItem).OfType<Shop_gaming_dataItem>();
        Change(Preloader.EnterStage(passData, ShopSkills.IsOpen ? [.. offers] : []), () => Enter(scene, passData));
    }

    static void Change(Task ready, Action change)
    {
        Curtain.Cover();
        Curtain.Await(ready, change);
    }

    void Enter(FightScene scene, PassItem passData)
    {
        Time.TargetFrameRate = FightRate;
        General.eventMgr.Cleanup();
        Scenes.Load(passData.scene);
        ChangeCtrl(new(scene));
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
    }

    static FightScene? NewFight(PassItem passData, int passMode) =>
        (PassType)passData.passType switch
        {
            PassType.MainPass => new MainFightScene(passData, passMode),
            PassType.CampPass => new CampFightScene(passData, passMode),
            PassType.BranckPass => new BranchFightScene(passData, passMode),
            PassType.HardPass => new HartFightScene(passData, passMode),
            PassType.Challenge => new ChallengeFightScene(passData, passMode),
            PassType.CarPass => new CarFightScene(passData, passMode),
            _ => null,
        };

    /// <summary>If true, the next change to the main scene goes through the logo, which also begins a new day.</summary>
    public bool BeginsAnew { get; set; }

    /// <param name="fromLogo">Whether to show the logo first, as when the game starts.</param>
    public void ChangeToMainScene(bool fromLogo)
    {
        if (BeginsAnew)
        {
            (BeginsAnew, fromLogo) = (false, true);
            General.mg.ResetData();
        }
        UIManager.Instance.ClossAllUI(false);
        if (fromLogo)
        {
            m_GameTipsMgr.ClearAll();
            AudioManager.Instance.StopAllAudio();
            EnterMainScene(true);
        }
        else
            Change(Preloader.EnterMenu(), EnterMenu);
    }

    void EnterMenu()
    {
        if (BeginsAnew)
            ChangeToMainScene(true); // the player was away while the menu was being prepared
        else
            EnterMainScene(false);
    }

    void EnterMainScene(bool fromLogo)
    {
        bool backToCamp = General.mg.CurScene is CampFightScene && !fromLogo;
        Time.TargetFrameRate = MenuRate;
        General.eventMgr.Cleanup();
        if (fromLogo)
            Scenes.Load(LogoMap);
        else
            LoadMainMap();
        var scene = new MainScene();
        ChangeCtrl(new(scene));
        scene.CacheAndOpenUI(fromLogo);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        if (backToCamp)
            UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel)?.ChangeToCampUi();
    }

    /// <summary>Loads the 3D scene behind the menu.</summary>
    public void LoadMainMap()
    {
        if (!GameRoot.LocalDebug)
            Scenes.Load(MainMap);
    }

    void ChangeCtrl(FrameCtrl frameCtrl)
    {
        DestroyCurFrame();
        m_FrameCtrl = frameCtrl;
        frameCtrl.Init();
    }

    void DestroyCurFrame()
    {
        BaseScene.TimeScale = 1;
        EffectCache.Clear();
        BulletCache.Clear();
        ResManager.Instance.UnLoadAssets();
        General.camerMoveToBossHelper.Reset();
        m_FrameCtrl?.OnDestroy();
        m_FrameCtrl = null;
    }

    // ---- the touch mask over everything, which blocks all input ----

    /// <summary>
    /// Blocks all input until the mask has been removed as often as added. Masks of an owner (a component or window) are removed when it is
    /// destroyed.
    /// </summary>
    public void AddGlobalTouchMask(object? owner = null) => touchMask.Acquire(owner ?? this);

    public void RemoveGlobalTouchMask(object? owner = null) => touchMask.Release(owner ?? this);

    public bool GetHasGlobalTouchMask() => touchMask.Total > 0;

    /// <summary>Removes all masks, whoever added them.</summary>
    public void ClearGlobalTouchMask() => touchMask.Clear();

    void ShowMask(int holders)
    {
        if (!m_GlobalMask.IsAlive())
        {
            if (holders == 0)
                return;
            m_GlobalMask = ResManager.Instance.LoadGameObject(EffectConfig.TouchMaskUi, UIManager.Instance.m_TopCanvasTsf);
            m_GlobalMask.Index = 0;
        }
        m_GlobalMask.Active = holders > 0;
    }
}
