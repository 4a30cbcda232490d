namespace Vornic;

public class ConfirmBranchPassUI : BaseUi { }
