namespace Vornic;

/// <summary>A trap that does the same damage in every stage, also to flying monsters.</summary>
public sealed class AlPitfallBullet : BaseBullet
{
    public float m_MonsterDamage = 1;

    protected override void OnUpdate()
    {
        if ((m_CurTime += BaseScene.GetDtTime()) >= m_LiveTime)
            Node.Destroy();
    }

    protected override void OnTriggerEnter(Collider other) => MonsterOf(other)?.OnHit_Pos(m_MonsterDamage, Node, false);
}
