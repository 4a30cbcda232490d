using Vornic.Content;

namespace Vornic.Tests;

public sealed class FlickerTests : IDisposable
{
    const int PictureSize = 2400; // pixels of .06 units, each about three on the screen

    readonly Host host = new(new() { Seed = 1 });

    public void Dispose() => host.Dispose();

    /// <summary>A triangle of a map as it is seen: x and y in pixels, z away from the camera.</summary>
    readonly record struct Face(int Thing, Vertex Paint, Vector3 A, Vector3 B, Vector3 C)
    {
        public Vector3 Normal { get; } = Vector3.Normalize(Vector3.Cross(B - A, C - A));
    }

    /// <summary>
    /// Where two faces of different colours lie in the same plane, the picture shows now the one and now the other, and flickers with each step of the
    /// hero. So the map is drawn as it looks at the left and at the right of the screen, to find where two such faces are in front.
    /// </summary>
    [Theory, MemberData(nameof(MapTests.Scenery), MemberType = typeof(MapTests))]
    public void NothingFlickers(string path)
    {
        const float slant = .15f,
            sameDepth = .0015f;
        const int noticeable = 25;
        GameContent.Register();
        var map = Tools.Gallery.Bare(Templates.Find(path)!).Copy();
        (string Name, Matrix4x4 Place)[] things =
        [
            .. map.GetAll<StaticBatchRenderer>()
                .SelectMany(batch => batch.Batch!.MergedModels.Select(model => (model.Name, model.Transform * batch.Node.Matrix))),
            .. map.GetAll<Model>().Where(model => Models.Find(model.ModelName) is { Rig: null }).Select(model => (model.ModelName, model.Node.Matrix)),
        ];
        var meshes = things.Select(thing => thing.Name).Distinct().ToDictionary(name => name, name => Models.Find(name)!.LoadTemporarily(isDetailed: false));
        var view = Templates.Find("Prefabs/MapData/Camera/MainCamera")!.Get<Camera>()!.ViewMatrix;
        var picture = new (float Depth, int Face)[PictureSize * PictureSize];
        var flickering = new Dictionary<(int, int), int>();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var toPixels =
                view
                * (Matrix4x4.Identity with { M31 = slant * side })
                * Matrix4x4.CreateRotationZ(1) // or thin edges that lie along the rows of pixels could all fall between them
                * Matrix4x4.CreateScale(1 / .06f, 1 / .06f, 1)
                * Matrix4x4.CreateTranslation(PictureSize / 2, PictureSize / 2, 0);
            var faces = things.SelectMany((thing, i) => FacesOf(i, meshes[thing.Name], thing.Place * toPixels)).Where(face => face.Normal.Z > 0).ToArray();
            Array.Fill(picture, (float.MaxValue, 0));
            for (int i = 0; i < faces.Length; i++)
                foreach (var (at, depth) in PixelsOf(faces[i]))
                    if (depth < picture[at].Depth)
                        picture[at] = (depth, i);
            foreach (var face in faces)
            foreach (var (at, depth) in PixelsOf(face))
                if (depth < picture[at].Depth + sameDepth && faces[picture[at].Face] is var first && Differ(face, first))
                    flickering[(face.Thing, first.Thing)] = flickering.GetValueOrDefault((face.Thing, first.Thing)) + 1;
        }
        var seen =
            from pair in flickering
            where pair.Value >= noticeable
            let thing = things[pair.Key.Item1]
            select $"{thing.Name} at {map.ToLocal(thing.Place.Translation).AsVector2():0} flickers with {things[pair.Key.Item2].Name} in {pair.Value} pixels";
        Assert.True(!seen.Any(), string.Join("\n", seen));
    }

    static bool Differ(in Face a, in Face b)
    {
        const int contrast = 14;
        var (x, y) = (a.Paint, b.Paint);
        return Vector3.Dot(a.Normal, b.Normal) > .9999f
            && (Math.Abs(x.Red - y.Red) >= contrast || Math.Abs(x.Green - y.Green) >= contrast || Math.Abs(x.Blue - y.Blue) >= contrast);
    }

    static IEnumerable<Face> FacesOf(int thing, Mesh mesh, Matrix4x4 toPixels)
    {
        Vector3[] seen = [.. mesh.Vertices.Select(vertex => Vector3.Transform(vertex.Position, toPixels))];
        return mesh.Indices.Chunk(3).Select(corners => new Face(thing, mesh.Vertices[corners[0]], seen[corners[0]], seen[corners[1]], seen[corners[2]]));
    }

    /// <summary>The pixels that a face covers, with its depth there.</summary>
    static IEnumerable<(int At, float Depth)> PixelsOf(Face face)
    {
        var (a, b, c) = (face.A, face.B, face.C);
        Vector3 low = Vector3.Min(a, Vector3.Min(b, c)),
            high = Vector3.Max(a, Vector3.Max(b, c));
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        for (int y = (int)low.Y + 1; y <= high.Y; y++)
        for (int x = (int)low.X + 1; x <= high.X; x++)
        {
            float ofA = ((b.X - x) * (c.Y - y) - (b.Y - y) * (c.X - x)) / area,
                ofB = ((c.X - x) * (a.Y - y) - (c.Y - y) * (a.X - x)) / area;
            if (ofA > 0 && ofB > 0 && ofA + ofB < 1)
                yield return (y * PictureSize + x, a.Z * ofA + b.Z * ofB + c.Z * (1 - ofA - ofB));
        }
    }
}
