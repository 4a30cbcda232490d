namespace Vornic;

public class BossHP : FollowingAttrUi
{
    /// <summary>As much as the bar shows for the last bit of health. With less, a living boss's bar would look empty.</summary>
    const float Least = .07f;

    public Image CurHP = null!;

    public override void SetHpPercent(float part) => CurHP.FillAmount = part > 0 ? Least + (1 - Least) * part : 0; // each hit shows, also the last ones
}
