/*
 * Chooses the lamps that light the picture and draws the depth map seen from the sun. ChooseLamps
 * refills the shared lamps, lampColors and lampCount from Lamp.Shown. SunView builds the matrix
 * that DrawShadows draws the used batches with, so these must be filled and uploaded before it
 * runs.
 */
using Raylib_cs;

namespace Vornic.Engine;

// The sun's shadows and the lamps that matter.
static unsafe partial class SceneRenderer
{
    static Vector3 Part(uint rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;

    static Vector3 Linear(uint rgb)
    {
        var p = Part(rgb);
        return new(MathF.Pow(p.X, 2.2f), MathF.Pow(p.Y, 2.2f), MathF.Pow(p.Z, 2.2f));
    }

    static void PutOutLamps()
    {
        lampCount = 0;
        // Slots without a lamp hold a black one far off, not what an earlier choice left there.
        Array.Fill(lamps, new(0, 0, -1000, 1));
        Array.Clear(lampColors);
    }

    static void ChooseLamps(Vector3 middle)
    {
        // Strength makes up for distance: strength 3 at 6 units scores 36 / 4 = 9 and goes before
        // strength 0.5 at 4 units, which scores 16 / 1.5 = 10.7.
        var near = Lamp.Shown.Where(l => l.Now > 0).OrderBy(l => Vector3.DistanceSquared(l.Node.Position, middle) / (1 + l.Now)).Take(MostLamps);
        PutOutLamps();
        foreach (var lamp in near)
        {
            // W falls with the square of Reach: 1.3 at 1, 0.325 at 2. The floor keeps a Reach of 0
            // from dividing by zero.
            lamps[lampCount] = new(lamp.Node.Position, 1.3f / MathF.Max(.01f, lamp.Reach * lamp.Reach));
            lampColors[lampCount++] = new(Linear(lamp.Color) * lamp.Now, 0);
        }
    }

    static Matrix4x4 SunView(Vector3 toSun, Vector3 middle, float distance)
    {
        // The up direction must not be parallel to the line of sight, so a sun nearly along Z
        // takes Y instead.
        var up = MathF.Abs(toSun.Z) > .98f ? Vector3.UnitY : -Vector3.UnitZ;
        var view = Matrix4x4.CreateLookAtLeftHanded(middle + toSun * 40, middle, up) * Matrix4x4.CreateOrthographicLeftHanded(distance, distance * 1.3f, 1, 90);
        // Whole texels only, else edges crawl when the camera moves.
        var origin = Vector3.Transform(default, view) * (ShadowSide / 2f);
        // The origin is in texels here: at 10.3 the view moves back by 0.3 of one, turned into
        // clip units again.
        view.M41 += (MathF.Round(origin.X) - origin.X) / (ShadowSide / 2f);
        view.M42 += (MathF.Round(origin.Y) - origin.Y) / (ShadowSide / 2f);
        return view;
    }

    static void MakeShadowMap()
    {
        shadowBuffer = Rlgl.LoadFramebuffer();
        shadowMap = Rlgl.LoadTextureDepth(ShadowSide, ShadowSide, false);
        uint colors = Rlgl.LoadTexture(null, ShadowSide, ShadowSide, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(shadowBuffer, colors, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(shadowBuffer, shadowMap, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    static void DrawShadows(in Matrix4x4 fromSun)
    {
        uint target = Rlgl.GetActiveFramebuffer();
        if (shadowBuffer == 0)
            MakeShadowMap();
        Rlgl.EnableFramebuffer(shadowBuffer);
        Rlgl.Viewport(0, 0, ShadowSide, ShadowSide);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        // Comes after the clear, which obeys this mask too. From here on casters leave only depth.
        Rlgl.ColorMask(false, false, false, false);
        ShaderProgram.Picture(0, figures);
        foreach (bool bends in (ReadOnlySpan<bool>)[false, true])
        {
            var card = Program(ShaderSource.Nothing, "DEPTH", bends ? "BENDS" : "STILL");
            card.Use();
            card.Set("view", fromSun);
            card.Set("bones", 0);
            foreach (var batch in used)
                if (batch.Bends == bends)
                    batch.DrawCasters();
        }
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableVertexArray();
        Rlgl.EnableFramebuffer(target);
    }
}
