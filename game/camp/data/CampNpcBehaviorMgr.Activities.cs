/*
 * Pays for the activities through one shared path, which the public methods enter with their
 * CampActivity. Stamp records when a run starts, and Settle and PayMissedRuns turn elapsed camp
 * time into drops. Each activity's Settled mark says up to when it is paid; it is negative until
 * RenewSettlement sets it, and nothing is paid for missed runs before that. Times are seconds of
 * GetCampCurTime, not of the wall clock.
 */
namespace Vornic.DataMgr;

// Rewards of the activities. One that takes place while the player is away also pays, once for every full period in which its building worked.
public partial class CampNpcBehaviorMgr
{
    public void SaveWarmTime() => Stamp(CampActivity.Warm);

    public void SaveDanceTime() => Stamp(CampActivity.Dance);

    public void SaveTaleteTime() => Stamp(CampActivity.Tale);

    public void SaveMovieTime() => Stamp(CampActivity.Movie);

    public void SaveSliderTime() => Stamp(CampActivity.Slider);

    public void SaveCookTime() => Stamp(CampActivity.Cook);

    void Stamp(CampActivity activity)
    {
        activity.Started(m_Data) = GetCampCurTime();
        SaveData();
    }

    public double GetLastWarmTime() => m_Data.LastTriggerWarmTime;

    public double GetLastDanceTime() => m_Data.LastTriggerDanceTime;

    public double GetLastTriggerTaleteleTime() => m_Data.LastTriggerTaleteTime;

    public double GetLastTriggerMovieTime() => m_Data.LastTriggerMovieTime;

    public double GetLastTriggerSliderTime() => m_Data.LastTriggerSliderTime;

    public double GetLastTriggerCookTime() => m_Data.LastTriggerCookTime;

    // ---- paying: with toNext a run on screen has just dropped its own reward; without toNext the caller saves ----

    public bool CalcWarmReward(bool toNext) => Settle(CampActivity.Warm, toNext);

    public bool CalcDanceReward(bool toNext) => Settle(CampActivity.Dance, toNext);

    public bool CalcTaletellingReward(bool toNext) => Settle(CampActivity.Tale, toNext);

    public bool CalcMovieReward(bool toNext) => Settle(CampActivity.Movie, toNext);

    public bool CalcSlideRward(bool toNext) => Settle(CampActivity.Slider, toNext);

    public bool CalcCookReward(bool toNext) => Settle(CampActivity.Cook, toNext);

    bool Settle(CampActivity activity, bool toNext)
    {
        if (!toNext)
            return PayMissedRuns(activity);
        double started = activity.Started(m_Data);
        // The run on screen counts as paid up to its end. A slide ends early if the slider wears
        // out first.
        double runEnd = activity == CampActivity.Slider ? Math.Min(started + SliderDt, m_Data.SliderOkTime) : GetNextTime(started);
        // The mark only moves forward here, so time already paid for can't be paid again.
        activity.Settled(m_Data) = Math.Max(activity.Settled(m_Data), runEnd);
        double since = GetCampCurTime() - activity.Settled(m_Data);
        // Warm and Dance look for missed runs only when more than a full period has passed since
        // the mark; the others go straight to the check in PayMissedRuns.
        if (since > activity.Period || activity != CampActivity.Warm && activity != CampActivity.Dance)
            PayMissedRuns(activity);
        SaveData();
        return true;
    }

    /// <summary>
    /// With a period of 1800, a mark at 3600, the present at 9500 and a building that worked until
    /// 8000, 4400 seconds are unpaid. That makes 2 runs and moves the mark to 7200; the remaining
    /// 800 seconds count towards the next payment.
    /// </summary>
    bool PayMissedRuns(CampActivity activity)
    {
        // A reference, so that the addition below reaches the record. With a copy the same periods
        // would be paid again.
        ref double settled = ref activity.Settled(m_Data);
        double unpaid = Math.Min(GetCampCurTime(), activity.Building.OkTime(m_Data)) - settled;
        if (settled < 0 || unpaid < activity.Period)
            return false;
        int runs = (int)MathF.Floor((float)(unpaid / activity.Period));
        settled += activity.Period * runs;
        Drop(runs * Config.Int(activity.DropKey), activity.Point);
        return true;
    }

    public bool ReCalcRewardTime(bool forceFresh) => RenewSettlement(CampBuilding.BonFire, forceFresh);

    public bool ReCalcMovieRewardTime(bool forceFresh) => RenewSettlement(CampBuilding.Movie, forceFresh);

    public bool ReCalcSliderRewardTime(bool forceFresh) => RenewSettlement(CampBuilding.Slider, forceFresh);

    public bool ReCalcCookRewardTime(bool forceFresh) => RenewSettlement(CampBuilding.Cook, forceFresh);

    /// <summary>
    /// Sets the marks from which payment counts, and returns whether it changed one; saving is left
    /// to the caller. With force, marks already set are replaced too, so unpaid time before the new
    /// mark is dropped.
    /// </summary>
    bool RenewSettlement(CampBuilding building, bool force)
    {
        double now = GetCampCurTime();
        // The list is fixed before the loop because the loop changes the very marks the filter
        // tests.
        var due = building.Activities.Where(activity => force || activity.Settled(m_Data) < 0).ToList();
        foreach (var activity in due)
            activity.Settled(m_Data) = activity == CampActivity.Slider ? now : activity.RoundStart(now);
        return due.Count > 0;
    }

    // ---- drops ----

    /// <summary>Places drops. Their number is multiplied by a factor for the hero's level.</summary>
    void Drop(int count, CampDropPoint point)
    {
        // One row supplies both the factor and the drops. Fractions are cut off: a factor of 1.5
        // and a count of 3 place 4.
        var row = Drops.GetResDropItem();
        DropRes(row, (int)(row.bhvrDropTimes * count), (int)point);
    }

    public void DropRes(CampResDrop_paramsItem row, int dropCount, int dropPoint) => Drops.Scatter(row, dropCount, dropPoint);
}
