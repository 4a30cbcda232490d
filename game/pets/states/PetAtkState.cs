namespace Vornic;

public enum TriggerSkillType
{
    First = 1,
    Second,
    Third,
}

/// <summary>Uses the pet's skills on its target in turn. The skills are the acts on the pet's node, in their order there.</summary>
public class PetAtkState : PetBaseState
{
    /// <summary>The pet's next skill. It doesn't change with the target.</summary>
    public TriggerSkillType m_NeedTriggerSkill = TriggerSkillType.First;

    protected PetBaseAct? m_CurSkillAct;
    protected Monster m_LockMonster = null!;
    PetBaseAct[] acts = [];
    bool m_NeedCheckNewState;

    public TriggerSkillType GetTriggerType() => m_NeedTriggerSkill;

    public bool Runs(PetBaseAct act) => m_CurSkillAct == act;

    public PetBaseAct NextSkillAct => acts[(int)m_NeedTriggerSkill - 1];

    public override void Init(Node playerGo, BasePet pet)
    {
        base.Init(playerGo, pet);
        acts = [.. Node.Components.OfType<PetBaseAct>()];
        foreach (var act in acts)
            act.Init(pet, this);
    }

    public void SetLockMonster(Monster monster)
    {
        (m_LockMonster, m_NeedCheckNewState) = (monster, false);
        foreach (var act in acts)
            act.SetLockMonster(monster);
    }

    public override void StartState() => TriggerSkill();

    public override void EndState() => EndSkill();

    public override void Update(float dt)
    {
        bool lost = !m_LockMonster.IsAlive() || m_NeedCheckNewState || m_LockMonster.m_InDeath && m_CurSkillAct is { EndsWithTarget: true };
        if (!lost && m_CurSkillAct != null)
            m_CurSkillAct.MUpdate(dt);
        else if (dt > 0)
            CheckCanEnterOtherState();
    }

    // ---- used by the skills ----

    /// <summary>Starts the pet's next skill, unless the target is dead.</summary>
    public virtual void TriggerSkill()
    {
        if (!m_LockMonster.IsAlive() || m_LockMonster.m_InDeath)
            return;
        m_CurSkillAct = NextSkillAct;
        m_CurSkillAct.StartSkill();
    }

    /// <summary>Ends the pet's running skill without moving on to the next one.</summary>
    public void EndSkill()
    {
        m_CurSkillAct?.EndSkill();
        m_CurSkillAct = null;
        m_Pet.SetSpeed(default);
    }

    /// <summary>Passes the turn to the skill after this one.</summary>
    public void PassTurn(PetBaseAct from) => m_NeedTriggerSkill = (TriggerSkillType)((Array.IndexOf(acts, from) + 1) % acts.Length + 1);

    public void SetNeedCheckNewStateTrue() => m_NeedCheckNewState = true;

    /// <summary>Changes to another target for the pet, or back to the hero.</summary>
    public void CheckCanEnterOtherState()
    {
        if (m_Pet.CheckLockMonsterState())
            m_Pet.ChangeToLockMonsterState();
        else
            m_Pet.ChangeToPursueState();
    }
}
