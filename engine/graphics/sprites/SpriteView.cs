namespace Vornic.Engine;

/// <summary>Shows a sprite in the scene.</summary>
public sealed class SpriteView : Renderer
{
    /// <summary>The name of a value for <see cref="Renderer.SetShaderValue(string, Vector4)"/>: how often the sprite repeats along x and along y.</summary>
    public const string Tiling = "_MainTex_ST";

    /// <summary>The pixels for each of the sprite's units, however large it is shown.</summary>
    internal const float Scale = 1;

    public Sprite? Sprite { get; set; }
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Whether the sprite always faces the camera. Otherwise it turns with its node.</summary>
    public bool FacesCamera { get; set; }

    /// <summary>Whether the sprite glows: its colour is added to what is behind it, which is dimmed by up to a third.</summary>
    public bool Additive { get; set; }

    /// <summary>The part of its alpha with which a sprite on the ground, or just above it, also shines through whoever hides it.</summary>
    public float ShinesThrough { get; set; }

    /// <summary>The height up to which it does: a roof is higher, and hides it.</summary>
    const float ShinesUpTo = 2.2f;

    /// <summary>What is added to the order of a mark on the ground, so that it lies over open models and under the particles.</summary>
    const int ShineLift = 39;

    private protected override bool UsesShaderValue(string name) => name == Tiling;

    internal override (Vector3, float) BoundingSphere => (default, Size.Length() / 2);

    internal override void AddQuads(CameraPose eye)
    {
        if (Sprite is not { } sprite)
            return;
        var region = Atlas.GetRegion(sprite, new(sprite.Width, sprite.Height), Scale);
        if (region.Texture == 0)
            return;
        var scale = Node.WorldScale;
        var (right, up) = FacesCamera
            ? (eye.Right * scale.X, eye.Up * scale.Y)
            : (Node.ToWorld(Vector3.UnitX) - Node.Position, Node.ToWorld(Vector3.UnitY) - Node.Position);
        right *= Size.X;
        up *= Size.Y;
        var corner = Node.Position - right / 2 - up / 2;
        AddTiles(region, Order, corner, right, up, Alpha);
        if (ShinesThrough <= 0 || eye.IsOrthographic)
            return;
        // Nearer to the eye, and as much smaller, it covers the same pixels, but is in front of everything that isn't higher.
        float near = MathF.Max(.3f, 1 + ShinesUpTo / eye.Position.Z);
        int order = Order > QuadBatch.GroundOrder ? Order : Math.Clamp(Order + ShineLift, QuadBatch.GroundOrder + 1, -1);
        AddTiles(region, order, Vector3.Lerp(eye.Position, corner, near), right * near, up * near, Alpha * ShinesThrough);
    }

    void AddTiles(AtlasRegion region, int order, Vector3 corner, Vector3 right, Vector3 up, float alpha)
    {
        uint color = QuadBatch.PackColor(Tint, alpha, Additive);
        // A repeated sprite is drawn tile by tile, with the last tiles cut.
        var repeat = GetShaderValue(Tiling);
        if (repeat.X <= 0 || repeat.Y <= 0)
            repeat = new(1, 1, 0, 0);
        for (float y = 0; y < MathF.Min(repeat.Y, 32); y++)
        for (float x = 0; x < MathF.Min(repeat.X, 32); x++)
        {
            float wide = MathF.Min(1, repeat.X - x),
                high = MathF.Min(1, repeat.Y - y);
            var a = corner + right * (x / repeat.X) + up * (y / repeat.Y);
            var (r, u) = (right * (wide / repeat.X), up * (high / repeat.Y));
            QuadBatch.Add(
                region.Texture,
                order,
                a,
                a + r,
                a + r + u,
                a + u,
                new(region.Left, region.Bottom - (region.Bottom - region.Top) * high, region.Left + (region.Right - region.Left) * wide, region.Bottom),
                color
            );
        }
    }
}
