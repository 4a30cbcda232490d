/*
 * Lets a bullet deal each strike's damage after a delay, and stops it when the target gets out of
 * reach.
 */
namespace Vornic;

/// <summary>The robot strikes with both fists.</summary>
public sealed class Robot001Skill1Act : Robot001SkillAct
{
    /// <summary>Seconds until the fists hit.</summary>
    public float RealDamageTime = .3f;
    public Robot001Skill01Bullet m_Bullet = null!;

    /// <summary>
    /// Also lengthens the pause: an item interval of 1 gives 3 seconds between strikes.
    /// </summary>
    protected override float AnimTime => 2;

    public override void Init(BasePet pet, PetAtkState controller)
    {
        base.Init(pet, controller);
        m_Bullet.SetBulletId(WeaponBulletId.Robot);
    }

    protected override void Strike()
    {
        m_Pet.PlayAnim(GameConstVal.Skill01);
        m_Bullet.addDamage(m_Damage, RealDamageTime);
    }

    protected override bool BreakCall()
    {
        // Comes first, because the base call may start this skill again at once.
        m_Bullet.StopAtkAbs();
        return base.BreakCall();
    }
}
