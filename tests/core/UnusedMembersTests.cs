using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Vornic.Data;

namespace Vornic.Tests;

/// <summary>A public member of the rules that nothing uses, tests included, is marked as kept, or it can go.</summary>
public partial class UnusedMembersTests
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly Assembly rules = typeof(Game).Assembly;
    static readonly HashSet<MemberInfo> used =
    [
        .. CompiledCode
            .Uses(
                rules,
                typeof(Content.GameContent).Assembly,
                typeof(Tools.ContentCheck).Assembly,
                typeof(UnusedMembersTests).Assembly,
                Assembly.Load("Vornic.App")
            )
            .Where(use => !use.Initializes)
            .Select(use => use.Member),
    ];

    /// <summary>Methods that an interface asks for, also where a base class has them.</summary>
    static readonly HashSet<int> promised =
    [
        .. from type in rules.GetTypes()
        where type.IsClass
        from promise in type.GetInterfaces()
        from method in type.GetInterfaceMap(promise).TargetMethods
        select method.MetadataToken,
    ];

    /// <summary>How often each word stands in the sources: the compiler writes a constant's value wherever its name is used.</summary>
    static readonly Dictionary<string, int> words = Words();

    static readonly ILookup<bool, MemberInfo> members = rules
        .GetTypes()
        .Where(type => type.IsVisible && !type.IsEnum && !type.IsSubclassOf(typeof(Delegate)))
        .SelectMany(type => type.GetMembers(Own))
        .Where(member => !member.DeclaringType!.FullName!.Contains('<') && !member.IsDefined(typeof(CompilerGeneratedAttribute)))
        .ToLookup(IsKept);

    [Fact]
    public void WhatNothingUsesIsMarked() => Assert.Empty(members[false].Where(member => !IsUsed(member)).Select(Name));

    [Fact]
    public void WhatIsUsedHasNoMark() => Assert.Empty(members[true].Where(member => member.IsDefined(typeof(KeptAttribute)) && IsUsed(member)).Select(Name));

    static string Name(MemberInfo member) => $"{member.DeclaringType!.Name}.{member.Name}";

    static bool IsKept(MemberInfo member) => member.IsDefined(typeof(KeptAttribute)) || member.DeclaringType is { } type && IsKept(type);

    static bool IsUsed(MemberInfo member) =>
        member switch
        {
            FieldInfo { IsLiteral: true } => words.GetValueOrDefault(member.Name) > 1,
            FieldInfo => used.Contains(member) || IsSaved(member.DeclaringType!) || member.DeclaringType!.IsSubclassOf(typeof(View)),
            PropertyInfo property => property.GetAccessors().Any(IsCalled) || IsColumnByName(property),
            MethodInfo { IsSpecialName: false } method => IsCalled(method),
            _ => true,
        };

    static bool IsCalled(MethodInfo method) => used.Contains(method) || method.GetBaseDefinition() != method || promised.Contains(method.MetadataToken);

    /// <summary>A record's fields are what stands in the player's files. And a view's are the widgets that its template must have.</summary>
    static bool IsSaved(Type type) => type.Name.Contains("DTO");

    /// <summary>Tables over levels have a column for each gun, pet, skill and buff, and the rules find it by that name.</summary>
    static bool IsColumnByName(PropertyInfo column) =>
        column.DeclaringType!.IsSubclassOf(typeof(Row))
        && (column.PropertyType == typeof(double[]) || column.Name.StartsWith("skill_") || column.Name.StartsWith("buff_"));

    static Dictionary<string, int> Words()
    {
        string root = Path.Combine(Tools.SourceTables.Folder, "../..");
        return new[] { "game", "content", "app", "tools", "tests" }
            .SelectMany(folder => Directory.GetFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories))
            .Where(file => !file.Contains("/obj/"))
            .SelectMany(file => Word().Matches(File.ReadAllText(file)))
            .CountBy(word => word.Value)
            .ToDictionary();
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
