using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Colours and shared parts of the refinery's objects.</summary>
static class Pipework
{
    public const uint Petrol = 0x2f8080,
        Copper = 0xb8703c,
        Oxide = 0x8c4a38,
        Cream = 0xc4b898,
        Zinc = 0x8c989c,
        Iron = 0x343c44,
        Footing = 0x6c6e6a,
        Ochre = 0xc8982c,
        Coffee = Upagain.Coffee,
        Crema = 0xb88850,
        Sodium = 0xffb050;

    public static readonly Vector3 Sideways = new(0, 90, 0);

    public static uint Darker(uint paint) => Brush.Mix(paint, 0x14161c, .3f);

    /// <summary>An upright cylinder between two heights.</summary>
    public static Sculpt Upright(this Sculpt s, float x, float z, float radius, float from, float to, float round = 0) =>
        s.Disc(V(x, (from + to) / 2, z), radius, (to - from) / 2, round, Flat);

    /// <summary>A pipe through these points, with a joint at each bend.</summary>
    public static Sculpt Pipe(this Sculpt s, float radius, params ReadOnlySpan<Vector3> points)
    {
        for (int i = 1; i < points.Length; i++)
        {
            s.Cone(points[i - 1], points[i], radius, radius);
            if (i > 1)
                s.Ball(points[i - 1], radius * 1.18f);
        }
        return s;
    }

    /// <summary>A hand wheel that lies flat.</summary>
    public static Sculpt HandWheel(this Sculpt s, Vector3 at, float radius, uint paint = Ochre)
    {
        s.Paint(Iron).Cone(at - V(0, radius * 1.4f, 0), at + V(0, .05f, 0), radius * .3f, radius * .16f); // spindle
        s.Paint(paint).Ring(at, radius, radius * .17f, Flat); // rim
        return s.Box(at, V(radius, .02f, radius * .1f), 0).Box(at, V(radius * .1f, .02f, radius), 0); // spokes
    }

    /// <summary>A round gauge that faces upwards.</summary>
    public static Sculpt Gauge(this Sculpt s, Vector3 at, float radius = .15f)
    {
        s.Paint(Iron).Disc(at, radius, .05f, .01f, Flat); // case
        s.Paint(0xe4dcc0, .3f).Disc(at + V(0, .03f, 0), radius * .78f, .03f, 0, Flat); // face
        return s.Paint(0xa82c20).Box(at + V(radius * .2f, .065f, radius * .2f), V(.014f, .005f, radius * .42f), 0, V(0, 45, 0)); // needle
    }

    /// <summary>A railing around a platform.</summary>
    public static Sculpt RoundRail(this Sculpt s, Vector3 at, float radius)
    {
        s.Paint(Ochre).Ring(at + V(0, .45f, 0), radius, .035f, Flat);
        for (int i = 0; i < 7; i++)
        {
            var foot = at + Out(i / 7f, radius);
            s.Cone(foot, foot + V(0, .45f, 0), .03f, .03f);
        }
        return s;
    }

    /// <summary>A ladder on the side that faces the camera.</summary>
    public static Sculpt Ladder(this Sculpt s, float x, float z, float high)
    {
        s.Paint(Ochre).BothSides((s, side) => s.Box(V(x + .2f * side, high / 2, z), V(.03f, high / 2, .03f), 0));
        for (float y = .3f; y < high; y += .4f)
            s.Box(V(x, y, z), V(.2f, .022f, .022f), 0);
        return s;
    }

    /// <summary>The company's logo on a round lid. Shapes added after this call use the model's own space again.</summary>
    public static Sculpt Branded(this Sculpt s, Vector3 at, float radius) =>
        s.At(default).Paint(Darker(Upagain.Blue)).Disc(at, radius, .015f, 0, Flat).Logo(at + V(0, .02f, -radius * .1f), radius * .78f, Flat);

    /// <summary>A point at this distance from the centre. The angle is a fraction of a full turn.</summary>
    public static Vector3 Out(float turn, float radius) => V(MathF.Cos(turn * MathF.Tau) * radius, 0, MathF.Sin(turn * MathF.Tau) * radius);

    /// <summary>A storage tank with a ribbed roof.</summary>
    public static Sculpt Tank(this Sculpt s, float radius, float high, uint paint, float floor = 0)
    {
        s.At(V(0, floor, 0));
        s.Paint(Footing).Upright(0, 0, radius + .12f, 0, .25f, .04f); // footing
        s.Paint(paint).Upright(0, 0, radius, .2f, high, .22f); // shell
        for (float y = .8f; y < high - .3f; y += .75f)
            s.Paint(Darker(paint)).Upright(0, 0, radius + .03f, y, y + .07f); // seams
        for (int i = 0; i < 6; i++)
            s.Paint(Darker(paint)).Box(V(0, high, 0), V(radius - .22f, .025f, .035f), 0, V(0, i * 30, 0)); // roof ribs
        for (int i = 0; i < 5; i++)
        {
            float run = .35f + i * 7 % 5 * .12f;
            s.Paint(0x6a4030).Ball(Out(.53f + i * .11f, radius - .05f) + V(0, high - .2f - run, 0), V(.1f, run, .1f)); // traces of rust
        }
        s.Paint(Zinc).Upright(-radius * .62f, radius * .25f, .2f, high, high + .16f, .05f); // hatch
        s.Paint(Copper)
            .Pipe(
                .09f,
                V(radius * .6f, high, -radius * .3f),
                V(radius * .6f, high + .3f, -radius * .3f),
                V(radius * .85f, high + .3f, -radius * .62f),
                V(radius * .85f, 0, -radius * .62f)
            ); // vent
        s.RoundRail(V(0, high - .05f, 0), radius - .16f).Ladder(0, -radius - .06f, high + .3f);
        return s.Branded(V(0, floor + high + .03f, 0), radius * .48f);
    }

    /// <summary>A horizontal boiler on two supports, along z.</summary>
    public static Sculpt Vessel(this Sculpt s, Vector3 at, float radius, float half, uint paint)
    {
        s.Paint(paint).Disc(at, radius, half, radius * .45f); // shell
        s.BothSides((s, end) => s.Paint(Darker(paint)).Disc(at + V(0, 0, half * .55f * end), radius + .03f, .06f, 0)); // bands
        return s.BothSides((s, end) => s.Paint(Iron).Box(at + V(0, -radius * .8f, half * .55f * end), V(radius * .8f, radius * .4f, .12f), .02f)); // saddles
    }
}
