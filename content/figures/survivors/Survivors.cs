/*
 * Builds the models of the camp's people and shows them in the scene and in pictures. A typical
 * figure method starts with a body from Person, adds hair, hats and clothes through chained calls,
 * and places tools by hand. The chain changes one Sculpt in place and keeps its current body part,
 * blend and paint, so a bare shape takes whatever the call before it left selected. The Model mark
 * on a method names its figure, and All reads these marks to list the ids. Figure, Speaker and
 * Portrait find the models by id.
 */
using System.Reflection;
using static Vornic.Content.People;
using static Vornic.Content.Wardrobe;

namespace Vornic.Content;

/// <summary>All survivors who can live in the camp. Each figure has the name of its row in CampNpc.csv.</summary>
static class Survivors
{
    /// <summary>
    /// Skin tones for the first argument of Person, which also mixes the cheek colour from them.
    /// Florist and Schoolgirl repeat their tone as a literal for bare legs, so a changed tone has
    /// to be changed there too.
    /// </summary>
    const uint Pale = 0xf4c8a4,
        Fair = 0xecb48a,
        Tan = 0xcf9464,
        Brown = 0x9a6540,
        Dark = 0x6e452c;
    const uint Black = 0x26222a,
        Chestnut = 0x5c3620,
        Ginger = 0xd2602a,
        Blond = 0xf0c85a,
        Grey = 0xd6dae4,
        White = 0xf6f4ee,
        Denim = 0x3f5f8c,
        Navy = 0x27386a;

    /// <summary>
    /// The search takes private static methods with a Model mark, so a figure method made public
    /// would drop out of the list. The prefix test leaves out camp_guard. Reflection promises no
    /// order, and the query runs again on each enumeration.
    /// </summary>
    public static IEnumerable<string> All =>
        typeof(Survivors)
            .GetMethods(BindingFlags.Static | BindingFlags.NonPublic)
            .SelectMany(method => method.GetCustomAttributes<ModelAttribute>())
            .Select(mark => mark.Name)
            .Where(name => name.StartsWith("Npc_"));

    /// <summary>An animated figure that faces along its node's y axis.</summary>
    public static Node Figure(Node parent, string id, float size = 1)
    {
        // The tilt and the stature are kept in this node's own angles and scale, so turn or resize
        // the parent instead: assigning new values here would lose them. For the boy with size 2
        // the scale is 2 × .76 = 1.52.
        var figure = new Node("Figure", parent) { LocalAngles = V(-90, 0, 0), LocalScale = new(size * Stature(id)) };
        figure.Add<Model>(m => m.ModelName = id);
        figure.Add<Animator>(a => a.ClipSetName = id == GameConstVal.Npc_OldWoman ? "survivor_old" : "survivor");
        return figure;
    }

    /// <summary>
    /// The match is exact and case-sensitive, and an id without an entry gets 1, so a misspelt one
    /// goes unnoticed. Figure multiplies its scale by this, while Speaker uses only what is missing
    /// to 1: the boy moves by 300 × .24 = 72 to 462, and 1.07 changes nothing.
    /// </summary>
    public static float Stature(string id) =>
        id switch
        {
            "Npc_boy" => .76f,
            "Npc_oldwoman" or "Npc_human05" or "Npc_human11" => .9f,
            "Npc_cook" or "Npc_worker" or "Npc_human06" or "Npc_police03" => 1.07f,
            _ => 1,
        };

    // ---- survivors with a role ----

    /// <summary>Granny Ottla, who leads the camp.</summary>
    [Model("Npc_oldwoman")]
    static Sculpt OldWoman()
    {
        var s = Person(Pale, 0x8d5bb8, 0x5a4468, bulk: 1.12f, sleeves: true).Bun(Grey).Glasses(0xb8862e).Skirt(0x6a4690, .3f).Scarf(0xf2c94c);
        // At x = 0 the rod passes y = 1.66, inside the bun of radius .105 around y = 1.63, so just
        // its two ends show. The scarf left the chest selected, hence the new On.
        s.On("Head").Paint(0xd84a3a).Cone(V(-.17f, 1.62f, -.09f), V(.17f, 1.7f, -.09f), .016f, .016f); // knitting needle
        return s;
    }

    /// <summary>The boy Milo.</summary>
    [Model("Npc_boy")]
    static Sculpt Boy()
    {
        var s = Person(Fair, 0xffd23e, Denim, 0xe2483a, .92f).Hair(Ginger).Cap(0xe2483a, White, -1).Stripes(0xe2483a, .92f).Backpack(0x3fae6a);
        // The straps take the chest and the cloth colour from Backpack, which therefore has to
        // stay last in the chain above.
        s.BothSides((s, d) => s.Box(V(.11f * d, 1, 0), V(.022f, .105f, .135f), .02f)); // straps
        s.On("Head").Blend(.006f).Paint(Ginger);
        // The bases are .04 apart and the tips .075, so the three strands fan out. The cap is worn
        // backwards, which keeps its peak out of their way.
        for (int i = -1; i <= 1; i++)
            s.Cone(V(i * .04f, 1.5f, .18f), V(i * .075f, 1.56f, .27f), .04f, .014f); // tuft of hair that sticks out of the cap
        // The bowl reaches back to z = .175 and so overlaps the handle, which ends at .2; a longer
        // handle needs the bowl moved along.
        return s.Handle(0xc4cad4, .2f).Ball(V(.69f, 1.05f, .25f), V(.055f, .025f, .075f)); // spoon
    }

    [Model("Npc_cook")]
    static Sculpt Cook()
    {
        var s = Person(Brown, White, 0x55606e, bulk: 1.3f, sleeves: true).Fringe(Black).Moustache(Black).Apron(0xd2483a, 1.3f);
        // The band ends at y = 1.66 and the puffed top begins at 1.62, so the blend can melt the
        // two together.
        s.On("Head").Blend(.02f).Paint(White).Disc(V(0, 1.58f, 0), .175f, .08f, .02f, V(90, 0, 0)).Ball(V(0, 1.73f, 0), V(.24f, .11f, .24f)); // toque
        s.Handle(0xc4cad4, .34f).Ball(V(.69f, 1.05f, .38f), V(.07f, .05f, .07f)); // ladle
        return s;
    }

    /// <summary>
    /// The shape comes from Doctor; the mark on this method is what brings the id into All.
    /// </summary>
    [Model("Npc_drstrange")]
    static Sculpt Inventor() => Doctor.Model(Rig.TwoLegs);

    /// <summary>The junk dealer, with his goods on his back.</summary>
    [Model("Npc_recycle")]
    static Sculpt Dealer()
    {
        var s = Person(Tan, 0x5f8a46, 0x6a5238, bulk: 1.1f, sleeves: true)
            .Fringe(0x8a8478)
            .Beard(0x8a8478)
            .Hat(0x7a5a34, 0x3fae6a, .3f, .07f)
            .Backpack(0xb98a4a, 1.55f);
        // The pack of size 1.55 ends at y = .92 + .17 × 1.55 = 1.18 and the roll's underside lies
        // at 1.165, so it rests on top. Another pack size means moving the roll and the pan.
        s.On("Chest").Paint(0x4a90c8).Cone(V(-.2f, 1.25f, -.31f), V(.2f, 1.25f, -.31f), .085f, .085f); // bedroll
        s.Paint(0xb8c0cc).Disc(V(.25f, .88f, -.28f), .1f, .025f, .015f, V(0, 90, 0)); // pan
        return s;
    }

    [Model("Npc_worker")]
    static Sculpt Digger()
    {
        var s = Person(Dark, 0x4a6a9a, 0x44505a, bulk: 1.22f).Hair(Black).Helmet(0xffd02e).Bib(0xff7a26, 1.2f);
        s.Handle(0xa9763e, .4f).Paint(0x8e98a8).Cone(V(.55f, 1.05f, .38f), V(.86f, 1.05f, .38f), .045f, .018f); // pick
        return s;
    }

    [Model("Npc_worker01")]
    static Sculpt Builder()
    {
        var s = Person(Fair, 0xd8483a, Denim, bulk: 1.1f, sleeves: true).Ponytail(Chestnut).Helmet(0xff8a26).Bib(Denim, 1.1f);
        s.Handle(0xa9763e, .3f).Paint(0x6e7888).Box(V(.69f, 1.05f, .32f), V(.11f, .055f, .055f), .02f); // hammer
        return s;
    }

    // ---- survivors recognised by their trade ----

    [Model("Npc_doctor01")]
    static Sculpt Surgeon() => Person(Tan, 0x4cc2b0, 0x3aa394, White).Hair(Black).Kerchief(0x4cc2b0).Glasses();

    [Model("Npc_doctor03")]
    static Sculpt Nurse()
    {
        var s = Person(Brown, White, 0xe8ecf4, White, .94f).Bun(Black).Skirt(White);
        s.On("Head").Blend(.004f).Paint(White).Box(V(0, 1.61f, .09f), V(.15f, .07f, .05f), .025f, V(-20, 0, 0)); // cap
        s.Paint(0x2fae5e).Box(V(0, 1.625f, .135f), V(.055f, .018f, .02f), .005f).Box(V(0, 1.625f, .135f), V(.018f, .05f, .02f), .005f); // red cross
        return s.Backpack(0x2fae5e);
    }

    [Model("Npc_police01")]
    static Sculpt Sergeant() => Person(Fair, 0x6fa4e0, Navy, Black, 1.2f).Fringe(Chestnut).PeakedCap(Navy).Moustache(Chestnut).Tie(Navy, 1.2f);

    [Model("Npc_police02")]
    static Sculpt TrafficWarden() => Person(Tan, Navy, Navy, Black, .96f, true).Ponytail(Blond).PeakedCap(White, Navy).Vest(0xc8f03a, 0xe4e8f0);

    [Model("Npc_police03")]
    static Sculpt RiotOfficer() => Person(Dark, 0x39425a, 0x39425a, Black, 1.14f, true).Helmet(0x2f4fa8).Vest(0x20263a, 0x8e98a8).Beard(Black, .06f);

    [Model("Npc_rich")]
    static Sculpt Banker() =>
        Person(Pale, 0x3a3448, 0x3a3448, Black, 1.34f, true).Fringe(Grey).Hat(0x2a2634, 0xc8303a, .28f, .17f).Moustache(Grey).Tie(0xffc62e, 1.34f);

    // ---- other survivors ----

    [Model("Npc_human00")]
    static Sculpt Postman() => Person(Fair, 0xf2b62e, Navy).Hair(Chestnut).Cap(0x2f62b0, Navy).Backpack(0x8a5a30);

    [Model("Npc_human01")]
    static Sculpt Florist() => Person(Pale, 0xf07aa6, 0xf4c8a4, 0xc8405a, .92f).LongHair(Blond).Hat(0xf0dc9a, 0xe8487a, .38f, .06f).Skirt(0xf07aa6);

    [Model("Npc_human02")]
    static Sculpt Student() => Person(Brown, 0x7a52d0, 0x30343e, White, .94f, true).Hair(Black).Headphones(0xff5a4a).Backpack(0xffb03b);

    [Model("Npc_human03")]
    static Sculpt Mechanic() => Person(Pale, 0xf0903a, Denim, Black, .94f).Ponytail(Ginger).Bib(Denim);

    [Model("Npc_human04")]
    static Sculpt Fisherman() => Person(Tan, White, 0x2a4a66, 0xf2c230, 1.14f, true).Beanie(0xd8382c, 0xa82a24).Beard(0xe4e0d4, .1f).Stripes(0x2f5fa8, 1.14f);

    [Model("Npc_human05")]
    static Sculpt Schoolgirl() => Person(Tan, 0x38b8e0, 0xcf9464, 0xe2483a, .88f).Pigtails(Black).Skirt(0x2a4a8c).Scarf(0xff5a5a);

    [Model("Npc_human06")]
    static Sculpt Wrestler() => Person(Brown, 0xd8342c, 0x26222a, 0xf2c230, 1.42f).Beard(Black, .09f).Stripes(0xffd24a, 1.42f);

    [Model("Npc_human07")]
    static Sculpt Singer() => Person(Dark, 0xffc62e, 0xf4f0e4, 0xe8702a, .96f).Curls(0x2e1e1a).Scarf(0x2fb8a0);

    [Model("Npc_human08")]
    static Sculpt Punk() => Person(Pale, 0x2c2a34, 0xa83040, Black, .94f, true).Crest(0x3ee08a).Scarf(0xb8c0cc);

    [Model("Npc_human09")]
    static Sculpt Farmer() =>
        Person(Fair, 0xc8443a, 0x3f7a4a, 0x5a4030, 1.16f, true).Fringe(Ginger).Hat(0xe8c060, 0x8a5a30, .36f, .08f).Beard(Ginger).Bib(0x3f7a4a, 1.16f);

    [Model("Npc_human10")]
    static Sculpt Librarian() => Person(Fair, 0x2f8a6a, 0x6a4a3a, sleeves: true).Bun(0x8a2e22).Glasses(0xc8303a).Skirt(0xb8863e, .36f);

    [Model("Npc_human11")]
    static Sculpt Skater() => Person(Tan, 0x8fdc3a, 0x5a6478, 0xff7a26, .9f).Hair(Blond).Cap(0x7a3ccd, 0xffd24a, -1);

    [Model("Npc_human12")]
    static Sculpt Painter()
    {
        var s = Person(Pale, 0xe8ecf4, Black, bulk: .96f, sleeves: true).LongHair(Black).Stripes(Black, .96f).Scarf(0xe2382c);
        // At 76 instead of 90 the disc leans 14 degrees off level, and the shift in x makes it sit
        // askew.
        s.On("Head").Blend(.004f).Paint(0xe2382c).Disc(V(.04f, 1.59f, -.01f), .22f, .055f, .055f, V(76, 90, 0)); // beret
        return s;
    }

    [Model("Npc_human13")]
    static Sculpt Baker() => Person(Brown, 0xf4a6b8, 0x8a5a44, bulk: 1.22f).Hair(Black).Kerchief(0xff8a26).Apron(White, 1.22f).Skirt(0xa8486a);

    [Model("Npc_human14")]
    static Sculpt Clerk() => Person(Fair, 0x8a94a8, 0x6a7488, Black, .92f, true).Hair(0x8a5a30).Glasses().Tie(0xe2382c, .92f);

    [Model("Npc_human15")]
    static Sculpt Skier() => Person(Pale, 0x26c2d8, White, 0xe8487a, 1.12f, true).LongHair(0xb8622e).Beanie(0xf05aa0, White).Scarf(White);

    /// <summary>The guard at the camp's gate.</summary>
    [Model("camp_guard")]
    static Sculpt Guard() =>
        Person(Tan, 0x6a7a44, 0x55603a, Black, 1.16f).Fringe(Black).Helmet(0x5a6a38).Vest(0x3c4430, 0xb8a060).Scarf(0xd8482c).Moustache(Black);

    // ---- portraits ----

    /// <summary>Head and shoulders, for conversations and lists. Small figures stand lower in the picture.</summary>
    [Sprite("UI/Dialogue/Npc_*", 512, 512)]
    static void Speaker(Brush b) =>
        b.Model(
            "Npc_" + b.WildcardMatch,
            256,
            390 + 300 * Math.Max(0, 1 - Stature("Npc_" + b.WildcardMatch)),
            780,
            yaw: -16,
            pitch: 2,
            clips: "survivor",
            clip: "idle"
        );

    /// <summary>
    /// The wildcard is the whole id here, while Speaker's pattern holds the prefix and has to add
    /// it again, so this one also serves camp_guard. Stature plays no part: the figures are drawn
    /// at one place and scale.
    /// </summary>
    [Sprite("UI/Icon/Npc/*", 128, 128)]
    static void Portrait(Brush b) =>
        b.Clipped(0, 0, 128, 128, 24, b => b.Model(b.WildcardMatch, 64, 118, 250, yaw: 16, pitch: 4, clips: "survivor", clip: "idle"));
}
