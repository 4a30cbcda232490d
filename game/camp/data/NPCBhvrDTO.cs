namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.CampNpcBehaviorMgr"/>. Times are seconds of the camp's clock unless noted; below 0 means not set.</summary>
public class NPCBhvrDTO
{
    /// <summary>The day (<see cref="Calendar.GameDay"/>) that the daily counters belong to.</summary>
    public double LastFreshTime;

    /// <summary>The camp's clock, in milliseconds.</summary>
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

    /// <summary>The state of the shelter: 1 intact, 0 ruined.</summary>
    public int CampBuildState = 1;
    public int MovieRepairTimes,
        BonFireRepairTimes,
        SliderRepairTimes,
        CookRepairTimes,
        CampFightTimes;
}
