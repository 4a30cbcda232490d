/*
 * Builds the rolling stock as static models, mostly in layers: Frame gives the underframe with
 * wheels and buffers, Flat and Open add a floor or sides to it, and the methods with a Model
 * attribute add the body and load. The handcar and the wheelset start from an empty Sculpt
 * instead. All of them pass one Sculpt along and change it in place; its current paint passes
 * along too, so some shapes deliberately use the colour of the step before. Lengths are given as
 * half lengths from the middle of the vehicle.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>Engines and wagons. They stand along z, and are coupled at a distance of <see cref="Coupled"/>.</summary>
static class RollingStock
{
    /// <summary>
    /// A frame of the default half length ends in buffers at 2.35 + .31 = 2.66, so two wagons need
    /// 5.32 and keep a gap of .08. PassingTrain spaces its cars by this value. It doesn't fit the
    /// longer frames of the coaches and steam engines.
    /// </summary>
    public const float Coupled = 5.4f;
    const uint Iron = 0x2c2e35,
        Steel = 0x6a6e78,
        Brass = 0xc09a40,
        Red = 0x9a3428,
        Timber = 0x7a5c40;

    /// <summary>
    /// Mixes towards black, so 0 leaves the paint as it is and larger shares darken it.
    /// </summary>
    static uint Darker(uint paint, float by = .25f) => Brush.Mix(paint, 0, by);

    /// <summary>
    /// Wheels and buffers are measured from the ends, so they move along with a longer frame. The
    /// top of the frame is at .78, and bodies are set on that height.
    /// </summary>
    static Sculpt Frame(float half = 2.35f)
    {
        var s = Built();
        s.Paint(Iron).Box(V(0, .68f, 0), V(1.02f, .1f, half), .02f); // frame
        s.BothSides(
            (s, z) =>
                s.BothSides(
                    (s, x) =>
                    {
                        // The radius equals the height of the centre, so the wheel touches y = 0.
                        s.Paint(Steel).Disc(V(.75f * x, .38f, (half - .95f) * z), .38f, .07f, .02f, Across); // wheel
                        s.Paint(Iron).Box(V(.92f * x, .45f, (half - .95f) * z), V(.06f, .13f, .42f), .02f); // spring
                        // The shank still has the iron of the spring. The plate at its end leaves
                        // the paint on Steel, so callers have to set their own first.
                        s.Disc(V(.6f * x, .68f, (half + .12f) * z), .07f, .14f, 0).Paint(Steel).Disc(V(.6f * x, .68f, (half + .28f) * z), .18f, .03f, .01f); // buffer
                    }
                )
        );
        return s;
    }

    // Boards along a low arch, each in a slightly different colour.
    static void Arched(Sculpt s, uint paint, float eaves, float half)
    {
        // The middle board lies .24 above the eaves, the next ones .185 and the outer ones .02,
        // each tilted 14 degrees more. i & 1 is 1 for -1 as well, where i % 2 would give -1 and a
        // negative share of black.
        for (int i = -2; i <= 2; i++)
            s.Paint(Darker(paint, (i & 1) * .1f)).Box(V(i * .44f, eaves + .24f - i * i * .055f, 0), V(.25f, .05f, half), 0, V(0, 0, -i * 14));
    }

    /// <summary>
    /// The three vans differ in paint, and the blue one also in its logo.
    /// </summary>
    [Model("van_oxide", 0x84402e), Model("van_olive", 0x56603e), Model("van_upagain", Upagain.Blue)]
    static Sculpt Van(uint paint)
    {
        var s = Frame();
        // Boards of .27 at a pitch of .28 leave thin grooves between them.
        for (int i = 0; i < 6; i++)
            s.Paint(Darker(paint, i % 2 * .12f)).Box(V(0, .92f + i * .28f, 0), V(1, .135f, 2.3f), 0); // boards
        s.Paint(paint).Box(V(0, 2.5f, 0), V(.7f, .1f, 2.29f), 0); // gables
        // The tilt changes its sign with z, so the braces at the two ends lean opposite ways.
        s.Paint(Darker(paint, .4f)).BothSides((s, x) => s.BothSides((s, z) => s.Box(V(1.02f * x, 1.6f, 1.55f * z), V(.03f, 1, .05f), 0, V(38 * z, 0, 0)))); // braces
        // No Paint here: doors and posts keep the dark shade of the braces.
        s.BothSides(
            (s, x) => s.Box(V(1.03f * x, 1.58f, 0), V(.04f, .78f, .72f), .01f).BothSides((s, z) => s.Box(V(.98f * x, 1.6f, 2.3f * z), V(.06f, .84f, .06f), 0))
        ); // doors and posts
        Arched(s, 0x5e6066, 2.44f, 2.42f);
        for (int i = -1; i <= 1; i++)
            s.Paint(0x3e4046).Disc(V(0, 2.8f, i * 1.5f), .17f, .08f, .03f, Upright); // ventilators
        // Lies on the roof board to the right of the middle, with its slope of -14 degrees and its
        // top at about 2.68. It has to follow if the arch or the eaves change.
        s.Paint(0x70503a).Box(V(.46f, 2.68f, .7f), V(.22f, .02f, .45f), 0, V(0, 0, -14)); // a patch of rust
        // The colour is the only sign of this van, so any other van painted in it would get the
        // logo too. The turn of 90 * x makes the logo face outwards on either side.
        if (paint == Upagain.Blue)
            s.BothSides((s, x) => s.Logo(V(1.08f * x, 1.55f, 0), .62f, V(0, 90 * x, 0)));
        return s;
    }

    static Sculpt Open(uint paint)
    {
        var s = Frame();
        // One factor serves both pairs: the long sides at either x and the end walls at either z.
        s.Paint(paint).BothSides((s, x) => s.Box(V(.98f * x, 1.15f, 0), V(.06f, .42f, 2.3f), .01f).Box(V(0, 1.15f, 2.26f * x), V(1, .42f, .06f), .01f)); // sides
        for (int i = -2; i <= 2; i++)
            s.Paint(Darker(paint, .4f)).BothSides((s, x) => s.Box(V(1.03f * x, 1.16f, i * 1.11f), V(.06f, .44f, .06f), 0)); // stakes
        return s;
    }

    [Model("coal_wagon", 0x7a4630), Model("coal_wagon_grey", 0x5a6268)]
    static Sculpt CoalWagon(uint paint)
    {
        var s = Open(paint);
        // The slab fills the corners that the rounded heap leaves open.
        s.Paint(0x1e1f25).Ball(V(0, 1.3f, 0), V(.95f, .4f, 2.25f)).Box(V(0, 1.25f, 0), V(.93f, .1f, 2.2f), 0); // load
        // A fixed seed, so the load looks the same at each build. The position is drawn before
        // Lump makes its own draws, and changing that order rearranges the coal.
        var dice = new Random(1);
        for (int i = 0; i < 46; i++)
        {
            var (x, z) = (dice.NextSingle() * 1.5f - .75f, dice.NextSingle() * 4 - 2);
            // The height falls off towards the edges: 1.68 in the middle, about 1.26 at x = .75
            // and z = 2.
            s.Lump(V(x, 1.68f - x * x * .35f - z * z * .055f, z), .14f, dice);
        }
        return s;
    }

    /// <summary>A piece of coal.</summary>
    public static void Lump(this Sculpt s, Vector3 at, float size, Random dice) =>
        s.Paint(Brush.Mix(0x1c1d24, 0x464a58, dice.NextSingle()))
            .Box(at, new Vector3(size * (.6f + .7f * dice.NextSingle())), 0, V(dice.Next(90), dice.Next(90), 0));

    static Sculpt Flat(float half = 2.35f)
    {
        var s = Frame(half);
        // For the default half length the limit is 11.75, so there are 12 boards, from -2.33 to
        // 2.32. Count and pitch are separate numbers, so check the far end when you change either.
        // The floor's top is at .86.
        for (int i = 0; i < half * 5; i++)
            s.Paint(Darker(Timber, i % 3 * .1f)).Box(V(0, .82f, -half + .2f + i * .39f), V(1.05f, .04f, .18f), 0); // boards
        return s;
    }

    [Model("log_wagon")]
    static Sculpt LogWagon()
    {
        // Three logs below and two in the hollows between them, as x and y of their centres.
        var s = Flat();
        (float, float)[] logs = [(-.6f, 1.14f), (0, 1.14f), (.6f, 1.14f), (-.3f, 1.64f), (.3f, 1.64f)];
        foreach (var (i, (x, y)) in logs.Index())
        {
            // Shifts the logs by -.12, 0 or .12, so their ends aren't in one plane.
            var at = V(x, y, (i % 3 - 1) * .12f);
            // The pale disc is .02 longer at either end but narrower, so a ring of bark stays
            // around the cut.
            s.Paint(Darker(0x70503a, i % 3 * .14f)).Disc(at, .3f, 2.1f, .02f).Paint(0xb8966a).Disc(at, .24f, 2.12f, 0); // a log with its cut ends
        }
        s.Paint(Red).BothSides((s, x) => s.BothSides((s, z) => s.Box(V(.98f * x, 1.35f, 1.3f * z), V(.05f, .6f, .07f), 0))); // stakes
        return s.Paint(Steel).BothSides((s, z) => s.Box(V(0, 1.95f, 1.3f * z), V(1, .02f, .03f), 0)); // chains
    }

    [Model("sample_wagon")]
    static Sculpt SampleWagon()
    {
        var s = Flat();
        // x, z and the turn in degrees. The cartons stand at .86, the top of the boards.
        foreach (
            var (x, z, turn) in ((float, float, float)[])
                [(-.5f, 1.7f, 0), (.5f, 1.7f, 4), (-.5f, .7f, -5), (.48f, .65f, 0), (.4f, -.5f, 18), (-.4f, -1.6f, -25)]
        )
            s.Carton(V(x, .86f, z), .45f, turn);
        // One more on top, in the middle of the four at the front.
        return s.Carton(V(0, 1.58f, 1.3f), .42f, 12);
    }

    /// <summary>A wagon for cars, which stand on it at a height of 0.85.</summary>
    [Model("car_wagon")]
    static Sculpt CarWagon()
    {
        var s = Frame();
        s.Paint(0x4c5058).Box(V(0, .8f, 0), V(1, .03f, 2.3f), 0); // deck
        s.Paint(0xa8843a).BothSides((s, x) => s.Box(V(1.03f * x, .9f, 0), V(.04f, .1f, 2.33f), 0)); // kerbs
        // Eleven pairs of cross strips, one row for the wheels on either side.
        for (int i = -5; i <= 5; i++)
            s.Paint(Steel).BothSides((s, x) => s.Box(V(.6f * x, .84f, i * .4f), V(.24f, .02f, .06f), 0)); // treads
        return s;
    }

    [Model("tank_wagon", 0x3c4048), Model("tank_wagon_green", 0x6c7c48)]
    static Sculpt TankWagon(uint paint)
    {
        var s = Frame();
        s.Paint(paint).Disc(V(0, 1.65f, 0), .9f, 2.2f, .35f); // tank
        s.Paint(Steel).BothSides((s, z) => s.Ring(V(0, 1.65f, 2.19f * z), .5f, .04f).Disc(V(0, 1.65f, 2.2f * z), .16f, .06f, .02f)); // seams and end caps
        s.Paint(0xb8b090).BothSides((s, z) => s.Box(V(0, 1.95f, 2.21f * z), V(.26f, .08f, .02f), 0)); // plates
        // The radius is .02 more than the tank's, or the bands would vanish inside it.
        s.Paint(0xa8843a).BothSides((s, z) => s.Disc(V(0, 1.65f, 1.35f * z), .92f, .07f, 0)); // bands
        s.Paint(Darker(paint)).Disc(V(0, 2.6f, 0), .38f, .16f, .05f, Upright).Paint(Red).Ring(V(0, 2.8f, 0), .2f, .035f, Upright); // dome with a hand wheel
        s.Paint(Steel).BothSides((s, x) => s.Box(V(.68f * x, 2.42f, 0), V(.2f, .03f, .8f), 0)); // walkways
        // The rungs keep the steel of the walkways.
        for (int i = 0; i < 5; i++)
            s.BothSides((s, x) => s.Box(V(1 * x, .95f + i * .33f, 0), V(.02f, .025f, .25f), 0)); // rungs
        return s;
    }

    [Model("coach_green", 0x2f5a48), Model("coach_maroon", 0x70302e)]
    static Sculpt Coach(uint paint)
    {
        // With buffers at 4.31, two coaches need 8.62 between their centres, not Coupled.
        const float half = 4;
        var s = Frame(half);
        s.Paint(paint).Box(V(0, 1.2f, 0), V(1.05f, .45f, half), .04f).Paint(0xb8a884).Box(V(0, 2.05f, 0), V(1.04f, .42f, half), .02f); // body
        for (int i = -3; i <= 3; i++)
        {
            // The second and the fifth window are dark, the other five glow.
            bool lit = i is not (-2 or 1);
            // One box goes through the coach and stands out .02 on either side, so it makes both
            // windows at once.
            s.Paint(lit ? 0xffc878u : 0x2a3640u, lit ? .9f : 0).Box(V(0, 2.03f, i * 1.1f), V(1.06f, .27f, .38f), 0); // windows
            s.Paint(0x3e4046).Disc(V(0, 2.84f, i * 1.1f), .14f, .07f, .03f, Upright); // ventilator
        }
        // A single block through the whole body, of which only .2 shows at either end.
        s.Paint(Iron).Box(V(0, 1.65f, 0), V(.45f, .85f, half + .2f), .06f); // bellows
        Arched(s, 0x585a62, 2.48f, half + .05f);
        return s;
    }

    [Model("steam_engine", 0x2c5a44), Model("steam_engine_rust", 0x74452e)]
    static Sculpt SteamEngine(uint paint)
    {
        var s = Frame(2.8f);
        s.Paint(Red).Box(V(0, .84f, 0), V(1.08f, .06f, 2.85f), .01f); // running board
        // Wheels of radius .52 at a pitch of 1.1 clear each other by .06.
        for (int i = -1; i <= 1; i++)
            s.Paint(Red).BothSides((s, x) => s.Disc(V(.95f * x, .52f, i * 1.1f), .52f, .06f, .02f, Across)); // driving wheels
        s.Paint(0x9a9ea8).BothSides((s, x) => s.Box(V(1.05f * x, .42f, .2f), V(.025f, .05f, 1.45f), 0)); // rods
        s.Paint(paint).Disc(V(0, 1.65f, .5f), .72f, 1.5f, .03f).BothSides((s, x) => s.Box(V(.8f * x, 1.3f, 0), V(.24f, .42f, 1), .05f)); // boiler and tanks
        s.Paint(Iron).Disc(V(0, 1.65f, 2.25f), .75f, .35f, .14f); // smoke box
        s.Disc(V(0, 2.65f, 2.2f), .22f, .35f, 0, Upright).Paint(Brass).Ring(V(0, 3, 2.2f), .25f, .06f, Upright); // chimney
        // No Paint here, so the hoops and the first dome are brass like the chimney's ring.
        for (int i = 0; i < 3; i++)
            s.Disc(V(0, 1.65f, -.5f + i * 1.1f), .735f, .04f, 0); // hoops
        s.Ball(V(0, 2.4f, 1.05f), V(.3f, .36f, .3f)).Paint(paint).Ball(V(0, 2.38f, .05f), .27f); // domes
        s.Box(V(0, 1.8f, -1.6f), V(1.02f, .92f, .65f), .04f).Box(V(0, 1.3f, -2.5f), V(1, .42f, .3f), .03f); // cab and bunker
        // The box shows at the sides of the cab and the discs at its front and back, since each is
        // .02 longer than the cab in that direction.
        s.Paint(0x22282e).Box(V(0, 2.25f, -1.6f), V(1.04f, .26f, .4f), 0).BothSides((s, x) => s.Disc(V(.66f * x, 2.35f, -1.6f), .2f, .67f, 0)); // windows
        s.Paint(0xffe0a0, 1.2f).Ball(V(0, 1.7f, 2.62f), .16f); // lamp
        // Arched builds around the origin, so the origin moves to the middle of the cab for its
        // roof, and is put back before the Sculpt is returned.
        s.At(V(0, 0, -1.6f));
        Arched(s, 0x44464e, 2.68f, .82f);
        return s.At(default);
    }

    [Model("handcar")]
    static Sculpt Handcar()
    {
        var s = Built();
        s.Paint(Steel).BothSides((s, x) => s.BothSides((s, z) => s.Disc(V(.75f * x, .26f, .6f * z), .26f, .05f, .02f, Across))); // wheels
        for (int i = 0; i < 5; i++)
            s.Paint(Darker(Timber, i % 2 * .15f)).Box(V(-.52f + i * .26f, .46f, 0), V(.12f, .04f, .95f), 0); // boards
        s.Paint(Red).Box(V(0, .72f, 0), V(.13f, .26f, .2f), .03f).Box(V(0, 1, 0), V(.04f, .04f, .75f), 0, V(12, 0, 0)); // stand and beam
        // The beam's ends are .75 * sin 12° = .16 above and below its middle and .73 away from it,
        // which is where the handles go. Change them together with the tilt.
        return s.Paint(0xb8966a).BothSides((s, z) => s.Disc(V(0, 1 - .15f * z, .73f * z), .04f, .45f, 0, Across)); // handles
    }

    [Model("wheelset")]
    static Sculpt Wheelset()
    {
        var s = Built().Paint(Iron).Disc(V(0, .42f, 0), .08f, .9f, 0, Across); // axle
        // The larger disc is the flange and sits on the inside, with the tread outside it. The set
        // rests on its flanges.
        return s.BothSides(
            (s, x) => s.Paint(0x7a4a30).Disc(V(.66f * x, .42f, 0), .42f, .03f, .01f, Across).Paint(Steel).Disc(V(.75f * x, .42f, 0), .36f, .06f, .01f, Across)
        ); // flanges and treads
    }
}
