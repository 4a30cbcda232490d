/*
 * Fills itself with one cell per option of the dropdown that calls Open, and hands the cells back
 * in Close. One list serves several dropdowns, so the cells in shown belong to the current opening
 * only.
 */
namespace Vornic;

/// <summary>The list of options of a <see cref="Dropdown"/>. A tap on an option chooses it, a tap beside the list closes it.</summary>
public sealed class DropdownList : UIView
{
    public Button beside = null!;
    public ScrollView options = null!;
    public ListCells<DropdownList_option> option = null!;

    readonly List<DropdownList_option> shown = [];

    protected override void OnCreate() => beside.AddClickListener(Close);

    public void Open(Dropdown dropdown)
    {
        Node.Active = true;
        foreach (var (index, words) in dropdown.Options.Index())
        {
            var cell = option.Add();
            cell.label.Content = words;
            cell.chosen.Active = index == dropdown.Value;
            var button = cell.Get<Button>()!;
            // A reused cell could otherwise still set the dropdown it served before.
            button.ClearClickListeners();
            button.AddClickListener(() =>
            {
                dropdown.Value = index;
                Close();
            });
            shown.Add(cell);
        }
        // Needs Value to be a valid index; Dropdown.AddOptions sets it to 0 and leaves the button
        // unclickable without options.
        options.ScrollTo(shown[dropdown.Value].Node);
    }

    void Close()
    {
        foreach (var cell in shown)
            option.CacheInstance(cell);
        shown.Clear();
        Node.Active = false;
    }
}

public sealed class DropdownList_option : UIView
{
    public Text label = null!;
    public Node chosen = null!;
}
