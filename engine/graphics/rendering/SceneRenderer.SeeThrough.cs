using Raylib_cs;

namespace Vornic.Engine;

// Draws the camera's <see cref="Camera.SeeThroughTarget"/> through everything that covers it.
static unsafe partial class SceneRenderer
{
    const uint SeeThroughRim = 0x7fe8ff;
    const float SeeThroughAlpha = .8f,
        SeeThroughGlow = .45f;

    static readonly List<Model> seeThroughModels = [];
    static readonly List<(MeshBatch Batch, Instance One)> seeThroughInstances = [];

    static void FindSeeThroughModels(Camera camera)
    {
        seeThroughModels.Clear();
        seeThroughInstances.Clear();
        if (camera.SeeThroughTarget.IsAlive())
            camera.SeeThroughTarget.GetAll(seeThroughModels);
    }

    // Draws the figure twice: over everything with a bright rim, and then normally. So the rim shows only where something covers the figure.
    static void DrawSeeThrough(in Scene scene)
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
                scene.Program(batch.IsSkinned ? "SKINNED" : "RIGID");
                batch.NonCasters.Add(
                    through
                        ? instance with
                        {
                            Look = instance.Look with { Z = SeeThroughGlow, W = SeeThroughAlpha },
                            RimFlashBoneRow = instance.RimFlashBoneRow with { X = SeeThroughRim },
                        }
                        : instance
                );
                batch.Upload();
                batch.DrawOpaque();
            }
        }
        seeThroughInstances.Clear(); // otherwise the figure would be drawn again with the effects in windows
    }
}
