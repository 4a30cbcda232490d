namespace Vornic;

/// <summary>
/// A ring before the hero that hurts monsters close to him with each of his shots. Whoever stands exactly where he does is behind it, and behind the muzzle too.
/// He would aim at that one for good, so it is hurt as well.
/// </summary>
public sealed class ExternBullet : BaseBullet
{
    /// <summary>The distance from the hero's middle within which the ring may miss his target.</summary>
    const float Behind = .3f;
    static readonly Vector3 AboveTheFeet = new(0, .8f, 0);

    /// <summary>The target that stands where the hero does, until the ring touches it.</summary>
    Monster? missed;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        InitImp();
        m_Damage = damage;
        var hero = General.mg.CurScene.GetMainPlayerComp()!;
        Node.SetParent(hero.RoleNode, keepWorldTransform: false);
        Node.LocalPosition = AboveTheFeet;
        var target = hero.m_Fight.GetLockEnemyTsf();
        missed = target != null && Vector3.Distance(target.Position, hero.Node.Position) < Behind ? target.Get<Monster>() : null;
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime < m_LiveTime || IsJustFired)
            return;
        if (missed is { m_InDeath: false })
            Hurt(missed);
        Recycle();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
            Hurt(monster);
    }

    void Hurt(Monster monster)
    {
        if (monster == missed)
            missed = null;
        monster.OnHit_Vec(GetDamage(monster), Node, false);
    }
}
