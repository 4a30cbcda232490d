namespace Vornic;

public enum eTabItemEffectType
{
    AnchoredPosition,
    Scale,

    /// <summary>Shows or hides the target as soon as the selection changes.</summary>
    ActiveOnStart,

    /// <summary>Shows or hides the target at the end of the animation.</summary>
    ActiveOnEnd,

    /// <summary>Enables or disables a component as soon as the selection changes, or at the end of the animation.</summary>
    EnableOnStart,
    EnableOnEnd,

    /// <summary>Sets the graphic's colour: red, green, blue and alpha, from 0 to 1.</summary>
    ColorOnGraphic,

    /// <summary>Multiplies the graphic's own colour: by red, green, blue and alpha, from 0 to 1.</summary>
    ColorOnCanvasRenderer,
}

/// <summary>Changes one widget of a tab when the selection changes.</summary>
[CopiedWithComponent]
public sealed class TabItemEffect
{
    public eTabItemEffectType m_ItemEffectType;
    public Node Target = null!;

    /// <summary>The component on the target that is enabled or disabled.</summary>
    public Component? Switched;

    /// <summary>The target's value while the tab is left of the selected one, is selected, or is right of it.</summary>
    public Vector4 valueLeft,
        valueHighlight,
        valueRight;
    Tween? running;

    internal void Go(int side, float seconds)
    {
        var to =
            side < 0 ? valueLeft
            : side > 0 ? valueRight
            : valueHighlight;
        running?.Stop();
        if (m_ItemEffectType is eTabItemEffectType.ActiveOnStart or eTabItemEffectType.EnableOnStart || seconds <= 0)
        {
            Set(to);
            return;
        }
        if (m_ItemEffectType is eTabItemEffectType.ActiveOnEnd or eTabItemEffectType.EnableOnEnd)
        {
            running = Tween.Run(Target, seconds, _ => { }).Then(() => Set(to));
            return;
        }
        var from = Get();
        running = Tween.Run(Target, seconds, t => Set(Vector4.Lerp(from, to, t))).Easing(Ease.OutSine);
    }

    Vector4 Get() =>
        m_ItemEffectType switch
        {
            eTabItemEffectType.AnchoredPosition => new(Target.Area!.Offset, 0, 0),
            eTabItemEffectType.Scale => new(Target.LocalScale, 0),
            eTabItemEffectType.ColorOnCanvasRenderer => Target.Get<Graphic>()!.ColorMultiplier,
            _ => Target.Get<Graphic>() is { } g ? new Vector4(g.Color >> 16 & 255, g.Color >> 8 & 255, g.Color & 255, g.Alpha * 255) / 255 : default,
        };

    void Set(Vector4 v)
    {
        switch (m_ItemEffectType)
        {
            case eTabItemEffectType.AnchoredPosition:
                Target.Area!.Offset = new(v.X, v.Y);
                break;
            case eTabItemEffectType.Scale:
                Target.LocalScale = new(v.X, v.Y, v.Z);
                break;
            case eTabItemEffectType.ColorOnGraphic:
                Target.Get<Graphic>()!.SetColor(new((uint)(v.X * 255) << 16 | (uint)(v.Y * 255) << 8 | (uint)(v.Z * 255), v.W));
                break;
            case eTabItemEffectType.ColorOnCanvasRenderer:
                Target.Get<Graphic>()!.ColorMultiplier = v;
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
