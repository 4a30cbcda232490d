/*
 * Builds a thin, light monster in two coat colours that carries a bundle on a stick and moves with
 * the Claw pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A fast monster with little health.</summary>
static class Tramp
{
    [Template("Prefabs/Monster/Enemy1032")]
    static Node Build() => Enemy<NormalMonster>("dead_tramp", "dead_tramp", .95f, .3f, set: m => m.Weight = .7f).Varies(["dead_tramp", "dead_tramp_2"]);

    [ClipSet("dead_tramp")]
    static ClipSet Moves() => Walks(3.4f, .95f, Claw);

    [Model("dead_tramp", 0x8a6238)]
    [Model("dead_tramp_2", 0x6a7048)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x9cb468;
        var s = Body(new(skin, coat, 0x55503e, skin) { Bulk = .86f }).Spine(.86f).OpenSkull().BareShoulder(skin, 1, .86f);
        // Attached to the jaw, so the beard moves when the mouth opens.
        s.On("Jaw").Blend(.02f).Paint(0xa8a49a).Cone(V(0, 1.18f, .13f), V(0, 1.06f, .2f), .09f, .04f); // beard
        // Runs over the shoulder from z .2 in front to -.42 behind. The bundle below is centred on
        // the same x and z as the rear end, so move both together.
        s.On("Chest").Blend(.004f).Paint(0x5a4028).Cone(V(-.16f, 1.08f, .2f), V(-.2f, 1.24f, -.42f), .03f, .028f); // stick
        s.Blend(.02f).Paint(0xc8483a).Ball(V(-.2f, 1.1f, -.42f), V(.15f, .13f, .15f)).Ball(V(-.2f, 1.26f, -.42f), .06f); // bundle
        return s.Blend(.003f).Paint(0xe0d8c0).Ball(V(-.27f, 1.17f, -.5f), .05f).Ball(V(-.1f, 1.16f, -.47f), .05f);
    }
}
