namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.PassMgr"/>.</summary>
public class PassDTO
{
    /// <summary>Whether the last stage of the normal line is won. That stage then stays the current one.</summary>
    public bool passMaxPass;
    public bool hasOpenTankUi;
    public int curPassId = 100001,
        enterTimes;

    /// <summary>Vehicle missions waiting to be played.</summary>
    public List<int> branchPass = [];

    /// <summary>The time from which the next vehicle mission is counted. 0 or less if it was never set.</summary>
    public double recordTime = -1;
    public int enterCarPassTimes;

    /// <summary>The day (<see cref="Calendar.GameDay"/>) that the daily counters belong to.</summary>
    public double LastFreshTime;
    public Dictionary<string, int> passTimesDic = [];
    public Dictionary<string, PassItemDTO> hardPassDic = [];
    public int curFBPPassOffset,
        curOBPPassOffset;

    /// <summary>Whether all branch stages are won.</summary>
    public bool fBPPassed;

    /// <summary>The index of the next branch stage's table row, and by how many stages it was put off.</summary>
    public int fBPIndex = -1,
        fBPOffset;
    public bool oBPPassed;
    public int oBPIndex,
        oBPOffset;

    /// <summary>The line that the stage map shows: 1 normal, 5 hard.</summary>
    public int mainSceneType = 1;
    public int curHardPassId = 500001;
    public bool passMaxHardPass;
    public List<ChallengePassDTO> challengePassDTOs = [];
    public int challengePassIndex = -1,
        challengePassProgress,
        chllengeTimes;
    public int MaxDropGargabeNormalPassId,
        MaxDropGargabeHardPassId;

    /// <summary>The result of the last fight: 1 won, 0 lost.</summary>
    public int CurFightResult = 1;

    /// <summary>The reward of a finished fight or an opened box, until it has been paid.</summary>
    public FightAward? unpaidAward;
}

public class PassItemDTO
{
    public int passId,
        totalTimes,
        successTimes;

    public PassItemDTO() { }

    public PassItemDTO(int passId) => this.passId = passId;
}

public class ChallengePassDTO
{
    public int challengeIndex = -1,
        maxChallengePassProgress;
}
