namespace Vornic.Tools;

/// <summary>On a static method that returns a <see cref="System.CommandLine.Command"/>: adds it to the tools.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class ToolAttribute : Attribute;
