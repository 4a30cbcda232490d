namespace Vornic;

/// <summary>Marks a place near the hero and fires. The bullet hits the mark some time later.</summary>
public sealed class AISniperrifleAct : GunAct
{
    /// <summary>Seconds from the beginning of the skill to the mark.</summary>
    const float m_FireDelay = 1.5f;

    RepeatingDelay? due;

    protected override bool Aims => false;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        monster.Face(HeroPlace);
    }

    protected override void Begin()
    {
        base.Begin();
        m_Monster.Face(HeroPlace);
        due = Node.After(m_FireDelay, this, Strike);
    }

    void Strike()
    {
        var strike = BindToMonster(m_BulletPrefab.Copy());
        strike.Get<SniperrifleBullet>()!.Init(this, HeroPlace);
        strike.Right = Node.Up;
    }

    // A monster that dies before the mark appears doesn't fire.
    protected override void OnDisable()
    {
        base.OnDisable();
        due?.Destroy();
    }

    protected override void Shoot() => m_FireEffectPrefab.Copy(FirePoint).Add<DelayDestroyUpByAct>().SetLiveTime(FlashSeconds, this);
}
