namespace Vornic;

/// <summary>
/// The cycle of every melee skill: so many strikes at the target, a wind-down, and then straight on to the pet's next skill.
/// When the target dies the wind-down is played out before the pet looks for another.
/// </summary>
public abstract class PetStrikeAct : PetBaseAct
{
    /// <summary>Strikes in one go.</summary>
    public int AtkTimes = 1;

    /// <summary>Factor on the pet's damage.</summary>
    public float AtkParam = 1;

    protected double m_Damage;
    protected int m_AtkTimes;

    /// <summary>The target died during the skill.</summary>
    protected bool m_EndSkill;
    protected bool m_ForceEndSkill;
    float m_DtTime;

    // ---- what the kinds say ----

    /// <summary>Seconds of wind-down after a strike.</summary>
    protected abstract float AnimTime { get; }

    /// <summary>Seconds from the start to the first strike.</summary>
    protected virtual float FirstStrikeAfter => .1f;

    /// <summary>Seconds from strike to strike, by those of the pet's item.</summary>
    protected virtual float Interval(float dtime) => dtime + AnimTime;

    /// <summary>It watches its target all through the skill.</summary>
    protected virtual bool Aims => true;

    protected abstract void Strike();

    /// <summary>What a strike has set going: a leap, a dash, a throw.</summary>
    protected virtual void Carry(float dt) { }

    /// <summary>The target is out of reach. True when the pet has left the skill for it.</summary>
    protected virtual bool BreakCall()
    {
        m_ForceEndSkill = true;
        return false;
    }

    /// <summary>The target has just been found dead.</summary>
    protected virtual void EndEffect() { }

    // ---- the cycle ----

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

    /// <summary>It has strikes left.</summary>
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
        Carry(dt);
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
                Chain();
        }
        else if (m_CurTime > m_DtTime)
        {
            m_CurTime -= m_DtTime;
            m_AtkTimes--;
            Strike();
        }
    }

    /// <summary>A skill that was cut short before its last strike comes again.</summary>
    protected virtual void WindDown()
    {
        if (!CanTriggerSkill() || m_ForceEndSkill)
            PassTurn();
        m_Controller.EndSkill();
        if (m_ForceEndSkill)
            m_Controller.SetNeedCheckNewStateTrue();
        m_Pet.PlayAnim(GameConstVal.Idle);
    }

    void Chain()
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

    /// <summary>For a break: off to another target or to the hero, without a wind-down.</summary>
    protected bool Leave()
    {
        m_Pet.PlayAnim(GameConstVal.Run);
        m_Controller.CheckCanEnterOtherState();
        return true;
    }

    /// <summary>For a break: a living target is struck at however far it is.</summary>
    protected bool GiveUpTheDead()
    {
        m_ForceEndSkill |= m_LockMonster.m_InDeath;
        return false;
    }

    protected static void PlaySound(string name) => AudioManager.Instance.PlayOneShot(name, AudioConfig.PetFireAudioScale);
}
