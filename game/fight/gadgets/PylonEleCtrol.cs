namespace Vornic;

/// <summary>
/// A row of pylons. One after the other charges and then puts up an electric wall to the next one. At each end the direction changes.
/// </summary>
public sealed class PylonEleCtrol : Component, ISpawner
{
    /// <summary>The length of the wall's template.</summary>
    public const float WallLength = 6.45f;
    const float m_StartPos = -.54f,
        m_StepDis = -.16f;

    readonly List<Node> m_StepEffect = [];
    List<PylonEle> m_PylonEles = [];
    Node m_CurWall = null!,
        m_ChargingEffect = null!,
        m_ChargFullEffect = null!;
    RepreatEffect m_ArrowEffect = null!;
    int m_Symbol = 1;

    IEnumerable<string> ISpawner.Spawned => [EffectConfig.Eletower_02_quan];

    protected override void OnCreate()
    {
        m_PylonEles = Node.GetAll<PylonEle>();
        if (m_PylonEles.Count < 2)
        {
            GameLogger.LogError($"'{Node}' needs two pylons or more.");
            return;
        }
        for (int i = 0; i < m_PylonEles.Count; i++)
        {
            m_PylonEles[i].Init(this, i);
            m_PylonEles[i].Node.Active = false;
        }
        Gadget.WhenBuilt(Node, Begin);
    }

    void Begin()
    {
        m_CurWall = Load(EffectConfig.PylonWallEffect);
        m_ChargingEffect = Load(EffectConfig.PylonChargingEffect);
        m_ChargFullEffect = Load(EffectConfig.PylonChargFullEffect);
        m_ArrowEffect = Load(EffectConfig.Eletower_02_zhiyin).Get<RepreatEffect>()!;
        for (int i = 0; i < PylonEle.m_TotalStep; i++)
            m_StepEffect.Add(Load(EffectConfig.Eletower_02_quan));
        m_PylonEles.ForEach(tower => tower.Node.Active = true);
        Charge(m_PylonEles[0]);

        static Node Load(string path)
        {
            var effect = ResManager.Instance.LoadGameObject(path, General.bulletLayer);
            effect.Active = false;
            return effect;
        }
    }

    /// <summary>The pylon to which a pylon's wall leads. Reverses the direction at the ends of the row.</summary>
    PylonEle Neighbour(PylonEle tower)
    {
        int index = tower.GetIndex();
        m_Symbol =
            index == m_PylonEles.Count - 1 ? -1
            : index == 0 ? 1
            : m_Symbol;
        return m_PylonEles[index + m_Symbol];
    }

    void Charge(PylonEle tower)
    {
        tower.SetPylonState(PylonState.CountDown);
        m_ArrowEffect.SetLength(PlaceBetween(m_ArrowEffect.Node, tower));
    }

    public void ActiveWall(PylonEle tower)
    {
        tower.SetPylonActive();
        m_CurWall.Active = true;
        m_CurWall.LocalScale = new(PlaceBetween(m_CurWall, tower) / WallLength, 1, 1);
    }

    public void DestroyWall(PylonEle tower)
    {
        m_CurWall.Active = false;
        tower.SetPylonState(PylonState.Frozen);
        Charge(Neighbour(tower));
    }

    /// <summary>Moves the effects that all pylons share to the one whose state has changed.</summary>
    public void ShowState(PylonEle tower)
    {
        bool full = tower.m_PylonState == PylonState.Active;
        m_ChargingEffect.Position = m_ChargFullEffect.Position = tower.Node.Position;
        m_ChargingEffect.Active = m_ArrowEffect.Node.Active = tower.m_PylonState == PylonState.CountDown;
        m_ChargFullEffect.Active = full;
        ShowRings(tower, full ? PylonEle.m_TotalStep : 0);
    }

    /// <summary>Places a node between a pylon and its neighbour, with the x axis along the way. Returns the distance.</summary>
    float PlaceBetween(Node node, PylonEle tower)
    {
        var way = Neighbour(tower).Node.Position - tower.Node.Position;
        node.Position = tower.Node.Position + way / 2;
        node.LocalAngles = new(0, 0, EZMath.SignedAngleBetween(way, Vector3.UnitY) + 90);
        return way.Length();
    }

    public void ShowRings(PylonEle tower, int count)
    {
        for (int i = 0; i < m_StepEffect.Count; i++)
        {
            m_StepEffect[i].Position = tower.Node.Position with { Z = m_StartPos + m_StepDis * i };
            m_StepEffect[i].Active = i < count;
        }
    }
}
