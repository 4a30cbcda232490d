using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// The boxes that contain rewards. Each consists of a body, a lid and one of the <see cref="Hoards"/>, and is opened by <see cref="LiveBox"/>. Whole
/// models of the closed and the open box are used for pictures.
/// </summary>
static class Boxes
{
    /// <summary>The origin of a lid is its hinge.</summary>
    public static readonly Vector3 Hinge = V(0, .52f, -.36f);
    public const float OpenDegrees = -108;

    /// <summary>The camera angles for pictures of boxes.</summary>
    public const float Yaw = 26,
        Pitch = 20;

    const uint Gold = 0xe09a1c;

    /// <param name="Open">The pictures of the open box, each with the name of its contents.</param>
    sealed record Kind(string Name, string Closed, Dictionary<string, string> Open, Action<Sculpt> Lid, Action<Sculpt> Body);

    static readonly Kind[] kinds =
    [
        new("present", "gift1", new() { ["gift1_open"] = "purse" }, PresentLid, PresentBody),
        Chest("supply", 2, wood: 0x2462b4, metal: 0x8e9cb4, jewel: 0xe09a1c, "mixed", "gold", "chips", "green", "blue"),
        Chest("treasure", 3, wood: 0x5c2a9c, metal: Gold, jewel: 0x18a8d8, "mixed", "medals", "diamonds", "purple", "orange", "prism"),
        Chest("goods", 4, wood: 0x965024, metal: 0x59637a, jewel: 0x58b030, "goods", "energy"),
    ];

    static Kind Chest(string name, int number, uint wood, uint metal, uint jewel, string usual, params string[] others)
    {
        var open = others.ToDictionary(hoard => $"boxopen{number}_{hoard}");
        open[$"boxopen{number}"] = usual;
        return new(name, $"boxclose{number}", open, s => ChestLid(s, wood, metal, jewel), s => ChestBody(s, wood, metal));
    }

    /// <summary>The box in a picture, with its contents if it is open. Null if the picture shows no box.</summary>
    public static (string Shape, string? Hoard)? In(Sprite? picture)
    {
        string name = Path.GetFileName(picture?.Name) ?? "";
        if (Array.Find(kinds, kind => kind.Closed == name || kind.Open.ContainsKey(name)) is not { } found)
            return null;
        return ("box_" + found.Name, found.Open.TryGetValue(name, out string? hoard) ? Hoards.Shape(hoard) : null);
    }

    [Registers]
    static void Register()
    {
        foreach (var (name, hoard) in Hoards.All)
            Models.Register(Hoards.Shape(name), () => Made(hoard));
        foreach (var kind in kinds)
        {
            Models.Register($"box_{kind.Name}_lid", () => Made(kind.Lid));
            Models.Register($"box_{kind.Name}_body", () => Made(kind.Body));
            Whole(kind, "box_" + kind.Name, kind.Closed, 0, _ => { });
            foreach (var (picture, hoard) in kind.Open)
                Whole(kind, $"box_{kind.Name}_{hoard}", picture, OpenDegrees, Hoards.All[hoard]);
        }
    }

    static void Whole(Kind kind, string shape, string picture, float lidDegrees, Action<Sculpt> hoard)
    {
        // The lid is added first, because cutting it out would also cut the body.
        Models.Register(shape, () => Made(s => kind.Lid(s.At(Hinge, V(lidDegrees, 0, 0))), s => kind.Body(s.At(default)), hoard));
        Sprites.Register(new("UI/Icon/" + picture, 256, 256), b => b.Model(shape, 128, 128, 256, Yaw, Pitch));
    }

    static Sculpt Made(params Action<Sculpt>[] parts)
    {
        var s = new Sculpt().Detail(.022f, .011f).Blend(.006f);
        foreach (var part in parts)
            part(s);
        return s;
    }

    static void ChestLid(Sculpt s, uint wood, uint metal, uint jewel)
    {
        var (middle, across) = (V(0, .02f, .36f), V(0, 90, 0));
        s.Paint(wood).Disc(middle, .35f, .5f, .04f, across); // vault
        s.BothSides((s, d) => s.Paint(metal).Disc(middle + V(.4f * d, 0, 0), .385f, .065f, .025f, across)); // bands
        s.BeginCut().Paint(Brush.Mix(wood, 0, .55f)).Box(V(0, -.3f, .36f), V(.7f, .33f, .6f), 0).Disc(middle, .27f, .43f, .04f, across).EndCut(); // inside of the lid
        s.Paint(metal);
        Rim(s, V(0, .05f, .36f));
        for (int degrees = 30; degrees < 180; degrees += 30)
        {
            var (up, forward) = MathF.SinCos(float.DegreesToRadians(degrees));
            s.BothSides((s, d) => s.Ball(middle + V(.4f * d, up * .385f, forward * .385f), .03f)); // rivets
        }
        s.Box(V(0, .03f, .745f), V(.125f, .15f, .035f), .035f); // clasp
        s.Paint(jewel, .3f).Box(V(0, .03f, .785f), V(.06f, .06f, .03f), .015f, V(0, 0, 45)); // jewel
    }

    static void ChestBody(Sculpt s, uint wood, uint metal)
    {
        for (int plank = 0; plank < 3; plank++)
            s.Paint(Brush.Mix(wood, 0, .24f - plank * .1f)).Box(V(0, .12f + plank * .145f, 0), V(.48f + plank * .01f, .075f, .33f + plank * .01f), .03f); // planks
        s.Paint(metal);
        Rim(s, V(0, .48f, 0));
        s.BothSides(
            (s, d) =>
            {
                s.Box(V(.4f * d, .25f, 0), V(.065f, .21f, .37f), .025f); // band
                s.Ring(V(.535f * d, .27f, 0), .085f, .022f, V(0, 90, 0)); // handle
                s.BothSides((s, end) => s.Box(V(.43f * d, .06f, .3f * end), V(.1f, .065f, .1f), .04f)); // feet
                s.BothSides((s, end) => s.Ball(V(.4f * d, .28f, .37f * end), .03f)); // rivets
            }
        );
        s.Box(V(0, .31f, .355f), V(.085f, .1f, .025f), .025f); // lock
        s.Paint(0x22160c).Ball(V(0, .32f, .375f), V(.028f, .028f, .016f)).Box(V(0, .28f, .375f), V(.013f, .035f, .014f), .006f); // keyhole
    }

    static void Rim(Sculpt s, Vector3 middle) =>
        s.BothSides((s, d) => s.Box(middle + V(0, 0, .345f * d), V(.53f, .04f, .04f), .025f).Box(middle + V(.49f * d, 0, 0), V(.04f, .04f, .385f), .025f));

    static void PresentLid(Sculpt s)
    {
        s.Paint(0xcc3434).Box(V(0, .08f, .36f), V(.43f, .1f, .41f), .045f); // lid
        s.Paint(Gold).Box(V(0, .085f, .36f), V(.085f, .11f, .425f), .025f).Box(V(0, .085f, .36f), V(.445f, .11f, .085f), .025f); // ribbon
        s.BeginCut().Paint(0x8c2428).Box(V(0, -.04f, .36f), V(.37f, .13f, .35f), .02f).EndCut(); // inside of the lid
        s.Paint(Gold).Ball(V(0, .25f, .36f), .085f); // knot
        s.BothSides((s, d) => s.Ring(V(.19f * d, .33f, .36f), .115f, .052f, V(-15, 0, 0))); // bow
    }

    static void PresentBody(Sculpt s)
    {
        s.Paint(0xa82430).Box(V(0, .25f, 0), V(.39f, .28f, .37f), .04f); // box
        s.Paint(Gold).Box(V(0, .24f, 0), V(.08f, .275f, .385f), .02f).Box(V(0, .24f, 0), V(.405f, .275f, .08f), .02f); // ribbon
    }
}
