namespace Vornic;

/// <summary>Stands in every map of a fight and decides which monsters may follow paths.</summary>
public sealed class PathInit : Component { }
