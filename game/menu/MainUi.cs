namespace Vornic;

public class MainUi : BaseUi { public void ChangeToCampUi() { } }
