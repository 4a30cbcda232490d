using Raylib_cs;

namespace Vornic.Engine;

/// <summary>Darkens what the camera on the same node shows, except for round holes. Without holes nothing is darkened.</summary>
public sealed class Darkness : Component
{
    public uint Color { get; set; }
    public float Alpha { get; set; } = 1;

    /// <summary>The approximate width in pixels of each hole's soft edge.</summary>
    public float Softness { get; set; } = 20;

    /// <summary>The holes in the darkness, in pixels: x and y of the centre, from the screen's lower left corner, and as z the radius. At most nine are drawn.</summary>
    public readonly List<Vector3> Holes = [];

    static ShaderProgram? program;
    static uint vertexArray;

    static Darkness() => Host.Ended += static () => (program, vertexArray) = (null, 0);

    // The frame may be drawn smaller than the screen, and not in its corner: the holes are scaled and moved accordingly.
    internal void Draw(Vector2 corner, float scale)
    {
        if (Holes.Count == 0)
            return;
        program ??= new(ShaderSource.FullScreenVertexShader, ShaderSource.DarknessPixelShader);
        if (vertexArray == 0)
            vertexArray = Rlgl.LoadVertexArray();
        Span<Vector4> holes = stackalloc Vector4[Math.Min(9, Holes.Count)];
        for (int i = 0; i < holes.Length; i++)
            holes[i] = new Vector4(Holes[i] * scale, 0) + new Vector4(corner, 0, 0);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        program.Use();
        program.Set("holes", holes);
        program.Set("count", holes.Length);
        program.Set("softness", MathF.Max(1, Softness * scale));
        program.Set("color", new Vector4(Color >> 16 & 255, Color >> 8 & 255, Color & 255, 255 * Alpha) / 255);
        Rlgl.EnableVertexArray(vertexArray);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
    }
}
