namespace Vornic;

/// <summary>A blast of current: it slows whom it hits, and leaps on from each of them.</summary>
public sealed class EleMineExplode : RocketExplode
{
    public float SpeedBuffTime = 1,
        SpeedBuffVal = -.5f;

    /// <summary>The chain.</summary>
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
