namespace Vornic;

/// <summary>For those who have come to the end of the road.</summary>
public sealed class ThanksUI : BaseUi
{
    public Button Btn2 = null!;

    protected override void InitOnceInfo() => Btn2.AddClick(TouchClose);
}
