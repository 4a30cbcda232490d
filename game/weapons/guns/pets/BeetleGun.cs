/*
 * A pet's gun whose bullets start at a node found from its own, not at its parent node.
 */
namespace Vornic.Weapon;

public sealed class BeetleGun : SecondPetGun
{
    protected override Node Muzzle => Node.Find(GameConstVal.FirePoint)!;

    protected override void OnEnable()
    {
        base.OnEnable();
        ChargeForTurn();
    }

    protected override void Fire()
    {
        PlayFireSound();
        m_Pet.PlayFireAnim();
        InstanceNormalBullet();
        FlashMuzzle();
    }
}
