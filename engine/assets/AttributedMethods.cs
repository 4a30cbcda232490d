using System.Collections.Concurrent;
using System.Reflection;

namespace Vornic.Engine;

/// <summary>Finds the static methods in an assembly that have a given attribute.</summary>
[OutlivesHost]
public static class AttributedMethods
{
    static readonly ConcurrentDictionary<Assembly, (MethodInfo Method, object Mark)[]> methodsByAssembly = new();

    public static IEnumerable<(MethodInfo Method, T Mark)> Find<T>(Assembly assembly)
        where T : Attribute => methodsByAssembly.GetOrAdd(assembly, Search).Where(found => found.Mark is T).Select(found => (found.Method, (T)found.Mark));

    // All static methods that have attributes, once for each attribute.
    static (MethodInfo, object)[] Search(Assembly assembly) =>
        [
            .. from type in assembly.GetTypes()
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            from mark in method.GetCustomAttributes(inherit: false)
            select (method, mark),
        ];
}
