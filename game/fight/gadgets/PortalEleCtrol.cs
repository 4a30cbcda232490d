namespace Vornic;

/// <summary>A group of portals. Moves the hero from one to another that is open. A portal is closed while it is the only open one.</summary>
public sealed class PortalEleCtrol : Component
{
    /// <summary>How many seconds the hero stands still after a jump and can't be hurt.</summary>
    const float ArrivalSeconds = 1;

    List<PortalEle> pads = [];

    List<PortalEle> Pads(PortalState state) => pads.FindAll(pad => pad.GetProtalState() == state);

    protected override void OnCreate()
    {
        pads = Node.GetAll<PortalEle>();
        foreach (var pad in pads)
        {
            pad.Init(this);
            pad.Node.Active = false;
        }
        Gadget.WhenBuilt(Node, () => pads.ForEach(ActiveProtal));
    }

    public void StartPortal(PortalEle from)
    {
        var open = Pads(PortalState.Active);
        if (open.Count < 2)
        {
            GameLogger.LogError(" effor only portal");
            return;
        }
        open.Remove(from);
        var to = open[GameRandom.Range(0, open.Count)];
        open.Remove(to);
        from.SetProtalState(PortalState.CountDown);
        to.SetProtalState(PortalState.CountDown);
        StartPortalImp(from.Node.Position, to.Node.Position);
        if (open is [var alone])
            alone.SetProtalState(PortalState.Frozen);
    }

    static void StartPortalImp(Vector3 from, Vector3 to)
    {
        var scene = (FightScene)General.mg.CurScene;
        var hero = scene.m_MainPlayerComp;
        if (hero.m_Fight.HasCarrier())
            return;
        ResManager.Instance.LoadGameObject(EffectConfig.Chuansong_1).Position = from;
        ResManager.Instance.LoadGameObject(EffectConfig.Chuansong_1).Position = to;
        hero.LockMove(ArrivalSeconds);
        hero.m_PlayerData.Protect(ArrivalSeconds);
        hero.Node.Position = to;
        hero.m_PetMgr.FetchStranded();
        foreach (var point in scene.m_BornNodes)
            point.ResetOutMapState();
    }

    /// <summary>Opens a portal, and the one that was closed because no other was open.</summary>
    public void ActiveProtal(PortalEle pad)
    {
        if (Pads(PortalState.Frozen) is [var waiting])
            waiting.SetProtalState(PortalState.Active);
        pad.Node.Active = true;
        pad.SetProtalState(PortalState.Active);
    }
}
