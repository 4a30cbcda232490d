using System.Globalization;

namespace Vornic;

/// <summary>Keeps a slider and a text field at the same number.</summary>
public sealed class InputSlider : Component
{
    public const string OutOfRange = "超过范围";

    public Slider slider = null!;
    public InputField input = null!;

    float? Typed => Parse.IsNumber(input.Content) ? Parse.Float(input.Content) : null;

    bool Fits(float? number) => number >= slider.Low && number <= slider.High && !(slider.WholeNumbers && number % 1 != 0);

    protected override void OnStart()
    {
        ShowValue();
        slider.Changed += _ =>
        {
            if (Typed != slider.Value)
                ShowValue();
        };
        input.Changed += _ => OnTyped();
    }

    void ShowValue() => input.Content = slider.Value.ToString("0.###", CultureInfo.InvariantCulture);

    void OnTyped()
    {
        if (Typed is not { } number)
            return;
        if (Fits(number))
            slider.Value = number;
        // The first digits of a long number are no mistake yet.
        else if (number < 0 || number > slider.High || InputField.Focused != input)
            Events.ShowGameTipsByStr.Send(OutOfRange);
    }

    /// <summary>The number to act on. Where the field holds none that fits, a tip says so and the field shows the slider's again.</summary>
    public float? Read()
    {
        if (Fits(Typed))
            return slider.Value;
        Events.ShowGameTipsByStr.Send(OutOfRange);
        ShowValue();
        return null;
    }
}
