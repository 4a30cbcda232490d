namespace Vornic.DataMgr;

// Figures are bound to their production slots by index: whoever removes a slot binds all of them anew.
public partial class NpcMgr
{
    public NpcRedHeartItemDTO? GetRedHeartByIndex(int index) => m_Data.npcRedHeartList.ElementAtOrDefault(index);

    IEnumerable<NpcRedHeartItemDTO> SlotsOf(string? npcId) => m_Data.npcRedHeartList.Where(slot => slot.npcId == npcId);

    /// <summary>Gives every figure a slot. With <paramref name="task"/> all are bound anew, and those that nobody has used are thrown away.</summary>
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

    // The fullest slots come first, so that as little as can be is lost with those left over.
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

    // ---- production and upkeep ----

    /// <summary>Brings what the figures produce and use up to date.</summary>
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

    /// <summary>Only who stands in the camp is fed from its store, not all who are counted.</summary>
    public int EaterCount => m_Data.npcRedHeartList.Count;

    /// <summary>What the store can't give is not owed.</summary>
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

    /// <summary>Somebody who stands in the camp has a reward or drops for the player.</summary>
    public bool HasSomethingToTake =>
        m_Data.npcQuestList.Exists(figure =>
            (figure.npcId != Boy || GetShowBoyNpcState())
            && (figure.state == NpcState.UnReceived || GetRedHeartByIndex(figure.lockRedHeartIndex) is { curDropResNum: > 0 })
        );

    // ---- drops as a reward ----

    public bool ForceAddHeart(NpcQuestItemDTO entry) => GetRedHeartByIndex(entry.lockRedHeartIndex)?.ForceAddDropDes(1) ?? false;

    /// <summary>One for each figure in turn. What is left after so many rounds is lost.</summary>
    public void ShareOutDrops(int count, int rounds)
    {
        for (int round = 0; round < rounds; round++)
            foreach (var figure in m_Data.npcQuestList)
                if (count > 0 && ForceAddHeart(figure))
                    count--;
        SaveData();
    }

    // ---- picking up ----

    /// <summary>Hands over the medals that wait at a worker's slot.</summary>
    public int AddDiamond(int index, Vector3 showPosition)
    {
        int medals = GetRedHeartByIndex(index)?.PickUpDiamond() ?? 0;
        if (medals <= 0)
            return 0;
        SaveData();
        Grant(new(SpecialItemIdConstVal.MDT, medals, BehaviorTypeConstVal.OPT_CAMP_PICKUP_DIAMOND), showPosition);
        return medals;
    }

    /// <summary>For each item, the slots that one of it was picked from; a slot stands there once for each.</summary>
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
