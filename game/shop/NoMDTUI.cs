namespace Vornic;

/// <summary>Offers medals for advertisements, in the menu or when the hero could be revived.</summary>
public sealed class NoMDTUI : BaseUi
{
    public MdtLadder m_Ad4Mdt = null!;
    public Button m_GetMDTBtn = null!,
        m_CloseBtn = null!;

    protected override void InitOnceInfo()
    {
        m_GetMDTBtn.AddClickListener(OnADGetMDTBtn);
        m_Ad4Mdt.Get<Button>()!.AddClickListener(OnADGetMDTBtn);
        m_CloseBtn.AddClickListener(TouchClose);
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
        Events.AfterAD.Send(); // the window that offers a revival may be waiting for this
    }
}
