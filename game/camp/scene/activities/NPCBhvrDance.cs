/*
 * Runs the nightly dance as a gathering in two steps: Stay keeps each arrival idle, and
 * AllAreThere swaps that script for DanceStart once everybody is in place. The base class handles
 * choice, timing and pay.
 */
namespace Vornic;

/// <summary>Survivors dance around the bonfire, once a night.</summary>
public sealed class NPCBhvrDance : NPCBhvrGathering
{
    protected override (int, int) People => (2, 8);
    /// <summary>
    /// The 4.2 seconds for leaving cover the longer closing clip of 3.7.
    /// </summary>
    protected override (float, float, float) Seconds => (50, 4.2f, FireRestSeconds);
    protected override (string, CampDropPoint) Reward => (ConfigKey.CAMP_DANCEBEHAVIORHEARTFALL, CampDropPoint.Dance);
    protected override bool IsDue => IsDueTonight(Life.GetLastDanceTime());

    public override bool Settle(bool toNext) => Life.CalcDanceReward(toNext);

    protected override void Stamp() => Life.SaveDanceTime();

    protected override Button EyeOf(CampsiteUI camp) => camp.m_DanceEye;

    protected override GatheringBhvr NewParticipant() => new DanceBhvr();

    sealed class DanceBhvr : GatheringBhvr
    {
        const float ShortCheerSeconds = 3.3f;

        protected override IEnumerable<float> Stay()
        {
            InPlace = true;
            // The time waited never exceeds infinity, so the script rests here until Follow
            // replaces it. If it ran out, GoOn would release the survivor before the dance.
            yield return Play(Idle, float.PositiveInfinity);
        }

        // All start the clip together, so that they dance in time.
        public override void AllAreThere() => Follow(DanceStart());

        IEnumerable<float> DanceStart()
        {
            while (true)
            {
                yield return Play(Dance, CheckAnimTime);
                MaybeSay(Row.autoWords, seated: false);
            }
        }

        protected override IEnumerable<float> Leave()
        {
            yield return Maybe ? Play(Cheer, ShortCheerSeconds) : Play(Applaud, ApplaudSeconds);
        }
    }
}
