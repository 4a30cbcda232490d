namespace Vornic;

/// <summary>
/// Nothing here uses it, and it stays: the names of the rules are settled as a whole, and this is one of them. Whatever else is public
/// and unused can go; a test names it.
/// </summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class KeptAttribute : Attribute;
