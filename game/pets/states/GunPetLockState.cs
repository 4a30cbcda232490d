namespace Vornic;

/// <summary>A pet with a gun needn't go to its target: it begins at whatever is on screen.</summary>
public sealed class GunPetLockState : PetLockMonsterState
{
    public float LockRadio = 50;

    public override void StartState()
    {
        base.StartState();
        m_LockRadioSqr = LockRadio * LockRadio;
    }
}
