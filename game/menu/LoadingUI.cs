namespace Vornic;

/// <summary>An empty window to wait in.</summary>
public sealed class LoadingUI : BaseUi { }
