namespace Vornic;

/// <summary>The gun that a first purchase would bring.</summary>
public sealed class FirstPurchaseUI : OfferUi
{
    public Image NextGunIcon = null!;
    public Text NextGunName = null!;

    protected override bool StillOffered => Misc.FirstPurchase != 1;

    public override void Init(object? arg)
    {
        base.Init(arg);
        Present(Config.Ints(ConfigKey.FIRST_PURCHASE_REWARD)[0], NextGunIcon, NextGunName);
    }
}
