namespace Vornic;

/// <summary>The medals for advertisements: the next amount, how many advertisements are left today, and when the next one can be watched.</summary>
public sealed class MdtLadder : UIView
{
    public Text m_totalChance = null!,
        m_leftChance = null!,
        m_num = null!,
        m_mdtNum = null!,
        m_MdtCDText = null!;
    public Node m_newHas = null!,
        m_MdtCDbg = null!;

    /// <summary>The marks for the advertisements that are left. The parent node of each shows its number of medals.</summary>
    public Node m_m1 = null!,
        m_m2 = null!,
        m_m3 = null!,
        m_m4 = null!,
        m_m5 = null!;

    const string NextPlate = "Kit/Plate/Orange",
        LaterPlate = "Kit/Plate/Purple";

    int shownLeft = -1,
        shownWait = -1;

    public static List<ShopItem> mGetMDTConfig => TemplateHelper.ShopTypeMapData.GetValueOrDefault(ChargeShowTypeConstVal.MDT) ?? [];

    public void FlushMDTUI()
    {
        int all = mGetMDTConfig.Count,
            left = shownLeft = AdOffer.Medals.Left;
        m_totalChance.Content = $"/ {all}";
        m_leftChance.Content = m_num.Content = $"{left}";
        m_newHas.Active = left > 0;
        m_mdtNum.Content = left > 0 ? Amount(all - left) : "0";
        Node[] pips = [m_m1, m_m2, m_m3, m_m4, m_m5];
        for (int i = 0; i < pips.Length; i++)
        {
            pips[i].Active = i < left;
            AssetHelper.SetSpriteByName(pips[i].Get<Image>()!, i == left - 1 ? NextPlate : LaterPlate);
            var rung = pips[i].Parent!;
            rung.Active = i < all;
            if (rung.Active)
                rung.GetBelow<Text>(includeInactive: true)!.Content = Amount(all - 1 - i);
        }
        ShowWait();
        Events.DogeAdTimesChanged.Send();
    }

    static string Amount(int step) => FormattableString.Invariant($"{mGetMDTConfig[step].goodsNum}");

    protected override void OnUpdate()
    {
        if (AdOffer.Medals.Left != shownLeft)
            FlushMDTUI();
        else
            ShowWait();
    }

    void ShowWait()
    {
        if (AdOffer.Medals.Wait is var wait && wait == shownWait)
            return;
        shownWait = wait;
        m_MdtCDbg.Active = wait > 0;
        m_MdtCDText.Content = AdOffer.Medals.WaitText;
    }

    /// <summary>Shows the next advertisement for medals.</summary>
    /// <param name="give">Grants the medals and shows them.</param>
    public static void Watch(Action<ItemDTO> give) =>
        AdOffer.Medals.Watch(() =>
        {
            int step = AdOffer.Medals.Seen();
            if (step >= mGetMDTConfig.Count)
                return false;
            give(new(mGetMDTConfig[step].goodsType, mGetMDTConfig[step].goodsNum, BehaviorTypeConstVal.OPT_WATCH_ADS_4_MDT) { paramStr1 = $"{step}" });
            return true;
        });
}
