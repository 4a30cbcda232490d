namespace Vornic.DataMgr;

// Production slots. Figures refer to their slots by index, so after removing a slot call ResetRedHeartInfo(true).
public partial class NpcMgr
{
    public NpcRedHeartItemDTO? GetRedHeartByIndex(int index) => m_Data.npcRedHeartList.ElementAtOrDefault(index);

    IEnumerable<NpcRedHeartItemDTO> SlotsOf(string? npcId) => m_Data.npcRedHeartList.Where(slot => slot.npcId == npcId);

    /// <summary>Gives every figure a slot. With <paramref name="task"/> all figures are bound again, and slots that had no figure are removed.</summary>
    public void ResetRedHeartInfo(bool task)
    {
        var slots = m_Data.npcRedHeartList;
        if (task)
        {
            slots.RemoveAll(slot => slot.HasFrozen && slot.WorkerHasFrozen);
            foreach (var slot in slots)
                slot.HasFocusOn = slot.WorkerHasFocusOn = false;
            foreach (var figure in m_Data.npcQuestList)
                figure.lockRedHeartIndex = figure.lockWorkerIndex = -1;
        }
        foreach (var figure in m_Data.npcQuestList)
        {
            if (SlotsOf(figure.npcId).Count() < Figures(figure.npcId!))
                slots.Add(new(figure.npcId!));
            Bind(figure);
        }
        foreach (var slot in slots)
        {
            slot.CheckDropHeartRrozen();
            slot.CheckWorkerRrozenStae();
        }
        SaveData();
    }

    // Binds the slots with the most drops first, because drops in slots without a figure are lost.
    void Bind(NpcQuestItemDTO figure)
    {
        if (figure.lockRedHeartIndex < 0 && SlotsOf(figure.npcId).Where(slot => !slot.HasFocusOn).MaxBy(slot => slot.curDropResNum) is { } drops)
        {
            drops.HasFocusOn = true;
            figure.lockRedHeartIndex = m_Data.npcRedHeartList.IndexOf(drops);
        }
        bool isFreeWorker = IsWorker(figure.npcId) && (figure.npcQuestId <= 0 || figure.state == NpcState.None);
        if (
            isFreeWorker
            && figure.lockWorkerIndex < 0
            && SlotsOf(figure.npcId).Where(slot => !slot.WorkerHasFocusOn).MaxBy(slot => slot.dropDiamondNum) is { } work
        )
        {
            work.WorkerHasFocusOn = true;
            figure.lockWorkerIndex = m_Data.npcRedHeartList.IndexOf(work);
        }
    }

    // ---- production and consumption ----

    /// <summary>Adds what the figures have produced and subtracts the supplies that they have used.</summary>
    public void FreshCampInfo()
    {
        if (SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.ShelterStep))
        {
            foreach (var slot in m_Data.npcRedHeartList)
                DtFreshDropRedHeartInfo(slot);
            Events.CampRedTips.Send();
        }
        foreach (var slot in m_Data.npcRedHeartList)
            slot.FreshWorkerState();
        FreshConsume();
        SaveData();
    }

    public void DtFreshDropRedHeartInfo(NpcRedHeartItemDTO slot) => slot.FreshNpcDropRes(Config.Int(ConfigKey.CAMP_NPC_FALL_TOTAL_TIME));

    /// <summary>The survivors who use supplies: only the figures in the camp, not everybody in the roster.</summary>
    public int EaterCount => m_Data.npcRedHeartList.Count;

    /// <summary>Subtracts the supplies used since the last time. What isn't in store doesn't become a debt.</summary>
    public void FreshConsume()
    {
        double days = m_Data.npcRedHeartList.Sum(slot => slot.BalanceConsume()) / DateTimeUtil.m_Day_Mills;
        foreach (var (itemId, perDay) in CampSupplies.Rations)
            SpendUpTo(itemId, days * perDay, BehaviorTypeConstVal.OPT_NPC_CONSUME);
    }

    static void SpendUpTo(int itemId, double amount, int operation)
    {
        amount = Math.Min(amount, Items.GetItem(itemId));
        if (amount > 0)
            Items.ReduceItem(new ItemDTO(itemId, amount, operation));
    }

    public void ResetHeartTime()
    {
        foreach (var slot in m_Data.npcRedHeartList)
            slot.ResetRedHeartTime();
        SaveData();
    }

    public void ResetConsumeTime()
    {
        foreach (var slot in m_Data.npcRedHeartList)
            slot.ResetConsume();
        SaveData();
    }

    /// <summary>True when a figure in the camp has a reward or drops that the player can take.</summary>
    public bool HasSomethingToTake =>
        m_Data.npcQuestList.Exists(figure =>
            (figure.npcId != Boy || GetShowBoyNpcState())
            && (figure.state == NpcState.UnReceived || GetRedHeartByIndex(figure.lockRedHeartIndex) is { curDropResNum: > 0 })
        );

    // ---- drops as a reward ----

    public bool ForceAddHeart(NpcQuestItemDTO entry) => GetRedHeartByIndex(entry.lockRedHeartIndex)?.ForceAddDropDes(1) ?? false;

    /// <summary>Gives each figure one drop in turn, until all are handed out. What is left after the last round is lost.</summary>
    public void ShareOutDrops(int count, int rounds)
    {
        for (int round = 0; round < rounds; round++)
            foreach (var figure in m_Data.npcQuestList)
                if (count > 0 && ForceAddHeart(figure))
                    count--;
        SaveData();
    }

    // ---- picking up ----

    /// <summary>Gives the player the medals in a builder's slot.</summary>
    public int AddDiamond(int index, Vector3 showPosition)
    {
        int medals = GetRedHeartByIndex(index)?.PickUpDiamond() ?? 0;
        if (medals <= 0)
            return 0;
        SaveData();
        Grant(new(SpecialItemIdConstVal.MDT, medals, BehaviorTypeConstVal.OPT_CAMP_PICKUP_DIAMOND), showPosition);
        return medals;
    }

    /// <summary>Books picked drops. <paramref name="picks"/> lists, by item id, the slot of each drop.</summary>
    public void PickHeartImp(Dictionary<int, List<NpcRedHeartItemDTO>> picks, bool saveData)
    {
        foreach (var (itemId, slots) in picks)
        {
            int taken = slots.Sum(slot => slot.PickUpDropRes($"{itemId}", 1));
            if (taken > 0)
                Items.AddItem(new ItemDTO(itemId, taken, BehaviorTypeConstVal.OPT_CAMP_PICKUP_NPC_RES));
        }
        if (saveData)
            SaveData();
    }
}
