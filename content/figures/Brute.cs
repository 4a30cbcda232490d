using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A heavy zombie that only appears at the camp's fence and in pictures.</summary>
static class Brute
{
    [Model("brute")]
    static Sculpt Shape()
    {
        var s = Body(new(0x6f8f74, 0x6f8f74, 0x3b3346, 0x2b2422) { Bulk = 1.75f });
        s.On("Chest").Blend(.08f).Paint(0x83a586).Ball(V(0, .86f, .08f), V(.30f, .27f, .27f)); // belly
        s.Blend(.04f).Paint(0x8c5a6a).Ball(V(-.26f, 1.10f, -.04f), V(.15f, .13f, .15f)); // growth
        s.BothSides((s, d) => s.On(d > 0 ? "ForeR" : "ForeL").Blend(.05f).Paint(0x6f8f74).Cone(V(.45f * d, 1.05f, 0), V(.70f * d, 1.05f, 0), .12f, .15f)); // forearms
        for (int i = 0; i < 4; i++)
            s.On("Chest").Blend(.01f).Paint(0xd9cfa8).Cone(V(.1f - .1f * i, 1.12f, -.16f), V(.12f - .12f * i, 1.27f, -.27f), .05f, .012f); // spines
        return s;
    }
}
