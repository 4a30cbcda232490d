namespace Vornic;

public enum eTabItemEffectType
{
    AnchoredPosition,
    Scale,

    /// <summary>Shown or hidden as soon as the choice changes.</summary>
    ActiveOnStart,

    /// <summary>Shown or hidden when the others have arrived.</summary>
    ActiveOnEnd,

    /// <summary>The same two for a component that is switched on or off.</summary>
    EnableOnStart,
    EnableOnEnd,

    /// <summary>Red, green, blue and alpha, 0 to 1.</summary>
    ColorOnGraphic,

    /// <summary>The same as a wash over the graphic's own colour.</summary>
    ColorOnCanvasRenderer,
}

/// <summary>What the choice does to one widget of a tab.</summary>
[CopiedWithNode]
public sealed class TabItemEffect
{
    public eTabItemEffectType Type;
    public Node Target = null!;

    /// <summary>What is switched on or off; it stands on the target.</summary>
    public Component? Switched;

    /// <summary>The widget's value while its tab stands left of the chosen one, is chosen, or stands right of it.</summary>
    public Vector4 Left,
        Highlight,
        Right;
    Tween? running;

    internal void Go(int side, float seconds)
    {
        var to =
            side < 0 ? Left
            : side > 0 ? Right
            : Highlight;
        running?.Stop();
        if (Type is eTabItemEffectType.ActiveOnStart or eTabItemEffectType.EnableOnStart || seconds <= 0)
        {
            Set(to);
            return;
        }
        if (Type is eTabItemEffectType.ActiveOnEnd or eTabItemEffectType.EnableOnEnd)
        {
            running = Tween.Run(Target, seconds, _ => { }).Then(() => Set(to));
            return;
        }
        var from = Get();
        running = Tween.Run(Target, seconds, t => Set(Vector4.Lerp(from, to, t))).Easing(Ease.OutSine);
    }

    Vector4 Get() =>
        Type switch
        {
            eTabItemEffectType.AnchoredPosition => new(Target.Area!.Place, 0, 0),
            eTabItemEffectType.Scale => new(Target.LocalScale, 0),
            eTabItemEffectType.ColorOnCanvasRenderer => Target.Get<Graphic>()!.Wash,
            _ => Target.Get<Graphic>() is { } g ? new Vector4(g.Color >> 16 & 255, g.Color >> 8 & 255, g.Color & 255, g.Alpha * 255) / 255 : default,
        };

    void Set(Vector4 v)
    {
        switch (Type)
        {
            case eTabItemEffectType.AnchoredPosition:
                Target.Area!.Place = new(v.X, v.Y);
                break;
            case eTabItemEffectType.Scale:
                Target.LocalScale = new(v.X, v.Y, v.Z);
                break;
            case eTabItemEffectType.ColorOnGraphic:
                Target.Get<Graphic>()!.SetColor(new((uint)(v.X * 255) << 16 | (uint)(v.Y * 255) << 8 | (uint)(v.Z * 255), v.W));
                break;
            case eTabItemEffectType.ColorOnCanvasRenderer:
                Target.Get<Graphic>()!.Wash = v;
                break;
            case eTabItemEffectType.EnableOnStart or eTabItemEffectType.EnableOnEnd:
                Switched?.Enabled = v.X > .5f;
                break;
            default:
                Target.Active = v.X > .5f;
                break;
        }
    }
}

[CopiedWithNode]
public sealed class TabItem
{
    public Button? Button;
    public TabItemEffect[] Effects = [];
}

/// <summary>A row of buttons of which one is chosen.</summary>
public sealed class TabGroup : Component
{
    public TabItem[] m_TabItems = [];
    public float m_SwitchDuration = .3f;

    /// <summary>The player tapped a tab, the chosen one included.</summary>
    public event Action<int>? OnIndexChanged;

    int mSelectedIndex = -1;
    bool mStarted;

    protected override void OnStart()
    {
        for (int i = 0; i < m_TabItems.Length; i++)
        {
            int index = i;
            m_TabItems[i].Button?.AddClick(() => OnTabClick(index));
        }
        mStarted = true;
        FlushSelected(-1, mSelectedIndex);
    }

    /// <summary>Moves the choice without telling anybody.</summary>
    public void SetIndex(int index)
    {
        if (index < 0 || index >= m_TabItems.Length)
            return;
        if (mStarted)
            FlushSelected(mSelectedIndex, index);
        mSelectedIndex = index;
    }

    void OnTabClick(int index)
    {
        SetIndex(index);
        OnIndexChanged?.Invoke(index);
    }

    // Only tabs that come to stand on another side of the chosen one move.
    void FlushSelected(int from, int to)
    {
        if (to < 0)
            return;
        for (int i = 0; i < m_TabItems.Length; i++)
        {
            int side = i.CompareTo(to);
            if (from >= 0 && i.CompareTo(from) == side)
                continue;
            foreach (var effect in m_TabItems[i].Effects)
                effect.Go(side, from < 0 ? 0 : m_SwitchDuration);
        }
    }
}
