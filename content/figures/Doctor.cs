using static Vornic.Content.People;
using static Vornic.Content.Wardrobe;

namespace Vornic.Content;

/// <summary>Dr. Vesper, with a white coat, round glasses, untidy hair and a headset.</summary>
static class Doctor
{
    const uint Coat = 0xe4e9f2,
        Seam = 0xb4bed2,
        Hair = 0x4c4058,
        Teal = 0x2a9a96;

    /// <summary>In radio messages she has the hero's skeleton, because she uses his animation for listening.</summary>
    [Model("doctor")]
    static Sculpt Speaker() => Model(Hero.Rig);

    public static Sculpt Model(Rig rig)
    {
        var s = Person(0xe8b48e, Coat, 0x5a6478, bulk: .94f, sleeves: true, rig: rig).Skirt(Coat).Curls(Hair).Glasses(0xb03a48);
        s.On("Head").Blend(.02f).Paint(Hair).BothSides((s, d) => s.Ball(V(.21f * d, 1.38f, -.08f), .115f).Ball(V(.18f * d, 1.24f, -.08f), .1f)); // sides of the hair
        s.Blend(.008f).Paint(0xd6dae4).Cone(V(-.05f, 1.53f, .185f), V(-.1f, 1.68f, .04f), .05f, .06f); // the grey streak
        s.Blend(.002f).Paint(0xf2c230).Cone(V(-.12f, 1.5f, .05f), V(-.36f, 1.62f, .08f), .016f, .014f); // a pencil in her hair
        s.Paint(0x39404e).Disc(V(.235f, 1.35f, .03f), .066f, .032f, .02f, V(0, 90, 0)); // earpiece
        s.Cone(V(.24f, 1.33f, .07f), V(.17f, 1.25f, .2f), .011f, .011f).Ball(V(.15f, 1.245f, .21f), .028f); // microphone
        s.On("Chest").Blend(.006f).Paint(Teal).Ring(V(0, 1.11f, .012f), .075f, .036f, V(96, 0, 0)); // roll neck
        s.Box(V(0, .96f, .11f), V(.05f, .125f, .052f), .02f); // jumper
        s.Blend(.003f).Paint(Seam).BothSides((s, d) => s.Cone(V(.095f * d, 1.06f, .105f), V(.02f * d, .84f, .142f), .032f, .014f)); // lapels
        s.Paint(0x5a6478).Ball(V(0, .78f, .138f), .016f).Ball(V(0, .71f, .142f), .016f); // buttons
        s.Paint(0xd0483c).Box(V(.11f, .88f, .118f), V(.028f, .02f, .014f), .006f); // badge
        return s.Paint(0x8a5a34).Ball(V(-.09f, .8f, .098f), V(.034f, .04f, .02f)); // coffee stain
    }
}
