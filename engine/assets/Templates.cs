using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a static method that builds a node, and registers the node as the template of this path.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

/// <summary>Templates by path: nodes that are built once and then copied. Paths ignore case.</summary>
[OutlivesHost]
public static class Templates
{
    static readonly Dictionary<string, Func<Node>> builders = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, Node> built = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, List<string>> faults = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registeredPaths = new("template");

    [ThreadStatic]
    static int buildDepth;

    /// <summary>The errors found so far in the template that is being built.</summary>
    [ThreadStatic]
    static List<string>? currentFaults;

    /// <summary>Whether a template is being built. No callback runs on nodes that are created meanwhile.</summary>
    public static bool IsBuilding => buildDepth > 0;

    public static IEnumerable<string> Paths => builders.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void Add(string path, Func<Node> build, MemberInfo? owner = null)
    {
        registeredPaths.Add(path, owner ?? build.Method);
        builders[path] = build;
    }

    /// <summary>Paths of the templates that have been built so far.</summary>
    internal static IEnumerable<string> BuiltPaths => built.Keys;

    /// <summary>Registers every method of the assembly that has a <see cref="TemplateAttribute"/>.</summary>
    public static void AddAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<TemplateAttribute>(assembly))
            Add(mark.Path, method.CreateDelegate<Func<Node>>());
    }

    public static bool Exists(string path) => builders.ContainsKey(path);

    /// <summary>The template of this path, to be copied and never changed; null where none is registered.</summary>
    public static Node? Find(string path)
    {
        if (built.TryGetValue(path, out var node))
            return node;
        if (!builders.TryGetValue(path, out var build))
        {
            ReportMissing("template", path);
            return null;
        }
        var outer = currentFaults;
        currentFaults = faults[path] = [];
        try
        {
            node = Build(build);
        }
        finally
        {
            currentFaults = outer;
        }
        if (node.Name == "Node")
            node.Name = path[(path.LastIndexOf('/') + 1)..];
        UIView.FillAllFields(node, faults[path]); // before it is copied, since copies take over the filled fields
        foreach (string fault in faults[path])
            ExceptionGuard.Report(path, new InvalidOperationException(fault));
        return built[path] = node;
    }

    /// <summary>Reports a missing asset as an error of the template that is being built, if there is one. A misspelt name would otherwise go unnoticed.</summary>
    internal static void ReportMissing(string kind, string name) => currentFaults?.Add($"there is no {kind} {name}");

    /// <summary>A template's errors: fields of its views that have no widget, and assets that don't exist.</summary>
    public static IReadOnlyList<string> ErrorsOf(string path) => Find(path) == null ? [] : faults[path];

    /// <summary>Builds a node as part of a template: no callback runs on it, only on its copies.</summary>
    public static Node Build(Func<Node> build)
    {
        buildDepth++;
        try
        {
            return build();
        }
        finally
        {
            buildDepth--;
        }
    }
}
