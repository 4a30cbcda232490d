namespace Vornic;

/// <summary>
/// The supply box with energy or materials for the camp. It is opened by an advertisement. If the player closes the window, the contents are lost.
/// </summary>
public sealed class GetRewardUI2 : BoxUi
{
    public const int EnergyBox = 1,
        CampBox = 2;

    public Image m_airdropicon_close = null!,
        m_airdropicon_open = null!,
        m_airdropicon_open_energy = null!;
    public Button m_Btn2 = null!,
        m_Btn = null!;
    public ListCells<GetRewardUI2_item> m_item = null!;

    int m_Type;

    protected override Image Closed => m_airdropicon_close;
    protected override Image Opened => m_Type == EnergyBox ? m_airdropicon_open_energy : m_airdropicon_open;

    protected override void InitOnceInfo()
    {
        m_Btn2.AddClickListener(OnClickAdOpen);
        m_Btn.AddClickListener(TouchClose);
    }

    void OnClickAdOpen() => AdOffer.WatchFor(() => Claim(Grant));

    public override void Init(object? arg) => InitCoinInfo();

    void InitCoinInfo()
    {
        var row = TemplateHelper.FallBoxDataConfig.Get(SystemMgr.Current.m_AttrMgr.GetLevel())!;
        m_Type = SystemMgr.Current.m_MiscMgr.FallBoxType;
        var found = m_Type switch
        {
            EnergyBox => new() { [SpecialItemIdConstVal.ENERGY] = row.energy },
            CampBox => Draw(row.campRandWeight, row.campSourceTimes, Config.Int(ConfigKey.FALL_BOX_CAMP_SOURCE_RAND_TIMES)),
            _ => new Dictionary<int, int>(),
        };
        if (found.Count == 0)
        {
            Node.After(.1f, Clock.Unpaused, TouchClose); // a window can't be closed while it is being opened
            return;
        }
        foreach (var (id, amount) in found)
        {
            Rewards.Add((new(id, amount, BehaviorTypeConstVal.OPT_RECEIVE_SUPPLY), amount));
            var cell = m_item.Add();
            AssetHelper.SetSpriteByName(cell.m_icon, TemplateHelper.ItemData.Get(id)!.image_grow);
            cell.m_num.Content = $"×{UiTools.FormateMoney(amount)}";
        }
    }

    /// <summary>Draws items by their weights. Each draw adds the item's amount. Both arrays hold pairs of an item's id and a number.</summary>
    public static Dictionary<int, int> Draw(int[] weights, int[] amounts, int draws)
    {
        var found = new Dictionary<int, int>();
        int total = 0;
        for (int i = 1; i < weights.Length; i += 2)
            total += weights[i];
        for (; draws > 0 && total > 0; draws--)
        {
            int at = 0;
            for (int left = GameRandom.Range(0, total); left >= weights[at + 1]; at += 2)
                left -= weights[at + 1];
            for (int i = 0; i + 1 < amounts.Length; i += 2)
            {
                if (amounts[i] != weights[at])
                    continue;
                found[amounts[i]] = found.GetValueOrDefault(amounts[i]) + amounts[i + 1];
                break;
            }
        }
        return found;
    }
}

public sealed class GetRewardUI2_item : UIView
{
    public Image m_icon = null!;
    public Text m_num = null!;
}
