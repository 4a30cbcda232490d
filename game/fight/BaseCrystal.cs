/*
 * Turns monsters in contact into steady damage. The trigger methods keep the list of touching
 * monsters, and OnUpdate passes its count to AddDamage once per interval. AddDamage lowers the
 * health, calls the subclass's DestroyByMonster at zero and reports the new share of health. Init
 * has to run first, since it sets the health and the controller that is told of changes.
 */
namespace Vornic;

/// <summary>
/// A generator that the hero has to guard. Each normal monster that touches it takes one health point per <see cref="DamageTime"/>. It can't be
/// repaired.
/// </summary>
public abstract class BaseCrystal : Component
{
    /// <summary>Seconds between two hits on the generator.</summary>
    public float DamageTime = 1;
    public float MaxHp = 100;

    readonly List<Monster> m_DamageMonster = [];
    CrystalCtrl m_CrystalCtrl = null!;
    Node m_HpNode = null!;
    float m_CurHp,
        m_CurTime;
    int m_Guid;

    public float GetMaxHp() => MaxHp;

    public float GetCurHp() => MathF.Max(m_CurHp, 0);

    public int GetGuid() => m_Guid;

    public bool GetICrystalDestroyed() => m_CurHp <= 0;

    public virtual void Init(CrystalCtrl crystalCtrl, int guid)
    {
        (m_CrystalCtrl, m_Guid, m_CurHp) = (crystalCtrl, guid, MaxHp);
        m_HpNode = Node.Find(GameConstVal.HpNode) ?? Node;
        ShowBroken(false);
        BroadCurHpPercent();
    }

    void ShowBroken(bool broken)
    {
        if (Node.Find("Collision/Broken") is { } ruin)
            ruin.Active = broken;
        if (Node.Find("Collision/Unbroken ") is { } whole)
            whole.Active = !broken;
    }

    void BroadCurHpPercent()
    {
        Events.CrystalHp.Send(m_Guid, m_HpNode, m_CurHp / MaxHp);
        m_CrystalCtrl.TotalHpChanged();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // A monster is listed once even if several of its colliders enter, so it costs one point
        // per hit.
        if (other.Tag == GameConstVal.MonsterTag && other.Node.GetAbove<Monster>() is { m_IsNormalMonster: true } monster && !m_DamageMonster.Contains(monster))
            m_DamageMonster.Add(monster);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Node.GetAbove<Monster>() is { } monster)
            m_DamageMonster.Remove(monster);
    }

    protected override void OnUpdate()
    {
        // Dying or destroyed monsters stop counting here, without waiting for a trigger exit.
        m_DamageMonster.RemoveAll(static monster => !monster.IsAlive() || monster.m_InDeath);
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime <= DamageTime)
            return;
        // Keeps the remainder so that hits don't drift: with an interval of 1, a clock at 1.02
        // goes on from 0.02.
        m_CurTime -= DamageTime;
        AddDamage(m_DamageMonster.Count);
    }

    public virtual void AddDamage(float damage)
    {
        // At zero health further damage is ignored, so DestroyByMonster runs once per Init.
        if (m_CurHp <= 0)
            return;
        m_CurHp = MathF.Max(m_CurHp - damage, 0);
        if (m_CurHp == 0)
            DestroyByMonster();
        BroadCurHpPercent();
    }

    protected abstract void DestroyByMonster();

    protected void BroadDestroy()
    {
        ShowBroken(true);
        Events.CrystalDestroy.Send(Node);
    }
}
