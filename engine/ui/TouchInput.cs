namespace Vornic.Engine;

/// <summary>Follows each finger from touch to release, and passes its touches on to the widgets under it. The mouse wheel scrolls.</summary>
static class TouchInput
{
    sealed class Finger
    {
        public Vector2 StartPosition;
        public Button? Button;
        public TouchEvents? TouchedEvents, // those of the widget that the finger touched first
            HoveredEvents; // those of the widget that is under the finger now
        public Slider? Slider;
        public Joystick? Joystick;
        public ScrollView? ScrollView;
        public UIView? Window; // the one that the finger touched first
        public bool HasMoved, // further than the tap tolerance
            IsScrolling;
    }

    static readonly Dictionary<int, Finger> fingers = [];
    static readonly List<Node> hitNodes = [];

    /// <summary>Taps at the same place with pauses shorter than this are one hasty series, like a double tap. After a second they aren't any more.</summary>
    const float HastyPause = .25f,
        LongestHaste = 1;

    // The last tap on a button or touch events, the window there, and when a finger was last lifted.
    static (Vector2 Place, double Time, UIView? Window) lastTap = (default, double.NegativeInfinity, null);
    static double lastLift = double.NegativeInfinity;

    /// <summary>How far a finger may move, in pixels, before it scrolls and so no longer taps.</summary>
    static float TapTolerance => Screen.Height * .0115f;

    public static void HandleTouches()
    {
        var touches = Input.Touches;
        for (int i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.Phase == TouchPhase.Began)
                HandlePress(touch);
            else if (fingers.TryGetValue(touch.Id, out var finger))
            {
                TakeStick(finger, touch);
                if (touch.Movement != default)
                    HandleMove(finger, touch);
                if (touch.Phase == TouchPhase.Ended)
                    HandleLift(finger, touch);
            }
        }
        if (Input.MouseWheel != 0)
            ScrollByWheel();
    }

    static Node? FindTopmostWidget(Vector2 at)
    {
        Widgets.HitTest(at, hitNodes);
        return hitNodes.Count > 0 ? hitNodes[0] : null;
    }

    static void HandlePress(Touch touch)
    {
        var top = FindTopmostWidget(touch.Position);
        var window = WindowUnderFinger();
        bool misses = IsMeantForAnotherWindow(touch.Position, window);
        var finger = fingers[touch.Id] = new()
        {
            StartPosition = touch.Position,
            Button = misses ? null : top?.GetAbove<Button>(),
            TouchedEvents = misses ? null : top?.GetAbove<TouchEvents>(),
            Slider = top?.GetAbove<Slider>(),
            Joystick = top?.GetAbove<Joystick>(),
            ScrollView = top?.GetAbove<ScrollView>(),
            Window = window,
        };
        if (finger.Button is not { IsEnabledInScene: true, IsClickable: true })
            finger.Button = null;
        finger.Button?.StartPress();
        finger.ScrollView?.Hold();
        if (finger.Slider is { IsEnabledInScene: true })
            finger.Slider.Drag(touch.Position);
        else
            finger.Slider = null;
        if (finger.Joystick is { IsEnabledInScene: true })
            finger.Joystick.AddFinger(touch.Id, touch.Position);
        else
            finger.Joystick = null;
        InputField.Focus(top?.GetAbove<InputField>());
        finger.HoveredEvents = finger.TouchedEvents;
        finger.HoveredEvents?.RaiseEntered(touch.Position);
        finger.TouchedEvents?.RaisePressed(touch.Position);
    }

    // The tap before may have opened a window, which this one would close at once, or closed one, and this one would press what lay below it.
    static bool IsMeantForAnotherWindow(Vector2 place, UIView? window) =>
        window != lastTap.Window
        && Time.Total - lastLift < HastyPause
        && Time.Total - lastTap.Time < LongestHaste
        && Vector2.Distance(place, lastTap.Place) < 3 * TapTolerance;

    // The window that the player sees under the finger, which may lie below a mask that takes all touches. It is the uppermost view: those further down are
    // its cells.
    static UIView? WindowUnderFinger()
    {
        foreach (var hit in hitNodes)
        {
            UIView? window = null;
            for (var node = hit; node != null; node = node.Parent)
                window = node.Get<UIView>() ?? window;
            if (window != null)
                return window;
        }
        return null;
    }

    // A finger that holds no other widget takes hold of the joystick under it, which may have been covered or hidden until now. The joystick is pushed
    // to where the thumb has moved since it went down, or the hero would run another way than the thumb shows.
    static void TakeStick(Finger finger, Touch touch)
    {
        if (finger is not { Slider: null, ScrollView: null, Button: not { IsEnabledInScene: true } } || finger.Joystick?.Holds(touch.Id) == true)
            return;
        if (StickAt(touch.Position) is not { IsEnabledInScene: true } stick)
            return;
        (finger.Joystick = stick).AddFinger(touch.Id, StickAt(finger.StartPosition) == stick ? finger.StartPosition : touch.Position);
        stick.Drag(touch.Id, touch.Position);
    }

    static Joystick? StickAt(Vector2 place) => FindTopmostWidget(place)?.GetAbove<Joystick>();

    static void HandleMove(Finger finger, Touch touch)
    {
        if (finger.Slider is { IsEnabledInScene: true })
            finger.Slider.Drag(touch.Position);
        if (finger.Joystick is { IsEnabledInScene: true })
            finger.Joystick.Drag(touch.Id, touch.Position);
        finger.TouchedEvents?.RaiseDragged(touch.Position, touch.Movement);

        var by = touch.Position - finger.StartPosition;
        if (!finger.HasMoved && by.Length() > TapTolerance)
        {
            finger.HasMoved = true;
            if (finger.Button is { IgnoresSwipes: true })
                ReleaseButton(finger);
            if (finger.Slider == null && finger.Joystick == null)
                StartScroll(finger, by);
        }
        if (finger.IsScrolling && finger.ScrollView is { IsEnabledInScene: true } scroll)
            scroll.Drag(Widgets.ScreenToLocal(scroll.Area, touch.Position) - Widgets.ScreenToLocal(scroll.Area, touch.Position - touch.Movement));

        // A fast finger also enters the widgets between its last two positions.
        for (int left = (int)(touch.Movement.Length() / TapTolerance); left >= 0; left--)
            UpdateHovered(finger, touch.Position - Vector2.Normalize(touch.Movement) * TapTolerance * left);
    }

    static void UpdateHovered(Finger finger, Vector2 place)
    {
        var over = FindTopmostWidget(place)?.GetAbove<TouchEvents>();
        if (over == finger.HoveredEvents)
            return;
        if (finger.HoveredEvents.IsAlive())
            finger.HoveredEvents.RaiseExited(place);
        finger.HoveredEvents = over;
        if (over == null)
            return;
        // The finger has entered another widget that has touch events. From now on, lifting it over the button where it began isn't a click.
        if (over != finger.TouchedEvents)
            ReleaseButton(finger);
        over.RaiseEntered(place);
    }

    // Lets the finger scroll, and no longer press its button, if a scroll view under it can scroll in this direction.
    static void StartScroll(Finger finger, Vector2 by)
    {
        var scroll = finger.ScrollView;
        while (scroll != null && !scroll.CanScrollAlong(by))
            scroll = scroll.Node.Parent?.GetAbove<ScrollView>();
        if (scroll == null)
            return;
        if (scroll != finger.ScrollView)
            finger.ScrollView?.Release();
        finger.ScrollView = scroll;
        finger.IsScrolling = true;
        ReleaseButton(finger);
    }

    static void ReleaseButton(Finger finger)
    {
        if (finger.Button != null)
            finger.Button.IsPressed = false;
        finger.Button = null;
    }

    static void HandleLift(Finger finger, Touch touch)
    {
        fingers.Remove(touch.Id);
        finger.ScrollView?.Release();
        finger.Joystick?.RemoveFinger(touch.Id);
        var (button, events) = (finger.Button, finger.TouchedEvents);
        if (!finger.IsScrolling && (button != null || events != null))
            lastTap = (touch.Position, Time.Total, finger.Window);
        lastLift = Time.Total;
        if (button != null)
            button.IsPressed = false;
        if (events.IsAlive())
            events.RaiseReleased(touch.Position);
        // Looks again at what is under the finger, since the widget may be hidden, destroyed or covered by now.
        var top = FindTopmostWidget(touch.Position);
        if (events is { IsEnabledInScene: true } && !finger.IsScrolling && top?.GetAbove<TouchEvents>() == events)
            events.RaiseClicked(touch.Position);
        if (button is { IsEnabledInScene: true, IsClickable: true } && top.IsAlive() && top.ActiveInScene && top.GetAbove<Button>() == button)
            button.Click();
        if (finger.HoveredEvents.IsAlive())
            finger.HoveredEvents.RaiseExited(touch.Position);
    }

    static void ScrollByWheel()
    {
        var scroll = FindTopmostWidget(Input.MousePosition)?.GetAbove<ScrollView>();
        while (scroll is { ScrollsVertically: false })
            scroll = scroll.Node.Parent?.GetAbove<ScrollView>();
        if (scroll != null)
            scroll.Velocity -= new Vector2(0, Input.MouseWheel * 900);
    }

    static TouchInput() => Host.Ended += ClearStaticState;

    static void ClearStaticState()
    {
        fingers.Clear();
        hitNodes.Clear();
        lastTap = (default, lastLift = double.NegativeInfinity, null);
    }
}
