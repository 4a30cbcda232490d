namespace Vornic.Engine;

/// <summary>Static batching: many models that never move, merged into a few meshes. A <see cref="StaticBatchRenderer"/> shows them.</summary>
public sealed class StaticBatch
{
    static readonly List<StaticBatch> loadedBatches = [];

    readonly List<(string Name, Matrix4x4 Transform)> models = [];
    readonly List<MeshBatch> meshBatches = [];
    Task<List<Mesh>>? mergeTask;
    bool isForNextScene;
    (Vector3, float)? boundingSphere;

    public void Add(string model, Matrix4x4 transform) => models.Add((model, transform));

    internal IReadOnlyList<(string Name, Matrix4x4 Transform)> MergedModels => models;

    internal (Vector3, float) BoundingSphere
    {
        get
        {
            if (boundingSphere == null)
            {
                Vector3 low = new(1e9f),
                    high = new(-1e9f);
                foreach (var (name, transform) in models)
                {
                    var (middle, radius) = Models.BoundingSphere(name);
                    middle = Vector3.Transform(middle, transform);
                    (low, high) = (Vector3.Min(low, middle - new Vector3(radius)), Vector3.Max(high, middle + new Vector3(radius)));
                }
                boundingSphere = models.Count == 0 ? default : ((low + high) / 2, (high - low).Length() / 2);
            }
            return boundingSphere.Value;
        }
    }

    /// <summary>Starts to merge the models, unless that has been done, and keeps them for the next scene. Completes when they can be drawn.</summary>
    internal Task Prepare()
    {
        isForNextScene = true;
        return MergedMeshes;
    }

    // The task that merges the models. It starts on the first request. Once the meshes are on the GPU, its result is empty.
    Task<List<Mesh>> MergedMeshes
    {
        get
        {
            if (mergeTask == null)
            {
                mergeTask = WorkerPool.Run(Merge);
                loadedBatches.Add(this);
            }
            return mergeTask;
        }
    }

    List<Mesh> Merge()
    {
        var meshes = models
            .Select(model => model.Name)
            .Distinct()
            .ToDictionary(name => name, name => Models.Find(name)?.LoadTemporarily(isDetailed: false) ?? new());
        List<Mesh> merged = [];
        List<(Mesh Mesh, Matrix4x4 Transform)> parts = [];
        int vertexCount = 0;
        foreach (var (name, transform) in models)
        {
            var mesh = meshes[name];
            if (vertexCount + mesh.Vertices.Length > ushort.MaxValue)
                FinishMesh();
            parts.Add((mesh, transform));
            vertexCount += mesh.Vertices.Length;
        }
        FinishMesh();
        return merged;

        void FinishMesh()
        {
            if (vertexCount > 0)
                merged.Add(MergeMeshes(parts, vertexCount));
            parts.Clear();
            vertexCount = 0;
        }
    }

    static Mesh MergeMeshes(List<(Mesh Mesh, Matrix4x4 Transform)> parts, int vertexCount)
    {
        var all = new Mesh { Vertices = new Vertex[vertexCount], Indices = new ushort[parts.Sum(part => part.Mesh.Indices.Length)] };
        var (vertices, indices) = (0, 0);
        foreach (var (mesh, transform) in parts)
        {
            foreach (ushort index in mesh.Indices)
                all.Indices[indices++] = (ushort)(vertices + index);
            foreach (var vertex in mesh.Vertices)
                all.Vertices[vertices++] = vertex with
                {
                    Position = Vector3.Transform(vertex.Position, transform),
                    Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, transform)),
                };
        }
        return all;
    }

    /// <summary>Returns the merged meshes on the GPU, and uploads them there as soon as they are ready. Until then the list is empty.</summary>
    internal List<MeshBatch> GetMeshBatches()
    {
        if (meshBatches.Count > 0 || models.Count == 0)
            return meshBatches;
        if (!PendingAssets.IsReady(MergedMeshes, models[0].Name) || !mergeTask!.IsCompletedSuccessfully)
            return meshBatches;
        foreach (var mesh in mergeTask.Result)
            meshBatches.Add(new(mesh, isSkinned: false, GraphicsQuality.HasGpu ? null : new(mesh)));
        mergeTask = Task.FromResult<List<Mesh>>([]); // frees the merged meshes, since the GPU has them now
        return meshBatches;
    }

    /// <summary>Called between two scenes: frees the memory and GPU resources of all static batches that haven't been prepared for the next scene.</summary>
    internal static void UnloadUnused()
    {
        foreach (var one in loadedBatches.Where(one => !one.isForNextScene))
        {
            one.meshBatches.ForEach(batch => batch.Unload());
            one.ForgetMeshes();
        }
        loadedBatches.RemoveAll(one => !one.isForNextScene);
        loadedBatches.ForEach(one => one.isForNextScene = false);
    }

    void ForgetMeshes()
    {
        meshBatches.Clear();
        mergeTask = null;
    }

    static StaticBatch() => Host.Ended += ForgetAll;

    static void ForgetAll()
    {
        loadedBatches.ForEach(one => one.ForgetMeshes());
        loadedBatches.Clear();
    }
}
