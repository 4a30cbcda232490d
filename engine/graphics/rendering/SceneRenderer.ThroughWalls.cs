using Raylib_cs;

namespace Vornic.Engine;

// Draws the models of Camera.NodeShownThroughWalls through whatever is in front of them.
static unsafe partial class SceneRenderer
{
    const uint OccludedRimColor = 0x7fe8ff;
    const float OccludedAlpha = .8f,
        OccludedGlow = .6f;

    static readonly List<Model> modelsShownThroughWalls = [];
    static readonly List<(MeshBatch Batch, MeshInstance One)> instancesShownThroughWalls = [];

    static void FindModelsShownThroughWalls(Camera camera)
    {
        modelsShownThroughWalls.Clear();
        instancesShownThroughWalls.Clear();
        if (camera.NodeShownThroughWalls.IsAlive())
            camera.NodeShownThroughWalls.GetAll(modelsShownThroughWalls);
    }

    // Draws the models twice: over everything with a bright rim, and then normally. So the rim is seen only where something is in front of them.
    static void DrawModelsThroughWalls(in RenderView view)
    {
        if (instancesShownThroughWalls.Count == 0)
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
            foreach (var (batch, instance) in instancesShownThroughWalls)
            {
                view.UseProgram(batch.IsSkinned ? "SKINNED" : "RIGID");
                batch.OpaqueWithoutShadow.Add(
                    through
                        ? instance with
                        {
                            TintFlashGlowAlpha = instance.TintFlashGlowAlpha with { Z = OccludedGlow, W = OccludedAlpha },
                            RimFlashBoneRow = instance.RimFlashBoneRow with { X = OccludedRimColor },
                        }
                        : instance
                );
                batch.UploadInstances();
                batch.DrawOpaque();
            }
        }
        instancesShownThroughWalls.Clear(); // otherwise the models would be drawn again with those on UI canvases
    }
}
