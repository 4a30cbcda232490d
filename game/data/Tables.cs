/*
 * Creates a table object for each table type that TemplateHelper exposes, and keeps it by type
 * beside its file. The files are read in parallel, and their faults stay with them until Faults
 * gathers them.
 */
using System.Reflection;

namespace Vornic.Data;

/// <summary>All tables of a folder, and the faults in their files.</summary>
public sealed class Tables
{
    /// <summary>
    /// A new public property of TemplateHelper is enough to have its table loaded; the type's name
    /// is also the file's.
    /// </summary>
    public static readonly IReadOnlyList<Type> Kinds =
    [
        .. typeof(TemplateHelper).GetProperties().Select(property => property.PropertyType).Where(type => type.Namespace == typeof(Tables).Namespace),
    ];

    readonly TableFile[] files;
    readonly Dictionary<Type, object> tables;

    public IReadOnlyList<string> Faults => [.. files.SelectMany(file => file.Faults)];
    public IReadOnlyList<string> Missing => [.. files.Where(file => file.IsMissing).Select(file => file.Name)];

    public Tables(string folder)
    {
        files = new TableFile[Kinds.Count];
        var made = new object[files.Length];
        // Each pass writes only its own slots, so no lock is needed. The dictionary is filled
        // afterwards.
        Parallel.For(0, files.Length, i => made[i] = Make(Kinds[i], files[i] = TableFile.From(folder, Kinds[i].Name)));
        tables = Kinds.Zip(made).ToDictionary();
    }

    /// <summary>
    /// The other files and tables are shared with the source, not copied. The replaced file's old
    /// faults drop out.
    /// </summary>
    Tables(Tables like, Type kind, string text)
    {
        files = [.. like.files];
        var file = files[Array.FindIndex(files, file => file.Name == kind.Name + ".csv")] = new(kind.Name, text);
        tables = new(like.tables) { [kind] = Make(kind, file) };
    }

    /// <summary>A copy of the tables in which one is read from this text.</summary>
    public Tables With(Type kind, string text) => new(this, kind, text);

    /// <summary>
    /// The type needs a public constructor that takes a TableFile. Its exceptions arrive unwrapped.
    /// </summary>
    static object Make(Type kind, TableFile file) => Activator.CreateInstance(kind, BindingFlags.DoNotWrapExceptions, null, [file], null)!;

    public T Get<T>() => (T)tables[typeof(T)];

    public object Get(Type kind) => tables[kind];
}
