/*
 * Describes the buildings that wear out as static records, so that code for wear and rewards can
 * be written once and be given a building. A BehaviorField returns a reference into the record it
 * is passed, so the same call serves to read and to assign. Of finds a building by its
 * RepairGoodsType, and Activities finds what takes place there.
 */
using static Vornic.BehaviorTypeConstVal;
using static Vornic.ConfigKey;

namespace Vornic.DataMgr;

/// <summary>Returns a reference to a field of the camp's saved data.</summary>
delegate ref T BehaviorField<T>(NPCBhvrDTO record);

/// <summary>A building that wears out: its fields in the saved data and its settings.</summary>
sealed record CampBuilding(
    BehaviorField<double> OkTime,
    BehaviorField<int> Repairs,
    string KeepKey,
    string PriceKey,
    string DropKey,
    int Operation,
    CampDropPoint Point
)
{
    // csharpier-ignore-start
    public static readonly CampBuilding
        BonFire = new(r => ref r.BonFireOkTime, r => ref r.BonFireRepairTimes, CAMP_FIREKEEPTIME,  CAMP_FIREREPAIRTAKE,  CAMP_FIREREPAIRFALL,  CAMP_REPAIR_FIRE,   CampDropPoint.Warm),
        Movie   = new(r => ref r.MovieOkTime,   r => ref r.MovieRepairTimes,   CAMP_MOVIEKEEPTIME, CAMP_MOVIEREPAIRTAKE, CAMP_MOVIEREPAIRFALL, CAMP_REPAIR_MOVIE,  CampDropPoint.Movie),
        Slider  = new(r => ref r.SliderOkTime,  r => ref r.SliderRepairTimes,  CAMP_SLIDEKEEPTIME, CAMP_SLIDEREPAIRTAKE, CAMP_SLIDEREPAIRFALL, CAMP_REPAIR_SLIDER, CampDropPoint.Slider),
        Cook    = new(r => ref r.CookOkTime,    r => ref r.CookRepairTimes,    CAMP_COOKKEEPTIME,  CAMP_COOKREPAIRTAKE,  CAMP_COOKREPAIRFALL,  CAMP_REPAIR_COOK,   CampDropPoint.Cook);
    // csharpier-ignore-end

    public static readonly CampBuilding[] All = [BonFire, Movie, Slider, Cook];

    /// <summary>
    /// A type without a building here throws, so a new one needs its own case.
    /// </summary>
    public static CampBuilding Of(RepairGoodsType type) =>
        type switch
        {
            RepairGoodsType.Slider => Slider,
            RepairGoodsType.BoneFire => BonFire,
            RepairGoodsType.Cook => Cook,
            RepairGoodsType.Movie => Movie,
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };

    /// <summary>
    /// Looked up on each call because CampActivity's static rows are themselves built from these
    /// buildings. BonFire yields Warm, Dance and Tale.
    /// </summary>
    public IEnumerable<CampActivity> Activities => CampActivity.All.Where(activity => activity.Building == this);
}
