namespace Vornic;

/// <summary>Survivors watch a film at the open-air cinema, until shortly before daybreak.</summary>
public sealed class NPCBhvrWatchMovie : NPCBhvrGathering
{
    /// <summary>The film ends this many seconds before daybreak.</summary>
    const float m_ToLightTime = 120;

    /// <summary>No film starts if fewer seconds are left for it than these.</summary>
    const float m_ToLightOffsetTime = 30;

    /// <summary>The number of seats in the cinema; at all further places people stand.</summary>
    const int Seats = 8;

    protected override (int, int) People => (2, 14);
    protected override (float, float, float) Seconds => ((float)Life.GetToLightTime() - m_ToLightTime, 3.5f, 0);
    protected override (string, CampDropPoint) Reward => (ConfigKey.CAMP_MOVIEBEHAVIORHEARTFALL, CampDropPoint.Movie);
    protected override bool IsDue => IsDueTonight(Life.GetLastTriggerMovieTime(), m_ToLightTime + m_ToLightOffsetTime);

    public override bool TriggerAct() => !IsActInProgress() && base.TriggerAct();

    public override bool Settle(bool toNext) => Life.CalcMovieReward(toNext);

    protected override void Stamp() => Life.SaveMovieTime();

    protected override Button EyeOf(CampsiteUI camp) => camp.m_MovieEye;

    protected override GatheringBhvr NewParticipant() => new MovieBhvr();

    sealed class MovieBhvr : GatheringBhvr
    {
        bool Sits => MIndex < Seats;

        protected override Vector3 Facing => MTargetPoint.Up;

        protected override IEnumerable<float> Stay() => Attend(Row.movieWords, Sits, () => Rejoice(Sits));

        protected override IEnumerable<float> Leave()
        {
            if (Sits)
                yield return StandUp();
        }
    }
}
