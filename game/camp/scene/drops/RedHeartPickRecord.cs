namespace Vornic;

/// <summary>Collects the drops that one sweep of a finger picks up, and books them together: one grant for each item and one save for each file.</summary>
public sealed class RedHeartPickRecord : Component
{
    const float QuietSeconds = .8f;

    List<CampResDTO> m_CampDropRes = [];

    /// <summary>The slots that drops were picked from, by item id. A slot is listed once for each drop.</summary>
    Dictionary<int, List<NpcRedHeartItemDTO>> m_DropResInfo = [];
    float m_CurTime;
    long m_PickFrame = -1;
    bool m_Dirty;

    public bool JustPicked => m_PickFrame == Time.FrameCount;

    public void AddNpcHeartInfo(NpcRedHeartItemDTO slot, int dropId, Vector3 effectPos)
    {
        if (!m_DropResInfo.TryGetValue(dropId, out var slots))
            m_DropResInfo[dropId] = slots = [];
        slots.Add(slot);
        Picked(dropId, effectPos);
    }

    public void AddDropResInfo(CampResDTO drop, Vector3 dropPos)
    {
        if (m_CampDropRes.Contains(drop))
            GameLogger.LogError("数据结构重复添");
        else
            m_CampDropRes.Add(drop);
        Picked(drop.itemId, dropPos);
    }

    void Picked(int itemId, Vector3 position)
    {
        (m_Dirty, m_CurTime, m_PickFrame) = (true, 0, Time.FrameCount);
        Events.ShowRewardGetEffect.Send(itemId, 1, position);
    }

    protected override void OnUpdate()
    {
        if (m_Dirty && (m_CurTime += Time.Delta) > QuietSeconds)
            Flush(true);
    }

    // The game may be ended in the background without OnQuit.
    protected override void OnFocus(bool gained) => Flush(true);

    protected override void OnQuit() => Flush(true);

    public void Flush(bool saveNpcData)
    {
        if (!m_Dirty)
            return;
        // Emptied before booking, because each grant causes refreshes that call Flush again.
        var (ofPeople, ofPlaces) = (m_DropResInfo, m_CampDropRes);
        (m_DropResInfo, m_CampDropRes, m_Dirty) = ([], [], false);

        var drops = SystemMgr.Current.m_CampDropMgr;
        var taken = ofPlaces.FindAll(drop => drops.PickDropRes(drop, false));
        SystemMgr.Current.m_NpcMgr.PickHeartImp(ofPeople, saveNpcData);
        foreach (var (item, count) in taken.CountBy(drop => drop.itemId))
            GameItemFactory.GetInstance().AddItem(new ItemDTO(item, count, BehaviorTypeConstVal.OPT_CAMP_PICKUP_BUILD_RES));
        if (taken.Count > 0)
            drops.SaveData();
    }
}
