using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a static method that builds the template with this path.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

/// <summary>Finds templates by path, ignoring case. A template is a node that is built once and then copied.</summary>
[OutlivesHost]
public static class Templates
{
    static readonly Dictionary<string, Func<Node>> builders = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, Node> builtTemplates = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, List<string>> errorsByPath = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registeredPaths = new("template");

    [ThreadStatic]
    static int buildDepth;

    /// <summary>The errors found so far in the template that the current thread is building.</summary>
    [ThreadStatic]
    static List<string>? currentErrors;

    /// <summary>Whether the current thread is building a template. The nodes that it creates meanwhile belong to the template and get no callbacks.</summary>
    public static bool IsBuilding => buildDepth > 0;

    public static IEnumerable<string> Paths => builders.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void Register(string path, Func<Node> build, MemberInfo? owner = null)
    {
        registeredPaths.Add(path, owner ?? build.Method);
        builders[path] = build;
    }

    /// <summary>The paths of all templates that have been built so far.</summary>
    internal static IEnumerable<string> BuiltPaths => builtTemplates.Keys;

    /// <summary>Registers every method of the assembly that has a <see cref="TemplateAttribute"/>.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<TemplateAttribute>(assembly))
            Register(mark.Path, method.CreateDelegate<Func<Node>>());
    }

    public static bool Exists(string path) => builders.ContainsKey(path);

    /// <summary>The template with this path, or null if none is registered. It is built on the first request, and must only be copied, never changed.</summary>
    public static Node? Find(string path)
    {
        if (builtTemplates.TryGetValue(path, out var node))
            return node;
        if (!builders.TryGetValue(path, out var build))
        {
            NoteMissingAsset("template", path);
            return null;
        }
        var outer = currentErrors;
        currentErrors = errorsByPath[path] = [];
        try
        {
            node = Build(build);
        }
        finally
        {
            currentErrors = outer;
        }
        if (node.Name == "Node")
            node.Name = path[(path.LastIndexOf('/') + 1)..];
        UIView.FillAllFields(node, errorsByPath[path]); // before the first copy, because copies take over the filled fields
        foreach (string fault in errorsByPath[path])
            ExceptionGuard.Report(path, new InvalidOperationException(fault));
        return builtTemplates[path] = node;
    }

    /// <summary>These nodes, and the other templates to which the fields of their components refer, directly or through each other: all that the nodes can bring into the scene by themselves.</summary>
    public static IEnumerable<Node> WithReferenced(IEnumerable<Node> nodes)
    {
        HashSet<Node> known = [];
        var open = new Queue<Node>(nodes);
        while (open.TryDequeue(out var node))
        {
            if (!known.Add(node))
                continue;
            yield return node;
            foreach (var component in node.GetAll<Component>(includeInactive: true))
            foreach (var other in ComponentCopier.GetReferencedNodes(component))
                if (other.IsTemplate && other.Root != node.Root)
                    open.Enqueue(other);
        }
    }

    /// <summary>Adds a missing asset to the errors of the template that is being built, because a misspelt name would otherwise go unnoticed. Does nothing at other times.</summary>
    internal static void NoteMissingAsset(string kind, string name) => currentErrors?.Add($"there is no {kind} {name}");

    /// <summary>The errors in a template: fields of its views for which there is no widget, and assets that don't exist.</summary>
    public static IReadOnlyList<string> ErrorsOf(string path) => Find(path) == null ? [] : errorsByPath[path];

    /// <summary>Runs a method that builds a node as a template. The node itself gets no callbacks, only its copies do.</summary>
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
