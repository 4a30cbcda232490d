namespace Vornic.Engine;

/// <summary>A model's description and the meshes made of it.</summary>
sealed class ModelAsset(string name, Func<Sculpt> make)
{
    readonly Lock gate = new();
    readonly Task<Mesh>?[] meshes = new Task<Mesh>?[2];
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

    // One broken description leaves one thing out of the picture, not the picture.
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

    /// <summary>Ready to be drawn; null while the mesh is being made.</summary>
    public MeshBatch? GetBatch(bool fine)
    {
        ref var batch = ref batches[fine ? 1 : 0];
        lastUsedScene = Scenes.ChangeCount;
        if (batch != null)
            return batch;
        var mesh = Mesh(fine);
        LoadBudget.Await(mesh);
        if (!mesh.IsCompletedSuccessfully || mesh.Result.Indices.Length == 0)
            return null;
        ForgetMesh(fine);
        return batch = new(mesh.Result, Rig != null);
    }

    /// <summary>Done when it can be drawn.</summary>
    public Task Prepare(bool fine)
    {
        lastUsedScene = Scenes.ChangeCount;
        return batches[fine ? 1 : 0] != null ? Task.CompletedTask : Mesh(fine);
    }

    /// <summary>What the last few scenes have done without takes no room.</summary>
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

    /// <summary>The window is gone, and all that was on the card.</summary>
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

    /// <summary>The mesh, for one who makes something else of it: nothing is kept here.</summary>
    public async Task<Mesh> LoadUncached(bool fine)
    {
        bool isAwaited = meshes[fine ? 1 : 0] != null;
        var mesh = await Mesh(fine);
        if (!isAwaited)
            ForgetMesh(fine);
        return mesh;
    }

    /// <summary>Sees to it that the cache has the mesh, and takes its time.</summary>
    public Task FillCache(bool fine) =>
        WorkerPool.Run(() => meshes[fine ? 1 : 0] != null || File.Exists(Path.Combine(Files.CacheFolder, FileOf(fine))) ? null : Make(fine, atLeisure: true));

    // Begins to read it from the cache, or to make it, unless that has been done.
    Task<Mesh> Mesh(bool fine)
    {
        lock (meshes)
            return meshes[fine ? 1 : 0] ??= WorkerPool.Run(() => Read(fine) ?? Make(fine, atLeisure: false));
    }

    void ForgetMesh(bool fine)
    {
        lock (meshes)
            meshes[fine ? 1 : 0] = null;
    }

    float Cell(bool fine) => fine ? Sculpt.FineCell : Sculpt.Cell;

    string FileOf(bool fine) => "models/" + Sculpt.CacheKey(Cell(fine));

    Mesh? Read(bool fine)
    {
        using var bytes = Files.ReadCache<byte>(FileOf(fine));
        return bytes == null ? null : Engine.Mesh.Read(bytes.All);
    }

    Mesh Make(bool fine, bool atLeisure)
    {
        var made = Engine.Mesh.From(Sculpt, Cell(fine), atLeisure);
        Files.WriteCache(FileOf(fine), made.Bytes());
        return made;
    }
}
