namespace Vornic;

/// <summary>A turret that is active for a limited time and then disappears. Its <see cref="DelayDestroy"/> sets the time.</summary>
public sealed class S_FireTurret : BaseTurret
{
    public const string Folder = "Prefabs/Support/";

    DelayDestroy Life => Get<DelayDestroy>()!;

    protected override void OnStart()
    {
        base.OnStart();
        Life.AddLiveTime(m_EndedTime);
        Life.Enabled = false;
    }

    public void StartBorn(float liveTime)
    {
        Life.SetLiveTime(m_EndedTime + liveTime);
        Life.Enabled = false;
        StartBorn();
    }

    protected override void TurretBorn()
    {
        base.TurretBorn();
        Life.Enabled = true;
        float seconds = Life.GetLiveTime() - m_EndedTime;
        Node.After(seconds, Clock.Game, TurretEnded);
        Events.AddFightUICountItem.Send($"{GameConstVal.WSFireTurret}{m_Ref}", GameConstVal.WSFireTurret, seconds);
    }
}
