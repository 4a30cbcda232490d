/*
 * Builds an enemy that scrapes the ground and then dashes at the hero. Rush poses the "skill01"
 * clip, while AICrazyPursueAct on the prefab holds the speed and distance of the dash, so the two
 * must agree on timing. The name "charger" links the model, the clips and the prefab.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A strong man with horns who lowers his head and charges.</summary>
static class Charger
{
    [Model("charger")]
    static Sculpt Model()
    {
        var s = Body(new(0x8c5a44, 0x7a4a38, 0x3a3f52, 0x2a2422) { Bulk = 1.45f, Eyes = 0xff4a20 });
        s.On("Chest").Blend(.08f).Paint(0x5e3528).Ball(V(0, 1.08f, -.12f), V(.34f, .22f, .22f)); // hump
        s.On("Jaw").Blend(.04f).Paint(0xa87058).Ball(V(0, 1.22f, .2f), V(.13f, .09f, .1f)); // muzzle
        s.Blend(.004f).Paint(0xe8b830, .3f).Ring(V(0, 1.17f, .29f), .055f, .016f); // nose ring
        s.BothSides(
            (s, d) =>
            {
                s.On("Head").Blend(.015f).Paint(0xf2e6c0).Cone(V(.16f * d, 1.46f, 0), V(.40f * d, 1.52f, .06f), .075f, .06f); // horns
                // This cone starts at the point and radius where the last one ended, so the horn
                // bends without a step. It keeps the bone and colour chosen above.
                s.Cone(V(.40f * d, 1.52f, .06f), V(.50f * d, 1.74f, .22f), .06f, .012f);
            }
        );
        return s;
    }

    [ClipSet("charger")]
    static ClipSet Clips() => Walks(2.2f, 1.25f).Add("skill01", 1, Rush);

    /// <summary>Scrapes the ground for 0.4 seconds, then runs with the horns in front.</summary>
    static void Rush(Pose p, float t)
    {
        // The head is down by .3 and the run starts at .38, so he goes on scraping for a moment
        // with his head lowered. The clip is one second long, which makes t the same in seconds
        // and as a share of the clip.
        float down = Rise(t, 0, .3f),
            run = Rise(t, .38f, .44f);
        // The legs switch at once from scraping to running; the short ramp of run only eases in
        // the sway of the chest. Stride must come before the lines below, which set the hips,
        // chest, head and arms for both phases.
        if (run > 0)
            Stride(p, t * 4.5f % 1, 1, 1.2f, .06f);
        else
            (p["LegR"], p["ShinR"], p["LegL"]) = (V(.5f * MathF.Sin(t * 45) * down + .2f, 0, .1f), V(.6f, 0, 0), V(-.35f * down, 0, .1f));
        (p["Hips"], p["Chest"], p["Head"]) = (V(.35f * down, 0, 0), V(.75f * down, MathF.Sin(t * 28) * .08f * run, 0), V(-.15f * down, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(.8f * down, .1f, -.9f), V(0, .7f, 0));
        (p["ArmL"], p["ForeL"]) = (p["ArmR"], p["ForeR"]);
    }

    [Template("Prefabs/Monster/Enemy2004")]
    static Node Template()
    {
        var root = Enemy<Monster2004>("charger", "charger", 1.25f, .42f, set: m => m.Weight = 3);
        // A distance of 5.4 at speed 9 takes .6 seconds, which fills the clip after .4 seconds of
        // scraping.
        root.Add<AICrazyPursueAct>(a => (a.Speed, a.DtTime, a.m_Distance) = (9, 2.5f, 5.4f));
        return root;
    }
}
