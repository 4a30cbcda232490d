namespace Vornic;

/// <summary>One guarded crystal in the display, or all of them together.</summary>
public class CrystalTaskModeHpUi : BaseAttrUi
{
    public Image Content = null!;

    public override void SetHpPercent(float part) => Content.FillAmount = part;
}
