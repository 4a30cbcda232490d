/*
 * Turns the gun apart from the pet's body. Init sets a callback that StartSkill in PetGunAct hands
 * to the path follower, and its reports say whether the hero is reached. Aim, run by MUpdate while
 * the target holds, picks the clip from that.
 */
namespace Vornic;

/// <summary>The gun on the pet's back turns to the target while the pet runs in any direction.</summary>
public abstract class PetTurretAct : PetGunAct
{
    const float m_CheckStateDtTime = .15f;

    public PetGunRotateTools m_RotateTools = null!;
    bool m_ReachPlace;

    public override void Init(BasePet pet, PetAtkState controller)
    {
        base.Init(pet, controller);
        m_LockTools.SetRotateState(false);
        m_PursureCallBack = PursueCallBack;
    }

    void PursueCallBack(bool reached) => (m_ReachPlace, m_CurTime) = (reached, 0);

    protected override void Aim(float dt)
    {
        m_RotateTools.SetFaceToMonster(m_LockMonster.Node.Position - Node.Position);
        // Each report restarts this timer, so quick changes between reached and not reached don't
        // make the clip flicker.
        if ((m_CurTime += dt) <= m_CheckStateDtTime)
            return;
        m_CurTime = 0;
        m_Pet.PlayAnim(m_ReachPlace ? GameConstVal.Idle : GameConstVal.Run);
    }

    public override void EndSkill()
    {
        base.EndSkill();
        m_RotateTools.SetFaceToOri();
    }
}

public sealed class BeetleSkillAct : PetTurretAct;

public sealed class DogSkillAct : PetTurretAct;
