namespace Vornic;

public class LogoUi_Logic : BaseUi { }
