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
                return sculpt ??= Made();
        }
    }
    public Rig? Rig => Sculpt.Rig;

    // If the description throws, only this model is missing from the picture.
    Sculpt Made()
    {
        try
        {
            return make();
        }
        catch (Exception e)
        {
            Guard.Report($"The sculpture '{name}'", e);
            return new();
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
        var mesh = Mesh(fine, isDrawn: true);
        if (!MissingAssets.IsReady(mesh, name) || !mesh.IsCompletedSuccessfully || mesh.Result.Indices.Length == 0)
            return null;
        ForgetMesh(fine);
        return batch = new(mesh.Result, Rig != null);
    }

    /// <summary>Completes when the model can be drawn.</summary>
    public Task Prepare(bool fine)
    {
        lastUsedScene = Scenes.ChangeCount;
        return batches[fine ? 1 : 0] != null ? Task.CompletedTask : Mesh(fine, isDrawn: true);
    }

    /// <summary>Frees a model that the last few scenes didn't use.</summary>
    public void UnloadIfUnused()
    {
        if (Scenes.ChangeCount - lastUsedScene < Scenes.UnusedScenes)
            return;
        foreach (var batch in batches)
            batch?.Unload();
        ForgetBatches();
        ForgetMesh(fine: false);
        ForgetMesh(fine: true);
        lock (gate)
            sculpt = null;
    }

    /// <summary>Called when the window has closed, and the GPU resources are gone with it.</summary>
    public void ForgetBatches() => Array.Clear(batches);

    public (Vector3 Center, float Radius) BoundingSphere
    {
        get
        {
            if (bounds == null)
            {
                var (low, high) = Sculpt.Box();
                bounds = ((low + high) / 2, (high - low).Length() / 2 * (Rig == null ? 1 : 1.1f));
            }
            return bounds.Value;
        }
    }

    /// <summary>The mesh for another purpose than drawing the model. It isn't kept in memory for that. Called by the worker threads, which wait for it.</summary>
    public Mesh Load(bool fine)
    {
        var mesh = Mesh(fine, isDrawn: false).GetAwaiter().GetResult();
        lock (meshes)
            if (!isDrawn[fine ? 1 : 0])
                meshes[fine ? 1 : 0] = null;
        return mesh;
    }

    /// <summary>Makes the mesh if it isn't in the cache.</summary>
    public Task FillCache() =>
        WorkerPool.RunForCache(() =>
            meshes[0] != null || Files.IsInCache(FileOf(fine: false)) || !Files.HasRoomForCache ? null : Make(fine: false, singleThreaded: true)
        );

    // Starts to load the mesh from the cache, or to make it, unless that has been done.
    Task<Mesh> Mesh(bool fine, bool isDrawn)
    {
        lock (meshes)
        {
            this.isDrawn[fine ? 1 : 0] |= isDrawn;
            return meshes[fine ? 1 : 0] ??= WorkerPool.Run(() => Read(fine) ?? Make(fine, singleThreaded: false));
        }
    }

    void ForgetMesh(bool fine)
    {
        lock (meshes)
            (meshes[fine ? 1 : 0], isDrawn[fine ? 1 : 0]) = (null, false);
    }

    float Cell(bool fine) => fine ? Sculpt.FineCell : Sculpt.Cell;

    string FileOf(bool fine) => "models/" + Sculpt.CacheKey(Cell(fine));

    Mesh? Read(bool fine)
    {
        using var bytes = Files.ReadCache<byte>(FileOf(fine));
        return bytes == null ? null : Engine.Mesh.Read(bytes.All);
    }

    Mesh Make(bool fine, bool singleThreaded)
    {
        var made = Engine.Mesh.From(Sculpt, Cell(fine), singleThreaded);
        Files.WriteCache(FileOf(fine), made.Bytes());
        return made;
    }
}
