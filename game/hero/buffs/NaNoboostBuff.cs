namespace Vornic;

/// <summary>Nothing hurts, and all is faster and stronger: values for moving, firing and damage.</summary>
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
