using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Signs that a figure is dead. They are on the top of the head and the back, where the camera can see them.</summary>
static class Rot
{
    public const uint Gore = 0x7a1418,
        Bone = 0xd9cfa8,
        Brain = 0xd9788c;

    /// <summary>The glow on the monsters of the underground, and that of the laboratory's monsters.</summary>
    public const uint Foxfire = 0x50e8d0,
        Serum = 0xc060ff;

    /// <summary>Opens the skull on the right (1) or left (−1) side.</summary>
    public static Sculpt OpenSkull(this Sculpt s, int side = 1)
    {
        s.On("Head").Blend(.01f).Paint(Gore).Ball(V(.075f * side, 1.475f, -.03f), V(.135f, .085f, .145f));
        return s.Blend(.008f).Paint(Brain).Ball(V(.05f * side, 1.535f, -.03f), V(.06f, .065f, .11f)).Ball(V(.125f * side, 1.505f, -.03f), V(.06f, .065f, .10f));
    }

    /// <summary>Tears the clothes at the back and shows the ribs.</summary>
    public static Sculpt BareRibs(this Sculpt s, uint skin, float bulk = 1)
    {
        float back = -.165f * bulk;
        s.On("Chest").Blend(.008f).Paint(skin).Ball(V(.02f, .97f, back + .07f), V(.17f * bulk, .15f, .085f));
        s.Paint(Gore).Ball(V(.01f, .93f, back + .035f), V(.115f * bulk, .135f, .065f)).Blend(.003f).Paint(Bone);
        for (int i = 0; i < 3; i++)
            s.Cone(V(-.085f * bulk, .85f + i * .08f, back - .01f), V(.10f * bulk, .86f + i * .08f, back - .01f), .024f, .024f);
        return s;
    }

    /// <summary>Removes a sleeve and adds a bite in the shoulder.</summary>
    public static Sculpt BareShoulder(this Sculpt s, uint skin, int side, float bulk = 1)
    {
        s.On(side > 0 ? "ArmR" : "ArmL").Blend(.01f).Paint(skin).Cone(V(.20f * side, 1.055f, 0), V(.40f * side, 1.05f, 0), .095f * bulk, .075f * bulk);
        return s.Blend(.004f).Paint(Gore).Ball(V(.22f * side, 1.06f + .06f * bulk, -.02f), V(.075f, .05f, .07f));
    }

    /// <summary>Shows the spine.</summary>
    public static Sculpt Spine(this Sculpt s, float bulk = 1)
    {
        s.On("Chest").Blend(.006f).Paint(Bone);
        for (int i = 0; i < 4; i++)
            s.Cone(V(0, .76f + i * .1f, -.13f * bulk), V(0, .79f + i * .11f, -.16f * bulk - .08f), .045f, .018f);
        return s;
    }

    /// <summary>The end of a bone's name: "R" for 1, "L" for −1.</summary>
    public static string Side(int side) => side > 0 ? "R" : "L";
}
