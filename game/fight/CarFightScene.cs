namespace Vornic;

/// <summary>A vehicle stage: the camera stands still while the scenery moves past. There are no spawn points around the hero.</summary>
public sealed class CarFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    public const string Car = "Car_002";

    /// <summary>The parent node of the moving scenery.</summary>
    public const string Scenery = "SpecialRootNode";

    /// <summary>The scenery's speed during the drive, as a fraction of its usual speed.</summary>
    public const float SceneryPace = .85f;
    const float SlowDelay = .1f;

    public override bool IsNormalHandlePass() => false;

    public override void Init()
    {
        base.Init();
        m_PropMgr.DisableDropCampNpc();
        UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel)?.m_gameShop.Active = false;
        SystemMgr.Current.m_PassMgr.EnterCarPass();
        After(SlowDelay, SlowScenery);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        Decals.MoveAll(new(0, -BaseProp.StreetSpeed * dt * TimeScale, 0));
    }

    static void SlowScenery()
    {
        foreach (var piece in Scenes.Find(Scenery)?.GetAll<LoopRoll>() ?? [])
            piece.SetSpeedScale(SceneryPace);
    }

    protected override void InitPlayerData()
    {
        m_MainPlayerComp.InitCarPlayerInfo(CarrieMgr.PathOf(Car));
        m_MainPlayer.GetAbove<BaseCarrie>()!.SelectCarModeEffect();
    }

    protected override void CacheDeathEffects(EffectCacheMgr effects)
    {
        effects.CacheEffect(EffectConfig.DeadEffect, 5, -1);
        effects.CacheEffect(EffectConfig.DeadEffect1, 20, -1);
    }

    protected override void GeneratePassResDropMgr() => m_PassResDropMgr.InitCar(m_PassData);

    protected override void InitWaves() => m_WaveMgr.InitCarPassInfo();

    protected override void CreateFightCamera()
    {
        General.autoCameraHelper.Node.Position = Vector3.Zero;
        General.autoCameraHelper.Enabled = false;
        General.camerMoveToBossHelper.Reset();
        InitCamera("Prefabs/MapData/Camera/CarCamera2");
        General.gameLight.ShadowAreaWidth = 50;
    }
}
