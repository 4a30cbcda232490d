namespace Vornic;

/// <summary>Keeps the picture between the shapes 9:16 and 1:2; what is left of the screen stays black.</summary>
public static class ScreenAdapter
{
    const float MinAspect = 16 / 9f,
        MaxAspect = 2;

    static float Aspect => (float)Screen.Height / Screen.Width;

    public static void Init() => AdaptCamera(General.uiCamera);

    public static void AdaptCamera(Camera camera)
    {
        float a = Aspect;
        camera.View =
            a < MinAspect ? new((1 - a / MinAspect) / 2, 0, a / MinAspect, 1)
            : a > MaxAspect ? new(0, (1 - MaxAspect / a) / 2, 1, MaxAspect / a)
            : new(0, 0, 1, 1);
    }

    /// <summary>On a wide screen widgets take their scale from the height.</summary>
    public static void AdaptCanvas(Canvas canvas)
    {
        if (Aspect < MinAspect)
            canvas.MatchHeight = 1;
    }
}
