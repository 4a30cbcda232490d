/*
 * Builds trees and bushes from a bare frame and clumps of foliage. Tree and Bush choose where the
 * clumps go, and Foliage makes each one from a dark ball and a spiral of leaves. Foliage moves the
 * axes for every leaf and resets them at the end, so the next clump is again placed from the foot
 * of the plant.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Trees and bushes. Everything stands on y = 0.</summary>
static class Trees
{
    // Points at multiples of this angle never line up.
    const float GoldenAngle = 2.4f;

    [Model("tree", 0x4a703c), Model("tree_autumn", 0xa8662c)]
    static Sculpt Tree(uint leaves)
    {
        var s = new Sculpt().Faceted();
        s.Paint(0x5b4030).Cone(default, V(0, .25f, 0), .26f, .16f).Cone(V(0, .25f, 0), V(.05f, 1.7f, 0), .16f, .1f); // foot and trunk
        s.Cone(V(.04f, 1.1f, 0), V(.55f, 1.8f, .2f), .07f, .05f).Cone(V(.03f, 1.2f, 0), V(-.5f, 1.8f, -.2f), .07f, .05f); // boughs
        s.Foliage(leaves, V(.05f, 2.55f, 0), V(.62f, .5f, .62f), 34); // top
        for (int i = 0; i < 4; i++)
        {
            // Steps of 1.6 radians, about a quarter turn, spread four clumps around the trunk.
            var (sin, cos) = MathF.SinCos(.5f + i * 1.6f);
            s.Foliage(leaves, V(cos * .55f, 1.95f + i % 2 * .16f, sin * .55f), V(.52f, .4f, .52f), 24); // lower clumps
        }
        return s;
    }

    [Model("bush", 0x527c3c), Model("bush_dry", 0x948044)]
    static Sculpt Bush(uint leaves) =>
        new Sculpt().Faceted().Foliage(leaves, V(-.2f, .3f, 0), V(.56f, .42f, .48f), 30).Foliage(leaves, V(.48f, .2f, .15f), V(.36f, .3f, .36f), 16);

    /// <summary>A dark clump covered with overlapping leaves, which are lighter at the top.</summary>
    static Sculpt Foliage(this Sculpt s, uint color, Vector3 middle, Vector3 reach, int leaves)
    {
        uint Shaded(float by) => (uint)Brush.Shade(color, by) & 0xffffff;

        s.Paint(Shaded(-.3f)).Ball(middle, reach * .92f); // clump
        for (int i = 0; i < leaves; i++)
        {
            // With 24 leaves, up falls evenly from .97 to -.22, so the underside stays bare. It
            // stays between -1 and 1, as Sqrt and Acos need.
            float up = 1 - 1.25f * (i + .5f) / leaves,
                wide = MathF.Sqrt(1 - up * up),
                around = i * GoldenAngle;
            var (sin, cos) = MathF.SinCos(around);
            // The factor .62 tilts a leaf less than the surface below it.
            s.At(middle + V(sin * wide, up, cos * wide) * reach * .92f, V(float.RadiansToDegrees(MathF.Acos(up)) * .62f, float.RadiansToDegrees(around), 0));
            s.Paint(Shaded(up * .12f - .14f + i % 3 * .08f)).Box(default, V(.125f, .012f, .125f), 0, V(0, 45, 0)); // leaf
        }
        return s.At(default);
    }
}
