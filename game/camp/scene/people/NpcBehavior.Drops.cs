namespace Vornic;

// What the survivor has produced: an icon at his feet for each drop, and a bubble with the medals that a builder has earned.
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

    /// <summary>A random point beside the survivor, for a drop.</summary>
    public Vector3 GetHeartPos() => CampDropRes.Around(Node.Position, DropReach);

    /// <summary>Brings the icons of the survivor's drops up to date in the next frame.</summary>
    /// <param name="withDelay">True: new icons appear within <see cref="QuickDelay"/>. False: one by one, within some seconds.</param>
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

    /// <summary>Shows one icon for each of the survivor's drops. New ones appear after a random time between the two delays.</summary>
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
        // Icons that are left belong to his former entry and would bring nothing.
        foreach (var icon in unmatched)
            Remove(icon);
    }

    /// <summary>Adds the drops that the survivor has produced since the last call.</summary>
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
