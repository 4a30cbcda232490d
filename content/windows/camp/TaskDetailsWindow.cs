/*
 * Builds the task card and fills it with sample data. Build hangs the card on a node of zero size,
 * so the card keeps its offset wherever that node is put, and SlideOntoScreen gets the arrow
 * besides the card it sits on. Fill makes a quest item from the first configured camp task and
 * passes it through the card's own InitDetailsInfo.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>The card with a survivor's task, above his head.</summary>
static class TaskDetailsWindow
{
    const int RewardTip = 19002,
        RunningTip = 19003;

    [Template("Prefabs/UI/TaskDetailsUi")]
    static Node Build()
    {
        var window = Kit.Window<TaskDetailsUi>();
        var card = Kit.Plate(Kit.Node(window, "TaskAdaptNode", 0, 0), "card", Look.Cream, 580, 330).PinCenter(0, 186);
        card.Add<Opening>();
        // The arrow is 30 high with 17 of it below the card, so 13 overlap and no gap shows.
        var arrow = Kit.Image(card, "arrow", "Kit/BubbleArrow", 44, 30).PinBottom(-17);
        arrow.Get<Image>()!.Color = 0xffdf9c;
        card.Add<SlideOntoScreen>(keep => keep.Arrow = arrow);

        Kit.Text(card, "TitleText", 520, 56, 40, Kit.Brown).PinTop(22);
        Kit.Icon(card, "taskIcon", "skull", 88).PinTopLeft(28, 90);
        Kit.Text(Kit.Bar(card, "passProgress", Look.Green, 416, 54).PinTopRight(32, 108), "prNum", 380, 44, 34).PinCenter(0, 2);

        Kit.Text(card, "TaskText", 230, 34, 28, Kit.Brown, TextAlignment.Left, RewardTip).PinBottomLeft(34, 100);
        Kit.Icon(card, "icon", "coin", 64).PinBottomLeft(32, 32);
        Kit.Text(card, "Num", 170, 54, 42, Kit.Brown, TextAlignment.Left).PinBottomLeft(104, 36);
        Kit.Badge(card, "WaitRewardBtn", Look.Grey, 260, 64, tip: RunningTip).PinBottomRight(30, 36);
        // It shares the corner with the badge above, so it starts hidden and only one of them
        // shows.
        Kit.Button(card, "RewardBtn", Look.Green, 260, 96, tip: CommonTips.Claim).PinBottomRight(30, 28).Hide();
        return window;
    }

    [Sample(Wndid.TaskDetailsUi)]
    static void Fill(TaskDetailsUi card)
    {
        var task = SystemMgr.Current.m_NpcMgr.MakeNpcQuestItemDTO("", TemplateHelper.CampTasksConfig.items[0].id);
        card.InitDetailsInfo(task, 0, card.Node, () => { });
    }
}
