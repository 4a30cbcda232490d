/*
 * Paints the icons of weapon skills, buffs, upgrades and the camp on the 128 × 128 grid of the
 * partial class. A painter carries all the sprite names that share its picture, so changing one
 * drawing changes the icon in several windows. The bullet icons are put together from one Round
 * helper, and some painters are reused as parts: Boss draws Skull, Health draws Heart and
 * BurningGround draws Flame three times. Within a painter the order of calls is the order of
 * layers, with the outlined shape first and the details over it.
 */
namespace Vornic.Content;

/// <summary>Icons of skills, buffs and upgrades.</summary>
static partial class KitIcons
{
    /// <summary>
    /// One bullet about (x, y), with its tip 50 above and its case 46 below at size 1. It draws no
    /// outline, so callers put it inside Outlined and neighbouring bullets get a common edge. At y
    /// = 66 and size .98 it reaches from 17 to about 111.
    /// </summary>
    static void Round(Brush b, float x, float y, float size) =>
        b.Transformed(
            x,
            y,
            size,
            0,
            b =>
                b.Gradient(0xffe9a0, 0xe8a030, -40, 44)
                    .Path("M-15 40 V-12 C-15 -34 -6 -44 0 -50 C6 -44 15 -34 15 -12 V40 Z")
                    .Gradient(0xd8803a, 0x9a4a1c, 22, 48)
                    .Box(-17, 26, 34, 20, 4)
        );

    /// <summary>
    /// The white streak is drawn after the outline and therefore needs the same turn of 30 about
    /// the centre as the bullet. Change both together or the streak slides off.
    /// </summary>
    [
        Sprite("UI/Icon/Skill/exatk"),
        Sprite("UI/Icon/Skill/positive/exatk"),
        Sprite("UI/Icon/Gaming/attack"),
        Sprite("UI/Icon/Camp/Buff/atk"),
        Sprite("UI/Icon/WeaponSkill/weapon_ak47_1"),
        Sprite("UI/Icon/WeaponSkill/weapon_laser_1"),
        Sprite("UI/Icon/WeaponSkill/weapon_mg_2"),
        Sprite("Kit/Icon/bullet")
    ]
    static void Bullet(Brush b) =>
        b.Outlined(Edge, b => b.Transformed(64, 64, 1, 30, b => Round(b, 0, 2, 1.06f)), drop: 3)
            .Ink(White(.55f))
            .Transformed(64, 64, 1, 30, b => b.Box(-9, -26, 6, 46, 3));

    /// <summary>
    /// Two bullets side by side, both inside one Outlined call.
    /// </summary>
    [Sprite("UI/Icon/Gaming/double"), Sprite("UI/Icon/WeaponSkill/weapon_mg_1")]
    [Sprite("UI/Icon/WeaponSkill/weapon_bouncegun_2")]
    [Sprite("UI/Icon/WeaponSkill/weapon_crossbow_2")]
    static void Pair(Brush b) =>
        b.Outlined(
            Edge,
            b =>
            {
                // The cases are about 33 wide and their centres 48 apart. That leaves some 15
                // between them for the dark edge.
                Round(b, 40, 66, .98f);
                Round(b, 88, 66, .98f);
            },
            drop: 3
        );

    /// <summary>
    /// Unlike in Pair, the bullets overlap here, so the order in which they are painted shows.
    /// </summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_shotgun_1")]
    [Sprite("UI/Icon/WeaponSkill/weapon_scatter_1"), Sprite("UI/Icon/WeaponSkill/weapon_patriot_1")]
    [Sprite("UI/Icon/WeaponSkill/weapon_crossbow_1")]
    static void Bullets(Brush b) =>
        b.Outlined(
            Edge,
            b =>
            {
                // The outer two mirror each other about x = 64 and lean outwards. They are painted
                // first and smaller so that the middle one stands in front.
                b.Transformed(34, 72, 1, -24, b => Round(b, 0, 0, .76f)).Transformed(94, 72, 1, 24, b => Round(b, 0, 0, .76f));
                Round(b, 64, 60, .92f);
            },
            drop: 3
        );

    /// <summary>Three bullets in a row.</summary>
    [Sprite("UI/Icon/Skill/exhittime"), Sprite("UI/Icon/Skill/positive/exhittime")]
    [Sprite("UI/Icon/Gaming/fire"), Sprite("UI/Icon/Camp/Buff/fireSpeed")]
    static void Volley(Brush b) =>
        b.Outlined(
            Edge,
            b =>
            {
                // A turn of 90 lays the bullets flat, and the middle one is 16 ahead. The pale
                // dash behind each is placed from the same x: for x = 72 it covers 8 to 32, while
                // the case begins near 41. The dashes are inside Outlined, so they get the dark
                // edge too.
                foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(72, 28), (88, 64), (72, 100)])
                    b.Transformed(x, y, 1, 90, b => Round(b, 0, 0, .68f)).Ink(0xd8f0ff).Box(x - 64, y - 4, 24, 8, 4);
            },
            drop: 3
        );

    /// <summary>
    /// A jagged star of nine rays in two layers, with a white core.
    /// </summary>
    [Sprite("UI/Icon/Skill/excrit"), Sprite("UI/Icon/Skill/positive/excrit"), Sprite("UI/Icon/WeaponSkill/weapon_shotgun_2"), Sprite("Kit/Icon/burst")]
    [Sprite("UI/Icon/WeaponSkill/weapon_scatter_2"), Sprite("UI/Icon/WeaponSkill/weapon_laserX_2"), Sprite("UI/Icon/WeaponSkill/weapon_patriot_2")]
    static void Burst(Brush b)
    {
        // Corners of a star about (64, 64) that alternate between the two radii, as x and y in
        // turn, which is the form that Polygon takes.
        static float[] Rays(float far, float near)
        {
            // 18 corners with two numbers each. The loop's count, the step of a ninth of π and
            // this length belong together.
            var xy = new float[36];
            // Even corners are tips and odd ones are notches, so 18 corners give nine rays. The
            // number of corners must stay even, or two tips would meet where the star closes.
            for (int i = 0; i < 18; i++)
            {
                // The step is 20 degrees, counted from straight up. With far = 57 the first tip is
                // at (64, 7), since y grows downwards and the cosine is subtracted.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 9);
                float r = i % 2 == 0 ? far : near;
                (xy[i * 2], xy[i * 2 + 1]) = (64 + sin * r, 64 - cos * r);
            }
            return xy;
        }
        // Both layers use the same angles, so the pale rays lie inside the red ones and leave a
        // rim of even character.
        b.Outlined(Edge, b => b.Gradient(0xffb060, 0xe03a20, 8, 120).Polygon(3, Rays(57, 34)), drop: 3)
            .Gradient(0xfff6b0, 0xffc030, 24, 104)
            .Polygon(3, Rays(40, 23))
            .Ink(0xffffff)
            .Dot(64, 64, 11);
    }

    [Sprite("UI/Icon/Skill/exhp"), Sprite("UI/Icon/Skill/positive/exhp"), Sprite("UI/Icon/Gaming/heal")]
    static void Health(Brush b)
    {
        // The heart has to be complete before the cross is laid on it. The cross has a thinner
        // outline in dark red, so that it belongs to the heart and doesn't look like a separate
        // icon. Its bars meet at (64, 66).
        Heart(b);
        b.Outlined(4, b => b.Ink(0xffffff).Box(56, 42, 16, 48, 4).Box(40, 58, 48, 16, 4), 0xa81a24);
    }

    /// <summary>
    /// The sole and the three dashes behind the heel are part of the outlined shape. The laces and
    /// the highlight follow it and stay without an edge.
    /// </summary>
    [Sprite("UI/Icon/Skill/exspeed"), Sprite("UI/Icon/Skill/positive/exspeed"), Sprite("UI/Icon/Gaming/speed"), Sprite("Kit/Icon/shoe")]
    [Sprite("UI/Icon/WeaponSkill/weapon_firecrossbow_1")]
    static void Shoe(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(0x7fd0ff, 0x2a6fd0, 22, 96)
                        .Path("M34 26 H64 C66 48 78 58 96 62 C112 66 118 76 118 92 H34 C30 70 30 48 34 26 Z")
                        .Ink(0xffffff)
                        .Box(28, 88, 92, 16, 7)
                        .Ink(0xd5deec)
                        .Box(4, 40, 22, 8, 4)
                        .Box(0, 58, 26, 8, 4)
                        .Box(6, 76, 20, 8, 4),
                drop: 3
            )
            .Ink(0xffffff)
            .Line(5, 62, 56, 74, 48)
            .Line(5, 72, 64, 84, 56)
            .Ink(White(.4f))
            .Box(40, 32, 7, 40, 3);

    /// <summary>
    /// Three gusts as open strokes of width 12. They share one gradient over the whole height, so
    /// the lowest gust is the darkest.
    /// </summary>
    [Sprite("UI/Icon/Skill/exdodge"), Sprite("UI/Icon/Skill/positive/exdodge")]
    [Sprite("UI/Icon/WeaponSkill/weapon_tornado_1")]
    static void Dodge(Brush b) =>
        b.Outlined(
            Edge,
            b =>
                b.Gradient(0xd5fbe0, 0x3ab87a, 14, 114)
                    .PathLine("M14 46 H78 C100 46 100 16 80 18 C70 19 68 28 72 34", 12)
                    .PathLine("M14 68 H100 C122 68 122 104 98 100 C88 98 86 90 90 84", 12)
                    .PathLine("M26 90 H62 C78 90 76 114 62 112", 12),
            drop: 3
        );

    [Sprite("UI/Icon/Skill/exbossharm"), Sprite("UI/Icon/Skill/positive/exbossharm")]
    static void Boss(Brush b)
    {
        // The crown comes first because the skull has to hide its lower edge. It has no drop,
        // unlike most shapes here, as the skull follows directly below it.
        b.Outlined(Edge, b => b.Gradient(0xffe27a, 0xe08a1a, 4, 50).Polygon(2, 28, 44, 20, 6, 46, 24, 64, 2, 82, 24, 108, 6, 100, 44), drop: 0);
        // Shrinks the whole skull icon and shifts it down. Its top, at 9 in its own drawing, lands
        // at 26 + .82 × 9 ≈ 33, above the crown's base at 44 to 50. Moving the skull in its own
        // painter changes this overlap.
        b.Transformed(11, 26, .82f, 0, Skull);
    }

    /// <summary>
    /// Drawn upright about the origin and then turned by 35 as a whole, so handle, blade and the
    /// bright cutting edge keep their places. The blade is painted after the handle and covers it.
    /// </summary>
    [Sprite("UI/Icon/Camp/Buff/Beheading")]
    static void Axe(Brush b) =>
        b.Transformed(
            64,
            64,
            1,
            35,
            b =>
                b.Outlined(
                        Edge,
                        b =>
                            b.Gradient(0xd0905a, 0x8a5026, -50, 56)
                                .Box(-7, -50, 14, 108, 6)
                                .Gradient(0xf0f4fb, 0x8492ad, -50, 6)
                                .Path("M4 -42 C22 -44 38 -52 46 -58 C56 -34 56 -8 46 12 C36 4 20 -2 4 -4 Z"),
                        drop: 3
                    )
                    .Ink(White(.8f))
                    .PathLine("M45 -48 C52 -32 52 -12 45 2", 4)
        );

    /// <summary>
    /// The spark is outlined separately in orange, after the bomb, so that it glows at the end of
    /// the fuse. With its centre at (108, 22) and a radius of 17 its tips stay inside the canvas.
    /// </summary>
    [Sprite("UI/Icon/Camp/Buff/critBoom"), Sprite("Kit/Icon/bomb")]
    [Sprite("UI/Icon/WeaponSkill/weapon_rpg_2")]
    [Sprite("UI/Icon/WeaponSkill/weapon_boomcrossbow_2")]
    static void Bomb(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Ink(0xc9a06a)
                        .PathLine("M76 34 C84 12 100 14 106 22", 7)
                        .Gradient(0x69758f, 0x262e42, 30, 118)
                        .Dot(56, 76, 42)
                        .Transformed(78, 42, 1, 35, b => b.Box(-14, -10, 28, 20, 4)),
                drop: 3
            )
            .Ink(White(.5f))
            .Transformed(40, 60, 1, -40, b => b.Oval(0, 0, 12, 7))
            .Outlined(3, b => b.Ink(0xffd24a).Polygon(1, Star(108, 22, 17)), 0xd0501a);

    /// <summary>
    /// An outer flame with a pale one inside it. BurningGround and the AtkXProp item draw this
    /// painter too, so it has to keep to the full 128 × 128 grid.
    /// </summary>
    [Sprite("UI/Icon/Camp/Buff/critIgnition"), Sprite("Kit/Icon/flame")]
    [Sprite("UI/Icon/WeaponSkill/weapon_rpg_1")]
    [Sprite("UI/Icon/WeaponSkill/weapon_firegun_1"), Sprite("UI/Icon/WeaponSkill/weapon_boomcrossbow_1")]
    static void Flame(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(0xffb040, 0xe0321c, 10, 116)
                        .Path(
                            "M66 8 C74 34 108 46 106 82 C104 106 86 120 64 120 C42 120 22 106 22 80 C22 60 34 50 40 34 C48 42 52 48 52 58 C62 46 68 28 66 8 Z"
                        ),
                drop: 3
            )
            .Gradient(0xfff3a0, 0xffb020, 56, 114)
            .Path("M66 56 C70 72 86 80 84 96 C82 108 74 113 64 113 C52 113 44 106 44 94 C44 82 54 80 66 56 Z");

    /// <summary>Burning ground.</summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_firegun_2"), Sprite("UI/Icon/WeaponSkill/weapon_firecrossbow_2")]
    static void BurningGround(Brush b)
    {
        // The ground is painted first so that the flames stand on it.
        b.Outlined(Edge, b => b.Gradient(0x9a6a4a, 0x5a3a2c, 88, 116).Oval(64, 102, 56, 16), drop: 3);
        // The inner shift by -64 puts the flame's centre on the origin, so that size shrinks it
        // about its centre and (x, y) says where that centre goes. The flame's foot is 56 below
        // it: the small ones end near 66 + .46 × 56 ≈ 92 and the large one near 93, all on the
        // ground. The large one is last and stands in front.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(30, 66, .46f), (98, 66, .46f), (64, 56, .66f)])
            b.Transformed(x, y, size, 0, b => b.Transformed(-64, -64, 1, 0, Flame));
    }

    /// <summary>Current that jumps from one monster to the next.</summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_elecgun_1"), Sprite("UI/Icon/WeaponSkill/weapon_elecrossbow_2"), Sprite("UI/Icon/WeaponSkill/weapon_tornado_2")]
    static void Chain(Brush b)
    {
        // The wire goes first, and the dots below cover its two ends and the bend at (108, 40).
        b.Outlined(Edge, b => b.Gradient(0xe8fdff, 0x4fc8f8, 16, 112).PathLine("M20 30 L58 16 L66 46 L108 40 L70 74 L92 88 L46 106", 10), drop: 3);
        // The gradient is set from y - 13 to y + 13, so that each dot gets the full range from
        // light to dark wherever it is.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(20, 30), (108, 40), (44, 106)])
            b.Outlined(Edge, b => b.Gradient(0xa8dc7a, 0x3d7038, y - 13, y + 13).Dot(x, y, 13), drop: 2);
    }

    /// <summary>The warning on a power line.</summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_elecgun_2"), Sprite("UI/Icon/WeaponSkill/weapon_elecrossbow_1")]
    static void HighVoltage(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xffe45a, 0xf5a81f, 14, 112).Polygon(14, 64, 10, 120, 110, 8, 110), drop: 3)
            .Ink(0x262e42)
            .Polygon(2, 70, 38, 46, 74, 62, 74, 54, 102, 84, 64, 67, 64);

    [Sprite("UI/Icon/WeaponSkill/weapon_icecrossbow_1")]
    static void Snowflake(Brush b) =>
        b.Outlined(
            Edge,
            b =>
            {
                // The colour is set once and stays in force for the strokes of the loop, which set
                // none of their own.
                b.Gradient(0xeafcff, 0x58b8f0, 8, 120);
                // Six arms at steps of 60 degrees close the circle. One arm is a line of 52 from
                // the centre with a V-shaped barb, and all six are inside one Outlined call, so no
                // dark lines cut through the middle.
                for (int i = 0; i < 6; i++)
                    b.Transformed(64, 64, 1, 60 * i, b => b.PathLine("M0 0 V-52 M-16 -46 L0 -30 L16 -46", 10));
            },
            drop: 3
        );

    /// <summary>Breaking ice.</summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_icecrossbow_2")]
    static void Splinters(Brush b)
    {
        // The gaps between the turns vary from 50 to 68 degrees and long splinters alternate with
        // short ones, so the break looks irregular while still going all round. The splinters
        // begin a little way from the origin, which leaves a hole in the middle. Each one is
        // outlined by itself, which keeps them apart.
        foreach (var (turn, size) in (ReadOnlySpan<(float, float)>)[(12, 1.05f), (74, .72f), (128, 1), (196, .78f), (246, 1.02f), (312, .7f)])
            b.Transformed(
                64,
                66,
                size,
                turn,
                b =>
                    b.Outlined(Edge, b => b.Gradient(0xeafcff, 0x58b8f0, -56, -10).Polygon(2, 0, -58, 17, -34, 6, -12, -13, -30), drop: 2)
                        .Ink(White(.8f))
                        .Polygon(0, 0, -52, 3, -32, -9, -30)
            );
    }

    [Sprite("UI/Icon/WeaponSkill/weapon_bubble_1")]
    static void Bubbles(Brush b)
    {
        // Shading and highlight are measured from the bubble's own centre and radius. For (50, 74)
        // with radius 38 the highlight is at about (37, 59) and 10.6 × 7.6 in half-widths. A new
        // bubble therefore needs only its three numbers. The second one overlaps the first and is
        // painted over it.
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(50, 74, 38), (94, 40, 24), (102, 92, 15)])
            b.Outlined(Edge, b => b.Gradient(0xd8f8ff, 0x3aa8f0, y - r, y + r).Dot(x, y, r), drop: 2)
                .Ink(0xffffff)
                .Oval(x - r * .35f, y - r * .4f, r * .28f, r * .2f);
    }

    /// <summary>A puddle with drops above it.</summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_bubble_2")]
    static void Puddle(Brush b)
    {
        // Two ovals under one outline form the uneven puddle. Its upper edge is at 74, which
        // limits how low the drops may hang.
        b.Outlined(Edge, b => b.Gradient(0xa8ecff, 0x2f8fe0, 76, 116).Oval(64, 96, 56, 20).Oval(88, 86, 24, 12), drop: 3).Ink(White(.6f)).Oval(46, 90, 20, 5);
        // A drop reaches from -28 to 22 about its origin. The small one ends at 44 + .8 × 22 ≈ 62
        // and the large one at 34 + 1.1 × 22 ≈ 58, so both stay clear of the puddle.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(40, 44, .8f), (82, 34, 1.1f)])
            b.Transformed(
                x,
                y,
                size,
                0,
                b =>
                    b.Outlined(
                        Edge,
                        b =>
                            b.Gradient(0xd8f8ff, 0x3aa8f0, -26, 20)
                                .Path("M0 -28 C8 -12 17 -4 17 6 C17 16 9 22 0 22 C-9 22 -17 16 -17 6 C-17 -4 -8 -12 0 -28 Z"),
                        drop: 2
                    )
            );
    }

    /// <summary>
    /// The head is the last of the outlined shapes, because it hides the inner ends of the ears and
    /// the foot of the antenna. The visor follows, and the eyes have to come after it.
    /// </summary>
    [Sprite("UI/Icon/Camp/Buff/robot")]
    static void Robot(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Ink(0xffd24a)
                        .Box(60, 8, 8, 22, 3)
                        .Dot(64, 12, 9)
                        .Ink(0x8492ad)
                        .Box(8, 56, 16, 30, 6)
                        .Box(104, 56, 16, 30, 6)
                        .Gradient(0xe4eaf5, 0x97a4bd, 28, 112)
                        .Box(20, 30, 88, 80, 18),
                drop: 3
            )
            .Ink(0x262e42)
            .Box(32, 46, 64, 28, 12)
            .Ink(0x6ff0ff)
            .Dot(48, 60, 8)
            .Dot(80, 60, 8)
            .Ink(0x5a667f)
            .Box(42, 86, 44, 9, 4);

    // ---- the camp ----

    [Sprite("UI/Icon/Camp/photo")]
    static void Photo(Brush b) =>
        Print(
            b,
            0xffffff,
            b =>
                b.Gradient(0xffd9a0, 0xf09a70, -45, 0)
                    .Box(-37, -45, 74, 72)
                    .Ink(0xfff3d0)
                    .Dot(14, -18, 11)
                    .Ink(0x7a5a70)
                    .Polygon(4, -50, 40, -18, -8, 6, 22, 20, 6, 50, 40)
        );

    /// <summary>The photograph's place among the badges before it is found.</summary>
    [Sprite("UI/Icon/Camp/photo_missing")]
    static void MissingPhoto(Brush b) => Print(b, 0x38405a, b => b.Ink(0x262c40).Box(-37, -45, 74, 72));

    /// <summary>
    /// The paper is 92 × 108 and the view 74 × 72, which leaves margins of 9 at the top and sides
    /// and 27 below, like an instant photograph. The view is painted in the paper's tilted
    /// coordinates and is cut at its window. Photo relies on that, since its hills run out to ±50
    /// while the window ends at ±37.
    /// </summary>
    static void Print(Brush b, uint paper, Action<Brush> view) =>
        b.Transformed(64, 64, 1, -8, b => b.Outlined(Edge, b => b.Ink(paper).Box(-46, -54, 92, 108, 5), drop: 3).Clipped(-37, -45, 74, 72, 3, view));
}
