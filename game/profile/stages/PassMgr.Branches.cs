namespace Vornic.DataMgr;

// Branch stages (side stories). They come one after the other, each at a certain stage of the normal line, and the player can put them off.
public partial class PassMgr
{
    // Side stories whose victory has effects that aren't in PassBranch.csv.
    const int KnockKnock = 400003,
        MovingDay = 400004,
        BatteriesIncluded = 400009,
        AfterKnockKnock = 1007;
    static readonly string[] Freed = ["Npc_oldwoman", "Npc_boy", "Npc_doctor03", "Npc_human00", "Npc_human02", "Npc_human03", "Npc_human04"];

    static PassBranchItem? Branch(int index) => TemplateHelper.PassBranchConfig.items.ElementAtOrDefault(index);

    public PassBranchItem? GetBranchPassItem() => Branch(m_Data.fBPIndex);

    static int LastSerial => TemplateHelper.m_MaxNormalId % LineSize;

    int DueAt(PassBranchItem branch) => branch.mainPassId + m_Data.curFBPPassOffset + m_Data.fBPOffset;

    /// <summary>The branch stage that is due now, or -1.</summary>
    public int GetBranchPassId() => !m_Data.fBPPassed && GetBranchPassItem() is { } branch && DueAt(branch) == GetPassSerial() ? branch.passId : -1;

    /// <summary>The next branch stage if it belongs to this normal stage, or -1. Whether the player has put it off makes no difference here.</summary>
    [Kept]
    public int GetBranckId(int passId, int reviveTimes, int duration) =>
        !m_Data.fBPPassed && GetBranchPassItem() is { } branch && branch.mainPassId == passId % LineSize ? branch.passId : -1;

    public void DelayBranchPass()
    {
        m_Data.fBPOffset += Config.Int(ConfigKey.NUMBER_OFDELAY_PASS);
        SaveData();
    }

    /// <summary>
    /// After the line's last stage, a branch stage that was put off comes one step nearer with each fight, because there are no further stages.
    /// </summary>
    bool ApproachBranch()
    {
        if (m_Data.fBPPassed || GetBranchPassItem() is not { } branch || GetPassSerial() < LastSerial || DueAt(branch) <= LastSerial)
            return false;
        int fightsLeft = Math.Min(DueAt(branch) - LastSerial, Config.Int(ConfigKey.NUMBER_OFDELAY_PASS)) - 1;
        m_Data.fBPOffset += LastSerial + fightsLeft - DueAt(branch);
        return true;
    }

    /// <summary>Whether this branch stage has been won.</summary>
    public bool CheckBranchPassEnterd(int checkPassId) => m_Data.fBPPassed || GetBranchPassItem() is { } branch && checkPassId < branch.passId;

    public void ResetBranckPass()
    {
        StartBranches();
        SaveData();
    }

    void StartBranches()
    {
        m_Data.fBPIndex = m_Data.fBPOffset = m_Data.oBPIndex = m_Data.oBPOffset = 0;
        m_Data.fBPPassed = m_Data.oBPPassed = false;
        m_Data.curFBPPassOffset = m_Data.curOBPPassOffset = GetPassSerial() - 1;
    }

    void RepairBranches()
    {
        if (m_Data.fBPIndex < 0)
        {
            StartBranches();
            return;
        }
        if (m_Data.fBPPassed)
        {
            if (Branch(m_Data.fBPIndex + 1) == null)
                return;
            m_Data.fBPIndex++; // an update has added branch stages
            m_Data.fBPPassed = false;
        }
        else if (GetBranchPassItem() is not { } branch || DueAt(branch) >= GetPassSerial())
            return;
        // The player is beyond its stage: make it due now.
        m_Data.fBPOffset = 0;
        m_Data.curFBPPassOffset = Math.Max(0, GetPassSerial() - GetBranchPassItem()!.mainPassId);
    }

    // Grants the permanent items of won branch stages, which older versions didn't give.
    void MakeUpForBranches()
    {
        var items = GameItemFactory.GetInstance();
        foreach (var branch in TemplateHelper.PassBranchConfig.items.Take(m_Data.fBPIndex + (m_Data.fBPPassed ? 1 : 0)))
        foreach (int id in branch.mustGetPropId)
            if (items.GetItem(id) <= 0)
                items.AddItem(new ItemDTO(id, 1, BehaviorTypeConstVal.OPT_BRANCH_COMPENSATE));
    }

    /// <summary>Books a won branch stage. Returns true when it has changed the saved data, which the caller then saves.</summary>
    public bool GameWinForBranchInfo(int enterPassId)
    {
        var profile = SystemMgr.Current;
        if (enterPassId == KnockKnock)
            profile.m_MiscMgr.AddDialogue(AfterKnockKnock);
        if (m_Data.fBPPassed)
            return false;
        if (enterPassId == BatteriesIncluded)
        {
            profile.m_NpcMgr.SetShowBoyNpc(true);
            profile.m_NpcMgr.NpcQuestChange(FilterTypeConstVal.GET_ITEM, SpecialItemIdConstVal.NPC_BOY, 1);
        }
        if (enterPassId == MovingDay && General.mg.CurScene?.GetMainPlayerComp() is { } hero)
            foreach (string name in Freed)
                hero.m_PlayerData.AddDropResIfNotExit(name, 1);
        if (GetBranchPassItem()?.passId != enterPassId)
            return false;
        if (Branch(m_Data.fBPIndex + 1) != null)
            m_Data.fBPIndex++;
        else
            m_Data.fBPPassed = true;
        return true;
    }
}
