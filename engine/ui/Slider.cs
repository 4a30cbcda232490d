namespace Vornic.Engine;

/// <summary>Lets a finger choose a value along the widget's width.</summary>
public sealed class Slider : Component
{
    float low,
        high = 1,
        value;

    public bool WholeNumbers { get; set; }
    public float Low
    {
        get => low;
        set
        {
            low = value;
            Value = this.value;
            Show();
        }
    }
    public float High
    {
        get => high;
        set
        {
            high = value;
            Value = this.value;
            Show();
        }
    }
    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, low, MathF.Max(low, high));
            if (value == this.value)
                return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Raised when the slider's value has really changed.</summary>
    public event Action<float>? Changed;

    Image? filled;
    Node? knob;
    public Image? FillImage
    {
        get => filled;
        set
        {
            filled = value;
            Show();
        }
    }

    /// <summary>The slider's handle, which moves along its width.</summary>
    public Node? Knob
    {
        get => knob;
        set
        {
            knob = value;
            Show();
        }
    }

    void Show()
    {
        float part = high > low ? (value - low) / (high - low) : 0;
        if (filled != null)
            filled.FillAmount = part;
        if (knob?.Area is not { } area)
            return;
        area.AnchorMin = area.AnchorMin with { X = part };
        area.AnchorMax = area.AnchorMax with { X = part };
    }

    internal void Drag(Vector2 screen)
    {
        float width = Area.ActualSize.X;
        if (width > 0)
            Value = low + (high - low) * Math.Clamp((Widgets.ToLocal(Area, screen).X - Area.Low.X) / width, 0, 1);
    }
}
