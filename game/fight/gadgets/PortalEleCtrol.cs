namespace Vornic;

/// <summary>Carries the hero from one of the pads below it to another open one. It never leaves a single one open.</summary>
public sealed class PortalEleCtrol : Component
{
    /// <summary>So long after a jump he stands still, and nothing hurts him.</summary>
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

    /// <summary>Opens a pad, and with it the one that has waited for a partner.</summary>
    public void ActiveProtal(PortalEle pad)
    {
        if (Pads(PortalState.Frozen) is [var waiting])
            waiting.SetProtalState(PortalState.Active);
        pad.Node.Active = true;
        pad.SetProtalState(PortalState.Active);
    }
}
