/*
 * Sells the offers of the current fight scene. Init pauses the scene and fills each cell from the
 * offer with the same index in GetShopGamingInfo. A click passes that offer to Buy, which checks
 * it, charges it through Pay, applies it with ShopSkills and closes the window. CallRescue charges
 * through Pay too.
 */
namespace Vornic;

/// <summary>
/// The shop in the fight: four offers that can be bought once each, and the camp's rescue team. The fight is paused while it is open.
/// </summary>
[AsksForTips(NotEnoughTip, NoTeamTip, UnhurtTip)]
public sealed partial class ShopGamingUI : BaseUi
{
    const int NotEnoughTip = 1002,
        UnhurtTip = 12605;

    public Button Close = null!,
        Prop1 = null!,
        Prop2 = null!,
        Prop3 = null!,
        Prop4 = null!;
    public Text diamondNum = null!;
    FightScene scene = null!;

    static GameItemFactory Items => GameItemFactory.GetInstance();
    Button[] Cells => [Prop1, Prop2, Prop3, Prop4];

    protected override void InitOnceInfo()
    {
        Close.AddClickListener(TouchClose);
        CampRescue.AddClickListener(CallRescue);
        // The offer is looked up at the click and not here, because scene is only assigned in
        // Init.
        foreach (var (place, cell) in Cells.Index())
            cell.AddClickListener(() => Buy(scene.GetShopGamingInfo()[place]));
    }

    public override void Init(object? arg)
    {
        scene = (FightScene)General.mg.CurScene;
        scene.Pause(this); // the pause ends with the window, whichever way that is closed
        UIManager.Instance.GetUICompent<FightPlotUI>(Wndid.FightPlotUI)?.TakeBack(PlayerData.ShopHintTip);
        diamondNum.Content = UiTools.FormateMoney(Items.GetItem(SpecialItemIdConstVal.MDT));
        // With fewer offers than cells, the surplus cells get null and are hidden by InitItem.
        foreach (var (place, cell) in Cells.Index())
            InitItem(cell.Node, scene.GetShopGamingInfo().ElementAtOrDefault(place));
        FreshCampRescureNode();
    }

    // Hearts can't be bought at full health.
    bool IsWanted(ShopGamingInfo offer) => offer.GamingDataItem!.SkillType != (int)ShopSkillType.Heal || scene.m_MainPlayerComp.m_PlayerData.CheckCanAddHp();

    void InitItem(Node cell, ShopGamingInfo? offer)
    {
        // A cell needs an offer with its data and a buffCost of exactly two numbers, currency and
        // price; otherwise it is hidden.
        if (offer is not { GamingDataItem: { } skill, GamingItem.buffCost: [int currency, int price] })
        {
            cell.Active = false;
            return;
        }
        bool wanted = IsWanted(offer);
        Write("title", TemplateHelper.GetTipsInCurLanguage(skill.skillName));
        // A heal that isn't wanted explains itself with UnhurtTip in place of its description.
        Write("des", TemplateHelper.GetTipsInCurLanguage(wanted ? skill.skillDec : UnhurtTip, ShopSkills.SecondsOf(skill)));
        Write("btn/costBox/num", $"{price}");
        cell.Find("btn/costBox/num")!.Get<Text>()!.SetColor(ColorUtil.GetTextColor(Items.GetItem(currency) < price));
        AssetHelper.SetSpriteByName(cell.Find("icon")!.Get<Image>()!, skill.skillIcon);
        Show("btn/free", price <= 0);
        Show("btn/costBox", price > 0);
        // The free mark and the cost box lie below btn, so they vanish with it once the offer is
        // used or unwanted.
        Show("btn", offer.UseTimes == 0 && wanted);
        Show("HasUse", offer.UseTimes > 0);
        Show("ui_jinqiang", (ShopSkillType)skill.SkillType == ShopSkillType.Weapon);

        void Write(string path, string text) => cell.Find(path)!.Get<Text>()!.Content = text;
        void Show(string path, bool shown) => cell.Find(path)!.Active = shown;
    }

    void Buy(ShopGamingInfo offer)
    {
        // Tests the current state again, so that a used offer is neither charged nor applied a
        // second time.
        if (offer.UseTimes > 0 || !IsWanted(offer))
            return;
        int[] cost = offer.GamingItem!.buffCost;
        if (!Pay(new(cost[0], cost[1], BehaviorTypeConstVal.OPT_FIGHT_SKILL) { paramStr1 = $"{offer.Index}", paramStr2 = offer.SkillName }))
            return;
        offer.UseTimes++;
        scene.Resume(this);
        ShopSkills.AddShopSkill(offer.GamingDataItem!, scene.m_MainPlayerComp);
        AudioManager.Instance.PlayOneShot(AudioConfig.GAIN_PROP);
        TouchClose();
    }

    static bool Pay(ItemDTO price)
    {
        // A price of 0 or less passes without touching the items. Otherwise ReduceItem must
        // succeed, so callers hand out the goods only after true.
        if (price.num <= 0 || Items.ReduceItem(price))
            return true;
        Events.ShowGameTipsByIDAndParam.Send(NotEnoughTip, "");
        return false;
    }
}
