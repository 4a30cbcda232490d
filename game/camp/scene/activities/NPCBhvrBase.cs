namespace Vornic;

/// <summary>
/// Something that survivors do together. It picks its people from those inside its trigger and sends them to its children, the first
/// to the first. Runs aren't saved: what is broken off is paid by the settlement of unwatched time.
/// </summary>
public abstract class NPCBhvrBase : Component
{
    // The survivors' clips.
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

    /// <summary>Who is in the zone, in the order in which they came.</summary>
    protected readonly List<NpcBehavior> m_NpcBehaviors = [];

    protected static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;

    /// <summary>Starts it if its time has come and its people are there. True when it did; those at the fire and the pot say so too while they run.</summary>
    public abstract bool TriggerAct();

    public abstract bool IsActInProgress();

    /// <summary>Pays the periods that have passed. <paramref name="toNext"/>: a watched run has just paid for the present one.</summary>
    public abstract bool Settle(bool toNext);

    /// <summary>The setting with its number of drops, and the place that they are counted to.</summary>
    protected abstract (string Key, CampDropPoint Point) Reward { get; }

    /// <summary>The button that leads to its close-up.</summary>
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

    protected IEnumerable<NpcBehavior> Joinable(bool cook = false) => m_NpcBehaviors.Where(body => body.IsOn && body.CanJoinActivity(cook));

    /// <summary>Somebody says one of these lines.</summary>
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

    /// <summary>Drops the run's reward beside its people, the smaller shares beside the first, and books the run.</summary>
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
        layer?.FreshCampDropRes(true); // of periods that were still unpaid
    }
}
