using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Vornic.Engine;

/// <summary>Copies a component's settings to another component of the same type: its public fields, and those public properties that an engine class declares.</summary>
[OutlivesHost]
static class ComponentCopier
{
    /// <param name="CopyPlainMembers">Copies all members that are strings or value types, in one call. The others may refer to copied nodes, so each is copied on its own.</param>
    sealed record CopiedMembers(Action<object, object> CopyPlainMembers, FieldInfo[] OtherFields, PropertyInfo[] OtherProperties);

    static readonly ConcurrentDictionary<Type, CopiedMembers> copiedMembersByType = new();
    static readonly ConcurrentDictionary<Type, bool> isCopiedWithComponentByType = new();

    public static void Copy(object from, object to, int copyOperationId)
    {
        var members = copiedMembersByType.GetOrAdd(from.GetType(), GetCopiedMembers);
        members.CopyPlainMembers(from, to);
        foreach (var field in members.OtherFields)
            if (field.GetValue(from) is var value && (!IsCreatedByComponent(value) || field.GetValue(to) == null))
                field.SetValue(to, CopyValue(value, copyOperationId));
        foreach (var property in members.OtherProperties)
            property.SetValue(to, CopyValue(property.GetValue(from), copyOperationId));
    }

    /// <summary>The nodes to which the component's fields refer, on their own or in a list.</summary>
    public static IEnumerable<Node> GetReferencedNodes(Component component) =>
        copiedMembersByType
            .GetOrAdd(component.GetType(), GetCopiedMembers)
            .OtherFields.Select(field => field.GetValue(component))
            .SelectMany(value => value is Array or IList ? ((IEnumerable)value).Cast<object?>() : [value])
            .Select(value => value as Node ?? (value as Component)?.Node)
            .OfType<Node>();

    static CopiedMembers GetCopiedMembers(Type type)
    {
        var fields = GetCopiedFields(type).ToLookup(field => IsPlain(field.FieldType));
        var properties = GetCopiedProperties(type).ToLookup(property => IsPlain(property.PropertyType));
        return new(GenerateCopier(type, fields[true], properties[true]), [.. fields[false]], [.. properties[false]]);

        static bool IsPlain(Type type) => type.IsValueType || type == typeof(string);
    }

    // Generates a method that does "to.X = from.X" for each member. Reflection would box every number, which makes work for the garbage collector.
    static Action<object, object> GenerateCopier(Type type, IEnumerable<FieldInfo> fields, IEnumerable<PropertyInfo> properties)
    {
        var method = new DynamicMethod($"Copy{type.Name}", null, [typeof(object), typeof(object)], type, skipVisibility: true);
        var code = method.GetILGenerator();
        foreach (var field in fields)
        {
            EmitLoadCopyAndOriginal();
            code.Emit(OpCodes.Ldfld, field);
            code.Emit(OpCodes.Stfld, field);
        }
        foreach (var property in properties)
        {
            EmitLoadCopyAndOriginal();
            code.Emit(OpCodes.Callvirt, property.GetMethod!);
            code.Emit(OpCodes.Callvirt, property.SetMethod!);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, object>>();

        void EmitLoadCopyAndOriginal()
        {
            code.Emit(OpCodes.Ldarg_1);
            code.Emit(OpCodes.Ldarg_0);
        }
    }

    static IEnumerable<FieldInfo> GetCopiedFields(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(f => !f.IsInitOnly && !typeof(Delegate).IsAssignableFrom(f.FieldType) && !f.IsDefined(typeof(NotCopiedAttribute)));

    // Only properties that an engine class declares are copied, because the game's components keep their settings in fields.
    static PropertyInfo[] GetCopiedProperties(Type type) =>
        [
            .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
                .Where(p =>
                    p.DeclaringType!.Assembly == typeof(ComponentCopier).Assembly
                    && p.GetMethod != null
                    && p.SetMethod is { IsPublic: true }
                    && p.GetIndexParameters().Length == 0
                    && !typeof(Delegate).IsAssignableFrom(p.PropertyType)
                    && !p.IsDefined(typeof(NotCopiedAttribute))
                ),
        ];

    // Whether the value is an object that a game component creates for itself, like a dictionary or a helper. A copy keeps its own; only if it has none, it shares the original's.
    static bool IsCreatedByComponent(object? value) =>
        value is not (null or Node or Component or Array)
        && !IsCopiedWithComponent(value)
        && (value is IEnumerable ? !IsList(value) : value.GetType().Assembly != typeof(ComponentCopier).Assembly);

    static bool IsCopiedWithComponent(object value) =>
        isCopiedWithComponentByType.GetOrAdd(value.GetType(), static type => type.IsDefined(typeof(CopiedWithComponentAttribute)));

    static bool IsList(object value) => value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>);

    static object? CopyValue(object? value, int copyOperationId)
    {
        switch (value)
        {
            case null or string or ValueType:
                return value;
            case Node or Component:
                return Node.FindCopy(value, copyOperationId);
            case Array array:
                var copy = (Array)array.Clone();
                if (!array.GetType().GetElementType()!.IsValueType)
                    for (int i = 0; i < copy.Length; i++)
                        copy.SetValue(CopyValue(copy.GetValue(i), copyOperationId), i);
                return copy;
            case IList list when IsList(value):
                var made = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list)
                    made.Add(CopyValue(item, copyOperationId));
                return made;
            default:
                if (!IsCopiedWithComponent(value))
                    return value;
                var clone = Activator.CreateInstance(value.GetType())!;
                Copy(value, clone, copyOperationId);
                return clone;
        }
    }
}
