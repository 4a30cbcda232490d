namespace Vornic;

/// <summary>The bubble around a monster: bursts some time after the last hit, or with its monster.</summary>
public sealed class BubbleEffectNode : Component
{
    public Node ExplodeBullet = null!;
    public float LiveTime = 1;

    Monster m_Monster = null!;
    WeaponBulletId m_WeaponBulletId;
    double m_Damge;
    float m_CurTime;
    bool leavesWater;

    public void Restart(Monster monster, double damage, WeaponBulletId id, bool water) =>
        (m_Monster, m_Damge, m_WeaponBulletId, leavesWater, m_CurTime) = (monster, damage, id, water, 0);

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime <= LiveTime && !m_Monster.m_InDeath)
            return;
        RocketExplode.SetOff(ExplodeBullet, Node.Position, m_WeaponBulletId, m_Damge);
        if (leavesWater)
        {
            var water = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bubble_Explode_Water);
            water.SetBulletId(WeaponBulletId.weapon_bubble_s);
            water.Init(0, Node, 0, 0, 0);
        }
        Node.Destroy();
    }
}
