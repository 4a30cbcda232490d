using Raylib_cs;

namespace Vornic.Engine;

// The camera's figure, seen through whatever covers it.
static unsafe partial class SceneRenderer
{
    const uint ThroughRim = 0x7fe8ff;
    const float ThroughAlpha = .8f,
        ThroughGlow = .45f;

    static readonly List<Model> figureModels = [];
    static readonly List<(Batch Batch, Instance One)> figureParts = [];

    static void FindFigure(Camera camera)
    {
        figureModels.Clear();
        figureParts.Clear();
        if (camera.Figure.IsAlive())
            camera.Figure.GetAll(figureModels);
    }

    // First over everything with a bright edge, then once more as it is: that leaves the first only where it is covered.
    static void DrawFigureThrough(in Scene scene)
    {
        if (figureParts.Count == 0)
            return;
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        ShaderProgram.Picture(0, figures);
        foreach (bool through in (ReadOnlySpan<bool>)[true, false])
        {
            if (through)
                Rlgl.DisableDepthTest();
            else
                Rlgl.EnableDepthTest();
            foreach (var (batch, one) in figureParts)
            {
                scene.Program(batch.Bends ? "BENDS" : "STILL");
                batch.Others.Add(
                    through ? one with { Look = one.Look with { Z = ThroughGlow, W = ThroughAlpha }, More = one.More with { X = ThroughRim } } : one
                );
                batch.Upload();
                batch.DrawSolid();
            }
        }
        figureParts.Clear(); // or it would come again with the effects that hang in windows
    }
}
