using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime;

namespace Vornic.Engine;

/// <summary>Marks a static method that returns a <see cref="Sculpt"/>, and registers it as a model with this name. A method that takes a colour is called with <paramref name="colorArgument"/>.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ModelAttribute(string name, uint colorArgument = 0) : Attribute
{
    public string Name { get; } = name;
    public uint ColorArgument { get; } = colorArgument;
}

/// <summary>All models by name. Their meshes are made in the background and cached on disk.</summary>
public static class Models
{
    static readonly ConcurrentDictionary<string, ModelAsset> modelsByName = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registeredNames = new("model");
    static int preparationTaskCount,
        finishedPreparationTaskCount;

    public static IEnumerable<string> Names => modelsByName.Keys.Order(StringComparer.OrdinalIgnoreCase);

    public static void Register(string name, Func<Sculpt> make) => Register(name, make, make.Method);

    /// <summary>Registers a copy of another model with other colours.</summary>
    public static void RegisterRepainted(string name, string like, Func<uint, uint> paint) =>
        Register(name, () => modelsByName[like].Sculpt.CopyRepainted(paint), paint.Method);

    public static bool Exists(string name) => modelsByName.ContainsKey(name);

    /// <summary>A sphere around the model, in its local space.</summary>
    public static (Vector3 Middle, float Radius) BoundingSphere(string name) => Find(name)?.BoundingSphere ?? default;

    /// <summary>A box around the model, in its local space.</summary>
    public static (Vector3 Low, Vector3 High) BoundingBox(string name) => Find(name)?.Sculpt.BoundingBox() ?? default;

    /// <summary>The distance from a point in a model's local space to the model's surface; below 0 inside.</summary>
    public static float Distance(string name, Vector3 point) => Find(name)?.Sculpt.Distance(point) ?? float.MaxValue;

    static Models() => Host.Ended += ForgetGpuResources;

    static void ForgetGpuResources()
    {
        foreach (var asset in modelsByName.Values)
            asset.ForgetBatches();
    }

    /// <summary>Frees the memory of models and other assets that are no longer used. Called between two scenes.</summary>
    internal static void UnloadUnusedAssets()
    {
        if (Host.Headless)
            return;
        foreach (var asset in modelsByName.Values)
            asset.UnloadIfUnused();
        StaticBatch.UnloadUnused();
        if (!Host.Unattended)
            Brush.UnloadUnusedModelPictures();
        if (!Host.Unattended && Scenes.ChangeCount % Scenes.SceneChangesUntilUnload == 0)
            ClipSet.UnloadAll();
        NativeHeap.Trim();
        // Lets the next garbage collection that halts the game also compact the large objects, which never move otherwise. The one at a change of scene doesn't halt it.
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
    }

    internal static ModelAsset? Find(string name) => modelsByName.GetValueOrDefault(name);

    /// <summary>Registers every method of the assembly that has a <see cref="ModelAttribute"/>.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<ModelAttribute>(assembly))
            Register(
                mark.Name,
                method.GetParameters().Length == 0
                    ? method.CreateDelegate<Func<Sculpt>>()
                    : () => method.CreateDelegate<Func<uint, Sculpt>>()(mark.ColorArgument),
                method
            );
    }

    static void Register(string name, Func<Sculpt> make, MethodInfo owner)
    {
        registeredNames.Add(name, owner);
        modelsByName[name] = new(name, make);
    }

    /// <summary>
    /// Prepares the models, floors and sprites on these nodes and below them, hidden ones included, and on the templates to which their components refer.
    /// Completes when they can be drawn. Templates can be prepared too.
    /// </summary>
    public static Task Prepare(params IEnumerable<Node> nodes) => Prepare(nodes, isNeededNow: false);

    /// <param name="isNeededNow">Whether the nodes are needed now. Their models are then made before those that are only prepared for later.</param>
    /// <param name="isNeeded">Selects the renderers to prepare; without it all are.</param>
    public static async Task Prepare(IEnumerable<Node> nodes, bool isNeededNow, Func<Renderer, bool>? isNeeded = null)
    {
        if (Host.Headless)
            return;
        var tasks = Templates
            .WithReferenced(nodes)
            .SelectMany(node => node.GetAll<Renderer>(includeInactive: true))
            .Where(isNeeded ?? (_ => true))
            .SelectMany(renderer => GetPreparationTasks(renderer, isNeededNow))
            .Distinct()
            .ToArray();
        if (Host.Unattended)
        {
            Task.WaitAll(tasks);
            return;
        }
        if (isNeededNow)
            foreach (var task in tasks)
                WorkerPool.Prioritize(task);
        (preparationTaskCount, finishedPreparationTaskCount) = (tasks.Length, 0);
        foreach (var task in tasks)
        {
            await task.ConfigureAwait(false);
            finishedPreparationTaskCount++;
        }
    }

    /// <summary>
    /// Goes on drawing the models of one node, even if it is hidden or moved, until those of another are ready to take their place. Call it before
    /// anything else is put on either node.
    /// </summary>
    public static void ShowUntilReady(Node oldNode, Node newNode) => _ = new StandIn(oldNode, newNode);

    static IEnumerable<Task> GetPreparationTasks(Renderer renderer, bool isNeededNow) =>
        renderer switch
        {
            Model model => model.ModelNamesToPrepare.Append(model.ModelName).Select(Find).OfType<ModelAsset>().Select(asset => asset.Prepare(model.IsDetailed)),
            Floor floor => [FloorTextures.Prepare(floor)],
            StaticBatchRenderer { Batch: { } batch } => [batch.Prepare()],
            SpriteView { Sprite: { } sprite } => [sprite.Prepare(SpriteView.Scale, isNeededNow)],
            _ => [],
        };

    /// <summary>Makes the normal meshes of all models that aren't in the cache, then deletes the cache's unused files.</summary>
    public static async Task FillAndCleanUpCache()
    {
        if (Host.Unattended)
            return;
        foreach (var asset in modelsByName.Values)
            await asset.FillCache().ConfigureAwait(false);
        await WorkerPool.RunForCache(Files.DeleteUnusedCacheFiles).ConfigureAwait(false);
    }

    /// <summary>Compiles the shaders during the next frames. Otherwise that would delay the first frame of a scene.</summary>
    public static void WarmUpShaders()
    {
        if (!Host.Unattended)
            SceneRenderer.WarmUpShaders();
    }

    /// <summary>The progress of the last <see cref="Prepare"/>, 0 to 1.</summary>
    public static float PreparationProgress => preparationTaskCount == 0 ? 1 : (float)finishedPreparationTaskCount / preparationTaskCount;
}
