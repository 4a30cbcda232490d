using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic.Engine;

/// <summary>On an engine component: a public property that is state, not a setting, and so is not copied with its node.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// <summary>A plain class whose objects belong to the component that holds them: copies of the component get copies of their own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CopiedWithNodeAttribute : Attribute;

public sealed partial class Node
{
    static int copyRun;
    Node? twin;
    int twinRun;

    /// <summary>A deep copy, shown or hidden as the original. References into the original point into the copy.</summary>
    public Node Copy(Node? parent = null)
    {
        int run = ++copyRun;
        var copy = Shape(run);
        Fill(run);
        ForgetTwins();
        copy.RefreshTemplateState();
        copy.IsKept = false;
        if (parent != null)
            copy.SetParent(parent, keepPlace: false);
        else
        {
            if (!copy.IsTemplate)
                World.AddRoot(copy);
            copy.RefreshActive();
        }
        return copy;
    }

    Node(string name, bool bare)
    {
        this.name = name;
        _ = bare;
        IsTemplate = true;
    }

    Node Shape(int run)
    {
        var copy = new Node(name, bare: true)
        {
            Tag = Tag,
            Layer = Layer,
            active = active,
            localPosition = localPosition,
            localRotation = localRotation,
            localScale = localScale,
        };
        (copy.components.Capacity, copy.children.Capacity) = (components.Count, children.Count);
        twin = copy;
        twinRun = run;
        foreach (var component in components)
        {
            if (component.Gone)
                continue;
            var made = (Component)Activator.CreateInstance(component.GetType())!;
            made.Attach(copy);
            copy.components.Add(made);
            copy.Take(made);
            component.Twin = made;
            component.TwinRun = run;
        }
        foreach (var child in children)
        {
            if (child.doomed)
                continue;
            var below = child.Shape(run);
            below.parent = copy;
            copy.children.Add(below);
        }
        return copy;
    }

    void Fill(int run)
    {
        foreach (var component in components)
            if (component.TwinRun == run)
                Settings.Copy(component, component.Twin!, run);
        foreach (var child in children)
            if (child.twinRun == run)
                child.Fill(run);
    }

    void ForgetTwins()
    {
        twin = null;
        foreach (var component in components)
            component.Twin = null;
        foreach (var child in children)
            child.ForgetTwins();
    }

    internal static object? Repoint(object? value, int run) =>
        value switch
        {
            Node n => n.twinRun == run ? n.twin : n,
            Component c => c.TwinRun == run ? c.Twin : c,
            _ => value,
        };

    // From the top down, so that components are born in that order.
    void RefreshTemplateState()
    {
        IsTemplate = Templates.Building;
        if (!IsTemplate)
            foreach (var component in components)
                World.Register(component);
        foreach (var child in children)
            child.RefreshTemplateState();
    }
}

static class Settings
{
    static readonly ConcurrentDictionary<Type, (FieldInfo Field, bool Plain)[]> fields = new();
    static readonly ConcurrentDictionary<Type, PropertyInfo[]> properties = new();

    public static void Copy(object from, object to, int run)
    {
        foreach (var (field, plain) in fields.GetOrAdd(from.GetType(), FieldsOf))
        {
            var value = field.GetValue(from);
            if (plain)
                field.SetValue(to, value);
            else if (!IsOwn(value) || field.GetValue(to) == null)
                field.SetValue(to, Value(value, run));
        }
        foreach (var property in properties.GetOrAdd(from.GetType(), PropertiesOf))
            property.SetValue(to, Value(property.GetValue(from), run));
    }

    static (FieldInfo, bool)[] FieldsOf(Type type) =>
        [
            .. type.GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Where(f => !f.IsInitOnly && !typeof(Delegate).IsAssignableFrom(f.FieldType) && !f.IsDefined(typeof(NotCopiedAttribute)))
                .Select(f => (f, f.FieldType.IsValueType || f.FieldType == typeof(string))),
        ];

    // Only the engine's own components keep settings in properties.
    static PropertyInfo[] PropertiesOf(Type type) =>
        [
            .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
                .Where(p =>
                    p.DeclaringType!.Assembly == typeof(Settings).Assembly
                    && p.GetMethod != null
                    && p.SetMethod is { IsPublic: true }
                    && p.GetIndexParameters().Length == 0
                    && !typeof(Delegate).IsAssignableFrom(p.PropertyType)
                    && !p.IsDefined(typeof(NotCopiedAttribute))
                ),
        ];

    // What a game component makes for itself, a map or a helper, is its state: two copies must not share it.
    static bool IsOwn(object? value) =>
        value is not (null or Node or Component or Array)
        && !value.GetType().IsDefined(typeof(CopiedWithNodeAttribute))
        && (value is IEnumerable ? !IsList(value) : value.GetType().Assembly != typeof(Settings).Assembly);

    static bool IsList(object value) => value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>);

    static object? Value(object? value, int run)
    {
        switch (value)
        {
            case null or string or ValueType:
                return value;
            case Node or Component:
                return Node.Repoint(value, run);
            case Array array:
                var copy = (Array)array.Clone();
                if (!array.GetType().GetElementType()!.IsValueType)
                    for (int i = 0; i < copy.Length; i++)
                        copy.SetValue(Value(copy.GetValue(i), run), i);
                return copy;
            case IList list when IsList(value):
                var made = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list)
                    made.Add(Value(item, run));
                return made;
            default:
                if (!value.GetType().IsDefined(typeof(CopiedWithNodeAttribute)))
                    return value;
                var twin = Activator.CreateInstance(value.GetType())!;
                Copy(value, twin, run);
                return twin;
        }
    }
}
