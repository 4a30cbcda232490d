/*
 * Works out in Init what a reset returns and costs, and carries it out in OnRecycle. The refund is
 * kept in m_GetItemDTO and the fee in m_ConsumeItemDTO, so Init must run before the button is
 * clicked. OnRecycle takes the fee first, and only then gives the gold, sets the level to 1 and
 * tells the rest of the interface.
 */
namespace Vornic;

/// <summary>
/// Resets a gun to level 1 for medals, and returns the gold paid for its levels. The argument is its name. No button opens this window.
/// </summary>
public sealed class WeaponGunRecycleConfirmUI : BaseUi
{
    public Button m_Btn1 = null!,
        m_Btn2 = null!;
    public Image m_getIcon = null!,
        m_consumeIcon = null!;
    public Text m_getNum = null!,
        m_consumeNum = null!;

    string m_Name = "";
    ItemDTO m_GetItemDTO = null!,
        m_ConsumeItemDTO = null!;

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Btn2.AddClickListener(OnRecycle);
    }

    public override void Init(object? arg)
    {
        m_Name = arg as string ?? Guns.GetCurMainWeapon();
        int level = Guns.GetWeaponLevel(m_Name);
        double spent = 0;
        // Stops before the present level: level 4 adds up the prices at 1, 2 and 3, and level 1
        // gives 0. A missing price counts as 0.
        for (int at = 1; at < level; at++)
        {
            double price = WeaponMgr.GetGunCost(m_Name, at).ElementAtOrDefault(1);
            GameLogger.Log(FormattableString.Invariant($"{at}|{price}"));
            spent += price;
        }
        m_GetItemDTO = new(SpecialItemIdConstVal.GOLD, spent, BehaviorTypeConstVal.OPT_WEAPON_RECYCLE) { paramStr1 = m_Name, paramStr2 = $"{level}" };
        m_ConsumeItemDTO = new(SpecialItemIdConstVal.MDT, Config.Int(ConfigKey.RESET_GUN_NEED_DIAMOND), BehaviorTypeConstVal.OPT_WEAPON_RECYCLE);
        m_getIcon.ShowItem(m_GetItemDTO.itemId);
        m_getNum.Content = UiTools.FormateMoneyUP(spent);
        m_consumeIcon.ShowItem(m_ConsumeItemDTO.itemId);
        m_consumeNum.Content = UiTools.FormateMoneyUP(m_ConsumeItemDTO.num);
        m_consumeNum.SetColor(ColorUtil.GetTextColor(!m_ConsumeItemDTO.IsPayable()));
        m_Btn2.Light("Green", m_ConsumeItemDTO.IsPayable());
        m_Btn2.Node.Active = level > 1;
    }

    public void OnRecycle()
    {
        // Read before the window is opened anew; the reward's effect gets it at the end.
        var from = m_getIcon.Node.Position;
        m_Btn2.IsClickable = false;
        UIManager.Instance.Show(m_UiName, m_Name); // opens the window anew, which stays open if the player can't pay
        // Neither the level nor the gold has changed yet, so a refused payment leaves both as they
        // were.
        if (!Refusal.Pay(m_ConsumeItemDTO))
            return;
        GameItemFactory.GetInstance().AddItem(m_GetItemDTO);
        Guns.SetWeaponLevel(m_Name, 1);
        Events.ShowRewardGetEffect.Send(m_GetItemDTO.itemId, m_GetItemDTO.num, from);
        Events.UIFresh.Send();
        TouchClose();
    }
}
