namespace Vornic;

/// <summary>Makes the hero invulnerable, and increases his speed, his rate of fire and his damage by the three values.</summary>
public sealed class NaNoboostBuff : BaseBuff
{
    public override void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3)
    {
        base.Init(player, buffMgr, duration, buffId, val, val2, val3);
        CreateParticle(EffectConfig.NanoboosuffEffect);
    }

    public override void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        SetVal(val, val2, val3);
    }
}
