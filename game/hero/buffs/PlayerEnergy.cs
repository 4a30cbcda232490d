namespace Vornic;

/// <summary>The hero's energy in stages where running makes him tired. It lasts for the whole fight.</summary>
public sealed class PlayerEnergy : BaseBuff
{
    const float MaxEnergy = 100,
        RecoveryPerSecond = 20,
        UsePerSecond = 14;
    const string Bar = "PlayerEnergyProp";

    public override void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3) =>
        base.Init(player, buffMgr, duration, buffId, MathF.Max(val, MaxEnergy), 0, 0);

    public override void Reload(float duration, float val, float val2, float val3) => Restart(duration);

    public override void Update(float dt)
    {
        m_Val = m_Player.Idle ? MathF.Min(m_Val + RecoveryPerSecond * dt, MaxEnergy) : MathF.Max(m_Val - UsePerSecond * dt, 0);
        Events.UpdatePlayerEnergy.Send(Bar, Bar, m_Val / MaxEnergy);
    }
}
