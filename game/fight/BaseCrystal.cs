namespace Vornic;

/// <summary>Something that monsters wear down by touching it.</summary>
public abstract class BaseCrystal : Component
{
    public float DamageTime = 1, MaxHp = 100;
    protected float m_CurHp;
    public float GetMaxHp() => MaxHp;
    public float GetCurHp() => MathF.Max(m_CurHp, 0);
    public bool GetICrystalDestroyed() => m_CurHp <= 0;
}
