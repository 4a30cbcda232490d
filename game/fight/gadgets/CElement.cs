namespace Vornic;

/// <summary>A gadget that a pad can switch on and off.</summary>
public interface ICtrlElementNode
{
    void SetEleOpen();
    void SetEleClose();
    void SyncStartEleState(CElement.EleState eleState);
}

/// <summary>Sits above a trap or a turret and keeps whether it is switched on.</summary>
public sealed class CElement : Component
{
    public enum EleState
    {
        None,
        Open,
        Close,
    }

    public EleState m_CurEleState = EleState.Open;
    ICtrlElementNode? CtrlElementNode;

    protected override void OnCreate()
    {
        CtrlElementNode = Node.GetBelow<ICtrlElementNode>();
        CtrlElementNode?.SyncStartEleState(m_CurEleState);
    }

    [Kept]
    public EleState GeEletState() => m_CurEleState;

    public void RevertEleState()
    {
        if (CtrlElementNode == null)
            GameLogger.LogError(" no CtrlElement");
        else if (m_CurEleState != EleState.None)
            SetEleState(m_CurEleState == EleState.Open ? EleState.Close : EleState.Open);
    }

    public void SetEleState(EleState state)
    {
        if (state == m_CurEleState)
            return;
        m_CurEleState = state;
        if (state == EleState.Open)
            CtrlElementNode?.SetEleOpen();
        else
            CtrlElementNode?.SetEleClose();
    }
}
