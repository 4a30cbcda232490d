namespace Vornic;

public abstract class GunAct : ShotAct
{
    protected const float FlashSeconds = .2f;

    public Node m_BulletPrefab = null!,
        m_FireEffectPrefab = null!,
        FirePoint = null!;
}
