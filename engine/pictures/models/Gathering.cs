/*
 * Merges placed models into a few large meshes and turns those into batches. Add collects the
 * things, Prepare starts Join once in the background, and OnCard waits briefly for it and makes
 * the batches. Adding must be finished before Prepare, OnCard or Ball is first used, since their
 * results are kept and the list is read on another thread. Leave unloads the batches, whereas
 * ForgetAll only drops them; after either, the next Prepare joins anew.
 */
namespace Vornic.Engine;

/// <summary>What a <see cref="StillLife"/> shows: models by name and where they stand.</summary>
public sealed class Gathering
{
    static readonly List<Gathering> drawn = [];

    readonly List<(string Shape, Matrix4x4 Place)> things = [];
    readonly List<Batch> batches = [];
    Task<List<Mesh>>? joined;
    (Vector3, float)? ball;

    public void Add(string shape, Matrix4x4 place) => things.Add((shape, place));

    internal (Vector3, float) Ball
    {
        get
        {
            if (ball == null)
            {
                Vector3 low = new(1e9f),
                    high = new(-1e9f);
                foreach (var (shape, place) in things)
                {
                    var (middle, radius) = Models.Ball(shape);
                    middle = Vector3.Transform(middle, place);
                    (low, high) = (Vector3.Min(low, middle - new Vector3(radius)), Vector3.Max(high, middle + new Vector3(radius)));
                }
                ball = things.Count == 0 ? default : ((low + high) / 2, (high - low).Length() / 2);
            }
            return ball.Value;
        }
    }

    /// <summary>Done when it can be drawn.</summary>
    internal Task Prepare() => joined ??= Background.Run(Join);

    async Task<List<Mesh>> Join()
    {
        // Starts borrowing each distinct shape before the first is awaited, so they load side by
        // side. An unknown name gives null here and an empty mesh below.
        var coming = things.Select(thing => thing.Shape).Distinct().ToDictionary(shape => shape, shape => Models.Find(shape)?.Borrow(fine: false));
        List<Mesh> made = [];
        List<(Mesh Mesh, Matrix4x4 Place)> parts = [];
        int points = 0;
        foreach (var (shape, place) in things)
        {
            var mesh = coming[shape] is { } one ? await one : new();
            // Indices are ushort, so a mesh is closed before it would pass 65535 points: after
            // 40000, a model of 30000 begins the next one.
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
                made.Add(Joined(parts, points));
            parts.Clear();
            points = 0;
        }
    }

    static Mesh Joined(List<(Mesh Mesh, Matrix4x4 Place)> parts, int points)
    {
        var all = new Mesh { Vertices = new Vertex[points], Indices = new ushort[parts.Sum(part => part.Mesh.Indices.Length)] };
        var (vertices, indices) = (0, 0);
        foreach (var (mesh, place) in parts)
        {
            // Indices go first, while vertices still holds where this part begins: after a part of
            // 4 points, index 2 becomes 6.
            foreach (ushort index in mesh.Indices)
                all.Indices[indices++] = (ushort)(vertices + index);
            foreach (var vertex in mesh.Vertices)
                all.Vertices[vertices++] = vertex with
                {
                    Place = Vector3.Transform(vertex.Place, place),
                    Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, place)),
                };
        }
        return all;
    }

    /// <summary>Empty while it is being made.</summary>
    internal List<Batch> OnCard()
    {
        if (batches.Count > 0 || things.Count == 0)
            return batches;
        Patience.Await(Prepare());
        // Late or failed, the list stays empty and a later call asks again.
        if (!joined!.IsCompletedSuccessfully)
            return batches;
        foreach (var mesh in joined.Result)
            batches.Add(new(mesh, bends: false, Quality.HasCard ? null : new(mesh)));
        // An empty finished task, not null, frees the meshes yet keeps Prepare from joining again.
        joined = Task.FromResult<List<Mesh>>([]); // the card has them now
        drawn.Add(this);
        return batches;
    }

    /// <summary>A map that has been left takes no room.</summary>
    internal void Leave()
    {
        foreach (var batch in batches)
            batch.Unload();
        Forget();
        drawn.Remove(this);
    }

    /// <summary>
    /// Leaves drawn alone, because ForgetAll calls this while looping over it.
    /// </summary>
    void Forget()
    {
        batches.Clear();
        joined = null;
    }

    internal static void ForgetAll()
    {
        foreach (var one in drawn)
            one.Forget();
        drawn.Clear();
    }
}
