namespace Vornic;

/// <summary>
/// One stage from its start to its result. This class holds what all kinds of stages share, and the rules of the main line. Subclasses change what
/// differs in the other kinds.
/// </summary>
[AsksForTips(4867)]
public partial class FightScene(PassItem passData, int passMode) : BaseScene
{
    const float MusicAfter = .5f;
    const int HeroFocus = 355,
        DeathEffects = 20;

    /// <summary>Above 0 if a stage is played again at a higher difficulty.</summary>
    protected readonly int m_PassMode = passMode;
    protected readonly PassItem m_PassData = passData;
    readonly TimerMgr m_TimerMgr = new();
    Node m_MapGo = null!;
    Vector2[] portals = [];
    Node? m_BornNode;

    public Node m_MainPlayer = null!;
    public Player m_MainPlayerComp = null!;

    /// <summary>The spawn points that surround the hero and move with him. Empty in a vehicle stage.</summary>
    public BornNode[] m_BornNodes = [];

    /// <summary>The map's fixed places for drops.</summary>
    public Node m_MapBornNode = null!;
    public PlayerMgr m_PlayerMgr = null!;
    public WaveMgr m_WaveMgr = null!;
    public PropMgr m_PropMgr = null!;
    public PassResDropMgr m_PassResDropMgr = null!;
    public TaskModeMgr m_TaskModeMgr = null!;
    public CrystalCtrl? m_CrystalCtrl;

    /// <summary>True once the fight is won or lost.</summary>
    public bool Ended { get; private set; }

    /// <summary>True once the fight's award has been granted.</summary>
    public bool Paid;

    /// <summary>The frame in which a monster was last killed.</summary>
    public long LastKillFrame = -1;

    /// <summary>Seconds of game time since the fight began.</summary>
    public float m_CurTime;

    /// <summary>The corners of the playable area.</summary>
    public Vector2 m_MinBorder,
        m_MaxBorder;

    /// <summary>The offers of the shop in the fight, and what was bought there.</summary>
    public readonly List<ShopGamingInfo> m_ShopGamingInfos = [],
        m_SkillShopUseInfos = [];

    public override PassItem GetPassData() => m_PassData;

    public override PassType GetSceneType() => (PassType)m_PassData.passType;

    public override TimerMgr GetTimerMgr() => m_TimerMgr;

    public override Node GetMainPlayer() => m_MainPlayer;

    public override Player GetMainPlayerComp() => m_MainPlayerComp;

    public override PropMgr GetPropMgr() => m_PropMgr;

    public override WaveMgr GetWaveMgr() => m_WaveMgr;

    public override PlayerMgr GetPlayerMgr() => m_PlayerMgr;

    public override bool IsNormalHandlePass() => true;

    public PassResDropMgr GetPassResDropMgr() => m_PassResDropMgr;

    public TaskModeMgr GetTaskMgr() => m_TaskModeMgr;

    [Kept]
    public BornNode[] GetBornNodes() => m_BornNodes;

    public List<ShopGamingInfo> GetShopGamingInfo() => m_ShopGamingInfos;

    [Kept]
    public float GetCurTime() => m_CurTime;

    int m_CrystalGuid = GameConstVal.CrystalStartGuid;

    /// <summary>Returns a new number for a generator and its health bar.</summary>
    public int NextCrystalGuid() => ++m_CrystalGuid;

    public void SetCrytalCtrl(CrystalCtrl ctrl) => m_CrystalCtrl = ctrl;

    public CrystalCtrl? GetCrytalCtrl() => m_CrystalCtrl;

    // ---- setup ----

    public override void Init()
    {
        base.Init();
        SystemMgr.Current.m_PassMgr.PayAward(); // an earlier award may not have been paid yet, and only one can be saved
        UIManager.Instance.Show(Wndid.FightPanel);
        UIManager.Instance.Show(Wndid.RewardEffectUi);
        CreateColliderMap();
        CreateMapBorder();
        m_PlayerMgr = new();
        m_WaveMgr = new();
        CreateMainPlayer();
        CreateFightCamera();
        m_PropMgr = new(m_PassMode);
        m_WaveMgr.Init(this, m_PassMode);
        m_TaskModeMgr = new();
        m_TaskModeMgr.Init(m_MapGo, m_MainPlayer);
        m_PassResDropMgr = new();
        GeneratePassResDropMgr();
        m_TaskModeMgr.BeginTask();
        if (m_PassData.enableVIT != 0)
            Events.AddFightUICountItem.Send("PlayerEnergyProp", "PlayerEnergyProp", 10);
        After(MusicAfter, PlayBgm);
        InitWaves();
        CacheDeathEffects(General.mg.gGameCtrl.EffectCache);
    }

    protected virtual void CacheDeathEffects(EffectCacheMgr effects) => effects.CacheEffect(EffectConfig.DeadEffect, DeathEffects, -1);

    void CreateColliderMap()
    {
        m_MapGo = ResManager.Instance.LoadGameObject(m_PassData.collider);
        m_MapGo.SetParent(General.gameRoot);
        m_MapBornNode = ResManager.Instance.LoadGameObject($"Prefabs/MapData/{m_PassData.scene}_BornNode");
        m_MapBornNode.SetParent(m_MapGo);
        portals = [.. m_MapGo.GetAll<PortalEle>(includeInactive: true).Select(pad => pad.Node.Position.AsVector2())];
    }

    void CreateMapBorder()
    {
        var border = ResManager.Instance.LoadGameObject($"Prefabs/MapData/MapBorder/{m_PassData.scene}_border");
        border.SetParent(General.bulletLayer);
        Vector2 center = new(border.Position.X, border.Position.Y),
            half = new Vector2(border.LocalScale.X, border.LocalScale.Y) / 2;
        (m_MinBorder, m_MaxBorder) = (center - half, center + half);
        NavGrid.Scan(m_MinBorder, m_MaxBorder);
    }

    /// <summary>The maps with rain, named as in the column "scene" of Pass.csv.</summary>
    public static readonly string[] RainyScenes = ["city_02", "lianyouchang_04"];

    void CreateMainPlayer()
    {
        m_MainPlayer = m_PlayerMgr.CreatePlayer();
        if (RainyScenes.Contains(m_PassData.scene))
            ResManager.Instance.LoadGameObject(EffectConfig.Xiayu_01, m_MainPlayer);
        m_MainPlayerComp = m_MainPlayer.Get<Player>()!;
        m_MainPlayerComp.Init();
        m_MainPlayer.Position = GetPlayerBornPos(); // set this first, because a vehicle is placed where the hero stands
        InitPlayerData();
    }

    protected virtual void InitPlayerData() => m_MainPlayerComp.InitNormalPlayerInfo();

    protected virtual void GeneratePassResDropMgr() => m_PassResDropMgr.InitNormal(m_PassData);

    protected virtual void InitWaves() => m_WaveMgr.InitNormalPassInfo();

    protected virtual void CreateFightCamera()
    {
        General.camerMoveToBossHelper.Reset();
        InitCamera("Prefabs/MapData/Camera/MainCamera");
        General.autoCameraHelper.Snap();
        General.gameLight.ShadowAreaWidth = 35;
        InitBornNodeInfo();
        DarkenView();
    }

    /// <summary>In a dark stage, shows only the surroundings of the hero.</summary>
    void DarkenView()
    {
        if (GetCameraObj()?.GetBelow<DarkEffect>(includeInactive: true) is not { } dark)
            return;
        dark.Enabled = m_PassData.limitView != 0;
        if (dark.Enabled)
            Events.FocusGameObject.Send(m_MainPlayer, true, HeroFocus);
    }

    void InitBornNodeInfo()
    {
        m_BornNode = ResManager.Instance.LoadGameObject("Prefabs/MapData/BornNode");
        m_BornNode.Get<LockRotation>()?.SetLockTsf(m_MainPlayer);
        m_BornNode.SetParent(General.roleLayer, keepWorldTransform: false);
        m_BornNodes = [.. m_BornNode.GetAll<BornNode>()];
    }

    void PlayBgm()
    {
        if (TemplateHelper.SceneDate.Get(m_PassData.sceneID) is { } row)
            AudioManager.Instance.PlayBgMusic(row.bgmName, row.bgmVolumn);
    }

    /// <summary>In some stages, the boy comes by with a tip after this many seconds. If no spawn point is free then, he tries again later.</summary>
    protected void AddTipNpc(float checkTime = 40)
    {
        const float retry = 2;
        if (BoysTipIn(m_PassData) is > 0 and var tip)
            After(checkTime, () => Come(tip));

        void Come(int tip)
        {
            if (FirstFreeBornNode() is not { } point)
            {
                AddTipNpc(retry);
                return;
            }
            var boy = FightNormalNpcPlayer.Create(FightNpcPlayer.FightDropNPC.Npc_boy, point.Node.Position);
            boy.SetFoolAppearActPlotId(tip);
            boy.SetBehavior(FightNpcPlayer.NpcBehaviorType.FoolAppear);
        }
    }

    /// <summary>The tip with which the boy comes by in a stage, or 0 if he doesn't come.</summary>
    public static int BoysTipIn(PassItem stage) =>
        Config.Ints(ConfigKey.NPC_BOY_APPEAR_WORD).ElementAtOrDefault(Array.IndexOf(Config.Ints(ConfigKey.NPC_BOY_APPEAR_PASS), stage.id));

    /// <summary>Shows a hint if the hero's gun is too weak for his level. It asks for an upgrade, so a gun that has all of them gets none.</summary>
    protected void CheckPower()
    {
        const int weakGun = 4867;
        var (guns, hero) = (SystemMgr.Current.m_WeaponMgr, SystemMgr.Current.m_AttrMgr);
        string carried = guns.GetCurMainWeapon();
        bool weak = Config.Float(ConfigKey.FIGHT_POWER_TIPS) + guns.GetWeaponLevel(carried) * .5f < hero.GetLevel();
        if (weak && guns.CanLevelUp(carried) == 0)
            Events.ShowFightPlotByID.Send(weakGun);
    }

    // ---- update and pause ----

    public override void Update(float dt)
    {
        dt *= TimeScale;
        m_CurTime += dt;
        m_WaveMgr.Update(dt);
        m_TimerMgr.Update(dt);
    }

    // The animations and effects that the pause has stopped, with their speeds.
    readonly List<(Animator Animator, float Speed)> pausedAnimators = [];
    readonly List<(Particles Particles, float Speed)> pausedEffects = [];

    protected override void OnPause(bool paused)
    {
        m_MainPlayerComp.m_PlayerData.OnPause();
        if (paused)
        {
            m_MainPlayerComp.m_PlayerData.PausePrtect();
            var freed = General.bulletLayer.GetAll<FightNpcPlayer>().SelectMany(static survivor => survivor.Node.GetAll<Animator>());
            foreach (var animator in General.roleLayer.GetAll<Animator>().Concat(freed))
            {
                if (animator.Node.GetAbove<Monster>() is { m_InDeath: true })
                    continue; // he would stop in the air, in the middle of his fall
                pausedAnimators.Add((animator, animator.Speed));
                animator.Speed = 0;
            }
            foreach (var effect in m_MainPlayer.GetAll<Particles>())
            {
                pausedEffects.Add((effect, effect.Speed));
                effect.Speed = 0;
            }
            AudioManager.Instance.Pause();
            return;
        }
        foreach (var (animator, speed) in pausedAnimators)
            if (animator.Speed == 0)
                animator.Speed = speed;
        foreach (var (effect, speed) in pausedEffects)
            effect.Speed = speed;
        pausedAnimators.Clear();
        pausedEffects.Clear();
        AudioManager.Instance.UnPause();
    }
}
