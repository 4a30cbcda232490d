/*
 * On lays the ring down with no light lit, and Show swaps in one of thirteen pictures, which
 * Picture draws with as many lights lit as the name's number says.
 */
namespace Vornic.Content;

/// <summary>A ring of lights on the ground that shows the progress of a countdown.</summary>
static class Dial
{
    const int Lights = 12;
    static readonly string[] names = [.. Enumerable.Range(0, Lights + 1).Select(lit => $"Effect/dial/{lit}")];

    public static SpriteView On(Node parent, float width, float height, uint tint) =>
        GadgetParts.Lid(parent, "dial", names[0], width, height, tint, glows: false).Get<SpriteView>()!;

    /// <summary>
    /// Rounds up, so a part of .01 already lights one lamp and .5 lights six; values outside 0 to 1
    /// end at the first or last picture.
    /// </summary>
    public static void Show(SpriteView dial, float part) => dial.Sprite = Sprites.Find(names[Math.Clamp((int)MathF.Ceiling(part * Lights), 0, Lights)]);

    [Sprite("Effect/dial/*", 128, 128)]
    static void Picture(Brush b)
    {
        int lit = int.Parse(b.WildcardMatch);
        for (int i = 0; i < Lights; i++)
            b.Ink(i < lit ? 0xffffffu : 0x30343c, i < lit ? 1 : .8f).Arc(64, 64, 55, -82 + i * 360f / Lights, 14, 12);
    }
}
