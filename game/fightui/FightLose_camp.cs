namespace Vornic;

/// <summary>The camp was overrun.</summary>
public sealed class FightLose_camp : FightEnd
{
    public FightLose_camp() => m_StartDelayTime = m_DtDelayTime;

    protected override void GoOn() => FightResultManager.instance.ShowCampResultPopup();
}
