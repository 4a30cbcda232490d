using static Vornic.ConfigKey;
using static Vornic.DataMgr.CampNpcBehaviorMgr;

namespace Vornic.DataMgr;

/// <summary>
/// An activity of the survivors that takes place once in each period: where its times are saved (last start, paid until), and what it drops.
/// </summary>
sealed record CampActivity(
    CampBuilding Building,
    float Period,
    BehaviorField<double> Started,
    BehaviorField<double> Settled,
    string DropKey,
    CampDropPoint Point
)
{
    // csharpier-ignore-start
    public static readonly CampActivity
        Warm   = new(CampBuilding.BonFire, DayChangeSkyTime, r => ref r.LastTriggerWarmTime,   r => ref r.LastWarmSettlementRewardTime,   CAMP_FIREWARMBEHAVIORHEARTFALL,  CampDropPoint.Warm),
        Dance  = new(CampBuilding.BonFire, OneDayTime,       r => ref r.LastTriggerDanceTime,  r => ref r.LastDanceSettlementRewardTime,  CAMP_DANCEBEHAVIORHEARTFALL,     CampDropPoint.Dance),
        Tale   = new(CampBuilding.BonFire, OneDayTime,       r => ref r.LastTriggerTaleteTime, r => ref r.LastTaleteSettlementRewardTime, CAMP_FIRESTORYBEHAVIORHEARTFALL, CampDropPoint.Taletelling),
        Movie  = new(CampBuilding.Movie,   OneDayTime,       r => ref r.LastTriggerMovieTime,  r => ref r.LastMovieSettlementRewardTime,  CAMP_MOVIEBEHAVIORHEARTFALL,     CampDropPoint.Movie),
        Slider = new(CampBuilding.Slider,  SliderDt,         r => ref r.LastTriggerSliderTime, r => ref r.LastSliderSelementRewardTime,   CAMP_SLIDEBEHAVIORHEARTFALL,     CampDropPoint.Slider),
        Cook   = new(CampBuilding.Cook,    OneDayTime,       r => ref r.LastTriggerCookTime,   r => ref r.LastCookSettlementRewardTime,   CAMP_FIRECOOKBEHAVIORHEARTFALL,  CampDropPoint.Cook);
    // csharpier-ignore-end

    public static readonly CampActivity[] All = [Warm, Dance, Tale, Movie, Slider, Cook];

    /// <summary>The start of the activity's period that contains a time: of the day, or of the half-day for activities that take place more than once a day.</summary>
    public double RoundStart(double time) => Period < OneDayTime ? GetLastTime(time) : GetLastDayTime(time);
}
