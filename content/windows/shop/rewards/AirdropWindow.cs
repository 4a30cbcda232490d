/*
 * Builds the popup that shows a stage's reward as a box with an amount, and supplies a quest for
 * its sample.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>The window with a stage's reward, which is granted when the window opens.</summary>
static class AirdropWindow
{
    const int TitleTip = 17031;

    [Sample(Wndid.GetMoneyUI)]
    static object Sample()
    {
        // Uses the first level quest in the templates and marks it as ready to be received. The
        // sample fails if that list is empty.
        var quest = SystemMgr.Current.m_QuestMgr.GetQuestItemDTO(TemplateHelper.QuestTypeMapData[QuestConst.TYPE_LEVEL_DETAIL][0].quest_id)!;
        quest.state = QuestStateConstVal.CAN_RECEIVE;
        return quest;
    }

    [Template("Prefabs/UI/GetMoneyUI")]
    static Node Build()
    {
        var window = Kit.Popup<GetMoneyUI>(out var frame, 860, 1060, TitleTip);
        Kit.Text(frame, "Tips", 720, 66, 46, Kit.Gold).PinTop(104);
        Kit.Rays(frame, "Airdropiconbg", 660).PinTop(130);
        // LiveBox replaces this picture by a 3D model if Boxes knows the sprite.
        LiveBox.Make(frame, "airdropicon", "UI/Icon/gift1_open", 400).PinTop(310);
        Kit.Amount(frame, "amount", "CmNum", "coin", 700, 96, "CmIcon").PinTop(736);
        Kit.Button(frame, "Btn1", Look.Green, 420, 140, tip: CommonTips.Ok).PinBottom(60);
        return window;
    }
}
