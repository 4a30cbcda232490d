namespace Vornic.Engine;

// A driver compiles a shader when something is first drawn with it, which can take as long as ten frames. So each shader is used once before it is needed.
static unsafe partial class SceneRenderer
{
    static readonly Queue<Action> shaderWarmUps = [];

    public static bool IsWarmingUp => shaderWarmUps.Count > 0;

    /// <summary>Makes each of the next frames also draw one kind of object where nobody sees it, so that the driver compiles its shader.</summary>
    public static void WarmUpShaders()
    {
        var eye = new CameraPose(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, false);
        MeshBatch? figure = null;
        MeshBatch FigureBatch() => figure ??= new(FloorMesh(), isSkinned: true);
        MeshInstance FigureInstance() => new() { RimFlashBoneRow = new(0, 0, BoneTexture.AddModel(null, Matrix4x4.Identity), 0) };

        AddWarmUp(() => MarkUsed(floorBatch!).ShadowCasters.Add(default));
        AddWarmUp(() => MarkUsed(FigureBatch()).ShadowCasters.Add(FigureInstance()));
        AddWarmUp(() => MarkUsed(floorBatch!).Transparent.Add(default));
        AddWarmUp(() => MarkUsed(FigureBatch()).Transparent.Add(FigureInstance()));
        AddWarmUp(() => instancesShownThroughWalls.Add((floorBatch!, default)));
        AddWarmUp(() => instancesShownThroughWalls.Add((FigureBatch(), FigureInstance())));
        AddWarmUp(() => floors.Add(new(FloorTextures.LoadTexture(0, 3, 3), IsWater: false, default)));
        AddWarmUp(() => floors.Add(new(whiteTexture, IsWater: true, default)));
        AddWarmUp(() => QuadBatch.Add(ParticleAtlas.Texture, 0, default, Vector3.UnitX, Vector3.One, Vector3.UnitY, default, 0));
        AddWarmUp(() => QuadBatch.Add(Atlas.AddPage(), 0, default, Vector3.UnitX, Vector3.One, Vector3.UnitY, default, 0));
        AddWarmUp(() => Atlas.AddPage());

        void AddWarmUp(Action put) =>
            shaderWarmUps.Enqueue(() =>
            {
                put();
                UploadInstancesAndBones();
                if (GraphicsQuality.HasShadows)
                    DrawShadowMap(Matrix4x4.Identity);
                RestoreViewport();
                DrawCollectedObjects(new(Matrix4x4.Identity, eye, null, -Vector3.UnitZ, GraphicsQuality.HasShadows, Matrix4x4.Identity));
                instancesShownThroughWalls.Clear();
            });
    }
}
