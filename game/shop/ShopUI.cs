namespace Vornic;

public class ShopUI : BaseUi { }
