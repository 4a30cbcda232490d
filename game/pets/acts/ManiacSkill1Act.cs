/*
 * Each strike restarts the clip, plays sound and particles, and starts a new swinging arm at
 * FirePoint.
 */
namespace Vornic;

/// <summary>The maniac swings his arms around himself.</summary>
public sealed class ManiacSkill1Act : PetStrikeAct
{
    public Node FirePoint = null!,
        SwingArmBullet = null!;
    public Particles SkillEffect = null!;

    protected override float AnimTime => 1;
    protected override float FirstStrikeAfter => .01f;

    /// <summary>
    /// Answers false whatever the state of the target.
    /// </summary>
    protected override bool BreakCall() => false;

    protected override void Strike()
    {
        m_Pet.PlayAnimAbs(GameConstVal.Skill01);
        PlaySound(AudioConfig.Maniac_1);
        SkillEffect.Play();
        // Copied for each strike, so SwingArmBullet stays a template.
        var arm = SwingArmBullet.Copy(FirePoint).Get<ManiacSwingArmBullet>()!;
        arm.SetBulletId(WeaponBulletId.Maniac);
        arm.Init(m_Damage, FirePoint, 0, 0, 0);
    }
}
