namespace Vornic;

/// <summary>
/// Lightning. It reaches the first thing in its way, jumps from a monster to others, and slows them all. Without damage it is only an effect.
/// </summary>
public class ElecBullet : BeamBullet
{
    public float SpeedBuffTime = 1,
        SpeedBuffVal = -.5f;

    /// <summary>The template of the jumping lightning.</summary>
    public Node LinkBullet = null!;

    protected override float Aim(Node firePoint)
    {
        if (Ray(GameConstVal.LasserMask, out float length) is not { } hit)
            return 0;
        if (m_Damage > 0)
            PlayAudio();
        if (MonsterOf(hit.Collider) is not { } monster)
            return length;
        if (m_Damage > ElecPopBullet.LeastDamage)
            OnHitted(monster);
        AddHittedEnemyEffect(monster);
        return length;
    }

    void OnHitted(Monster monster)
    {
        var chain = LinkBullet.Copy(BulletRootTransform).Get<ElecPopBullet>()!;
        chain.SetBulletId(m_BulletId);
        chain.IsScratch = IsScratch;
        Tune(chain);
        chain.Init(monster.Node, m_Damage);
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        monster.AddBuff(AiBuffType.MoveSpeed, SpeedBuffTime, SpeedBuffVal, 0);
    }

    protected virtual void Tune(ElecPopBullet chain) { }
}

/// <summary>The lightning of the hero's gun. <see cref="BaseBullet.Param1"/> is the number of monsters it jumps to.</summary>
public sealed class ElecNewBullet : ElecBullet
{
    protected override void Tune(ElecPopBullet chain)
    {
        if (Param1 <= 0)
            return;
        chain.SetLinkTimes((int)Param1);
        (chain.Param2, chain.Param3) = (Param2, Param3);
    }
}
