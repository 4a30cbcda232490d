/*
 * Builds a hangar that fills its lot: low walls, a vaulted roof of ribbed sheets, gables and
 * sliding doors at both ends. Hangar first turns the sculpt so that the doors face along a front,
 * then works in local axes, with w as half the width and d as half the length. The local function
 * Vault gives the points of the arch that roof and gables share. Colours, skylights and open doors
 * come from the lot's random numbers.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The airfield's buildings: hangars of corrugated iron, open towards the apron.</summary>
static class Hangars
{
    public static readonly Architecture Style = new("hangar", Hangar) { Before = .2f };

    /// <summary>
    /// The vault is made of this many straight pieces of 18 degrees each. Skylights use pieces 3
    /// and 6, which mirror each other only with ten.
    /// </summary>
    const int Staves = 10;
    const float Eaves = 1.9f;
    const uint Rust = 0x84563a,
        Frame = 0x3c4248;
    static readonly uint[] irons = [0x7c8890, 0x66786c, 0x8c8468],
        doors = [0x3c6a70, 0x8c4c38, 0x4c5c78];

    static Sculpt Hangar(Lot lot)
    {
        var (w, d, fronts, lit, random) = lot;
        uint iron = irons[random.Next(irons.Length)],
            door = doors[random.Next(doors.Length)];
        var s = new Sculpt().Faceted();
        // Without a southern front the hangar is turned by 90 degrees, and w and d are swapped to
        // still fit the lot: 4 by 6 becomes 6 by 4.
        if ((fronts & Sides.South) == 0)
        {
            s.At(default, V(0, 90, 0));
            (w, d) = (d, w);
        }
        float rise = w * .6f;
        s.Paint(0x7c705c).Box(V(0, Eaves / 2, 0), V(w - .05f, Eaves / 2, d - .1f), 0); // walls
        for (int i = 0; i < Staves; i++)
        {
            Vector3 from = Vault(i),
                to = Vault(i + 1),
                middle = (from + to) / 2,
                slope = V(0, 0, float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)));
            // Half the chord between two points of the arch, plus .02 so that neighbouring sheets
            // overlap at the bend.
            float half = Vector3.Distance(from, to) / 2 + .02f;
            for (float z = -d + 1; z < d; z += 2)
            {
                // The draws happen only for pieces 3 and 6, and lit is the chance that a skylight
                // glows.
                bool skylight = i is 3 or 6 && random.Next(2) == 0,
                    glows = skylight && random.NextSingle() < lit;
                uint sheet = random.Next(8) == 0 ? Rust : Brush.Mix(iron, Frame, random.NextSingle() * .3f);
                s.Paint(
                        glows ? 0xc89858
                            : skylight ? 0x34505c
                            : sheet,
                        glows ? .5f : 0
                    )
                    .Box(middle with { Z = z }, V(half, .04f, 1), 0, slope); // a sheet
                for (int k = -1; k <= 2; k++)
                    s.Paint(k == 2 ? Frame : Brush.Mix(sheet, Frame, .35f)).Box(middle with { Z = z + k * .48f }, V(half, .08f, .05f), 0, slope); // ribs of the sheet
            }
            // Boxes under each piece of the arch fill the gables in steps. Their ends lie behind
            // the doors, windows and rail, whose half lengths grow from d - .04 to d.
            s.Paint(Brush.Mix(iron, Frame, .2f + i % 2 * .12f))
                .Box(V(middle.X, middle.Y / 2, 0), V(MathF.Abs(to.X - from.X) / 2, middle.Y / 2 - .1f, d - .12f), 0); // gables
        }
        bool open = random.NextSingle() < lit;
        for (int i = -2; i < 2; i++)
        {
            float x = (i + .5f) * w * .36f;
            bool gap = open && i == 0;
            // i & 1 is 1 for -1 too, where i % 2 would be -1 and give a negative mix.
            s.Paint(gap ? 0xe0a858 : Brush.Mix(door, Frame, (i & 1) * .25f), gap ? .7f : 0).Box(V(x, 1.3f, 0), V(w * .175f, 1.3f, d - .04f), 0); // a part of the doors
            s.Paint(0x22303a).Box(V(x, 1.9f, 0), V(w * .12f, .16f, d - .02f), 0); // window of the door
        }
        return s.Paint(0xa8843a).Box(V(0, 2.68f, 0), V(w * .76f, .08f, d), 0); // the doors' rail

        Vector3 Vault(int i) => V(-MathF.Cos(i * MathF.PI / Staves) * (w - .06f), Eaves + MathF.Sin(i * MathF.PI / Staves) * rise, 0);
    }
}
