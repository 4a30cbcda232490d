namespace Vornic;

/// <summary>An announcement that each player sees once.</summary>
public sealed class Foreshow : BaseUi
{
    public Button BtnC = null!;

    protected override void InitOnceInfo() => BtnC.AddClick(TouchClose);
}
