namespace Vornic.DataMgr;

// Branch stages come one after another, each at its place in the normal line, and can be put off.
public partial class PassMgr
{
    // These three do more when they are won than their rows in PassBranch.csv say.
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

    /// <summary>The next branch stage if its own place is this stage, however often it was put off; else -1.</summary>
    public int GetBranckId(int passId, int reviveTimes, int duration) =>
        !m_Data.fBPPassed && GetBranchPassItem() is { } branch && branch.mainPassId == passId % LineSize ? branch.passId : -1;

    public void DelayBranchPass()
    {
        m_Data.fBPOffset += Config.Int(ConfigKey.NUMBER_OFDELAY_PASS);
        SaveData();
    }

    /// <summary>After the last stage of the line there is none left to wait for: there every fight brings a branch stage one nearer.</summary>
    bool ApproachBranch()
    {
        if (m_Data.fBPPassed || GetBranchPassItem() is not { } branch || GetPassSerial() < LastSerial || DueAt(branch) <= LastSerial)
            return false;
        int fightsLeft = Math.Min(DueAt(branch) - LastSerial, Config.Int(ConfigKey.NUMBER_OFDELAY_PASS)) - 1;
        m_Data.fBPOffset += LastSerial + fightsLeft - DueAt(branch);
        return true;
    }

    /// <summary>Whether this branch stage lies behind the player.</summary>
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

    bool RepairBranches()
    {
        if (m_Data.fBPIndex < 0)
        {
            StartBranches();
            return true;
        }
        if (m_Data.fBPPassed)
        {
            if (Branch(m_Data.fBPIndex + 1) == null)
                return false;
            m_Data.fBPIndex++; // there are new ones
            m_Data.fBPPassed = false;
        }
        else if (GetBranchPassItem() is not { } branch || DueAt(branch) == GetPassSerial() || DueAt(branch) > GetPassSerial() && GetPassSerial() < LastSerial)
            return false;
        // The player has gone past it, or no stage is left on which it could come: it is due at once.
        m_Data.fBPOffset = 0;
        m_Data.curFBPPassOffset = Math.Max(0, GetPassSerial() - GetBranchPassItem()!.mainPassId);
        return true;
    }

    // What branch stages give for good, for those who won them before they gave it.
    void MakeUpForBranches()
    {
        var items = GameItemFactory.GetInstance();
        foreach (var branch in TemplateHelper.PassBranchConfig.items.Take(m_Data.fBPIndex + (m_Data.fBPPassed ? 1 : 0)))
        foreach (int id in branch.mustGetPropId)
            if (items.GetItem(id) <= 0)
                items.AddItem(new ItemDTO(id, 1, BehaviorTypeConstVal.OPT_BRANCH_COMPENSATE));
    }

    /// <summary>True when the record changed. The caller saves.</summary>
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
