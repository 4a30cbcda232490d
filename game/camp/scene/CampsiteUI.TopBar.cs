/*
 * Fills the top bar from the camp's records. FreshCampStateInfo redraws everything but the
 * newcomers' notice; it runs through FreshNodeInfo on opening and again at each UIFresh event. The
 * supply cells are handed back and built anew each time, while AnnounceNewcomers runs once per
 * opening.
 */
namespace Vornic;

// The top bar: the camp's name, number of people and supplies, and marks for what can be upgraded.
public sealed partial class CampsiteUI
{
    public Button m_NameBg = null!,
        m_ResourceBtn = null!,
        m_team = null!,
        m_Buff = null!;
    public Node m_NameEffectNode = null!,
        m_teamUpgrade = null!,
        m_BuffUpgrade = null!,
        m_ResState = null!,
        m_ResourceNode = null!,
        m_AddPeople = null!;
    public Text m_CampName = null!,
        m_CurNpcNum = null!,
        m_MaxNpcNum = null!,
        m_CmpState = null!,
        m_addPerpleNum = null!;
    public ListCells<CampsiteUI_ResourceItemUI> m_ResourceItemUI = null!;

    /// <summary>
    /// The cells now on display, remembered so that ClearResourceList can hand them back.
    /// </summary>
    readonly List<CampsiteUI_ResourceItemUI> m_ResourceItemList = [];

    public void FreshCampStateInfo()
    {
        int people = Roster.GetTotalNum(true),
            level = Roster.CalCampLevel();
        m_CurNpcNum.Content = $"{people}";
        // A null capacity leaves the limit blank; with 12 people and a capacity of 20 the two
        // texts read "12" and "/20".
        m_MaxNpcNum.Content = Roster.GetCapacity(level) is { } most ? $"/{most}" : "";
        // Levels count from 1, so level 1 reads entry 0, and CAMP_LEVELS needs an entry for each
        // level that can be reached.
        m_CampName.Content = TemplateHelper.GetTipsInCurLanguage(Config.Ints(ConfigKey.CAMP_LEVELS)[level - 1]);
        FreshSupplies();
        BuffUpdateUI();

        var misc = SystemMgr.Current.m_MiscMgr;
        // Read before the button is switched, so that it sparkles only on appearing and not at
        // every refresh.
        bool hadTeam = m_team.Node.Active;
        m_team.Node.Active = misc.Rescue == 1;
        if (m_team.Node.Active && !hadTeam)
            Sparkle(m_team.Node);
        m_teamUpgrade.Active = misc.CanRescueLevelUp();
    }

    void FreshSupplies()
    {
        var supplies = new CampSupplies();
        ClearResourceList();
        foreach (var supply in supplies.Items)
        {
            var cell = m_ResourceItemUI.Add();
            AssetHelper.SetSpriteByName(cell.m_Materials, TemplateHelper.ItemData.Get(supply.ItemId)!.image_grow);
            // Both numbers are rounded up: a stock of 0.2 against a target of 9.5 reads "1/10", so
            // 0 appears only when nothing is left.
            cell.m_Amount.Content = $"{Math.Ceiling(supply.Stock):0}/{Math.Ceiling(supply.Target):0}";
            m_ResourceItemList.Add(cell);
        }
        supplies.ShowHealth(m_CmpState);
    }

    void ClearResourceList()
    {
        foreach (var cell in m_ResourceItemList)
            m_ResourceItemUI.CacheInstance(cell);
        m_ResourceItemList.Clear();
    }

    /// <summary>
    /// AnnounceLevel also calls this, which updates the mark without redrawing the rest of the bar.
    /// </summary>
    void BuffUpdateUI()
    {
        Roster.InitCampBuff(true);
        m_BuffUpgrade.Active = Roster.CanRaiseAnyBuff();
    }

    static void SetRedHeartShow(bool shown) => UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel)?.SetHeartNodeEnable(shown);

    void AnnounceNewcomers()
    {
        m_AddPeople.Active = false; // it fades by itself each time it is shown
        double count = Roster.GetNewNpcAddCount();
        if (count <= 0)
            return;
        // The count is reset only after it has been put on display.
        m_addPerpleNum.Content = $"+{count:0}";
        m_AddPeople.Active = true;
        Roster.ResetNpcAddCount();
    }
}

/// <summary>One kind of supply: the amount in store, and how much a full store holds.</summary>
public sealed class CampsiteUI_ResourceItemUI : UIView
{
    public Image m_Materials = null!;
    public Text m_Amount = null!;
}
