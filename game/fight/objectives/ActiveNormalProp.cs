namespace Vornic;

/// <summary>Objective: switch a device on and survive while it works.</summary>
public sealed class ActiveNormalProp : HoldOutMode
{
    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.CollectProp;

    protected override void HeldOut()
    {
        BroadPlotTips(EndLine);
        EndTask();
    }
}
