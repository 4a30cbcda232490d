namespace Vornic;

/// <summary>Poison or fire that a mine leaves on the ground. It hurts monsters that enter it. Its parent node is destroyed with it.</summary>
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

/// <summary>Poison on the ground. <see cref="RoleContinueBulletCtrl"/> makes it hurt monsters that stay inside again and again.</summary>
public sealed class MushRoomVenomBullet : MineField
{
    EffectNode? m_EffectNode;

    public override void SetDamage(double damage)
    {
        base.SetDamage(damage);
        m_EffectNode = General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.Mushroom_dimian);
        m_EffectNode.Node.SetParent(Node.Parent, keepWorldTransform: false);
        m_EffectNode.Node.LocalPosition = default;
        m_EffectNode.SetCurTime(float.MinValue); // show the effect until it is stopped
    }

    public override void DestroyBullet()
    {
        if (m_EffectNode.IsAlive())
            m_EffectNode.Stop();
        base.DestroyBullet();
    }
}

public sealed class CharmRoomFireBullet : MineField
{
    const float FireScale = 1.5f;

    public override void SetDamage(double damage)
    {
        base.SetDamage(damage);
        ResManager.Instance.LoadGameObject(EffectConfig.JiGuan_huoyan_1, Node.Parent!).LocalScale = new(FireScale);
    }
}
