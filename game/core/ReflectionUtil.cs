using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic;

/// <summary>Reads a row's column whose name is put together while the game runs.</summary>
public static class ReflectionUtil
{
    static readonly ConcurrentDictionary<(Type, string), PropertyInfo?> properties = new();

    /// <summary>Null, or 0, where the type has no such property.</summary>
    public static R? GetValueByProperty<T, R>(string propertyName, T instance) =>
        properties.GetOrAdd((typeof(T), propertyName), static key => key.Item1.GetProperty(key.Item2)) is { } property ? (R?)property.GetValue(instance) : default;
}
