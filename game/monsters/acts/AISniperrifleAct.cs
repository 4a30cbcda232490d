namespace Vornic;

/// <summary>Marks a spot near the hero and fires; the shot comes down there a while later.</summary>
public sealed class AISniperrifleAct : GunAct
{
    /// <summary>Seconds from the beginning to the mark.</summary>
    const float m_FireDelay = 1.5f;

    Action m_Action = null!;
    DelayCallBackUpByAct? due;

    protected override bool Aims => false;

    protected override void OnCreate() => m_Action = Strike;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        monster.Face(HeroPlace);
    }

    protected override void Begin()
    {
        base.Begin();
        m_Monster.Face(HeroPlace);
        due = Node.Add<DelayCallBackUpByAct>();
        due.SetAction(m_Action, m_FireDelay, this);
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
        if (due.IsAlive())
            due.Destroy();
    }

    protected override void Shoot() => m_FireEffectPrefab.Copy(FirePoint).Add<DelayDestroyUpByAct>().SetLiveTime(FlashSeconds, this);
}
