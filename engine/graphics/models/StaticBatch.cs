namespace Vornic.Engine;

/// <summary>Static batching: many models with their positions, merged into a few meshes. A <see cref="StaticBatchRenderer"/> shows it.</summary>
public sealed class StaticBatch
{
    static readonly List<StaticBatch> uploaded = [];

    readonly List<(string Shape, Matrix4x4 Place)> models = [];
    readonly List<MeshBatch> batches = [];
    Task<List<Mesh>>? merging;
    (Vector3, float)? boundingSphere;

    public void Add(string shape, Matrix4x4 place) => models.Add((shape, place));

    internal (Vector3, float) BoundingSphere
    {
        get
        {
            if (boundingSphere == null)
            {
                Vector3 low = new(1e9f),
                    high = new(-1e9f);
                foreach (var (shape, place) in models)
                {
                    var (middle, radius) = Models.BoundingSphere(shape);
                    middle = Vector3.Transform(middle, place);
                    (low, high) = (Vector3.Min(low, middle - new Vector3(radius)), Vector3.Max(high, middle + new Vector3(radius)));
                }
                boundingSphere = models.Count == 0 ? default : ((low + high) / 2, (high - low).Length() / 2);
            }
            return boundingSphere.Value;
        }
    }

    /// <summary>Completes when the batch can be drawn.</summary>
    internal Task Prepare() => merging ??= WorkerPool.Run(Merge);

    async Task<List<Mesh>> Merge()
    {
        var coming = models.Select(thing => thing.Shape).Distinct().ToDictionary(shape => shape, shape => Models.Find(shape)?.LoadUncached(fine: false));
        List<Mesh> made = [];
        List<(Mesh Mesh, Matrix4x4 Place)> parts = [];
        int points = 0;
        foreach (var (shape, place) in models)
        {
            var mesh = coming[shape] is { } one ? await one : new();
            if (points + mesh.Vertices.Length > ushort.MaxValue)
                End();
            parts.Add((mesh, place));
            points += mesh.Vertices.Length;
        }
        End();
        return made;

        void End()
        {
            if (points > 0)
                made.Add(Merged(parts, points));
            parts.Clear();
            points = 0;
        }
    }

    static Mesh Merged(List<(Mesh Mesh, Matrix4x4 Place)> parts, int points)
    {
        var all = new Mesh { Vertices = new Vertex[points], Indices = new ushort[parts.Sum(part => part.Mesh.Indices.Length)] };
        var (vertices, indices) = (0, 0);
        foreach (var (mesh, place) in parts)
        {
            foreach (ushort index in mesh.Indices)
                all.Indices[indices++] = (ushort)(vertices + index);
            foreach (var vertex in mesh.Vertices)
                all.Vertices[vertices++] = vertex with
                {
                    Position = Vector3.Transform(vertex.Position, place),
                    Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, place)),
                };
        }
        return all;
    }

    /// <summary>Empty while the meshes are being made.</summary>
    internal List<MeshBatch> Batches()
    {
        if (batches.Count > 0 || models.Count == 0)
            return batches;
        LoadBudget.Await(Prepare());
        if (!merging!.IsCompletedSuccessfully)
            return batches;
        foreach (var mesh in merging.Result)
            batches.Add(new(mesh, bends: false, Quality.HasGpu ? null : new(mesh)));
        merging = Task.FromResult<List<Mesh>>([]); // the GPU has them now
        uploaded.Add(this);
        return batches;
    }

    /// <summary>Frees the memory and GPU resources of a map that has been left.</summary>
    internal void Unload()
    {
        foreach (var batch in batches)
            batch.Unload();
        Forget();
        uploaded.Remove(this);
    }

    void Forget()
    {
        batches.Clear();
        merging = null;
    }

    internal static void ForgetAll()
    {
        foreach (var one in uploaded)
            one.Forget();
        uploaded.Clear();
    }
}
