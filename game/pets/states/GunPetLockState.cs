namespace Vornic;

/// <summary>A pet with a gun doesn't approach its target: it starts firing at anything on screen.</summary>
public sealed class GunPetLockState : PetLockMonsterState
{
    public float LockRadio = 50;

    public override void StartState()
    {
        base.StartState();
        m_LockRadioSqr = LockRadio * LockRadio;
    }
}
