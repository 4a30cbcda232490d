namespace Vornic.Weapon;

/// <summary>A defender's rocket launcher. Further rockets may follow each shot, one a frame.</summary>
public sealed class CampSoldierRpgGun() : CampSoldierGun(GameConstVal.WS_Soldier05)
{
    const float FirstCharge = .8f;

    /// <summary>Rockets for each shot.</summary>
    public int ContinuousFireCount = 1;

    /// <summary>The further ones begin after this part of the interval.</summary>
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
