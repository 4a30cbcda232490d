namespace Vornic;

public class ConfirmEnterPassUI : BaseUi { }
