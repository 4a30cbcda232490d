/*
 * Builds the popup in three layers: a head with the picture, level star and experience bar, a well
 * with a scrolling grid of item cells, and a hidden bubble for an item's description. The code
 * sets names, sizes and places, and leaves the values to UserMsgUI and, for a cell, to
 * UserMsgUI_MatItemUI.
 */
namespace Vornic.Content;

/// <summary>The window with the hero's level and the player's items.</summary>
static class PlayerWindow
{
    const int CurrentLevelTip = 6029,
        YourThingsTip = 6030;

    [Template("Prefabs/UI/UserMsgUI")]
    static Node Build()
    {
        var window = Kit.Popup<UserMsgUI>(out var frame, 980, 1300, CurrentLevelTip, close: "Btn1");
        var head = Kit.Plate(frame, "head", Look.Dark, 890, 220).PinTop(96);
        Kit.HeroPicture(head, "userIcon", "Kit/Face", 170, 170).PinLeft(26, 4);
        Kit.Icon(head, "star", "star", 116).PinLeft(226, 4);
        Kit.Text(head, "level", 90, 60, 46).PinLeft(239, 0);
        var bar = Kit.Bar(head, "expBg", Look.Blue, 440, 56).PinRight(34, 4);
        var numbers = ShopParts.Centred(bar, "numbers", 410, 46, 8).PinCenter(0, 1);
        ShopParts.Hugging(Kit.Text(numbers, "curLevelExp", 190, 46, 34), 190);
        ShopParts.Hugging(Kit.Text(numbers, "nextLevelExp", 210, 46, 34), 210);

        Kit.Text(frame, "things", 800, 60, 44, Kit.Gold, tip: YourThingsTip).PinTop(336);
        var grid = Kit.Grid(Kit.Well(frame, "well", 890, 780).SetPivot(.5f, 1).PinTop(406), "Content", 860, 750, 3, 276, 236, 14).SetPivot(.5f, 1).PinTop(15);
        // The padding of 2 makes the columns fit exactly: 3 cells of 276, 2 gaps of 14 and 2 + 2
        // at the sides are 860, the width of the grid. Change these numbers together.
        grid.Get<Layout>()!.Padding = new(2);
        var cell = Kit.Cell<UserMsgUI_MatItemUI>(grid, "MatItemUI", 276, 236);
        var button = Kit.Bare(cell, "MatItemBtn", "Kit/Rarity/0", 276, 236);
        Kit.Text(button, "MatName", 258, 42, 29).PinTop(12);
        Kit.Icon(button, "MatIcon", "coin", 112).PinCenter(0, 2);
        Kit.Text(button, "CurCount", 236, 48, 38).PinBottom(12);
        Kit.Node(cell, "bubblePos").PinTop(56);

        // The pivot is in the middle of the lower edge, so a position given to the bubble is where
        // its underside goes and the box grows upwards. The arrow hangs 32 below that edge, and 8
        // of its 40 overlap the box.
        var bubble = Kit.Bubble(frame, "Bubble", 480, 150).SetPivot(.5f, 0).Hide();
        Kit.Image(bubble, "arrow", "Kit/BubbleArrow", 56, 40).PinBottom(-32);
        Kit.Text(bubble, "desc", 430, 120, 33, Kit.Ink, wraps: true);
        return window;
    }
}
