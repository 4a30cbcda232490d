namespace Vornic;

/// <summary>Aims at the hero with a pistol, then fires.</summary>
public class AIDesertEagleAct : GunAct
{
    protected override bool AimsLate => true;

    protected override void Shoot() => Fire(0);

    protected void Fire(float degrees)
    {
        m_BulletPrefab.Copy().Get<DesertEagleBullet>()!.Init(1, FirePoint, degrees, 0, 0);
        m_FireEffectPrefab.Copy(FirePoint).Add<DelayDestroy>().SetLiveTime(FlashSeconds);
    }
}

/// <summary>Aims at the hero with a pistol, then fires several bullets in a fan.</summary>
public sealed class AIDesertEagleXAct : AIDesertEagleAct
{
    /// <summary>The number of bullets in the fan.</summary>
    public float FireCurve = 3;

    /// <summary>The angle between two bullets in degrees.</summary>
    public float m_DtAngle = 10;

    protected override void Shoot()
    {
        for (int i = 0; i < FireCurve; i++)
            Fire((i - (FireCurve - 1) / 2) * m_DtAngle);
    }
}
