using Vornic.Weapon;

namespace Vornic;

/// <summary>The hero of a fight. Monsters, pickups and objectives act on him through this class.</summary>
public sealed partial class Player : Component
{
    /// <summary>The fraction of his speed that a tired hero has.</summary>
    const float TiredSpeed = .5f;

    // Set by the template
    /// <summary>The distance by which hits knock the hero back is divided by this.</summary>
    public float m_Weight = 1;

    /// <summary>The node that turns with the hero's aim and holds his model.</summary>
    public Node RoleNode = null!;

    /// <summary>The parent of the effects of buffs.</summary>
    public Node EffectNode = null!;

    /// <summary>The marks on the ground around the hero: with a target, and without one.</summary>
    public Node DangerEffect1 = null!,
        SafeEffect1 = null!;
    public float m_Speed = 10;

    /// <summary>The speed at which the running animation has its normal pace.</summary>
    public float m_BaseSpeed = 6;

    [NotCopied]
    public WaveMgr m_WaveMgr = null!;

    [NotCopied]
    public CarrieMgr m_Carrier = null!;

    [NotCopied]
    public FightWeaponMgr m_WeaponMgr = null!;

    [NotCopied]
    public FightPetMgr m_PetMgr = null!;

    [NotCopied]
    public BuffMgr m_BuffMgr = null!;

    [NotCopied]
    public PlayerData m_PlayerData = null!;

    [NotCopied]
    public Fight m_Fight = null!;

    Body m_Rigidbody2D = null!;
    CircleCollider m_CircleCollider2D = null!;
    BeatBackAct m_BackAct = null!;
    Node m_DamageRange = null!;
    RepeatingDelay? m_LockEnd;
    bool m_LockMove,
        m_EnableVIT,
        m_InNormalScene = true;
    int m_DodgeVal = -100,
        m_CritVal = -100;
    float m_Angle = -1;

    /// <summary>True while the player doesn't move the hero.</summary>
    public bool Idle => m_Angle < 0;

    /// <summary>The direction in which the hero runs, in degrees, or -1 if he stands.</summary>
    public float angle
    {
        get => m_Angle;
        set => m_Angle = value;
    }

    [Kept]
    public Fight GetFight() => m_Fight;

    [Kept]
    public CarrieMgr GetCarrier() => m_Carrier;

    [Kept]
    public WaveMgr GetWaveMgr() => m_WaveMgr;

    [Kept]
    public FightWeaponMgr GetWeaponMgr() => m_WeaponMgr;

    [Kept]
    public BuffMgr GetBuffMgr() => m_BuffMgr;

    [Kept]
    public PlayerData GetPlayerData() => m_PlayerData;

    [Kept]
    public FightPetMgr GetFightPetMgr() => m_PetMgr;

    /// <summary>The step to which the present gun has been raised.</summary>
    public int GetCurWpnQuality() => m_WeaponMgr.m_FirstGun is MainGun gun ? gun.m_RealWpnQuality : 0;

    // ---- setup ----

    /// <summary>Creates the hero's managers. The order matters, because some use others.</summary>
    public void Init()
    {
        var scene = General.mg.CurScene;
        m_WaveMgr = scene.GetWaveMgr()!;
        m_Carrier = new(this);
        m_WeaponMgr = new(this);
        m_PetMgr = new(this);
        m_BuffMgr = new(this);
        m_PlayerData = new(this, m_BuffMgr);
        m_Fight = new(this);
        m_Speed *= SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExSpeed);
        m_DamageRange = Node.Find("ModelNode/Damage")!;
        m_Rigidbody2D = Get<Body>()!;
        m_CircleCollider2D = Get<CircleCollider>()!;
        m_BackAct = Get<BeatBackAct>()!;
        m_BackAct.Init(this, m_Weight);
        m_Fight.SetRotateNode(RoleNode);
        m_WeaponMgr.InitGun();
        m_EnableVIT = scene.GetPassData() is { enableVIT: not 0 };
        if (m_EnableVIT)
            m_BuffMgr.AddBuff(BuffType.PlayerEnergy, 10, 10);
        m_InNormalScene = scene.IsNormalHandlePass();
        SetSafe(true, false);
    }

    static string CurPet => SystemMgr.Current.m_WeaponMgr.GetCurPet() ?? "";

    public void InitNormalPlayerInfo()
    {
        m_WeaponMgr.SetCurMainWeaponEnabled(false);
        m_PetMgr.ChangePet(CurPet);
        m_PlayerData.InitNormalData();
    }

    public void InitBranchPlayerInfo() => InitNormalPlayerInfo();

    public void InitHardPlayerInfo()
    {
        m_WeaponMgr.SetCurMainWeaponEnabled(false);
        m_PetMgr.GenerateTopSixPet(CurPet);
        m_PlayerData.InitNormalData();
    }

    public void InitCampPlayerInfo()
    {
        m_WeaponMgr.SetCurMainWeaponEnabled(false);
        m_PetMgr.GenerateAllPet();
        m_PlayerData.InitCampData();
    }

    public void InitChallengePlayerInfo()
    {
        m_WeaponMgr.SetCurMainWeaponEnabled(false);
        if (PassMgr.IsLastChallenge(General.mg.CurScene.GetPassData()?.id))
            m_PetMgr.GenerateAllPet();
        else
            m_PetMgr.ChangePet(CurPet);
        m_PlayerData.InitChallengeData();
    }

    public void InitCarPlayerInfo(string carPath)
    {
        const float wholeStage = 1e9f,
            speed = 6;
        m_WeaponMgr.SetCurMainWeaponEnabled(false);
        m_PlayerData.InitCarData();
        m_Carrier.SetCarrier(ResManager.Instance.LoadGameObject(carPath), wholeStage, speed, 1);
    }

    protected override void OnUpdate()
    {
        if (m_Fight == null)
            return;
        float dt = BaseScene.GetDtTime();
        m_Fight.Update();
        m_WeaponMgr.Update();
        m_PetMgr.Update(dt);
        m_BuffMgr.Update(dt);
        m_PlayerData.Update();
    }

    protected override void OnDestroy()
    {
        if (m_Fight == null)
            return;
        m_PlayerData.Destroy();
        m_Fight.Destroy();
        m_PetMgr.Destroy();
    }

    // ---- movement ----

    public void Move(float sx, float sy)
    {
        if (!m_LockMove)
            m_Fight.Move(sx, sy);
    }

    public void MoveCarMode(float sx, float sy)
    {
        if (!m_LockMove)
            m_Fight.MoveCarMode(sx, sy);
    }

    public void SetSpeed(Vector2 speed)
    {
        m_Rigidbody2D.Velocity = speed;
        if (m_InNormalScene)
            m_Fight.SetMoveAnimSpeed(speed.Length() / m_BaseSpeed);
    }

    public float GetSpeed()
    {
        float speed = m_Speed * (1 + m_BuffMgr.GetIncMoveSpeed());
        return m_EnableVIT && !m_BuffMgr.HasEnergy() ? speed * TiredSpeed : speed;
    }

    /// <summary>Keeps the hero from running for this many seconds of game time. A further call while he is locked restarts the first time.</summary>
    public void LockMove(float time)
    {
        if (time <= 0)
            return;
        m_Fight.Move(0, 0);
        m_LockMove = true;
        if (m_LockEnd.IsAlive())
            m_LockEnd.ResteTime();
        else
            m_LockEnd = Node.After(time, Clock.Game, () => SetLockState(false));
    }

    /// <summary>Lets the hero run again before the end of a lock.</summary>
    public void UnlockMove()
    {
        m_LockEnd?.Destroy();
        SetLockState(false);
    }

    public void SetLockState(bool lockState)
    {
        m_LockMove = lockState;
        if (!lockState)
            DestroyLockEffect();
    }

    /// <summary>Removes the effect, such as a web or ice, of the attack that holds the hero.</summary>
    public void DestroyLockEffect() => Node.Find(GameConstVal.LockEffect)?.Destroy();

    // ---- marks and colliders ----

    public void SetSafe(bool isSafe, bool varySafe)
    {
        SafeEffect1.Active = isSafe && !varySafe;
        DangerEffect1.Active = !isSafe && !varySafe;
    }

    public void SetColliderState(bool enable)
    {
        m_CircleCollider2D.Enabled = enable;
        m_Rigidbody2D.Velocity = default;
        m_Rigidbody2D.Simulated = enable;
        m_DamageRange.Active = enable;
    }

    /// <summary>Called when the hero gets into a vehicle, or out of one (null).</summary>
    public void SetCircleCollider2DEnable(bool enable, Node? carrier)
    {
        m_Fight.AdaptFireAngle();
        SetColliderState(enable);
        m_Fight.SetLockEnemy(null);
        EndBackAct();
        m_Angle = -1; // who got in while he ran would be tired by the whole ride
        if (enable)
            m_Fight.ClearAnimName();
        m_Fight.ShowReach(enable);
        m_Fight.SetRotateNode(enable ? RoleNode : carrier!);
    }

    // ---- vehicles, guns and pets for a limited time ----

    public void SetCarrier(Node carrier, float liveTime, float speed, float damageCoefficient) =>
        m_Carrier.SetCarrier(carrier, liveTime, speed, damageCoefficient);

    [Kept]
    public void DestroyCarrier(bool stopAudio) => m_Carrier.DestroyCarrier(stopAudio);

    public void ChangeWeapon(string weaponName, float keepTime, float damageCoefficient) => m_WeaponMgr.ChangeWeapon(weaponName, keepTime, damageCoefficient);

    public void ChangeThirdWeapon(string weaponName, float keepTime, float damageCoefficient) =>
        m_WeaponMgr.ChangeThirdWeapon(weaponName, keepTime, damageCoefficient);

    public void ChangePet(string petName, float keepTime, float damageCoefficient) => m_PetMgr.ChangeSecondPet(petName, keepTime);
}
