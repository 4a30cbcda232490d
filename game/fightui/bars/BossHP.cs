namespace Vornic;

public class BossHP : FollowingAttrUi
{
    /// <summary>As much as the bar shows at least. With less, a living boss's bar would look empty.</summary>
    const float Least = .07f;

    public Image CurHP = null!;

    public override void SetHpPercent(float part) => CurHP.FillAmount = part > 0 ? MathF.Max(part, Least) : 0;
}
