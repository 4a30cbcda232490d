namespace Vornic.Engine;

/// <summary>Follows each finger from touch to release, and tells the widgets under it.</summary>
static class TouchInput
{
    sealed class Finger
    {
        public Vector2 Start;
        public Button? Button;
        public TouchEvents? Events,
            Hovered;
        public Slider? Slider;
        public Joystick? Joystick;
        public ScrollView? Scroll;
        public bool HasMoved,
            IsScrolling;
    }

    static readonly Dictionary<int, Finger> fingers = [];
    static readonly List<Node> hitNodes = [];

    /// <summary>How far a finger may move, in pixels, for its touch to count as a tap.</summary>
    static float TapTolerance => Screen.Height * .0115f;

    public static void Advance()
    {
        var touches = Input.Touches;
        for (int i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.Phase == TouchPhase.Began)
                Press(touch);
            else if (fingers.TryGetValue(touch.Id, out var finger))
            {
                if (touch.Movement != default)
                    Move(finger, touch);
                if (touch.Phase == TouchPhase.Ended)
                    Lift(finger, touch);
            }
        }
        if (Input.MouseWheel != 0)
            ApplyWheel();
    }

    static Node? TopmostAt(Vector2 at)
    {
        Widgets.HitTest(at, hitNodes);
        return hitNodes.Count > 0 ? hitNodes[0] : null;
    }

    static void Press(Touch touch)
    {
        var top = TopmostAt(touch.Position);
        var finger = fingers[touch.Id] = new()
        {
            Start = touch.Position,
            Button = top?.GetAbove<Button>(),
            Events = top?.GetAbove<TouchEvents>(),
            Slider = top?.GetAbove<Slider>(),
            Joystick = top?.GetAbove<Joystick>(),
            Scroll = top?.GetAbove<ScrollView>(),
        };
        if (finger.Button is not { IsEnabledInScene: true, Usable: true })
            finger.Button = null;
        finger.Button?.Press();
        finger.Scroll?.Hold();
        if (finger.Slider is { IsEnabledInScene: true })
            finger.Slider.Drag(touch.Position);
        else
            finger.Slider = null;
        if (finger.Joystick is { IsEnabledInScene: true })
            finger.Joystick.AddFinger(touch.Id, touch.Position);
        else
            finger.Joystick = null;
        InputField.Focus(top?.GetAbove<InputField>());
        finger.Hovered = finger.Events;
        finger.Hovered?.RaiseEnter(touch.Position);
        finger.Events?.RaiseDown(touch.Position);
    }

    static void Move(Finger finger, Touch touch)
    {
        if (finger.Slider is { IsEnabledInScene: true })
            finger.Slider.Drag(touch.Position);
        // A thumb that went down while something covered the joystick takes it as soon as it is uncovered.
        if (
            finger is { Joystick: null, Slider: null, Scroll: null, Button: not { IsEnabledInScene: true } }
            && TopmostAt(touch.Position)?.GetAbove<Joystick>() is { IsEnabledInScene: true } stick
        )
            (finger.Joystick = stick).AddFinger(touch.Id, touch.Position);
        if (finger.Joystick is { IsEnabledInScene: true })
            finger.Joystick.Drag(touch.Id, touch.Position);
        finger.Events?.RaiseDragged(touch.Position, touch.Movement);

        var by = touch.Position - finger.Start;
        if (!finger.HasMoved && by.Length() > TapTolerance)
        {
            finger.HasMoved = true;
            if (finger.Slider == null && finger.Joystick == null)
                StartScroll(finger, by);
        }
        if (finger.IsScrolling && finger.Scroll is { IsEnabledInScene: true } scroll)
            scroll.Drag(Widgets.ToLocal(scroll.Area, touch.Position) - Widgets.ToLocal(scroll.Area, touch.Position - touch.Movement));

        // A fast finger also enters the widgets between its last two positions.
        for (int left = (int)(touch.Movement.Length() / TapTolerance); left >= 0; left--)
            UpdateHovered(finger, touch.Position - Vector2.Normalize(touch.Movement) * TapTolerance * left);
    }

    static void UpdateHovered(Finger finger, Vector2 place)
    {
        var over = TopmostAt(place)?.GetAbove<TouchEvents>();
        if (over == finger.Hovered)
            return;
        if (finger.Hovered.IsAlive())
            finger.Hovered.RaiseExit(place);
        finger.Hovered = over;
        if (over == null)
            return;
        // The finger has moved on to another widget: if it is lifted over its first button after all, that is no click.
        if (over != finger.Events)
            LeaveButton(finger);
        over.RaiseEnter(place);
    }

    // Hands the finger from the button to the nearest scroll view that scrolls in its direction.
    static void StartScroll(Finger finger, Vector2 by)
    {
        var scroll = finger.Scroll;
        while (scroll != null && !scroll.ScrollsAlong(by))
            scroll = scroll.Node.Parent?.GetAbove<ScrollView>();
        if (scroll == null)
            return;
        if (scroll != finger.Scroll)
            finger.Scroll?.Release();
        finger.Scroll = scroll;
        finger.IsScrolling = true;
        LeaveButton(finger);
    }

    static void LeaveButton(Finger finger)
    {
        if (finger.Button != null)
            finger.Button.IsPressed = false;
        finger.Button = null;
    }

    static void Lift(Finger finger, Touch touch)
    {
        fingers.Remove(touch.Id);
        finger.Scroll?.Release();
        finger.Joystick?.RemoveFinger(touch.Id);
        var (button, events) = (finger.Button, finger.Events);
        if (button != null)
            button.IsPressed = false;
        if (events.IsAlive())
            events.RaiseUp(touch.Position);
        // Tested again, since the widget may be hidden, destroyed or covered by now.
        var top = TopmostAt(touch.Position);
        if (events is { IsEnabledInScene: true } && !finger.IsScrolling && top?.GetAbove<TouchEvents>() == events)
            events.RaiseClicked(touch.Position);
        if (button is { IsEnabledInScene: true, Usable: true } && top.IsAlive() && top.ActiveInScene && top.GetAbove<Button>() == button)
            button.Click();
        if (finger.Hovered.IsAlive())
            finger.Hovered.RaiseExit(touch.Position);
    }

    static void ApplyWheel()
    {
        var scroll = TopmostAt(Input.MousePosition)?.GetAbove<ScrollView>();
        while (scroll is { ScrollsVertically: false })
            scroll = scroll.Node.Parent?.GetAbove<ScrollView>();
        if (scroll != null)
            scroll.Velocity -= new Vector2(0, Input.MouseWheel * 900);
    }

    static TouchInput() => Host.Ended += Reset;

    static void Reset()
    {
        fingers.Clear();
        hitNodes.Clear();
    }
}
