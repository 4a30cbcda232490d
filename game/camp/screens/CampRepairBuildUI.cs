/*
 * Offers the shelter's repair and plays it out in the camp. Init draws the price and remembers
 * whether it can be paid. A tap then leads through OnRepairByReplace, which has CampNpcBehaviorMgr
 * do the repair, to RepairSucess, which starts the dust and hides the workers. After WorkSeconds,
 * ShowRepaired refreshes the camp, brings the workers back and closes the window.
 */
namespace Vornic;

/// <summary>
/// Shows the price of the ruined shelter's repair, over the builder's head. After paying, dust covers the camp until the shelter stands again.
/// </summary>
public sealed class CampRepairBuildUI : BaseUi
{
    const float WorkSeconds = 2.5f;
    static readonly Vector3 Stall = new(4.43f, -24.54f, 0);

    public FollowNode m_TaskAdaptNode = null!;
    public ListCells<CampRepairBuildUI_needItem1> m_needItem1 = null!;
    public Node m_NeedDiamond = null!;
    public Text m_diamondnum = null!;
    public Button m_RewardBtn = null!;

    /// <summary>
    /// The answer from the time of opening. It picks between repair and tip on a tap, but
    /// RepairBuild still has the last word.
    /// </summary>
    bool m_CanRepair;

    static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;

    public void SetFollowNode(Node node) => m_TaskAdaptNode.SetFloowNode(node);

    protected override void InitOnceInfo() => m_RewardBtn.AddClickListener(OnRepair);

    public override void Init(object? arg)
    {
        if (arg is Node builder)
            SetFollowNode(builder);
        var price = Life.GetShelterRepairPrice();
        m_CanRepair = price.CanPay;
        foreach (var material in price.Materials)
        {
            var row = m_needItem1.Add();
            row.m_taskIcon.ShowItem(material.ItemId);
            row.m_prNum.ShowStock(material);
            // Marks just the materials that fall short, and just when medals can't cover them. If
            // they can, the amount keeps its colour.
            if (!m_CanRepair && material.Substitutes > 0)
                row.m_prNum.MarkUnaffordable();
        }
        m_NeedDiamond.Active = price.Substitutes > 0;
        // Moves the medals behind the material cells, so it has to follow the loop that adds them.
        m_NeedDiamond.Index = int.MaxValue;
        m_diamondnum.Content = $"{price.Substitutes}";
        if (!m_CanRepair)
            m_diamondnum.MarkUnaffordable();
    }

    void OnRepair()
    {
        if (m_CanRepair)
            OnRepairByReplace();
        else
            Events.ShowGameTipsByID.Send(CampRepairUI.NoMaterialTip);
    }

    /// <summary>Repairs the shelter, with medals in place of missing material.</summary>
    bool OnRepairByReplace()
    {
        // On refusal nothing is played and the window stays open.
        if (!Life.RepairBuild())
            return false;
        RepairSucess();
        return true;
    }

    void RepairSucess()
    {
        var steps = SystemMgr.Current.m_CampGuidMgr;
        // Copied into a new list, because the AddRange and Add below would otherwise change the
        // manager's own m_CampWallDst.
        List<Vector3> sites = [.. steps.m_CampWallDst];
        if (steps.GetStepFinished(CampNpcBehaviorMgr.ShelterStep))
            sites.AddRange(steps.m_PosDst);
        if (steps.GetStepFinished(CampNpcBehaviorMgr.CookStep))
            sites.Add(Stall);
        foreach (var site in sites)
            CampsiteUI.Shown?.PlayEffect(EffectConfig.Build_1, site);
        AudioManager.Instance.PlayOneShot(AudioConfig.CAMP_BUILD);
        CampsiteUI.Shown?.SetWorkerActive(false);
        m_TaskAdaptNode.Node.Active = false;
        AddTouchMask();
        Node.After(WorkSeconds, Clock.Unpaused, ShowRepaired);
    }

    void ShowRepaired()
    {
        // The camp's window may have closed during the work. Then there is nothing to refresh, and
        // this window just closes.
        if (CampsiteUI.Shown is { } camp)
        {
            camp.FreshAllCampBuildState(true);
            camp.FreshNpcDropRes(false);
            camp.SetWorkerActive(true);
        }
        TouchClose();
    }
}

public sealed class CampRepairBuildUI_needItem1 : UIView
{
    public Image m_taskIcon = null!;
    public Text m_prNum = null!;
}
