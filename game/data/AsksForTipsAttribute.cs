namespace Vornic;

/// <summary>Lists the texts of Tips.csv that a class shows. The content check makes sure that they exist and have this number of placeholders {0}, {1} ….</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class AsksForTipsAttribute(params int[] ids) : Attribute
{
    public int[] Ids { get; } = ids;
    public int Places { get; set; }
}
