/*
 * Seats survivors at the bonfire as a gathering that may run by day as well as by night, so it has
 * its own rule for being due instead of IsDueTonight.
 */
namespace Vornic;

/// <summary>Survivors warm themselves at the bonfire, once by day and once by night.</summary>
public sealed class NPCBhvrWarm : NPCBhvrGathering
{
    protected override (int, int) People => (2, 8);
    /// <summary>
    /// The 3.7 seconds for leaving cover the 3.4 of standing up.
    /// </summary>
    protected override (float, float, float) Seconds => (120, 3.7f, FireRestSeconds);
    protected override (string, CampDropPoint) Reward => (ConfigKey.CAMP_FIREWARMBEHAVIORHEARTFALL, CampDropPoint.Warm);

    protected override bool IsDue
    {
        get
        {
            double last = Life.GetLastWarmTime();
            // Both tests are needed: the same part of the day comes round again later, and a run
            // just before the change belongs to the other part.
            bool hasRun = Life.GetCurDayTime() == Life.GetCurDayTimeByTime(last) && Life.GetCampCurTime() - last < CampNpcBehaviorMgr.DayChangeSkyTime;
            return !hasRun && Life.GetToNextTimeTime() >= m_ToEndMinTime;
        }
    }

    public override bool Settle(bool toNext) => Life.CalcWarmReward(toNext);

    protected override void Stamp() => Life.SaveWarmTime();

    protected override Button EyeOf(CampsiteUI camp) => camp.m_WarmEye;

    protected override GatheringBhvr NewParticipant() => new WarmBhvr();

    sealed class WarmBhvr : GatheringBhvr
    {
        protected override IEnumerable<float> Stay() => SitByTheFire(Row.warmWords);

        protected override IEnumerable<float> Leave()
        {
            yield return StandUp();
        }
    }
}
