namespace Vornic.Weapon;

/// <summary>A rocket launcher that can fire several rockets in a row.</summary>
public sealed class CampSoldierRpgGun() : CampSoldierGun(GameConstVal.WS_Soldier05)
{
    const float FirstCharge = .8f;

    /// <summary>The number of rockets in a row.</summary>
    public int ContinuousFireCount = 1;

    /// <summary>The delay between two rockets in a row, as a fraction of the interval.</summary>
    public float ContinuousFireDtTimeParam = .2f;
    int m_CurFireCount;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        (m_CurFireCount, m_CurTime) = (0, FirstCharge * GetDtTime());
    }

    protected override void Fire()
    {
        m_CurFireCount = (m_CurFireCount != 0 ? m_CurFireCount : ContinuousFireCount) - 1;
        base.Fire();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (m_CurFireCount > 0 && BaseScene.GetDtTime() > 0 && m_CurTime > GetDtTime() * ContinuousFireDtTimeParam)
            Fire();
    }
}
