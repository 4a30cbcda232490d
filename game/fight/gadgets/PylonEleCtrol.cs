namespace Vornic;

/// <summary>A row of pylons. One charges, then a wall joins it to the next, which charges after it; at each end the charge turns back.</summary>
public sealed class PylonEleCtrol : Component
{
    /// <summary>Of the wall's template.</summary>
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

    /// <summary>The one that a tower's wall goes to. Asked at an end of the row, it turns the direction.</summary>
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
        m_ArrowEffect.SetLength(Span(m_ArrowEffect.Node, tower));
    }

    public void ActiveWall(PylonEle tower)
    {
        tower.SetPylonActive();
        m_CurWall.Active = true;
        m_CurWall.LocalScale = new(Span(m_CurWall, tower) / WallLength, 1, 1);
    }

    public void DestroyWall(PylonEle tower)
    {
        m_CurWall.Active = false;
        tower.SetPylonState(PylonState.Frozen);
        Charge(Neighbour(tower));
    }

    /// <summary>The towers share their glows, rings and arrow: those go to the one whose state has changed.</summary>
    public void ShowState(PylonEle tower)
    {
        bool full = tower.m_PylonState == PylonState.Active;
        m_ChargingEffect.Position = m_ChargFullEffect.Position = tower.Node.Position;
        m_ChargingEffect.Active = m_ArrowEffect.Node.Active = tower.m_PylonState == PylonState.CountDown;
        m_ChargFullEffect.Active = full;
        ShowRings(tower, full ? PylonEle.m_TotalStep : 0);
    }

    /// <summary>Lays a node's x axis from a tower to its neighbour, and returns how far that is.</summary>
    float Span(Node node, PylonEle tower)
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
