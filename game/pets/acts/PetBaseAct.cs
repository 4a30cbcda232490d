namespace Vornic;

/// <summary>A skill of a pet. <see cref="PetAtkState"/> starts, updates and ends it.</summary>
public abstract class PetBaseAct : Component
{
    /// <summary>The distance that a pet keeps from its target.</summary>
    const float LockRadioOffset = .3f;

    /// <summary>The distance from which a target counts as lost.</summary>
    public float BreakDis = 20;

    protected BasePet m_Pet = null!;
    protected PetAtkState m_Controller = null!;
    protected PetLockDisTools m_LockTools = null!;
    protected Monster m_LockMonster = null!;
    protected float m_CurTime;

    /// <summary>Whether the skill ends at once when the target dies.</summary>
    public virtual bool EndsWithTarget => false;

    /// <summary>The distance to which the pet approaches its target for this skill, and the one from which it can begin.</summary>
    /// <param name="touching">The distance at which the pet and its target touch.</param>
    public virtual (float Stop, float Attack) Approach(float touching) => (touching + LockRadioOffset, touching + .5f);

    public virtual void Init(BasePet pet, PetAtkState controller) => (m_Pet, m_Controller, m_LockTools) = (pet, controller, new(pet, BreakDis));

    public virtual void SetLockMonster(Monster monster)
    {
        m_LockMonster = monster;
        m_LockTools.SetLockTsf(monster.Node);
    }

    public abstract void StartSkill();
    public abstract void MUpdate(float dt);

    public virtual void EndSkill() { }
}
