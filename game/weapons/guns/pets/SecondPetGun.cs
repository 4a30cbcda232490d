namespace Vornic.Weapon;

/// <summary>A pet's gun. It doesn't get the hero's buffs, and is quieter than his.</summary>
public abstract class SecondPetGun : Gun
{
    protected GunPet m_Pet = null!;

    /// <summary>Where the bullets of the pet's gun start.</summary>
    protected virtual Node Muzzle => Node.Parent!;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        (m_Pet, FirePoint) = (Node.GetAbove<GunPet>()!, Muzzle);
        InitDamage();
    }

    protected override void InitDamage() => (m_DtTime, m_Damage) = (TemplateHelper.GetItemDataByName(m_Pet.ItemName)!.dtime, PetDamage.Of(m_Pet.ItemName));

    protected void PlayFireSound() => AudioManager.Instance.PlayOneShot(FireClip, AudioConfig.PetFireAudioScale);

    /// <summary>Delays the first shot by the time that a gun on a pet's back needs to turn to its target.</summary>
    protected void ChargeForTurn() => m_CurTime = m_DtTime - .25f;
}

public sealed class UAVGun : SecondPetGun
{
    protected override void Fire()
    {
        PlayFireSound();
        InstanceNormalBullet();
    }
}
