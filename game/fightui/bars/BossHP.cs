namespace Vornic;

public class BossHP : FollowingAttrUi
{
    public Image CurHP = null!;

    public override void SetHpPercent(float part) => CurHP.FillAmount = part;
}
