namespace Vornic.Engine;

/// <summary>A registered model: its description, the meshes made from it, and their GPU resources.</summary>
sealed class ModelAsset(string name, Func<Sculpt> make)
{
    readonly Lock sculptLock = new();

    // Each of these arrays holds something for the normal mesh (0) and for the detailed one (1).
    readonly Task<Mesh>?[] meshes = new Task<Mesh>?[2];
    readonly bool[] isMeshForDrawing = new bool[2];
    readonly MeshBatch?[] batches = new MeshBatch?[2];

    Sculpt? sculpt;
    int lastUsedSceneNumber;
    (Vector3, float)? boundingSphere;

    public string Name => name;
    public Sculpt Sculpt
    {
        get
        {
            lock (sculptLock)
                return sculpt ??= TryMake(make) ?? new();
        }
    }
    public Rig? Rig => Sculpt.Rig;

    // Makes a part of the model, or returns null when that fails. The model then stays empty. An exception would also stop the other models that are made together with it.
    T? TryMake<T>(Func<T> make)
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

    /// <summary>
    /// Returns the mesh on the GPU, and uploads it there as soon as it is ready. Null until then, and if the model is empty. In a fight the model's other
    /// mesh is shown until then if that is ready: what grows as it appears needs the two in turn.
    /// </summary>
    public MeshBatch? GetBatch(bool isDetailed)
    {
        ref var batch = ref batches[isDetailed ? 1 : 0];
        lastUsedSceneNumber = Scenes.ChangeCount;
        if (batch != null)
            return batch;
        var mesh = StartLoading(isDetailed, isForDrawing: true);
        if (!mesh.IsCompleted && PendingAssets.AllowsSubstitutes && IsLoaded(!isDetailed))
            return GetBatch(!isDetailed);
        if (!PendingAssets.IsReady(mesh, name) || !mesh.IsCompletedSuccessfully || mesh.Result.Indices.Length == 0)
            return null;
        ForgetMesh(isDetailed);
        return batch = new(mesh.Result, Rig != null);
    }

    bool IsLoaded(bool isDetailed) => batches[isDetailed ? 1 : 0] != null || meshes[isDetailed ? 1 : 0] is { IsCompletedSuccessfully: true };

    /// <summary>Whether the model can be drawn. If not, it gets priority, and the frame may wait for it.</summary>
    public bool IsReady(bool isDetailed) => batches[isDetailed ? 1 : 0] != null || PendingAssets.IsReady(StartLoading(isDetailed, isForDrawing: true), name);

    /// <summary>Starts to load the model's mesh, unless that has been done. Completes when the model can be drawn.</summary>
    public Task Prepare(bool isDetailed)
    {
        lastUsedSceneNumber = Scenes.ChangeCount;
        return batches[isDetailed ? 1 : 0] != null ? Task.CompletedTask : StartLoading(isDetailed, isForDrawing: true);
    }

    /// <summary>Frees the memory and GPU resources of the model if the last few scenes didn't use it.</summary>
    public void UnloadIfUnused()
    {
        if (Scenes.ChangeCount - lastUsedSceneNumber < Scenes.SceneChangesUntilUnload)
            return;
        foreach (var batch in batches)
            batch?.Unload();
        ForgetBatches();
        ForgetMesh(isDetailed: false);
        ForgetMesh(isDetailed: true);
        lock (sculptLock)
            sculpt = null;
    }

    /// <summary>Forgets the GPU resources, which are gone once the window has closed.</summary>
    public void ForgetBatches() => Array.Clear(batches);

    public (Vector3 Center, float Radius) BoundingSphere
    {
        get
        {
            if (boundingSphere == null)
            {
                var (low, high) = Sculpt.BoundingBox();
                boundingSphere = ((low + high) / 2, (high - low).Length() / 2 * (Rig == null ? 1 : 1.1f));
            }
            return boundingSphere.Value;
        }
    }

    /// <summary>Waits for the model's mesh and returns it, for another use than drawing it in the scene. Unless the scene needs it too, it isn't kept in memory. Called by worker threads.</summary>
    public Mesh LoadTemporarily(bool isDetailed)
    {
        var mesh = StartLoading(isDetailed, isForDrawing: false).GetAwaiter().GetResult();
        lock (meshes)
            if (!isMeshForDrawing[isDetailed ? 1 : 0])
                meshes[isDetailed ? 1 : 0] = null;
        return mesh;
    }

    /// <summary>Makes the model's normal mesh and writes it to the cache, unless it is already there.</summary>
    public Task FillCache() =>
        WorkerPool.RunForCache(() =>
            meshes[0] != null || Files.IsInCache(CacheFileOf(isDetailed: false)) || !Files.CanWriteCache
                ? null
                : MakeAndCacheMesh(isDetailed: false, singleThreaded: true)
        );

    // Starts to read the mesh from the cache, or to make it, unless that has been done. Returns the task with the mesh.
    Task<Mesh> StartLoading(bool isDetailed, bool isForDrawing)
    {
        lock (meshes)
        {
            isMeshForDrawing[isDetailed ? 1 : 0] |= isForDrawing;
            return meshes[isDetailed ? 1 : 0] ??= WorkerPool.Run(() => ReadCachedMesh(isDetailed) ?? MakeAndCacheMesh(isDetailed, singleThreaded: false));
        }
    }

    void ForgetMesh(bool isDetailed)
    {
        lock (meshes)
            (meshes[isDetailed ? 1 : 0], isMeshForDrawing[isDetailed ? 1 : 0]) = (null, false);
    }

    float CellSize(bool isDetailed) => isDetailed ? Sculpt.FineCellSize : Sculpt.CellSize;

    string CacheFileOf(bool isDetailed) => "models/" + Sculpt.CacheKey(CellSize(isDetailed));

    Mesh? ReadCachedMesh(bool isDetailed)
    {
        using var bytes = Files.ReadCache<byte>(CacheFileOf(isDetailed));
        return bytes == null ? null : Mesh.FromBytes(bytes.All);
    }

    Mesh MakeAndCacheMesh(bool isDetailed, bool singleThreaded)
    {
        if (TryMake(() => Mesh.From(Sculpt, CellSize(isDetailed), singleThreaded)) is not { } made)
            return new();
        Files.WriteCache(CacheFileOf(isDetailed), made.ToBytes());
        return made;
    }
}
