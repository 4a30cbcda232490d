using Vornic.Weapon;

namespace Vornic;

/// <summary>Increases the rate of fire with each hit of a tornado, up to a limit.</summary>
public sealed class FireSpeedTornadoBuff : StackingBuff
{
    public override void Reload(float duration, float val, float val2, float val3)
    {
        base.Reload(duration, val, val2, val3);
        m_Val = MathF.Min(m_Val, WeaponTornadoGunSkillCfg.InMaxCreaseFireSpeed);
    }
}
