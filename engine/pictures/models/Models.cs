using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime;

namespace Vornic.Engine;

/// <summary>On a static method that returns a <see cref="Sculpt"/>: registers it as a model. A method with one argument gets the paint.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SculptureAttribute(string name, uint paint = 0) : Attribute
{
    public string Name { get; } = name;
    public uint Paint { get; } = paint;
}

/// <summary>All models by name. Meshes are made in the background and kept on disk.</summary>
public static class Models
{
    static readonly ConcurrentDictionary<string, Sculpture> all = new(StringComparer.OrdinalIgnoreCase);
    static readonly Claims claims = new("model");
    static int wanted,
        made;

    public static IEnumerable<string> Names => all.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void Add(string name, Func<Sculpt> make) => Add(name, make, make.Method);

    /// <summary>A melted model like another, with each of its colours changed.</summary>
    public static void AddRepainted(string name, string like, Func<uint, uint> paint) => Add(name, () => all[like].Sculpt.Repainted(paint), paint.Method);

    public static bool Exists(string name) => all.ContainsKey(name);

    /// <summary>The middle of a model and how far it reaches from there.</summary>
    public static (Vector3 Middle, float Radius) Ball(string name) => Find(name)?.Bounds ?? default;

    /// <summary>The corners of the box around a model.</summary>
    public static (Vector3 Low, Vector3 High) Box(string name) => Find(name)?.Sculpt.Box() ?? default;

    internal static void Forget()
    {
        foreach (var sculpture in all.Values)
            sculpture.Forget();
        Gathering.ForgetAll();
    }

    /// <summary>Between two scenes.</summary>
    internal static void MakeRoom()
    {
        if (Host.Simulated)
            return;
        foreach (var sculpture in all.Values)
            sculpture.LeaveIfUnused();
        if (!Host.Unattended && Scenes.Changes % Scenes.LongAgo == 0)
        {
            Brush.ForgetModels();
            ClipSet.Forget();
        }
        NativeHeap.Trim();
        // The next change of scene closes the gaps between large things too. Left to the collector, that would stall a fight.
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
    }

    internal static Sculpture? Find(string name) => all.GetValueOrDefault(name);

    /// <summary>Registers every method of the assembly that is marked as a sculpture.</summary>
    public static void AddAll(Assembly assembly)
    {
        foreach (var (method, mark) in Marked.Methods<SculptureAttribute>(assembly))
            Add(
                mark.Name,
                method.GetParameters().Length == 0 ? method.CreateDelegate<Func<Sculpt>>() : () => method.CreateDelegate<Func<uint, Sculpt>>()(mark.Paint),
                method
            );
    }

    static void Add(string name, Func<Sculpt> make, MethodInfo owner)
    {
        claims.Add(name, owner);
        all[name] = new(name, make);
    }

    /// <summary>Done when everything at and below these nodes can be drawn, hidden things too; they may be templates.</summary>
    public static Task Prepare(params IEnumerable<Node> nodes) => Await(nodes.SelectMany(Making));

    static IEnumerable<Task> Making(Node node) =>
        node.GetAll<Model>(hidden: true)
            .Where(m => m.Sculpture != null)
            .Select(m => m.Sculpture!.Prepare(m.IsNear))
            .Concat(node.GetAll<Floor>(hidden: true).Select(Paintings.Prepare))
            .Concat(node.GetAll<StillLife>(hidden: true).Where(s => s.Things != null).Select(s => s.Things!.Prepare()));

    static async Task Await(IEnumerable<Task> making)
    {
        if (Host.Simulated)
            return;
        var tasks = making.Distinct().ToArray();
        if (Host.Unattended)
        {
            Task.WaitAll(tasks);
            return;
        }
        (wanted, made) = (tasks.Length, 0);
        foreach (var task in tasks)
        {
            await task.ConfigureAwait(false);
            made++;
        }
    }

    /// <summary>Makes all meshes that the cache lacks, one after another, so that what is needed at once goes before.</summary>
    public static async Task MakeAhead()
    {
        if (Host.Unattended)
            return;
        foreach (var sculpture in all.Values)
            await sculpture.MakeAhead(fine: false).ConfigureAwait(false);
    }

    /// <summary>Has the next pictures do, unseen, what would hold up the first one of a scene.</summary>
    public static void Rehearse()
    {
        if (!Host.Unattended)
            SceneRenderer.Rehearse();
    }

    /// <summary>How much of what was last asked for is ready, 0 to 1.</summary>
    public static float Progress => wanted == 0 ? 1 : (float)made / wanted;
}
