using Raylib_cs;

namespace Vornic.Engine;

/// <summary>The camera's position and axes, for quads that face it.</summary>
readonly record struct CameraPose(Vector3 Position, Vector3 Right, Vector3 Up, Vector3 Forward, bool IsOrthographic)
{
    public CameraPose(Node node, bool flat)
        : this(node.Position, node.Right, node.Up, node.Forward, flat) { }
}

/// <summary>Draws what the cameras see: shadows, models, floors, then everything flat or transparent.</summary>
static unsafe partial class SceneRenderer
{
    const int ShadowMapSize = 2048,
        MaxLights = 12;

    public static int DrawCalls;

    static readonly Dictionary<string, ShaderProgram> programs = [];
    static uint shadowBuffer,
        shadowMap,
        whiteTexture;
    static readonly List<MeshBatch> usedBatches = [];
    static readonly List<FloorDraw> floors = [];
    static MeshBatch? floorBatch;
    static readonly Vector4[] lights = new Vector4[MaxLights],
        lightColors = new Vector4[MaxLights];
    static int lightCount;

    // The frame's rectangle in the current framebuffer.
    static int left,
        bottom,
        width,
        height;

    readonly record struct FloorDraw(uint Texture, bool IsWater, Instance Place);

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

    // Each kind of object has a shader with only the code it needs. Without a GPU every line costs time.
    static ShaderProgram GetProgram(string pixelCode, params string[] defines)
    {
        string key = string.Join(' ', defines);
        if (!programs.TryGetValue(key, out var program))
            programs[key] = program = new(ShaderSource.ModelVertex, pixelCode, defines);
        return program;
    }

    static SceneRenderer() => Host.Ended += Reset;

    static void Reset()
    {
        programs.Clear();
        shaderWarmUps.Clear();
        (floorBatch, shadowBuffer) = (null, 0);
        (scaledBuffer, scaledSize) = (0, default);
    }

    /// <summary>Draws the frame into a rectangle of the window.</summary>
    public static void Draw(int left, int bottom, int width, int height)
    {
        uint target = Rlgl.GetActiveFramebuffer();
        try
        {
            PendingAssets.BeginFrame();
            do Draw(target, left, bottom, width, height);
            while (PendingAssets.Wait());
        }
        finally
        {
            Rlgl.EnableFramebuffer(target); // after an exception another framebuffer may be active
        }
    }

    static void Draw(uint target, int left, int bottom, int width, int height)
    {
        DrawCalls = 0;
        usedBatches.Clear();
        floors.Clear();
        PendingAssets.Clear();
        CreateSharedResources();
        Rlgl.DrawRenderBatchActive();
        bool small = Quality.ResolutionScale < 1 || Window.IsAntialiased && !Quality.HasShadows;
        (SceneRenderer.left, SceneRenderer.bottom, SceneRenderer.width, SceneRenderer.height) = small
            ? (0, 0, (int)(width * Quality.ResolutionScale), (int)(height * Quality.ResolutionScale))
            : (left, bottom, width, height);
        if (small)
            Rlgl.EnableFramebuffer(ScaledBuffer());
        if (shaderWarmUps.TryDequeue(out var rehearse))
            rehearse();
        FloorTextures.UploadNext();
        var sun = Sun.EnabledSuns.Count > 0 ? Sun.EnabledSuns[^1] : null;
        Clear(new(0, 0, 1, 1), sun?.FogColor ?? 0);
        FindCanvasRenderers();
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
            QuadBatch.Add(scaledTexture, 0, new(-1, -1, 0), new(1, -1, 0), new(1, 1, 0), new(-1, 1, 0), new(0, 1, 1, 0), 0xffffffff);
            QuadBatch.Draw(Matrix4x4.Identity);
        }
        UIRenderer.DrawOverScene();
        foreach (var camera in cameras)
            if (IsOverlay(camera))
                Draw(camera, null, ref hasShadowMap);
    }

    // An orthographic camera that isn't the main camera draws effects in front of the UI.
    static bool IsOverlay(Camera camera) => camera is { IsOrthographic: true, IsMain: false };

    static uint scaledBuffer,
        scaledTexture,
        scaledDepth;
    static (int, int) scaledSize;

    // A framebuffer for the scene, when it is drawn with fewer pixels than the window has, or without its antialiasing.
    static uint ScaledBuffer()
    {
        if (scaledSize == (width, height))
            return scaledBuffer;
        if (scaledBuffer != 0)
        {
            Rlgl.UnloadTexture(scaledTexture);
            Rlgl.UnloadTexture(scaledDepth);
            Rlgl.UnloadFramebuffer(scaledBuffer);
        }
        scaledSize = (width, height);
        scaledBuffer = Rlgl.LoadFramebuffer();
        scaledTexture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(scaledTexture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(scaledTexture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        scaledDepth = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(scaledBuffer, scaledTexture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(scaledBuffer, scaledDepth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        return scaledBuffer;
    }

    /// <summary>Sets the viewport to the whole frame again.</summary>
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
        bool castsShadows = sun is { ShadowDistance: > 0 } && !camera.IsOrthographic && !hasShadowMap && Quality.HasShadows;
        FindModelsShownThroughCover(camera);
        CollectVisible(camera, eye, castsShadows);
        if (usedBatches.Count == 0 && floors.Count == 0 && !QuadBatch.HasQuads)
            return;
        Clear(camera.Viewport, null);
        var toSun = sun != null ? -sun.Node.Forward : Vector3.Normalize(new(-.4f, .6f, -.7f));
        var middle = ShadowCenter(camera, eye, sun);
        var sunMatrix = castsShadows
            ? SunView(toSun, middle, MathF.Min(sun!.ShadowDistance, VisibleGroundWidth(camera, Vector3.Distance(eye.Position, middle))))
            : default;
        ChooseLights(middle);
        UploadInstances();
        if (castsShadows)
        {
            DrawShadows(sunMatrix);
            hasShadowMap = true;
        }
        Rlgl.Viewport(
            left + (int)(camera.Viewport.X * width),
            bottom + (int)(camera.Viewport.Y * height),
            (int)(camera.Viewport.Z * width),
            (int)(camera.Viewport.W * height)
        );
        DrawAll(new(camera.ViewMatrix * camera.Projection, eye, sun, toSun, castsShadows, sunMatrix));
        if (camera.Get<Darkness>() is { IsEnabledInScene: true } darkness)
            darkness.Draw(new(left, bottom), (float)height / Screen.Height);
    }

    // Collects everything the camera sees, and with shadows also what may cast one into view.
    static void CollectVisible(Camera camera, CameraPose eye, bool withShadowCasters)
    {
        const float longestShadow = 4;
        var (fromWorld, halfViewSize) = (camera.ViewMatrix, camera.HalfViewSize);
        foreach (var renderer in Renderer.EnabledRenderers)
        {
            if ((camera.LayerMask >> renderer.Node.Layer & 1) == 0 || renderer.Alpha <= 0)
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

    // The centre of the lit area: the middle of the view on the ground, or a nearer point when the camera looks along the street.
    static Vector3 ShadowCenter(Camera camera, CameraPose eye, Sun? sun)
    {
        var middle = camera.ScreenToPlane(
            new((camera.Viewport.X + camera.Viewport.Z / 2) * Screen.Width, (camera.Viewport.Y + camera.Viewport.W / 2) * Screen.Height)
        );
        var ahead = middle - eye.Position;
        float farthest = sun?.ShadowDistance * (Vector3.Dot(eye.Forward, Vector3.UnitZ) > .5f ? 1 : .7f) ?? 20;
        return Vector3.Dot(ahead, eye.Forward) < 0 || ahead.Length() > farthest ? eye.Position + eye.Forward * farthest : middle;
    }

    // How much of the ground is in view at this distance. A camera with a narrow field of view sees little of it.
    static float VisibleGroundWidth(Camera camera, float distance) => distance * (camera.HalfViewSize.Y < .3f ? camera.HalfViewSize.Y * 2.8f : 1.7f);

    /// <summary>The camera and the lighting with which a frame is drawn.</summary>
    readonly record struct RenderView(Matrix4x4 ViewProjection, CameraPose Eye, Sun? Sun, Vector3 ToSun, bool HasShadows, Matrix4x4 SunMatrix)
    {
        public ShaderProgram UseProgram(string kind)
        {
            // Lighting is per pixel only where there is time for shadows.
            var program = SceneRenderer.GetProgram(
                ShaderSource.ModelPixel,
                kind,
                HasShadows || Quality.HasShadows && kind is ("TEXTURED" or "WATER") ? "PER_PIXEL" : "PER_VERTEX",
                HasShadows ? "SHADOWS"
                    : Quality.HasShadows ? "NO_SHADOWS"
                    : "NO_GPU"
            );
            program.Use();
            program.Set("viewProjection", ViewProjection);
            program.Set("sunMatrix", SunMatrix);
            program.Set("bones", 0);
            program.Set("shadowMap", 1);
            program.Set("floorTexture", 2);
            program.Set("isOrthographic", Eye.IsOrthographic ? 1 : 0);
            program.Set("eye", Eye.Position);
            program.Set("forward", Eye.Forward);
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

    static void DrawAll(in RenderView view)
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        if (view.HasShadows)
            ShaderProgram.BindTexture(1, shadowMap);
        ShaderProgram.BindTexture(0, boneTexture);
        DrawModels(view, transparent: false);
        DrawFloors(view);
        if (usedBatches.Exists(static b => b.HasTransparent))
        {
            Rlgl.EnableColorBlend();
            Rlgl.SetBlendMode(BlendMode.Alpha);
            ShaderProgram.BindTexture(0, boneTexture);
            DrawModels(view, transparent: true);
        }
        DrawModelsThroughCover(view);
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

    static void DrawModels(in RenderView view, bool transparent)
    {
        foreach (bool isSkinned in (ReadOnlySpan<bool>)[false, true])
        {
            if (!usedBatches.Exists(b => b.IsSkinned == isSkinned && (!transparent || b.HasTransparent)))
                continue;
            view.UseProgram(isSkinned ? "SKINNED" : "RIGID");
            foreach (var batch in usedBatches)
            {
                if (batch.IsSkinned != isSkinned)
                    continue;
                if (!transparent)
                    batch.DrawOpaque(view.ViewProjection);
                else if (batch.HasTransparent)
                    batch.DrawTransparent();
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
            floorBatch!.NonCasters.Add(floor.Place);
            floorBatch.Upload();
            floorBatch.DrawOpaque();
        }
        Rlgl.EnableBackfaceCulling();
        floors.Clear();
    }

    static uint boneTexture;

    // Sends the collected instances and bones to the GPU.
    static void UploadInstances()
    {
        foreach (var batch in usedBatches)
            batch.Upload();
        boneTexture = BoneTexture.Upload();
    }

    // ---- collecting ----

    static void AddLabel(WorldText text, Camera camera)
    {
        if (text.Text == "")
            return;
        var at = text.Node.Position;
        var (low, high) = (camera.ToScreen(at), camera.ToScreen(at + camera.Node.Up * text.Height * text.Node.WorldScale.Y));
        UIRenderer.AddLabel(text.Text, text.Font, new(low.X, low.Y), high.Y - low.Y, text.Tint, text.Alpha);
    }

    static (Vector3, float) BoundingSphere(Renderer renderer)
    {
        var (center, radius) = renderer.BoundingSphere;
        var scale = Vector3.Abs(renderer.Node.WorldScale);
        return (Vector3.Transform(center, renderer.Node.Matrix), radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }

    static void Add(Renderer renderer, CameraPose eye)
    {
        switch (renderer)
        {
            case Model model:
                Add(model);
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
        var instance = new Instance { TintFlashGlowAlpha = new(floor.Tint, 0, 0, 1) };
        instance.SetMatrix(Matrix4x4.CreateScale(new Vector3(floor.Size, 1)) * floor.Node.Matrix);
        floors.Add(new(texture, floor.IsWater, instance));
    }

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
            var instance = new Instance { TintFlashGlowAlpha = new(renderer.Tint & 0xffffff, 0, 0, 1) };
            instance.SetMatrix(renderer.Node.Matrix);
            MarkUsed(batch).ShadowCasters.Add(instance);
        }
    }

    static uint PackColor(Vector4 color)
    {
        color = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255;
        return (uint)color.X << 16 | (uint)color.Y << 8 | (uint)color.Z;
    }

    static void Add(Model model)
    {
        if (model.Asset is not { } asset)
            return;
        var driver = asset.Rig == null ? null : model.Node.GetAbove<Animator>();
        var set = driver?.ClipSet is { Rig: { } rig } known && rig.IsCompatible(asset.Rig!) ? known : null;
        if (asset.GetBatch(model.IsDetailed) is not { } batch)
            return;
        var instance = new Instance
        {
            TintFlashGlowAlpha = new(model.Tint & 0xffffff, model.Flash, model.Glow, model.Alpha),
            RimFlashBoneRow = new(0, 0, asset.Rig == null ? 0 : BoneTexture.Add(set == null ? null : driver, model.Node.Matrix), 0),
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
        if (model.Alpha >= 1 && modelsShownThroughCover.Contains(model))
            seeThroughInstances.Add((batch, instance));
        (
            model.Alpha < 1 ? batch.Transparent
            : model.CastsShadow ? batch.ShadowCasters
            : batch.NonCasters
        ).Add(instance);
        if (model.CastsShadow && !Quality.HasShadows && !model.IsInCanvas)
            QuadBatch.AddBlobShadow(model);
    }
}
