using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>
/// Shows what a won stage will pay: gold, experience or a new level, and the reward for the first win. It only shows them; they are granted
/// elsewhere.
/// </summary>
[AsksForTips(ExperienceTip, LevelTip, Places = 1)]
public sealed class StageGains : UIView
{
    const int ExperienceTip = 15002,
        LevelTip = 15003,
        GiftTip = 15004;

    public Text gold = null!,
        level = null!,
        prize = null!;
    public Node levelUp = null!,
        levelTile = null!,
        prizeTile = null!;
    public Image prizeIcon = null!;

    protected override void OnCreate()
    {
        var stage = General.mg.CurScene.GetPassData()!;
        var player = SystemMgr.Current.m_AttrMgr;
        gold.Content = UiTools.FormateMoneyUP(FightResultManager.instance.AwardGold);

        levelTile.Active = player.GetLevel() < BaseAttrMgr.LastLevel;
        int reached = BaseAttrMgr.LevelAt(player.GetExp() + stage.levelEXP);
        levelUp.Active = reached > player.GetLevel();
        level.Content = levelUp.Active
            ? TemplateHelper.GetTipsInCurLanguage(LevelTip, reached)
            : TemplateHelper.GetTipsInCurLanguage(ExperienceTip, UiTools.FormateMoney(stage.levelEXP));

        var gift = GiftOf(stage);
        prizeTile.Active = gift != null;
        if (gift == null)
            return;
        bool weapon = ItemTypeConstVal.isWeapon(gift.showtype);
        AssetHelper.SetSpriteByName(prizeIcon, weapon ? gift.image_grow : "UI/Icon/gift1");
        prize.Content = TemplateHelper.GetTipsInCurLanguage(weapon ? gift.sourceLanguage : GiftTip);
    }

    // The reward for the first win. The player claims it later in the main menu.
    static ItemItem? GiftOf(PassItem stage)
    {
        if (stage.passType != (int)PassType.MainPass || General.mg.CurScene.GetPropMgr() is not { m_IsReFight: false })
            return null;
        var quest = TemplateHelper
            .QuestTypeMapData.GetValueOrDefault(QuestConst.TYPE_LEVEL_DETAIL)
            ?.Find(one => (int)one.condition[1] == StageMark.Number(stage.id));
        return quest == null ? null : TemplateHelper.ItemData.Get((int)quest.award[0]);
    }
}
