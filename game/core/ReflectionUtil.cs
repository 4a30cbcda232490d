using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic;

/// <summary>Reads a row's column whose name is put together while the game runs.</summary>
public static class ReflectionUtil
{
    static readonly ConcurrentDictionary<(Type, string), PropertyInfo?> properties = new();

    /// <summary>Null, or 0, where the type has no such property.</summary>
    public static R? GetValueByProperty<T, R>(string propertyName, T instance) =>
        properties.GetOrAdd((typeof(T), propertyName), static key => key.Item1.GetProperty(key.Item2)) is { } property
            ? (R?)property.GetValue(instance)
            : default;

    /// <summary>A copy down to the last field. Its type, and those of its fields, need a constructor without parameters; what has none stays as a new object has it.</summary>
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
