/*
 * Shows the rescue team as locked, free or payable and handles the call. FreshCampRescureNode
 * picks the look and sets m_NeedCountDown for a payable team. OnUpdate then runs the countdown and
 * refreshes the look when the wait is over. CallRescue tests the state again at the click, settles
 * the cost, loads the team and closes the window.
 */
namespace Vornic;

// The camp's rescue team. A call is free after a cool-down on the camp's clock. Before that it costs medals, each time more.
public sealed partial class ShopGamingUI
{
    const int NoTeamTip = 4964;
    const uint Ready = 0xffffff,
        Dimmed = 0x878787,
        TooDear = 0xff0000;
    const string TeamIcon = "UI/Icon/Camp/icon{0}";

    public Button CampRescue = null!;
    public Image CampIcon = null!;
    public Node Camplock = null!,
        TimeCountNode = null!,
        CampBtn = null!,
        CampFree = null!;
    public Text timeCountText = null!,
        costnum = null!;

    bool m_NeedCountDown;

    static MiscMgr Team => SystemMgr.Current.m_MiscMgr;
    static double CampTime => SystemMgr.Current.m_CampNpcBhvrMgr.GetCampCurTime();
    static double CoolDown => Config.Double(ConfigKey.CAMP_GAMINGSKILLDURTIME);
    /// <summary>
    /// With a cool-down of 300, a last free call at 1000 and the clock at 1200, 100 seconds remain.
    /// </summary>
    static double SecondsToFreeRescue => CoolDown + Team.RescueSkillTime - CampTime;
    static bool RescueIsFree => SecondsToFreeRescue < 0;

    static double RescuePrice
    {
        get
        {
            float[] prices = Config.Floats(ConfigKey.CAMP_GAMINGSKILLTAKEDIAMONDS);
            // The last price holds once the list is used up: with three prices, the fourth
            // purchase costs as much as the third.
            return prices[Math.Min(Team.RescueBuyTimes, prices.Length - 1)];
        }
    }

    void FreshCampRescureNode()
    {
        bool owned = Team.Rescue > 0,
            free = owned && RescueIsFree;
        Camplock.Active = !owned;
        CampFree.Active = free;
        CampBtn.Active = TimeCountNode.Active = m_NeedCountDown = owned && !free;
        CampIcon.Color = free ? Ready : Dimmed;
        if (owned)
            AssetHelper.SetSpriteByName(CampIcon, string.Format(TeamIcon, Team.RescueLv));
        if (!m_NeedCountDown)
            return;

        // If the last call lies in the future, the camp's clock has been reset: start the cool-down again.
        if (Team.RescueSkillTime > CampTime)
            Team.RescueSkillTime = CampTime;
        costnum.Content = $"{RescuePrice}";
        if (Items.GetItem(SpecialItemIdConstVal.MDT) < RescuePrice)
            costnum.Color = TooDear;
    }

    protected override void OnUpdate()
    {
        if (!m_NeedCountDown)
            return;
        // Rounded up, so that .4 seconds still show as 1 and not as 0.
        timeCountText.Content = EZMath.FormateTime((int)Math.Ceiling(SecondsToFreeRescue));
        // The refresh clears m_NeedCountDown, which ends the countdown.
        if (RescueIsFree)
            FreshCampRescureNode();
    }

    void CallRescue()
    {
        if (Team.Rescue <= 0)
        {
            Events.ShowGameTipsByIDAndParam.Send(NoTeamTip, "");
            return;
        }
        double cost = 0;
        // Only a free call restarts the cool-down. A paid one leaves the remaining wait as it is
        // and moves on to the next price.
        if (RescueIsFree)
            Team.RescueSkillTime = CampTime;
        else
        {
            cost = RescuePrice;
            if (!Pay(new(SpecialItemIdConstVal.MDT, cost, BehaviorTypeConstVal.OPT_CAMP_SKILL_CONSUME_DIAMOND) { paramStr1 = "5", paramStr2 = "rescue" }))
                return;
            Team.RescueBuyTimes++;
        }
        scene.Resume(this);
        scene.AddSkillShopRescueInfo(cost);
        ResManager.Instance.LoadGameObject(CampRescueCtrl.Path).Get<CampRescueCtrl>()!.Init(Team.RescueLv);
        ShopSkills.Protect(scene.m_MainPlayerComp);
        TouchClose();
    }
}
