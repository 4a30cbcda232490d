/*
 * Runs the player's errands on the camp's page. Tend is a whole visit: the story comes first, then
 * repairs, drops, tasks and the workshops, and on the first visit a look around. Each errand
 * fetches the page through Page, so it doesn't depend on where the one before it ended. Drive
 * stands apart and enters a fight by the car. CampTour also uses Page and WatchCloseUp for its own
 * visits.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the player does in the camp: follows its story, repairs buildings, collects drops and rewards, and spends hearts.</summary>
sealed class CampRound(Visitor visitor)
{
    readonly Hand hand = visitor.Hand;
    readonly WorkshopRound workshops = new(visitor);
    /// <summary>
    /// Kept for each object. A Day makes one CampRound, so the player looks around once a day, on
    /// the first visit that finds the camp open.
    /// </summary>
    bool hasLookedAround;

    static SystemMgr Profile => SystemMgr.Current;
    static CampNpcBehaviorMgr Life => Profile.m_CampNpcBhvrMgr;

    /// <summary>The number of special buildings: slide, cinema and robot arm.</summary>
    public static int Buildings => new[] { Life.GetSliderActiveOpen(), Life.GetMovieActiveOpen(), Life.GetRobortArmOpen() }.Count(stands => stands);

    public bool IsOpen => Life.GetCampSystemOpen();

    /// <summary>Opens the camp's page. On arrival it waits until everybody has appeared and the events that are due have begun.</summary>
    public static CampsiteUI Page(Visitor visitor)
    {
        // Has to be read before the turn, which brings the camp's page up. If the page is already
        // shown, there is nothing to wait for.
        bool arrives = CampsiteUI.Shown == null;
        var camp = visitor.Turn<CampsiteUI>(CommonUI.CampPage);
        if (arrives)
            visitor.LetPass(CampDropRes.LongestDelay + 1);
        return camp;
    }

    public void Tend()
    {
        if (!IsOpen)
            return;
        visitor.Do(HearSteps);
        if (!visitor.Persona.Kind.Refuses)
            visitor.Do(Repair);
        visitor.Do(Gather);
        visitor.Do(ClaimTasks);
        workshops.Spend();
        // The player may have just bought what a building needed.
        if (Profile.m_NpcMgr.CheckAchieve() != null)
            visitor.Do(ClaimTasks);
        visitor.Diary.Note(
            $"leaves the camp at step {Profile.m_CampGuidMgr.m_Data.curStep}, with {Buildings} buildings, before stage {Profile.m_PassMgr.GetPassSerial()}"
        );
        if (!hasLookedAround)
            visitor.Do(LookAround);
        hasLookedAround = true;
    }

    // The camp's story continues by one step each time the page opens.
    void HearSteps()
    {
        var steps = Profile.m_CampGuidMgr;
        // Grows only when a step ends: step 4 reads 4 while it runs and 5 once finished, and step
        // 5 still reads 5 when it begins.
        int Heard() => steps.m_Data.curStep + (steps.m_Data.curStepFinished ? 1 : 0);
        // No count is -1, so the page is opened at least once. The loop ends after a visit that
        // finished no step.
        for (int before = -1; before != Heard(); )
        {
            before = Heard();
            // Leaves the camp so that the next line but one opens its page anew, which is what
            // moves the story on.
            visitor.Turn<MainUi>(CommonUI.MainPage);
            // A step that has already begun must end during this visit, or the visitor is stuck.
            // If the last one was finished, perhaps no other is due, and an unchanged count is no
            // error.
            bool waits = !steps.m_Data.curStepFinished;
            Page(visitor);
            if (before != Heard())
                hand.Look($"camp-step-{before}");
            else if (waits)
                throw visitor.Stuck($"The camp's step {before} doesn't end");
            // Players who seldom visit the camp see only one step.
            if (visitor.Persona.Kind.LooksEvery > 1)
                return;
        }
    }

    void Repair()
    {
        var camp = Page(visitor);
        if (camp.m_RepairBuildIconBtn.IsEnabledInScene && Life.GetShelterRepairPrice().CanPay)
            Mend(visitor.Open<CampRepairBuildUI>(camp.m_RepairBuildIconBtn).m_RewardBtn, "the shelter");
        (Button Marker, RepairGoodsType Building)[] sites =
        [
            (camp.m_RepariBonFire, RepairGoodsType.BoneFire),
            (camp.m_RepariMovie, RepairGoodsType.Movie),
            (camp.m_RepariSlider, RepairGoodsType.Slider),
            (camp.m_RepairCook, RepairGoodsType.Cook),
        ];
        // The filter runs lazily, so each site is judged after the repairs before it have been
        // paid. A list made in advance would go by outdated stocks. A site that would need
        // substitutes is left for a later visit.
        foreach (var (marker, building) in sites.Where(site => site.Marker.IsEnabledInScene && Life.GetRepairPrice(site.Building).Substitutes == 0))
            Mend(visitor.Open<CampRepairUI>(marker).m_Btn2, $"{building}");

        void Mend(Button pay, string what)
        {
            visitor.Tap(pay);
            // The button disappears with its window, and only then is the repair noted.
            visitor.Await(() => !pay.IsAlive(), $"the repair of {what}");
            visitor.Diary.Note($"repairs {what}");
        }
    }

    void Gather()
    {
        var camp = Page(visitor);
        if (visitor.WatchesAds && camp.m_AdIconBtn is { IsEnabledInScene: true, IsClickable: true } && Profile.m_CampDropMgr.HasAdDropResTimes())
        {
            var offer = visitor.Open<ConfirmLookAdUI>(camp.m_AdIconBtn);
            visitor.Change(offer.Btn2, offer.IsAlive);
            // Gives the drops from the ad time to appear before they are gathered below.
            visitor.LetPass(CampDropRes.LongestDelay);
        }
        // Drops may cover each other, so this is repeated until none is left.
        for (int taken = 1; taken > 0; visitor.LetPass())
        {
            // With three drops, one of them covered, the passes take 2, 1 and 0, and the last ends
            // the loop. A drop is checked before its tap because an earlier tap in the same pass
            // may have removed it.
            taken = 0;
            foreach (var drop in camp.Node.GetAll<CampResClick>())
                if (drop.IsAlive() && hand.PlaceOf(drop) is { } place)
                {
                    hand.Tap(place);
                    taken++;
                }
        }
        // A drop that is left without a free place to tap is reported, not passed over.
        if (camp.Node.GetAll<CampResClick>().Find(drop => hand.PlaceOf(drop) == null) is { } covered)
            throw visitor.Stuck($"A drop at {Widgets.GetCenterOnScreen(covered.Node)} can't be reached");
        Button[] bubbles =
        [
            .. camp.Node.GetAll<GuardRewardNode>().Select(guard => guard.m_RewardStateBg),
            .. camp.Node.GetAll<WorkerRewardNode>().Select(worker => worker.RewardStateBg),
            .. camp.Node.GetAll<TaskStateNode>().Select(task => task.m_RewardStateBg),
        ];
        // All bubbles are tried whatever their state, and those that can't be tapped are skipped.
        foreach (var bubble in bubbles)
            if (hand.TryTap(bubble))
                visitor.LetPass();
    }

    void ClaimTasks()
    {
        var camp = Page(visitor);
        if (!camp.m_OldWamonIconBtn.IsEnabledInScene)
            return;
        var list = visitor.Open<CampTaskDetails>(camp.m_OldWamonIconBtn);
        // The list is searched again after each claim.
        while (list.Node.GetAll<CampTaskCell>().Find(cell => cell.m_Claimable.Active) is { } done)
        {
            // The title is noted before the tap, which may change the cell.
            visitor.Diary.Note($"claims '{done.m_Title.Content}'");
            // The cell may stay claimable with its next target, so the amount and the text are
            // part of the reading too.
            visitor.Change(done.m_Btn, () => (done.m_Claimable.Active, done.m_Amount.Content, done.m_TaskTargetText.Content));
            visitor.LetPass();
        }
    }

    void LookAround()
    {
        var camp = Page(visitor);
        hand.Look($"camp-level-{Profile.m_NpcMgr.CalCampLevel()}");
        foreach (var button in new[] { camp.m_NameBg, camp.m_ResourceBtn, camp.m_BadgeIconBtn }.Where(button => button.IsEnabledInScene))
        {
            visitor.Tap(button);
            visitor.LetPass();
        }
        // Exists and Find do the tapping themselves and stop at the first success, so at most one
        // task and one eye are tapped.
        if (camp.Node.GetAll<TaskStateNode>().Exists(task => hand.TryTap(task.m_TaskStateBg)))
            visitor.LetPass();
        if (camp.m_EyeNode.GetAll<Button>().Find(hand.TryTap) is { } eye)
            WatchCloseUp(camp, eye, seconds: 5);
    }

    /// <summary>Watches an activity close up, after its eye button has been tapped.</summary>
    public void WatchCloseUp(CampsiteUI camp, Button eye, float seconds)
    {
        var back = camp.m_CampViewNode.GetBelow<CampViewBack>()!;
        hand.Wait(seconds);
        hand.Look($"camp-{eye.Node.Name}");
        // The close-up may have ended by itself in the meantime, and then there is no way back to
        // tap.
        if (back.IsAlive())
            visitor.Change(back.m_Btn2, back.IsAlive);
    }

    public void Drive()
    {
        // Without a car on offer nothing happens, and RunErrand in Day sees that from the
        // unchanged number of fights.
        if (Page(visitor).m_BtnRandompass is { IsEnabledInScene: true } car)
            visitor.Enter(car);
    }
}
