namespace Vornic.Engine;

/// <summary>
/// Marks a static field, or a class for all of its static fields, that isn't reset when a host ends: its value doesn't depend on the run
/// (registered content, data about types), or the next host sets it anew. All others are reset by <see cref="Host.Ended"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class OutlivesHostAttribute : Attribute;
