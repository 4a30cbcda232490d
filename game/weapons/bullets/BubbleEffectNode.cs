namespace Vornic;

/// <summary>The bubble around a monster. It bursts some time after the last hit, or when the monster dies.</summary>
public sealed class BubbleEffectNode : Component
{
    public Node ExplodeBullet = null!;
    public float LiveTime = 1;

    Monster m_Monster = null!;
    WeaponBulletId m_WeaponBulletId;
    double m_Damge;
    float m_CurTime;

    /// <summary>Whether the bubble leaves water when it bursts: only above 0.</summary>
    double Param1;

    public void SetDamage(double damage) => m_Damge = damage;

    public void SetBulletId(WeaponBulletId id) => m_WeaponBulletId = id;

    public void SetSpeedBuffVal(double val) => Param1 = val;

    public void Restart() => m_CurTime = 0;

    /// <summary>Makes the bubble burst in the next frame that isn't paused.</summary>
    public void SynDestroy() => m_CurTime = LiveTime;

    protected override void OnStart() => m_Monster = Node.GetAbove<Monster>()!;

    protected override void OnUpdate()
    {
        if (m_Monster.m_InDeath)
            SynDestroy();
        if ((m_CurTime += BaseScene.GetDtTime()) <= LiveTime)
            return;
        DestroyEffect();
        Node.Destroy();
    }

    void DestroyEffect()
    {
        RocketExplode.SetOff(ExplodeBullet, Node.Position, m_WeaponBulletId, m_Damge);
        if (Param1 > 0)
            AddExplodeWater();
    }

    void AddExplodeWater()
    {
        var water = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bubble_Explode_Water);
        water.SetBulletId(WeaponBulletId.weapon_bubble_s);
        water.Init(0, Node, 0, 0, 0);
    }
}
