/*
 * Builds mushrooms and stalagmites. The mushroom models only choose positions, sizes and colours;
 * Toadstool makes the stem, cap and spots of each. It sets Blend and Paint itself, so calls can be
 * chained in any number. Teal is also used by the mould in Buried.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The mushrooms of the underground. They are never yellow-green like the monsters' poison.</summary>
static class Fungi
{
    public const uint Teal = 0x2c9c9c,
        Violet = 0x7c58b8;

    [Model("toadstools", Teal), Model("toadstools_violet", Violet)]
    static Sculpt Clump(uint cap)
    {
        var s = Grown(.045f);
        for (int i = 0; i < 6; i++)
        {
            // The square root of i spaces the stems evenly over the ground, from the middle to
            // about .54 away.
            var foot = V(MathF.Sin(i * 2.4f), 0, MathF.Cos(i * 2.4f)) * MathF.Sqrt(i) * .24f;
            s.Toadstool(foot, foot * 1.2f + V(0, .5f - i * .065f, 0), .27f - i * .03f, cap, spots: i < 2 ? 5 : 0);
        }
        return s;
    }

    [Model("tall_toadstool", Teal), Model("tall_toadstool_violet", Violet)]
    static Sculpt Tall(uint cap) =>
        Grown(.08f)
            .Toadstool(default, V(.1f, 2.1f, .1f), 1.15f, cap, spots: 14)
            .Toadstool(V(.2f, 0, -.2f), V(.7f, .95f, -.7f), .55f, cap, spots: 6)
            .Toadstool(V(-.2f, 0, -.1f), V(-.6f, .55f, -.5f), .36f, cap, spots: 0);

    [Model("stalagmites")]
    static Sculpt Stalagmites()
    {
        var s = Grown(.07f).Blend(.15f);
        // Each spike is three stacked cones that get thinner and paler. Each starts wider than the
        // one below ends, .145 against .12 of the height, which makes ledges.
        foreach (var (x, z, high) in (ReadOnlySpan<(float, float, float)>)[(0, .1f, 1.9f), (.36f, -.25f, 1.1f), (-.38f, -.2f, .8f)])
            for (int i = 0; i < 3; i++)
                s.Paint(Brush.Mix(0x585068, 0x9894a8, i / 2f))
                    .Cone(V(x, high * i / 3, z), V(x, high * (i + 1) / 3, z), high * (.2f - i * .055f), high * (.12f - i * .045f));
        return s;
    }

    [Model("prop_toadstool")]
    static Sculpt Sample() => Grown(.03f).Toadstool(V(0, .08f, 0), V(0, .45f, 0), .3f, 0xffb848, spots: 7);

    /// <summary>
    /// Draws one mushroom from foot to top, where top is the centre of the cap. With zero spots the
    /// loop is skipped, so nothing is divided by zero.
    /// </summary>
    static Sculpt Toadstool(this Sculpt s, Vector3 foot, Vector3 top, float radius, uint cap, int spots)
    {
        s.Blend(.03f).Paint(0xa8b0a0).Cone(foot, top, .03f + radius * .25f, .03f + radius * .14f); // stem
        s.Blend(.005f).Paint(cap, .45f).Ball(top, V(radius, radius * .42f + .02f, radius)); // cap
        for (int i = 0; i < spots; i++)
        {
            // The result stays below .85, which keeps spots off the rim and the next square root
            // valid. Five spots lie from .27 to .81 of the radius.
            float far = MathF.Sqrt((i + .5f) / spots) * .85f;
            var on = V(MathF.Sin(i * 2.4f) * far, MathF.Sqrt(1 - far * far) * .42f, MathF.Cos(i * 2.4f) * far);
            s.Paint(0xb8f8ec, .9f).Ball(top + on * radius, V(1, .6f, 1) * (.035f + radius * .08f)); // a spot
        }
        return s;
    }
}
