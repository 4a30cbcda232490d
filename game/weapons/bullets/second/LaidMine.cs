namespace Vornic;

/// <summary>
/// A mine on the ground. When a monster that doesn't fly steps on it, or in some kinds when its time is over, it sets off the explosion beside it.
/// </summary>
public abstract class LaidMine : BaseBullet
{
    /// <summary>The factor on the damage of what the mine leaves on the ground.</summary>
    const double FieldDamageFactor = .3f;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        Node.Parent!.SetParent(BulletRootTransform, keepWorldTransform: false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        Node.Angles = default;
        InitBulletEffect(Node);
    }

    protected override void OnUpdate()
    {
        if (m_IsInDelayDestroy)
            return;
        float dt = BaseScene.GetDtTime();
        if ((m_CurTime += dt) >= m_LiveTime)
            OnTimeOver();
        else if (m_Speed != 0)
            Node.Move(new(m_Speed * dt, 0, 0));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!m_IsInDelayDestroy && other.Layer != GameConstVal.FlyMonsterLayer && MonsterOf(other) is { } monster)
            OnWalker(monster);
    }

    protected virtual void OnTimeOver() => Node.Parent!.Destroy();

    protected virtual void OnWalker(Monster monster) => OnHitted();

    protected virtual void OnHitted()
    {
        m_IsInDelayDestroy = true;
        Node.Parent!.Find(GameConstVal.ExplodeCollision)!.Get<RocketExplode>()!.GoOff(this);
    }

    protected void AddExtraBullet(Node? template)
    {
        if (template == null)
            return;
        var root = template.Copy(BulletRootTransform);
        root.Position = Node.Position;
        var field = root.GetBelow<MineField>()!;
        field.SetBulletId(m_BulletId);
        field.SetDamage(m_Damage * FieldDamageFactor);
    }
}

/// <summary>A mine that explodes when a monster steps on it. It can leave poison on the ground.</summary>
public sealed class MineBullet : LaidMine
{
    public Node? ExtraBullet;

    protected override void OnHitted()
    {
        base.OnHitted();
        AddExtraBullet(ExtraBullet);
    }
}

/// <summary>An electric mine. Its explosion is an <see cref="EleMineExplode"/>.</summary>
public sealed class EleMineBullet : LaidMine;

/// <summary>A mine that attracts monsters. It explodes when its time is over, and leaves fire on the ground.</summary>
public sealed class CharmMineBullet : LaidMine
{
    public Node? ExtraBullet;

    protected override void OnWalker(Monster monster) => monster.SetCharmMinePauseGo(Node);

    protected override void OnTimeOver()
    {
        OnHitted();
        AddExtraBullet(ExtraBullet);
    }
}

public sealed class CharmroomExplode : RocketExplode;
