namespace Vornic.Engine;

/// <summary>A model's description and the meshes made of it.</summary>
sealed class Sculpture(string name, Func<Sculpt> make)
{
    readonly Lock gate = new();
    readonly Task<Mesh>?[] meshes = new Task<Mesh>?[2];
    Sculpt? sculpt;
    int wanted;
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
            Guard.Note($"The sculpture '{name}'", e);
            return new();
        }
    }

    readonly Batch?[] onCard = new Batch?[2];

    /// <summary>Ready to be drawn; null while the mesh is being made.</summary>
    public Batch? OnCard(bool fine)
    {
        ref var batch = ref onCard[fine ? 1 : 0];
        wanted = Scenes.Changes;
        if (batch != null)
            return batch;
        var mesh = Mesh(fine);
        Patience.Await(mesh);
        if (!mesh.IsCompletedSuccessfully || mesh.Result.Indices.Length == 0)
            return null;
        LetGo(fine);
        return batch = new(mesh.Result, Rig != null);
    }

    /// <summary>Done when it can be drawn.</summary>
    public Task Prepare(bool fine)
    {
        wanted = Scenes.Changes;
        return onCard[fine ? 1 : 0] != null ? Task.CompletedTask : Mesh(fine);
    }

    /// <summary>What the last few scenes have done without takes no room.</summary>
    public void LeaveIfUnused()
    {
        if (Scenes.Changes - wanted < Scenes.LongAgo)
            return;
        foreach (var batch in onCard)
            batch?.Unload();
        Forget();
        LetGo(fine: false);
        LetGo(fine: true);
        lock (gate)
            sculpt = null;
    }

    /// <summary>The window is gone, and all that was on the card.</summary>
    public void Forget() => Array.Clear(onCard);

    public (Vector3 Center, float Radius) Bounds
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
    public async Task<Mesh> Borrow(bool fine)
    {
        bool isAwaited = meshes[fine ? 1 : 0] != null;
        var mesh = await Mesh(fine);
        if (!isAwaited)
            LetGo(fine);
        return mesh;
    }

    /// <summary>Sees to it that the cache has the mesh, and takes its time.</summary>
    public Task MakeAhead(bool fine) =>
        Background.Run(() => meshes[fine ? 1 : 0] != null || File.Exists(Path.Combine(Files.CacheFolder, FileOf(fine))) ? null : Make(fine, atLeisure: true));

    // Begins to read it from the cache, or to make it, unless that has been done.
    Task<Mesh> Mesh(bool fine)
    {
        lock (meshes)
            return meshes[fine ? 1 : 0] ??= Background.Run(() => Read(fine) ?? Make(fine, atLeisure: false));
    }

    void LetGo(bool fine)
    {
        lock (meshes)
            meshes[fine ? 1 : 0] = null;
    }

    float Cell(bool fine) => fine ? Sculpt.FineCell : Sculpt.Cell;

    string FileOf(bool fine) => "models/" + Sculpt.Key(Cell(fine));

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
