namespace Vornic;

/// <summary>A pet that fights for the hero and can't be hurt. One of its four states is active at a time.</summary>
public abstract class BasePet : Component
{
    [NotCopied]
    public Player m_Player = null!;

    [NotCopied]
    public PetAutoPath m_AutoPath = null!;

    [NotCopied]
    public PetLockMonsterState m_LockState = null!;

    [NotCopied]
    public PetAtkState m_AtkState = null!;

    [NotCopied]
    public int m_Guid = -1;

    [NotCopied]
    public float CircleRadio;

    [NotCopied]
    public bool InCameraView;

    PetFlashToFollowState m_FlashState = null!;
    PetPursueState m_PursueState = null!;
    PetBaseState? m_CurState;
    Body body = null!;
    CircleCollider collider = null!;
    Animator animator = null!;
    Node m_NameNode = null!;
    string m_CurPetName = "";
    bool airborne;

    /// <summary>The name of the pet's item, which its template and table columns also have.</summary>
    public abstract string ItemName { get; }

    /// <summary>Whether the pet's animation starts again when it is requested while it plays.</summary>
    protected virtual bool RestartsClips => false;

    public virtual void Init(Node playerGo, int guid)
    {
        (m_Player, m_Guid) = (playerGo.Get<Player>()!, guid);
        (body, collider, animator) = (Get<Body>()!, Get<CircleCollider>()!, Node.GetBelow<Animator>()!);
        m_AutoPath = Node.Add<PetAutoPath>();
        CircleRadio = collider.Radius * Node.LocalScale.X;
        m_NameNode = Node.Find(GameConstVal.NameNode)!;
        (m_FlashState, m_PursueState, m_LockState, m_AtkState) = (
            Get<PetFlashToFollowState>()!,
            Get<PetPursueState>()!,
            Get<PetLockMonsterState>()!,
            Get<PetAtkState>()!
        );
        foreach (var state in (ReadOnlySpan<PetBaseState>)[m_FlashState, m_PursueState, m_LockState, m_AtkState])
            state.Init(playerGo, this);
        Appear();
        InitName();
    }

    void InitName() => Events.AddPetName.Send(m_Guid, TemplateHelper.GetItemDataByName(ItemName)!.gamename, 1, m_NameNode);

    protected virtual void Appear() => ChangeToFlashState();

    protected override void OnDestroy()
    {
        if (m_Guid >= 0)
            Events.AddPetName.Send(m_Guid, GameConstVal.EmepyStr, -1, m_NameNode);
    }

    // ---- states ----

    public PetBaseState? GetCurState() => m_CurState;

    public void ChangeToFlashState() => ChangeState(m_FlashState);

    public void ChangeToPursueState() => ChangeState(m_PursueState);

    public void ChangeToLockMonsterState() => ChangeState(m_LockState);

    public void ChangeToAtkState(Monster monster)
    {
        EndCurState();
        m_AtkState.SetLockMonster(monster);
        ChangeState(m_AtkState);
    }

    /// <summary>Looks for a new target for the pet. Returns whether there is one.</summary>
    public bool CheckLockMonsterState() => m_LockState.CheckState();

    void ChangeState(PetBaseState state)
    {
        EndCurState();
        m_CurState = state;
        state.StartState();
    }

    void EndCurState()
    {
        if (m_CurState is not { } state)
            return;
        m_CurState = null;
        state.EndState();
        SetSpeed(default);
    }

    protected override void OnUpdate() => m_CurState?.Update(BaseScene.GetDtTime());

    // ---- body and animation ----

    [Kept]
    public PetAutoPath GetAutoPathComp() => m_AutoPath;

    public void SetSpeed(Vector2 velocity) => body.Velocity = velocity;

    public void FaceAlong(Vector3 way) => Node.LocalAngles = new(0, 0, EZMath.SignedAngleBetween(way, Vector3.UnitY));

    /// <summary>The distance between the centres of the pet and a monster that touch each other.</summary>
    public float Touching(Monster monster) => CircleRadio + monster.Get<CircleCollider>()!.Radius * monster.Node.LocalScale.X;

    /// <summary>Lets the pet pass through everything while it jumps.</summary>
    public void SetColliderTriggerEnable(bool isTrigger)
    {
        airborne = isTrigger;
        collider.IsTrigger = airborne || !InCameraView;
    }

    // Off screen, the pet passes through walls to take a shorter way.
    protected override void OnVisible() => SetInView(true);

    protected override void OnHidden() => SetInView(false);

    void SetInView(bool inView)
    {
        InCameraView = inView;
        if (m_Guid >= 0)
            SetColliderTriggerEnable(airborne);
    }

    [Kept]
    public void SetAnimSpeed(float speed) => animator.Speed = speed;

    public void PlayAnim(string name, float normalizedTime = 0)
    {
        if (name == m_CurPetName && !RestartsClips)
            return;
        m_CurPetName = name;
        PlayAnimAbs(name, normalizedTime);
    }

    public void PlayAnimAbs(string name, float normalizedTime = 0) => animator.Play(name, -1, normalizedTime);
}
