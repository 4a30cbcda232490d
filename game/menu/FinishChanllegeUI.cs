namespace Vornic;

/// <summary>There is no further stage of the challenge.</summary>
public sealed class FinishChanllegeUI : BaseUi
{
    public Button Btn2 = null!;

    protected override void InitOnceInfo() => Btn2.AddClick(TouchClose);
}
