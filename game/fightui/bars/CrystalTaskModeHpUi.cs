namespace Vornic;

/// <summary>The health of one generator or of all generators in the fight's display.</summary>
public class CrystalTaskModeHpUi : BaseAttrUi
{
    public Image Content = null!;

    public override void SetHpPercent(float part) => Content.FillAmount = part;
}
