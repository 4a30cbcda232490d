using Vornic.DataMgr;

namespace Vornic.Tools;

// What the monkey does.
sealed partial class Monkey
{
    void TapButton() => Touch(Aim());

    void TapAnywhere() => Touch(Anywhere());

    // Taps the buttons that lead to the next fight as soon as they appear, like an experienced player.
    void Hurry()
    {
        for (int taps = dice.Next(2, 12); taps > 0 && !Host.IsQuitting; taps--)
        {
            if (WayOn() is { IsClickable: true } button && hand.PlaceOf(button) is { } place)
                Touch(place);
            Wait(dice.NextSingle() * .15f);
        }
    }

    Button? WayOn()
    {
        if (Popups.Guided is { } guided)
            return guided;
        if (Popups.Open.LastOrDefault() is { } popup)
            return Popups.Answer(popup, ads: dice.Next(4) == 0, willing);
        if (UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel) is { } menu && dice.Next(3) > 0)
            return Array.Find([menu.Btnstart, menu.BtnstartHard, menu.Btnstartbranch], button => button.IsEnabledInScene);
        return UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel) is { } frame
            ? frame.m_button.m_TabItems[dice.Next(CommonUI.Pages.Length)].button
            : null;
    }

    // Looks through the menu's windows, and scrolls for what he hasn't tried yet.
    void Explore()
    {
        for (int taps = dice.Next(5, 30); taps > 0 && General.mg?.CurScene is MainScene && !Host.IsQuitting; taps--)
        {
            var buttons = Buttons().Where(button => button.IsClickable && button.IsEnabledInScene).ToArray();
            dice.Shuffle(buttons);
            if (buttons.MinBy(button => CanReach(button) ? Known(button) : Known(button) + 3) is not { } chosen)
                return;
            if (!CanReach(chosen))
                hand.ScrollTo(chosen.Node);
            tapsByButton[Name(chosen.Node)] = Known(chosen) + 1;
            if (hand.PlaceOf(chosen) is { } place)
                Touch(place);
            Wait(dice.NextSingle() * .5f);
        }
    }

    int Known(Button button) => tapsByButton.GetValueOrDefault(Name(button.Node));

    void TapWithTwoFingers() => Touch(Aim(), Aim());

    // A double tap has a pause of 80 ms and more.
    void TapTwice()
    {
        var place = Aim();
        for (int taps = dice.Next(2, 4); taps > 0; taps--)
        {
            Touch(place);
            Wait(dice.NextSingle() * .2f);
        }
    }

    // Presses a button and thinks better of it, or comes from beside it.
    void SlideOff()
    {
        Vector2[] way = [Aim(), Anywhere()];
        if (dice.Next(3) == 0)
            Array.Reverse(way);
        Note($"slides from {NameAt(way[0])} to {NameAt(way[1])}");
        foreach (var place in way)
        {
            Input.PutFinger(FirstFinger, place);
            Wait(dice.NextSingle() * .2f);
        }
        Input.LiftFinger(FirstFinger);
    }

    // Taps a button, and does something else in the first frames of what it opens.
    void Pounce()
    {
        string before = OpenWindows;
        Touch(Aim());
        if (!hand.Until(() => Host.IsQuitting || OpenWindows != before, 1) || Host.IsQuitting)
            return;
        Wait(dice.Next(3) * .03f);
        // csharpier-ignore
        dice.GetItems<Action>([Escape, Escape, TapButton, TapTwice, TapWithTwoFingers, Drag, LookAway, Resize, CloseGame], 1)[0]();
    }

    void CloseGame()
    {
        if (dice.Next(4) > 0)
            return;
        Note("closes the game");
        closes = true;
    }

    // The picture's proportions stay between 9:16 and 1:2, as in the real window.
    void Resize()
    {
        Screen.Height = dice.Next(480, 1921);
        Screen.Width = (int)(Screen.Height * (.5f + dice.NextSingle() / 16));
        Note($"makes the window {Screen.Width} × {Screen.Height}");
    }

    void ChangeLanguage()
    {
        if (UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel) is not { } menu || !hand.TryTap(menu.Config))
            return;
        Wait(dice.NextSingle());
        if (!hand.TryTap(UIManager.Instance.GetOpenPanelCompent<GameConfigUI>(Wndid.GameConfigPanel)?.Level1.BtnLanguage))
            return;
        Wait(dice.NextSingle());
        if (UIManager.Instance.GetOpenPanelCompent<LanguageConfigUI>(Wndid.LanguageConfigUI) is not { } choice)
            return;
        hand.TryTap(dice.GetItems(choice.Node.GetAll<LanguageConfigUI_BtnLanguage>().ToArray(), 1)[0].Get<Button>());
        Note($"takes the language {TemplateHelper.Language}");
    }

    // The other hand goes on meanwhile.
    void HoldButton()
    {
        var place = Aim();
        Note($"holds {NameAt(place)}");
        Input.PutFinger(SecondFinger, place);
        Wait(dice.NextSingle());
        dice.GetItems<Action>([TapButton, Escape, LookAway, Drag, Resize], 1)[0]();
        Wait(dice.NextSingle());
        Note("lets it go");
        Input.LiftFinger(SecondFinger);
    }

    void HoldKey()
    {
        var key = dice.GetItems([Key.W, Key.A, Key.Down, Key.Right, Key.Space, Key.Enter, Key.Escape], 1)[0];
        Note($"holds {key}");
        Input.SetKeyDown(key, true);
        Wait(dice.NextSingle());
        dice.GetItems<Action>([TapButton, Escape, LookAway, Drag], 1)[0]();
        Input.SetKeyDown(key, false);
    }

    void Touch(params Vector2[] places)
    {
        Note($"taps {string.Join(" and ", places.Select(NameAt))}");
        if (guided != null && places.Any(place => hand.Top(place)?.GetAbove<Button>() == guided))
            guidedTaps++;
        for (int i = 0; i < places.Length; i++)
            Input.PutFinger(FirstFinger + i, places[i]);
        Wait(.01f);
        for (int i = 0; i < places.Length; i++)
            Input.LiftFinger(FirstFinger + i);
        Wait(.01f);
    }

    void Drag()
    {
        var (from, to) = (Anywhere(), Anywhere());
        Note($"drags from {NameAt(from)} to {to:0}");
        for (int frame = 0, frames = dice.Next(2, 20); frame <= frames; frame++)
        {
            Input.PutFinger(FirstFinger, Vector2.Lerp(from, to, frame / (float)frames));
            Wait(.01f);
        }
        Input.LiftFinger(FirstFinger);
    }

    void Escape()
    {
        Note("presses Escape");
        hand.PressEscape();
    }

    void LookAway() => Leave(TimeSpan.Zero);

    void StayAway() => Leave(AnyJump());

    void Leave(TimeSpan jump)
    {
        Note($"takes the focus away, and moves the clock by {jump.TotalMinutes:0} minutes");
        hand.LookAway(jump, dice.Next(3) == 0 ? 0 : dice.NextSingle() * 3);
    }

    // Summer time begins or ends while he plays.
    void ChangeClock()
    {
        int hours = dice.Next(2) * 2 - 1;
        Note($"has the clock changed by {hours} hour");
        Time.ClockStart += TimeSpan.FromHours(hours);
    }

    // Without a spell of sense now and then he would never see a stage's end.
    void Play()
    {
        if (General.mg?.CurScene is not FightScene fight)
            return;
        Note("steers");
        for (double end = Time.Total + dice.Next(30); Time.Total < end && General.mg.CurScene == fight && !fight.Ended && fight.GetPauseRef() == 0; hand.Step())
            if (steering.Think(fight) is { } way)
                hand.Steer(way);
        hand.LetGo();
        if (General.mg.CurScene == fight && QuickFight.IsDue(fight) && dice.Next(2) == 0)
        {
            Note("has the fight decided");
            hand.Meddle(() => QuickFight.Decide(fight, dice));
        }
        troubleSince.Clear(); // the game isn't stuck if a fight can be played
    }

    /// <summary>Draws how many seconds the player stays in the game: from 10 to 1200, mostly few.</summary>
    double Sitting() => 10 * Math.Pow(120, dice.NextDouble());

    /// <summary>Draws how long the player stays away: from a minute to three days.</summary>
    TimeSpan Absence() => TimeSpan.FromMinutes(Math.Round(Math.Pow(3 * 24 * 60, dice.NextDouble())));

    /// <summary>Draws an absence, or one time in six by how much the clock is set back.</summary>
    TimeSpan AnyJump() => Absence() * (dice.Next(6) == 0 ? -1 : 1);

    Vector2 Anywhere() => new(dice.Next(Screen.Width), dice.Next(Screen.Height));

    /// <summary>Chooses where to tap. Of two buttons that can be reached, the monkey takes the one that it knows less: so it gets deep into the windows.</summary>
    Vector2 Aim()
    {
        var buttons = Buttons();
        dice.Shuffle(buttons);
        if (buttons.Where(CanReach).Take(2).MinBy(Known) is not { } chosen)
            return Anywhere();
        tapsByButton[Name(chosen.Node)] = Known(chosen) + 1;
        return hand.PlaceOf(chosen)!.Value;
    }

    static Button[] Buttons() =>
        [.. Canvas.UpdateAndGetInDrawingOrder().ToArray().Where(canvas => canvas.IsRoot).SelectMany(canvas => canvas.Node.GetAll<Button>())];

    bool CanReach(Button button) =>
        button.IsClickable && hand.Top(Widgets.GetCenterOnScreen(button.Node))?.GetAbove<Button>() == button && hand.PlaceOf(button) != null;
}
