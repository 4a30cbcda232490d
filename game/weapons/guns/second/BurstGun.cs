/*
 * Spreads one shot over several throws: Fire loads the count and makes the first throw, and
 * OnUpdate makes the others as the gaps pass.
 */
namespace Vornic.Weapon;

/// <summary>A second weapon that throws several times in a row.</summary>
public abstract class BurstGun(string weaponName) : SecondGun(weaponName)
{
    // Set by the template
    public int ContinuousFireCount = 1;

    /// <summary>The delay between two throws, as a fraction of the interval.</summary>
    public float ContinuousFireDtTimeParam = .2f;

    int m_CurFireCount;
    float m_NewCurTime;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_CurFireCount = 0;
    }

    protected override void Fire()
    {
        // A shot that comes due during a burst doesn't restart it but makes its next throw.
        if (m_CurFireCount == 0)
            (m_CurFireCount, m_NewCurTime) = (ContinuousFireCount, 0);
        ThrowNext();
    }

    protected override void OnUpdate()
    {
        if (Rests)
            return;
        base.OnUpdate();
        m_NewCurTime += BaseScene.GetDtTime();
        // With an interval of 2 seconds and the default .2, throws follow about .4 seconds apart.
        float gap = GetDtTime() * ContinuousFireDtTimeParam;
        if (m_CurFireCount <= 0 || m_NewCurTime <= gap)
            return;
        // Carries the excess over, so that frame times don't stretch the burst.
        m_NewCurTime -= gap;
        ThrowNext();
    }

    void ThrowNext()
    {
        m_CurFireCount--;
        InstanceNormalBullet();
        AudioManager.Instance.PlayOneShot(FireClip);
        MustCallFire();
    }
}

public sealed class BoomerangGun() : BurstGun(GameConstVal.WBoomerangeGun);

public sealed class DestroyerGun() : BurstGun(GameConstVal.WWeaponDestroyer);
