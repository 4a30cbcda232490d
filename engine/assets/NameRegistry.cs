using System.Reflection;

namespace Vornic.Engine;

/// <summary>The names of all registered assets of one kind, with the methods or properties that they come from. Registering a name twice is an error, because the second asset would silently replace the first.</summary>
sealed class NameRegistry(string kind)
{
    readonly Dictionary<string, MemberInfo> ownersByName = new(StringComparer.OrdinalIgnoreCase);

    public void Add(string name, MemberInfo owner)
    {
        lock (ownersByName)
            if (!ownersByName.TryAdd(name, owner))
                throw new InvalidDataException($"The {kind} '{name}' is registered twice: by {Describe(ownersByName[name])} and by {Describe(owner)}.");
    }

    // Returns a member's name with its type. For a lambda that is the method that contains it: the compiler calls the lambda "<Register>b__0" and puts it into a class of its own.
    static string Describe(MemberInfo member)
    {
        var type = member.DeclaringType!;
        while (type.Name.StartsWith('<'))
            type = type.DeclaringType!;
        return $"{type.Name}.{member.Name.TrimStart('<').Split('>')[0]}";
    }
}
