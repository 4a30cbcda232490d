namespace Vornic;

/// <summary>The sniper's shot: a line through all that stands on it, and through walls.</summary>
public class AwpBullet : BeamBullet
{
    protected override float Aim(Node firePoint)
    {
        Cover(firePoint, m_Length);
        return m_Length;
    }

    /// <summary>The collider reaches back to the bearer.</summary>
    protected void Cover(Node firePoint, float length)
    {
        float arm = Arm(firePoint) / length * m_BaseLength;
        if (m_Collider2D is not BoxCollider box)
            return;
        box.Size = box.Size with { X = m_BaseLength + arm };
        box.Offset = new((m_BaseLength - arm) / 2, 0);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!m_IsInDelayDestroy && MonsterOf(other) is { } monster)
            Hurt(monster);
    }

    protected virtual void Hurt(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        AddHittedEffect(monster, true, false);
    }
}

/// <summary>The laser: hurts all up to the next wall. That of a super gun stuns.</summary>
public sealed class LaserBullet : AwpBullet
{
    protected override float Aim(Node firePoint)
    {
        var wall = Ray(firePoint, 1 << GameConstVal.StaticMapLayer, out float length);
        if (wall != null)
        {
            PlayAudio();
            AddHittedWallEffect(wall.Value.Point, firePoint.Position.Z);
        }
        Cover(firePoint, length);
        return length;
    }

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        if (m_HaseWpnSkillBuff)
            monster.AddBuff(AiBuffType.Dizzy, WeaponLaserGunSkillCfg.DizzTime, -1, 0);
    }
}
