namespace Vornic.Content;

/// <summary>
/// The picture of a stage on the stage map: three models in front of the chapter's skyline, in the stage's light. Each stage's own file calls
/// Paint.
/// </summary>
static class Postcard
{
    public const int Width = 370,
        Height = 194;
    const float Horizon = 118;

    /// <param name="main">The large model in the middle, typical of the stage. The other two are smaller and in front of it.</param>
    public static void Paint(Brush b, TimeOfDay hour, string main, string left, string right)
    {
        var vista = Vista.Of($"{TemplateHelper.PassData.Get(StageOf(b))?.sceneID ?? 1}");
        var view = vista with { Sky = Brush.Mix(vista.Sky, hour.Sky, .7f), Glow = Brush.Mix(hour.Haze, hour.Sun, .45f) };
        uint light = Brush.Mix(0xffffff, hour.Sun, .5f);
        b.Clipped(
            0,
            0,
            Width,
            Height,
            24,
            b =>
            {
                view.Paint(b, Width, Height, Horizon, scale: .55f, seed: StageOf(b));
                Stand(main, 185, 172, 190, yaw: 35);
                Stand(left, 66, 186, 104, yaw: 50);
                Stand(right, 306, 186, 104, yaw: -35);

                void Stand(string shape, float x, float foot, float size, float yaw)
                {
                    var (low, high) = Models.BoundingBox(shape);
                    float tall = (high.Y - low.Y) / (high - low).Length();
                    string clip = ClipSet.Find(shape)?.ClipNames.FirstOrDefault(name => name is "idle" or "run") ?? "";
                    b.Ink(0x101520, .3f).Oval(x, foot - size * .06f, size * .36f, size * .09f);
                    b.Model(shape, x, foot - size * (.2f + .3f * tall), size, yaw, pitch: 14, clips: clip == "" ? "" : shape, clip: clip, tint: light);
                }
            }
        );
    }

    static int StageOf(Brush b) => int.Parse(b.SpriteName[(b.SpriteName.LastIndexOf('/') + 1)..]);

    [Sprite("Menu/Stage/*", Width, Height)]
    static void Anywhere(Brush b) => Paint(b, TimeOfDay.Evening, "car_burnt", "barrier", "drum");
}
