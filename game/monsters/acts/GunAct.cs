namespace Vornic;

/// <summary>A shot with a gun: the bullet, the muzzle flash and the muzzle, for the acts that fire one.</summary>
public abstract class GunAct : ShotAct
{
    protected const float FlashSeconds = .2f;

    public Node m_BulletPrefab = null!,
        m_FireEffectPrefab = null!,
        FirePoint = null!;
}
