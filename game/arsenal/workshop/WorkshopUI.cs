namespace Vornic;

/// <summary>A workshop's window in the camp. It covers the menu's frame while it is open.</summary>
public abstract class WorkshopUI : BaseUi
{
    const int BehindWorkshops = 30;

    public Button CloseBtn = null!;

    static CommonUI? Frame => UIManager.Instance.GetUICompent<CommonUI>(Wndid.CommonPanel);

    protected override void InitOnceInfo() => CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        Frame?.SetOrderLayer(BehindWorkshops);
        foreach (var list in Node.GetAll<ArsenalList>(includeInactive: true))
            Hear(Events.UIFresh, list.UIFresh);
    }

    public override void Release()
    {
        Frame?.ResetOrderLayer();
        base.Release();
    }
}
