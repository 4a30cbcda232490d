using System.Globalization;

namespace Vornic;

/// <summary>Synchronises a slider and a text field.</summary>
public sealed class InputSlider : Component
{
    public const string OutOfRange = "超过范围";

    public Slider slider = null!;
    public InputField input = null!;

    float? Typed => Parse.IsNumber(input.Content) ? Parse.Float(input.Content) : null;

    bool Fits(float? number) => number >= slider.Min && number <= slider.Max && !(slider.UsesWholeNumbers && number % 1 != 0);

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
        // The number may be too small because the player is still typing, so don't warn yet.
        else if (number < 0 || number > slider.Max || InputField.Focused != input)
            Events.ShowGameTipsByStr.Send(OutOfRange);
    }

    /// <summary>
    /// Returns the chosen number. If the text field holds no valid one, shows a message, resets the field to the slider's value and returns null.
    /// </summary>
    public float? Read()
    {
        if (Fits(Typed))
            return slider.Value;
        Events.ShowGameTipsByStr.Send(OutOfRange);
        ShowValue();
        return null;
    }
}
