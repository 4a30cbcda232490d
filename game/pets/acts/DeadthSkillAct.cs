/*
 * Each strike restarts the clip, plays the sound and runs the one blade bullet with the current
 * damage, and EndSkill ends that same bullet. The two skills differ in clip and sound, and in how
 * the second handles BreakCall.
 */
namespace Vornic;

/// <summary>The death walker goes close to his target and swings his blade.</summary>
public abstract class DeadthSkillAct(string clip, string sound) : PetStrikeAct
{
    public DeadthNormalBullet DeadthBullet1 = null!;

    protected override float AnimTime => 2;

    /// <summary>
    /// With touching at 1.2, he approaches to 1.2 but can begin from 1.5.
    /// </summary>
    public override (float Stop, float Attack) Approach(float touching) => (touching, touching + .3f);

    protected override void Strike()
    {
        m_Pet.PlayAnimAbs(clip);
        PlaySound(sound);
        DeadthBullet1.Run(m_Damage);
    }

    public override void EndSkill() => DeadthBullet1.End();
}

public sealed class DeadthSkill1Act() : DeadthSkillAct(GameConstVal.Skill01, AudioConfig.Deadth_1);

public sealed class DeadthSkill2Act() : DeadthSkillAct(GameConstVal.Skill02, AudioConfig.Deadth_2)
{
    protected override bool BreakCall() => EndIfTargetDead();
}
