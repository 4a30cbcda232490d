namespace Vornic;

/// <summary>Shows the gun that comes with a first purchase.</summary>
public sealed class FirstPurchaseUI : OfferUi
{
    public Image m_NextGunIcon = null!;
    public Text m_NextGunName = null!;

    protected override bool StillOffered => Misc.FirstPurchase != 1;

    public override void Init(object? arg)
    {
        base.Init(arg);
        Present(Config.Ints(ConfigKey.FIRST_PURCHASE_REWARD)[0], m_NextGunIcon, m_NextGunName);
    }
}
