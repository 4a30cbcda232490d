using System.Reflection;

namespace Vornic.Data;

/// <summary>All tables of a folder, with what is wrong in their files.</summary>
public sealed class Tables
{
    public static readonly IReadOnlyList<Type> Kinds =
    [
        .. typeof(TemplateHelper).GetProperties().Select(property => property.PropertyType).Where(type => type.Namespace == typeof(Tables).Namespace),
    ];

    readonly Dictionary<Type, object> tables = [];

    public IReadOnlyList<string> Faults { get; }
    public IReadOnlyList<string> Missing { get; }

    public Tables(string folder)
    {
        TableFile[] files = [.. Kinds.Select(kind => new TableFile(folder, kind.Name))];
        var made = new object[files.Length];
        Parallel.For(0, files.Length, i => made[i] = Activator.CreateInstance(Kinds[i], BindingFlags.DoNotWrapExceptions, null, [files[i]], null)!);
        for (int i = 0; i < made.Length; i++)
            tables[Kinds[i]] = made[i];
        Faults = [.. files.SelectMany(file => file.Faults)];
        Missing = [.. files.Where(file => file.IsMissing).Select(file => file.Name)];
    }

    public T Get<T>() => (T)tables[typeof(T)];

    public object Get(Type kind) => tables[kind];
}
