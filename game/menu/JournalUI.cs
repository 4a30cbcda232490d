namespace Vornic;

/// <summary>The street's newspaper: five issues, a tab for each.</summary>
public sealed class JournalUI : BaseUi
{
    public Button Close = null!,
        Page1 = null!,
        Page2 = null!,
        Page3 = null!,
        Page4 = null!,
        Page5 = null!;
    public Node Edition1 = null!,
        Edition2 = null!,
        Edition3 = null!,
        Edition4 = null!,
        Edition5 = null!;

    (Button Tab, Node Page)[] Issues => [(Page1, Edition1), (Page2, Edition2), (Page3, Edition3), (Page4, Edition4), (Page5, Edition5)];

    protected override void InitOnceInfo()
    {
        Close.AddClick(TouchClose);
        foreach (var issue in Issues)
            issue.Tab.AddClick(() => Turn(issue.Page));
    }

    public override void Init(object? arg) => Turn(Edition1);

    void Turn(Node page)
    {
        foreach (var issue in Issues)
            issue.Page.Active = issue.Tab.Node.Find("active")!.Active = issue.Page == page;
    }
}
