using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vornic.Tests;

public class StaticFieldTests
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>A static field keeps its value for the next run in the same process, so it must be reset.</summary>
    [Fact]
    public void EachStaticFieldIsResetWhenTheHostEndsOrMarkedAsLastingLonger()
    {
        var fields = new[] { typeof(Host).Assembly, typeof(General).Assembly }
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type != typeof(Host) && !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .Where(type => !type.IsDefined(typeof(OutlivesHostAttribute)))
            .SelectMany(type => type.GetFields(Statics))
            .Where(field => MayChange(field) && !field.IsDefined(typeof(OutlivesHostAttribute)))
            .ToList();
        foreach (var field in fields)
            RuntimeHelpers.RunClassConstructor(field.DeclaringType!.TypeHandle);
        var resets = ((Delegate)typeof(Host).GetField(nameof(Host.Ended), Statics)!.GetValue(null)!).GetInvocationList();

        Assert.Empty(fields.Where(field => !resets.Any(reset => Resets(reset, field))).Select(field => $"{field.DeclaringType!.Name}.{field.Name}"));
    }

    static bool MayChange(FieldInfo field) => !field.IsLiteral && (!field.IsInitOnly || IsCollection(field.FieldType));

    static bool IsCollection(Type type) =>
        type is { IsArray: false, IsInterface: false }
        && type.GetInterfaces().Any(i => i == typeof(ICollection) || i.IsGenericType && i.GetGenericTypeDefinition() == typeof(ICollection<>));

    // The reset is a method or lambda of the field's own class (the compiler puts lambdas into a nested class), or the collection's Clear.
    static bool Resets(Delegate reset, FieldInfo field) =>
        reset.Method.DeclaringType == field.DeclaringType
        || reset.Method.DeclaringType!.DeclaringType == field.DeclaringType
        || reset.Target != null && reset.Target == field.GetValue(null);
}
