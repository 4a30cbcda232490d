namespace Vornic;

public class UserMsgUI : BaseUi { }
