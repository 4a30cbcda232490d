namespace Vornic;

/// <summary>Medals for advertisements, from the main menu or from a fight that was nearly lost.</summary>
public sealed class NoMDTUI : BaseUi
{
    public MdtLadder Ad4Mdt = null!;
    public Button GetMDTBtn = null!,
        CloseBtn = null!;

    protected override void InitOnceInfo()
    {
        GetMDTBtn.AddClick(OnADGetMDTBtn);
        Ad4Mdt.Get<Button>()!.AddClick(OnADGetMDTBtn);
        CloseBtn.AddClick(TouchClose);
    }

    public override void Init(object? arg) => Ad4Mdt.FlushMDTUI();

    void OnADGetMDTBtn()
    {
        var from = GetMDTBtn.Node.Position;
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
