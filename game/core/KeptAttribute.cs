namespace Vornic;

/// <summary>
/// Marks a public member that nothing uses but that must stay, because it belongs to the game's fixed interface. All other unused public
/// members can be deleted. A test lists them.
/// </summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class KeptAttribute : Attribute;
