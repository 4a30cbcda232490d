namespace Vornic;

/// <summary>A monster with a shield. While the shield is up it goes on chasing the hero, but more slowly.</summary>
public sealed class Monster2002 : Monster
{
    public override bool TriggerFirstAct()
    {
        if (!TriggerAct())
            return false;
        m_BeatBackAct!.Enabled = false;
        m_PursureAct!.Enabled = true;
        m_PursureAct.SetHittedSpeedScaleEnable();
        return true;
    }

    public override void EndFirstAct() => EndAct();
}
