namespace Vornic.Engine;

/// <summary>Lets a finger scroll a content node that is larger than this widget. The content is clipped to this widget's rectangle.</summary>
public sealed class ScrollView : Component
{
    static readonly List<ScrollView> enabledViews = [];
    bool isHeld,
        wasDraggedThisFrame;

    /// <summary>Slower content stops. This is less than the speed that a touchpad's smallest step gives, or a slow swipe wouldn't scroll.</summary>
    const float MinSpeed = 2;

    public Node? Content { get; set; }
    public bool ScrollsHorizontally { get; set; }
    public bool ScrollsVertically { get; set; } = true;

    /// <summary>The share of its speed that the content keeps in each second after the finger was lifted; 0 stops it at once.</summary>
    public float Inertia { get; set; } = .135f;

    /// <summary>The content's speed in widget units per second.</summary>
    [NotCopied]
    public Vector2 Velocity { get; set; }

    /// <summary>How far the content is scrolled, from 0 to 1 on each axis: x 0 is the left end, y 1 the upper one.</summary>
    [NotCopied]
    public Vector2 ScrollPosition
    {
        get
        {
            Layout.ApplyInvalidLayouts();
            var (place, low, high) = GetContentRange();
            return new(high.X > low.X ? (high.X - place.X) / (high.X - low.X) : 0, high.Y > low.Y ? (high.Y - place.Y) / (high.Y - low.Y) : 1);
        }
        set
        {
            Layout.ApplyInvalidLayouts();
            var (_, low, high) = GetContentRange();
            Velocity = default;
            MoveContentTo(high - (high - low) * value);
        }
    }

    /// <summary>Whether a finger is on the scroll view or drags its content.</summary>
    public bool IsHeld => isHeld;

    /// <summary>Scrolls a node into view, as near to the centre as the content allows.</summary>
    public void ScrollTo(Node node) => ScrollBy(GetScrollNeededFor(node));

    /// <summary>How far <see cref="ScrollTo"/> would scroll to bring this node into view.</summary>
    public Vector2 GetScrollNeededFor(Node node)
    {
        Layout.ApplyInvalidLayouts();
        var (place, low, high) = GetContentRange();
        var middle = (Area.LowerLeft + Area.UpperRight) / 2;
        var at = Node.ToLocal(node.ToWorld(new((node.Area!.LowerLeft + node.Area.UpperRight) / 2, 0)));
        return Vector2.Clamp(place + middle - new Vector2(at.X, at.Y), low, high) - place;
    }

    /// <summary>Scrolls the content by this distance and stops it there.</summary>
    public void ScrollBy(Vector2 by)
    {
        Velocity = default;
        MoveContentTo(GetContentRange().Place + by);
    }

    // The place of the content's lower left corner in local space, and the range in which it leaves no gap. Content that is too small to scroll stays at the top left.
    (Vector2 Place, Vector2 Low, Vector2 High) GetContentRange()
    {
        if (!Content.IsAlive() || Content.Area is not { } content)
            return default;
        var scale = new Vector2(Content.LocalScale.X, Content.LocalScale.Y);
        var place = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y) + content.LowerLeft * scale;
        var spare = Area.ActualSize - content.ActualSize * scale;
        Vector2 low = Area.LowerLeft,
            high = Area.LowerLeft;
        if (spare.X < 0)
            low.X += spare.X;
        if (spare.Y < 0)
            low.Y += spare.Y;
        else
            low.Y = high.Y = Area.LowerLeft.Y + spare.Y;
        return (place, low, high);
    }

    void MoveContentTo(Vector2 corner)
    {
        if (!Content.IsAlive())
            return;
        var by = corner - GetContentRange().Place;
        if (!ScrollsHorizontally)
            by.X = 0;
        if (!ScrollsVertically)
            by.Y = 0;
        if (by != default)
            Content.Area!.Offset += by;
    }

    internal bool CanScrollAlong(Vector2 by) =>
        IsEnabledInScene && Content.IsAlive() && (MathF.Abs(by.X) > MathF.Abs(by.Y) ? ScrollsHorizontally : ScrollsVertically);

    internal void Hold()
    {
        isHeld = true;
        Velocity = default;
    }

    /// <summary>Moves the content with a finger. Beyond its end it moves only half as far as the finger.</summary>
    internal void Drag(Vector2 by)
    {
        isHeld = wasDraggedThisFrame = true;
        var (place, low, high) = GetContentRange();
        if (place.X + by.X < low.X || place.X + by.X > high.X)
            by.X /= 2;
        if (place.Y + by.Y < low.Y || place.Y + by.Y > high.Y)
            by.Y /= 2;
        MoveContentTo(place + by);
        if (Time.Delta > 0)
            Velocity = Vector2.Lerp(Velocity, by / Time.Delta, .6f);
    }

    internal void Release() => isHeld = false;

    internal static void AdvanceScrolling(float delta)
    {
        for (int i = 0; i < enabledViews.Count; i++)
            if (enabledViews[i].isHeld)
                enabledViews[i].SlowDownHeld(delta);
            else
                enabledViews[i].GlideOrSpringBack(delta);
    }

    // Lets the speed fade while the finger rests, so that a finger that stops before it is lifted doesn't throw the content.
    void SlowDownHeld(float delta)
    {
        if (!wasDraggedThisFrame)
            Velocity *= MathF.Exp(-25 * delta);
        wasDraggedThisFrame = false;
    }

    void GlideOrSpringBack(float delta)
    {
        var (place, low, high) = GetContentRange();
        var back = Vector2.Clamp(place, low, high);
        var goal = place;
        if (Velocity != default)
        {
            Velocity *= MathF.Pow(Inertia, delta);
            if (Velocity.Length() < MinSpeed || Inertia <= 0)
                Velocity = default;
            goal += Velocity * delta;
        }
        if ((back - place).LengthSquared() > .01f)
        {
            Velocity *= MathF.Exp(-20 * delta);
            goal = Vector2.Lerp(goal, back, 1 - MathF.Exp(-12 * delta));
            if ((goal - back).LengthSquared() < .25f)
                goal = back;
        }
        if (goal != place)
            MoveContentTo(goal);
    }

    private protected override void BeforeEnable()
    {
        enabledViews.Add(this);
        Area.ClipsChildren = true;
    }

    // A disabled scroll view doesn't move, but still clips its content.
    private protected override void BeforeDisable()
    {
        enabledViews.Remove(this);
        isHeld = false;
        Velocity = default;
    }

    static ScrollView() => Host.Ended += enabledViews.Clear;
}
