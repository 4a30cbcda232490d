using System.Reflection;

namespace Vornic.Tests;

public class CopiedFieldsTests
{
    /// <summary>Settings that no template changes so far, while some kinds change them for themselves.</summary>
    static readonly string[] settings =
    [
        $"{nameof(Monster)}.{nameof(Monster.m_DeadthBackAct)}",
        $"{nameof(Monster)}.{nameof(Monster.m_NormalBackAct)}",
        $"{nameof(BaseActiveRange)}.{nameof(BaseActiveRange.m_CanActive)}",
    ];

    /// <summary>
    /// A component's public fields are its settings, which a copy takes over. One that only the running rules write, and no template, is state:
    /// the copy of something that lives would begin with its past. It is private, or marked.
    /// </summary>
    [Fact]
    public void StateIsNotCopied()
    {
        var rules = typeof(Game).Assembly;
        var writers = CompiledCode
            .Uses(rules, typeof(Content.GameContent).Assembly, typeof(CopiedFieldsTests).Assembly)
            .Where(use => use.Stores && !use.By.IsConstructor)
            .ToLookup(use => use.Member, use => use.By);
        var state =
            from type in rules.GetTypes()
            where type.IsSubclassOf(typeof(Component)) && !type.IsSubclassOf(typeof(View))
            from field in type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            where writers[field].Any() && !field.IsDefined(typeof(NotCopiedAttribute)) && !typeof(Delegate).IsAssignableFrom(field.FieldType)
            where !field.FieldType.IsSubclassOf(typeof(Component)) && field.FieldType != typeof(Node) // the copy's lead into itself
            where writers[field].All(method => method.Module.Assembly == rules && !IsSetting(method.Name))
            select $"{type.Name}.{field.Name}";
        Assert.Equal(settings.Order(), state.Order());
    }

    /// <summary>A method that sets something for others, or what is done to a component when it is added.</summary>
    static bool IsSetting(string method) => method.StartsWith("set", StringComparison.OrdinalIgnoreCase) || method.StartsWith('<');
}
