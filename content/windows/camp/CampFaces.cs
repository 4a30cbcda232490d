/*
 * Draws the survivors' faces, one for each number that matches the star in the sprite's path. Face
 * paints the outlined yellow head and then picks an expression by that number. The expression is a
 * chain of small Brush extensions for eyes and mouths, each returning the brush, so that an arm of
 * the switch can go on with other shapes.
 */
namespace Vornic.Content;

/// <summary>The smileys that survivors show. The survivors' table refers to them by number.</summary>
static class CampFaces
{
    const uint Line = 0x5a3408;

    [Sprite("UI/Icon/Camp/face_*")]
    static void Face(Brush b)
    {
        // The ink set here stays on the brush for the eyes and mouth. An arm that changes it must
        // do so after the dark parts.
        b.Outlined(6, b => b.Gradient(0xffe680, 0xf5a82a, 12, 116).Dot(64, 64, 52), drop: 3).Ink(Line);
        // Painting happens while the chosen arm is evaluated, so the resulting brush can be
        // dropped.
        _ = b.WildcardMatch switch
        {
            "1" => b.Glad().Grin(), // laughing
            "2" => b.Open().Grin(), // happy
            "3" => b.Glad().Smile().Ink(0xff7a6a, .7f).Oval(32, 74, 11, 8).Oval(96, 74, 11, 8), // cosy
            "4" => b.Open().Oval(64, 88, 12, 15), // amazed
            "5" => b.Smile().Ink(0xf0305a).Heart(42).Heart(86), // in love
            "6" => b.Shut().Oval(64, 88, 8, 9).Ink(0x3a8ae8).Line(7, 92, 10, 116, 10, 92, 34, 116, 34), // sleepy
            "7" => b.Glad().Smile().Ink(0xf0566a).Oval(78, 94, 11, 13), // tasty
            "8" => b.Open().Line(7, 42, 90, 53, 82, 64, 90, 75, 82, 86, 90).Ink(0x58c0ff).Path("M102 22 C114 42 112 54 102 54 C92 54 90 42 102 22 Z"), // scared
            "9" => b.Shut().Dot(60, 88, 8).Ink(0x7b3ccd).Oval(98, 102, 13, 10).Box(104, 62, 7, 40).Box(104, 62, 20, 11, 3), // singing
            "10" => b.Smile().Ink(0x191d29).Box(22, 42, 38, 26, 9).Box(68, 42, 38, 26, 9).Box(20, 42, 88, 8), // cool
            _ => throw new KeyNotFoundException($"There is no face {b.WildcardMatch}."),
        };
    }

    static Brush Open(this Brush b) => b.Oval(44, 54, 7, 10).Oval(84, 54, 7, 10);

    static Brush Glad(this Brush b) => b.Arc(44, 58, 10, 190, 160, 7).Arc(84, 58, 10, 190, 160, 7);

    static Brush Shut(this Brush b) => b.Arc(44, 52, 10, 10, 160, 7).Arc(84, 52, 10, 10, 160, 7);

    static Brush Smile(this Brush b) => b.Arc(64, 70, 22, 30, 120, 7);

    static Brush Grin(this Brush b) => b.Path("M36 74 H92 C90 106 38 106 36 74 Z");

    /// <summary>
    /// Two dots make the lobes and a triangle the tip. Heart(42) has lobes at 34 and 50 and ends at
    /// (42, 72).
    /// </summary>
    static Brush Heart(this Brush b, float x) => b.Dot(x - 8, 48, 10).Dot(x + 8, 48, 10).Polygon(2, x - 17, 53, x + 17, 53, x, 72);
}
