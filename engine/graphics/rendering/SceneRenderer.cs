using Raylib_cs;

namespace Vornic.Engine;

/// <summary>The position and axes of a camera, and whether it is orthographic: what drawing needs to know of it.</summary>
readonly record struct CameraPose(Vector3 Position, Vector3 Right, Vector3 Up, Vector3 Forward, bool IsOrthographic)
{
    public CameraPose(Node node, bool isOrthographic)
        : this(node.Position, node.Right, node.Up, node.Forward, isOrthographic) { }
}

/// <summary>Draws a frame: the scene as its cameras see it, and the UI behind and over it.</summary>
static unsafe partial class SceneRenderer
{
    const int ShadowMapSize = 2048,
        MaxLights = 12;

    /// <summary>The number of draw calls in the frame so far, without those of the UI.</summary>
    public static int DrawCallCount;

    static readonly Dictionary<string, ShaderProgram> programs = [];
    static uint shadowBuffer,
        shadowMap,
        whiteTexture;
    static readonly List<MeshBatch> usedBatches = [];
    static readonly List<VisibleFloor> floors = [];
    static MeshBatch? floorBatch;

    // The chosen point lights as the shaders read them: position and falloff, and colour.
    static readonly Vector4[] lights = new Vector4[MaxLights],
        lightColors = new Vector4[MaxLights];
    static int lightCount;

    // The frame's rectangle in the current framebuffer.
    static int left,
        bottom,
        width,
        height;

    readonly record struct VisibleFloor(uint Texture, bool IsWater, MeshInstance Instance);

    static void CreateSharedResources()
    {
        if (floorBatch != null)
            return;
        uint pixel = 0xffffffff;
        whiteTexture = Rlgl.LoadTexture(&pixel, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1);
        floorBatch = new(FloorMesh(), isSkinned: false);
    }

    // A flat square with many vertices, so that per-vertex lighting works on it.
    static Mesh FloorMesh()
    {
        const int parts = 32;
        var mesh = new Mesh { Vertices = new Vertex[(parts + 1) * (parts + 1)], Indices = new ushort[parts * parts * 6] };
        for (int i = 0; i < mesh.Vertices.Length; i++)
            mesh.Vertices[i] = new()
            {
                Position = new(i % (parts + 1) / (float)parts - .5f, i / (parts + 1) / (float)parts - .5f, 0),
                Normal = -Vector3.UnitZ,
                Red = 255,
                Green = 255,
                Blue = 255,
                AmbientOcclusion = 255,
                Weight0 = 255,
            };
        for (int i = 0; i < parts * parts; i++)
        {
            int a = i / parts * (parts + 1) + i % parts,
                c = a + parts + 2;
            ((ReadOnlySpan<ushort>)[(ushort)a, (ushort)(a + 1), (ushort)c, (ushort)a, (ushort)c, (ushort)(c - 1)]).CopyTo(mesh.Indices.AsSpan(i * 6));
        }
        return mesh;
    }

    // Returns the shader for one kind of object, and creates it on the first request. It has only the code that this kind needs, because without a GPU every line costs time.
    static ShaderProgram GetProgram(string pixelCode, params string[] defines)
    {
        string key = string.Join(' ', defines);
        if (!programs.TryGetValue(key, out var program))
            programs[key] = program = new(ShaderSource.ModelVertexShader, pixelCode, defines);
        return program;
    }

    static SceneRenderer() => Host.Ended += ForgetGpuResources;

    // Called when the window has closed, and the GPU resources are gone with it.
    static void ForgetGpuResources()
    {
        programs.Clear();
        shaderWarmUps.Clear();
        (floorBatch, shadowBuffer) = (null, 0);
        (sceneBuffer, sceneBufferSize) = (0, default);
    }

    /// <summary>Draws the frame into a rectangle of the window. If assets are still being made, waits for them a while, and draws the frame again when they are ready.</summary>
    public static void Draw(int left, int bottom, int width, int height)
    {
        uint target = Rlgl.GetActiveFramebuffer();
        try
        {
            PendingAssets.BeginFrame();
            do Draw(target, left, bottom, width, height);
            while (PendingAssets.WaitForAssets());
        }
        finally
        {
            Rlgl.EnableFramebuffer(target); // after an exception another framebuffer may be active
        }
    }

    static void Draw(uint target, int left, int bottom, int width, int height)
    {
        DrawCallCount = 0;
        usedBatches.Clear();
        floors.Clear();
        PendingAssets.Clear();
        CreateSharedResources();
        Rlgl.DrawRenderBatchActive();
        bool small = GraphicsQuality.ResolutionScale < 1 || Window.IsAntialiased && !GraphicsQuality.HasShadows;
        (SceneRenderer.left, SceneRenderer.bottom, SceneRenderer.width, SceneRenderer.height) = small
            ? (0, 0, (int)(width * GraphicsQuality.ResolutionScale), (int)(height * GraphicsQuality.ResolutionScale))
            : (left, bottom, width, height);
        if (small)
            Rlgl.EnableFramebuffer(GetSceneBuffer());
        if (shaderWarmUps.TryDequeue(out var rehearse))
            rehearse();
        FloorTextures.UploadNext();
        var sun = Sun.EnabledSuns.Count > 0 ? Sun.EnabledSuns[^1] : null;
        Clear(new(0, 0, 1, 1), sun?.FogColor ?? 0);
        FindCanvasRenderers();
        Atlas.ClearIfFull();
        UIRenderer.DrawBehindScene();
        bool hasShadowMap = false;
        var cameras = Camera.EnabledCameras.OrderBy(c => c.Order).ToArray();
        foreach (var camera in cameras)
            if (!IsOverlay(camera) && !Screen.IsSceneCovered)
                Draw(camera, sun, ref hasShadowMap);
        (SceneRenderer.left, SceneRenderer.bottom, SceneRenderer.width, SceneRenderer.height) = (left, bottom, width, height);
        if (small)
        {
            Rlgl.EnableFramebuffer(target);
            RestoreViewport();
            QuadBatch.Add(sceneTexture, 0, new(-1, -1, 0), new(1, -1, 0), new(1, 1, 0), new(-1, 1, 0), new(0, 1, 1, 0), 0xffffffff);
            QuadBatch.Draw(Matrix4x4.Identity);
        }
        UIRenderer.DrawOverScene();
        foreach (var camera in cameras)
            if (IsOverlay(camera))
                Draw(camera, null, ref hasShadowMap);
    }

    // An orthographic camera that isn't the main camera draws effects in front of the UI.
    static bool IsOverlay(Camera camera) => camera is { IsOrthographic: true, IsMain: false };

    static uint sceneBuffer,
        sceneTexture,
        sceneDepth;
    static (int, int) sceneBufferSize;

    // Returns the framebuffer into which the scene is drawn when it gets fewer pixels than the window, or no antialiasing. It is created again when the frame's size has changed.
    static uint GetSceneBuffer()
    {
        if (sceneBufferSize == (width, height))
            return sceneBuffer;
        if (sceneBuffer != 0)
        {
            Rlgl.UnloadTexture(sceneTexture);
            Rlgl.UnloadTexture(sceneDepth);
            Rlgl.UnloadFramebuffer(sceneBuffer);
        }
        sceneBufferSize = (width, height);
        sceneBuffer = Rlgl.LoadFramebuffer();
        sceneTexture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(sceneTexture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(sceneTexture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        sceneDepth = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(sceneBuffer, sceneTexture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(sceneBuffer, sceneDepth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        return sceneBuffer;
    }

    /// <summary>Sets the GPU's viewport to the whole frame again, after a camera has drawn to a part of it.</summary>
    public static void RestoreViewport() => Rlgl.Viewport(left, bottom, width, height);

    // Clears a part of the frame: the depth, and if a colour is given also the pixels.
    static void Clear(Vector4 view, uint? color)
    {
        int x = left + (int)(view.X * width),
            y = bottom + (int)(view.Y * height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(x, y, (int)MathF.Ceiling(view.Z * width), (int)MathF.Ceiling(view.W * height));
        Rlgl.EnableDepthMask();
        if (color is { } rgb)
            Rlgl.ClearColor((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, 255);
        else
            Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableScissorTest();
    }

    static void Draw(Camera camera, Sun? sun, ref bool hasShadowMap)
    {
        if (camera.LayerMask == 0)
            return;
        var eye = new CameraPose(camera.Node, camera.IsOrthographic);
        bool castsShadows = sun is { ShadowAreaWidth: > 0 } && !camera.IsOrthographic && !hasShadowMap && GraphicsQuality.HasShadows;
        FindModelsShownThroughWalls(camera);
        CollectVisibleObjects(camera, eye, castsShadows);
        if (usedBatches.Count == 0 && floors.Count == 0 && !QuadBatch.HasQuads)
            return;
        Clear(camera.Viewport, null);
        var toSun = sun != null ? -sun.Node.Forward : Vector3.Normalize(new(-.4f, .6f, -.7f));
        var middle = LightingCenter(camera, eye, sun);
        var sunViewProjection = castsShadows
            ? SunViewProjection(toSun, middle, MathF.Min(sun!.ShadowAreaWidth, VisibleGroundWidth(camera, Vector3.Distance(eye.Position, middle))))
            : default;
        ChooseLights(middle);
        UploadInstancesAndBones();
        if (castsShadows)
        {
            DrawShadowMap(sunViewProjection);
            hasShadowMap = true;
        }
        Rlgl.Viewport(
            left + (int)(camera.Viewport.X * width),
            bottom + (int)(camera.Viewport.Y * height),
            (int)(camera.Viewport.Z * width),
            (int)(camera.Viewport.W * height)
        );
        DrawCollectedObjects(new(camera.ViewMatrix * camera.ProjectionMatrix, eye, sun, toSun, castsShadows, sunViewProjection));
        if (camera.Get<Darkness>() is { IsEnabledInScene: true } darkness)
            darkness.Draw(new(left, bottom), (float)height / Screen.Height);
    }

    // Collects everything the camera sees, and with shadows also what may cast one into view.
    static void CollectVisibleObjects(Camera camera, CameraPose eye, bool withShadowCasters)
    {
        const float longestShadow = 4;
        var (fromWorld, halfViewSize) = (camera.ViewMatrix, camera.HalfViewSize);
        foreach (var renderer in Renderer.EnabledRenderers)
        {
            if ((camera.LayerMask >> renderer.Node.Layer & 1) == 0 || renderer.IsHidden || renderer.Alpha <= 0)
                continue;
            var (center, radius) = BoundingSphere(renderer);
            if (withShadowCasters && renderer is Model or StaticBatchRenderer)
                radius += longestShadow;
            if (!camera.SeesSphere(center, radius, fromWorld, halfViewSize) || renderer.IsInCanvas)
                continue;
            if (renderer is WorldText text)
                AddLabel(text, camera);
            else
                Add(renderer, eye);
        }
        if (camera.IsMain)
            Decals.AddQuads();
    }

    // The point around which shadows and lamps are drawn: where the middle of the view meets the ground, or a nearer point if that is too far away.
    static Vector3 LightingCenter(Camera camera, CameraPose eye, Sun? sun)
    {
        var middle = camera.ScreenToPlane(
            new((camera.Viewport.X + camera.Viewport.Z / 2) * Screen.Width, (camera.Viewport.Y + camera.Viewport.W / 2) * Screen.Height)
        );
        var ahead = middle - eye.Position;
        float farthest = sun?.ShadowAreaWidth * (Vector3.Dot(eye.Forward, Vector3.UnitZ) > .5f ? 1 : .7f) ?? 20;
        return Vector3.Dot(ahead, eye.Forward) < 0 || ahead.Length() > farthest ? eye.Position + eye.Forward * farthest : middle;
    }

    // About how wide the ground in view is at this distance. A camera with a narrow field of view sees little of it.
    static float VisibleGroundWidth(Camera camera, float distance) => distance * (camera.HalfViewSize.Y < .3f ? camera.HalfViewSize.Y * 2.8f : 1.7f);

    /// <summary>The camera and the lighting with which models and floors are drawn.</summary>
    readonly record struct RenderView(Matrix4x4 ViewProjection, CameraPose Eye, Sun? Sun, Vector3 ToSun, bool HasShadows, Matrix4x4 SunViewProjection)
    {
        /// <summary>Activates the shader for one kind of object, and sets the values that are the same for all its objects.</summary>
        public ShaderProgram UseProgram(string kind)
        {
            // Light is computed for each pixel where there are shadows, and on floors always if the computer is fast enough for shadows. Otherwise it is computed for each vertex.
            var program = SceneRenderer.GetProgram(
                ShaderSource.ModelPixelShader,
                kind,
                HasShadows || GraphicsQuality.HasShadows && kind is ("TEXTURED" or "WATER") ? "PER_PIXEL" : "PER_VERTEX",
                HasShadows ? "SHADOWS"
                    : GraphicsQuality.HasShadows ? "NO_SHADOWS"
                    : "NO_GPU"
            );
            program.Use();
            program.Set("viewProjection", ViewProjection);
            program.Set("sunMatrix", SunViewProjection);
            program.Set("bones", 0);
            program.Set("shadowMap", 1);
            program.Set("floorTexture", 2);
            program.Set("isOrthographic", Eye.IsOrthographic ? 1 : 0);
            program.Set("eye", Eye.Position);
            program.Set("forward", Eye.Forward);
            program.Set("opening", opening);
            program.Set("toSun", ToSun);
            program.Set("sunColor", ToLinear(Sun?.Color ?? 0xffe2b8) * (Sun?.Strength ?? 1) * 1.6f);
            program.Set("skyColor", ToLinear(Sun?.SkyColor ?? 0x8fa6c8) * 1.3f);
            program.Set("fog", Sun == null ? new Vector4(1e6f, 1e7f, 0, 0) : new Vector4(Sun.FogStart, Sun.FogEnd, 0, 0));
            program.Set("fogColor", new Vector4(ToRgb(Sun?.FogColor ?? 0), 1));
            program.Set("time", (float)(Time.Total % 3600));
            program.Set("lightCount", lightCount);
            program.Set("lights", lights);
            program.Set("lightColors", lightColors);
            return program;
        }
    }

    // Draws everything that has been collected for this view.
    static void DrawCollectedObjects(in RenderView view)
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        if (view.HasShadows)
            ShaderProgram.BindTexture(1, shadowMap);
        ShaderProgram.BindTexture(0, boneTexture);
        DrawModels(view, ModelGroup.Opaque);
        DrawFloors(view);
        Rlgl.EnableColorBlend();
        DrawOpenModels(view);
        if (usedBatches.Exists(static b => b.Has(ModelGroup.Transparent)))
        {
            Rlgl.SetBlendMode(BlendMode.Alpha);
            ShaderProgram.BindTexture(0, boneTexture);
            DrawModels(view, ModelGroup.Transparent);
        }
        DrawModelsThroughWalls(view);
        Rlgl.DisableVertexArray();
        for (int i = 2; i >= 0; i--)
        {
            Rlgl.ActiveTextureSlot(i);
            Rlgl.DisableTexture();
        }
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
        usedBatches.Clear();
        QuadBatch.Draw(view.ViewProjection);
        Rlgl.DisableDepthTest();
    }

    static void DrawModels(in RenderView view, ModelGroup group)
    {
        foreach (bool isSkinned in (ReadOnlySpan<bool>)[false, true])
        {
            if (!usedBatches.Exists(b => b.IsSkinned == isSkinned && b.Has(group)))
                continue;
            view.UseProgram(isSkinned ? "SKINNED" : "RIGID");
            foreach (var batch in usedBatches)
            {
                if (batch.IsSkinned != isSkinned)
                    continue;
                if (group == ModelGroup.Opaque)
                    batch.DrawOpaque(view.ViewProjection);
                else
                    batch.Draw(group);
            }
        }
    }

    static void DrawFloors(in RenderView view)
    {
        if (floors.Count == 0)
            return;
        Rlgl.DisableBackfaceCulling();
        bool? water = null;
        foreach (var floor in floors)
        {
            if (water != floor.IsWater)
                view.UseProgram(floor.IsWater ? "WATER" : "TEXTURED");
            water = floor.IsWater;
            ShaderProgram.BindTexture(2, floor.Texture);
            floorBatch!.OpaqueWithoutShadow.Add(floor.Instance);
            floorBatch.UploadInstances();
            floorBatch.Draw(ModelGroup.Opaque);
        }
        Rlgl.EnableBackfaceCulling();
        floors.Clear();
    }

    static uint boneTexture;

    // Sends the collected instances and bones to the GPU.
    static void UploadInstancesAndBones()
    {
        foreach (var batch in usedBatches)
            batch.UploadInstances();
        boneTexture = BoneTexture.Upload();
    }

    // ---- collecting what is drawn ----

    static void AddLabel(WorldText text, Camera camera)
    {
        if (text.Text == "")
            return;
        var at = text.Node.Position;
        var (low, high) = (camera.WorldToScreen(at), camera.WorldToScreen(at + camera.Node.Up * text.Height * text.Node.WorldScale.Y));
        UIRenderer.AddLabel(text.Text, text.FontLanguage, new(low.X, low.Y), high.Y - low.Y, text.Tint, text.Alpha);
    }

    // The sphere around what the renderer draws, in the world.
    static (Vector3, float) BoundingSphere(Renderer renderer)
    {
        var (center, radius) = renderer.BoundingSphere;
        var scale = Vector3.Abs(renderer.Node.WorldScale);
        return (Vector3.Transform(center, renderer.Node.Matrix), radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }

    static void Add(Renderer renderer, CameraPose eye)
    {
        if (renderer.StandIn is { IsNeeded: true } standIn)
        {
            foreach (var other in standIn.RenderersInPlaceOf(renderer))
                Add(other, eye);
            return;
        }
        switch (renderer)
        {
            case Model model:
                Add(model, eye);
                break;
            case StaticBatchRenderer batch:
                Add(batch);
                break;
            case Floor floor:
                Add(floor);
                break;
            default:
                renderer.AddQuads(eye);
                break;
        }
    }

    static void Add(Floor floor)
    {
        uint texture = floor.IsWater ? whiteTexture : FloorTextures.GetTexture(floor);
        if (texture == 0)
            return;
        var instance = new MeshInstance { TintFlashGlowAlpha = new(floor.Tint, 0, 0, 1) };
        instance.SetMatrix(Matrix4x4.CreateScale(new Vector3(floor.Size, 1)) * floor.Node.Matrix);
        floors.Add(new(texture, floor.IsWater, instance));
    }

    // Adds the batch to those that are drawn, and returns it.
    static MeshBatch MarkUsed(MeshBatch batch)
    {
        if (!usedBatches.Contains(batch))
            usedBatches.Add(batch);
        return batch;
    }

    static void Add(StaticBatchRenderer renderer)
    {
        if (renderer.Batch is not { } things)
            return;
        foreach (var batch in things.GetMeshBatches())
        {
            var instance = new MeshInstance { TintFlashGlowAlpha = new(renderer.Tint & 0xffffff, 0, 0, 1) };
            instance.SetMatrix(renderer.Node.Matrix);
            MarkUsed(batch).ShadowCasters.Add(instance);
        }
    }

    static uint PackColor(Vector4 color)
    {
        color = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255;
        return (uint)color.X << 16 | (uint)color.Y << 8 | (uint)color.Z;
    }

    static void Add(Model model, CameraPose eye)
    {
        if (model.Asset is not { } asset)
            return;
        var driver = asset.Rig == null ? null : model.Node.GetAbove<Animator>();
        var set = driver?.ClipSet is { Rig: { } rig } known && rig.IsCompatible(asset.Rig!) ? known : null;
        if (asset.GetBatch(model.IsDetailed) is not { } batch)
            return;
        var instance = new MeshInstance
        {
            TintFlashGlowAlpha = new(model.Tint & 0xffffff, model.Flash, model.Glow, model.Alpha),
            RimFlashBoneRow = new(0, 0, asset.Rig == null ? 0 : BoneTexture.AddModel(set == null ? null : driver, model.Node.Matrix), model.Openness),
        };
        if (asset.Rig == null)
            instance.SetMatrix(model.Node.Matrix);
        if (model.GetShaderValue(Model.BlinkSpeed).X is > 0 and var speed)
            instance.RimFlashBoneRow.Y = .3f + .3f * MathF.Sin((float)Time.Total * speed);
        if (model.GetShaderValue(Model.RimColor) is { W: > 0 } rim)
            instance.RimFlashBoneRow.X = rim is { X: 0, Y: 0, Z: 0 } ? 0x64501a : PackColor(rim);
        if (model.GetShaderValue(Model.NightLight).X is > 0 and var night)
            instance.TintFlashGlowAlpha.Z += night * .25f;
        MarkUsed(batch);
        if (model.Alpha >= 1 && modelsShownThroughWalls.Contains(model))
            instancesShownThroughWalls.Add((batch, instance));
        (
            model.Alpha < 1 ? batch.Transparent
            : IsInFrontOfOpening(model, eye) ? batch.Open
            : model.CastsShadow ? batch.ShadowCasters
            : batch.OpaqueWithoutShadow
        ).Add(instance);
        if (model.CastsShadow && !GraphicsQuality.HasShadows && !model.IsInCanvas)
            QuadBatch.AddBlobShadow(model);
    }
}
