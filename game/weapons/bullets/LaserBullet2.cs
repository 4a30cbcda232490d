namespace Vornic;

/// <summary>A beam that ends at the first monster or wall and strikes as soon as it is there.</summary>
public class LaserBullet2 : BeamBullet
{
    protected override float Aim(Node firePoint)
    {
        if (Ray(firePoint, GameConstVal.LasserMask, out float length) is not { } hit)
            return ReachOfAMiss;
        if (MonsterOf(hit.Collider) is { } monster)
            OnHitted(monster);
        else
        {
            PlayAudio();
            AddHittedWallEffect(hit.Point, firePoint.Position.Z);
        }
        return length;
    }

    protected virtual float ReachOfAMiss => m_Length;

    protected virtual void OnHitted(Monster monster)
    {
        PlayAudio();
        AddHittedEffect(monster, true, false);
        monster.OnHit_Vec(GetDamage(monster), Node, false);
    }
}

/// <summary>The heavy laser. With <see cref="BaseBullet.Param1"/> it blows up where it ends.</summary>
public sealed class LaserBulletX : LaserBullet2
{
    protected override void OnHitted(Monster monster)
    {
        if (Param1 > 0)
            RocketExplode.SetOff(Templates.Find(BulletConfig.LasserXExplode)!, monster.Node.Position, m_BulletId, m_Damage);
        else
            base.OnHitted(monster);
    }
}
