namespace Vornic;

/// <summary>Offers a side stage, which can wait.</summary>
public sealed class ConfirmBranchPassUI : BaseUi
{
    public Button Close = null!,
        DelayBtn = null!,
        Confirm = null!;
    public Text confirmtxt = null!,
        cost = null!;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    protected override void InitOnceInfo()
    {
        Close.AddClick(TouchClose);
        DelayBtn.AddClick(DelayEnterPass);
        Confirm.AddClick(EnterBranchPass);
    }

    public override void Init(object? arg)
    {
        cost.Content = Config.Texts(ConfigKey.GAME_CONSUME_ITEMS)[1];
        if (Passes.GetBranchPassItem() is { } branch)
            confirmtxt.Content = TemplateHelper.GetTipsInCurLanguage(branch.tipsId);
    }

    void EnterBranchPass() => StageEntry.Enter(Passes.GetBranchPassId(), ConfigKey.GAME_CONSUME_ITEMS, counts: false);

    void DelayEnterPass()
    {
        Passes.DelayBranchPass();
        UIManager.Instance.GetUICompent<MainUi>(Wndid.MainPanel)?.FreshEnterBtn();
        TouchClose();
    }
}
