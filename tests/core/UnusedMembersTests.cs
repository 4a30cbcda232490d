using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Vornic.Data;

namespace Vornic.Tests;

/// <summary>A public member of the game that nothing uses, not even a test, must be marked with <see cref="KeptAttribute"/> or deleted.</summary>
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

    /// <summary>Methods that implement an interface, including those of base classes.</summary>
    static readonly HashSet<int> promised =
    [
        .. from type in rules.GetTypes()
        where type.IsClass
        from promise in type.GetInterfaces()
        from method in type.GetInterfaceMap(promise).TargetMethods
        where method.Module == rules.ManifestModule // tokens of other assemblies mean other methods
        select method.MetadataToken,
    ];

    /// <summary>How often each word occurs in the sources. Constants are searched there, because compiled code contains only their values.</summary>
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
            FieldInfo => used.Contains(member) || IsSaved(member.DeclaringType!) || member.DeclaringType!.IsSubclassOf(typeof(UIView)),
            PropertyInfo property => property.GetAccessors().Any(IsCalled) || IsColumnByName(property),
            MethodInfo { IsSpecialName: false } method => IsCalled(method),
            _ => true,
        };

    static bool IsCalled(MethodInfo method) => used.Contains(method) || method.GetBaseDefinition() != method || promised.Contains(method.MetadataToken);

    /// <summary>Fields of these types are part of the player's saved files.</summary>
    static bool IsSaved(Type type) => type.Name.Contains("DTO");

    /// <summary>Some tables have a column for each gun, pet, skill or buff, which the game finds by its name.</summary>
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
