namespace Vornic;

/// <summary>
/// The boy runs up to the hero and they talk; the hero takes a step towards him, they talk again, and the boy runs off. The fight isn't paused.
/// </summary>
public sealed class BoyPlotMode : BaseTaskMode, ISpawner
{
    enum Step
    {
        WaitingForPlace,
        Coming,
        Talking,
        Walking,
    }

    const float Forever = 9999999,
        BoyStays = 5;

    /// <summary>If the boy hasn't reached the hero after this many seconds, he talks from where he is.</summary>
    const float LongestRun = 10;

    public int m_NewPlotId = -1,
        m_NewPlotId2 = -1,
        m_NewPlotId3 = -1;

    public override int[] Dialogues => [m_NewPlotId, m_NewPlotId2, m_NewPlotId3];

    IEnumerable<string> ISpawner.Spawned => [FightNpcPlayer.PathOf(FightNpcPlayer.FightDropNPC.Npc_boy)];

    /// <summary>How many seconds the hero walks towards the boy.</summary>
    public float MoveTime = .3f;

    Player m_Player = null!;
    FightNormalNpcPlayer boy = null!;
    Step step;
    float m_LockX,
        m_LockY,
        m_CurMoveTime;
    bool blocks;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        Node.Active = false;
        m_Player = Scene.m_MainPlayerComp;
        base.Init(mgr, player);
    }

    public override void BeginTask()
    {
        Node.Active = true;
        m_Player.LockMove(Forever);
        base.BeginTask();
    }

    protected override void OnUpdate()
    {
        m_CurMoveTime += BaseScene.GetDtTime();
        switch (step)
        {
            case Step.WaitingForPlace when Scene.FirstFreeBornNode() is { } point:
                CallBoy(point);
                break;
            case Step.Coming when m_CurMoveTime > LongestRun:
                boy.EndCurBehavior();
                BoyArrived();
                break;
            case Step.Walking when m_CurMoveTime < MoveTime:
                m_Player.m_Fight.Move(m_LockX, m_LockY);
                break;
            case Step.Walking:
                m_Player.m_Fight.Move(0, 0);
                Talk(m_NewPlotId2, SendBoyAway);
                break;
        }
        // Stop blocking the input when the game is paused: the hero may have died, and the window that opens then needs taps.
        Block(step is Step.Coming or Step.Walking && BaseScene.TimeScale > 0);
    }

    void Begin(Step next) => (step, m_CurMoveTime) = (next, 0);

    void Block(bool block)
    {
        if (blocks == block)
            return;
        blocks = block;
        if (block)
            General.mg.gGameCtrl.AddGlobalTouchMask(this);
        else
            General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
    }

    void Talk(int dialogue, Action then)
    {
        Begin(Step.Talking);
        Block(false);
        ShowNewPlot(dialogue, then);
    }

    void CallBoy(BornNode point)
    {
        Begin(Step.Coming);
        boy = FightNormalNpcPlayer.Create(FightNpcPlayer.FightDropNPC.Npc_boy, point.Node.Position);
        boy.FightCloseToRoleBehavior!.SetPursueCallBack(BoyArrived);
        boy.SetBehavior(FightNpcPlayer.NpcBehaviorType.CloseToRole);
    }

    void BoyArrived() => Talk(m_NewPlotId, StepTowardBoy);

    void StepTowardBoy()
    {
        var way = boy.Node.Position - m_PlayerTsf.Position;
        (m_LockX, m_LockY) = (way.X, way.Y);
        Begin(Step.Walking);
    }

    void SendBoyAway()
    {
        boy.SetBehavior(FightNpcPlayer.NpcBehaviorType.FarAwayRole);
        boy.Node.Destroy(BoyStays);
        Talk(m_NewPlotId3, EndTask);
    }

    public override void EndTask()
    {
        BroadPlotTips(0);
        m_Player.UnlockMove();
        Node.Active = false;
        base.EndTask();
    }
}
