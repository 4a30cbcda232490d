namespace Vornic;

/// <summary>Keeps the picture's aspect ratio between 9:16 and 1:2. The rest of the screen stays black.</summary>
[OutlivesHost]
public static class ScreenAdapter
{
    const float m_MinAspect = 16 / 9f,
        m_MaxAspect = 2;

    /// <summary>Which side the last adapted canvas is scaled by: 0 the width, 1 the height.</summary>
    [Kept]
    public static float MatchWidthOrHeight { get; private set; }

    /// <summary>The size of the picture in pixels, without the black bars.</summary>
    [Kept]
    public static float RealWidth => GetAdaptCameraInfo().Z * Screen.Width;

    [Kept]
    public static float RealHeight => GetAdaptCameraInfo().W * Screen.Height;

    static float m_CurAspect => (float)Screen.Height / Screen.Width;
    static bool IsWide => m_CurAspect < m_MinAspect;

    public static void Init() => AdaptCamera(General.uiCamera);

    public static void AdaptCamera(Camera camera) => camera.Viewport = GetAdaptCameraInfo();

    /// <summary>Scales a canvas by the screen's width, or by its height if the screen is wide.</summary>
    public static void AdaptCanvas(Canvas canvas)
    {
        if (IsWide)
            canvas.HeightFitWeight = MatchWidthOrHeight = 1;
    }

    /// <summary>Adapts the canvases of all windows.</summary>
    [Kept]
    public static void AdaptEditorAllCanvas()
    {
        foreach (var canvas in UIManager.Instance.m_RootNodeTsf.GetAll<Canvas>(includeInactive: true))
            canvas.HeightFitWeight = MatchWidthOrHeight = IsWide ? 1 : 0;
    }

    /// <summary>Left, bottom, width and height of the picture, as parts of the screen.</summary>
    static Vector4 GetAdaptCameraInfo()
    {
        float a = m_CurAspect;
        return a < m_MinAspect ? new((1 - a / m_MinAspect) / 2, 0, a / m_MinAspect, 1)
            : a > m_MaxAspect ? new(0, (1 - m_MaxAspect / a) / 2, 1, m_MaxAspect / a)
            : new(0, 0, 1, 1);
    }
}
