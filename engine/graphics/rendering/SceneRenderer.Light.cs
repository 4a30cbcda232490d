/*
 * Prepares the light for a camera's view: the sun's shadow map and the strongest nearby point
 * lights. The camera's Draw picks a middle point, which both SunViewProjection and ChooseLights
 * work around. DrawShadowMap reads usedBatches and boneTexture, so it must come after
 * UploadInstancesAndBones and before DrawCollectedObjects, which empties usedBatches. The lights
 * and lightColors arrays stay filled until the next ClearLights, and UseProgram hands them to each
 * shader.
 */
using Raylib_cs;

namespace Vornic.Engine;

// Draws the shadow map, and chooses the point lights.
static unsafe partial class SceneRenderer
{
    static Vector3 ToRgb(uint rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;

    // Converts a colour to linear light, with which the shaders compute.
    static Vector3 ToLinear(uint rgb)
    {
        var p = ToRgb(rgb);
        return new(MathF.Pow(p.X, 2.2f), MathF.Pow(p.Y, 2.2f), MathF.Pow(p.Z, 2.2f));
    }

    static void ClearLights()
    {
        lightCount = 0;
        // UseProgram sends the whole arrays, so unused slots hold a far position and black.
        Array.Fill(lights, new(0, 0, -1000, 1));
        Array.Clear(lightColors);
    }

    static void ChooseLights(Vector3 middle)
    {
        // Strength makes a lamp count as nearer: at distance 10 with strength 3 it scores 100 / 4
        // = 25, ahead of distance 8 with strength 1, at 64 / 2 = 32.
        var near = PointLight
            .EnabledLights.Where(l => l.CurrentStrength > 0)
            .OrderBy(l => Vector3.DistanceSquared(l.Node.Position, middle) / (1 + l.CurrentStrength))
            .Take(MaxLights);
        ClearLights();
        foreach (var lamp in near)
        {
            // The falloff shrinks with the squared range: range 10 gives 0.013. The lower bound
            // avoids dividing by zero.
            lights[lightCount] = new(lamp.Node.Position, 1.3f / MathF.Max(.01f, lamp.Range * lamp.Range));
            lightColors[lightCount++] = new(ToLinear(lamp.Color) * lamp.CurrentStrength, 0);
        }
    }

    // The transform from the world to the shadow map.
    static Matrix4x4 SunViewProjection(Vector3 toSun, Vector3 middle, float areaWidth)
    {
        // The up vector must not be parallel to the view direction, so a nearly vertical sun uses
        // the Y axis.
        var up = MathF.Abs(toSun.Z) > .98f ? Vector3.UnitY : -Vector3.UnitZ;
        var view =
            Matrix4x4.CreateLookAtLeftHanded(middle + toSun * 40, middle, up) * Matrix4x4.CreateOrthographicLeftHanded(areaWidth, areaWidth * 1.3f, 1, 90);
        // Moves the shadow map by whole texels only. Otherwise the shadows' edges flicker when the camera moves.
        var origin = Vector3.Transform(default, view) * (ShadowMapSize / 2f);
        // An origin at texel 300.3 is moved by -0.3 texels, converted back to clip space.
        view.M41 += (MathF.Round(origin.X) - origin.X) / (ShadowMapSize / 2f);
        view.M42 += (MathF.Round(origin.Y) - origin.Y) / (ShadowMapSize / 2f);
        return view;
    }

    static void CreateShadowMap()
    {
        shadowBuffer = Rlgl.LoadFramebuffer();
        shadowMap = Rlgl.LoadTextureDepth(ShadowMapSize, ShadowMapSize, false);
        uint colors = Rlgl.LoadTexture(null, ShadowMapSize, ShadowMapSize, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(shadowBuffer, colors, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(shadowBuffer, shadowMap, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    static void DrawShadowMap(in Matrix4x4 sunViewProjection)
    {
        uint target = Rlgl.GetActiveFramebuffer();
        // ForgetGpuResources sets this to 0, so a new window gets a new map.
        if (shadowBuffer == 0)
            CreateShadowMap();
        Rlgl.EnableFramebuffer(shadowBuffer);
        Rlgl.Viewport(0, 0, ShadowMapSize, ShadowMapSize);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(false, false, false, false);
        ShaderProgram.BindTexture(0, boneTexture);
        foreach (bool isSkinned in (ReadOnlySpan<bool>)[false, true])
        {
            var program = GetProgram(ShaderSource.DepthPixelShader, "DEPTH_ONLY", isSkinned ? "SKINNED" : "RIGID");
            program.Use();
            program.Set("viewProjection", sunViewProjection);
            program.Set("bones", 0);
            foreach (var batch in usedBatches)
                if (batch.IsSkinned == isSkinned)
                    batch.DrawShadowCasters();
        }
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableVertexArray();
        // The viewport still has the shadow map's size here; callers set their own before drawing.
        Rlgl.EnableFramebuffer(target);
    }
}
