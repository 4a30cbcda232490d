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

/// <summary>Current: leaps from the one that it strikes to <see cref="BaseBullet.Param1"/> others, and slows them all. Without damage it is only seen.</summary>
public sealed class ElecNewBullet : LaserBullet2
{
    public float SpeedBuffTime = 1,
        SpeedBuffVal = -.5f;

    /// <summary>The chain.</summary>
    public Node LinkBullet = null!;

    protected override float ReachOfAMiss => 0;

    protected override void OnHitted(Monster monster)
    {
        if (m_Damage <= ElecPopBullet.LeastDamage)
            return;
        var chain = LinkBullet.Copy(General.bulletLayer).Get<ElecPopBullet>()!;
        chain.SetBulletId(m_BulletId);
        if (Param1 > 0)
            chain.SetLinkTimes((int)Param1);
        (chain.Param2, chain.Param3) = (Param2, Param3);
        chain.Init(monster.Node, m_Damage);
        base.OnHitted(monster);
        monster.AddBuff(AiBuffType.MoveSpeed, SpeedBuffTime, SpeedBuffVal, 0);
    }
}
