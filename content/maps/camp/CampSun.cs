namespace Vornic.Content;

/// <summary>Changes the sun into the moon as night falls, with a red dusk in between.</summary>
public sealed class CampSun : Component
{
    public Renderer Ground = null!;

    float shown = -1;

    protected override void OnLateUpdate()
    {
        float night = Ground.GetShaderValue(Model.NightLight).X;
        if (night == shown)
            return;
        shown = night;
        var sun = Get<Sun>()!;
        (sun.Color, sun.SkyColor, sun.FogColor) = (Hue(0xffe8c4, 0xff9450, 0x7c9cff), Hue(0x93a8c8, 0x8a76a8, 0x38508c), Hue(0xa8b4ac, 0xb07a6c, 0x161c3c));
        sun.Strength = float.Lerp(.84f, .2f, night);

        uint Hue(uint day, uint dusk, uint dark) => night < .5f ? Brush.Mix(day, dusk, night * 2) : Brush.Mix(dusk, dark, night * 2 - 1);
    }
}
