namespace Vornic;

/// <summary>
/// An objective of a stage. An override of <see cref="EndTask"/> has to call the base method last, because that starts the next objective.
/// </summary>
public abstract class BaseTaskMode : Component
{
    public enum TaskState
    {
        Wait,
        Begin,
        Ended,
    }

    /// <summary>How destroyed generators lose the stage: not at all, when all are destroyed, or as soon as one is.</summary>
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

    /// <summary>The objective's number. It sets the order, and waves refer to it.</summary>
    public int m_Index;

    /// <summary>The ids of the texts for the objective's line, and for the radio messages.</summary>
    public List<int> m_TargetTipsId = [],
        m_PlotTipsId = [];

    /// <summary>The objective's time in seconds. Its meaning depends on the kind of objective; 0 means no time limit.</summary>
    public float m_CountDownTime;

    /// <summary>The objective's kills as a whole percentage.</summary>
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

    /// <summary>Whether the objective's line only says what to do, without a count. It is then removed at the end, after which there may be a dialogue or the victory.</summary>
    protected virtual bool OnlyAsks => false;

    /// <summary>True while the objective is active and the game isn't paused.</summary>
    protected bool Running => m_TaskState == TaskState.Begin && BaseScene.GetDtTime() > 0;

    /// <summary>What the arrow at the edge of the screen points to while the objective is active.</summary>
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
        if (OnlyAsks)
            BroadTargetTips("");
        Events.TaskModeEnd.Send(m_Index);
        Events.TaskIconLight.Send(m_OrderIndex, m_FightArrowType);
        m_TaskModeMgr.TaskCompleted(m_Index);
    }

    /// <summary>Removes the objective's listeners from all events.</summary>
    protected virtual void Forget() { }

    /// <summary>Ends the objective with the fight, whether it is complete or not.</summary>
    public void Destroy() => Forget();

    // ---- texts and dialogues ----

    /// <summary>The dialogues that the objective may open.</summary>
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

    /// <summary>
    /// Opens a dialogue and calls back after its last line. Calls back at once if there is no such dialogue, and on the hard line, which has none.
    /// </summary>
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

    /// <summary>Shows an arrow at the edge of the screen that points to the target, with the distance.</summary>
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

    // ---- countdowns ----

    /// <summary>Tells waves that the countdown of the objective has started.</summary>
    protected void StartCountDown() => Events.TaskModeCountDown.Send(m_Index);

    protected static void ClearClock() => Events.FightUiModeCountDownTips.Send("", "");

    [Kept]
    public void ResetTime()
    {
        m_CountDownTime = m_OriCountDownTime;
        Events.FightUiModeCountDownTips.Send(m_Tips, UiTools.FormatTime(m_CountDownTime));
    }

    /// <summary>Updates a countdown. The last seconds are accompanied by a sound.</summary>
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

    /// <summary>Updates the objective's time limit, if it has one.</summary>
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

    // ---- for objectives with zones or generators ----

    protected void SetTriggerEventEnable(bool enable)
    {
        foreach (var zone in Node.GetAll<TriggerEvent>(includeInactive: true))
            if (zone.Get<Collider>() is { } collider)
                collider.Enabled = enable;
    }

    /// <summary>Returns the objective's generators and hides them until it begins.</summary>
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
