/*
 * Lists the animation clips of the hero and of the human-shaped monsters, each with a length in
 * seconds and a function that poses the skeleton for a time from 0 to 1. A clip with "then" passes
 * on to another of the same set, so that name has to exist there; a clip with neither "then" nor a
 * loop, such as death, names no successor. The hero's two layers play side by side, which lets him
 * shoot while he runs. OfDead makes a new set on each call, so additions for one monster don't
 * reach the others.
 */
using static Vornic.Content.Motions;

namespace Vornic.Content;

static class ClipSets
{
    /// <summary>The animations of the hero: layer 0 is his upper body and layer 1 his legs. The legs match a speed of 6 units per second.</summary>
    [ClipSet("hero")]
    static ClipSet OfHero() =>
        new ClipSet(Hero.Rig)
            .Add("idle", 2.4f, AimIdle, loops: true)
            .Add("shoot", .22f, Shoot, then: "idle")
            .Add("fire", .22f, Shoot, then: "idle")
            .Add("idle_ui", 3, AtEase, loops: true)
            .Add("listen", 3, Listen, loops: true)
            .Add("death", 1.2f, FallBack)
            .Add(
                "show",
                1.6f,
                (p, t) =>
                {
                    AtEase(p, t);
                    // Set after AtEase, which poses the rest. He starts 2.5 units up and stands on
                    // the ground once Rise has reached 1.
                    p.BodyOffset = new(0, 2.5f * (1 - Rise(t, 0, .35f)), 0);
                }
            )
            .Add("greet", 2, Motions.Wave, then: "idle_ui")
            .Add("cheer", .7f, Cheer, loops: true)
            .Add("cry", 1.4f, Cry, loops: true)
            .Add(
                "idle",
                2.4f,
                (p, t) =>
                {
                    // This pose ignores the time, so the legs stand still while the upper body
                    // breathes in its own idle.
                    p["LegR"] = new(-.14f, .08f, .07f);
                    p["LegL"] = new(.12f, .12f, .07f);
                    p["ShinL"] = new(.1f, 0, 0);
                },
                loops: true,
                layer: 1
            )
            .Add(
                "run",
                .52f,
                (p, t) =>
                {
                    // At 6 units per second one cycle covers 6 × .52 = 3.12 units. Change the
                    // stride and the length together, or the feet will slide.
                    Stride(p, t, .85f, 1.1f, .05f);
                    p["Hips"] = new(.10f, 0, 0);
                },
                loops: true,
                layer: 1,
                speedBy: "SpeedSymbol"
            )
            .Add(
                "run_back",
                .43f,
                (p, t) =>
                {
                    // Time runs backwards: at .25 he takes the pose of .75. The swing is smaller
                    // and the cycle shorter, and the hips lean the other way than in the run.
                    Stride(p, 1 - t, .7f, .9f, .05f);
                    p["Hips"] = new(-.05f, 0, 0);
                },
                loops: true,
                layer: 1,
                speedBy: "SpeedSymbol"
            )
            .Add("run_left", .38f, (p, t) => SideStep(p, t, -1), loops: true, layer: 1, speedBy: "SpeedSymbol")
            .Add("run_right", .38f, (p, t) => SideStep(p, t, 1), loops: true, layer: 1, speedBy: "SpeedSymbol")
            .Add("death", 1.2f, FallBack, layer: 1);

    /// <summary>The animations that all monsters with a human body share. Those with their own skills add to them.</summary>
    [ClipSet("dead")]
    public static ClipSet OfDead() =>
        new ClipSet(Rig.TwoLegs)
            .Add("idle", 2.6f, Sway, loops: true)
            .Add("wait", 5, Sway, loops: true)
            .Add("run", 1.05f, Shamble, loops: true)
            .Add("death", 1.1f, FallBack)
            .Add("born", 1.4f, Emerge, then: "idle")
            .Add("show", 3.67f, Roar, then: "idle")
            .Add("attack", .9f, Strike, then: "run")
            .Add("atk", .9f, Strike, then: "run")
            .Add("skill01", 2, Strike, speedBy: "SpeedSymbol")
            .Add("skill02", 2, Roar, speedBy: "SpeedSymbol")
            .Add("skill03", 1, Strike, speedBy: "SpeedSymbol");
}
