namespace Vornic;

/// <summary>How far the player has come in the stages.</summary>
public class PassDTO
{
    /// <summary>The last stage of the normal line is won; it stays the current one.</summary>
    public bool passMaxPass;
    public bool hasOpenTankUi;
    public int curPassId = 100001,
        enterTimes;

    /// <summary>Vehicle missions waiting to be played.</summary>
    public List<int> branchPass = [];

    /// <summary>From when the next refill of the missions is counted; 0 or less is unset.</summary>
    public double recordTime = -1;
    public int enterCarPassTimes;

    /// <summary>Midnight of the day whose counters these are.</summary>
    public double LastFreshTime;
    public Dictionary<string, int> passTimesDic = [];
    public Dictionary<string, PassItemDTO> hardPassDic = [];
    public int curFBPPassOffset,
        curOBPPassOffset;

    /// <summary>All branch stages are won.</summary>
    public bool fBPPassed;

    /// <summary>Row of the branch stage that comes next, and by how many stages it was put off.</summary>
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

    /// <summary>1 won, 0 lost.</summary>
    public int CurFightResult = 1;

    /// <summary>Of a fight that is decided or a box that is opened, until it has paid.</summary>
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
