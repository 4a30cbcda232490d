namespace Vornic;

/// <summary>One skill of a pet. The attack state starts it, drives it and ends it.</summary>
public abstract class PetBaseAct : Component
{
    /// <summary>The gap at which a pet stops before its target.</summary>
    const float LockRadioOffset = .3f;

    /// <summary>A target that is farther away has got away.</summary>
    public float BreakDis = 20;

    protected BasePet m_Pet = null!;
    protected PetAtkState m_Controller = null!;
    protected PetLockDisTools m_LockTools = null!;
    protected Monster m_LockMonster = null!;
    protected float m_CurTime;

    /// <summary>It has nothing to finish when its target dies.</summary>
    public virtual bool EndsWithTarget => false;

    /// <summary>How near its target the pet goes for this skill, and from how far it begins.</summary>
    /// <param name="touching">The distance at which the two touch.</param>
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
