namespace Vornic;

/// <summary>An empty window that is shown while something is loading.</summary>
public sealed class LoadingUI : BaseUi { }
