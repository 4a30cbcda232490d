using static Vornic.Content.Gaits;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The end of the story: the zombies on the lawn fall asleep in the rain of the <see cref="CurePot"/>.</summary>
static class Ending
{
    // One from each chapter.
    // csharpier-ignore
    static readonly string[] cast =
    [
        "dead_jaywalker", "dead_conductor", "dead_shopper", "dead_oilskin", "dead_commuter", "dead_airman", "dead_scientist", "dead_nurse",
        "dead_hot_dog", "dead_miner", "dead_tramp", "dead_fireman", "dead_jogger", "dead_hazmat", "dead_commuter_2", "dead_subject_2",
    ];

    /// <summary>For an objective that moves the camera: hides the fight's display until the objective with this index has ended.</summary>
    public static Site AsFilm(this Site look, int last)
    {
        look.Node.Add<Letterbox>().Last = last;
        return look;
    }

    /// <summary>Adds a group of waiting zombies. They are scenery, so the hero must not be able to reach them.</summary>
    public static Node[] Queue(this Site site, float x, float y)
    {
        var dice = new Random(8);
        return [.. cast.Select(Stand)];

        Node Stand(string shape, int i)
        {
            var (column, row) = (i % 4, i / 4);
            var spot = site.Place(
                new Node("Queuer"),
                x + (column - 1.5f) * 2.3f + (row % 2 - .5f) * .9f,
                y - 6 + row * 2.7f + dice.NextSingle(),
                180 + dice.Next(-50, 51)
            );
            Figure(spot, shape, .85f + .3f * dice.NextSingle());
            var snore = GadgetParts.Stand(spot.Node, "snore", Bedtime.Snore);
            (snore.Active, snore.LocalPosition) = (false, new(0, -1.2f, -.8f));
            return spot.Node;
        }
    }

    /// <summary>Adds a zombie under an umbrella, who stays awake because the rain doesn't reach him.</summary>
    public static Site UnderUmbrella(this Site site, string shape, float x, float y, float turn)
    {
        GadgetParts.Part(Figure(site.Place(new Node("Dry"), x, y, 180 + turn), shape, 1), "umbrella", "umbrella");
        return site;
    }

    static Node Figure(Site spot, string shape, float speed)
    {
        var skin = GadgetParts.Stand(spot.Node, shape);
        skin.LocalScale = new(MonsterParts.Larger);
        skin.Add<Animator>(a => (a.ClipSetName, a.Speed) = ("napper", speed));
        return skin;
    }

    /// <summary>For an objective that moves the camera: the zombies lie down when the camera arrives.</summary>
    public static void Nap(this Site look, Node[] queue) => look.Node.Add<Bedtime>().Sleepers = queue;

    [ClipSet("napper")]
    static ClipSet Moves() =>
        new ClipSet(Rig.TwoLegs)
            .Add("idle", 2.4f, Lurch, loops: true)
            .Add(Bedtime.Yawn, Bedtime.YawnSeconds, Yawn, then: "sleep")
            .Add("sleep", 3, (p, t) => Lie(p, 1, Beat(t)), loops: true);

    /// <summary>Stretches, and falls over backwards.</summary>
    static void Yawn(Pose p, float t)
    {
        float stretch = Swell(t, 0, .35f, .7f),
            fall = Math.Clamp((t - .55f) / .35f, 0, 1);
        Lie(p, fall * fall - .06f * Swell(t, .9f, .95f, 1), 0);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(-.25f * stretch, 0, 0), V(-.45f * stretch, 0, 0), V(.9f * stretch, 0, 0));
        Arms(p, V(0, 0, -.7f + 1.7f * stretch), V(0, 0, .6f * stretch));
    }

    static void Lie(Pose p, float down, float breath)
    {
        p.BodyOffset = V(0, -.42f * down, -.3f * down);
        (p["Hips"], p["Head"], p["Jaw"]) = (V(-1.52f * down, 0, 0), V(.2f * down, .4f * down, 0), V(.2f + .2f * breath, 0, 0));
        (p["LegR"], p["LegL"], p["ShinL"]) = (V(0, 0, .15f * down), V(-.6f * down, 0, .1f * down), V(1.1f * down, 0, 0));
        p.ScaleBone("Chest", V(1, 1, 1 + .07f * breath));
        Arms(p, V(0, 0, -.7f), V(0, .5f * down, 0));
    }

    /// <summary>Two letters Z, readable from above. The figure faces down the screen.</summary>
    [Model("snore")]
    static Sculpt Snore()
    {
        var s = new Sculpt().Faceted().Paint(0xe8fff4, 1);
        foreach (var (at, size) in (ReadOnlySpan<(Vector3, float)>)[(V(-.3f, 0, 0), .12f), (V(-.6f, .3f, -.25f), .18f)])
        {
            Vector3[] corners = [V(1, 0, -1), V(-1, 0, -1), V(1, 0, 1), V(-1, 0, 1)];
            for (int i = 0; i < 3; i++)
                s.Cone(at + corners[i] * size, at + corners[i + 1] * size, size * .22f, size * .22f);
        }
        return s;
    }
}
