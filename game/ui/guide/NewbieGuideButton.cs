namespace Vornic;

/// <summary>Marks a button that the tutorial can point at.</summary>
public class NewbieGuideButton : Component
{
    /// <summary>The steps of the tutorial that may point here, in the order in which they are tried.</summary>
    public int[] m_NewbieGuideIds = [];
    public string m_Param = "";

    public int[] NewbieGuideIds
    {
        get => m_NewbieGuideIds;
        set => m_NewbieGuideIds = value;
    }
    public string Param
    {
        get => m_Param;
        set => m_Param = value;
    }
    public Button NewbieButton => Node.Get<Button>()!;

    protected override void OnCreate() => NewbieButton?.AddClickListener(OnClick);

    protected override void OnStart() => Ask();

    /// <summary>Reports the button to the tutorial again, after the list that contains it was filled again.</summary>
    public void Ask() => SystemMgr.Current?.m_NewbieGuideMgr.OnStart(this);

    void OnClick() => SystemMgr.Current?.m_NewbieGuideMgr.OnClick(this);
}
