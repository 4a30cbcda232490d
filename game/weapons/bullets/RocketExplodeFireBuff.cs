namespace Vornic;

/// <summary>An explosion that sets monsters on fire.</summary>
public sealed class RocketExplodeFireBuff : RocketExplode
{
    /// <summary>How many seconds monsters burn, the damage of each tick as a fraction of the explosion's, and the number of ticks.</summary>
    public float FireBuffTime;
    public double FireBuffDamageParam;
    public int FireDamageTimes = 1;

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        if (FireBuffDamageParam > 0)
            monster.AddBuff(AiBuffType.FireBuff, FireBuffTime, FireBuffDamageParam * m_Damage, FireBuffTime / FireDamageTimes);
    }
}
