namespace Vornic;

/// <summary>A survivor in a fight. He has one behaviour at a time, set by whoever creates him.</summary>
public abstract class FightNpcPlayer : Component
{
    public enum NpcBehaviorType
    {
        None,
        Trapped,
        Rescuing,
        Rescued,
        FoolAppear,
        CloseToRole,
        FarAwayRole,
    }

    // csharpier-ignore-start
    /// <summary>Everything that can be brought home from a fight to the camp, by the names and ids of its items.</summary>
    public enum FightDropNPC
    {
        RubbishDumpProp = 8020,
        bread = 90001, wood, stone, iron, water, medicalKits,
        Npc_boy, Npc_cook, Npc_doctor01, Npc_doctor03, Npc_human00, Npc_human01, Npc_human02, Npc_human03, Npc_human04, Npc_human05,
        Npc_oldwoman, Npc_police01, Npc_police02, Npc_police03, Npc_rich, Npc_worker, Npc_drstrange, Npc_recycle, Npc_worker01,
        photo1, photo2, photo3, photo4, photo5, photo6,
        Npc_human06 = 90038, Npc_human07, Npc_human08, Npc_human09, Npc_human10, Npc_human11, Npc_human12, Npc_human13, Npc_human14, Npc_human15,
    }
    // csharpier-ignore-end

    public const string TaskNodeName = "TaskNode";

    public static string PathOf(FightDropNPC who) => $"Prefabs/Campsite/NpcFight/{who}";

    public NpcBehaviorType m_BehaviorType;
    protected FightNpcBaseBehavior? m_CurBehavior;
    Animator m_Animator = null!;
    Body m_Rigidbody2D = null!;
    PetAutoPath? m_AutoPath;
    string m_CurAnimName = "";

    /// <summary>Whether the survivor's feet are on screen, with a small margin: he leaves for a point just outside of it.</summary>
    public bool InCameraView => Camera.Main?.IsInView(Node.Position, margin: -.04f) ?? false;

    protected override void OnCreate()
    {
        m_Animator = Node.GetBelow<Animator>()!;
        m_Rigidbody2D = Get<Body>()!;
        InitBehavior();
    }

    /// <summary>Sets the hero. If null, the hero of the current scene is used.</summary>
    public abstract void Init(Node? playerGo = null);

    /// <summary>Shows the progress of the survivor's rescue, from 0 to 1.</summary>
    public abstract void FreshProgress(float progress);

    protected abstract void InitBehavior();

    public void SetBehavior(NpcBehaviorType npcBehaviorType)
    {
        m_BehaviorType = npcBehaviorType;
        InitBehavior();
    }

    public void EndCurBehavior()
    {
        m_CurBehavior?.EndBehavior();
        m_CurBehavior = null;
    }

    public void PlayAnim(string name)
    {
        if (name != m_CurAnimName)
            m_Animator.Play(m_CurAnimName = name);
    }

    public void BroadPlotTips(int plotId)
    {
        if (plotId > 0)
            Events.ShowFightPlotByID.Send(plotId);
    }

    [Kept]
    public int GetNpcId() => 1;

    /// <summary>A node above the survivor's head, for bars and speech bubbles.</summary>
    public Node GetTaskUINode() => Node.Find(TaskNodeName)!;

    public PetAutoPath GetAutoPathComp() => m_AutoPath ??= Node.Add<PetAutoPath>();

    public void SetSpeed(float x, float y) => m_Rigidbody2D.Velocity = new(x, y);

    [Kept]
    public void SetCollionEnable(bool enable)
    {
        Get<Collider>()!.Enabled = enable;
        SetSpeed(0, 0);
    }

    public void SetCollisionType(BodyKind type) => m_Rigidbody2D.Kind = type;

    public void DestroySelf() => Node.Destroy();
}
