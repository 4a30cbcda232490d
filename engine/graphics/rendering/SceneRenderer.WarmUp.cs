namespace Vornic.Engine;

// A driver compiles a shader when something is first drawn with it, which can take as long as ten pictures. So each is used once before it is needed.
static unsafe partial class SceneRenderer
{
    static readonly Queue<Action> shaderWarmUps = [];

    public static bool IsWarmingUp => shaderWarmUps.Count > 0;

    /// <summary>Makes each of the next pictures also draw one kind of object, invisibly, so that the driver compiles its shader.</summary>
    public static void WarmUpShaders()
    {
        var eye = new CameraPose(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, false);
        MeshBatch? figure = null;
        MeshBatch Figure() => figure ??= new(FloorMesh(), isSkinned: true);
        Instance Standing() => new() { RimFlashBoneRow = new(0, 0, BoneTexture.Add(null, Matrix4x4.Identity), 0) };

        Step(() => Use(floorBatch!).ShadowCasters.Add(default));
        Step(() => Use(Figure()).ShadowCasters.Add(Standing()));
        Step(() => Use(floorBatch!).Transparent.Add(default));
        Step(() => Use(Figure()).Transparent.Add(Standing()));
        Step(() => seeThroughInstances.Add((floorBatch!, default)));
        Step(() => seeThroughInstances.Add((Figure(), Standing())));
        Step(() => floors.Add(new(FloorTextures.Load(0, 3, 3), IsWater: false, default)));
        Step(() => floors.Add(new(white, IsWater: true, default)));
        Step(() => QuadBatch.Add(ParticleAtlas.Texture, 0, default, Vector3.UnitX, Vector3.One, Vector3.UnitY, default, 0));
        Step(() => QuadBatch.Add(Atlas.Extend(), 0, default, Vector3.UnitX, Vector3.One, Vector3.UnitY, default, 0));
        Step(() => Atlas.Extend());

        void Step(Action put) =>
            shaderWarmUps.Enqueue(() =>
            {
                put();
                Upload();
                if (Quality.Shadows)
                    DrawShadows(Matrix4x4.Identity);
                RestoreViewport();
                DrawAll(new(Matrix4x4.Identity, eye, null, -Vector3.UnitZ, Quality.Shadows, Matrix4x4.Identity));
                seeThroughInstances.Clear();
            });
    }
}
