namespace Vornic;

/// <summary>
/// The camp's page, which also controls the 3D scene behind it. Both are kept while other pages are open.
/// The window may be released without ever having been opened.
/// </summary>
public sealed partial class CampsiteUI : BaseUi
{
    const string SceneRoot = "binansuo_03";
    const float HeartSeconds = 30,
        LevelUpSeconds = 1.1f;

    public Node m_TaskStateNode = null!,
        m_RedHeartNode = null!,
        m_SpeechNode = null!;

    [NotCopied]
    public Node m_FightNode = null!;

    [NotCopied]
    public RedHeartPickRecord m_RedHeartPickRecord = null!;

    [NotCopied]
    public CampNpcBhvrRewardCheck m_NpcBhvrReward = null!;

    Node? m_ControllerNode,
        m_Effects;
    bool m_WaitsForScene,
        m_NeedsFirstPass;

    // What starts when all survivors have been created.
    bool m_HasStepGuid;
    Action? m_StartAction;
    NpcQuestItemDTO? m_HasAchievement;
    bool m_BlocksForBodies,
        m_LevelIsUntold,
        m_TellsLevel;

    // Kept here because the window manager doesn't know a window while it opens.
    static CampsiteUI? current;

    static CampsiteUI() => Host.Ended += static () => current = null;

    /// <summary>The camp's window, shown or not, once it has been opened and has its scene.</summary>
    public static CampsiteUI? Current => current.IsAlive() && current.m_ControllerNode.IsAlive() ? current : null;

    /// <summary>The camp's window, only while it is shown.</summary>
    public static CampsiteUI? Shown => Current is { Node.ActiveInScene: true } camp ? camp : null;

    static NpcMgr Roster => SystemMgr.Current.m_NpcMgr;
    static CampGuidMgr Steps => SystemMgr.Current.m_CampGuidMgr;
    static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;
    static CampResDropMgr Drops => SystemMgr.Current.m_CampDropMgr;

    public Node GetTaskStateNodeTsf() => m_TaskStateNode;

    public Node GetRedHeartNodeTsf() => m_RedHeartNode;

    public RedHeartPickRecord GetHeartRecordTool() => m_RedHeartPickRecord;

    public CampNpcBhvrRewardCheck GetHeartRewardTools() => m_NpcBhvrReward;

    public Node GetFightNode() => m_FightNode;

    Node InScene(string path) => m_ControllerNode!.Find(path) ?? throw new InvalidOperationException($"The camp has no '{path}'.");

    void BlockInput() => General.mg.gGameCtrl.AddGlobalTouchMask(this);

    void FreeInput() => General.mg.gGameCtrl.RemoveGlobalTouchMask(this);

    // ---- opening ----

    public override void Init(object? arg)
    {
        m_WaitsForScene = true;
        Curtain.Await(Preloader.EnterCamp(), EnterWithScene);
    }

    // After a defence the page opens in the frame in which its scene begins to load.
    void EnterWithScene()
    {
        if (!m_WaitsForScene)
            return; // the page has been left
        m_WaitsForScene = m_ControllerNode == null && !FindScene();
        if (m_WaitsForScene)
            StartCoroutine(TryAgain());
        else
            Enter();

        IEnumerator TryAgain()
        {
            yield return null;
            EnterWithScene();
        }
    }

    bool FindScene()
    {
        m_ControllerNode = Scenes.Find(SceneRoot)?.Find("ControllerNode");
        if (m_ControllerNode == null)
            return false;
        current = this;
        m_ControllerNode.Active = true;
        m_FightNode = InScene("FightNode");
        m_RedHeartPickRecord = Node.Add<RedHeartPickRecord>();
        m_NpcBhvrReward = Node.Add<CampNpcBhvrRewardCheck>();
        m_NpcBhvrReward.Init(this, m_FightNode);
        m_CampsitePerformerComp = InScene("FightNode/MainRole").Get<CampsitePerformer>()!;
        m_CampsitePerformerComp.Watch(m_Monsters);
        ScreenAdapter.AdaptCamera(Camera.Main!);
        BindButtons();
        BindSights();
        Roster.NpcLeave();
        return true;
    }

    void Enter()
    {
        General.gameLight.Enabled = false;
        m_ControllerNode!.Active = true;
        FreshNodeInfo();
        Roster.FreshCampInfo();
        BindStandingBodies();
        if (SystemMgr.Current.m_MiscMgr.GetIsFirstOpenCampUi())
            Roster.FirstEnterFresh();
        CountAds();
        FindWhatIsDue();
        m_LevelIsUntold = Roster.CampShowLevel < Roster.CalCampLevel();
        m_TellsLevel = false;
        m_NeedsFirstPass = !m_LevelIsUntold;
        m_RedHeartPickRecord.Flush(true);
        m_NpcBhvrReward.FreshResReward();
        Hear(Events.TaskStateChanged, OnTaskStateChanged);
        Hear(Events.UIFresh, FreshCampStateInfo);
        AnnounceNewcomers();
        FreshBranchButton();
        Node.Every(HeartSeconds, Clock.Unpaused, FreshDropRedHeartData);
    }

    /// <summary>Brings every building and icon up to date.</summary>
    public void FreshNodeInfo()
    {
        if (!m_ControllerNode.IsAlive())
            return;
        FreshBuild(false);
        FreshCakeBuild(false);
        FreshSlderBuild();
        FreshRobotArmBuild();
        FreshMovieBuild();
        FreshCampLvState(false);
        FreshRecycleAndResState(false);
        FreshTaskIconState(false);
        FreshCampStateInfo();
    }

    // The order: first a step of the introduction, then an achievement's opening conversation, then an achievement's reward.
    void FindWhatIsDue()
    {
        int step = Steps.GetCurGuidStep();
        m_HasStepGuid = step >= 0;
        m_StartAction = m_HasStepGuid ? null : Roster.CheckAchievement();
        m_HasAchievement = m_HasStepGuid || m_StartAction != null ? null : Roster.CheckAchieve();
        m_BlocksForBodies = m_HasStepGuid || m_StartAction != null || m_HasAchievement != null;
        if (m_BlocksForBodies)
            BlockInput();
        if (m_HasStepGuid)
            Roster.SetShowBoyNpc(step != CampGuidMgr.BoyIsLostStep);
        FreshBoy();
    }

    void AnnounceLevel()
    {
        int level = Roster.CalCampLevel();
        m_TellsLevel = true;
        Sprites.Prepare([string.Format(ResPathDef.CAMP_LEVEL, level)]).LogFailure();
        foreach (var place in Steps.GetBuidPoss())
            PlayEffect(EffectConfig.Binansuo_shengji, place);
        BuffUpdateUI();
        AudioManager.Instance.PlayOneShot(AudioConfig.CAMP_UP);
        BlockInput();
        Node.After(LevelUpSeconds, Clock.Unpaused, Celebrate);

        void Celebrate()
        {
            (m_NeedsFirstPass, m_LevelIsUntold, Roster.CampShowLevel) = (true, false, level);
            UIManager.Instance.Show(Wndid.CampToUpgrade);
            FreeInput();
        }
    }

    /// <summary>Plays an effect that ends by itself. It is part of the camp's scene and can't be seen from other pages.</summary>
    public void PlayEffect(string path, Vector3 place)
    {
        if (!m_Effects.IsAlive())
            m_Effects = new("Effects", m_FightNode);
        ResManager.Instance.LoadGameObject(path, m_Effects).Position = place;
    }

    // ---- while it is open ----

    protected override void OnUpdate()
    {
        if (m_WaitsForScene)
            return;

        if (m_CurTaskList != Roster.NpcQuestList)
            BindStandingBodies();
        if (m_LevelIsUntold && !m_TellsLevel && !UIManager.Instance.HasPopup)
            AnnounceLevel();
        if (m_NeedsFirstPass)
            FirstPass();
        if (m_CreateIndex < m_CurTaskList.Count)
            CreateNpc();
        if (m_CreateIndex >= m_CurTaskList.Count)
            StartWhatIsDue();
        UpdateGate();
        FreshBillboardText();
        CheckClick();
    }

    void FirstPass()
    {
        m_NeedsFirstPass = false;
        foreach (var body in m_NpcBehav)
        {
            body.FreshDropInfo(true);
            body.FreshTaskState(true);
        }
        m_NpcBhvrReward.FreshCampDropRes(true);
        GenerateGuardUi();
        FreshGuardInfo();
    }

    void StartWhatIsDue()
    {
        if (m_BlocksForBodies)
            FreeInput();
        m_BlocksForBodies = false;
        // Waits until a new level has been announced and all popups are closed.
        if (m_LevelIsUntold || UIManager.Instance.HasPopup)
            return;
        var (step, words, achievement) = (m_HasStepGuid, m_StartAction, m_HasAchievement);
        (m_HasStepGuid, m_StartAction, m_HasAchievement) = (false, null, null);
        if (step)
            Steps.StartCurGuidStep();
        words?.Invoke();
        if (achievement != null)
            Roster.CheckReceiveAchieve(achievement, m_OldWamonIcon.Position);
    }

    void FreshDropRedHeartData()
    {
        if (!Steps.GetStepFinished(CampNpcBehaviorMgr.ShelterStep))
            return;
        m_RedHeartPickRecord.Flush(false);
        foreach (var body in m_NpcBehav)
            body.FreshDropRedHeartData();
        Roster.SaveData();
        Events.CampRedTips.Send();
    }

    void OnTaskStateChanged(int taskIndex, int state)
    {
        foreach (var body in m_NpcBehav)
            if (body.GetTaskIndex() == taskIndex)
                body.ForceFreshTaskState();
    }

    // ---- closing ----

    public override void Recycle()
    {
        Leave();
        base.Recycle();
    }

    public override void Release()
    {
        Leave();
        base.Release();
    }

    void Leave()
    {
        Life.FreshNpcBhvrInfo();
        m_WaitsForScene = false;
        if (m_ControllerNode == null)
            return;

        m_RedHeartPickRecord.Flush(true);
        Node.Get<CampNewGuidBase>()?.Destroy(); // an unfinished step starts again when the page is next opened
        EndCloseUp();
        m_Effects?.Destroy(); // they would begin again when the page is next opened
        SetRedHeartShow(false);
        DestroyMonster();
        General.gameLight.Enabled = true;
        if (m_ControllerNode.IsAlive())
            m_ControllerNode.Active = false;
    }
}
