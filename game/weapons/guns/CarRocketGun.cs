namespace Vornic.Weapon;

/// <summary>The tank's turret. It finds its own targets and keeps each for a while.</summary>
public sealed class CarRocketGun : Gun
{
    const float m_CheckDtTime = 1.3f,
        FirstCharge = .8f;

    /// <summary>The squared distance at which a monster is near enough to aim at: the search within its wave stops there.</summary>
    const float NearEnough = 25;

    /// <summary>The part of the turret that turns.</summary>
    public Node m_RoateNode = null!;
    public Animator m_Animator = null!;
    Monster? m_LockGameEnemy;
    WaveMgr m_WaveMgr = null!;
    float m_CurCheckTime;

    public override void Init(FightWeaponMgr? mgr)
    {
        m_WaveMgr = General.mg.CurScene.GetWaveMgr()!;
        FirePoint = Node.Find("paota/" + GameConstVal.FirePoint);
        m_Player = Node.GetAbove<Player>();
        HangFireEffect();
        InitDamage();
        m_CurTime = FirstCharge * GetDtTime();
    }

    protected override void InitDamage() =>
        (m_DtTime, m_Damage) = (TemplateHelper.GetItemDataByName(GameConstVal.WTank_turret)!.dtime, StageDamage(GameConstVal.WTank_turret) ?? 0);

    protected override void OnUpdate()
    {
        if (!m_LockGameEnemy.IsAlive() || m_LockGameEnemy.m_InDeath)
        {
            m_CurCheckTime = 0;
            FindLockEnemy();
        }
        else if ((m_CurCheckTime += BaseScene.GetDtTime()) >= m_CheckDtTime)
        {
            m_CurCheckTime -= m_CheckDtTime;
            FindLockEnemy();
        }
        if (m_LockGameEnemy == null)
        {
            PetGunRotateTools.Rest(m_RoateNode);
            return;
        }
        PetGunRotateTools.Aim(m_RoateNode, m_LockGameEnemy.Node.Position - Node.Position);
        base.OnUpdate();
    }

    void FindLockEnemy() => m_LockGameEnemy = m_WaveMgr.FindNearest(Node.Position, AtkRange * AtkRange, NearEnough);

    protected override void Fire()
    {
        m_Animator.Play(GameConstVal.Attack);
        InstanceNormalBullet();
        base.Fire();
        FlashMuzzle();
    }
}
