namespace Vornic.Engine;

/// <summary>
/// On a static field, or on a class for all of its static fields: it isn't reset when a host ends, because its value doesn't depend on the run
/// (registered content, what is known of types), or because the next host sets it anew. All others are reset by <see cref="Host.Ended"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class OutlivesHostAttribute : Attribute;
