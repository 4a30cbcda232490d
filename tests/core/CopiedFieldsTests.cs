using System.Reflection;

namespace Vornic.Tests;

public class CopiedFieldsTests
{
    /// <summary>Settings that no template changes so far. Only some subclasses change them.</summary>
    static readonly string[] settings =
    [
        $"{nameof(Monster)}.{nameof(Monster.m_DeadthBackAct)}",
        $"{nameof(Monster)}.{nameof(Monster.m_NormalBackAct)}",
        $"{nameof(BaseActiveRange)}.{nameof(BaseActiveRange.m_CanActive)}",
    ];

    /// <summary>
    /// A component's public fields are its settings, which are copied with it. A field that only the running game writes, and no template, is
    /// state: a copy must not begin with the state of its original. So the field must be private or marked with <see cref="NotCopiedAttribute"/>.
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
            where type.IsSubclassOf(typeof(Component)) && !type.IsSubclassOf(typeof(UIView))
            from field in type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            where writers[field].Any() && !field.IsDefined(typeof(NotCopiedAttribute)) && !typeof(Delegate).IsAssignableFrom(field.FieldType)
            where !field.FieldType.IsSubclassOf(typeof(Component)) && field.FieldType != typeof(Node) // in a copy, these refer to the copy's own parts
            where writers[field].All(method => method.Module.Assembly == rules && !IsSetting(method.Name))
            select $"{type.Name}.{field.Name}";
        Assert.Equal(settings.Order(), state.Order());
    }

    /// <summary>Whether a method configures a component: a setter, or the lambda that is passed when the component is added.</summary>
    static bool IsSetting(string method) => method.StartsWith("set", StringComparison.OrdinalIgnoreCase) || method.StartsWith('<');
}
