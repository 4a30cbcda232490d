namespace Vornic;

/// <summary>On a class that shows texts of Tips.csv: the content check sees to it that they are there, with so many places {0}, {1} … to fill.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class AsksForTipsAttribute(params int[] ids) : Attribute
{
    public int[] Ids { get; } = ids;
    public int Places { get; set; }
}
