namespace Vornic;

/// <summary>Shows one of its options; a tap on it offers them all.</summary>
public sealed class Dropdown : Component
{
    public List<string> Options = [];
    public Text Label = null!;

    /// <summary>The dropdowns of a window share one.</summary>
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

    /// <summary>The chosen option; empty where there is none.</summary>
    public string Caption => Options.ElementAtOrDefault(value) ?? "";

    protected override void OnCreate() => Get<Button>()!.AddClick(() => List.Open(this));

    /// <summary>Adds options behind those of the template, and chooses the first of all.</summary>
    public void AddOptions(IEnumerable<string> options)
    {
        Options.AddRange(options);
        Get<Button>()!.Usable = Options.Count > 0;
        Value = 0;
    }
}
