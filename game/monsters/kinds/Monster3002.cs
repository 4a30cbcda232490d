/*
 * Keeps one held boulder in m_StoneBullet: Init or the entrance callback creates it,
 * ThrowStoneBullet launches it, EndSecondAct replaces it and RecycleSelf destroys it.
 */
namespace Vornic;

/// <summary>A boss that slams the ground. He always has a boulder in his hand, ready to be thrown.</summary>
public sealed class Monster3002 : Monster
{
    public Node StoneBullet = null!,
        m_BulletPoint = null!;
    Node? m_StoneBullet;

    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        base.Init(player, wave, item);
        if (Node.Get<AIBossShow3001>() is { } entrance)
            entrance.SetShowCall(InstanceStoneBullet);
        else
            InstanceStoneBullet();
    }

    /// <summary>
    /// Does nothing while a boulder is held, so a second act that ends without a throw adds no
    /// second one.
    /// </summary>
    public void InstanceStoneBullet() => m_StoneBullet ??= StoneBullet.Copy(m_BulletPoint);

    public void ThrowStoneBullet(Vector3 lockPos)
    {
        m_StoneBullet?.Get<StoneBullet>()!.Run(lockPos);
        // Let go once thrown, so that RecycleSelf can't destroy a boulder in flight.
        m_StoneBullet = null;
    }

    public void AddAppearWarningEffect() => BossWarning.Show();

    public override void EndSecondAct()
    {
        InstanceStoneBullet();
        base.EndSecondAct();
    }

    public override void RecycleSelf()
    {
        m_StoneBullet?.Destroy();
        m_StoneBullet = null;
        base.RecycleSelf();
    }
}
