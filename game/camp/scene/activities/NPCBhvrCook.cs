/*
 * Runs the nightly cooking as a gathering whose place 0 belongs to the cook. The base class takes
 * people from Candidates, walks them to their places, counts down Seconds and ends in Finish,
 * while CookBhvr supplies the scripts of cook and guests. The pot's effect and animation run from
 * the start of the walk until Finish.
 */
namespace Vornic;

/// <summary>Once a night the cook stirs his pot while others stand around it.</summary>
public sealed class NPCBhvrCook : NPCBhvrGathering
{
    public Node MCookEffect = null!;
    public Animator MCookAnimator = null!;

    protected override (int, int) People => (3, 9);
    protected override (float, float, float) Seconds => (100, 6, 0);
    protected override (string, CampDropPoint) Reward => (ConfigKey.CAMP_FIRECOOKBEHAVIORHEARTFALL, CampDropPoint.Cook);
    protected override bool IsDue => IsDueTonight(Life.GetLastTriggerCookTime());

    public override bool Settle(bool toNext) => Life.CalcCookReward(toNext);

    protected override void Stamp() => Life.SaveCookTime();

    protected override Button EyeOf(CampsiteUI camp) => camp.m_CookEye;

    protected override GatheringBhvr NewParticipant() => new CookBhvr();

    /// <summary>
    /// Places are given in list order, so the cook has to come first to get place 0, on which Cooks
    /// relies. Without a cook the list is empty, falls short of the least 3, and nothing starts.
    /// </summary>
    protected override IEnumerable<NpcBehavior> Candidates() => FindCooker() is { } cook ? Joinable().Where(body => body != cook).Prepend(cook) : [];

    NpcBehavior? FindCooker() => Joinable(cook: true).FirstOrDefault(body => body.IsTargetNpc(CampNpcBehaviorMgr.CookerName));

    protected override void StartBhvr(List<NpcBehavior> chosen)
    {
        MCookEffect.Active = MCookAnimator.Enabled = true;
        base.StartBhvr(chosen);
    }

    // The drops appear beside the guests, not beside the cook.
    protected override void Finish()
    {
        MCookEffect.Active = MCookAnimator.Enabled = false;
        // Has to come before base.Finish, which splits the reward among those left in the list: a
        // cook and 4 guests make 4 shares.
        m_ActBehavior.RemoveAll(one => one is CookBhvr { Cooks: true });
        base.Finish();
    }

    sealed class CookBhvr : GatheringBhvr
    {
        public bool Cooks => MIndex == 0;

        protected override IEnumerable<float> Stay() => Cooks ? Cook() : Attend(Row.cookWords, seated: false, () => Play(Applaud, ApplaudSeconds));

        IEnumerable<float> Cook()
        {
            InPlace = true;
            while (true)
            {
                yield return Play(Cooking, CheckAnimTime);
                MaybeSay(Row.cookWords, seated: false);
            }
        }

        protected override IEnumerable<float> Leave()
        {
            if (Cooks)
                AddTips(MNpcBehavior, Row.cookWords, 2, useSitNode: false);
            // Guests take at most 2 + 3.7 seconds and the cook 5, within the 6 for leaving.
            yield return 2;
            yield return Cooks ? Play(Idle, 3) : Rejoice(seated: false);
        }
    }
}
