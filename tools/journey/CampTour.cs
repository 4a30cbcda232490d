/*
 * Puts the camp into the states it wants to see and sends a CampRound through them. Visit is the
 * entry: it makes an ordinary visit with Tend, watches the activities one by one, talks, uses the
 * workshops and at last starts the full defence.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Visits the fully grown camp: repairs everything, watches each activity close up, and raises the rescue team to its top level.</summary>
sealed class CampTour(Visitor visitor)
{
    /// <summary>
    /// Watch takes the time of day from these lists: what isn't in byNight is shown by day.
    /// </summary>
    static readonly CampDropPoint[] byDay = [CampDropPoint.Warm, CampDropPoint.Slider],
        byNight = [CampDropPoint.Taletelling, CampDropPoint.Dance, CampDropPoint.Movie, CampDropPoint.Cook];

    readonly CampRound round = new(visitor);

    static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;

    public void Visit()
    {
        visitor.Turn<MainUi>(CommonUI.MainPage);
        Life.m_Data.BonFireOkTime = Life.m_Data.MovieOkTime = Life.m_Data.SliderOkTime = Life.m_Data.CookOkTime = 1;
        // Gather only accepts the ad's offer while this is set, so it is limited to this one
        // visit.
        visitor.WatchesAds = true;
        round.Tend();
        visitor.WatchesAds = false;
        foreach (var activity in byDay.Concat(byNight))
            visitor.Do(() => Watch(activity));
        visitor.Do(Talk);
        var workshops = new WorkshopRound(visitor);
        foreach (var _ in TemplateHelper.CampSkillConfig.items)
            visitor.Do(workshops.RaiseTeam);
        visitor.Do(() => workshops.Buy(TemplateHelper.CampShopConfig.items.First(offer => offer.Goods().showtype == ItemTypeConstVal.FIREWORKS)));
        visitor.Settle();
        DevCommands.StartStage(ConfirmCampFightUI.FullDefence);
        visitor.Settle();
    }

    void Watch(CampDropPoint activity)
    {
        // The camp is prepared while the main page is shown, before Page opens it.
        visitor.Turn<MainUi>(CommonUI.MainPage);
        TrialCamp.Grown(level: 3);
        TrialCamp.SkipTo(night: byNight.Contains(activity));
        TrialCamp.Only(activity);
        var camp = CampRound.Page(visitor);
        var eye = TrialCamp.EyeOf(camp, activity);
        visitor.Await(() => eye.IsEnabledInScene, $"the activity {activity}", 240); // the previous activity has to end first
        visitor.Diary.Note($"watches {activity}");
        visitor.Tap(eye);
        round.WatchCloseUp(camp, eye, seconds: 25);
    }

    void Talk()
    {
        var camp = CampRound.Page(visitor);
        // The list is fixed here, so somebody whose state changes after the first tap still gets
        // the second. With A and B idle the order is A, B, A, B, up to the first dialog.
        var idle = camp.Bodies.Where(body => body.GetTaskState() == NpcState.None).ToList();
        // Everybody is tapped twice, because the first tap may only collect a drop.
        foreach (var body in idle.Concat(idle))
        {
            visitor.Hand.Tap(Camera.Main!.WorldToScreen(body.Node.GetBelow<TapBall>()!.Node.Position).AsVector2());
            if (camp.Node.GetBelow<DialogNode>() != null)
                return;
            visitor.LetPass();
        }
        throw visitor.Stuck("Nobody in the camp says a word");
    }
}
