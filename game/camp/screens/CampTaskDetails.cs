/*
 * Turns the survivors' quests and the camp's open achievements into cells, each kept in one of two
 * lists: lasting or daily. Init adds the cells, switches the two notes for an empty part, and then
 * calls UIFresh. That refreshes every cell before it orders the rows, since the order depends on
 * the cells' m_ShowIndex.
 */
namespace Vornic;

/// <summary>
/// Lists all tasks: first achievements and tasks of survivors with a post, then the daily ones. In each part those that can be claimed come
/// first.
/// </summary>
public sealed class CampTaskDetails : BaseUi
{
    public Button m_CloseBtn = null!;
    public Node m_TotalTaskNode = null!,
        m_none = null!,
        m_DayTaskNode = null!,
        m_noWishes = null!;
    public ListCells<CampTaskDetails_TotalTaskItem> m_TotalTaskItem = null!;
    public ListCells<CampTaskDetails_DayTaskItemUI> m_DayTaskItemUI = null!;

    readonly List<CampTaskCell> m_TotalItemList = [],
        m_ItemList = [];

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        var survivors = SystemMgr.Current.m_NpcMgr;
        // Index() runs before the filter, so a cell gets its place in the whole NpcQuestList: if
        // entry 0 has no task, the first cell gets 1.
        foreach (var (index, figure) in survivors.NpcQuestList.Index().Where(one => NpcMgr.TaskOf(one.Item) != null))
            AddCell(isLasting: NpcMgr.HasPost(figure.npcId)).InitNode(figure, index, this, isAchievement: false);
        var steps = survivors.AchievementMap.Values.Where(step => step.state is NpcState.OnGoing or NpcState.UnReceived && NpcMgr.TaskOf(step) != null);
        // Achievements are numbered after all quests, so the two ranges can't overlap: with 5
        // quests, the first achievement gets 5.
        if (SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep))
            foreach (var (i, step) in steps.Index())
                AddCell(isLasting: true).InitNode(step, survivors.NpcQuestList.Count + i, this, isAchievement: true);
        m_none.Active = m_TotalItemList.Count == 0;
        m_noWishes.Active = m_ItemList.Count == 0;
        UIFresh();
    }

    CampTaskCell AddCell(bool isLasting)
    {
        CampTaskCell cell = isLasting ? m_TotalTaskItem.Add() : m_DayTaskItemUI.Add();
        (isLasting ? m_TotalItemList : m_ItemList).Add(cell);
        return cell;
    }

    /// <summary>Fills and sorts all cells, because one reward may finish other tasks.</summary>
    public void UIFresh()
    {
        foreach (var cell in m_TotalItemList.Concat(m_ItemList))
            cell.UIFresh();
        ChangeTotalShowIndex();
        ChangeShowIndex();
    }

    void ChangeTotalShowIndex() => MoveToEnd([m_TotalTaskNode, .. Sorted(m_TotalItemList), m_none]);

    void ChangeShowIndex() => MoveToEnd([m_DayTaskNode, .. Sorted(m_ItemList), m_noWishes]);

    /// <summary>
    /// The sort is stable: cells with equal m_ShowIndex stay in the order in which Init added them.
    /// </summary>
    static IEnumerable<Node> Sorted(List<CampTaskCell> part) => part.OrderBy(cell => cell.m_ShowIndex).Select(cell => cell.Node);

    /// <summary>
    /// Each row in turn goes behind all others, so the rows end up in the array's order.
    /// </summary>
    static void MoveToEnd(Node[] rows)
    {
        foreach (var row in rows)
            row.Index = int.MaxValue;
    }
}
