namespace Vornic;

/// <summary>Base of the main scene and all fights. It also keeps the game clock, which stops during a pause.</summary>
public class BaseScene
{
    /// <summary>The speed of the game clock: 0 during a pause, otherwise 1.</summary>
    public static float TimeScale = 1;

    static BaseScene() => Host.Ended += static () => TimeScale = 1;

    /// <summary>The frame's length in seconds of game time.</summary>
    public static float GetDtTime() => Time.Delta * TimeScale;

    readonly RefCounter m_PauseRef = new();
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
        RefCounters.ReleaseAll(this);
        m_MainCamera?.Destroy();
    }

    // ---- the clock ----

    /// <summary>Stops the game clock until every pause has been resumed. Pauses of an owner (a component or window) end when it is destroyed.</summary>
    public void Pause(object? owner = null) => m_PauseRef.Acquire(owner ?? this);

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

    /// <summary>Calls an action after some seconds of game time, unless the scene has been left by then.</summary>
    public void After(float seconds, Action what) => GetTimerMgr()!.AddTimer(seconds, 1, (_, _) => what());

    /// <summary>Called when the game clock stops or continues.</summary>
    protected virtual void OnPause(bool paused) { }

    // ---- implemented by fights ----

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

    // ---- the table rows with the guns' values for this fight ----

    public GunsPass_dataItem? GetGunPassDataItem()
    {
        const int hardLine = 5000,
            stages = 100000;
        var stage = MeasureOf(GetPassData()!);
        return TemplateHelper.GunPassDataConfig.Get(stage.id % stages + ((PassType)stage.passType == PassType.HardPass ? hardLine : 0));
    }

    /// <summary>The stage of the normal or hard line whose monsters are as strong as those of a stage.</summary>
    static PassItem MeasureOf(PassItem stage) =>
        (PassType)stage.passType switch
        {
            PassType.MainPass or PassType.HardPass => stage,
            PassType.Challenge when !PassMgr.IsLastChallenge(stage.id) => TemplateHelper.PassData.items.First(other => other.hpParam >= stage.hpParam),
            _ => General.mg.gSystemMgr.m_PassMgr.GetPassItem() ?? stage,
        };

    public GunsSecond_dataItem? GetGunSecondPassDataItem()
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        return TemplateHelper.GunSecondPassDataConfig.Get(weapons.GetWeaponLevel(weapons.GetCurMainWeapon()));
    }

    // ---- the camera ----

    /// <summary>Creates the scene's camera from a template.</summary>
    public void InitCamera(string path)
    {
        m_MainCamera = ResManager.Instance.LoadGameObject(path);
        m_MainCameraCmpt = m_MainCamera.GetBelow<Camera>(includeInactive: true);
        foreach (var camera in m_MainCamera.GetAll<Camera>(includeInactive: true))
            ScreenAdapter.AdaptCamera(camera);
        m_MainCamera.SetParent(General.gameRoot.Find(General.CAMERA_PATH + "/AnimNode"), keepWorldTransform: false);
    }

    public Node? GetCameraObj() => m_MainCamera;

    [Kept]
    public Camera? GetCameraCmpt() => m_MainCameraCmpt;
}
