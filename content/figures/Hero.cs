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
}
