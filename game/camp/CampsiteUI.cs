namespace Vornic;

/// <summary>The page of the camp.</summary>
public class CampsiteUI : BaseUi { }
