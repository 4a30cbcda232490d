namespace Vornic.Content;

/// <summary>The window that thanks the player after the last stage.</summary>
static class ThanksWindow
{
    const int ThanksTip = 6034,
        TheEnd = 24590;
    /// <summary>
    /// The layout and the Sprite attribute share this size, so the picture is drawn in the
    /// proportions in which it is shown. They must stay constants, as an attribute accepts nothing
    /// else.
    /// </summary>
    const int Wide = 820,
        High = 640;

    [Template("Prefabs/UI/ThanksUI")]
    static Node Build()
    {
        var window = Kit.Popup<ThanksUI>(out var frame, 900, 1220, TheEnd);
        Kit.HeroPicture(frame, "picture", "Menu/Thanks", Wide, High).PinTop(90);
        Kit.Text(frame, "Tips", 800, 230, 44, tip: ThanksTip, wraps: true).PinTop(752);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: CommonTips.Ok).PinBottom(60);
        return window;
    }

    /// <summary>The final picture: the characters pose for a photograph in front of the laboratory, and the zombies sleep on its lawn.</summary>
    [Sprite("Menu/Thanks/*", Wide, High)]
    static void Morning(Brush b) =>
        b.Clipped(
            0,
            0,
            Wide,
            High,
            32,
            b =>
            {
                const float horizon = 330;
                var vista = Vista.Of("8") with { Far = 0xb098b0, Near = 0x586c98 };
                b.Gradient(0x6cb0e0, 0xffdca0, 0, horizon).Box(0, 0, Wide, horizon);
                b.RadialGradient(Brush.Rgb(0xfff8d8), Brush.Rgb(0xffe0a0, 0), 690, 190, 260).Dot(690, 190, 260).Ink(0xfffbe8).Dot(690, 190, 56); // sun
                // The radii run from 440 down to 392 in steps of 12, the same as the line width,
                // so the bands touch. The center lies below the horizon, where the lawn painted
                // later covers the ends.
                foreach (var (i, color) in ((uint[])[0xff7060, 0xffc050, 0x70e090, 0x60a8ff, 0xb080f0]).Index())
                    b.Ink(color, .4f).Arc(410, 470, 440 - i * 12, 180, 180, 12); // rainbow
                // From the first puff to the last, the radius grows from 14 to 44 and the opacity
                // falls from .85 to .25. The square root makes the rise slow down.
                for (int i = 0; i < 7; i++)
                    b.Ink(0xd8fff0, .85f - i * .1f).Dot(250 - i * 30, 84 - MathF.Sqrt(i) * 20, 14 + i * 5); // steam
                b.Transformed(250, horizon, 1.45f, 0, b => vista.Skyline(b, vista, new(5)));
                b.Gradient(0x88b868, 0x3c7c50, horizon, High).Box(0, horizon, Wide, High - horizon); // lawn

                Sleeper("dead_conductor", 96, 376, 65);
                Sleeper("dead_scientist", 724, 372, -65);
                Sleeper("dead_hazmat", 84, 500, 80);
                Sleeper("dead_hot_dog", 740, 510, -80);
                Stand("Npc_oldwoman", "survivor_old", "idle", 232, 290, 22);
                Stand("doctor", "hero", "listen", 486, 350, -14);
                // The text that the asterisk matched names the model, so this one method can draw
                // the picture with different heroes.
                Stand(b.WildcardMatch, "hero", "listen", 356, 370, 12);
                Stand("Npc_boy", "survivor", GameConstVal.Greet, 596, 250, -22);

                void Sleeper(string shape, float x, float y, float yaw)
                {
                    b.Model(shape, x, y, 170, yaw, pitch: 25, clips: "napper", clip: "sleep");
                    // Two letters Z, a small one and a larger one above it to the right.
                    b.Ink(0xffffff).Transformed(x, y - 30, 1, -10, b => b.Line(4, 0, 0, 14, 0, 0, 14, 14, 14).Line(5, 22, -28, 42, -28, 22, -8, 42, -8));
                }

                void Stand(string shape, string clips, string clip, float x, float size, float yaw)
                {
                    // All standing figures share this ground line. Each center is raised by .42 of
                    // the size, so a size of 250 is centered at 495 and one of 370 at 444.6.
                    const float foot = 600;
                    b.Ink(0x102818, .3f).Oval(x, foot - 8, size * .2f, size * .05f);
                    b.Model(shape, x, foot - size * .42f, size, yaw, pitch: 6, clips: clips, clip: clip, progress: .4f);
                }
            }
        );
}
