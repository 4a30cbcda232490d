/*
 * Keeps an expiry time on the camp's clock for each building that wears out, and handles its
 * repair. Opening a building draws a random expiry time. Once the clock passes it, the
 * GetNeedRepair methods report the building as worn out, and Repair takes the price, counts the
 * repair and draws a new time. The short public methods only pick a CampBuilding, whose accessors
 * reach the matching fields of m_Data. RenewOkTime changes m_Data without saving, so saving is
 * left to its callers.
 */
namespace Vornic.DataMgr;

// Bonfire, cinema, slide and cooking stall: they wear out after some days and have to be repaired.
public partial class CampNpcBehaviorMgr
{
    public void CampBoneFireActStart() => Open(CampBuilding.BonFire);

    public void CampMovieActStart() => Open(CampBuilding.Movie);

    public void CampSliderActStart() => Open(CampBuilding.Slider);

    public void CampCookActStart() => Open(CampBuilding.Cook);

    void Open(CampBuilding building)
    {
        // Forced, because a time that is already set would otherwise stay. The single save below
        // covers both renewals.
        RenewOkTime(building, force: true);
        RenewSettlement(building, force: true);
        SaveData();
    }

    public bool GetSliderActiveOpen() => Survivors.IsShowBuilding(SpecialAchievement.ACHIEVEMENT_SLIDER);

    public bool GetMovieActiveOpen() => Survivors.IsShowBuilding(SpecialAchievement.ACHIEVEMENT_MOVIE);

    public bool GetRobortArmOpen() => Steps.GetStepFinished(DrstrangeGuidStep) && Survivors.IsShowBuilding(SpecialAchievement.ACHIEVEMENT_ROBORTARM);

    /// <summary>
    /// The cinema and the slide depend on a claimed achievement step, the stall and the bonfire on
    /// a step of the introduction. CheckoutTime runs this over all buildings, so a building at
    /// another drop point needs its own case or that pass throws.
    /// </summary>
    bool IsOpen(CampBuilding building) =>
        building.Point switch
        {
            CampDropPoint.Movie => GetMovieActiveOpen(),
            CampDropPoint.Slider => GetSliderActiveOpen(),
            CampDropPoint.Cook => Steps.GetStepFinished(CookStep),
            CampDropPoint.Warm => Steps.GetStepFinished(BoneFireStep),
            _ => throw new ArgumentOutOfRangeException(nameof(building)),
        };

    // Play the construction of a building, if the camp's page is shown.
    public void BuildMovie(int plotId) => CampsiteUI.Shown?.BuildMovie(plotId);

    public void BuildSlider(int plotId) => CampsiteUI.Shown?.BuildSlider(plotId);

    public void BuildRobotArm(int plotId) => CampsiteUI.Shown?.BuildRobotArm(plotId);

    // ---- wear ----

    [Kept]
    public bool ReCalcElementTime(bool foreceFresh) => RenewOkTime(CampBuilding.BonFire, foreceFresh);

    [Kept]
    public bool ReClacMovieTime(bool foreceFresh) => RenewOkTime(CampBuilding.Movie, foreceFresh);

    [Kept]
    public bool ReClacSliderTime(bool foreceFresh) => RenewOkTime(CampBuilding.Slider, foreceFresh);

    [Kept]
    public bool ReCalcCookTime(bool foreceFresh) => RenewOkTime(CampBuilding.Cook, foreceFresh);

    bool RenewOkTime(CampBuilding building, bool force)
    {
        // Without force a set time stays, even one that has passed; otherwise a worn-out building
        // would work again without being paid for. Only a negative time, meaning not set, is
        // filled in.
        if (!force && building.OkTime(m_Data) >= 0)
            return false;
        // With the clock at 3600 and a draw of 2 days of 1800 seconds each, the building lasts
        // until 7200.
        building.OkTime(m_Data) = DaysAhead(building.KeepKey);
        return true;
    }

    [Kept]
    public double GetBonFireOkTime() => m_Data.BonFireOkTime;

    [Kept]
    public double GetMovieOkTime() => m_Data.MovieOkTime;

    [Kept]
    public double GetSliderOkTime() => m_Data.SliderOkTime;

    public bool GetNeedRepairBonFire() => IsWornOut(CampBuilding.BonFire);

    public bool GetNeedRepairMovie() => IsWornOut(CampBuilding.Movie);

    public bool GetNeedRepairSlider() => IsWornOut(CampBuilding.Slider);

    public bool GetNeedRepairCook() => IsWornOut(CampBuilding.Cook);

    /// <summary>
    /// An unset time of -1 must be ruled out first, or it would count as long past.
    /// </summary>
    bool IsWornOut(CampBuilding building) => building.OkTime(m_Data) >= 0 && GetCampCurTime() > building.OkTime(m_Data) && IsOpen(building);

    // ---- repair ----

    public int GetBornFireRepairTimes() => m_Data.BonFireRepairTimes;

    public int GetMoveRepairTimes() => m_Data.MovieRepairTimes;

    public int GetSliderRepairTimes() => m_Data.SliderRepairTimes;

    public int GetCookRepairTimes() => m_Data.CookRepairTimes;

    /// <summary>The price of a repair. It rises with each repair of the same building on one day.</summary>
    public RepairPrice GetRepairPrice(RepairGoodsType type)
    {
        var building = CampBuilding.Of(type);
        float[] factors = Config.Floats(ConfigKey.CAMP_BEHAVIOR_TAKE_PLUS);
        // The number of repairs picks the factor and stops at the last one: with three factors,
        // the first repair uses factors[0], the third and later ones factors[2]. CheckoutTime sets
        // the number back to 0 on a new day.
        float factor = factors[Math.Min(building.Repairs(m_Data), factors.Length - 1)];
        int[] price = Config.Ints(building.PriceKey);
        // The order of the setting matters: only entries 1 and 3 are amounts that rise, while
        // entry 2 is the id of the substitute.
        return new([new(price[0], Raised(price[1]), Raised(price[3]))], substituteId: price[2]);

        // Rounds up, so a factor of 1.5 turns 5 into 8.
        int Raised(int amount) => (int)MathF.Ceiling(factor * amount);
    }

    public bool RepairBonFire() => Repair(RepairGoodsType.BoneFire);

    public bool RepairMovie() => Repair(RepairGoodsType.Movie);

    public bool RepairSlider() => Repair(RepairGoodsType.Slider);

    public bool RepairCook() => Repair(RepairGoodsType.Cook);

    /// <summary>Repairs a building. Returns whether it works afterwards.</summary>
    bool Repair(RepairGoodsType type)
    {
        var building = CampBuilding.Of(type);
        double now = GetCampCurTime();
        if (now < building.OkTime(m_Data))
            return true;
        // Paying comes before the count rises, so the price reflects earlier repairs only. A
        // failed payment leaves count and expiry time as they were.
        if (!GetRepairPrice(type).Pay(building.Operation))
            return false;
        building.Repairs(m_Data)++;
        RenewOkTime(building, force: true);
        // Activities aren't paid for the time in which the building was broken.
        foreach (var activity in building.Activities)
            activity.Settled(m_Data) = Math.Max(activity.Settled(m_Data), activity.RoundStart(now));
        Drop(Config.Int(building.DropKey), building.Point);
        SaveData();
        // Comes after the drop, so that an open page is refreshed with the new state.
        CampsiteUI.Shown?.GetHeartRewardTools().FreshCampDropRes(false);
        return true;
    }
}
