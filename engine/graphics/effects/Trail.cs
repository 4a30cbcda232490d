namespace Vornic.Engine;

/// <summary>A trail behind a moving node.</summary>
public sealed class Trail : Renderer
{
    internal static readonly List<Trail> EnabledTrails = [];

    static Trail() => Host.Ended += EnabledTrails.Clear;

    readonly List<(Vector3 Place, float Age)> points = [];

    /// <summary>The trail's width at the node. It narrows toward the far end.</summary>
    public float Width { get; set; } = .12f;

    /// <summary>How many seconds the trail stays at a place that the node has left.</summary>
    public float FadeSeconds { get; set; } = .2f;

    /// <summary>The colour at the trail's far end. At the node the trail has the colour <see cref="Renderer.Tint"/>.</summary>
    public uint EndTint { get; set; } = 0xffffff;

    /// <summary>Whether the trail glows: its colour is added to what is behind it, which is dimmed by up to a third.</summary>
    public bool Additive { get; set; } = true;
    internal override (Vector3, float) BoundingSphere => (default, 1);

    private protected override void BeforeEnable()
    {
        base.BeforeEnable();
        EnabledTrails.Add(this);
        points.Clear();
    }

    private protected override void BeforeDisable()
    {
        base.BeforeDisable();
        EnabledTrails.Remove(this);
    }

    internal void Advance(float delta)
    {
        for (int i = 0; i < points.Count; i++)
            points[i] = (points[i].Place, points[i].Age + delta);
        points.RemoveAll(p => p.Age > FadeSeconds);
        var here = Node.Position;
        if (points.Count == 0 || Vector3.DistanceSquared(points[^1].Place, here) > .0004f)
            points.Add((here, 0));
    }

    internal override void AddQuads(CameraPose eye)
    {
        var part = ParticleAtlas.LineUv;
        float width = Width * MathF.Abs(Node.WorldScale.X) / 2;
        Vector3 before = default;
        for (int i = 0; i < points.Count; i++)
        {
            var next = points[Math.Min(i + 1, points.Count - 1)].Place;
            var last = points[Math.Max(i - 1, 0)].Place;
            var side = Vector3.Cross(eye.Forward, next - last);
            if (side.LengthSquared() < 1e-10f)
                continue;
            float rest = 1 - points[i].Age / FadeSeconds;
            side = Vector3.Normalize(side) * width * (.3f + .7f * rest);
            if (i > 0 && before != default)
            {
                float was = 1 - points[i - 1].Age / FadeSeconds;
                QuadBatch.Add(
                    ParticleAtlas.Texture,
                    Order,
                    last - before,
                    points[i].Place - side,
                    points[i].Place + side,
                    last + before,
                    part,
                    QuadBatch.PackColor(Brush.Mix(EndTint, Tint, was), was * Alpha, Additive),
                    QuadBatch.PackColor(Brush.Mix(EndTint, Tint, rest), rest * Alpha, Additive)
                );
            }
            before = side;
        }
    }
}
