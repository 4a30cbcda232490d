namespace Vornic.Engine;

/// <summary>A ray of light or a bolt of lightning. It starts at its node and follows the node's x axis.</summary>
public sealed class Beam : Renderer
{
    public float Length { get; set; } = 1;
    public float Width { get; set; } = .15f;

    /// <summary>How jagged the beam is: 0 for a straight ray, up to 1 for a wild bolt of lightning.</summary>
    public float Jaggedness { get; set; }
    internal override (Vector3, float) BoundingSphere => (new(Length / 2, 0, 0), Length / 2 + Width);

    internal override void AddQuads(CameraPose eye)
    {
        Vector3 from = Node.ToWorld(default),
            to = Node.ToWorld(new(Length, 0, 0)),
            way = to - from;
        var side = Vector3.Cross(eye.Forward, way);
        if (side.LengthSquared() < 1e-10f)
            return;
        side = Vector3.Normalize(side);
        float width = Width * (1 + .12f * MathF.Sin((float)Time.Total * 60)) / 2;
        if (Jaggedness <= 0)
        {
            AddSegment(from, to, side, width);
            return;
        }
        int pieces = Math.Clamp((int)(way.Length() / .35f), 3, 40);
        var random = new Random(HashCode.Combine(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this), (int)(Time.Total * 24)));
        var last = from;
        for (int i = 1; i <= pieces; i++)
        {
            float t = i / (float)pieces,
                free = MathF.Sin(t * MathF.PI);
            var next = from + way * t + (i < pieces ? side * (random.NextSingle() - .5f) * Jaggedness * 1.2f * MathF.Min(1, free * 2) : default);
            var across = Vector3.Cross(eye.Forward, next - last);
            if (across.LengthSquared() > 1e-10f)
                AddSegment(last, next, Vector3.Normalize(across), width);
            last = next;
        }
    }

    // Draws a part of the beam: coloured light around a nearly white core.
    void AddSegment(Vector3 a, Vector3 b, Vector3 side, float width)
    {
        var part = ParticleAtlas.LineUv;
        var (wide, core) = (side * width * 2, side * width * .8f);
        QuadBatch.Add(ParticleAtlas.Texture, Order, a - wide, b - wide, b + wide, a + wide, part, QuadBatch.PackColor(Tint, .8f * Alpha, additive: true));
        QuadBatch.Add(
            ParticleAtlas.Texture,
            Order,
            a - core,
            b - core,
            b + core,
            a + core,
            part,
            QuadBatch.PackColor(Brush.Mix(Tint, 0xffffff, .7f), Alpha, additive: true)
        );
    }
}
