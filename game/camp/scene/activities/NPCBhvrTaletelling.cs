/*
 * Runs a nightly storytelling in which place 0 decides the roles: its survivor tells random
 * stories line by line, the others sit and now and then react. The base class leads everybody
 * through the phases and at the end replaces these endless scripts with Leave.
 */
namespace Vornic;

/// <summary>Storytelling at the bonfire, once a night: the survivor at the first place tells, the others listen.</summary>
public sealed class NPCBhvrTaletelling : NPCBhvrGathering
{
    protected override (int, int) People => (3, 8);
    protected override (float, float, float) Seconds => (120, 11, FireRestSeconds);
    protected override (string, CampDropPoint) Reward => (ConfigKey.CAMP_FIRESTORYBEHAVIORHEARTFALL, CampDropPoint.Taletelling);
    protected override bool IsDue => IsDueTonight(Life.GetLastTriggerTaleteleTime());

    public override bool Settle(bool toNext) => Life.CalcTaletellingReward(toNext);

    protected override void Stamp() => Life.SaveTaleteTime();

    protected override Button EyeOf(CampsiteUI camp) => camp.m_TaletellingEye;

    protected override GatheringBhvr NewParticipant() => new TaletellingBhvr();

    sealed class TaletellingBhvr : GatheringBhvr
    {
        const float BubbleSeconds = 4.5f,
            m_TaleteDelayTime = 5.5f,
            PauseAfterStory = 5;

        bool Narrates => MIndex == 0;

        /// <summary>
        /// Listeners turn to the teller's place, the teller to the activity's center.
        /// </summary>
        protected override Vector3 Facing => Narrates ? base.Facing : Middle.Children[0].Position - MTargetPoint.Position;

        protected override IEnumerable<float> Stay() => Narrates ? Narrate() : SitByTheFire(Row.taletellingWords);

        IEnumerable<float> Narrate()
        {
            yield return Play(Sit, SitSeconds);
            InPlace = true;
            Play(Sit_Talking);
            var stories = TemplateHelper.CampStoryConfig.items;
            while (true)
            {
                // A story that isn't found gives no lines, and then only the pause below keeps the
                // outer loop from spinning. A story of 4 lines takes 4 * 5.5 + 5 = 27 seconds.
                foreach (int line in stories.ElementAtOrDefault(GameRandom.Cosmetic.Range(0, stories.Count))?.wordIds ?? [])
                {
                    AddTips(MNpcBehavior, line, BubbleSeconds, useSitNode: true);
                    yield return m_TaleteDelayTime;
                }
                yield return PauseAfterStory;
            }
        }

        protected override IEnumerable<float> Leave()
        {
            yield return 2;
            yield return Narrates ? Play(Sit_Idle, 3) : Rejoice(seated: true);
            // Listeners need up to 2 + 5 + 3.4 = 10.4 of the 11 seconds for leaving. Release then
            // undoes the reversed speed.
            yield return StandUp();
        }
    }
}
