/*
 * Builds the loose things in the refinery's yards: lorries, stacked goods, tools, and the canteen
 * with its furniture. A builder starts with Machine(), or with Lorry() for the three vehicles,
 * adds painted solids and returns the same sculpt. Groups of similar items come from short loops
 * that work out place, colour and size from the index by remainder and integer division, so a
 * model looks the same each time it is built. Thin layers such as labels, windows and liquids
 * stand out by a few thousandths or hundredths; keep that margin when a body changes size, or they
 * vanish inside it.
 */
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;
using static Vornic.Content.Pipework;

namespace Vornic.Content;

/// <summary>The things in the refinery's yards. Everything stands on y = 0 and looks along z.</summary>
static class RefineryThings
{
    const uint Wood = 0x8c6c48,
        Jute = 0x9c8058,
        Olive = 0x5c6840;

    /// <summary>Wheels, frame and cab of a lorry. The load lies between z = −2.4 and 1, at a height of 0.75.</summary>
    static Sculpt Lorry(uint paint)
    {
        // Tanker, FireEngine and ArmyLorry add their loads to the sculpt returned here. They use
        // fixed coordinates that fit this frame and cab, so moving either one means checking all
        // three.
        var s = Machine();
        s.Paint(Iron).Box(V(0, .6f, 0), V(.8f, .15f, 2.45f), .03f); // frame
        // The two rear axles are .9 apart and the wheels .8 across, which leaves a gap of .1. The
        // centre height equals the radius, so the tyres touch y = 0.
        foreach (float z in (ReadOnlySpan<float>)[-1.8f, -.9f, 1.7f])
            s.BothSides(
                (s, x) => s.Paint(0x1e2024).Disc(V(.8f * x, .4f, z), .4f, .16f, .07f, Sideways).Paint(Zinc).Disc(V(.82f * x, .4f, z), .18f, .16f, 0, Sideways)
            ); // wheels
        s.Paint(paint).Box(V(0, 1.25f, 1.8f), V(.86f, .62f, .66f), .16f); // cab
        // The first box comes out at the front of the cab, at 2.48 against 2.46, as the
        // windscreen. The second comes out at the sides, at .875 against .86.
        s.Paint(0x22343e).Box(V(0, 1.48f, 1.92f), V(.72f, .22f, .56f), .04f).Box(V(0, 1.48f, 1.9f), V(.875f, .2f, .36f), .02f); // windows
        s.Paint(Darker(paint)).Box(V(0, 1.88f, 1.75f), V(.4f, .03f, .3f), .02f); // roof hatch
        s.Paint(Zinc).Box(V(0, .62f, 2.48f), V(.9f, .1f, .08f), .03f); // bumper
        return s.BothSides((s, x) => s.Paint(0xffe0a0, 1.2f).Ball(V(.6f * x, .92f, 2.45f), .11f).Paint(Sodium, 1).Ball(V(.6f * x, 1.88f, 2.15f), .07f)); // lamps
    }

    [Model("coffee_tanker")]
    static Sculpt Tanker()
    {
        // The shell's underside is at 1.45 - .82 = .63, already within the frame, whose top is at
        // .75. Vessel's saddles reach further down, to about .47.
        var s = Lorry(Petrol).Vessel(V(0, 1.45f, -.7f), .82f, 1.75f, Cream);
        s.Paint(Darker(Upagain.Blue)).Disc(V(0, 1.45f, -.7f), .835f, .62f, 0); // belt
        s.BothSides((s, end) => s.Paint(Zinc).Upright(0, -.7f + 1.2f * end, .22f, 2.1f, 2.36f, .05f)); // hatches
        // The logo's disc starts at 2.285, exactly the top of the belt at 1.45 + .835. A thicker
        // belt needs a higher logo.
        return s.Branded(V(0, 2.3f, -.7f), .52f).Ladder(0, -2.5f, 2.2f);
    }

    [Model("works_fire_engine")]
    static Sculpt FireEngine()
    {
        var s = Lorry(0xa03a2c);
        s.Paint(0xa03a2c).Box(V(0, 1.25f, -.7f), V(.86f, .55f, 1.72f), .08f); // body
        // The lockers are .88 long and 1.1 apart, so .22 of red body shows between them. Each box
        // is wider than the body and makes a door on both sides.
        for (int i = 0; i < 3; i++)
            s.Paint(Zinc).Box(V(0, 1.25f, -1.8f + i * 1.1f), V(.875f, .38f, .44f), .02f); // lockers
        s.Paint(Zinc).BothSides((s, x) => s.Box(V(-.35f + .22f * x, 1.92f, -.6f), V(.035f, .05f, 1.7f), 0)); // ladder
        // The rungs have no Paint of their own and take the zinc of the rails. They run from z =
        // -2.1 to .78, within the rails' span of -2.3 to 1.1.
        for (float z = -2.1f; z < 1; z += .36f)
            s.Box(V(-.35f, 1.92f, z), V(.22f, .025f, .025f), 0); // rungs
        for (int i = 0; i < 3; i++)
            s.Paint(Cream).Ring(V(.42f, 1.86f, -1.8f + i * .75f), .22f, .09f, Flat); // hoses
        return s.Paint(0x3a7aff, 1.6f).Box(V(0, 1.94f, 1.4f), V(.5f, .06f, .08f), .03f); // beacon
    }

    [Model("army_lorry")]
    static Sculpt ArmyLorry()
    {
        var s = Lorry(Olive);
        s.Paint(0x6c7050).Box(V(0, 1.45f, -.7f), V(.88f, .72f, 1.72f), .3f); // tilt
        for (int i = 0; i < 4; i++)
            s.Paint(Darker(Olive)).Box(V(0, 1.45f, -1.9f + i * .8f), V(.9f, .74f, .05f), .04f); // straps
        // The colour changes with each patch while x repeats after three, so patches in the same
        // column differ: i = 0 and 3 both lie at x = -.33 but have different greens or browns.
        for (int i = 0; i < 6; i++)
            s.Paint(i % 2 == 0 ? 0x48523au : 0x7c7250u).Ball(V((i % 3 - 1) * .33f, 2.16f, -2 + i * .52f), V(.3f, .03f, .24f)); // camouflage
        return s.Paint(0x1a1e1c).Box(V(0, 1.4f, -2.42f), V(.55f, .45f, .02f), 0); // open flap
    }

    [Model("tank_trap")]
    static Sculpt TankTrap()
    {
        var s = Machine();
        // Three beams cross at one centre, tilted by 54 degrees and a third of a turn apart, so
        // the trap looks the same from three sides. The lower end of a beam's axis is at .42 - .68
        // * cos 54 = .02, which lets it rest on the ground. A longer beam needs a higher centre.
        for (int i = 0; i < 3; i++)
            s.Paint(i == 0 ? Zinc : Oxide).Box(V(0, .42f, 0), V(.07f, .68f, .07f), .01f, V(54, i * 120, 0)); // girders
        return s.Paint(Iron).Ball(V(0, .42f, 0), .16f); // rivet plate
    }

    [Model("shell_crates")]
    static Sculpt ShellCrates()
    {
        var s = Machine();
        s.Paint(Olive).Box(V(0, .2f, -.3f), V(.62f, .2f, .27f), .03f).Box(V(.05f, .58f, -.28f), V(.58f, .18f, .25f), .03f); // closed crates
        s.Paint(Cream).Box(V(.05f, .765f, -.28f), V(.25f, .005f, .07f), 0); // stencil
        s.Paint(Darker(Olive)).Box(V(0, .16f, .32f), V(.62f, .16f, .29f), .03f); // open crate
        // The shells lie partly sunk in the crate, whose solid top is at .32 while they reach from
        // .28 to .42. They are .17 apart and .14 thick, so they do not touch.
        for (int i = 0; i < 3; i++)
            s.Paint(Ochre)
                .Cone(V(-.5f, .35f, .15f + i * .17f), V(.2f, .35f, .15f + i * .17f), .07f, .07f)
                .Paint(Iron)
                .Cone(V(.2f, .35f, .15f + i * .17f), V(.52f, .35f, .15f + i * .17f), .07f, .02f); // shells
        return s;
    }

    [Model("gas_bottles")]
    static Sculpt Bottles()
    {
        var s = Machine();
        // One paint for each bottle, in the order of the loop: three along x at the back of the
        // list's first half, then three more at higher z. A longer loop would run past the end of
        // this array.
        uint[] paints = [Petrol, Zinc, Oxide, Petrol, Cream, Petrol];
        for (int i = 0; i < 6; i++)
        {
            var (x, z) = ((i % 3 - 1) * .34f, (i / 3 - .5f) * .34f);
            s.Paint(paints[i]).Upright(x, z, .15f, .05f, 1, .09f); // bottle
            s.Paint(Ochre).Upright(x, z, .06f, 1, 1.13f); // valve
        }
        // Both parts of the cradle are full slabs. The bottles pass through them, and only the
        // edges outside the group show as a tray and a band.
        return s.Paint(Iron).Box(V(0, .05f, 0), V(.56f, .05f, .38f), 0).Box(V(0, .65f, 0), V(.53f, .035f, .35f), 0); // cradle
    }

    [Model("pipe_stack")]
    static Sculpt SparePipes()
    {
        var s = Machine();
        s.Paint(Wood).BothSides((s, z) => s.Box(V(0, .06f, .35f * z), V(.52f, .06f, .06f), 0)); // bearers
        for (int i = 0; i < 5; i++)
        {
            // Three pipes lie below, at x = -.32, 0 and .32, and two above, at -.16 and .16. The
            // centres of touching pipes are about .314 apart for a diameter of .31, so the upper
            // ones rest in the gaps.
            var at = i < 3 ? V(i * .32f - .32f, .27f, 0) : V(i * .32f - 1.12f, .54f, .04f);
            s.Paint(Darker(i % 2 == 0 ? Petrol : Copper)).Disc(at, .155f, .56f, 0); // pipe
            // The dark core is .01 longer than the pipe at both ends, and that makes the solid
            // pipe look hollow.
            s.Paint(Iron).Disc(at, .11f, .57f, 0); // bore of the pipe
        }
        return s;
    }

    /// <summary>Empty drums have any colour but the red of drums that explode.</summary>
    [Model("empty_drums")]
    static Sculpt EmptyDrums()
    {
        var s = Machine();
        s.Paint(Wood).Box(V(0, .06f, 0), V(.56f, .06f, .56f), 0); // pallet
        for (int i = 0; i < 4; i++)
        {
            var (x, z) = (i % 2 * .54f - .27f, i / 2 * .54f - .27f);
            s.Paint(Darker(i == 2 ? Zinc : Upagain.Blue)).Upright(x, z, .25f, .12f, .9f); // drum
            // The disc ends at .91, just above the drum's .9, and is narrower, so a rim stays
            // visible. Only the second drum holds water.
            s.Paint(i == 1 ? Coffee : Iron).Upright(x, z, .2f, .88f, .91f); // lid of the drum, or rainwater in it
        }
        return s;
    }

    [Model("syrup_tote")]
    static Sculpt Tote()
    {
        var s = Machine();
        s.Paint(Iron).Box(V(0, .06f, 0), V(.55f, .06f, .55f), 0); // pallet
        s.Paint(Cream).Box(V(0, .58f, 0), V(.5f, .46f, .5f), .1f); // tank
        // This box is .005 wider than the tank on each side and ends at y = .68, which reads as
        // the level of the syrup behind the tank's wall.
        s.Paint(0x6a4428).Box(V(0, .4f, 0), V(.505f, .28f, .505f), .08f); // rest of the syrup
        // Four thin slabs cut right through the tank. Only their edges come out, as bars on its
        // sides and over its top.
        s.BothSides((s, side) => s.Paint(Zinc).Box(V(.28f * side, .58f, 0), V(.02f, .48f, .53f), 0).Box(V(0, .58f, .28f * side), V(.53f, .48f, .02f), 0)); // cage
        return s.Paint(Petrol).Upright(0, 0, .14f, 1, 1.12f, .02f); // cap
    }

    [Model("bean_sacks")]
    static Sculpt Sacks()
    {
        var s = Machine();
        s.Paint(Wood).Box(V(0, .06f, 0), V(.68f, .06f, .6f), 0); // pallet
        for (int i = 0; i < 5; i++)
        {
            // The first four sacks lie in two layers of two, at y = .26 and .52, turned by -4, -1,
            // 2 and 5 degrees. The fifth lies across them at .78. Layers are .26 apart but sacks
            // .3 thick, so they press into each other.
            var (at, turn) = (V(i < 4 ? (i % 2 - .5f) * .64f : .1f, .26f + i / 2 * .26f, 0), V(0, i < 4 ? i * 3 - 4 : 62, 0));
            s.Paint(i % 3 == 0 ? Darker(Jute) : Jute).Box(at, V(.31f, .15f, .54f), .14f, turn); // sack
            s.Paint(Petrol).Box(at, V(.05f, .155f, .42f), .02f, turn); // stripe of the sack
        }
        return s;
    }

    [Model("jar_pallet")]
    static Sculpt Jars()
    {
        var s = Machine();
        s.Paint(Wood).Box(V(0, .06f, 0), V(.62f, .06f, .62f), 0); // pallet
        s.Paint(Jute).Box(V(0, .34f, 0), V(.58f, .22f, .58f), .02f); // carton
        // Eight jars in a grid of nine leave the corner at x = .37, z = -.37 empty, as if one had
        // been taken.
        for (int i = 0; i < 8; i++)
        {
            var (x, z) = ((i % 3 - 1) * .37f, (1 - i / 3) * .37f);
            s.Paint(Coffee).Upright(x, z, .16f, .56f, .9f, .04f); // jar
            s.Paint(Cream).Upright(x, z, .165f, .64f, .78f); // label
            s.Paint(Upagain.Blue).Upright(x, z, .125f, .9f, .98f, .02f); // lid
        }
        return s;
    }

    [Model("welding_cart")]
    static Sculpt WeldingCart()
    {
        var s = Machine();
        s.Paint(Oxide).Box(V(0, .42f, -.1f), V(.34f, .26f, .36f), .05f); // set
        s.BothSides((s, x) => s.Paint(0x1e2024).Disc(V(.4f * x, .2f, .1f), .2f, .06f, .02f, Sideways)); // wheels
        s.BothSides(
            (s, x) => s.Paint(x > 0 ? Petrol : Zinc).Upright(.16f * x, .4f, .14f, .1f, 1.05f, .08f).Paint(Ochre).Upright(.16f * x, .4f, .05f, 1, 1.16f)
        ); // bottles
        return s.Paint(Iron).Ring(V(-.08f, .72f, -.14f), .19f, .05f, Flat).Gauge(V(.2f, .72f, -.3f), .11f); // cable
    }

    [Model("hard_hats")]
    static Sculpt HardHats()
    {
        var s = Machine();
        foreach (var (x, z, paint) in (ReadOnlySpan<(float, float, uint)>)[(-.45f, .1f, Petrol), (.4f, .35f, Zinc)])
            s.Paint(paint).Ball(V(x, .04f, z), V(.21f, .2f, .24f)).Upright(x, z - .05f, .26f, 0, .04f).Box(V(x, .2f, z), V(.03f, .05f, .15f), .02f); // hat, brim, ridge
        s.Paint(Cream).Disc(V(.1f, .1f, -.35f), .1f, .12f, .02f, V(0, 50, 0)); // a dropped mug
        return s.Paint(Coffee).Ball(V(.36f, 0, -.2f), V(.24f, .015f, .17f)); // spilt coffee
    }

    [Model("fire_hose")]
    static Sculpt Hose()
    {
        var s = Machine().Paint(0x94866c);
        s.Ring(V(0, .06f, 0), .42f, .06f, Flat).Ring(V(.03f, .07f, .02f), .28f, .06f, Flat); // coil
        // The loose end starts on the outer ring, at its radius of .42 and its height, so it seems
        // to unwind from the coil. Its last point is where the nozzle begins.
        s.Pipe(.06f, V(.42f, .06f, 0), V(.6f, .06f, -.6f), V(1.2f, .06f, -.8f), V(1.6f, .06f, -.45f), V(2.1f, .06f, -.6f)); // loose end
        return s.Paint(Copper).Cone(V(2.1f, .07f, -.6f), V(2.5f, .07f, -.78f), .09f, .04f); // nozzle
    }

    [Model("gate_lodge")]
    static Sculpt Lodge()
    {
        var s = Machine();
        s.Paint(Petrol).Box(V(0, 1, 0), V(.95f, 1, .95f), .04f); // hut
        s.Paint(Sodium, .8f).Box(V(0, 1.35f, 0), V(.97f, .3f, .7f), 0).Box(V(0, 1.35f, 0), V(.7f, .3f, .97f), 0); // windows
        s.Paint(Iron).Box(V(0, 2.05f, 0), V(1.15f, .07f, 1.15f), .04f).Branded(V(0, 2.13f, 0), .8f); // roof
        // The pieces are .6 long and .6 apart, so they form one unbroken boom from x = 1 to 5.8.
        for (int i = 0; i < 8; i++)
            s.Paint(i % 2 == 0 ? Oxide : Cream).Box(V(1.3f + i * .6f, .95f, .6f), V(.3f, .07f, .05f), 0); // boom
        return s;
    }

    /// <summary>The coffee's recipe in chalk, with a dose that is much too high.</summary>
    [Model("recipe_board")]
    static Sculpt Board()
    {
        const uint chalk = 0xd8d4c4;
        var s = Machine();
        // The trestles use the model's own space, so they must come before the At below, which
        // moves and tilts what follows.
        s.BothSides((s, x) => s.Paint(Iron).Pipe(.07f, V(1.8f * x, 0, -.5f), V(1.8f * x, 2.4f, .4f), V(1.8f * x, 0, .7f))); // trestles
        // From here on, coordinates are those of the tilted board, with its face towards -z.
        // Layers are told apart by depth: the frame ends at -.06, the slate at -.08, the chalk at
        // -.1 and the marks on top of the chalk at -.11.
        s.At(V(0, 1.6f, -.1f), V(25, 0, 0));
        s.Paint(Wood).Box(default, V(2.1f, 1.15f, .06f), .03f); // frame
        s.Paint(0x24382f).Box(V(0, 0, -.03f), V(1.98f, 1.03f, .05f), 0); // slate
        s.Paint(chalk, .4f).Ball(V(-1.45f, .5f, -.08f), V(.2f, .28f, .02f)); // bean
        s.Box(V(-.85f, .5f, -.09f), V(.16f, .03f, .01f), 0).Box(V(-.85f, .5f, -.09f), V(.03f, .16f, .01f), 0); // plus
        s.Box(V(-.25f, .5f, -.09f), V(.21f, .3f, .01f), 0); // drum
        s.BothSides((s, y) => s.Box(V(.4f, .5f + .08f * y, -.09f), V(.17f, .03f, .01f), 0)); // equals
        s.Box(V(1.15f, .45f, -.09f), V(.27f, .22f, .01f), 0).Ring(V(1.48f, .47f, -.09f), .13f, .035f); // cup
        // Twelve strokes form three lines of four words. The remainders vary them without a random
        // generator: half lengths repeat through .1, .18 and .14, and angles through -8, 2, 12, -3
        // and 7 degrees.
        for (int i = 0; i < 12; i++)
            s.Box(V(-1.6f + i % 4 * .42f, -.15f - i / 4 * .28f, -.09f), V(.1f + i * 5 % 3 * .04f, .022f, .01f), 0, V(0, 0, i * 7 % 5 * 5 - 8)); // handwriting
        s.Box(V(.45f, -.45f, -.09f), V(.035f, .28f, .01f), 0); // the dose
        s.Paint(0xff6a4a, .6f).Ring(V(.9f, -.45f, -.09f), .23f, .04f).Ring(V(1.5f, -.45f, -.09f), .25f, .04f); // the noughts
        // Paint in the slate's colour, one layer above the chalk, looks like gaps left in the
        // drawing.
        return s.Paint(0x24382f)
            .Box(V(-1.45f, .5f, -.1f), V(.02f, .26f, .01f), 0)
            .BothSides((s, y) => s.Box(V(-.25f, .5f + .11f * y, -.1f), V(.21f, .02f, .01f), 0)); // crease and hoops
    }

    [Model("works_canteen_table")]
    static Sculpt Table()
    {
        var s = Machine();
        s.Paint(Petrol).Box(V(0, .72f, 0), V(1.15f, .04f, .42f), .03f); // top
        s.BothSides((s, z) => s.Paint(Wood).Box(V(0, .4f, .72f * z), V(1.15f, .035f, .15f), .02f)); // benches
        s.BothSides((s, x) => s.Paint(Iron).Box(V(.85f * x, .35f, 0), V(.04f, .35f, .25f), 0).Box(V(.85f * x, .18f, 0), V(.04f, .18f, .8f), 0)); // legs
        for (int i = 0; i < 3; i++)
        {
            // The middle tray lies at z = .12 and the outer two at -.12, so the diners sit on
            // opposite sides. The bowl and mug are placed along the table's axes and do not turn
            // with the tray.
            var (x, z) = ((i - 1) * .72f, i % 2 * .24f - .12f);
            s.Paint(Oxide).Box(V(x, .77f, z), V(.28f, .015f, .2f), .01f, V(0, i * 9 - 8, 0)); // tray
            s.Paint(Cream).Upright(x - .07f, z, .15f, .78f, .86f, .02f).Upright(x + .18f, z + .08f, .06f, .78f, .92f); // bowl and mug
            s.Paint(0x7c8c3c).Upright(x - .07f, z, .115f, .8f, .865f); // soup
        }
        return s;
    }

    [Model("soup_kettle")]
    static Sculpt Kettle()
    {
        var s = Machine();
        s.Paint(Iron).Upright(0, 0, .5f, 0, .3f, .04f); // burner
        s.Paint(Zinc).Upright(0, 0, .6f, .3f, 1.05f, .08f); // kettle
        s.BothSides((s, x) => s.Paint(Iron).Ring(V(.64f * x, .88f, 0), .14f, .035f, Flat)); // handles
        s.Paint(0x7c8c3c, .1f).Upright(0, 0, .48f, 1, 1.06f); // pea soup
        // The sausages wind outwards to a radius of .34, which with their own .06 stays inside the
        // soup's .48. Their centres are at its surface, so they float half sunk.
        for (int i = 0; i < 5; i++)
            s.Paint(Copper).Ball(Out(i * .23f, .14f + i * .05f) + V(0, 1.06f, 0), .06f); // sausage
        return s.Paint(Wood).Cone(V(.1f, 1, .1f), V(.6f, 1.6f, .4f), .04f, .045f); // ladle
    }

    /// <summary>A canteen window below a striped awning. It opens towards the camera.</summary>
    [Model("works_canteen")]
    static Sculpt Canteen()
    {
        var s = Machine();
        s.Paint(Cream).Box(V(0, 1.3f, .3f), V(3.4f, 1.3f, 1), .05f); // hut
        s.Paint(Iron).Box(V(0, 2.64f, .3f), V(3.5f, .06f, 1.1f), .03f).Branded(V(-1.8f, 2.72f, .3f), .85f); // roof
        s.Paint(Zinc).Pipe(.22f, V(.6f, 2.6f, .4f), V(.6f, 3, .4f), V(2.2f, 3, .4f), V(2.2f, 3.7f, .4f)); // flue
        // The hut's front is at .3 - 1 = -.7, so half of this thin box comes out of the wall.
        s.Paint(Sodium, .9f).Box(V(0, 1.4f, -.7f), V(2.8f, .45f, .02f), 0); // hatch
        s.Paint(Petrol).Box(V(0, .45f, -.95f), V(3, .45f, .3f), .04f); // counter
        // Strips .6 wide at steps of .6 close up into one awning from x = -3.3 to 3.3. The odd
        // count gives both ends the same colour.
        for (int i = 0; i < 11; i++)
            s.Paint(i % 2 == 0 ? Petrol : Cream).Box(V((i - 5) * .6f, 2.35f, -.95f), V(.3f, .03f, .36f), 0, V(-22, 0, 0)); // awning
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? Zinc : Copper).Upright((i - 2) * 1.1f, -.98f, .22f, .9f, 1.1f + i % 3 * .08f, .04f); // pots
        return s;
    }
}
