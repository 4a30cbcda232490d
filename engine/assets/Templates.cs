using System.Reflection;

namespace Vornic.Engine;

/// <summary>On a static method without arguments that builds a node: registers it under its path.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

/// <summary>Nodes that are built once under a path and then copied. Paths are found whatever their letter case.</summary>
public static class Templates
{
    static readonly Dictionary<string, Func<Node>> builders = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, Node> built = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, List<string>> faults = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registered = new("template");

    [ThreadStatic]
    static int building;

    /// <summary>The faults of the template that is being built.</summary>
    [ThreadStatic]
    static List<string>? currentFaults;

    /// <summary>What is made now belongs to a template: no callback runs on it.</summary>
    public static bool Building => building > 0;

    public static IEnumerable<string> Paths => builders.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void Add(string path, Func<Node> build, MemberInfo? owner = null)
    {
        registered.Add(path, owner ?? build.Method);
        builders[path] = build;
    }

    /// <summary>Those that something has asked for.</summary>
    internal static IEnumerable<string> Built => built.Keys;

    /// <summary>Registers every method of the assembly that is marked as a template.</summary>
    public static void AddAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<TemplateAttribute>(assembly))
            Add(mark.Path, method.CreateDelegate<Func<Node>>());
    }

    public static bool Exists(string path) => builders.ContainsKey(path);

    /// <summary>The template itself, not to be changed; null where there is none.</summary>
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
        View.FillAll(node, faults[path]); // the copies take the filled fields over
        foreach (string fault in faults[path])
            Guard.Report(path, new InvalidOperationException(fault));
        return built[path] = node;
    }

    /// <summary>A slip in a name would only be silence, or a thing that isn't seen: it is a fault of the template that is being built, if one is.</summary>
    internal static void ReportMissing(string what, string name) => currentFaults?.Add($"there is no {what} {name}");

    /// <summary>The widgets that the template's views lack, and what its builder asked for in vain.</summary>
    public static IReadOnlyList<string> FaultsOf(string path) => Find(path) == null ? [] : faults[path];

    /// <summary>Builds a node as a template is built: nothing on it runs until it is copied.</summary>
    public static Node Build(Func<Node> build)
    {
        building++;
        try
        {
            return build();
        }
        finally
        {
            building--;
        }
    }
}
