using System.Reflection;

namespace Vornic.Engine;

/// <summary>Who has registered which name of one kind of asset. A second taker would replace the first unnoticed, so it is refused.</summary>
sealed class NameRegistry(string kind)
{
    readonly Dictionary<string, MemberInfo> owners = new(StringComparer.OrdinalIgnoreCase);

    public void Add(string name, MemberInfo owner)
    {
        lock (owners)
            if (!owners.TryAdd(name, owner))
                throw new InvalidDataException($"The {kind} '{name}' is registered twice: by {Named(owners[name])} and by {Named(owner)}.");
    }

    // A lambda lives in a class that the compiler has made, under a name like "<Register>b__0".
    static string Named(MemberInfo member)
    {
        var type = member.DeclaringType!;
        while (type.Name.StartsWith('<'))
            type = type.DeclaringType!;
        return $"{type.Name}.{member.Name.TrimStart('<').Split('>')[0]}";
    }
}
