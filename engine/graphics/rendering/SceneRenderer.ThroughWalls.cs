using Raylib_cs;

namespace Vornic.Engine;

// Draws the models of Camera.NodeShownThroughWalls through whatever is in front of them, and opens those that have an openness around it.
static unsafe partial class SceneRenderer
{
    const uint OccludedRimColor = 0x7fe8ff;
    const float OccludedAlpha = .8f,
        OccludedGlow = .6f,
        OpeningRadius = 3.2f;

    // The middle of what is shown through walls, and how far around the line to it models are open. Without a radius they aren't.
    static Vector4 opening;

    static readonly List<Model> modelsShownThroughWalls = [];
    static readonly List<(MeshBatch Batch, MeshInstance One)> instancesShownThroughWalls = [];

    static void FindModelsShownThroughWalls(Camera camera)
    {
        modelsShownThroughWalls.Clear();
        instancesShownThroughWalls.Clear();
        opening = default;
        if (!camera.NodeShownThroughWalls.IsAlive())
            return;
        camera.NodeShownThroughWalls.GetAll(modelsShownThroughWalls);
        opening = new(camera.NodeShownThroughWalls.Position - Vector3.UnitZ, OpeningRadius);
    }

    // Whether a part of the model may be open.
    static bool IsInFrontOfOpening(Model model, CameraPose eye)
    {
        if (model.Openness <= 0 || opening.W == 0)
            return false;
        var (center, radius) = BoundingSphere(model);
        var aim = Vector3.Normalize(opening.AsVector3() - eye.Position);
        return Vector3.Cross(center - eye.Position, aim).Length() < radius + opening.W;
    }

    // Draws the open models over the marks on the ground, which are seen through them.
    static void DrawOpenModels(in RenderView view)
    {
        if (!usedBatches.Exists(static b => b.Has(ModelGroup.Open)))
            return;
        QuadBatch.Draw(view.ViewProjection, QuadBatch.GroundOrder);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        ShaderProgram.BindTexture(0, boneTexture);
        // First only their depth, so that their surface is seen, and not what is inside them.
        Rlgl.ColorMask(false, false, false, false);
        DrawModels(view, ModelGroup.Open);
        Rlgl.ColorMask(true, true, true, true);
        DrawModels(view, ModelGroup.Open);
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
                batch.Draw(ModelGroup.Opaque);
            }
        }
        instancesShownThroughWalls.Clear(); // otherwise the models would be drawn again with those on UI canvases
    }
}
