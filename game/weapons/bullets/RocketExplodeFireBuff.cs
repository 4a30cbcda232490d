namespace Vornic;

/// <summary>A blast that sets fire to whom it hits.</summary>
public sealed class RocketExplodeFireBuff : RocketExplode
{
    /// <summary>Seconds, the part of its damage that each burn takes, and how often it burns in that time.</summary>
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
