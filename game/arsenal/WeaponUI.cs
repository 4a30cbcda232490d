namespace Vornic;

public class WeaponUI : BaseUi { }
