namespace Vornic;

/// <summary>A panel that tests whether templates and pictures can be loaded.</summary>
public sealed class AssetLoadTest : UIView
{
    public Image Image1 = null!,
        Image2 = null!,
        Image3 = null!;

    protected override void OnCreate() => Get<Canvas>()!.Camera = General.uiCamera;

    protected override void OnStart()
    {
        foreach (var (image, sprite) in new[] { (Image1, "boss"), (Image2, "icon_jiu1"), (Image3, "btn_gulebu_ghjl") })
            AssetHelper.SetAtlasSprite(image, ResPathDef.TestAtlas, sprite, isPerfectPixel: true);
    }
}
