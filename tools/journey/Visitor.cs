using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>The simulated player. He finds and taps the buttons that he wants, whatever interrupts him: popups, the guide, an attack on the camp.</summary>
sealed class Visitor(Hand hand, Diary diary, FightSeeder dealer, Persona persona)
{
    const float Patience = 30,
        Glance = .2f;

    /// <summary>How long the visitor waits for the guide: longer than the delay after which it points at a button.</summary>
    const float Quiet = .7f;
    const int MostTries = 12;

    /// <summary>Thrown when the guide or a fight interrupts what the player is doing.</summary>
    sealed class CalledAway(string from) : Exception(from);

    readonly HashSet<BaseUi> inUse = [];

    public Hand Hand => hand;
    public Diary Diary => diary;
    public FightSeeder Dealer => dealer;
    public Persona Persona => persona;

    /// <summary>True if the player watches advertisements for a larger reward.</summary>
    public bool WatchesAds;

    static bool IsBlocked => General.mg.gGameCtrl.GetHasGlobalTouchMask();
    static bool IsInMenu => General.mg.CurScene is MainScene && UIManager.Instance.CheckPanelExit(Wndid.CommonPanel);
    public static FightScene? Fight => General.mg.CurScene is FightScene { Ended: false } fight ? fight : null;
    public static CommonUI Frame => UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel)!;

    /// <summary>Waits until the logo has disappeared.</summary>
    public void Arrive()
    {
        hand.Wait(1);
        hand.Look("logo");
        Await(() => !UIManager.Instance.CheckPanelExit(Wndid.LogoPanel), "the logo's end", 120);
        Settle();
    }

    /// <summary>Performs a task that begins in the menu, and starts it again if it is interrupted.</summary>
    public void Do(Action errand)
    {
        for (int tries = 1; ; tries++)
            try
            {
                errand();
                return;
            }
            catch (CalledAway away)
            {
                if (tries < MostTries)
                    continue;
                if (persona.WasJustInterrupted)
                    return; // he gives it up
                throw Stuck($"He never gets to {away.Message}");
            }
            catch (StuckException) when (persona.WasJustInterrupted && tries < MostTries)
            {
                Settle();
            }
            finally
            {
                inUse.Clear();
            }
    }

    /// <summary>Closes all windows, follows the guide and plays the fights that begin, until the menu is idle.</summary>
    public void Settle()
    {
        inUse.Clear();
        for (double calm = Time.Total, progress = calm; Time.Total - calm < Quiet; hand.Wait(Glance))
        {
            if (Fight is { } fight)
            {
                new Battle(this, fight).Play();
                progress = Time.Total;
            }
            if (IsInMenu && !IsBlocked && Popups.Guided == null && !Popups.Open.Any())
                continue;
            if (Popups.Guided is { } guided)
            {
                hand.Look($"guide-{SystemMgr.Current.m_NewbieGuideMgr.GetCurGuideId()}");
                persona.MaybeInterrupt(hand);
                hand.TryTap(guided);
            }
            else
                AnswerPopup();
            calm = Time.Total;
            if (calm - progress > 4 * Patience)
                throw Stuck("The menu doesn't come to rest");
        }
    }

    /// <summary>Answers a popup that the player hasn't opened himself. Returns false if there is none.</summary>
    public bool AnswerPopup()
    {
        var windows = Popups.Open.Where(window => !inUse.Contains(window)).ToList();
        foreach (var window in windows.Where(window => window.IsAlive()))
        {
            Notice(window);
            persona.MaybeInterrupt(hand);
            if (!window.IsAlive())
                continue;
            if (Escapes(window))
                break;
            if (!hand.TryTap(Popups.Answer(window, WatchesAds, persona)))
                continue;
            if (window is ConfirmBranchPassUI && persona.PutsOffStories)
                persona.Delays++;
            break;
        }
        return windows.Count > 0;
    }

    // One time in four the player answers the offer after all.
    bool Escapes(BaseUi window)
    {
        bool escapes = persona.Kind.Escapes && !window.m_UiInfo.UnRespondEscape && persona.Random.Next(4) > 0;
        if (escapes)
            Persona.PressEscape(hand);
        return escapes;
    }

    void Notice(BaseUi window)
    {
        if (!diary.Windows.Add(window.m_UiName))
            return;
        hand.Wait(1);
        hand.Look(window.m_UiName);
    }

    /// <summary>Waits for animations and answers popups, but leaves the windows open that the player is using.</summary>
    public void LetPass(float seconds = Glance)
    {
        for (double calm = Time.Total, end = calm + 4 * Patience; ; hand.Wait(Glance))
        {
            if (Fight != null || Popups.Guided != null)
                throw new CalledAway("a quiet moment");
            if (AnswerPopup() || IsBlocked)
                calm = Time.Total;
            else if (Time.Total - calm >= seconds)
                return;
            if (Time.Total > end)
                throw Stuck("It doesn't pass");
        }
    }

    // ---- buttons and windows ----

    /// <summary>Taps a button. If it is covered, this scrolls to it or removes what covers it.</summary>
    public void Tap(Button button)
    {
        string name = $"'{button.Node.Name}' of {button.Node.GetAbove<BaseUi>()?.m_UiName}";
        persona.MaybeInterrupt(hand);
        bool inFight = Fight != null;
        for (double end = Time.Total + Patience; !hand.TryTap(button); hand.Wait(Glance))
        {
            if (!button.IsAlive() || !inFight && Fight != null || Popups.Guided is { } guided && guided != button)
                throw new CalledAway(name);
            if (Time.Total > end)
                throw Stuck(
                    button.IsEnabledInScene
                        ? $"{name} doesn't answer; on top of it lies '{hand.Top(Widgets.GetCenterOnScreen(button.Node))}'"
                        : $"{name} isn't shown"
                );
            if (!AnswerPopup())
                Uncover(button.Node);
        }
    }

    // The widget may be outside a list's visible part, under a drop in the camp, or hidden by a close-up that was opened by mistake.
    void Uncover(Node widget)
    {
        var middle = Widgets.GetCenterOnScreen(widget);
        if (hand.Top(middle)?.GetAbove<CampResClick>() != null)
            hand.Tap(middle);
        else if (hand.Top(middle)?.GetAbove<CampViewBack>() is { } closeUp)
            hand.TryTap(closeUp.m_Btn2);
        else
            hand.ScrollTo(widget);
    }

    /// <summary>Taps a button and returns the window that it opens. The window stays open until the player closes it.</summary>
    public T Open<T>(Button button)
        where T : BaseUi
    {
        Tap(button);
        return Use<T>();
    }

    /// <summary>Waits for a window that has been requested already, and returns it.</summary>
    public T Use<T>()
        where T : BaseUi
    {
        T? Shown() => Popups.Open.OfType<T>().FirstOrDefault();
        Await(() => Shown() != null, typeof(T).Name);
        var window = Shown()!;
        inUse.Add(window);
        hand.Wait(Glance);
        Notice(window);
        return window;
    }

    public void Close(BaseUi window)
    {
        inUse.Remove(window);
        LetPass();
    }

    /// <summary>Switches to a page of the menu.</summary>
    public T Turn<T>(int page)
        where T : BaseUi
    {
        Settle();
        string id = CommonUI.Pages[page];
        if (!UIManager.Instance.CheckPanelExit(id))
        {
            Tap(Frame.m_button.m_TabItems[page].button!);
            LetPass(Quiet);
        }
        var window = UIManager.Instance.GetOpenPanelCompent<T>(id) ?? throw Stuck($"{id} doesn't open");
        Notice(window);
        return window;
    }

    /// <summary>Taps a button that starts a fight, and plays the fight to its end.</summary>
    public void Enter(Button button)
    {
        int before = diary.Fights.Count;
        Tap(button);
        Settle();
        if (diary.Fights.Count == before && !persona.Kind.ChangesHisMind)
            throw Stuck($"'{button.Node.Name}' leads into no fight");
    }

    /// <summary>Taps a button, and waits until the given state has changed.</summary>
    public void Change<T>(Button button, Func<T> state)
    {
        var before = state();
        Tap(button);
        Await(() => !Equals(before, state()), $"what '{button.Node.Name}' is for");
    }

    public void Await(Func<bool> done, string what, float seconds = Patience)
    {
        if (!hand.Until(done, seconds))
            throw Stuck($"He waits in vain for {what}");
    }

    public StuckException Stuck(string what)
    {
        hand.Look("stuck");
        string open = string.Join(", ", Wndid.gWndInfo.Keys.Where(UIManager.Instance.CheckPanelExit));
        return new(
            $"{what}. Open: {open}{(IsBlocked ? "; input is blocked" : "")}{(Popups.Guided is { } guided ? $"; the guide points at '{guided.Node.Name}'" : "")}."
        );
    }
}
