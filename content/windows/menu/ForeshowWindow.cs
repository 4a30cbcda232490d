namespace Vornic.Content;

/// <summary>The window that announces a new version. It is shown if the setting "EditionShowNum" is 1.</summary>
static class ForeshowWindow
{
    const int TitleTip = 17011,
        HeadlineTip = 17012,
        WordsTip = 17013;

    [Template("Prefabs/UI/Foreshow")]
    static Node Build()
    {
        var window = Kit.Popup<Foreshow>(out var frame, 900, 1120, TitleTip);
        ShopParts.Lit(frame, "radio", "Menu/Radio", 340).PinTop(110);
        var sheet = Kit.Plate(frame, "sheet", Look.Cream, 790, 410).PinTop(480);
        Kit.Text(sheet, "headline", 710, 76, 52, Kit.Brown, tip: HeadlineTip).PinTop(30);
        Kit.Text(sheet, "words", 710, 250, 40, Kit.Brown, tip: WordsTip, wraps: true).PinBottom(40);
        Kit.Button(frame, "BtnC", Look.Green, 420, 140, tip: CommonTips.Ok).PinBottom(60);
        return window;
    }
}
