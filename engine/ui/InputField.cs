namespace Vornic.Engine;

/// <summary>A field for typing text. A tap gives it the focus; a tap elsewhere, Enter or Escape takes it away.</summary>
public sealed class InputField : Component
{
    string content = "";
    Text? text;

    /// <summary>The text field that has the focus; null for none.</summary>
    public static InputField? Focused { get; private set; }

    /// <summary>The widget that shows the <see cref="Content"/>, and a cursor while the field has the focus.</summary>
    public Text? Text
    {
        get => text;
        set
        {
            text = value;
            UpdateShownText();
        }
    }
    public int MaxLength { get; set; } = 64;
    public string Content
    {
        get => content;
        set
        {
            if (value.Length > MaxLength)
                value = value[..MaxLength];
            if (value == content)
                return;
            content = value;
            UpdateShownText();
            Changed?.Invoke(value);
        }
    }
    public event Action<string>? Changed;

    internal static void Focus(InputField? field)
    {
        var before = Focused;
        Focused = field;
        if (before.IsAlive())
            before.UpdateShownText();
        field?.UpdateShownText();
    }

    internal static void HandleKeys()
    {
        if (Focused == null)
            return;
        if (!Focused.IsEnabledInScene || Input.WasPressed(Key.Enter) || Input.WasPressed(Key.Escape))
        {
            Focus(null);
            return;
        }
        var field = Focused;
        if (Input.WasPressed(Key.Backspace) && field.content.Length > 0)
            field.Content = field.content[..^(char.IsLowSurrogate(field.content[^1]) ? 2 : 1)];
        if (Input.TypedText.Length > 0)
            field.Content += Input.TypedText;
        field.UpdateShownText();
    }

    void UpdateShownText()
    {
        if (text.IsAlive())
            text.Content = Focused == this && Time.Total % 1 < .5 ? content + "|" : content;
    }

    static InputField() => Host.Ended += static () => Focused = null;
}
