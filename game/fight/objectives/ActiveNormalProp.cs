namespace Vornic;

/// <summary>Switch something on and stay alive while it works.</summary>
public sealed class ActiveNormalProp : HoldOutMode
{
    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.CollectProp;

    protected override void HeldOut()
    {
        BroadPlotTips(EndLine);
        EndTask();
    }
}
