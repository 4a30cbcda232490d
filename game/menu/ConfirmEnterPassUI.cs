/*
 * Shows a won stage's card and price, and enters the stage on request. Init takes the row from its
 * argument and keeps it in m_Pass for the confirm button. The price shown and the price taken use
 * the same key.
 */
namespace Vornic;

/// <summary>Asks before a won stage is played again. Opened with the stage's table row.</summary>
[AsksForTips(4260, Places = 1)]
public sealed class ConfirmEnterPassUI : BaseUi
{
    const int PlayAgainTip = 4260;

    public Button m_Btn1 = null!,
        m_Confirm = null!;
    public Text m_confirmtxt = null!,
        m_cost = null!;
    public StageCard card = null!;

    /// <summary>
    /// Null if Init got something other than a PassItem; then only the price is shown, and
    /// confirming does nothing.
    /// </summary>
    PassItem? m_Pass;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Confirm.AddClickListener(() => OnStartGame(0));
    }

    public override void Init(object? arg)
    {
        m_Pass = arg as PassItem;
        Hear(Events.EnergyChanged, _ => ShowCost());
        ShowCost();
        if (m_Pass == null)
            return;
        m_confirmtxt.Content = TemplateHelper.GetTipsInCurLanguage(PlayAgainTip, StageMark.Number(m_Pass.id));
        card.Show(m_Pass, StageCard.RewardGround, current: m_Pass.id);
    }

    void ShowCost() => StageEntry.ShowCost(m_cost, ConfigKey.REPASS_ENERGY_TAKE);

    void OnStartGame(int passType)
    {
        if (m_Pass != null)
            StageEntry.Enter(m_Pass.id, ConfigKey.REPASS_ENERGY_TAKE, counts: true, passType);
    }
}
