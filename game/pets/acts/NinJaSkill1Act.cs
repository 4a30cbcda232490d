/*
 * Each strike restarts the clip and runs the one sword bullet, which EndSkill ends.
 */
namespace Vornic;

/// <summary>The ninja strikes with her sword.</summary>
public sealed class NinJaSkill1Act : PetStrikeAct
{
    public NinJaNormalBullet NinJaNormalBullet = null!;
    public Sound? AtkClip;

    protected override float AnimTime => 1;

    /// <summary>
    /// With touching at 1, she approaches to 2 and can begin from 2.5.
    /// </summary>
    public override (float Stop, float Attack) Approach(float touching) => (touching + 1, touching + 1.5f);

    protected override void Strike()
    {
        m_Pet.PlayAnimAbs(GameConstVal.Skill01);
        AudioManager.Instance.PlayOneShot(AtkClip);
        NinJaNormalBullet.Run(m_Damage);
    }

    public override void EndSkill() => NinJaNormalBullet.End();
}
