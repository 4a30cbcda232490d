/*
 * Plays a fight frame by frame through the visitor's hand. Play takes it to its end and writes the
 * result into the diary, while Sample stops after some seconds and leaves through Quit. Both rely
 * on PlayUntil, whose loop steers and also deals with an interruption, a quick decision or a
 * popup. Its return value tells whether the fight still runs, so the break and the picture in Play
 * are skipped after an early end. An object serves one scene, whose stage and kind it reads when
 * it is made.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays one fight with the joystick.</summary>
sealed class Battle(Visitor visitor, FightScene scene)
{
    /// <summary>
    /// Longest is counted on Time.Total from the start of Play or Sample, the other two on the
    /// fight's own clock.
    /// </summary>
    const float Longest = 420,
        ShopSecond = 12,
        PictureSecond = 25;
    const int FramesBetweenGlances = 8;

    readonly PilotSteering steering = new(dodges: true);
    readonly Hand hand = visitor.Hand;
    readonly int stage = scene.GetPassData().id;
    readonly PassType kind = (PassType)scene.GetPassData().passType;

    float interruption = visitor.Persona.InterruptionInFight;
    /// <summary>
    /// Stays null unless Play runs, so Sample measures no view.
    /// </summary>
    ViewTally? tally;

    static FightUI Display => UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!;

    public void Play()
    {
        double end = Time.Total + Longest;
        using var view = tally = new();
        var hero = scene.m_MainPlayerComp.m_PlayerData;
        if (PlayUntil(ShopSecond, end))
            TakeBreak();
        if (PlayUntil(PictureSecond, end))
            hand.Look($"fight-{stage}");
        // No second is ever reached here, so this runs until the fight ends or its scene is left.
        // If that has happened already, the loop doesn't start.
        PlayUntil(float.PositiveInfinity, end);
        hand.LetGo();
        // When another scene has taken over, the fight goes unrecorded.
        if (General.mg.CurScene != scene)
            return;
        bool won = FightResultManager.instance.GetFightState() == FightResultManager.FightState.SUCCESS;
        visitor.Diary.Fights.Add(
            new(stage, kind, won, scene.m_CurTime, Shopper.GunLevel, view.PercentInView, view.Median, view.PercentEmpty, visitor.Diary.Day)
        );
        string ending = won ? "won" : $"lost in {scene.m_TaskModeMgr.GetCurTaskMode()?.GetType().Name}",
            health = $"health {hero.GetHp()}/{hero.GetMaxHp()}{(hero.GetReviveTimes() > 0 ? " revived" : "")}";
        visitor.Diary.Note(
            $"{stage} {ending} {scene.m_CurTime:0} s, {health}, in view {view.PercentInView:0}% median {view.Median} empty {view.PercentEmpty:0}%, {Outfit.Carried}"
        );
    }

    /// <summary>Plays the fight for some seconds, takes a screenshot and quits. Returns false if it ended earlier.</summary>
    public bool Sample(float seconds, string subject)
    {
        if (!PlayUntil(seconds, Time.Total + Longest))
            return false;
        Quit(subject);
        return true;
    }

    public void Quit(string subject)
    {
        hand.Look(subject);
        hand.LetGo();
        if (!scene.Ended && hand.TryTap(Display.pause)) // it may have ended while he looked
            visitor.Tap(visitor.Use<FightPause>().Btn1);
    }

    /// <summary>Plays the fight until this second. Returns false if it ended earlier.</summary>
    bool PlayUntil(float second, double end)
    {
        for (int frame = 0; !scene.Ended && scene.m_CurTime < second && General.mg.CurScene == scene; frame++)
        {
            if (Time.Total > end)
                throw Undecided();
            // Happens at most once for each Battle: with 40 the first frame after second 40
            // interrupts, and from then on the clock is compared with infinity.
            if (scene.m_CurTime > interruption)
            {
                interruption = float.PositiveInfinity;
                hand.LetGo();
                visitor.Persona.Interrupt(hand);
            }
            else if (visitor.Persona.IsQuick && QuickFight.IsDue(scene))
            {
                hand.LetGo();
                hand.Meddle(() => QuickFight.Decide(scene, visitor.Persona.Random));
                break;
            }
            // Looks for popups in frames 0, 8, 16 and so on of each call. The joystick is let go
            // before the popup is answered.
            if (frame % FramesBetweenGlances == 0 && Popups.Open.Any())
            {
                hand.LetGo();
                visitor.AnswerPopup();
            }
            else if (steering.Think(scene) is { } way)
            {
                hand.Steer(way);
                tally?.Watch(scene);
            }
            hand.Step();
        }
        // Asked again because the loop may have stopped at the wanted second or after a quick
        // decision.
        return !scene.Ended && General.mg.CurScene == scene;
    }

    StuckException Undecided()
    {
        var objective = scene.m_TaskModeMgr.GetCurTaskMode();
        // Without a target the first monster is named. If there is none either, its name and place
        // stay blank in the message.
        var aim = objective?.Target ?? scene.m_WaveMgr.GetMonsters([]).FirstOrDefault()?.Node;
        return visitor.Stuck($"Stage {stage} neither is won nor lost, in {objective}. He is at {scene.m_MainPlayer.Position}, {aim} at {aim?.Position}");
    }

    // The player visits the fight's shop in stages that he has lost before, and when he defends the camp. He pauses the first fight of each day.
    void TakeBreak()
    {
        // The break is dropped, not postponed, since Play calls this only once. PlayUntil answers
        // the popup.
        if (Popups.Open.Any())
            return;
        bool needsHelp = visitor.Diary.Losses(stage) > 0 || kind == PassType.CampPass;
        // The shop goes before the pause, which gets its turn if the shop's button can't be
        // tapped. Play adds a fight to the diary only at its end, so during the first fight Today
        // is still empty.
        if (needsHelp && hand.TryTap(Display.m_gameShop.Get<Button>()))
            Shop(visitor.Use<ShopGamingUI>());
        else if (!visitor.Diary.Today.Any() && hand.TryTap(Display.pause))
            visitor.Tap(visitor.Use<FightPause>().Btn2);
    }

    void Shop(ShopGamingUI shop)
    {
        // Zip pairs buttons and offers by position, so this order has to match that of
        // GetShopGamingInfo.
        Button[] cells = [shop.Prop1, shop.Prop2, shop.Prop3, shop.Prop4];
        // Negative spare medals count as 0, which still lets an offer that costs nothing through.
        var payable = cells
            .Zip(scene.GetShopGamingInfo())
            .Where(cell => cell.First.Node.Find("btn")!.Active && cell.Second.GamingItem!.buffCost[1] <= Math.Max(0, Purse.SpareMedals))
            .ToList();
        // A free rescue goes first. Otherwise the number of fights so far varies the choice: after
        // 7 fights, 3 payable offers give 7 % 3 = 1, the second one. Testing the count first
        // avoids a division by zero.
        visitor.Tap(
            shop.CampFree.Active ? shop.CampRescue
            : payable.Count > 0 ? payable[visitor.Diary.Fights.Count % payable.Count].First
            : shop.Close
        );
    }
}
