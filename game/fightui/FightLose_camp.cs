namespace Vornic;

/// <summary>The camp was overrun: nothing was found.</summary>
public sealed class FightLose_camp : FightEnd
{
    public FightLose_camp() => m_StartDelayTime = m_DtDelayTime;

    protected override IEnumerable<(ItemItem, int)> Finds() => [];

    protected override void GoOn() => FightResultManager.instance.ShowCampResultPopup();
}
