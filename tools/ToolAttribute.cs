namespace Vornic.Tools;

/// <summary>On a static method that returns a <see cref="System.CommandLine.Command"/>: the tools offer it.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class ToolAttribute : Attribute;
