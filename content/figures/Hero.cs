/*
 * Sculpts the hero in his usual clothes and in the homespun outfit, both on one shared skeleton,
 * so that the same animations and the gun bone fit either. Each model starts from the common body,
 * adds the face with Face and then puts clothes on it. The sculpt remembers the bone, blend and
 * paint set last, and later shapes use them until they are changed, so the order of the lines
 * matters. Heights are along Y and forward is positive Z.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

static class Hero
{
    /// <summary>
    /// Shared by the face, and so by both outfits, while the colours that only one outfit needs
    /// stay in its own method.
    /// </summary>
    const uint Hair = 0x4a2f1f,
        Leather = 0x54382a;

    /// <summary>The skeleton, with an additional bone for the gun.</summary>
    public static readonly Rig Rig = Rig.TwoLegs.Copy().Add("weapon_bip_real", "HandR", V(.70f, 1.05f, 0), V(0, 90, 0));

    [Model("hero")]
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
        s.Vest(0x34464a, 0xa08850);
        // The hair reaches up to 1.57 and the cap to 1.62, so the cap hides the crown and the hair
        // shows only below and behind it.
        Face(s);
        s.On("Head").Blend(.004f).Paint(0x2f8fe0).Ball(V(0, 1.495f, -.01f), V(.222f, .125f, .215f)); // cap
        s.Blend(.012f).Paint(0x1f5f96).Ball(V(0, 1.478f, .235f), V(.145f, .022f, .115f)); // peak
        s.Blend(.003f).Paint(0xfff3d6).Ball(V(0, 1.545f, .165f), V(.055f, .045f, .03f)); // badge
        s.On("Chest").Blend(.01f).Paint(0xd06a2e).Box(V(0, .93f, -.21f), V(.13f, .17f, .07f), .04f); // rucksack
        s.Blend(.006f).Paint(0xd8402c).Ring(V(0, 1.115f, .015f), .1f, .04f, V(100, 0, 0)); // neckerchief
        // Has no paint or bone of its own: it takes the red and the chest from the line before,
        // and a shape put in between could change both.
        s.Box(V(0, 1.05f, .165f), V(.055f, .055f, .028f), .02f, V(-16, 0, 45)); // tip of the neckerchief
        s.On("Hips").Blend(.006f).Paint(0x5a3a22).Box(V(0, .665f, 0), V(.178f, .03f, .15f), .03f); // belt
        s.Blend(.002f).Paint(0xf0c040).Box(V(0, .665f, .15f), V(.04f, .032f, .016f), .01f); // buckle
        // Runs once per side with d as 1 or -1. Multiplying X by it mirrors a shape, so the
        // numbers are written for the right side, where X is positive.
        s.BothSides(
            (s, d) =>
            {
                // Completes the bone names, such as ForeR. Each piece hangs on the bone it covers,
                // or it would stay behind when the limb bends.
                string side = d > 0 ? "R" : "L";
                s.On("Chest").Blend(.004f).Paint(0xd06a2e).Box(V(.125f * d, 1, 0), V(.026f, .115f, .192f), .024f); // straps
                s.On("Arm" + side).Paint(0x5c9c70).Cone(V(.385f * d, 1.05f, 0), V(.415f * d, 1.05f, 0), .078f, .076f); // rolled sleeves
                // The glove spans about .58 to .78, and the gun bone at .70 lies inside it. Moving
                // one without the other takes the gun out of the hand.
                s.On("Fore" + side).Blend(.005f).Paint(Leather).Ball(V(.68f * d, 1.05f, 0), V(.1f, .072f, .086f)); // gloves
                s.Cone(V(.64f * d, 1.06f, .04f), V(.70f * d, 1.075f, .095f), .044f, .036f); // thumbs
                s.On("Leg" + side).Paint(0x5f6878).Box(V(.185f * d, .46f, .01f), V(.03f, .055f, .052f), .016f); // pockets
                s.On("Shin" + side).Paint(0x2c3038).Ball(V(.11f * d, .325f, .07f), V(.062f, .066f, .04f)); // knee pads
                s.Blend(.008f).Paint(Leather).Cone(V(.115f * d, .165f, 0), V(.116f * d, .08f, 0), .084f, .08f); // boots
                s.Cone(V(.117f * d, .075f, -.02f), V(.122f * d, .068f, .125f), .08f, .074f); // toe caps
                s.Blend(.003f).Paint(0x2a2420).Box(V(.12f * d, .012f, .05f), V(.084f, .022f, .155f), .02f); // soles
            }
        );
        return s;
    }

    /// <summary>
    /// Adds to the sculpt it is given and leaves the jaw and the lip colour selected, so the caller
    /// has to choose a bone and a paint before its next shape.
    /// </summary>
    static void Face(Sculpt s)
    {
        s.On("Head").Blend(.01f).Paint(Hair).Ball(V(0, 1.40f, -.05f), V(.212f, .17f, .19f)); // hair
        s.Blend(.004f).BothSides((s, d) => s.Cone(V(.178f * d, 1.44f, .085f), V(.18f * d, 1.36f, .085f), .032f, .02f)); // sideburns
        s.Blend(.012f).Paint(0xeca478).Ball(V(0, 1.298f, .228f), V(.028f, .024f, .024f)); // nose
        // On the jaw, not the head, so that the mouth moves when the jaw does.
        s.On("Jaw").Blend(.002f).Paint(0x743426);
        // Seven short segments join the eight points from -3 to 4. As the range isn't even, the
        // line ends at 1.246 on one side and at 1.258 on the other.
        for (int i = -3; i < 4; i++)
            s.Cone(Lip(i), Lip(i + 1), .004f, .004f); // a smile, slightly higher on one side

        // The squares lift the corners and draw them back around the face: step 0 is at height
        // 1.232 and depth .2105, step 4 at 1.2576 and .2025.
        static Vector3 Lip(int step) => V(step * .015f, 1.232f + step * step * .0016f, .2105f - step * step * .0005f);
    }

    /// <summary>The outfit that the camp has made for the hero.</summary>
    [Model("hero_homespun")]
    static Sculpt Homespun()
    {
        const uint wool = 0x22b8b0,
            cream = 0xfff3d6,
            mustard = 0xffc62e;
        // Slightly bulkier than the usual body, and with long sleeves, so nothing has to cover the
        // upper arms as the rolled sleeves do there.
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
        Face(s);
        s.On("Head").Blend(.004f).Paint(wool).Ball(V(0, 1.53f, 0), V(.205f, .15f, .205f)); // hat
        s.Paint(cream).Ring(V(0, 1.485f, .01f), .195f, .042f, V(82, 0, 0)); // brim of the hat
        // Its lower end at 1.64 sinks about .04 into the hat, which ends at 1.68, so no gap shows.
        s.Paint(mustard).Ball(V(0, 1.71f, -.03f), .07f); // bobble
        s.On("Chest").Blend(.01f).Paint(0xe0482f).Box(V(0, .86f, 0), V(.18f, .19f, .165f), .09f); // jacket
        s.Blend(.006f).Paint(mustard).Ring(V(0, 1.11f, .02f), .12f, .052f, V(96, 0, 0)); // scarf
        s.Box(V(-.09f, .99f, .18f), V(.042f, .11f, .022f), .02f, V(-6, 0, -6)); // end of the scarf
        s.Blend(.003f).Paint(wool).Box(V(.085f, .79f, .158f), V(.05f, .048f, .02f), .012f, V(0, 0, 10)); // patch
        s.Paint(cream).Ball(V(0, .95f, .17f), .02f).Ball(V(0, .86f, .17f), .02f).Ball(V(0, .77f, .168f), .02f); // buttons
        s.Blend(.01f).Paint(0x8a6a3c).Box(V(0, .88f, -.22f), V(.13f, .14f, .07f), .04f); // rucksack
        // Rests on the rucksack: its lower edge at 1.00 overlaps the top at 1.02, and it sticks
        // out by .02 and its rounding on both sides.
        s.Paint(wool).Cone(V(-.15f, 1.06f, -.23f), V(.15f, 1.06f, -.23f), .06f, .06f); // blanket
        s.On("Hips").Blend(.006f).Paint(cream).Box(V(0, .675f, 0), V(.175f, .028f, .16f), .028f); // hem
        // Outside the mirrored part below, because only the right knee is patched.
        s.On("LegR").Blend(.003f).Paint(mustard).Box(V(.11f, .40f, .085f), V(.04f, .045f, .02f), .012f, V(0, 0, -12)); // patch on the knee
        s.BothSides(
            (s, d) =>
            {
                s.On(d > 0 ? "ForeR" : "ForeL").Blend(.005f).Paint(wool).Ball(V(.665f * d, 1.05f, 0), V(.1f, .072f, .086f)); // mittens
                s.Cone(V(.64f * d, 1.06f, .04f), V(.70f * d, 1.075f, .095f), .042f, .034f); // thumbs
                // Sits at the inner end of the mitten, which begins at about .565, and hides the
                // seam to the sleeve.
                s.Paint(cream).Ring(V(.57f * d, 1.05f, 0), .055f, .024f, V(0, 90, 0)); // cuffs
                // Still cream from the cuffs, since only the bone changes here.
                s.On(d > 0 ? "ShinR" : "ShinL").Ring(V(.115f * d, .15f, 0), .07f, .026f, V(90, 0, 0)); // socks
            }
        );
        return s;
    }
}
