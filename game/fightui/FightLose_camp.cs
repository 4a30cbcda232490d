namespace Vornic;

/// <summary>The result window of a lost defence of the camp.</summary>
public sealed class FightLose_camp : FightEnd
{
    public FightLose_camp() => m_StartDelayTime = m_DtDelayTime;

    protected override void GoOn() => FightResultManager.instance.ShowCampResultPopup();
}
