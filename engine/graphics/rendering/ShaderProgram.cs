/*
 * Builds a shader program from GLSL text and sets its uniforms through rlgl. The Set overloads
 * find a name's location through one shared cache. They write to whichever program is enabled, so
 * Use must come before Set.
 */
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>A compiled shader program, whose uniforms are set by name. The defines switch parts of its code on.</summary>
sealed unsafe class ShaderProgram(string vertexCode, string pixelCode, params string[] defines)
{
    readonly Shader shader = Raylib.LoadShaderFromMemory(Header(defines) + vertexCode, Header(defines) + pixelCode);

    /// <summary>
    /// GLSL wants #version ahead of all other code, so the sources passed in must not bring their
    /// own.
    /// </summary>
    static string Header(string[] defines) => "#version 330\n" + string.Concat(defines.Select(word => $"#define {word}\n"));

    readonly Dictionary<string, int> locations = [];

    int LocationOf(string name)
    {
        // A uniform that the compiled code lacks gets -1, which is cached too and which OpenGL
        // ignores.
        if (!locations.TryGetValue(name, out int place))
            locations[name] = place = Raylib.GetShaderLocation(shader, name);
        return place;
    }

    public void Use() => Rlgl.EnableShader(shader.Id);

    public void Set(string name, int value) => Rlgl.SetUniform(LocationOf(name), &value, (int)ShaderUniformDataType.Int, 1);

    public void Set(string name, float value) => Rlgl.SetUniform(LocationOf(name), &value, (int)ShaderUniformDataType.Float, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(LocationOf(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(LocationOf(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        // An empty span leaves the uniform's earlier values in place.
        if (values.Length > 0)
            fixed (Vector4* p = values)
                Rlgl.SetUniform(LocationOf(name), p, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    /// <summary>
    /// System.Numerics keeps the translation in the fourth row, rlgl in the fourth column.
    /// </summary>
    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(LocationOf(name), Matrix4x4.Transpose(value));

    public static void BindTexture(int slot, uint texture)
    {
        // The texture is bound to the active slot, so the slot comes first.
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
    }
}
