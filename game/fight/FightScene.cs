namespace Vornic;

/// <summary>One stage from its building to its result. What the kinds of stage share stands here.</summary>
public abstract class FightScene(PassItem passData, int passMode) : BaseScene
{
    protected readonly int m_PassMode = passMode;
    readonly TimerMgr m_TimerMgr = new();

    public Node m_MainPlayer = null!;
    public Player m_MainPlayerComp = null!;
    /// <summary>Spawn points that travel with the hero; none in the vehicle stage.</summary>
    public BornNode[] m_BornNodes = [];
    /// <summary>The map's own places for drops.</summary>
    public Node m_MapBornNode = null!;
    public PlayerMgr m_PlayerMgr = null!;
    public WaveMgr m_WaveMgr = null!;
    public PropMgr m_PropMgr = null!;
    public PassResDropMgr m_PassResDropMgr = null!;
    public TaskModeMgr m_TaskModeMgr = null!;
    public CrystalCtrl? m_CrystalCtrl;
    /// <summary>Seconds of game time since the fight began.</summary>
    public float m_CurTime;
    /// <summary>The playable rectangle.</summary>
    public Vector2 m_MinBorder, m_MaxBorder;
    /// <summary>The offers of the shop in the fight, and what was bought.</summary>
    public readonly List<ShopGamingInfo> m_ShopGamingInfos = [], m_SkillShopUseInfos = [];

    public override PassItem GetPassData() => passData;
    public override PassType GetSceneType() => (PassType)passData.passType;
    public override TimerMgr GetTimerMgr() => m_TimerMgr;
    public override Node GetMainPlayer() => m_MainPlayer;
    public override Player GetMainPlayerComp() => m_MainPlayerComp;
    public override PropMgr GetPropMgr() => m_PropMgr;
    public override WaveMgr GetWaveMgr() => m_WaveMgr;
    public override PlayerMgr GetPlayerMgr() => m_PlayerMgr;
    public override bool IsNormalHandlePass() => true;
    public PassResDropMgr GetPassResDropMgr() => m_PassResDropMgr;
    public TaskModeMgr GetTaskMgr() => m_TaskModeMgr;
    public BornNode[] GetBornNodes() => m_BornNodes;
    public List<ShopGamingInfo> GetShopGamingInfo() => m_ShopGamingInfos;
    public float GetCurTime() => m_CurTime;
    public void SetCrytalCtrl(CrystalCtrl ctrl) => m_CrystalCtrl = ctrl;
    public CrystalCtrl? GetCrytalCtrl() => m_CrystalCtrl;
    public Vector3 GetPlayerBornPos() => default;
    public void AddSkillShopRescueInfo(double cost) { }

    public override void Update(float dt) => m_TimerMgr.Update(TimeScale * dt);
}
