/*
 * Keeps a number between two limits and shows it as an image's fill and a knob's position. Drag
 * and the setters of both limits go through Value's setter, which rounds, clamps, redraws and
 * raises Changed only if the number differs.
 */
namespace Vornic.Engine;

/// <summary>Lets a finger choose a value along the widget's width.</summary>
public sealed class Slider : Component
{
    float min,
        max = 1,
        value;

    public bool UsesWholeNumbers { get; set; }
    public float Min
    {
        get => min;
        set
        {
            min = value;
            Value = this.value;
            UpdateKnobAndFill();
        }
    }
    public float Max
    {
        get => max;
        set
        {
            max = value;
            Value = this.value;
            // Needed even if the value stays the same, since its share changes: 5 is half of 0 to
            // 10, but a quarter of 0 to 20.
            UpdateKnobAndFill();
        }
    }
    public float Value
    {
        get => value;
        set
        {
            // Math.Clamp throws if min exceeds its upper limit, as when Min becomes 5 while max is
            // still 1; with MathF.Max the value is then 5.
            value = Math.Clamp(UsesWholeNumbers ? MathF.Round(value) : value, min, MathF.Max(min, max));
            if (value == this.value)
                return;
            this.value = value;
            UpdateKnobAndFill();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Raised when the value has changed, whether by a finger or by code.</summary>
    public event Action<float>? Changed;

    Image? fillImage;
    Node? knob;
    public Image? FillImage
    {
        get => fillImage;
        set
        {
            fillImage = value;
            UpdateKnobAndFill();
        }
    }

    /// <summary>The slider's handle, which moves along its width.</summary>
    public Node? Knob
    {
        get => knob;
        set
        {
            knob = value;
            UpdateKnobAndFill();
        }
    }

    void UpdateKnobAndFill()
    {
        float part = max > min ? (value - min) / (max - min) : 0;
        if (fillImage != null)
            fillImage.FillAmount = part;
        if (knob?.Area is not { } area)
            return;
        area.AnchorMin = area.AnchorMin with { X = part };
        area.AnchorMax = area.AnchorMax with { X = part };
    }

    internal void Drag(Vector2 screen)
    {
        float width = Area.ActualSize.X;
        // With limits 0 and 10, a finger 50 from the left of a width of 200 gives 2.5; beyond the
        // ends it gives a limit.
        if (width > 0)
            Value = min + (max - min) * Math.Clamp((Widgets.ScreenToLocal(Area, screen).X - Area.LowerLeft.X) / width, 0, 1);
    }
}
