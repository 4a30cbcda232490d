namespace Vornic;

/// <summary>All tasks in one list: first the lasting ones and the achievements, then the day's. In each part what can be claimed stands on top.</summary>
public sealed class CampTaskDetails : BaseUi
{
    public Button m_CloseBtn = null!;
    public Node m_TotalTaskNode = null!,
        m_none = null!,
        m_DayTaskNode = null!;
    public Cells<CampTaskDetails_TotalTaskItem> m_TotalTaskItem = null!;
    public Cells<CampTaskDetails_DayTaskItemUI> m_DayTaskItemUI = null!;

    readonly List<CampTaskCell> m_TotalItemList = [],
        m_ItemList = [];

    protected override void InitOnceInfo() => m_CloseBtn.AddClick(TouchClose);

    public override void Init(object? arg)
    {
        var survivors = SystemMgr.Current.m_NpcMgr;
        foreach (var (index, figure) in survivors.NpcQuestList.Index().Where(one => NpcMgr.TaskOf(one.Item) != null))
        {
            bool isLasting = NpcMgr.HasPost(figure.npcId);
            Add(
                isLasting ? m_TotalItemList : m_ItemList,
                isLasting ? m_TotalTaskItem.Add() : m_DayTaskItemUI.Add(),
                figure,
                from => survivors.ReceiveQuestReward(index, from)
            );
        }
        if (SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep))
            foreach (
                var step in survivors.AchievementMap.Values.Where(step => step.state is NpcState.OnGoing or NpcState.UnReceived && NpcMgr.TaskOf(step) != null)
            )
                Add(m_TotalItemList, m_TotalTaskItem.Add(), step, from => ClaimAchievement(step, from));
        m_none.Active = m_TotalItemList.Count == 0;
        ChangeShowIndex();
    }

    void Add(List<CampTaskCell> part, CampTaskCell cell, NpcQuestItemDTO entry, Action<Vector3> claim)
    {
        part.Add(cell);
        cell.InitNode(entry);
        cell.m_Btn.AddClick(() =>
        {
            claim(cell.m_AwardIcon.Node.Position);
            ChangeShowIndex();
        });
    }

    // A building that it brings is simply there.
    static void ClaimAchievement(NpcQuestItemDTO step, Vector3 from)
    {
        if (SystemMgr.Current.m_NpcMgr.ReceiveAchievementReward(step, from).Count > 0)
            CampsiteUI.Shown?.FreshNodeInfo();
    }

    // One reward may move other tasks on, so all cells are filled again.
    void ChangeShowIndex()
    {
        foreach (var cell in m_TotalItemList.Concat(m_ItemList))
            cell.UIFresh();
        Node[] rows = [m_TotalTaskNode, .. Sorted(m_TotalItemList), m_none, m_DayTaskNode, .. Sorted(m_ItemList)];
        foreach (var (place, row) in rows.Index())
            row.Index = place;

        static IEnumerable<Node> Sorted(List<CampTaskCell> part) => part.OrderBy(cell => cell.Rank).Select(cell => cell.Node);
    }
}
