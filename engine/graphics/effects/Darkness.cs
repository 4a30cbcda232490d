using Raylib_cs;

namespace Vornic.Engine;

/// <summary>Beside a camera: covers its picture but for round holes. Without a hole it covers nothing.</summary>
public sealed class Darkness : Component
{
    public uint Color { get; set; }
    public float Alpha { get; set; } = 1;

    /// <summary>Pixels from the edge of a hole to full darkness.</summary>
    public float Softness { get; set; } = 20;

    /// <summary>The middle on the screen and the radius of each, in pixels. At most nine are drawn.</summary>
    public readonly List<Vector3> Holes = [];

    static ShaderProgram? program;
    static uint array;

    internal static void Forget() => (program, array) = (null, 0);

    // The picture may be drawn at another size and place than the screen's.
    internal void Draw(Vector2 corner, float scale)
    {
        if (Holes.Count == 0)
            return;
        program ??= new(ShaderSource.FullScreen, ShaderSource.DarknessPixel);
        if (array == 0)
            array = Rlgl.LoadVertexArray();
        Span<Vector4> holes = stackalloc Vector4[Math.Min(9, Holes.Count)];
        for (int i = 0; i < holes.Length; i++)
            holes[i] = new Vector4(Holes[i] * scale, 0) + new Vector4(corner, 0, 0);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        program.Use();
        program.Set("holes", holes);
        program.Set("count", holes.Length);
        program.Set("soft", MathF.Max(1, Softness * scale));
        program.Set("color", new Vector4(Color >> 16 & 255, Color >> 8 & 255, Color & 255, 255 * Alpha) / 255);
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
    }
}
