using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>Upagain, the instant coffee that started the outbreak. Its logo is an open eye.</summary>
static class Upagain
{
    public const uint Blue = 0x2f9cc4,
        Cream = 0xdccdb4,
        Coffee = 0x3a2418;

    /// <summary>
    /// Adds the logo. It is twice as wide as its size, and looks along z before it is rotated. Shapes added after this call use the model's own space
    /// again.
    /// </summary>
    public static Sculpt Logo(this Sculpt s, Vector3 at, float size, Vector3 degrees = default)
    {
        s.At(at, degrees);
        s.Paint(Cream).Ball(default, V(size, size * .56f, .025f)); // white
        s.Paint(0x8a5428).Disc(default, size * .42f, .032f, 0).Paint(Coffee).Disc(default, size * .22f, .04f, 0); // iris and pupil
        for (int i = -2; i <= 2; i++)
            s.Paint(Cream).Box(V(i * size * .38f, size * (.8f - i * i * .055f), 0), V(size * .05f, size * .15f, .015f), 0, V(0, 0, -i * 20)); // a lash
        return s.At(default);
    }

    /// <summary>A carton with the logo on its lid, standing on this point.</summary>
    public static Sculpt Carton(this Sculpt s, Vector3 at, float half, float turn = 0)
    {
        s.Paint(Blue).Box(at + V(0, half * .8f, 0), V(half, half * .8f, half), .02f, V(0, turn, 0)); // carton
        s.Paint(Cream).Box(at + V(0, half * .7f, 0), V(half + .01f, half * .16f, half + .01f), 0, V(0, turn, 0)); // band
        return s.Logo(at + V(0, half * 1.6f, 0), half * .72f, V(90, turn, 0));
    }

    [Model("upagain_crate")]
    static Sculpt Crate() => Built().Carton(default, .45f);

    [Model("upagain_pallet")]
    static Sculpt Pallet()
    {
        var s = Built().Paint(0x8a6c48).Box(V(0, .07f, 0), V(.8f, .07f, .8f), 0); // pallet
        s.BothSides((s, x) => s.BothSides((s, z) => s.Carton(V(.38f * x, .14f, .38f * z), .36f)));
        return s.Carton(V(.1f, .72f, .15f), .32f, 24);
    }

    /// <summary>Tins that have rolled out of their carton.</summary>
    [Model("upagain_spill")]
    static Sculpt Spill()
    {
        var s = Built().Carton(V(-.5f, 0, .3f), .26f, 30);
        var dice = new Random(3);
        for (int i = 0; i < 8; i++)
        {
            var at = V(-.2f + dice.NextSingle() * 1.3f, .1f, dice.NextSingle() * 1.5f - .9f);
            var turn = V(0, dice.Next(180), 0);
            s.Paint(Blue).Disc(at, .1f, .14f, .01f, turn).Paint(Cream).Disc(at, .105f, .04f, 0, turn); // a tin with its label
        }
        return s;
    }

    [Model("upagain_hoarding")]
    static Sculpt Hoarding()
    {
        var s = Built();
        s.Paint(0x4a4038).BothSides((s, x) => s.Box(V(1.6f * x, 1.5f, -.12f), V(.08f, 1.5f, .08f), 0)); // posts
        s.Paint(Cream).Box(V(0, 2.2f, 0), V(2.2f, 1.1f, .05f), .02f).Paint(Blue).Box(V(0, 2.2f, .03f), V(2.1f, 1, .05f), 0); // frame and poster
        s.Logo(V(.85f, 2.15f, .09f), .9f);
        s.Paint(Cream).Box(V(-1.1f, 2, .09f), V(.42f, .42f, .02f), .1f).Ring(V(-1.6f, 2.05f, .09f), .2f, .05f); // cup
        for (int i = -1; i <= 1; i++)
            s.Box(V(-1.1f + i * .25f, 2.75f, .09f), V(.035f, .2f, .02f), 0, V(0, 0, 14)); // steam
        return s;
    }
}
