namespace Vornic;

/// <summary>A drum that catches fire when the hero touches it or when his main gun, flames or explosions hit it. It explodes after a while.</summary>
public sealed class OilDrum : Component
{
    public const float WarningScale = 1.9f;
    const float WarningHeight = .2f;

    public double DamageCoefficient = 1;

    /// <summary>Seconds between catching fire and the explosion.</summary>
    public float BurnTime = 5;
    double m_Damage;
    float m_CurBurnTime;

    public bool Burns { get; private set; }

    /// <summary>Sets the factor on the drum's damage. To be called before the drum's first frame.</summary>
    public void SetDamageCoefficient(double value) => DamageCoefficient = value;

    protected override void OnStart() => m_Damage = Gadget.Damages.Office__oilDrum[0] * DamageCoefficient;

    protected override void OnTriggerEnter(Collider other)
    {
        if (Burns || !Ignites(other))
            return;
        Burns = true;
        Node.Find(GameConstVal.EffectNode)!.Active = true;
        var warning = ResManager.Instance.LoadGameObject(EffectConfig.HarmRangeEffect);
        warning.Position = Node.Position with { Z = -WarningHeight };
        warning.LocalScale = new(WarningScale);
        warning.Get<DelayDestroy>()!.SetLiveTime(BurnTime);
        warning.Get<DangerMark>()!.CountDown(BurnTime, null);
    }

    static bool Ignites(Collider other) =>
        other.Tag switch
        {
            GameConstVal.DamageRangeTag => true,
            GameConstVal.MainRoleBulletTag or GameConstVal.AlBulletTag or GameConstVal.MonsterBulletTag => other.Node.GetBelow<BaseBullet>() is { } bullet
                && Ignites(bullet.m_BulletId),
            _ => false,
        };

    static bool Ignites(WeaponBulletId id) =>
        (int)id is >= BaseBullet.MainBulletStartIndex and <= BaseBullet.MainBulletEndIndex
        || id is WeaponBulletId.Office_flamethrower or WeaponBulletId.Office__oilDrum or WeaponBulletId.Al2014Bullet;

    protected override void OnUpdate()
    {
        if (!Burns || (m_CurBurnTime += BaseScene.GetDtTime()) < BurnTime)
            return;
        ResManager.Instance.LoadGameObject(BulletConfig.Bullet_OilDrum).Get<OilDrumBullet>()!.Init(m_Damage, Node, 0, 0, 0);
        Node.Destroy();
    }
}
