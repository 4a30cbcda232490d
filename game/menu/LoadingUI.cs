namespace Vornic;

public class LoadingUI : BaseUi { }
