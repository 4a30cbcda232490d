namespace Vornic.Engine;

// Draws the models and effects on UI canvases.
static unsafe partial class SceneRenderer
{
    static readonly List<(Renderer What, Canvas After)> canvasRenderers = [];

    // Finds the models and effects on UI canvases, and after which canvas each is drawn: after its own, or if its order is higher, after the last canvas up to that order.
    static void FindCanvasRenderers()
    {
        canvasRenderers.Clear();
        List<Canvas>? canvases = null;
        foreach (var renderer in Renderer.EnabledRenderers)
        {
            if (renderer.IsHidden || renderer.Alpha <= 0 || renderer.Node.GetAbove<Canvas>() is not { } canvas)
                continue;
            while (!canvas.IsDrawnSeparately)
                canvas = canvas.Node.Parent!.GetAbove<Canvas>()!;
            if (renderer.Order > canvas.Order)
                canvas =
                    (canvases ??= Canvas.UpdateAndGetInDrawingOrder()).FindLast(c => c.IsEnabledInScene && c.IsDrawnSeparately && c.Order <= renderer.Order)
                    ?? canvas;
            canvasRenderers.Add((renderer, canvas));
        }
    }

    /// <summary>Whether any models or effects come right after this canvas in the drawing order.</summary>
    public static bool HasCanvasRenderers(Canvas canvas)
    {
        foreach (var (_, after) in canvasRenderers)
            if (after == canvas)
                return true;
        return false;
    }

    /// <summary>Draws the models and effects that come right after this canvas in the drawing order.</summary>
    public static void DrawCanvasRenderers(Canvas canvas)
    {
        var eye = new CameraPose(new(0, 0, -50), Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, true);
        foreach (var (renderer, after) in canvasRenderers)
            if (after == canvas)
                Add(renderer, eye);
        Clear(new(0, 0, 1, 1), null);
        UploadInstancesAndBones();
        ClearLights();
        RestoreViewport();
        DrawCollectedObjects(new(CanvasViewProjection(canvas), eye, null, Vector3.Normalize(new(-.4f, .6f, -.7f)), false, default));
    }

    static Matrix4x4 CanvasViewProjection(Canvas canvas)
    {
        var to = canvas.RootCanvas.GetPixelTransform();
        return Matrix4x4.CreateScale(to.Z, to.Z, 1)
            * Matrix4x4.CreateTranslation(to.X, to.Y, 50)
            * Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, Screen.Width, 0, Screen.Height, .1f, 100);
    }
}
