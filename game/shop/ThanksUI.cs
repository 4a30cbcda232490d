namespace Vornic;

/// <summary>For those who have come to the end of the road.</summary>
public sealed class ThanksUI : BaseUi
{
    public Button m_Btn2 = null!;

    protected override void InitOnceInfo() => m_Btn2.AddClick(TouchClose);
}
