using Vornic.Weapon;

namespace Vornic;

/// <summary>A turret: once active, it aims at the nearest monster in range and fires. Subclasses decide when it starts and ends.</summary>
public abstract class BaseTurret : Component
{
    public const float BornSeconds = 1.34f,
        m_EndedTime = 1.5f;

    /// <summary>The radius at which the template's ring is drawn.</summary>
    public const float m_BaseRadius = 3.571f;
    const float m_CheckDtTime = .5f,
        TurnRate = 10;

    /// <summary>The squared distance at which a monster is near enough to aim at: the search within its wave stops there.</summary>
    const float NearEnoughSquared = 3.2f;

    /// <summary>Counts the turrets, so that each has its own bar in the fight's display.</summary>
    protected static int m_Ref = 1;

    static BaseTurret() => Host.Ended += static () => m_Ref = 1;

    // Set by the template
    public Animator m_AnimTurret = null!;
    public Animator? m_AnimTurretBase;

    /// <summary>The ring that shows the turret's range.</summary>
    public Node m_AtkRange = null!;

    /// <summary>True while the turret is active.</summary>
    public bool m_Borned;

    protected Gun m_Gun = null!;
    Node m_RotateRoleNode = null!;
    WaveMgr? m_WaveMgr;
    Monster? m_LockGameEnemy;
    string m_TurretAnim = "",
        m_TurretBaseAnim = "";
    float m_CurTime,
        m_RadiusSqr = 25;

    [Kept]
    public bool InCameraView { get; private set; }

    protected override void OnVisible() => InCameraView = true;

    protected override void OnHidden() => InCameraView = false;

    protected override void OnCreate()
    {
        m_Gun = Node.GetBelow<Gun>(includeInactive: true)!;
        if (m_Borned)
            ShowInAMoment();
        else
            m_AtkRange.Active = false;
    }

    protected override void OnStart()
    {
        m_Gun.Enabled = false;
        m_RotateRoleNode = Node.Find(GameConstVal.RotNode)!;
        m_WaveMgr = General.mg?.CurScene?.GetWaveMgr();
    }

    /// <summary>Shows a turret that is active from the start, once the fight is set up.</summary>
    protected void ShowInAMoment()
    {
        foreach (var child in Node.Children)
            child.Active = false;
        Gadget.WhenBuilt(
            Node,
            () =>
            {
                foreach (var child in Node.Children)
                    child.Active = true;
                PlayTurretAnim(m_TurretAnim, true);
            }
        );
    }

    // ---- start and end ----

    public void StartBorn()
    {
        PlayTurretAnim(GameConstVal.Born, false);
        Node.After(BornSeconds, Clock.Game, TurretBorn);
    }

    protected virtual void TurretBorn()
    {
        PlayTurretAnim(GameConstVal.Idle_Deploy, false);
        m_Gun.Enabled = m_Borned = m_AtkRange.Active = true;
        m_Ref++;
    }

    protected virtual string EndClip => GameConstVal.Death;

    protected void TurretEnded()
    {
        m_Gun.Enabled = m_Borned = false;
        PlayTurretAnim(EndClip, false);
        if (m_AnimTurretBase != null)
            m_AnimTurretBase.Enabled = true;
    }

    // ---- called by the gun ----

    public virtual void SetAtkRange(float atkRange)
    {
        if (m_Borned)
            m_AtkRange.Active = true;
        m_RadiusSqr = atkRange * atkRange;
        m_AtkRange.LocalScale = new(atkRange / m_BaseRadius, atkRange / m_BaseRadius, 1);
    }

    public virtual void PlayTurretAnim(string anim, bool forcePlay)
    {
        if (forcePlay || anim != "" && anim != m_TurretAnim)
            m_AnimTurret.Play(m_TurretAnim = anim);
    }

    [Kept]
    public void PlayAnim(string turretAnim, string baseAnim)
    {
        PlayTurretAnim(turretAnim, false);
        PlayTurretBaseAnim(baseAnim);
    }

    public void PlayTurretBaseAnim(string baseAnim)
    {
        if (baseAnim != "" && baseAnim != m_TurretBaseAnim)
            m_AnimTurretBase?.Play(m_TurretBaseAnim = baseAnim);
    }

    // ---- aiming ----

    [Kept]
    public void SetLockEnemy(Node? target) => m_LockGameEnemy = target?.Get<Monster>();

    protected override void OnUpdate()
    {
        if (!m_Borned)
            return;
        float dt = BaseScene.GetDtTime();
        if (!m_LockGameEnemy.IsAlive() || m_LockGameEnemy.m_InDeath)
        {
            FindLockEnemy();
            m_CurTime = 0;
        }
        else if ((m_CurTime += dt) >= m_CheckDtTime)
        {
            m_CurTime -= m_CheckDtTime;
            FindLockEnemy();
        }
        FaceToEnemyImp(dt);
    }

    void FaceToEnemyImp(float dt)
    {
        if (m_LockGameEnemy == null)
        {
            m_Gun.Enabled = false;
            PlayTurretAnim(GameConstVal.Idle_Deploy, false);
            return;
        }
        float now = m_RotateRoleNode.Angles.Z; // not the local angle, because maps are rotated as a whole
        float turn = EZMath.SignedAngleBetween(m_LockGameEnemy.Node.Position - m_RotateRoleNode.Position, Vector3.UnitY) - now;
        if (MathF.Abs(turn) > 180)
            turn -= MathF.CopySign(360, turn);
        m_RotateRoleNode.Angles = new(0, 0, now + turn * dt * TurnRate);
        m_Gun.Enabled = true;
    }

    void FindLockEnemy() => m_LockGameEnemy = m_WaveMgr?.FindNearest(Node.Position, m_RadiusSqr, NearEnoughSquared);
}
