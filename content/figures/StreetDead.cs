/*
 * Builds the sculptures of four zombies. Each starts from People.Body, which gets the colours of
 * skin, top, legs and shoes and in some cases a Bulk, and then adds shapes of its own to named
 * bones. Dead keeps its default of true, so they all get the glowing eyes and the open mouth.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The common dead of the streets.</summary>
static class StreetDead
{
    [Sculpture("walker")]
    static Sculpt Walker() => Body(new(0x86a860, 0x5f7f9c, 0x4c4a52, 0x332b28))
        .On("Head").Melt(.015f).Paint(0x3a3028).Ball(V(0, 1.43f, -.015f), V(.205f, .165f, .205f))
        .On("Chest").Melt(.01f).Paint(0x7e1a18).Ball(V(-.06f, .93f, .13f), V(.06f, .05f, .06f)).Ball(V(.09f, .78f, .11f), V(.045f, .06f, .05f));

    [Sculpture("runner")]
    static Sculpt Runner() => Body(new(0xa0b070, 0xb8483a, 0x33415c, 0xd8d2c4) { Bulk = .88f })
        .On("Head").Melt(.02f).Paint(0xd84a2a).Cone(V(0, 1.55f, -.12f), V(0, 1.60f, .08f), .05f, .035f);

    [Sculpture("worker")]
    static Sculpt Worker() => Body(new(0x7f9a68, 0xe08a2c, 0x44505a, 0x4a3424) { Bulk = 1.12f })
        .On("Head").Melt(.004f).Paint(0xf2c230).Ball(V(0, 1.46f, 0), V(.235f, .15f, .235f)).Melt(.01f).Cone(V(0, 1.42f, .10f), V(0, 1.41f, .2f), .13f, .10f)
        .On("Chest").Melt(.004f).Paint(0xe9e6c0).Box(V(0, .92f, 0), V(.17f, .02f, .17f), .01f);

    [Sculpture("brute")]
    static Sculpt Brute()
    {
        // Skin and top share one colour, so the trunk looks bare.
        var s = Body(new(0x6f8f74, 0x6f8f74, 0x3b3346, 0x2b2422) { Bulk = 1.75f })
            .On("Chest").Melt(.08f).Paint(0x83a586).Ball(V(0, .86f, .08f), V(.30f, .27f, .27f)).Melt(.04f).Paint(0x8c5a6a).Ball(V(-.26f, 1.10f, -.04f), V(.15f, .13f, .15f))
            .Sides((s, d) => s.On(d > 0 ? "ForeR" : "ForeL").Melt(.05f).Paint(0x6f8f74).Cone(V(.45f * d, 1.05f, 0), V(.70f * d, 1.05f, 0), .12f, .15f));
        // Four spikes across the upper back. Their feet are .1 apart and their tips .12, so they
        // fan out: for i = 3 the foot is at x = -.2, the tip at -.24.
        for (int i = 0; i < 4; i++) s.On("Chest").Melt(.01f).Paint(0xd9cfa8).Cone(V(.1f - .1f * i, 1.12f, -.16f), V(.12f - .12f * i, 1.27f, -.27f), .05f, .012f);
        return s;
    }
}
