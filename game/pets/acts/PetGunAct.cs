using Vornic.Weapon;

namespace Vornic;

/// <summary>Fires the pet's gun while the pet stays beside the hero, until the target is dead or too far away.</summary>
public abstract class PetGunAct : PetBaseAct
{
    /// <summary>The distance at which a pet with a gun begins to fire: anywhere on screen, so it needn't go to its target.</summary>
    const float LockRadio = 50;

    public float FollowSpeed = 7;
    public SecondPetGun m_Gun = null!;
    protected Action<bool>? m_PursureCallBack;
    Node m_PlayerGo = null!;

    public override bool EndsWithTarget => true;

    public override (float Stop, float Attack) Approach(float touching) => base.Approach(touching) with { Attack = LockRadio };

    public override void Init(BasePet pet, PetAtkState controller)
    {
        base.Init(pet, controller);
        SetPlayerGo(pet.m_Player.Node);
        m_Gun.Init(null);
        m_Gun.Enabled = false;
    }

    public void SetPlayerGo(Node playerGo) => m_PlayerGo = playerGo;

    public override void StartSkill()
    {
        m_Gun.Enabled = true;
        m_Pet.m_AutoPath.SetAutoPathEnable(true, PetPursueState.FollowDistance, FollowSpeed, m_PlayerGo, m_PursureCallBack);
    }

    public sealed override void MUpdate(float dt)
    {
        if (dt <= 0)
            m_Pet.SetSpeed(default);
        else if (m_LockTools.Update())
            Aim(dt);
        else
            BreakCall();
    }

    protected virtual void Aim(float dt) { }

    void BreakCall()
    {
        m_Pet.PlayAnim(GameConstVal.Run);
        m_Controller.CheckCanEnterOtherState();
    }

    public override void EndSkill()
    {
        m_Gun.Enabled = false;
        m_Pet.m_AutoPath.Stop();
    }
}
