namespace Vornic.Engine;

/// <summary>A model's description, the meshes made from it, and their GPU resources.</summary>
sealed class ModelAsset(string name, Func<Sculpt> make)
{
    readonly Lock gate = new();
    readonly Task<Mesh>?[] meshes = new Task<Mesh>?[2];
    readonly bool[] isDrawn = new bool[2];
    Sculpt? sculpt;
    int lastUsedScene;
    (Vector3, float)? bounds;

    public string Name => name;
    public Sculpt Sculpt
    {
        get
        {
            lock (gate)
                return sculpt ??= Try(make) ?? new();
        }
    }
    public Rig? Rig => Sculpt.Rig;

    // A model that can't be made stays empty. An exception would also stop the other models that are made or awaited together with it.
    T? Try<T>(Func<T> make)
        where T : class
    {
        try
        {
            return make();
        }
        catch (Exception e)
        {
            ExceptionGuard.Report($"The model '{name}'", e);
            return null;
        }
    }

    readonly MeshBatch?[] batches = new MeshBatch?[2];

    /// <summary>The mesh on the GPU; null while it is being made.</summary>
    public MeshBatch? GetBatch(bool fine)
    {
        ref var batch = ref batches[fine ? 1 : 0];
        lastUsedScene = Scenes.ChangeCount;
        if (batch != null)
            return batch;
        var mesh = LoadMesh(fine, isDrawn: true);
        if (!PendingAssets.IsReady(mesh, name) || !mesh.IsCompletedSuccessfully || mesh.Result.Indices.Length == 0)
            return null;
        ForgetMesh(fine);
        return batch = new(mesh.Result, Rig != null);
    }

    /// <summary>Completes when the model can be drawn.</summary>
    public Task Prepare(bool fine)
    {
        lastUsedScene = Scenes.ChangeCount;
        return batches[fine ? 1 : 0] != null ? Task.CompletedTask : LoadMesh(fine, isDrawn: true);
    }

    /// <summary>Frees a model that the last few scenes didn't use.</summary>
    public void UnloadIfUnused()
    {
        if (Scenes.ChangeCount - lastUsedScene < Scenes.SceneChangesUntilUnload)
            return;
        foreach (var batch in batches)
            batch?.Unload();
        ForgetBatches();
        ForgetMesh(fine: false);
        ForgetMesh(fine: true);
        lock (gate)
            sculpt = null;
    }

    /// <summary>Forgets the GPU resources, which are gone once the window has closed.</summary>
    public void ForgetBatches() => Array.Clear(batches);

    public (Vector3 Center, float Radius) BoundingSphere
    {
        get
        {
            if (bounds == null)
            {
                var (low, high) = Sculpt.BoundingBox();
                bounds = ((low + high) / 2, (high - low).Length() / 2 * (Rig == null ? 1 : 1.1f));
            }
            return bounds.Value;
        }
    }

    /// <summary>Loads the model's mesh for another use than drawing, without keeping it in memory. Called by worker threads, which wait for the mesh.</summary>
    public Mesh Load(bool fine)
    {
        var mesh = LoadMesh(fine, isDrawn: false).GetAwaiter().GetResult();
        lock (meshes)
            if (!isDrawn[fine ? 1 : 0])
                meshes[fine ? 1 : 0] = null;
        return mesh;
    }

    /// <summary>Makes the model's mesh if it isn't in the cache.</summary>
    public Task FillCache() =>
        WorkerPool.RunForCache(() =>
            meshes[0] != null || Files.IsInCache(CacheFileOf(fine: false)) || !Files.CanWriteCache ? null : MakeMesh(fine: false, singleThreaded: true)
        );

    // Starts to load the mesh from the cache, or to make it, unless that has been done.
    Task<Mesh> LoadMesh(bool fine, bool isDrawn)
    {
        lock (meshes)
        {
            this.isDrawn[fine ? 1 : 0] |= isDrawn;
            return meshes[fine ? 1 : 0] ??= WorkerPool.Run(() => ReadCachedMesh(fine) ?? MakeMesh(fine, singleThreaded: false));
        }
    }

    void ForgetMesh(bool fine)
    {
        lock (meshes)
            (meshes[fine ? 1 : 0], isDrawn[fine ? 1 : 0]) = (null, false);
    }

    float CellSize(bool fine) => fine ? Sculpt.FineCell : Sculpt.Cell;

    string CacheFileOf(bool fine) => "models/" + Sculpt.CacheKey(CellSize(fine));

    Mesh? ReadCachedMesh(bool fine)
    {
        using var bytes = Files.ReadCache<byte>(CacheFileOf(fine));
        return bytes == null ? null : Mesh.Read(bytes.All);
    }

    Mesh MakeMesh(bool fine, bool singleThreaded)
    {
        if (Try(() => Mesh.From(Sculpt, CellSize(fine), singleThreaded)) is not { } made)
            return new();
        Files.WriteCache(CacheFileOf(fine), made.ToBytes());
        return made;
    }
}
