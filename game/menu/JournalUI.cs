namespace Vornic;

public class JournalUI : BaseUi { }
