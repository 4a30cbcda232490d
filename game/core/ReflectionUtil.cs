using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic;

/// <summary>Reads a property by name, for columns whose names are composed at run time.</summary>
public static class ReflectionUtil
{
    [OutlivesHost]
    static readonly ConcurrentDictionary<(Type, string), PropertyInfo?> properties = new();

    /// <summary>Reads a property by its name. Null or 0 if the type has no such property.</summary>
    public static R? GetValueByProperty<T, R>(string propertyName, T instance) =>
        properties.GetOrAdd((typeof(T), propertyName), static key => key.Item1.GetProperty(key.Item2)) is { } property
            ? (R?)property.GetValue(instance)
            : default;

    /// <summary>A deep copy. Fields whose type has no constructor without parameters aren't copied.</summary>
    public static T DeepCopyByReflection<T>(T obj) => (T)Copy(obj)!;

    static object? Copy(object? from)
    {
        if (from == null || from is string || from.GetType().IsValueType)
            return from;
        object to = Activator.CreateInstance(from.GetType(), nonPublic: true)!;
        foreach (var field in from.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance))
        {
            try
            {
                field.SetValue(to, Copy(field.GetValue(from)));
            }
            catch (MissingMethodException) { }
        }
        return to;
    }
}
