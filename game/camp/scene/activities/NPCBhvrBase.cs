namespace Vornic;

/// <summary>
/// An activity of survivors in the camp's scene, such as the dance. It chooses survivors who are inside its trigger and sends each to one of
/// its child nodes. A run isn't saved: one that is interrupted is paid by <see cref="Settle"/>, like those while the player is away.
/// </summary>
public abstract class NPCBhvrBase : Component
{
    // Animation clips of the survivors.
    public const string Idle = "idle",
        Walk = "walk",
        Applaud = "applaud",
        Cheer = "cheer",
        Cooking = "cooking",
        Dance = "dance";
    public const string Sit = "sit",
        Sit_Idle = "sit_idle",
        Sit_Talking = "sit_talking",
        Sit_Warm = "sit_warm",
        Sit_Cheer = "sit_cheer",
        Sit_Applaud = "sit_applaud";

    /// <summary>The survivors inside the activity's trigger, in the order in which they came.</summary>
    protected readonly List<NpcBehavior> m_NpcBehaviors = [];

    protected static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;

    /// <summary>Starts the activity if it is due and enough survivors are there. True when it has started; gatherings also return true while they run.</summary>
    public abstract bool TriggerAct();

    public abstract bool IsActInProgress();

    /// <summary>Pays for the activity's periods since it was last paid. With <paramref name="toNext"/> a run on screen has already paid for the present one.</summary>
    public abstract bool Settle(bool toNext);

    /// <summary>The setting that holds the number of drops for a run of the activity, and the place that they are saved with.</summary>
    protected abstract (string Key, CampDropPoint Point) Reward { get; }

    /// <summary>The button for the activity's close-up.</summary>
    protected abstract Button EyeOf(CampsiteUI camp);

    protected void ShowEye(bool shown)
    {
        if (CampsiteUI.Current is { } camp)
            EyeOf(camp).Node.Active = shown;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag == GameConstVal.NPCTag && other.Get<NpcBehavior>() is { } body && !m_NpcBehaviors.Contains(body))
            m_NpcBehaviors.Add(body);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Tag == GameConstVal.NPCTag)
            m_NpcBehaviors.RemoveAll(body => body.Node == other.Node);
    }

    protected IEnumerable<NpcBehavior> Joinable(bool cook = false) => m_NpcBehaviors.Where(body => body.IsEnabledInScene && body.CanJoinActivity(cook));

    /// <summary>Shows a random one of these lines over a survivor.</summary>
    public static void AddTips(NpcBehavior npcBehavior, int[] tipsId, float destroyTime, bool useSitNode)
    {
        if (tipsId.Length > 0)
            AddTips(npcBehavior, tipsId[GameRandom.Cosmetic.Range(0, tipsId.Length)], destroyTime, useSitNode);
    }

    public static void AddTips(NpcBehavior npcBehavior, int tipsId, float destroyTime, bool useSitNode)
    {
        if (CampsiteUI.Current is not { } camp)
            return;
        var bubble = ResManager.Instance.LoadGameObject(Wndid.CampNpcBhvrDialogNode, camp.m_SpeechNode).Get<CampNpcBhvrDialogNode>()!;
        bubble.Init(useSitNode ? npcBehavior.GetTaskUISitNode() : npcBehavior.GetTaskUINode(), destroyTime);
        bubble.SetPlotId(tipsId);
    }

    /// <summary>Drops a run's reward in equal shares beside its survivors, and marks the run as paid.</summary>
    protected void Pay(IReadOnlyList<NpcBehavior> people)
    {
        var (drops, layer) = (SystemMgr.Current.m_CampDropMgr, CampsiteUI.Current?.m_NpcBhvrReward);
        var row = drops.GetResDropItem();
        int total = (int)(Config.Int(Reward.Key) * row.bhvrDropTimes);
        for (int i = 0; i < people.Count; i++)
        for (int share = (total + i) / people.Count; share > 0; share--)
        {
            if (drops.AddCampRes(row, (int)Reward.Point, false) is not { } drop)
                continue;
            drops.AddCampRes(drop, false);
            layer?.AddResByNpcPos(people[i].GetHeartPos(), drop);
        }
        drops.SaveData();
        Settle(toNext: true);
        layer?.FreshCampDropRes(true); // Settle may have added drops for earlier periods
    }
}
