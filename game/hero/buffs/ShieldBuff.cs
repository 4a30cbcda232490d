/*
 * Init creates the shield's effect, and adding the buff again through Reload only restarts its
 * time.
 */
namespace Vornic;

/// <summary>A shield that absorbs the next hit.</summary>
public sealed class ShieldBuff : BaseBuff
{
    public override void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3)
    {
        base.Init(player, buffMgr, duration, buffId, 0, 0, 0);
        CreateParticle(EffectConfig.ShieldBuffEffect);
    }

    /// <summary>
    /// The values are dropped, as in Init, so repeated shields don't add up.
    /// </summary>
    public override void Reload(float duration, float val, float val2, float val3) => Restart(duration);
}
