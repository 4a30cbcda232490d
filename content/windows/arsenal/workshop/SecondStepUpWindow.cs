/*
 * Builds the popup that asks to confirm a second weapon's upgrade: picture, description, costs and
 * two buttons. Its sample data comes from SecondWorkshopWindow.Cell.
 */
namespace Vornic.Content;

/// <summary>The window with the price and effect of a second weapon's upgrade.</summary>
static class SecondStepUpWindow
{
    [Template("Prefabs/UI/ConfirmSecStepUpUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmSecStepUpUI>(out var frame, 920, 1130, title: "GunName", close: "Btn1");
        Kit.Image(frame, "stand", "UI/bg/quality_2", 520, 420).PinTop(110);
        Kit.Icon(frame, "toGun", "chip", 340).PinTop(96);
        Kit.Text(frame, "Title", 800, 190, 37, Kit.Cream, wraps: true).PinTop(510);
        Kit.Text(frame, "m_costTip", 800, 50, 32, Kit.Pale, tip: CommonTips.PaidInMedals).PinTop(716);
        // SecondStepCosts splits the 790 into shares of .38, .38 and .24, so about 300, 300 and
        // 190.
        WorkshopParts.SecondStepCosts(Kit.Well(frame, "price", 820, 120).PinTop(776), 790, 68).PinCenter(0, 2);
        Kit.Button(frame, "Btn2", Look.Purple, 460, 140, tip: CommonTips.Rebuild, size: 48).PinBottom(56);
        return window;
    }
}
