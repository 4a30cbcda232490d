namespace Vornic;

/// <summary>What the game is doing now: the main scene or a fight. It also keeps the game clock, which stands still in a pause.</summary>
public class BaseScene
{
    /// <summary>0 in a pause, else 1.</summary>
    public static float TimeScale = 1;

    /// <summary>Seconds of game time in this frame.</summary>
    public static float GetDtTime() => Time.Delta * TimeScale;

    readonly OwnedCounter m_PauseRef = new();
    Camera? m_MainCameraCmpt;
    Node? m_MainCamera;

    public BaseScene() => m_PauseRef.Changed = _ => FollowPauses();

    public virtual void Init()
    {
        General.mg.CurScene = this;
        TimeScale = 1;
        m_PauseRef.Clear();
    }

    public virtual void Update(float dt) { }

    public virtual void OnDestroy()
    {
        m_PauseRef.Dispose();
        Owners.Release(this);
        m_MainCamera?.Destroy();
    }

    // ---- the clock ----

    /// <summary>Stops the clock until every pause has been resumed. An owner (a component, a window) takes its pauses along when it goes.</summary>
    public void Pause(object? owner = null) => m_PauseRef.Take(owner ?? this);

    public void Resume(object? owner = null) => m_PauseRef.Release(owner ?? this);

    public int GetPauseRef() => m_PauseRef.Total;

    void FollowPauses()
    {
        bool paused = m_PauseRef.Total > 0;
        if (General.mg.CurScene != this || paused == (TimeScale == 0))
            return;
        TimeScale = paused ? 0 : 1;
        OnPause(paused);
    }

    /// <summary>Does something after so many seconds of game time, unless the scene has been left by then.</summary>
    public void After(float seconds, Action what) => GetTimerMgr()!.AddTimer(seconds, 1, (_, _) => what());

    /// <summary>The clock has just stopped, or goes on.</summary>
    protected virtual void OnPause(bool paused) { }

    // ---- what a fight answers ----

    public virtual PassType GetSceneType() => PassType.MainPass;

    public virtual bool IsNormalHandlePass() => false;

    public virtual Player? GetMainPlayerComp() => null;

    public virtual Node? GetMainPlayer() => null;

    public virtual PassItem? GetPassData() => null;

    public virtual PropMgr? GetPropMgr() => null;

    public virtual WaveMgr? GetWaveMgr() => null;

    public virtual PlayerMgr? GetPlayerMgr() => null;

    public virtual TimerMgr? GetTimerMgr() => null;

    [Kept]
    public virtual GameWinType GetGamePlayType() => 0;

    public virtual void GameLose() { }

    public virtual void GameWin() { }

    // ---- the rows that tune the guns of this fight ----

    public GunsPass_dataItem? GetGunPassDataItem()
    {
        const int hardLine = 5000,
            stages = 100000;
        var stage = GetPassData()!;
        bool hasItsOwn =
            (PassType)stage.passType is PassType.MainPass or PassType.HardPass
            || (PassType)stage.passType == PassType.Challenge && !PassMgr.IsLastChallenge(stage.id);
        if (!hasItsOwn)
            stage = General.mg.gSystemMgr.m_PassMgr.GetPassItem() ?? stage; // as its monsters do
        return TemplateHelper.GunPassDataConfig.Get(stage.id % stages + ((PassType)stage.passType == PassType.HardPass ? hardLine : 0));
    }

    public GunsSecond_dataItem? GetGunSecondPassDataItem()
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        return TemplateHelper.GunSecondPassDataConfig.Get(weapons.GetWeaponLevel(weapons.GetCurMainWeapon()));
    }

    // ---- the camera ----

    /// <summary>Copies a camera template in below the rig.</summary>
    public void InitCamera(string path)
    {
        m_MainCamera = ResManager.Instance.LoadGameObject(path);
        m_MainCameraCmpt = m_MainCamera.GetBelow<Camera>(hidden: true);
        foreach (var camera in m_MainCamera.GetAll<Camera>(hidden: true))
            ScreenAdapter.AdaptCamera(camera);
        m_MainCamera.SetParent(General.gameRoot.Find(General.CAMERA_PATH + "/AnimNode"), keepPlace: false);
    }

    public Node? GetCameraObj() => m_MainCamera;

    [Kept]
    public Camera? GetCameraCmpt() => m_MainCameraCmpt;
}
