/*
 * Provides three looks for one harbour monster. Build starts with the sailor model on the walker's
 * clips, then lets Varies draw on three model names and on Walker.Gaits, so this class has no
 * clips of its own and follows changes to those of Walker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The harbour's ordinary monster.</summary>
static class Sailor
{
    [Template("Prefabs/Monster/Enemy1004")]
    static Node Build() => Enemy<NormalMonster>("sailor", "walker").Varies(["sailor", "sailor_fisher", "sailor_stoker"], Walker.Gaits);

    /// <summary>
    /// Shared by the three models, so that the variants keep one skin colour.
    /// </summary>
    const uint Skin = 0x74b888,
        Weed = 0x2f5a34;

    [Model("sailor")]
    static Sculpt Shape()
    {
        var s = Body(new(Skin, 0xa8b0ac, 0x2a3a56, 0x20242a) { Bulk = 1.02f }).Rotten(Skin);
        // The upper stripe is wider, .182 against .168, to stay outside a chest that broadens
        // upwards.
        s.On("Chest").Blend(.003f).Paint(0x2c4670).Disc(V(0, .80f, 0), .168f, .022f, .01f, V(90, 0, 0)).Disc(V(0, .92f, 0), .182f, .022f, .01f, V(90, 0, 0)); // stripes
        s.On("Head").Blend(.004f).Paint(0xb4b8ac).Disc(V(.13f, 1.55f, .02f), .13f, .045f, .035f, V(90, 0, -32)); // rest of the cap
        s.Paint(0x2c4670).Ball(V(.16f, 1.6f, .02f), .045f); // bobble of the cap
        return s;
    }

    [Model("sailor_fisher")]
    static Sculpt Fisher()
    {
        var s = Body(new(Skin, 0x8c7a3c, 0x3c4438, 0x2a3028) { Bulk = 1.1f, LongSleeves = true }).Rotten(Skin);
        // Attached to the chest and not to the head, so the hood stays on the back when the head
        // turns.
        s.On("Chest").Blend(.02f).Paint(0x74642e).Ball(V(0, 1.1f, -.15f), V(.17f, .08f, .1f)); // the oilskin's hood
        s.On("Head")
            .Blend(.01f)
            .Paint(Weed)
            .Cone(V(.04f, 1.57f, .06f), V(.2f, 1.36f, -.04f), .045f, .035f)
            .Cone(V(.04f, 1.57f, .04f), V(.06f, 1.34f, -.19f), .045f, .035f); // seaweed
        return s;
    }

    [Model("sailor_stoker")]
    static Sculpt Stoker()
    {
        // Skin is passed in the place where the other two models give their shirt colour, which
        // leaves the trunk bare under the braces.
        var s = Body(new(Skin, Skin, 0x4a3c38, 0x20242a) { Bulk = 1.14f }).Rotten(Skin);
        s.BothSides((s, d) => s.On("Chest").Blend(.004f).Paint(0x3a2c28).Box(V(.11f * d, .92f, 0), V(.028f, .21f, .185f), .02f)); // braces
        // Two flat balls cross at one centre, one long in x and one long in z, and give four arms.
        s.On("Head").Blend(.006f).Paint(0xc8744a).Ball(V(.1f, 1.55f, .02f), V(.12f, .035f, .04f)).Ball(V(.1f, 1.55f, .02f), V(.04f, .035f, .12f)); // a starfish
        return s;
    }
}
