/*
 * Lays out the ConfirmStepUpUI popup: the gun on its stand, the lines with the effect, the costs
 * and the button. The sample hands over the price first and the gun afterwards.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The window with the price and effect of a gun's next step.</summary>
static class StepUpWindow
{
    const int TitleTip = 6211;

    [Template("Prefabs/UI/ConfirmStepUpUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmStepUpUI>(out var frame, 920, 1290, TitleTip, close: "m_Btn1");
        Kit.Image(frame, "m_Stand", "UI/bg/quality_1", 500, 400).PinTop(90);
        Kit.Icon(frame, "m_toGun", "UI/Icon/Weapon/weapon_ak47", 370).PinTop(80);
        Kit.Text(frame, "m_GunName", 780, 64, 46).PinTop(468);
        // Lines has the room from 556 to the cost tip at 912, which is 356 high.
        Lines(frame).PinTop(556);
        Kit.Text(frame, "m_costTip", 800, 50, 32, Kit.Pale, tip: CommonTips.PaidInMedals).PinTop(912);
        var costs = Kit.Well(frame, "costs", 820, 110).PinTop(972);
        Arsenal.Costs(costs, 780, 72).PinCenter(0, 2);
        Kit.Button(frame, "m_Btn2", Look.Purple, 460, 140, tip: CommonTips.StepUp, size: 48).PinBottom(50);
        return window;
    }

    [Sample(Wndid.ConfirmStepUpUI)]
    static void FirstStep(ConfirmStepUpUI window)
    {
        // The price comes from the first entry of the step-up table, which must not be empty, and
        // goes with the index 0 in the next call.
        window.Init(new StepPrice(TemplateHelper.GunsStepUpConfig.items[0].stepUpCost));
        window.SetUiInfo(0, Samples.Gun);
    }
}
