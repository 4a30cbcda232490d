namespace Vornic;

/// <summary>The medals that advertisements pay: what the next one gives, how many are left today, and when it may be watched.</summary>
public sealed class MdtLadder : View
{
    public Text totalChance = null!,
        leftChance = null!,
        num = null!,
        mdtNum = null!,
        MdtCDText = null!;
    public Node newHas = null!,
        MdtCDbg = null!;

    /// <summary>The pips, one for each advertisement left. Each stands in a rung that says what it pays.</summary>
    public Node m1 = null!,
        m2 = null!,
        m3 = null!,
        m4 = null!,
        m5 = null!;

    int shownLeft = -1,
        shownWait = -1;

    public static List<ShopItem> Rows => TemplateHelper.ShopTypeMapData.GetValueOrDefault(ChargeShowTypeConstVal.MDT) ?? [];

    public void FlushMDTUI()
    {
        int all = Rows.Count,
            left = shownLeft = AdOffer.Medals.Left;
        totalChance.Content = $"/ {all}";
        leftChance.Content = num.Content = $"{left}";
        newHas.Active = left > 0;
        mdtNum.Content = left > 0 ? Amount(all - left) : "0";
        Node[] pips = [m1, m2, m3, m4, m5];
        for (int i = 0; i < pips.Length; i++)
        {
            pips[i].Active = i < left;
            var rung = pips[i].Parent!;
            rung.Active = i < all;
            if (rung.Active)
                rung.GetBelow<Text>(hidden: true)!.Content = Amount(all - 1 - i);
        }
        ShowWait();
        Events.DogeAdTimesChanged.Send();
    }

    static string Amount(int step) => FormattableString.Invariant($"{Rows[step].goodsNum}");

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
        MdtCDbg.Active = wait > 0;
        MdtCDText.Content = AdOffer.Medals.WaitText;
    }

    /// <summary>An advertisement for the next step of the ladder.</summary>
    /// <param name="give">Grants the medals and shows it.</param>
    public static void Watch(Action<ItemDTO> give) =>
        AdOffer.Medals.Watch(() =>
        {
            int step = AdOffer.Medals.Seen();
            if (step >= Rows.Count)
                return false;
            give(new(Rows[step].goodsType, Rows[step].goodsNum, BehaviorTypeConstVal.OPT_WATCH_ADS_4_MDT) { paramStr1 = $"{step}" });
            return true;
        });
}
