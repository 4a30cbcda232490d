namespace Vornic;

/// <summary>The camp's clock, and what runs on it. Times are seconds of it unless said otherwise; below 0 means not set.</summary>
public class NPCBhvrDTO
{
    /// <summary>Midnight, in milliseconds, of the day whose counters these are.</summary>
    public double LastFreshTime;

    /// <summary>Milliseconds that the camp has lived.</summary>
    public double OnLineTime;
    public double LastTriggerWarmTime,
        LastTriggerDanceTime,
        LastTriggerTaleteTime,
        LastTriggerSliderTime,
        LastTriggerMovieTime,
        LastTriggerCookTime;
    public double LastWarmSettlementRewardTime = -1,
        LastDanceSettlementRewardTime = -1,
        LastTaleteSettlementRewardTime = -1,
        LastSliderSelementRewardTime = -1,
        LastMovieSettlementRewardTime = -1,
        LastCookSettlementRewardTime = -1;
    public double MovieOkTime = -1,
        BonFireOkTime = -1,
        SliderOkTime = -1,
        CookOkTime = -1;
    public double CampFightTime = -1;

    /// <summary>1 intact, 0 ruined.</summary>
    public int CampBuildState = 1;
    public int MovieRepairTimes,
        BonFireRepairTimes,
        SliderRepairTimes,
        CookRepairTimes,
        CampFightTimes;
}
