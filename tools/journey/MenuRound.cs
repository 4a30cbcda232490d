using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the player does on the main page.</summary>
sealed class MenuRound(Visitor visitor)
{
    static SystemMgr Profile => SystemMgr.Current;

    public static bool HardLineIsOpen => Profile.m_PassMgr.GetCurPassId() > Config.Int(ConfigKey.HARD_OPENNUM);

    MainUi Page() => visitor.Turn<MainUi>(CommonUI.MainPage);

    public void TakeGifts()
    {
        var page = Page();
        // The window that thanks the player appears a moment after the page.
        if (Profile.m_PassMgr is { m_Data: { passMaxPass: true, hasOpenTankUi: false } })
            visitor.LetPass(2);
        if (page.SevenDayBg.Active)
            Visit(page.SevenDay);
        while (Profile.m_QuestMgr.GetLevelDetailQuest() is { } gift)
        {
            Visit(page.LevelDetailAward.Button);
            if (Profile.m_QuestMgr.GetLevelDetailQuest() != gift)
                continue;
            if (visitor.Persona.Kind.ChangesHisMind)
                break;
            throw visitor.Stuck($"The gift {gift.id} isn't given");
        }
        if (page.Olcoinbg.Active)
            Visit(page.OlcoinBtn.IsEnabledInScene ? page.OlcoinBtn : page.OlItemBtn);
    }

    /// <summary>Opens all windows that only show information.</summary>
    public void LookAround()
    {
        var page = Page();
        Button[] buttons = [page.JournalBtn, page.NextDay.Button, page.LevelDetailAward.Button, page.GetMDT, page.chapter, Visitor.Frame.m_UserMsg];
        foreach (var button in buttons.Where(button => button.IsEnabledInScene))
            Visit(button);
        visitor.Tap(visitor.Open<GameConfigUI>(page.Config).Level1.BtnLanguage);
    }

    void Visit(Button button)
    {
        visitor.Tap(button);
        visitor.LetPass();
    }

    // ---- starting fights ----

    public void Start(bool hard)
    {
        var page = OnLine(hard);
        visitor.Enter(new[] { page.Btnstart, page.Btnstartbranch, page.BtnstartHard }.Single(button => button.IsEnabledInScene));
    }

    public void Select(bool hard) => OnLine(hard);

    MainUi OnLine(bool hard)
    {
        var page = Page();
        if (page.BtnstartHard.IsEnabledInScene == hard)
            return page;
        var map = visitor.Open<LevelDetail>(page.chapter);
        visitor.Change(hard ? map.m_HardBtn : map.m_EasyBtn, () => Profile.m_PassMgr.MainPassType);
        return Page();
    }

    /// <summary>Replays a won stage to earn gold. On the hard line the player chooses an easier one the more fights he has lost lately.</summary>
    public void Replay(bool hard)
    {
        var map = visitor.Open<LevelDetail>(OnLine(hard).chapter);
        visitor.LetPass(); // the chapters appear one by one, and the finished ones are folded
        var won = map.Node.GetAll<Button>().FindAll(button => button.Node.Name.EndsWith("Retry"));
        int back = 1 + (hard ? 1 + visitor.Diary.Fights.TakeLast(6).Count(fight => !fight.Won) : 0);
        visitor.Enter(visitor.Open<ConfirmEnterPassUI>(won[Math.Max(0, won.Count - back)]).m_Confirm);
    }

    public void Drive() => EnterIfOffered(Page().BtnRandompass);

    public void Challenge() => EnterIfOffered(Page().DayFightBtn);

    void EnterIfOffered(Button button)
    {
        if (button.IsEnabledInScene)
            visitor.Enter(button);
    }

    /// <summary>Gets energy from the window that the start button opens when there is too little.</summary>
    public void AskForEnergy()
    {
        var page = Page();
        if (Purse.PaysForFight || page.Btnstartbranch.IsEnabledInScene)
            return;
        var offer = visitor.Open<EnergyShow>(page.Btnstart.IsEnabledInScene ? page.Btnstart : page.BtnstartHard);
        if (visitor.WatchesAds && AdOffer.Energy is { Left: > 0, Wait: 0 })
            visitor.Change(offer.m_AdBtn, () => AdOffer.Energy.Left);
        else if (Purse.SpareMedals >= Config.Int(ConfigKey.ENERGY_BUY_ONCE))
            visitor.Change(offer.m_Btn1, () => Purse.Medals);
    }
}
