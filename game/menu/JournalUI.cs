/*
 * Pairs each tab with its page and shows one page at a time. InitOnceInfo connects the tabs, Init
 * opens the first issue, and Turn does the switching.
 */
namespace Vornic;

/// <summary>The journal, with a tab for each of its five issues.</summary>
public sealed class JournalUI : BaseUi
{
    public Button m_Close = null!,
        m_Page1 = null!,
        m_Page2 = null!,
        m_Page3 = null!,
        m_Page4 = null!,
        m_Page5 = null!;
    public Node m_Edition1 = null!,
        m_Edition2 = null!,
        m_Edition3 = null!,
        m_Edition4 = null!,
        m_Edition5 = null!;

    (Button Tab, Node Page)[] Issues => [(m_Page1, m_Edition1), (m_Page2, m_Edition2), (m_Page3, m_Edition3), (m_Page4, m_Edition4), (m_Page5, m_Edition5)];

    protected override void InitOnceInfo()
    {
        m_Close.AddClickListener(TouchClose);
        foreach (var issue in Issues)
            issue.Tab.AddClickListener(() => Turn(issue.Page));
    }

    public override void Init(object? arg) => Turn(m_Edition1);

    void Turn(Node page)
    {
        // The tab's mark follows its page, so each tab needs a child called active. The same pass
        // hides the page shown before.
        foreach (var issue in Issues)
            issue.Page.Active = issue.Tab.Node.Find("active")!.Active = issue.Page == page;
    }
}
