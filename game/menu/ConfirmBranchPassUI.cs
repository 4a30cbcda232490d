/*
 * Shows the text and price of the due branch stage and lets the player enter it or put it off.
 * Init fills in both and redraws the price whenever the energy changes. Entering goes through
 * StageEntry, while putting off changes PassMgr and then the main menu's start button.
 */
namespace Vornic;

/// <summary>Offers a branch stage (a side story). The player can put it off.</summary>
[AsksForTips(AgainTip, Places = 1)]
public sealed class ConfirmBranchPassUI : BaseUi
{
    const int AgainTip = 15005;

    public Button m_Close = null!,
        m_DelayBtn = null!,
        m_Confirm = null!;
    public Text m_confirmtxt = null!,
        m_cost = null!;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    protected override void InitOnceInfo()
    {
        m_Close.AddClickListener(TouchClose);
        m_DelayBtn.AddClickListener(DelayEnterPass);
        m_Confirm.AddClickListener(EnterBranchPass);
    }

    public override void Init(object? arg)
    {
        Hear(Events.EnergyChanged, _ => ShowCost());
        ShowCost();
        // Without a branch row the text keeps its former content.
        if (Passes.GetBranchPassItem() is { } branch)
            m_confirmtxt.Content = TemplateHelper.GetTipsInCurLanguage(branch.tipsId);
    }

    void ShowCost() => StageEntry.ShowCost(m_cost, ConfigKey.GAME_CONSUME_ITEMS);

    void EnterBranchPass() => StageEntry.Enter(Passes.GetBranchPassId(), ConfigKey.GAME_CONSUME_ITEMS, counts: false);

    void DelayEnterPass()
    {
        // Has to come before FreshEnterBtn, which asks PassMgr again whether a branch stage is
        // due.
        Passes.DelayBranchPass();
        General.mg.gGameCtrl.m_GameTipsMgr.Warn(AgainTip, $"{Config.Int(ConfigKey.NUMBER_OFDELAY_PASS)}"); // nothing else says it
        UIManager.Instance.GetUICompent<MainUi>(Wndid.MainPanel)?.FreshEnterBtn();
        TouchClose();
    }
}
