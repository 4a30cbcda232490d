/*
 * Checks widgets from their placement on a canvas to their answers to fingers and keys. Canvas
 * sets the screen's size and builds a root, and Box and Pad hang widgets on it. Touches are put
 * into the static Input and take effect when the host steps a frame, so a test steps after each
 * change it wants noticed. Expected places follow from simple sums: on the usual 1080 by 1920
 * screen one canvas unit is one pixel, the middle is (540, 960) and y grows upwards.
 */
namespace Vornic.Tests;

public sealed class WidgetTests : IDisposable
{
    readonly Host host = new(new() { Seed = 1 });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Sets the static Screen size before the canvas is built. A test that calls this twice, for
    /// two canvases, sets the same size again unless it passes another.
    /// </summary>
    static Node Canvas(int order = 0, int width = 1080, int height = 1920)
    {
        (Screen.Width, Screen.Height) = (width, height);
        var node = new Node("Canvas");
        node.Add<WidgetArea>();
        node.Add<Canvas>().Order = order;
        return node;
    }

    static Node Box(Node parent, float width, float height, string name = "box")
    {
        var node = new Node(name, parent);
        node.Add<WidgetArea>().Size = new(width, height);
        node.Add<Image>();
        return node;
    }

    /// <summary>
    /// A Box with a button on it. The image that Box adds matters for touches: switching off its
    /// TakesTouches lets a finger through to what lies below.
    /// </summary>
    static Node Pad(Node parent, Action click, float width = 200, float height = 100, string name = "pad")
    {
        var node = Box(parent, width, height, name);
        node.Add<Button>().AddClickListener(click);
        return node;
    }

    /// <summary>
    /// The step between putting and lifting lets a frame see the finger down, and the second step
    /// lets one see it gone. A click can be expected only after both.
    /// </summary>
    void Tap(Vector2 at, int finger = 0)
    {
        Input.PutFinger(finger, at);
        host.Step(.02f);
        Input.LiftFinger(finger);
        host.Step(.02f);
    }

    /// <summary>
    /// Compares by distance, so that rounding in the transforms doesn't fail a test.
    /// </summary>
    static void Near(Vector2 wanted, Vector2 is_) => Assert.True((wanted - is_).Length() < .01f, $"wanted {wanted}, is {is_}");

    [Theory]
    [InlineData(1080, 1920, 1920)]
    [InlineData(540, 960, 1920)]
    [InlineData(1080, 2160, 2160)]
    public void ACanvasIs1080WideAnd10UnitsOfSpaceHigh(int width, int height, float high)
    {
        var canvas = Canvas(0, width, height);
        Near(new(1080, high), canvas.Area!.ActualSize);
        var corner = Box(canvas, 100, 100).PinTopRight(0, 0);
        // The world is 10 units high with its origin in the middle, so the top is at 5 and the
        // right edge at 5 * width / height, which is 2.8125 for 1080 by 1920.
        Near(new(5f * width / height, 5), Flat(corner.ToWorld(new(corner.Area!.UpperRight, 0))));
        // The canvas has its pivot in the middle of the screen, so twice that place is the
        // screen's size in pixels, also at 540 by 960, where a canvas unit is half a pixel.
        Near(new Vector2(width, height), 2 * Widgets.GetPivotOnScreen(canvas));
    }

    static Vector2 Flat(Vector3 v) => new(v.X, v.Y);

    [Fact]
    public void AnchorsStretchAndCornersFollowTheParent()
    {
        var parent = Box(Canvas(), 400, 300);
        // The margins are left, bottom, right and top. The width is 400 - 10 - 30 = 360 and the
        // height 300 - 20 - 40 = 240, and the middle moves by half the difference of opposite
        // margins: (10 - 30) / 2 and (20 - 40) / 2, both -10.
        var fill = Box(parent, 0, 0).FillParent(10, 20, 30, 40);
        var corner = Box(parent, 50, 40).PinTopLeft(5, 6);
        var wide = Box(parent, 50, 40).FillWidth(10, 30).PinBottom(7);
        Near(new(360, 240), fill.Area!.ActualSize);
        Near(new(-10, -10), Flat(fill.LocalPosition));
        // Local positions run from the parent's middle to the child's: -200 + 5 + 25 = -170
        // across, and 150 - 6 - 20 = 124 up.
        Near(new(-170, 124), Flat(corner.LocalPosition));
        Near(new(360, 40), wide.Area!.ActualSize);
        // The bottom edge is at -150, and the margin of 7 and half the height of 40 lead to -123.
        Near(new(-10, -123), Flat(wide.LocalPosition));

        // Only the parent's size changes, and no frame is stepped: the children must follow as
        // soon as they are asked. The corner is now at -300 + 30 = -270 and 250 - 26 = 224.
        parent.Area!.Size = new(600, 500);
        Near(new(560, 440), fill.Area.ActualSize);
        Near(new(-270, 224), Flat(corner.LocalPosition));
        Near(new(-10, -223), Flat(wide.LocalPosition));
    }

    [Fact]
    public void SomethingFliesFromOneCanvasToAWidgetOfAnother()
    {
        var coin = Box(Canvas(1), 50, 50).PinCenter(-300, -500);
        var other = Canvas(2);
        var holder = Box(other, 200, 200).PinCenter(100, 100);
        holder.LocalScale = new(.5f);
        var counter = Box(holder, 50, 50).PinCenter(40, 60);
        coin.Position = counter.Position;
        Near(Widgets.GetPivotOnScreen(counter), Widgets.GetPivotOnScreen(coin));
        // The holder halves its children's offsets, so the counter is at 100 + 40 / 2 = 120 and
        // 100 + 60 / 2 = 130 as seen from the middle of the coin's own canvas.
        Near(new(120, 130), coin.Area!.Offset);

        coin.SetParent(holder); // it keeps its position and size on the screen
        Near(Widgets.GetPivotOnScreen(counter), Widgets.GetPivotOnScreen(coin));
        // Within the holder the coin has the counter's own offset, since the holder's scale and
        // place are taken out again.
        Near(new(40, 60), Flat(coin.LocalPosition));
    }

    [Fact]
    public void AWindowWithACanvasOfItsOwnLooksTheSameUnderAnotherAndAlone()
    {
        var window = new Node("window");
        window.Add<WidgetArea>().FillParent();
        var inner = new Node("Canvas1", window);
        inner.Add<WidgetArea>().FillParent();
        inner.Add<Canvas>().Order = 3;
        var box = Box(inner, 100, 100).PinTopRight(0, 0);
        // Half the box's size away from the top right corner: 1080 - 50 and 1920 - 50. The same
        // place is expected three times: alone, under another canvas, and alone again.
        Near(new(1030, 1870), Widgets.GetPivotOnScreen(box));
        window.SetParent(Canvas(), keepWorldTransform: false);
        Near(new(1030, 1870), Widgets.GetPivotOnScreen(box));
        window.SetParent(null, keepWorldTransform: false);
        // Overwrites the inner canvas's scale after it has become a root again. The next step must
        // bring the box back to the same place all the same.
        inner.LocalScale = Vector3.One;
        host.Step(.02f);
        Near(new(1030, 1870), Widgets.GetPivotOnScreen(box));
    }

    [Fact]
    public void LayoutsSkipHiddenChildrenAndGrowFromTheInsideOut()
    {
        var outer = Box(Canvas(), 500, 100);
        outer.Add<Layout>(l => (l.Gap, l.ResizesToContent, l.Padding) = (new(10), true, new(0, 5, 0, 5)));
        var grid = Box(outer, 320, 10);
        grid.Add<Layout>(l => (l.Arrangement, l.CellSize, l.ColumnCount, l.Gap, l.ResizesToContent) = (Arrangement.Grid, new(100, 50), 3, new(10), true));
        // Five cells, of which the first is hidden below. The four that count fill two rows of
        // three columns: 3 * 100 + 2 * 10 = 320 wide and 2 * 50 + 10 = 110 high.
        var cells = Enumerable.Range(0, 5).Select(_ => Box(grid, 1, 1)).ToList();
        Box(outer, 100, 70);
        cells[0].Active = false;
        host.Step(.02f);
        Near(new(320, 110), grid.Area!.ActualSize);
        // The outer height contains the grid's new height, not the 10 it was made with, so the
        // grid must be measured first within the same step.
        Near(new(500, 5 + 110 + 10 + 70 + 5), outer.Area!.ActualSize);
        // The first visible cell takes the first place, at -160 + 50 = -110 and 55 - 25 = 30. The
        // last one is the fourth visible and begins the second row.
        Near(new(-110, 30), Flat(cells[1].LocalPosition));
        Near(new(-110, -30), Flat(cells[4].LocalPosition));

        // Three visible cells remain and fit into one row, so the grid shrinks to 50.
        cells[1].Destroy();
        host.Step(.02f);
        Near(new(320, 50), grid.Area.ActualSize);
    }

    [Fact]
    public void TheTopmostWidgetTakesTheFinger()
    {
        // Four taps at one point lead to three entries: the upper pad hears the first, the lower
        // one the second and third, and nobody the last.
        var heard = new List<string>();
        var low = Canvas(1);
        Pad(low, () => heard.Add("low"));
        var high = Canvas(5);
        var cover = Pad(high, () => heard.Add("high"));
        var middle = new Vector2(540, 960);
        Tap(middle);
        cover.Get<Image>()!.TakesTouches = false;
        Tap(middle);
        cover.Get<Image>()!.TakesTouches = true;
        // A group that takes no touches lets them through although the image beneath it takes them
        // again.
        cover.Add<WidgetGroup>().TakesTouches = false;
        Tap(middle);
        cover.Get<WidgetGroup>()!.TakesTouches = true;
        cover.Get<Button>()!.IsClickable = false; // it still blocks touches
        Tap(middle);
        Assert.Equal(["high", "low", "low"], heard);
    }

    [Fact]
    public void TwoFingersInOneFrameClickAButtonThatHidesItselfOnlyOnce()
    {
        int clicks = 0;
        Node? button = null;
        button = Pad(
            Canvas(),
            () =>
            {
                clicks++;
                button!.Active = false;
            }
        );
        // The pad reaches from 440 to 640 across, so both fingers are on it. Both are lifted
        // before the same step, so the second release meets a button that the first has just
        // hidden.
        Input.PutFinger(0, new(500, 960));
        Input.PutFinger(1, new(580, 960));
        host.Step(.02f);
        Input.LiftFinger(0);
        Input.LiftFinger(1);
        host.Step(.02f);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void AFingerThatSlidesOffClicksNothingAndIsToldWhereItEnters()
    {
        var heard = new List<string>();
        var canvas = Canvas();
        var left = Pad(canvas, () => heard.Add("click")).PinCenter(-200, 0);
        var right = Box(canvas, 200, 100).PinCenter(200, 0);
        left.Add<TouchEvents>().Exited += _ => heard.Add("left");
        right.Add<TouchEvents>().Entered += _ => heard.Add("entered");
        // The pads reach from 240 to 440 and from 640 to 840. The finger jumps from the middle of
        // one to the middle of the other between two frames, and the exit must be told before the
        // entry.
        Input.PutFinger(0, new(340, 960));
        host.Step(.02f);
        Input.PutFinger(0, new(740, 960));
        host.Step(.02f);
        Input.LiftFinger(0);
        host.Step(.02f);
        Assert.Equal(["left", "entered"], heard);
    }

    [Fact]
    public void ADragScrollsAndDoesNotClick()
    {
        int clicks = 0;
        var view = Box(Canvas(), 400, 400);
        // The content is 1000 high in a view of 400, so 600 units are hidden. With its pivot at
        // the top, a scroll position of 1 shows the top and 0 the bottom.
        var content = Box(view, 400, 1000).SetPivot(.5f, 1).PinTop(0);
        view.Add<ScrollView>(s => s.Content = content);
        Pad(content, () => clicks++, 400, 100).PinTop(0);
        // Adds 100 rather than 1, so that the sum tells which of the two pads was clicked.
        Pad(content, () => clicks += 100, 400, 100).PinTop(600); // outside the view
        var scroll = view.Get<ScrollView>()!;
        Assert.Equal(1, scroll.ScrollPosition.Y, .001f);

        Input.PutFinger(0, new(540, 1100));
        host.Step(.02f);
        for (int i = 1; i <= 10; i++)
        {
            Input.PutFinger(0, new(540, 1100 + i * 20));
            host.Step(.02f);
        }
        Input.LiftFinger(0);
        host.Step(.02f);
        Assert.Equal(0, clicks);
        float lifted = scroll.ScrollPosition.Y;
        // The finger moves 200 of the 600 hidden units, which leads to about 1 - 200 / 600 = .67.
        // The bounds leave some room around that.
        Assert.InRange(lifted, .5f, .75f);
        for (int i = 0; i < 100; i++)
            host.Step(.02f);
        Assert.InRange(scroll.ScrollPosition.Y, 0, lifted - .05f); // it went on scrolling after the release, and stays within its range

        scroll.ScrollPosition = Vector2.One;
        for (int i = 0; i <= 3; i++)
        {
            Input.PutFinger(0, new(540, 1085 + i * 20));
            host.Step(.02f);
        }
        Input.LiftFinger(0);
        host.Step(.02f);
        Assert.Equal(0, clicks); // although the drag ends on the button on which it began

        scroll.ScrollPosition = Vector2.One;
        Tap(new(540, 1110));
        // The second pad lies around y = 1160 - 600 - 50 = 510, below the view's lower edge at
        // 760, so this tap must not reach it.
        Tap(new(540, 510));
        Assert.Equal(1, clicks);
        // Brings the second pad to the middle of the view, where the next tap adds its 100 to the
        // 1 of the first pad.
        scroll.ScrollTo(content.Children[1]);
        Tap(new(540, 960));
        Assert.Equal(101, clicks);

        scroll.ScrollPosition = Vector2.One;
        for (int i = 0; i <= 20; i++)
        {
            // Moves for five frames and then holds still for fifteen, so that the speed of the
            // drag has died away before the release.
            Input.PutFinger(0, new(540, 1100 + Math.Min(i, 5) * 20));
            host.Step(.02f);
        }
        float rested = scroll.ScrollPosition.Y;
        Input.LiftFinger(0);
        for (int i = 0; i < 100; i++)
            host.Step(.02f);
        Assert.Equal(rested, scroll.ScrollPosition.Y, .01f); // a finger that stops before it is lifted doesn't throw the content

        scroll.ScrollPosition = Vector2.One;
        for (int i = 0; i < 50; i++)
        {
            scroll.Velocity += new Vector2(0, 900 / 120f); // the smallest step that a touchpad reports on Windows
            host.Step(.02f);
        }
        // At most .85 means that at least .15 * 600 = 90 units were scrolled within the second
        // that the 50 steps last.
        Assert.InRange(scroll.ScrollPosition.Y, 0, .85f);
    }

    [Fact]
    public void SlidersFieldsAndSticksFollowFingersAndKeys()
    {
        var canvas = Canvas();
        int changes = 0;
        var slider = Box(canvas, 400, 40).PinCenter(0, 400).Add<Slider>();
        slider.Changed += _ => changes++;
        // The slider reaches from 340 to 740, so 640 is 300 / 400 = .75 of the way. Setting the
        // value it already has must not raise Changed a second time.
        Tap(new(640, 1360));
        slider.Value = slider.Value;
        Assert.Equal((.75f, 1), (slider.Value, changes));

        var field = Box(canvas, 400, 40).PinCenter(0, 200).Add<InputField>(f => f.MaxLength = 4);
        // Typed before the field was tapped, so it must not appear in it.
        Input.TypeText("no");
        host.Step(.02f);
        Tap(new(540, 1160));
        // The limit of 4 keeps "Zoë1", and the backspace removes the 1.
        Input.TypeText("Zoë12");
        host.Step(.02f);
        Input.SetKeyDown(Key.Backspace, true);
        host.Step(.02f);
        Assert.Equal("Zoë", field.Content);
        // A tap on empty canvas takes the field's focus. The x would still fit within the limit,
        // so only the lost focus keeps it out.
        Tap(new(540, 100));
        Input.TypeText("x");
        host.Step(.02f);
        Assert.Equal("Zoë", field.Content);

        var zone = Box(canvas, 600, 400).PinCenter(0, -300);
        var home = Box(zone, 200, 200).PinCenter(0, -50);
        var stick = zone.Add<Joystick>(s => (s.Base, s.KnobReach) = (home, 100));
        // The base jumps to where the thumb comes down within the zone, and the axis is measured
        // from there: 50 pixels over a reach of 100 give .5.
        Input.PutFinger(3, new(400, 700));
        host.Step(.02f);
        Near(new(400, 700), Widgets.GetPivotOnScreen(home));
        Input.PutFinger(3, new(450, 700));
        host.Step(.02f);
        Near(new(.5f, 0), stick.Axis);
        // This is 600 above the base and outside the zone. The stick keeps the finger and cuts the
        // axis to length 1.
        Input.PutFinger(3, new(400, 1300));
        host.Step(.02f);
        Near(new(0, 1), stick.Axis);
        Input.LiftFinger(3);
        Input.SetKeyDown(Key.A, true);
        host.Step(.02f);
        host.Step(.02f);
        Near(new(-1, 0), stick.Axis);
        // After the release the base is back at the offset it was given, while the key steers.
        Near(new(0, -50), home.Area!.Offset);
    }

    [Fact]
    public void AThumbHasTheStickAsSoonAsNothingCoversOrHidesIt()
    {
        var canvas = Canvas();
        var stick = Box(canvas, 1080, 1920).Add<Joystick>(s => s.KnobReach = 100);
        var cover = Pad(canvas, () => { }, 1080, 1920);
        // The finger is never lifted in this test. It comes down at 300 under the cover, and later
        // pushes are measured from that place: 350 gives .5 and 330 gives .3.
        Push(300, 350);
        Near(default, stick.Axis);
        cover.Active = false;
        Push(350);
        Near(new(.5f, 0), stick.Axis);
        stick.Node.Active = false;
        Push(330);
        Near(default, stick.Axis);
        stick.Node.Active = true;
        Push(330);
        Near(new(.3f, 0), stick.Axis);

        void Push(params float[] places)
        {
            foreach (float x in places)
            {
                Input.PutFinger(3, new(x, 700));
                host.Step(.02f);
            }
        }
    }

    [Fact]
    public void APushWithinOneSlowFrameSteersFromWhereTheThumbCameDown()
    {
        var stick = Box(Canvas(), 1080, 1920).Add<Joystick>(s => s.KnobReach = 100);
        Input.PutFinger(0, new(300, 700));
        // Both places arrive before a single step. Were only the last one kept, the stick would
        // take 350 as its origin and stay at rest.
        Input.PutFinger(0, new(350, 700));
        host.Step(.1f);
        host.Step(.1f);
        Near(new(.5f, 0), stick.Axis);
    }

    [Fact]
    public void WhenTheFirstThumbIsLiftedTheOtherSteers()
    {
        var stick = Box(Canvas(), 1080, 1920).Add<Joystick>(s => s.KnobReach = 100);
        // Finger 2 comes down before finger 1, so the order of arrival decides who steers, not the
        // number. The waiting thumb keeps its own origin at 800, and 770 gives -.3 once it takes
        // over.
        foreach (var (finger, x) in new[] { (2, 300), (2, 350), (1, 800), (1, 770) })
        {
            Input.PutFinger(finger, new(x, 700));
            host.Step(.02f);
        }
        Near(new(.5f, 0), stick.Axis);
        Input.LiftFinger(2);
        host.Step(.02f);
        Near(new(-.3f, 0), stick.Axis);
        Assert.Equal(1, stick.FingerCount);
    }
}
