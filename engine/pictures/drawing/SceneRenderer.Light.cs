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

    static void ChooseLamps(Vector3 middle)
    {
        var near = Lamp.Shown.Where(l => l.Now > 0).OrderBy(l => Vector3.DistanceSquared(l.Node.Position, middle) / (1 + l.Now)).Take(MostLamps);
        lampCount = 0;
        foreach (var lamp in near)
        {
            lamps[lampCount] = new(lamp.Node.Position, 1.3f / MathF.Max(.01f, lamp.Reach * lamp.Reach));
            lampColors[lampCount++] = new(Linear(lamp.Color) * lamp.Now, 0);
        }
    }

    static Matrix4x4 SunView(Vector3 toSun, Vector3 middle, float distance)
    {
        var up = MathF.Abs(toSun.Z) > .98f ? Vector3.UnitY : -Vector3.UnitZ;
        var view = Matrix4x4.CreateLookAtLeftHanded(middle + toSun * 40, middle, up) * Matrix4x4.CreateOrthographicLeftHanded(distance, distance * 1.3f, 1, 90);
        // Whole texels only, else edges crawl when the camera moves.
        var origin = Vector3.Transform(default, view) * (ShadowSide / 2f);
        view.M41 += (MathF.Round(origin.X) - origin.X) / (ShadowSide / 2f);
        view.M42 += (MathF.Round(origin.Y) - origin.Y) / (ShadowSide / 2f);
        return view;
    }

    static void DrawShadows(in Matrix4x4 fromSun)
    {
        uint target = Rlgl.GetActiveFramebuffer();
        Rlgl.EnableFramebuffer(shadowBuffer);
        Rlgl.Viewport(0, 0, ShadowSide, ShadowSide);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(false, false, false, false);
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
