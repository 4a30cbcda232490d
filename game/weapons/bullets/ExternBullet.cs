namespace Vornic;

/// <summary>A ring around the hero that hurts monsters close to him with each of his shots.</summary>
public sealed class ExternBullet : BaseBullet
{
    static readonly Vector3 AboveTheFeet = new(0, .8f, 0);

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        InitImp();
        m_Damage = damage;
        Node.SetParent(General.mg.CurScene.GetMainPlayerComp()!.RoleNode, keepWorldTransform: false);
        Node.LocalPosition = AboveTheFeet;
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime >= m_LiveTime && !IsJustFired)
            Recycle();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
            monster.OnHit_Vec(GetDamage(monster), Node, false);
    }
}
