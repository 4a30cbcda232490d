using Vornic.Weapon;

namespace Vornic;

/// <summary>The sniper rifle's bullet: hits everything along a line, also behind walls.</summary>
public class AwpBullet : BeamBullet
{
    protected override float Aim(Node firePoint) => m_Length;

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

/// <summary>The laser's beam: hits everything up to the next wall. That of a super gun also stuns.</summary>
public sealed class LaserBullet : AwpBullet
{
    protected override float Aim(Node firePoint)
    {
        var wall = Ray(1 << GameConstVal.StaticMapLayer, out float length);
        if (wall != null)
        {
            PlayAudio();
            OnHittedWall(wall.Value.Point, firePoint.Position.Z);
        }

        return length;
    }

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        if (m_HaseWpnSkillBuff)
            monster.AddBuff(AiBuffType.Dizzy, WeaponLaserGunSkillCfg.DizzTime, -1, 0);
    }
}
