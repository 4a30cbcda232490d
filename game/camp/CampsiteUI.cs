namespace Vornic;

/// <summary>The page of the camp.</summary>
public partial class CampsiteUI : BaseUi { }
