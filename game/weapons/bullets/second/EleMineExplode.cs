namespace Vornic;

/// <summary>An electric explosion. It slows the monsters it hits, and lightning jumps from each of them to others.</summary>
public sealed class EleMineExplode : RocketExplode
{
    public float SpeedBuffTime = 1,
        SpeedBuffVal = -.5f;

    /// <summary>The template of the jumping lightning.</summary>
    public Node LinkBullet = null!;

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        monster.AddBuff(AiBuffType.MoveSpeed, SpeedBuffTime, SpeedBuffVal, 0);
        var chain = LinkBullet.Copy(BulletRootTransform).Get<ElecPopBullet>()!;
        chain.SetBulletId(m_BulletId);
        chain.Init(monster.Node, m_Damage);
    }
}
