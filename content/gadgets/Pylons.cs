/*
 * Builds a row of pylons and defines the effects of their charging and of the wall. PylonRow puts
 * one PylonEleCtrol on the group's node and adds the pylons below it in the order given. Each
 * pylon carries a PylonEle with its two durations, a model and a small obstacle. Rings, glows,
 * arrows and the wall aren't part of a pylon: they are templates under EffectConfig keys, each
 * built around its own root node.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Pylons with coils, between which an electric wall moves.</summary>
static class Pylons
{
    /// <summary>
    /// Height of the mast, at which the charging effects and the uppermost ray sit as well.
    /// </summary>
    const float Top = 1.85f,
        Wall = PylonEleCtrol.WallLength;

    /// <summary>Places two or more pylons, in the order in which the wall moves.</summary>
    /// <param name="charge">Seconds for which each pylon charges.</param>
    /// <param name="wall">Seconds for which the wall stays.</param>
    public static void PylonRow(this Site site, (float X, float Y)[] places, float charge = 5, float wall = 7)
    {
        var row = site.Group("Pylons");
        row.Node.Add<PylonEleCtrol>();
        foreach (var (x, y) in places)
            row.Place(Make(charge, wall), x, y);
    }

    static Node Make(float charge, float wall)
    {
        var tower = new Node("Pylon");
        tower.Add<PylonEle>(p => (p.m_ActiveTime, p.m_WallLiveTime) = (charge, wall));
        Stand(tower, "pylon");
        Solid(tower, .4f);
        return tower;
    }

    [Model("pylon")]
    static Sculpt Tower()
    {
        var s = Machine().Stripes(.68f, .07f, 12);
        s.Paint(0x3f6f9a).Cone(default, V(0, .42f, 0), .56f, .34f); // foot
        s.Paint(DarkSteel).Cone(V(0, .4f, 0), V(0, Top, 0), .15f, .12f); // mast
        // One winding per step of PylonEle, at heights .54, .7, .86 and so on. The seventh is at
        // 1.5, and further ones would run into the head.
        for (int i = 0; i < PylonEle.m_TotalStep; i++)
            s.Paint(0x7a4a30).Disc(V(0, .54f + .16f * i, 0), .24f, .035f, .02f, Flat); // windings
        s.Paint(0x8fa4b8).Ball(V(0, Top, 0), V(.3f, .26f, .3f)); // head
        return s;
    }

    [Model("pylon_ring")]
    static Sculpt RingModel() => Machine().Paint(Shock, 1.6f).Ring(default, .36f, .05f, Flat);

    [Template(EffectConfig.Eletower_02_quan)]
    static Node Ring()
    {
        // The root stays unturned and only the model below it is tilted upright, so the ring can
        // be moved in the axes of the ground.
        var ring = new Node();
        Stand(ring, "pylon_ring");
        return ring;
    }

    [Template(EffectConfig.PylonChargingEffect)]
    static Node Charging()
    {
        var glow = Single("orbit", size: .7f, tint: Shock, height: Top);
        Marks.Lay(new("halo", glow), "Effect/halo", 2.2f, Shock, .6f);
        return glow;
    }

    [Template(EffectConfig.PylonChargFullEffect)]
    static Node Charged()
    {
        var glow = Single("live_sparks", size: .55f, height: Top);
        Sign(Above(glow, "ball", Top), "Effect/halo", 1.5f, Shock).Get<SpriteView>()!.Additive = true;
        Above(glow, "light", Top).Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (Shock, 4, 1.4f));
        return glow;
    }

    /// <summary>One arrow of the row, pointing along the x axis.</summary>
    [Template(EffectConfig.Eletower_02_zhiyin)]
    static Node Arrows()
    {
        var row = new Node();
        // The arrow takes its size from RepreatEffect, so that the picture and the component agree
        // on the length of one arrow. The chevron is drawn pointing up, and the turn by -90
        // degrees makes it point along x.
        float length = row.Add<RepreatEffect>().BaseLength;
        Marks.Lay(new("Arrow", row) { LocalAngles = new(0, 0, -90) }, "Effect/chevron", length, Shock, .85f, glows: false);
        return row;
    }

    [Sprite("Effect/chevron", 64, 64)]
    static void Chevron(Brush b) => b.Ink(0xffffff).Line(11, 12, 44, 32, 22, 52, 44);

    [Template(EffectConfig.PylonWallEffect)]
    static Node Fence()
    {
        var wall = new Node();
        wall.Sounding("pylon");
        // Each ray starts at -Wall / 2 and is Wall long, so the root is the middle of the wall, as
        // it is for the glow and the hit box. Only the ray at Top is jagged; the exact comparison
        // works because the list holds the same constant.
        foreach (float height in (ReadOnlySpan<float>)[.45f, .9f, 1.35f, Top])
            new Node("ray", wall) { LocalPosition = new(-Wall / 2, 0, -height) }.Add<Beam>(b =>
                (b.Length, b.Width, b.Tint, b.Jaggedness) = (Wall, .11f, Shock, height == Top ? .45f : 0)
            );
        // Lay takes just one width, so the size is replaced afterwards to stretch the glow along
        // the whole wall.
        Marks.Lay(new("glow", wall), "Effect/wall_glow", 1, Shock, .7f).Get<SpriteView>()!.Size = new(Wall, 1.3f);
        HitBox<PylonWallBullet>(wall, Wall, .7f).HittedEffectName = EffectConfig.Elecgun_Hit;
        return wall;
    }

    [Sprite("Effect/wall_glow", 32, 64)]
    static void WallGlow(Brush b)
    {
        // The two halves meet at the bright value, which leaves no seam in the middle, and fade to
        // nothing at both edges.
        var (clear, bright) = (Brush.Rgb(0xffffff, 0), Brush.Rgb(0xffffff, .8f));
        b.Gradient(clear, bright, 0, 32).Box(0, 0, 32, 32).Gradient(bright, clear, 32, 64).Box(0, 32, 32, 32);
    }
}
