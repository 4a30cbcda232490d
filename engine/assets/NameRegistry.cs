using System.Reflection;

namespace Vornic.Engine;

/// <summary>Names that assets of one kind have taken, with the methods that registered them. A name that is taken twice is an error, since the second asset would silently replace the first.</summary>
sealed class NameRegistry(string kind)
{
    readonly Dictionary<string, MemberInfo> owners = new(StringComparer.OrdinalIgnoreCase);

    public void Add(string name, MemberInfo owner)
    {
        lock (owners)
            if (!owners.TryAdd(name, owner))
                throw new InvalidDataException($"The {kind} '{name}' is registered twice: by {Describe(owners[name])} and by {Describe(owner)}.");
    }

    // The compiler puts a lambda into a class of its own, with a name like "<Register>b__0".
    static string Describe(MemberInfo member)
    {
        var type = member.DeclaringType!;
        while (type.Name.StartsWith('<'))
            type = type.DeclaringType!;
        return $"{type.Name}.{member.Name.TrimStart('<').Split('>')[0]}";
    }
}
