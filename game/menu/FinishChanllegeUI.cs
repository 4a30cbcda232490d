namespace Vornic;

/// <summary>There is no further stage of the challenge.</summary>
public sealed class FinishChanllegeUI : BaseUi
{
    public Button m_Btn2 = null!;

    protected override void InitOnceInfo() => m_Btn2.AddClick(TouchClose);
}
