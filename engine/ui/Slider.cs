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
            UpdateKnob();
        }
    }
    public float High
    {
        get => high;
        set
        {
            high = value;
            Value = this.value;
            UpdateKnob();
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
            UpdateKnob();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Raised when the slider's value has really changed.</summary>
    public event Action<float>? Changed;

    Image? fillImage;
    Node? knob;
    public Image? FillImage
    {
        get => fillImage;
        set
        {
            fillImage = value;
            UpdateKnob();
        }
    }

    /// <summary>The slider's handle, which moves along its width.</summary>
    public Node? Knob
    {
        get => knob;
        set
        {
            knob = value;
            UpdateKnob();
        }
    }

    void UpdateKnob()
    {
        float part = high > low ? (value - low) / (high - low) : 0;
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
        if (width > 0)
            Value = low + (high - low) * Math.Clamp((Widgets.ToLocal(Area, screen).X - Area.Low.X) / width, 0, 1);
    }
}
