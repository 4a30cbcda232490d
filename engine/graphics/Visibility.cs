/*
 * Update works in two stages that share a pass number. First it tests the enabled renderers'
 * bounding spheres against the cameras, and stamps the node of each one seen, and the nodes above
 * it, with that number. Then it compares the stamps of the watched nodes with the number, and
 * calls back where visibility has changed. Stamps of earlier passes simply no longer match, so
 * none are cleared.
 */
namespace Vornic.Engine;

/// <summary>Finds out once a frame what the cameras see: sets <see cref="Renderer.IsInView"/>, and calls OnVisible and OnHidden.</summary>
static class Visibility
{
    sealed class Watcher(Component who)
    {
        public readonly Component Component = who;
        public bool WasVisible;
    }

    static readonly List<Watcher> watchers = [];
    static long passNumber;

    /// <summary>From now on, calls the component's OnVisible when something on its node or below it comes into view, and OnHidden when nothing of it is in view any more.</summary>
    public static void Watch(Component component) => watchers.Add(new(component));

    static Visibility() =>
        Host.Ended += static () =>
        {
            watchers.Clear();
            passNumber = 0;
        };

    public static void Update()
    {
        passNumber++;
        var cameras = Camera.EnabledCameras;
        // Cameras after the first 16 are ignored here, which bounds the stack space.
        Span<Matrix4x4> fromWorld = stackalloc Matrix4x4[Math.Min(cameras.Count, 16)];
        Span<Vector2> halfViewSizes = stackalloc Vector2[fromWorld.Length];
        for (int i = 0; i < fromWorld.Length; i++)
            (fromWorld[i], halfViewSizes[i]) = (cameras[i].ViewMatrix, cameras[i].HalfViewSize);

        foreach (var renderer in Renderer.EnabledRenderers)
        {
            var node = renderer.Node;
            var (center, radius) = renderer.BoundingSphere;
            bool seen = false;
            if (radius > 0 && !renderer.IsGone)
            {
                var matrix = node.Matrix;
                center = Vector3.Transform(center, matrix);
                // A mirrored node has negative scale, and the largest axis keeps the sphere big
                // enough: scale (-2, 1, 1) turns radius 3 into 6.
                var scale = Vector3.Abs(node.WorldScale);
                radius *= MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
                for (int i = 0; i < fromWorld.Length && !seen; i++)
                    seen = (cameras[i].LayerMask >> node.Layer & 1) != 0 && cameras[i].SeesSphere(center, radius, fromWorld[i], halfViewSizes[i]);
            }
            renderer.IsInView = seen;
            // A stamped node implies stamped ancestors, so the climb can stop there.
            if (seen)
                for (var above = node; above != null && above.LastVisiblePass != passNumber; above = above.Parent)
                    above.LastVisiblePass = passNumber;
        }

        // Callbacks may add watchers; those wait for the next pass.
        int count = watchers.Count,
            kept = 0;
        for (int i = 0; i < count; i++)
        {
            var watcher = watchers[i];
            if (watcher.Component.IsRemoved)
                continue;
            watchers[kept++] = watcher;
            bool seen = watcher.Component.Node.LastVisiblePass == passNumber;
            // WasVisible stays unchanged when a callback is held back, so the change is tried
            // again next pass.
            if (seen == watcher.WasVisible || watcher.Component.IsGone || seen && !watcher.Component.ReceivesCallbacks)
                continue;
            watcher.WasVisible = seen;
            ExceptionGuard.Call(watcher.Component, seen ? static c => c.OnVisible() : static c => c.OnHidden());
        }
        // Moves watchers added meanwhile into the gap: with count 5, kept 3 and one added, index 5
        // goes to 3.
        for (int i = count; i < watchers.Count; i++)
            watchers[kept++] = watchers[i];
        watchers.RemoveRange(kept, watchers.Count - kept);
    }
}
