using Raylib_cs;

namespace Vornic.Engine;

// Draws the camera's <see cref="Camera.ShownThroughCover"/> through everything that covers it.
static unsafe partial class SceneRenderer
{
    const uint OccludedRimColor = 0x7fe8ff;
    const float OccludedAlpha = .8f,
        OccludedGlow = .45f;

    static readonly List<Model> modelsShownThroughCover = [];
    static readonly List<(MeshBatch Batch, Instance One)> seeThroughInstances = [];

    static void FindModelsShownThroughCover(Camera camera)
    {
        modelsShownThroughCover.Clear();
        seeThroughInstances.Clear();
        if (camera.ShownThroughCover.IsAlive())
            camera.ShownThroughCover.GetAll(modelsShownThroughCover);
    }

    // Draws the models twice: over everything with a bright rim, and then normally. So the rim shows only where something covers them.
    static void DrawModelsThroughCover(in RenderView view)
    {
        if (seeThroughInstances.Count == 0)
            return;
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        ShaderProgram.BindTexture(0, boneTexture);
        foreach (bool through in (ReadOnlySpan<bool>)[true, false])
        {
            if (through)
                Rlgl.DisableDepthTest();
            else
                Rlgl.EnableDepthTest();
            foreach (var (batch, instance) in seeThroughInstances)
            {
                view.UseProgram(batch.IsSkinned ? "SKINNED" : "RIGID");
                batch.NonCasters.Add(
                    through
                        ? instance with
                        {
                            TintFlashGlowAlpha = instance.TintFlashGlowAlpha with { Z = OccludedGlow, W = OccludedAlpha },
                            RimFlashBoneRow = instance.RimFlashBoneRow with { X = OccludedRimColor },
                        }
                        : instance
                );
                batch.Upload();
                batch.DrawOpaque();
            }
        }
        seeThroughInstances.Clear(); // otherwise the models would be drawn again with those on UI canvases
    }
}
