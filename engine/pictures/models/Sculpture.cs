namespace Vornic.Engine;

/// <summary>A model's description and the meshes made of it.</summary>
sealed class Sculpture(string name, Func<Sculpt> make)
{
    readonly Lock gate = new();
    readonly Task<Mesh>?[] meshes = new Task<Mesh>?[2];
    Sculpt? sculpt;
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
        if (batch != null)
            return batch;
        var mesh = Mesh(fine);
        Patience.Await(mesh);
        return mesh.IsCompletedSuccessfully && mesh.Result.Indices.Length > 0 ? batch = new(mesh.Result, Rig != null) : null;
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

    /// <summary>Begins to make the mesh, or to read it from the cache, unless that has been done.</summary>
    public Task<Mesh> Mesh(bool fine = false, bool atLeisure = false)
    {
        lock (gate)
            return meshes[fine ? 1 : 0] ??= Task.Run(() =>
            {
                Engine.Mesh.AtLeisure = atLeisure;
                try
                {
                    return Make(fine);
                }
                finally
                {
                    Engine.Mesh.AtLeisure = false;
                }
            });
    }

    Mesh Make(bool fine)
    {
        float cell = fine ? Sculpt.FineCell : Sculpt.Cell;
        string file = "models/" + Sculpt.Key(cell);
        if (Files.ReadCache(file) is { } bytes && Engine.Mesh.Read(bytes) is { } kept)
            return kept;
        var made = Engine.Mesh.From(Sculpt, cell);
        Files.WriteCache(file, made.Bytes());
        return made;
    }
}
