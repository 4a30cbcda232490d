namespace Vornic;

/// <summary>Marks a spot near the hero and fires; the shot comes down there a while later.</summary>
public sealed class AISniperrifleAct : GunAct
{
    /// <summary>Seconds from the beginning to the mark.</summary>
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
        var strike = Hold(m_BulletPrefab.Copy());
        strike.Get<SniperrifleBullet>()!.Init(this, HeroPlace);
        strike.Right = Node.Up;
    }

    // The dead fire no more.
    protected override void OnDisable()
    {
        base.OnDisable();
        due?.Destroy();
    }

    protected override void Shoot() => m_FireEffectPrefab.Copy(FirePoint).Add<DelayDestroyUpByAct>().SetLiveTime(FlashSeconds, this);
}
