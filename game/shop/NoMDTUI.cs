namespace Vornic;

/// <summary>Medals for advertisements, from the main menu or from a fight that was nearly lost.</summary>
public sealed class NoMDTUI : BaseUi
{
    public MdtLadder m_Ad4Mdt = null!;
    public Button m_GetMDTBtn = null!,
        m_CloseBtn = null!;

    protected override void InitOnceInfo()
    {
        m_GetMDTBtn.AddClick(OnADGetMDTBtn);
        m_Ad4Mdt.Get<Button>()!.AddClick(OnADGetMDTBtn);
        m_CloseBtn.AddClick(TouchClose);
    }

    public override void Init(object? arg) => m_Ad4Mdt.FlushMDTUI();

    void OnADGetMDTBtn()
    {
        var from = m_GetMDTBtn.Node.Position;
        MdtLadder.Watch(medals =>
        {
            Events.ShowRewardGetEffect.Send(medals.itemId, medals.num, from);
            GameItemFactory.GetInstance().AddItem(medals);
            Events.UIFresh.Send();
        });
    }

    public override void TouchClose()
    {
        base.TouchClose();
        Events.AfterAD.Send(); // a fight may be waiting for it
    }
}
