namespace Vornic;

/// <summary>The sniper rifle's power shot. It kills a normal monster at once with a chance of <see cref="BaseBullet.Param1"/> percent.</summary>
public sealed class SuperAwpBullet : NormalBullet
{
    const double Overkill = 1.2;

    protected override double DamageTo(Monster monster)
    {
        if (!monster.m_IsNormalMonster || Param1 <= GameRandom.Range(0, 101))
            return GetDamage(monster);
        monster.AddZhanShaEffect();
        return monster.m_MaxHp * Overkill;
    }
}
