using static Vornic.Content.People;

namespace Vornic.Content;

static class Hero
{
    /// <summary>The figure's own bones and the place where its gun hangs.</summary>
    public static readonly Rig Rig = Rig.TwoLegs.More().Add("weapon_bip_real", "HandR", V(.70f, 1.05f, 0), V(0, 90, 0));

    [Sculpture("hero")]
    static Sculpt Model()
    {
        var s = Body(
                new(0xf0b98c, 0x3d7a55, 0x4d5360, 0x2a2a30)
                {
                    Bulk = 1.04f,
                    Dead = false,
                    Rig = Rig,
                }
            )
            .Detail(.028f, .0125f);
        s.Vest(0x2c3a3a, 0x8a7446);
        s.On("Head").Melt(.01f).Paint(0x4a2f1f).Ball(V(0, 1.40f, -.05f), V(.212f, .17f, .19f)); // hair
        s.Melt(.004f).Paint(0x2f8fe0).Ball(V(0, 1.495f, -.01f), V(.222f, .125f, .215f)); // cap
        s.Melt(.012f).Paint(0x1f5f96).Ball(V(0, 1.478f, .235f), V(.145f, .022f, .115f)); // peak
        s.Melt(.003f).Paint(0xfff3d6).Ball(V(0, 1.545f, .165f), V(.055f, .045f, .03f)); // badge
        s.On("Jaw").Melt(.004f).Paint(0x9c5a40).Box(V(-.01f, 1.255f, .205f), V(.04f, .008f, .01f), .006f); // mouth
        s.On("Chest").Melt(.01f).Paint(0xd06a2e).Box(V(0, .93f, -.21f), V(.13f, .17f, .07f), .04f); // rucksack
        s.On("Hips").Melt(.006f).Paint(0x20242a).Box(V(0, .655f, 0), V(.15f, .025f, .135f), .01f); // belt
        s.Sides(
            (s, d) =>
            {
                s.On(d > 0 ? "ForeR" : "ForeL").Melt(.005f).Paint(0x2b3036).Ball(V(.665f * d, 1.05f, 0), V(.095f, .069f, .084f)); // gloves
                s.Cone(V(.64f * d, 1.06f, .04f), V(.68f * d, 1.072f, .08f), .042f, .036f); // thumbs
            }
        );
        return s;
    }

    /// <summary>What the camp has sewn and knitted for him.</summary>
    [Sculpture("hero_homespun")]
    static Sculpt Homespun()
    {
        const uint wool = 0x22b8b0,
            cream = 0xfff3d6,
            mustard = 0xffc62e;
        var s = Body(
                new(0xf0b98c, 0xe0482f, 0x35568c, 0x6a4226)
                {
                    Bulk = 1.08f,
                    Dead = false,
                    LongSleeves = true,
                    Rig = Rig,
                }
            )
            .Detail(.028f, .0125f);
        s.On("Head").Melt(.01f).Paint(0x4a2f1f).Ball(V(0, 1.40f, -.05f), V(.212f, .17f, .19f)); // hair
        s.Melt(.004f).Paint(wool).Ball(V(0, 1.53f, 0), V(.205f, .15f, .205f)); // hat
        s.Paint(cream).Ring(V(0, 1.485f, .01f), .195f, .042f, V(82, 0, 0)); // its brim
        s.Paint(mustard).Ball(V(0, 1.71f, -.03f), .07f); // bobble
        s.On("Jaw").Paint(0x9c5a40).Box(V(0, 1.255f, .205f), V(.045f, .008f, .01f), .006f); // mouth
        s.On("Chest").Melt(.01f).Paint(0xe0482f).Box(V(0, .86f, 0), V(.18f, .19f, .165f), .09f); // jacket
        s.Melt(.006f).Paint(mustard).Ring(V(0, 1.11f, .02f), .12f, .052f, V(96, 0, 0)); // scarf
        s.Box(V(-.09f, .99f, .18f), V(.042f, .11f, .022f), .02f, V(-6, 0, -6)); // its end
        s.Melt(.003f).Paint(wool).Box(V(.085f, .79f, .158f), V(.05f, .048f, .02f), .012f, V(0, 0, 10)); // patch
        s.Paint(cream).Ball(V(0, .95f, .17f), .02f).Ball(V(0, .86f, .17f), .02f).Ball(V(0, .77f, .168f), .02f); // buttons
        s.Melt(.01f).Paint(0x8a6a3c).Box(V(0, .88f, -.22f), V(.13f, .14f, .07f), .04f); // rucksack
        s.Paint(wool).Cone(V(-.15f, 1.06f, -.23f), V(.15f, 1.06f, -.23f), .06f, .06f); // blanket
        s.On("Hips").Melt(.006f).Paint(cream).Box(V(0, .675f, 0), V(.175f, .028f, .16f), .028f); // hem
        s.On("LegR").Melt(.003f).Paint(mustard).Box(V(.11f, .40f, .085f), V(.04f, .045f, .02f), .012f, V(0, 0, -12)); // patch on the knee
        s.Sides(
            (s, d) =>
            {
                s.On(d > 0 ? "ForeR" : "ForeL").Melt(.005f).Paint(wool).Ball(V(.665f * d, 1.05f, 0), V(.1f, .072f, .086f)); // mittens
                s.Cone(V(.64f * d, 1.06f, .04f), V(.70f * d, 1.075f, .095f), .042f, .034f); // thumbs
                s.Paint(cream).Ring(V(.57f * d, 1.05f, 0), .055f, .024f, V(0, 90, 0)); // cuffs
                s.On(d > 0 ? "ShinR" : "ShinL").Ring(V(.115f * d, .15f, 0), .07f, .026f, V(90, 0, 0)); // socks
            }
        );
        return s;
    }
}
