namespace Vornic;

/// <summary>
/// The course of all melee skills: a number of strikes with a pause after each, then the pet's next skill. If the target dies, the pause is finished
/// before the pet looks for another target.
/// </summary>
public abstract class PetStrikeAct : PetBaseAct
{
    /// <summary>The number of strikes in the pet's skill.</summary>
    public int AtkTimes = 1;

    /// <summary>A factor on the pet's damage.</summary>
    public float AtkParam = 1;

    protected double m_Damage;
    protected int m_AtkTimes;

    /// <summary>True if the target has died during the skill.</summary>
    protected bool m_EndSkill;
    protected bool m_ForceEndSkill;
    float m_DtTime;

    // ---- set by subclasses ----

    /// <summary>Seconds of animation after a strike.</summary>
    protected abstract float AnimTime { get; }

    /// <summary>Seconds from the start of the skill to the first strike.</summary>
    protected virtual float FirstStrikeAfter => .1f;

    /// <summary>Seconds between two strikes. The parameter is the interval of the pet's item.</summary>
    protected virtual float Interval(float dtime) => dtime + AnimTime;

    /// <summary>Whether the pet stays turned to its target during the skill.</summary>
    protected virtual bool Aims => true;

    protected abstract void Strike();

    /// <summary>Updates what a strike has started, such as a jump.</summary>
    protected virtual void UpdateStrike(float dt) { }

    /// <summary>Called when the pet's target is out of reach. Returns true if the pet has left the skill.</summary>
    protected virtual bool BreakCall()
    {
        m_ForceEndSkill = true;
        return false;
    }

    /// <summary>Called once when the pet's target has died.</summary>
    protected virtual void EndEffect() { }

    // ---- course of the skill ----

    public override void Init(BasePet pet, PetAtkState controller)
    {
        base.Init(pet, controller);
        m_Damage = PetDamage.Of(pet.ItemName) * AtkParam;
        m_DtTime = Interval(TemplateHelper.GetItemDataByName(pet.ItemName)!.dtime);
    }

    public override void StartSkill()
    {
        m_ForceEndSkill = m_EndSkill = false;
        m_CurTime = m_DtTime - FirstStrikeAfter;
        if (!CanTriggerSkill())
            m_AtkTimes = AtkTimes;
    }

    /// <summary>Whether the pet has strikes left in this skill.</summary>
    public bool CanTriggerSkill() => m_AtkTimes > 0;

    public sealed override void MUpdate(float dt)
    {
        m_CurTime += dt;
        if (dt <= 0)
        {
            m_Pet.SetSpeed(default);
            return;
        }
        if (Aims && !m_EndSkill && !m_LockTools.Update() && BreakCall())
            return;
        UpdateStrike(dt);
        if (m_LockMonster.m_InDeath && !m_EndSkill)
        {
            m_EndSkill = true;
            EndEffect();
        }

        if (m_EndSkill || m_ForceEndSkill)
        {
            if (m_CurTime > AnimTime)
                WindDown();
        }
        else if (!CanTriggerSkill())
        {
            if (m_CurTime > AnimTime)
                StartNextSkill();
        }
        else if (m_CurTime > m_DtTime)
        {
            m_CurTime -= m_DtTime;
            m_AtkTimes--;
            Strike();
        }
    }

    /// <summary>Ends the skill. If it was interrupted before its last strike, it stays the pet's next skill.</summary>
    protected virtual void WindDown()
    {
        if (!CanTriggerSkill() || m_ForceEndSkill)
            PassTurn();
        m_Controller.EndSkill();
        if (m_ForceEndSkill)
            m_Controller.SetNeedCheckNewStateTrue();
        m_Pet.PlayAnim(GameConstVal.Idle);
    }

    void StartNextSkill()
    {
        m_Pet.PlayAnim(GameConstVal.Run);
        PassTurn();
        m_Controller.EndSkill();
        m_Controller.TriggerSkill();
    }

    protected void PassTurn()
    {
        m_AtkTimes = AtkTimes;
        m_Controller.PassTurn(this);
    }

    /// <summary>Changes to another target or back to the hero at once. For use in <see cref="BreakCall"/>.</summary>
    protected bool LeaveTarget()
    {
        m_Pet.PlayAnim(GameConstVal.Run);
        m_Controller.CheckCanEnterOtherState();
        return true;
    }

    /// <summary>Ends the skill only if the target is dead. Otherwise the pet goes on striking at any distance. For use in <see cref="BreakCall"/>.</summary>
    protected bool EndIfTargetDead()
    {
        m_ForceEndSkill |= m_LockMonster.m_InDeath;
        return false;
    }

    protected static void PlaySound(string name) => AudioManager.Instance.PlayOneShot(name, AudioConfig.PetFireAudioScale);
}
