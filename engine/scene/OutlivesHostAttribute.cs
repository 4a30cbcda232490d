namespace Vornic.Engine;

/// <summary>
/// Marks a static field that keeps its value when a host ends, or a class in which all static fields do. Their values don't depend on the run,
/// like registered content, or the next host sets them again. All other static fields are reset on <see cref="Host.Ended"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class OutlivesHostAttribute : Attribute;
