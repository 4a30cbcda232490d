namespace Vornic.Weapon;

/// <summary>A pet's gun. It knows nothing of the hero's buffs, and is quieter than his.</summary>
public abstract class SecondPetGun : Gun
{
    protected GunPet m_Pet = null!;

    /// <summary>Where its shots leave.</summary>
    protected virtual Node Muzzle => Node.Parent!;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        (m_Pet, FirePoint) = (Node.GetAbove<GunPet>()!, Muzzle);
        InitDamage();
    }

    protected override void InitDamage() => (m_DtTime, m_Damage) = (TemplateHelper.GetItemDataByName(m_Pet.ItemName)!.dtime, PetDamage.Of(m_Pet.ItemName));

    protected void PlayFireSound() => AudioManager.Instance.PlayOneShot(FireClip, AudioConfig.PetFireAudioScale);

    /// <summary>A gun on a pet's back has just the time to turn to its target before the first shot.</summary>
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
