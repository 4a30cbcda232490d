namespace Vornic;

public sealed class FightLose : FightEnd
{
    /// <summary>Speaks of a better gun, and leads to it.</summary>
    public Button hint = null!;

    protected override void InitOnceInfo()
    {
        base.InitOnceInfo();
        hint.AddClick(() =>
        {
            FightResultManager.instance.NextPage = CommonUI.WeaponPage;
            TouchClose();
        });
    }
}
