/*
 * Paints the figures in the street: two pictures with zombies and one with the hero. Dead makes a
 * whole zombie from a place, a scale and a pose number, and its local functions share the colours
 * and clothes worked out at its top. It paints Body, with Head inside it, in one outline and then
 * Face over it. Defender stacks the hero's parts, beginning with what is farthest from the viewer.
 * The order of calls decides what covers what.
 */
namespace Vornic.Content;

/// <summary>The figures in the street behind the logo, lit by the sun from behind.</summary>
static class LogoFigures
{
    /// <summary>
    /// The order counts, because Dead casts `pose % 4` to this type. Tufts has no branch of its own
    /// in Head: the last `else` paints it.
    /// </summary>
    enum Wears
    {
        Tufts,
        Helmet,
        Bun,
        Hat,
    }

    [Sprite("Menu/Logo/Far", 1200, 300)]
    static void FarDead(Brush b)
    {
        // `i * 5 % 3` runs 0, 2, 1 and starts again, which mixes the sizes without dice. The same
        // number lowers the foot and raises the scale, so a larger zombie also stands nearer: feet
        // at 172, 184, 178 go with scales of 1.05, 1.25, 1.15.
        for (int i = 0; i < 15; i++)
            Dead(b, 70 + i * 76, 172 + i * 5 % 3 * 6, 1.05f + i * 5 % 3 * .1f, i + 1, haze: .62f);
        for (int i = 0; i < 11; i++)
            Dead(b, 90 + i * 102, 232 + i * 7 % 3 * 14, 1.55f + i * 7 % 3 * .18f, i, haze: .3f);
    }

    [Sprite("Menu/Logo/Near", 1200, 800)]
    static void NearDead(Brush b)
    {
        // The two smaller ones stand farther back and are painted first, so that the pair in front
        // can cover them.
        Dead(b, 385, 490, 2.6f, 6, haze: .1f);
        Dead(b, 835, 485, 2.5f, 3, haze: .1f);
        Dead(b, 190, 620, 4, 5, haze: 0, girth: 1.45f);
        Dead(b, 1030, 610, 3.7f, 4, haze: 0);
    }

    /// <summary>Paints a zombie. It is 100 units high before scaling.</summary>
    /// <param name="pose">Any number. It determines posture and clothes.</param>
    /// <param name="haze">How much the evening's colour covers the zombie's own colours, from 0 to 1.</param>
    static void Dead(Brush b, float x, float foot, float scale, int pose, float haze, float girth = 1)
    {
        // -1 for an even pose and 1 for an odd one, used below to mirror the figure. This holds
        // for poses from 0 up: -1 would give -3 and stretch it.
        int side = pose % 2 * 2 - 1;
        float reach = pose % 3 * 9,
            shoulder = 14 * girth;
        // The remainders by 2, 3 and 4 repeat together after 12 poses, so pose 13 looks like pose
        // 1. Pose 5 gives side 1, a reach of 18 and a helmet.
        var wears = (Wears)(pose % 4);
        uint skin = Hazy(0x4a6648),
            shirt = Hazy(pose % 3 == 0 ? 0x2c3450u : 0x3c2846u),
            dark = Hazy(0x1c182c);
        // The light comes from the middle of the picture, 600 of 1200, so shadows lean outwards:
        // at x 190 the far end shifts by about -90.
        float away = (x - 600) * .22f,
            length = 42 * scale;
        b.Gradient(Brush.Rgb(0x120f1e, .55f), Brush.Rgb(0x120f1e, 0), foot, foot + length)
            .Polygon(4, x - 17 * scale, foot - 4, x + 17 * scale, foot - 4, x + away + 26 * scale, foot + length, x + away - 26 * scale, foot + length); // shadow
        b.Transformed(
            x,
            foot,
            scale,
            0,
            b =>
            {
                b.Canvas.Scale(side, 1);
                // Head is painted inside Body so that the light runs round both as one shape. Face
                // follows outside the outline, so eyes and teeth get no rim.
                b.Outlined(.9f, Body, Hazy(0xffa060));
                // Place and angle must match those of Head at the end of Body, or the face slips
                // off the skull.
                b.Transformed(5, -80, 1, 12 - reach, Face);
            }
        );

        // The eyes and their glow in Face don't go through this, so they stay bright even in the
        // haziest rank.
        uint Hazy(uint color) => Brush.Mix(color, 0xa05058, haze);

        void Body(Brush b)
        {
            b.Ink(skin).Line(5, -10, -14, -10, -3).Line(5, 14, -20, 18, -9); // ankles
            b.Ink(dark).Path("M-13 -42 H13 L19 -27 L20 -15 L16 -18 L12 -14 L9 -25 L1 -32 L-4 -22 L-4 -9 L-8 -12 L-11 -8 L-16 -11 L-16 -25 Z"); // torn trousers
            b.Oval(-12, -2.5f, 8, 4).Line(7, 18, -9, 22, -4); // shoes, one dragged
            b.Ink(skin).Line(6, -shoulder - 8, -59, -shoulder - 16, -61 - reach).Line(6, shoulder + 7, -52, shoulder + 9, -39); // forearms
            // A claw's fingers point up at 0 degrees. With a reach of 0, 9 or 18 the first claw is
            // turned by -65, -38 or -11, so it straightens as the arm rises. The other one hangs
            // down at 185.
            b.Transformed(-shoulder - 17, -63 - reach, 1, -65 + reach * 3, Claw).Transformed(shoulder + 9, -36, 1, 185, Claw);
            b.Ink(shirt).Line(9, -shoulder + 2, -65, -shoulder - 8, -59).Line(9, shoulder - 2, -62, shoulder + 6, -54); // sleeves
            // The girth scales just the shirt and its hole. The arms follow it through `shoulder`,
            // while legs and head keep their size, so the scale is undone before Head.
            b.Canvas.Save();
            b.Canvas.Scale(girth, 1);
            b.Path("M-15 -68 Q0 -76 15 -65 Q18 -50 16 -34 L12 -39 L8 -31 L3 -38 L-2 -33 L-6 -39 L-11 -32 L-15 -38 Q-17 -52 -15 -68 Z"); // ragged shirt
            b.Ink(skin).Polygon(0, -9, -52, -3, -56, -4, -50, 0, -47, -7, -44); // a hole in it
            b.Canvas.Restore();
            b.Transformed(5, -80, 1, 12 - reach, Head);
        }

        void Claw(Brush b)
        {
            b.Ink(skin).Dot(0, 0, 4.2f).Line(2.2f, 3, 1, 7, -1, 8, -4);
            for (int finger = -1; finger <= 1; finger++)
                b.Line(2.1f, finger * 2.4f, -2, finger * 4, -7, finger * 4 + 1.5f, -10);
        }

        void Head(Brush b)
        {
            b.Ink(skin).Oval(0, -2, 14.5f, 13.5f).Box(-9, 2, 18, 15, 6).Dot(-14.5f, 1, 3).Dot(14.5f, 1, 3); // skull, jaw and ears
            if (wears == Wears.Helmet)
                b.Ink(Hazy(0x9a7428)).Path("M-15 -7 Q-15 -21 0 -21 Q15 -21 15 -7 Z").Box(-18, -9, 36, 3.5f, 2);
            else if (wears == Wears.Bun)
                b.Ink(Hazy(0x5c5468)).Path("M-15 -3 Q-16 -18 0 -17 Q16 -18 15 -3 Q8 -7 0 -12 Q-8 -7 -15 -3 Z").Dot(0, -20, 6);
            else if (wears == Wears.Hat)
                b.Ink(dark).Polygon(1.5f, -10, -10, -9, -23, 1, -21, 9, -24, 11, -10).Oval(0, -10, 20, 3.2f);
            else
                b.Ink(dark).Path("M-14 -5 L-18 -14 L-11 -13 L-11 -21 L-4 -16 L0 -23 L3 -15 L9 -18 L6 -11 L-2 -11 L-7 -8 Z");
        }

        void Face(Brush b)
        {
            b.Ink(dark).Oval(-6, 0, 5, 4.6f).Oval(6, 0, 5, 4.2f).Path("M-6 8 Q0 5 6 8 L5 14 Q0 16 -5 13 Z"); // sockets and mouth
            b.Ink(Hazy(0xc8c098)).Box(-4, 7, 2.4f, 3).Box(.6f, 6.6f, 2.4f, 3.6f).Box(-1.6f, 12.4f, 2.2f, 2.4f); // teeth
            b.RadialGradient(Brush.Rgb(0xffd040, .4f), Brush.Rgb(0xffd040, 0), 0, 0, 15).Dot(0, 0, 15);
            b.Ink(0xffe060).Path("M-9.5 -2 L-2.6 .4 Q-4 3.4 -6.6 3 Q-9.8 2 -9.5 -2 Z").Path("M9.5 -2 L2.6 .4 Q4 3 6.6 2.6 Q9.8 1.6 9.5 -2 Z"); // eyes
        }
    }

    /// <summary>Paints the hero from behind.</summary>
    [Sprite("Menu/Logo/Hero", 800, 1000)]
    static void Defender(Brush b)
    {
        // Painted in the picture's own units, while Body is moved down by 100. The soles end at
        // 754 in Body, so at 854 here, and cover the shadow's upper edge at 842.
        b.Gradient(Brush.Rgb(0x0e0c1a, .75f), Brush.Rgb(0x0e0c1a, 0), 840, 1000).Path("M236 842 H344 L350 1000 H110 Z").Path("M456 842 H564 L690 1000 H450 Z"); // shadow
        b.Transformed(0, 100, 1, 0, b => b.Outlined(6, Body, 0xffc078));

        static void Body(Brush b)
        {
            // Comes first because he holds it on the side away from the viewer. Rifle draws it
            // lying level, and the turn of -68 degrees raises it. The glove at 610, 346 in Arms is
            // placed to fit, so move both together.
            b.Transformed(612, 322, 1.12f, -68, Rifle);
            Legs(b);
            Arms(b);
            b.Gradient(0x2c3c44, 0x1c2632, 270, 500).Path("M300 286 Q400 244 500 286 L492 400 L484 492 H316 L308 400 Z"); // vest
            b.Ink(0x30201e).Box(308, 476, 184, 30, 9); // belt
            b.Ink(0x6a5838).Box(290, 470, 44, 56, 10).Box(466, 470, 44, 56, 10); // pouches
            Rucksack(b);
            Head(b);
        }

        static void Legs(Brush b)
        {
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                b.Transformed(
                    400,
                    0,
                    1,
                    0,
                    b =>
                    {
                        // The leg is drawn once, to the right of 0, and mirrored for the left. Its
                        // trousers start at -2, so the halves overlap by 4 units and leave no seam
                        // at 400.
                        b.Canvas.Scale(side, 1);
                        b.Gradient(0x444860, 0x262a40, 490, 700).Path("M-2 496 H86 Q122 560 134 612 Q152 650 146 684 L66 690 Q50 660 50 624 L-2 562 Z"); // trousers
                        b.Ink(0x1c1e32, .55f).Path("M-2 520 L60 612 L82 688 L66 690 Q50 660 50 624 L-2 562 Z").PathLine("M76 626 Q100 632 122 618", 5); // shade and crease
                        b.Ink(0x525872).Polygon(5, 92, 546, 118, 540, 134, 590, 106, 596); // pocket
                        b.Gradient(0x58382c, 0x30201e, 680, 750).Path("M70 684 L144 678 L148 708 Q172 716 170 742 H66 Z"); // boot
                        b.Ink(0x6c4836).Polygon(5, 68, 680, 144, 674, 146, 690, 69, 696); // cuff of the boot
                        b.Ink(0x14121e).Box(60, 736, 114, 18, 7); // sole
                    }
                );
        }

        // The arms are bent differently, so unlike the legs they are not mirrored. Sleeves go over
        // the forearms, cuffs over the sleeves' ends and gloves over the wrists.
        static void Arms(Brush b)
        {
            b.Ink(0xb07a62).Line(50, 250, 380, 226, 430, 228, 462).Line(50, 548, 384, 580, 408, 604, 366); // forearms
            b.Gradient(0x3a7a54, 0x245040, 270, 400).Line(72, 306, 312, 258, 366).Line(72, 494, 312, 540, 370); // sleeves
            b.Ink(0x52906a).Line(22, 222, 366, 276, 398).Line(22, 524, 402, 574, 364); // rolled-up cuffs
            b.Ink(0x48302a).Box(196, 456, 66, 66, 26).Dot(260, 482, 15).Dot(610, 346, 35); // gloves
        }

        static void Rucksack(Brush b)
        {
            b.Ink(0x20222e).Line(5, 318, 350, 296, 236).Dot(296, 234, 7).Box(296, 344, 38, 76, 8); // the radio
            b.Ink(0x7dff8a).Dot(309, 362, 5);
            b.Ink(0x8a4424).Line(22, 338, 282, 346, 320).Line(22, 462, 282, 454, 320); // straps
            b.Gradient(0xc06430, 0x7a3c26, 310, 470).Box(324, 306, 152, 166, 32); // bag
            b.Ink(0x6a3222).Box(352, 404, 96, 54, 12).Ink(0xa85428).Box(352, 400, 96, 22, 9); // pocket
            // The dark box ends at 386 and the flap at 376, so 10 units of it show below as the
            // flap's shadow.
            b.Ink(0x5a2a20, .5f).Box(324, 320, 152, 66, 28).Ink(0xd87838).Box(322, 302, 156, 74, 30); // flap
            b.Ink(0x48302a).Box(352, 304, 14, 90, 4).Box(434, 304, 14, 90, 4); // straps of the flap
            b.Ink(0xe8b850).Box(348, 362, 22, 18, 4).Box(430, 362, 22, 18, 4); // and buckles
        }

        static void Head(Brush b)
        {
            b.Ink(0xc03a2c).Box(336, 244, 128, 40, 20); // neckerchief
            b.Path("M350 262 Q300 226 252 250 Q226 258 204 240 Q222 282 262 276 Q306 262 350 276 Z"); // end of the neckerchief, in the wind
            b.Ink(0xb07a62).Oval(308, 192, 17, 25).Oval(492, 192, 17, 25).Oval(400, 176, 92, 86); // ears and head
            b.Gradient(0x2c1e20, 0x48302a, 150, 250)
                .Path(
                    "M308 140 H492 Q494 190 474 216 L464 208 L452 238 L434 228 L418 248 L400 234 L380 248 L366 228 L348 238 L336 208 L326 216 Q306 190 308 140 Z"
                ); // hair
            b.Ink(0x1f4f86).Path("M470 108 Q530 104 552 128 Q520 146 484 144 Z"); // the cap's peak
            b.Gradient(0x4aa4ec, 0x2660a4, 56, 160).Path("M300 152 Q284 66 396 58 Q512 58 500 148 Q400 178 300 152 Z"); // cap
            b.Ink(0x1f4f86).PathLine("M304 152 Q400 178 496 148", 14).PathLine("M396 62 Q352 96 356 158", 3).PathLine("M396 62 Q444 94 444 158", 3); // band and seams of the cap
            b.Oval(396, 58, 13, 7); // button
        }

        static void Rifle(Brush b)
        {
            b.Ink(0x8a5430).Polygon(6, -140, -12, -70, -14, -70, 14, -140, 36).Box(80, -16, 72, 30, 8); // stock and hand guard
            b.Ink(0xb88a30).Path("M34 18 H66 Q70 56 92 80 L64 98 Q38 64 34 18 Z"); // magazine
            // The body is painted after stock and hand guard to cover the joints: it spans -76 to
            // 88, while the stock ends at -70 and the guard begins at 80.
            b.Ink(0x2a2e40).Box(-76, -22, 164, 42, 8).Box(150, -7, 84, 13, 3).Box(226, -11, 24, 21, 4).Box(198, -26, 10, 22, 3); // body, barrel, muzzle, sight
            b.Ink(0x464c64).Box(-60, -22, 136, 10, 4).Ink(0x38b8c8).Box(20, -38, 46, 16, 6); // cover and scope
        }
    }
}
