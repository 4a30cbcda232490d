namespace Vornic;

/// <summary>What a mine leaves on the ground for a while: hurts whoever gets into it. The node above it goes with it.</summary>
public abstract class MineField : BaseBullet
{
    public virtual void SetDamage(double damage) => m_Damage = damage;

    public virtual void DestroyBullet() => Node.Parent!.Destroy();

    protected override void OnUpdate()
    {
        if ((m_CurTime += BaseScene.GetDtTime()) >= m_LiveTime)
            DestroyBullet();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is not { } monster)
            return;
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        if (GetHittedEnemyEffect() is { } effect)
            effect.Position = monster.m_BodyNode.Position;
    }
}

/// <summary>Poison. A <see cref="RoleContinueBulletCtrl"/> makes it bite again and again.</summary>
public sealed class MushRoomVenomBullet : MineField
{
    EffectNode? m_EffectNode;

    public override void SetDamage(double damage)
    {
        base.SetDamage(damage);
        m_EffectNode = General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.Mushroom_dimian);
        m_EffectNode.Node.SetParent(Node.Parent, keepPlace: false);
        m_EffectNode.Node.LocalPosition = default;
        m_EffectNode.SetCurTime(float.MinValue); // until it is stopped
    }

    public override void DestroyBullet()
    {
        if (m_EffectNode.IsAlive())
            m_EffectNode.Stop();
        base.DestroyBullet();
    }
}

/// <summary>Fire.</summary>
public sealed class CharmRoomFireBullet : MineField
{
    const float FireScale = 1.5f;

    public override void SetDamage(double damage)
    {
        base.SetDamage(damage);
        ResManager.Instance.LoadGameObject(EffectConfig.JiGuan_huoyan_1, Node.Parent!).LocalScale = new(FireScale);
    }
}
