namespace Vornic;

/// <summary>
/// A survivor in the camp. He stands, walks or plays another animation, drawn by weight, for its time, then draws the next. He walks in
/// straight lines and turns back when he bumps into something. Activities such as the dance take control of him for a while.
/// </summary>
public partial class NpcBehavior : Component
{
    /// <summary>The length of an animation that plays until something ends it.</summary>
    const float Held = 99999;

    // Set by the template, one entry for each animation: its clip, weight, seconds, and units walked a second. The first is standing idle.
    public string[] AnimName = [];
    public int[] AnimRate = [],
        AnimTime = [],
        AnimSpeed = [];

    /// <summary>Name of the animator's parameter for the speed of all clips.</summary>
    public string Speed = "Speed";

    protected string m_CurAnimName = "";
    Animator m_Animator = null!;
    Body m_Rigidbody2D = null!;
    CircleCollider m_Collision2D = null!;
    Vector2 m_SpeedVec;
    float m_AnimTime;
    bool m_WaitsAtRuin;
    Vector3? m_RecordPos;

    /// <summary>Whether an activity controls the survivor.</summary>
    public bool InActivity { get; private set; }

    /// <summary>Whether the survivor is busy: he doesn't walk about, can't be tapped and shows no bubble.</summary>
    public bool IsLocked => InActivity || m_WaitsAtRuin;

    static NpcMgr Roster => SystemMgr.Current.m_NpcMgr;

    bool MustRepair => IsTargetNpc(SpecialItemIdConstVal.NPC_WORKER01_STR) && SystemMgr.Current.m_CampNpcBhvrMgr.GetCampBuildActiveSelf() <= 0;

    /// <summary>Whether the survivor stands still until the player has tapped him.</summary>
    bool WaitsForPlayer => WorkerUnits > 0 || GetTaskState() == NpcState.UnReceived || MustRepair;

    protected override void OnCreate()
    {
        m_Animator = Node.GetBelow<Animator>()!;
        m_SkinnedMeshRender = Node.GetBelow<Model>()!;
        m_Rigidbody2D = Get<Body>()!;
        m_Collision2D = Get<CircleCollider>()!;
        CheckAnim();
    }

    protected override void OnUpdate()
    {
        FreshDropsIfAsked();
        if (IsLocked)
            return;
        if ((m_AnimTime -= BaseScene.GetDtTime()) < 0)
        {
            if (WaitsForPlayer)
                StandStill();
            else
                CheckAnim();
        }

        m_Rigidbody2D.Kind = m_SpeedVec == default ? BodyKind.Static : BodyKind.Dynamic;
        if (m_SpeedVec == default)
            return;
        Node.Up = new(m_SpeedVec, 0);
        m_Rigidbody2D.Velocity = m_SpeedVec;
    }

    protected override void OnCollisionEnter(Collider other) => m_SpeedVec = -m_SpeedVec;

    /// <summary>Removes the survivor from the scene with his bubbles and icons. What he has produced is kept in the roster.</summary>
    public void DestroyNpc()
    {
        CampsiteUI.Current?.ForgetBody(this);
        foreach (var widget in (Component?[])[m_TaskStateNode, m_DialogNode, m_WorkerRewardNode, .. m_DropIcons])
            widget?.Node.Destroy();
        Node.Destroy();
    }

    // ---- animations ----

    void CheckAnim()
    {
        int total = AnimRate.Sum();
        if (total <= 0)
            return;
        int index = 0;
        for (int left = GameRandom.Range(0, total); left >= AnimRate[index]; index++)
            left -= AnimRate[index];
        PlayAnim(index);
    }

    void PlayAnim(int index)
    {
        if (IsLocked || index >= AnimName.Length)
            return;
        m_AnimTime = AnimTime[index];
        PlayAnim(AnimName[index], false);
        var (sin, cos) = MathF.SinCos(GameRandom.Range(0, 360) * MathF.PI / 180);
        m_SpeedVec = new Vector2(cos, sin) * AnimSpeed[index];
    }

    public void PlayAnim(string name, bool force) => Play(name, force, 0);

    /// <summary>Starts a clip at its end, to play it backwards.</summary>
    public void PlayAnimFromEnd(string name, bool force) => Play(name, force, 1);

    protected virtual void Play(string name, bool force, float from)
    {
        if (name == m_CurAnimName && !force)
            return;
        m_CurAnimName = name;
        m_Animator.Play(name, fromProgress: from);
    }

    public void SetSpeed(float speed) => m_Animator.SetParameter(Speed, speed);

    void PlayIdle()
    {
        PlayAnim(0);
        if (WaitsForPlayer)
            m_AnimTime = Held;
    }

    /// <summary>Stops the survivor if he has to wait for the player.</summary>
    void CheckIdle()
    {
        if (WaitsForPlayer)
            StandStill();
    }

    public void SetAnimTime(float seconds) => m_AnimTime = seconds;

    void StandStill()
    {
        PlayAnim(0);
        m_AnimTime = Held;
    }

    /// <summary>Draws another animation for the survivor after some seconds, unless he has to wait for the player.</summary>
    void Resume(float after)
    {
        PlayAnim(0);
        SetAnimTime(WaitsForPlayer ? Held : after);
    }

    public void ResetOriAnim() => PlayIdle();

    public void PlayCheerAnim(float time)
    {
        if (IsLocked || IsTargetNpc(GameConstVal.Npc_OldWoman))
            return;
        PlayAnim(GameConstVal.Cheer, false);
        (m_SpeedVec, m_AnimTime) = (default, time);
    }

    /// <summary>The survivor cheers until <see cref="ResetOriAnim"/>.</summary>
    public void PlayCheerAnim(bool freshHeart)
    {
        if (freshHeart)
            FreshDropRedHeart();
        PlayCheerAnim(Held);
    }

    // ---- controlled by an activity or by the ruined shelter ----

    public bool CanJoinActivity(bool cook) => !IsLocked && !WaitsForPlayer && (cook || GetCampNpcItem().joinActivity != 0);

    public void SetNpcLock(bool locked)
    {
        InActivity = locked;
        FollowLock();
    }

    /// <summary>Makes the builder wait at the shelter while it is ruined. True while he waits there.</summary>
    public bool GenerateUiNodeState()
    {
        if (m_WaitsAtRuin == MustRepair)
            return m_WaitsAtRuin;
        m_WaitsAtRuin = MustRepair;
        FollowLock();
        return m_WaitsAtRuin;
    }

    void FollowLock()
    {
        m_SpeedVec = default;
        m_Rigidbody2D.Kind = BodyKind.Static;
        m_Collision2D.IsTrigger = IsLocked;
        SetTaskNodeState();
        if (!IsLocked)
            Resume(.1f);
        else if (!InActivity)
            PlayAnim(NPCBhvrBase.Idle, false);
    }

    /// <summary>Hides the builders while something is being repaired.</summary>
    public void SetWorkerActive(bool visible)
    {
        if (this is not WorkerNpcBehaviro || visible == (m_RecordPos == null))
            return;
        var back = m_RecordPos;
        m_RecordPos = visible ? null : Node.Position;
        Node.Position = back ?? new(10000, 0, 0);
    }
}
