namespace Vornic;

/// <summary>Shows the chosen option. A tap opens a list of all options.</summary>
public sealed class Dropdown : Component
{
    public List<string> Options = [];
    public Text Label = null!;

    /// <summary>The list of options, shared by all dropdowns of a window.</summary>
    public DropdownList List = null!;

    int value;

    public int Value
    {
        get => value;
        set
        {
            this.value = value;
            Label.Content = Caption;
        }
    }

    /// <summary>The text of the chosen option, or an empty text if there is none.</summary>
    public string Caption => Options.ElementAtOrDefault(value) ?? "";

    protected override void OnCreate() => Get<Button>()!.AddClickListener(() => List.Open(this));

    /// <summary>Adds options after those of the template, and chooses the first one.</summary>
    public void AddOptions(IEnumerable<string> options)
    {
        Options.AddRange(options);
        Get<Button>()!.IsClickable = Options.Count > 0;
        Value = 0;
    }
}
