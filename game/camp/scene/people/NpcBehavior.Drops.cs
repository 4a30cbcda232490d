namespace Vornic;

// What he has produced: an icon at his feet for each drop, and a bubble for a builder's pay.
public partial class NpcBehavior
{
    const float DropReach = 1.2f,
        QuickDelay = .3f;

    readonly List<CampDropRes> m_DropIcons = [];
    WorkerRewardNode? m_WorkerRewardNode;
    bool m_FreshNpcDropInfo,
        m_FreshNpcDropInfoWidthDelay = true;

    NpcRedHeartItemDTO? Slot => Roster.GetRedHeartByIndex(m_TaskItem.lockRedHeartIndex);

    int WorkerUnits => Roster.GetRedHeartByIndex(m_TaskItem.lockWorkerIndex)?.dropDiamondNum ?? 0;

    /// <summary>Any point beside him.</summary>
    public Vector3 GetHeartPos() => CampDropRes.Around(Node.Position, DropReach);

    /// <summary>Has his icons brought up to date in the next frame.</summary>
    /// <param name="withDelay">New ones come within a moment; else one by one, within some seconds.</param>
    public void FreshDropInfo(bool withDelay)
    {
        (m_FreshNpcDropInfo, m_FreshNpcDropInfoWidthDelay) = (true, withDelay);
        FreshWorkerDrop();
    }

    void FreshDropsIfAsked()
    {
        if (!m_FreshNpcDropInfo)
            return;
        FreshDropRedHeart();
        (m_FreshNpcDropInfo, m_FreshNpcDropInfoWidthDelay) = (false, true);
    }

    void FreshDropRedHeart() => FreshDropRes(0, m_FreshNpcDropInfoWidthDelay ? QuickDelay : CampDropRes.LongestDelay);

    /// <summary>Makes his icons as many as his drops; the new ones appear between these two times from now.</summary>
    public void FreshDropRes(float startDelayTime, float endDelayTime)
    {
        var camp = CampsiteUI.Current!;
        camp.GetHeartRecordTool().Flush(true);
        var unmatched = new List<CampDropRes>(m_DropIcons);
        foreach (var (key, count) in Slot?.dropRes ?? [])
        {
            int item = Parse.Int(key);
            for (int i = 0; i < count; i++)
            {
                if (unmatched.Find(icon => icon.ItemId == item) is { } standing)
                    unmatched.Remove(standing);
                else
                    m_DropIcons.Add(
                        CampDropRes.Create(camp, item, GetHeartPos(), GameRandom.Cosmetic.Range(startDelayTime, endDelayTime), PickNpcDropResHeart)
                    );
            }
        }
        // After he was tied to another entry: these would show a reward and give none.
        foreach (var icon in unmatched)
            Remove(icon);
    }

    /// <summary>Lets him produce what is due.</summary>
    public void FreshDropRedHeartData()
    {
        if (Slot is not { } slot)
            return;
        int before = slot.curDropResNum;
        Roster.DtFreshDropRedHeartInfo(slot);
        if (slot.curDropResNum != before)
            FreshDropRedHeart();
    }

    void PickNpcDropResHeart(CampDropRes icon)
    {
        if (Slot is { } slot)
            CampsiteUI.Current!.GetHeartRecordTool().AddNpcHeartInfo(slot, icon.ItemId, icon.GetResPos());
        Remove(icon);
    }

    void Remove(CampDropRes icon)
    {
        m_DropIcons.Remove(icon);
        icon.Node.Destroy();
    }

    void FreshWorkerDrop()
    {
        if (WorkerUnits <= 0)
        {
            m_WorkerRewardNode?.Node.Destroy();
            return;
        }
        PlayIdle();
        if (!m_WorkerRewardNode.IsAlive())
            m_WorkerRewardNode = Bubble<WorkerRewardNode>(Wndid.WorkerRewardNode);
        m_WorkerRewardNode.Init(this, WorkerUnits);
        SetTaskNodeState();
    }

    public void RespondClickWorkerDiamond(Vector3 position)
    {
        m_WorkerRewardNode?.Node.Destroy();
        Roster.AddDiamond(m_TaskItem.lockWorkerIndex, position);
        PlayIdle();
    }
}
