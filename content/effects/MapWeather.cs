/*
 * Builds small fields of drifting pictures for the stage map. Every template calls Field with its
 * own numbers; Field lets Drifting.Motes create the motes, then sets their life and spin and
 * returns their node. The pictures are white or pale, so the colour passed to Field decides how
 * they look.
 */
namespace Vornic.Content;

/// <summary>The moving parts of the pictures on the stage map. Each is named after the kinds of cells and the chapter icons that use it.</summary>
static class MapWeather
{
    const string Folder = "Prefabs/Effect/ui/";

    [Template(Folder + "UI_dt1")]
    static Node Leaves() => Field(9, "Effect/Map/Leaf", new(30, 30), 0xd8582a, new(70, -34), life: 2.6f, spin: 170);

    /// <summary>
    /// A drop travels (-55, -220) * .32, about 18 to the left and 70 down. The slope of 55 / 220
    /// nearly matches the 8 / 30 of the line in Drop, so the streak points along its path; change
    /// both together.
    /// </summary>
    [Template(Folder + "UI_dt2_icon9")]
    static Node Rain() => Field(22, "Effect/Map/Drop", new(12, 34), 0xcfe6ff, new(-55, -220), life: .32f);

    [Template(Folder + "UI_dt3_icon4")]
    static Node Gulls() => Field(4, "Effect/Map/Gull", new(44, 22), 0xffffff, new(22, 5), life: 3.6f);

    [Template(Folder + "UI_dt4")]
    static Node Embers() => Field(16, "Kit/Flat", new(8, 8), 0xffb060, new(18, 56), life: 1.7f, spin: 200);

    /// <summary>
    /// The default velocity is zero, so glints stay where they appear.
    /// </summary>
    [Template(Folder + "UI_icon1367")]
    static Node Glints() => Field(4, "Effect/Map/Glint", new(30, 30), 0xfff3d6, default, life: 1.3f, spin: 60);

    static Node Field(int count, string sprite, Vector2 size, uint color, Vector2 velocity, float life, float spin = 0)
    {
        var motes = Drifting.Motes(null, "weather", 100, 100, count, sprite, size, color, velocity);
        (motes.Life, motes.Spin) = (life, spin);
        return motes.Node.FillParent(22);
    }

    [Sprite("Effect/Map/Leaf", 32, 32)]
    static void Leaf(Brush b) => b.Ink(0xffffff).Path("M3 29 C3 10 14 3 29 3 C29 20 20 29 3 29 Z").Ink(0xb0a090).Line(1.5f, 4, 28, 22, 10);

    [Sprite("Effect/Map/Drop", 12, 34)]
    static void Drop(Brush b) => b.Ink(0xffffff, .75f).Line(3, 10, 2, 2, 32);

    [Sprite("Effect/Map/Gull", 44, 22)]
    static void Gull(Brush b) => b.Ink(0xffffff).PathLine("M3 12 Q13 1 22 17 Q31 1 41 12", 4);

    [Sprite("Effect/Map/Glint", 32, 32)]
    static void Glint(Brush b) => b.Ink(0xffffff).Path("M16 0 Q18 14 32 16 Q18 18 16 32 Q14 18 0 16 Q14 14 16 0 Z");
}
