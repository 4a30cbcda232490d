namespace Vornic;

/// <summary>The hero's aim: targets the nearest monster in range, turns the hero to it and lets his gun fire.</summary>
public sealed partial class Fight
{
    const float SearchSeconds = .3f,
        TurnRate = 10;

    /// <summary>The squared distance at which a monster is near enough to aim at: the search within its wave stops there.</summary>
    const float NearEnoughSquared = .8f;

    /// <summary>The radius for which the rings on the ground are drawn, and the one from which they are hidden.</summary>
    const float RingRadius = 5,
        MaxShownRadius = 22;

    readonly Player m_Player;
    readonly Node m_Transform;
    readonly Animator m_Anim;
    readonly FightWeaponMgr m_WeaponMgr;
    readonly WaveMgr m_WaveMgr;
    readonly CarrieMgr m_Carrier;
    readonly Node? m_FootEffectNode,
        m_GndNode;
    readonly FollowEnemy? m_LockEnemyEffect;
    Node m_RotateRoleNode;
    Node? m_FirePoint;
    Vector3 m_OriFirePointPos;
    float m_CurTime,
        m_Radius = 5,
        m_RadiusSqr = 25;

    /// <summary>The monster that the hero aims at.</summary>
    public Node? m_LockGameEnemy;

    public Fight(Player player)
    {
        m_Player = player;
        m_Transform = player.Node;
        m_RotateRoleNode = player.RoleNode;
        m_Anim = m_Transform.Find("ModelNode/hero")!.Get<Animator>()!;
        (m_WeaponMgr, m_WaveMgr, m_Carrier) = (player.m_WeaponMgr, player.m_WaveMgr, player.m_Carrier);
        m_FootEffectNode = m_Transform.Find("ModelNode/FootEffect");
        m_GndNode = m_Transform.Find("GndNode");
        PlayAnim(GameConstVal.Idle, GameConstVal.Idle);
        var marker = ResManager.Instance.LoadGameObject("Prefabs/Effect/common/chooseenemy");
        marker.SetParent(General.roleLayer);
        m_LockEnemyEffect = marker.Get<FollowEnemy>();
        AdaptFireAngle();
    }

    public void Update()
    {
        if (!HasCarrier())
        {
            FaceToEnemy();
            return;
        }
        m_Carrier.Update(BaseScene.GetDtTime());
        m_Player.SetSafe(true, true);
    }

    public void Destroy()
    {
        m_Carrier.DestroyCarrier(true);
        m_LockEnemyEffect?.Node.Destroy();
    }

    // ---- target ----

    public void FaceToEnemy()
    {
        if (!m_LockGameEnemy.IsAlive() || m_LockGameEnemy.Get<Monster>() is { m_InDeath: true })
        {
            FindLockEnemy();
            m_CurTime = 0;
        }
        else if ((m_CurTime += BaseScene.GetDtTime()) >= SearchSeconds)
        {
            m_CurTime -= SearchSeconds;
            FindLockEnemy();
        }
        FaceToEnemyImp();
        m_Player.SetSafe(m_LockGameEnemy == null, false);
    }

    public void FaceToEnemyImp()
    {
        if (m_LockGameEnemy != null)
            CalcAngles(AngleToEnemy(), false);
        m_WeaponMgr.SetCurMainWeaponEnabled(m_LockGameEnemy != null);
    }

    /// <summary>Turns the hero to the target at once.</summary>
    public void ForceFaceToEnemy()
    {
        if (m_LockGameEnemy.IsAlive())
            CalcAngles(AngleToEnemy(), true);
    }

    float AngleToEnemy()
    {
        var way = m_LockGameEnemy!.Position - m_RotateRoleNode.Position;
        return AngleOf(way.X, way.Y);
    }

    public void FindLockEnemy()
    {
        var nearest = m_WaveMgr.FindNearest(m_Transform.Position, m_RadiusSqr, NearEnoughSquared);
        if (nearest?.Node != m_LockGameEnemy)
            SetLockEnemy(nearest?.Node);
    }

    public void SetLockEnemy(Node? lockEnemy)
    {
        m_LockGameEnemy = lockEnemy;
        m_LockEnemyEffect?.SetTargetTsf(lockEnemy);
    }

    public Node? GetLockEnemy() => m_LockGameEnemy;

    public Node? GetLockEnemyTsf() => m_LockGameEnemy.IsAlive() ? m_LockGameEnemy : null;

    public void SetRadius(float radius)
    {
        (m_Radius, m_RadiusSqr) = (radius, radius * radius);
        var scale = new Vector3(radius < MaxShownRadius ? radius / RingRadius : 0);
        if (m_FootEffectNode != null)
            m_FootEffectNode.LocalScale = scale;
        if (m_GndNode != null)
            m_GndNode.LocalScale = scale;
    }

    /// <summary>Shows the rings of the gun's range. They are hidden while the hero rides in a vehicle.</summary>
    public void ShowReach(bool shown)
    {
        m_FootEffectNode?.Active = shown;
        m_GndNode?.Active = shown;
    }

    public float GetRadius() => m_Radius;

    // ---- muzzle ----

    public void AdaptFireAngle()
    {
        m_FirePoint = m_Transform.Find("ModelNode/hero/FirePoint");
        if (m_FirePoint == null)
            return;
        m_FirePoint.LocalAngles = m_FirePoint.LocalAngles with { Y = -90 };
        m_OriFirePointPos = m_FirePoint.LocalPosition;
    }

    public void ResetFirepointPos()
    {
        if (m_FirePoint != null)
            m_FirePoint.LocalPosition = m_OriFirePointPos;
    }
}
