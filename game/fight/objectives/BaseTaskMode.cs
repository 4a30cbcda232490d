namespace Vornic;

/// <summary>An objective of a stage. A kind cleans up first and ends last: the next one begins inside <see cref="EndTask"/>.</summary>
public abstract class BaseTaskMode : Component
{
    public enum TaskState
    {
        Wait,
        Begin,
        Ended,
    }

    /// <summary>When guarded crystals lose the stage: never, when all have fallen, or with the first.</summary>
    public enum CrystalRelation
    {
        None,
        And,
        Or,
    }

    const float m_UpdateDt = .067f,
        LastSeconds = 11,
        ArrowReach = 500;
    const int NoIcon = -1001;

    /// <summary>Its place in the order, and what waves call it by.</summary>
    public int m_Index;

    /// <summary>Texts of the objective's line, and of what is said over the fight.</summary>
    public List<int> m_TargetTipsId = [],
        m_PlotTipsId = [];

    /// <summary>Seconds, as the kind uses them; as a limit 0 means none.</summary>
    public float m_CountDownTime;

    /// <summary>Kills in whole percent.</summary>
    [NotCopied]
    public float Progress;

    protected Node? m_TargetTsf;
    protected Node m_PlayerTsf = null!;
    protected string m_Tips = "";
    protected bool m_StartCountDown;
    TaskModeMgr m_TaskModeMgr = null!;
    TaskState m_TaskState;
    float m_OriCountDownTime,
        m_CurTime = m_UpdateDt,
        m_CurClipTime;
    int m_OrderIndex;
    bool m_FirstUpTargetTip;

    protected static FightScene Scene => (FightScene)General.mg.CurScene;
    protected virtual FightTaskUiType m_FightArrowType => FightTaskUiType.Empty;

    /// <summary>Begun, and the clock runs.</summary>
    protected bool Running => m_TaskState == TaskState.Begin && BaseScene.GetDtTime() > 0;

    /// <summary>What the pointer leads to.</summary>
    public Node? Target => m_TargetTsf;

    public int GetIndex() => m_Index;

    public TaskState GetCurTaskState() => m_TaskState;

    public void SetOrderIndex(int index) => m_OrderIndex = index;

    public virtual void SetTargetTsf(Node? target) => m_TargetTsf = target;

    public virtual void Init(TaskModeMgr mgr, Node player)
    {
        (m_TaskModeMgr, m_PlayerTsf) = (mgr, player);
        m_TaskState = TaskState.Wait;
        m_OriCountDownTime = m_CountDownTime;
        Events.CreateTaskIcon.Send(m_OrderIndex, m_FightArrowType);
    }

    public virtual void BeginTask()
    {
        m_TaskState = TaskState.Begin;
        Events.TaskModeBegin.Send(m_Index);
        Events.TaskIconLight.Send(NoIcon, m_FightArrowType);
    }

    public virtual void EndTask()
    {
        if (m_TaskState != TaskState.Begin)
            return;
        m_StartCountDown = false;
        UpdatePointArrow(false);
        m_TaskState = TaskState.Ended;
        SetTargetTsf(null);
        ClearClock();
        Events.TaskModeEnd.Send(m_Index);
        Events.TaskIconLight.Send(m_OrderIndex, m_FightArrowType);
        m_TaskModeMgr.TaskCompleted(m_Index);
    }

    /// <summary>Ends what the kind listens to.</summary>
    protected virtual void Forget() { }

    /// <summary>The fight is over, however far this has come.</summary>
    public void Destroy() => Forget();

    // ---- what is said ----

    /// <summary>The dialogues that it may open.</summary>
    public virtual int[] Dialogues => [];

    protected void BroadTargetTips(int index, params object[] numbers)
    {
        if (index < m_TargetTipsId.Count)
            BroadTargetTips(TemplateHelper.GetTipsInCurLanguage(m_TargetTipsId[index], [.. numbers, "", "", ""]));
    }

    protected void BroadTargetTips(string tips)
    {
        Events.FightUiTopTips.Send(tips, m_FirstUpTargetTip);
        m_FirstUpTargetTip = true;
    }

    protected void BroadPlotTips(int index)
    {
        if (index < m_PlotTipsId.Count && m_PlotTipsId[index] > 0)
            Events.ShowFightPlotByID.Send(m_PlotTipsId[index]);
    }

    protected void BroadPlotTips(int index, string number)
    {
        if (index < m_PlotTipsId.Count && m_PlotTipsId[index] > 0)
            Events.ShowFightPlotByStr.Send(TemplateHelper.GetTipsInCurLanguage(m_PlotTipsId[index], number));
    }

    /// <summary>Opens a dialogue and goes on after its last line; at once where there is none. The hard line has no dialogues.</summary>
    protected static void ShowNewPlot(int id, Action callBack)
    {
        var ui = UIManager.Instance;
        bool known = id > 0 && Scene.GetSceneType() != PassType.HardPass;
        if (known && TemplateHelper.DialogueConfig.Get(id) == null)
        {
            GameLogger.LogError($"There is no dialogue {id}.");
            known = false;
        }
        if (known)
            ui.Show(Wndid.DialogueUI, id.ToString());
        if (known && ui.GetOpenPanelCompent<DialogueUI>(Wndid.DialogueUI) is { } window)
            window.m_Action = callBack;
        else
            callBack();
    }

    /// <summary>Points at the target from the edge of the screen, with the distance.</summary>
    protected void UpdatePointArrow(bool visible)
    {
        if (!Scene.IsNormalHandlePass() || m_TaskState != TaskState.Begin)
            return;
        if (visible && m_TargetTsf.IsAlive() && m_PlayerTsf.IsAlive())
        {
            var way = (m_TargetTsf.Position - m_PlayerTsf.Position) with { Z = 0 };
            if (way.Length() < ArrowReach)
            {
                Events.PointArrowAngle.Send(EZMath.SignedAngleBetween(way, Vector3.UnitY), $"{(int)way.Length()}m", m_FightArrowType);
                return;
            }
        }
        Events.PointArrowAngle.Send(-100, "", m_FightArrowType);
    }

    // ---- clocks ----

    /// <summary>The hold-out clock has started: waves may wait for it.</summary>
    protected void StartCountDown() => Events.TaskModeCountDown.Send(m_Index);

    protected static void ClearClock() => Events.FightUiModeCountDownTips.Send("", "");

    [Kept]
    public void ResetTime()
    {
        m_CountDownTime = m_OriCountDownTime;
        Events.FightUiModeCountDownTips.Send(m_Tips, UiTools.FormatTime(m_CountDownTime));
    }

    /// <summary>One frame of a countdown; it ticks audibly near its end.</summary>
    /// <returns>The seconds left.</returns>
    protected float BroadCoolDown(float time, bool endBroad)
    {
        float dt = BaseScene.GetDtTime();
        time -= dt;
        m_CurTime += dt;
        if (m_CurTime > m_UpdateDt)
        {
            m_CurTime = 0;
            if (time > 0)
                Events.FightUiModeCountDownTips.Send(m_Tips, UiTools.FormatTime(time));
        }
        if (time <= LastSeconds && (m_CurClipTime += dt) >= 1)
        {
            m_CurClipTime -= 1;
            AudioManager.Instance.PlayOneShot(AudioConfig.COUNTDOWN);
        }
        if (time > 0 || !endBroad)
            return time;
        ClearClock();
        EndTask();
        return time;
    }

    /// <summary>One frame of the objective's time limit, where it has one.</summary>
    protected void TimeLimitUp()
    {
        if (m_CountDownTime <= 0)
            return;
        m_CountDownTime = BroadCoolDown(m_CountDownTime, false);
        if (m_CountDownTime > 0)
            return;
        ClearClock();
        m_TaskModeMgr.TimeOver();
    }

    // ---- for the kinds that have zones or crystals below them ----

    protected void SetTriggerEventEnable(bool enable)
    {
        foreach (var zone in Node.GetAll<TriggerEvent>(hidden: true))
            if (zone.Get<Collider>() is { } collider)
                collider.Enabled = enable;
    }

    /// <summary>The crystals of this task, out of sight until it begins.</summary>
    protected CrystalCtrl? HideCrystals()
    {
        var crystals = Node.GetBelow<CrystalCtrl>();
        if (crystals != null)
            crystals.Node.Active = false;
        return crystals;
    }

    protected void JudgeCrystals(CrystalCtrl? group, CrystalRelation relation)
    {
        if (m_TaskState != TaskState.Begin || group == null || group.m_BaseCrystals.Count == 0)
            return;
        bool lost = relation switch
        {
            CrystalRelation.And => group.m_BaseCrystals.TrueForAll(crystal => crystal.GetICrystalDestroyed()),
            CrystalRelation.Or => group.m_BaseCrystals.Exists(crystal => crystal.GetICrystalDestroyed()),
            _ => false,
        };
        if (lost)
            Scene.GameLose();
    }
}
