/*
 * Builds a thin, light monster in two coat colours that share one clip set with the Claw pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A test subject: fast, with little health.</summary>
static class Subject
{
    /// <summary>
    /// Varies gets models but no gaits here, so both looks keep the dead_subject clips.
    /// </summary>
    [Template("Prefabs/Monster/Enemy1082")]
    static Node Build() => Enemy<NormalMonster>("dead_subject", "dead_subject", .95f, .3f, set: m => m.Weight = .7f).Varies(["dead_subject", "dead_subject_2"]);

    [ClipSet("dead_subject")]
    static ClipSet Moves() => Walks(3.6f, .95f, Claw);

    [Model("dead_subject", 0x58a8a0)]
    [Model("dead_subject_2", 0xc07838)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x98b890;
        // The last two colours are skin as well, so only the coat counts as clothing. Spine
        // repeats the value of Bulk.
        var s = Body(new(skin, coat, skin, skin) { Bulk = .84f, Eyes = Serum }).Spine(.84f);
        s.On("Head").Blend(.006f).Paint(0x8a929c).Ring(V(0, 1.47f, .02f), .17f, .03f, V(90, 0, 0)); // clamp
        return s.BothSides(
            (s, d) =>
            {
                s.Blend(.008f).Paint(Brain).Ball(V(.06f * d, 1.54f, .01f), V(.09f, .1f, .15f));
                // The ball at (.27, 1.68) has radius .05 and so covers the rod's end at (.26,
                // 1.66); move them together.
                s.Blend(.003f)
                    .Paint(0x8a929c)
                    .Cone(V(.15f * d, 1.5f, 0), V(.26f * d, 1.66f, 0), .028f, .028f)
                    .Paint(Serum, 1.4f)
                    .Ball(V(.27f * d, 1.68f, 0), .05f); // electrode
            }
        );
    }
}
