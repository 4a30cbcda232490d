using System.Reflection;

namespace Vornic.Content;

/// <summary>
/// On the template of a main gun: the damage of one of its hits, relative to 10 for the assault rifle. One number holds for all normal steps, or there
/// is one for each of the last steps, since each step changes the gun's behaviour. <c>tools/balance</c> writes the tables from these numbers, and
/// <c>tools/range</c> shows how strong the gun is.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StrengthAttribute(params double[] hits) : Attribute
{
    static readonly Lazy<IReadOnlyDictionary<string, StrengthAttribute>> all = new(() =>
        AttributedMethods
            .Find<StrengthAttribute>(typeof(StrengthAttribute).Assembly)
            .ToDictionary(found => Path.GetFileName(found.Method.GetCustomAttribute<TemplateAttribute>()!.Path), found => found.Mark)
    );

    /// <summary>The strengths of all main guns, by the gun's name in Item.csv.</summary>
    public static IReadOnlyDictionary<string, StrengthAttribute> All => all.Value;

    public static StrengthAttribute Of(string gun) => All.GetValueOrDefault(gun) ?? throw new InvalidDataException($"The template of {gun} has no [Strength].");

    public IReadOnlyList<double> Hits => hits;

    /// <summary>The factor for the super gun, whose skill is worth much more with some guns than with others.</summary>
    public float Super { get; init; } = 1;
}
