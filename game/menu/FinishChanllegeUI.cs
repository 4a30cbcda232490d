namespace Vornic;

/// <summary>Tells the player that there is no further challenge.</summary>
public sealed class FinishChanllegeUI : BaseUi
{
    public Button m_Btn2 = null!;

    protected override void InitOnceInfo() => m_Btn2.AddClickListener(TouchClose);
}
