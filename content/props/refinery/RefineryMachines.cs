/*
 * Builds the refinery's free-standing machines, along with its fence, basin wall, outfall and
 * lamp. A builder starts with Machine(), adds painted solids and returns the same sculpt; the
 * larger shapes come from Pipework's helpers, such as Tank, Vessel, Pipe and HandWheel. A paint
 * stays in force until the next Paint call, and helpers such as HandWheel and Gauge change it, so
 * a shape added after them needs its own Paint. Hollow or liquid surfaces are solids whose tops
 * stand about .01 above their surroundings.
 */
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;
using static Vornic.Content.Pipework;

namespace Vornic.Content;

/// <summary>The refinery's machines, which make coffee now. Everything stands on y = 0 and looks along z.</summary>
static class RefineryMachines
{
    /// <summary>
    /// One method serves three models: each attribute pairs a name with the paint for the shell.
    /// With a height of 2, Tank draws seams at .8 and 1.55, since the next one would pass its limit
    /// of 1.7.
    /// </summary>
    [Model("storage_tank_petrol", Petrol), Model("storage_tank_oxide", Oxide), Model("storage_tank_zinc", Zinc)]
    static Sculpt StorageTank(uint paint) => Machine().Tank(1.6f, 2, paint);

    [Model("gas_vessel")]
    static Sculpt GasVessel()
    {
        var s = Machine().Vessel(V(0, .85f, 0), .7f, 1.7f, Cream);
        s.Paint(Petrol).Disc(V(0, .85f, 0), .715f, .3f, 0); // belt
        s.Paint(Zinc).Upright(0, 0, .26f, 1.4f, 1.7f, .05f); // dome
        s.Paint(Copper).Pipe(.07f, V(0, 1.62f, 0), V(0, 1.62f, 1.3f), V(.6f, 1.3f, 1.5f), V(.6f, 0, 1.5f)); // outlet
        // The spindle of a hand wheel reaches 1.4 radii down: 1.8 - .28 = 1.52, just inside the
        // shell, whose top is at .85 + .7 = 1.55. A smaller wheel at this height would float.
        return s.HandWheel(V(0, 1.8f, -.6f), .2f).Gauge(V(0, 1.73f, 0));
    }

    [Model("pump_set")]
    static Sculpt Pump()
    {
        var s = Machine();
        s.Paint(Footing).Box(V(0, .08f, 0), V(.9f, .08f, .48f), .03f); // bed
        s.Paint(Petrol).Disc(V(-.4f, .5f, 0), .32f, .42f, .08f, Sideways); // motor
        // The fins also carry the motor. Its underside is at .5 - .32 = .18, above the bed's top
        // at .16, while the fins reach down to .14.
        for (int i = 0; i < 5; i++)
            s.Paint(Darker(Petrol)).Disc(V(-.68f + i * .14f, .5f, 0), .36f, .02f, 0, Sideways); // fins
        s.Paint(Ochre).Box(V(.14f, .48f, 0), V(.13f, .17f, .17f), .05f); // guard
        s.Paint(Copper).Disc(V(.5f, .52f, 0), .38f, .17f, .1f, Sideways); // casing
        s.Pipe(.12f, V(.5f, .6f, 0), V(.5f, 1, 0), V(.5f, 1, .5f), V(.5f, 0, .5f)); // delivery
        return s.Gauge(V(-.4f, .9f, 0));
    }

    /// <summary>Three pipes that come out of the ground.</summary>
    [Model("pipe_manifold")]
    static Sculpt Manifold()
    {
        var s = Machine();
        uint[] paints = [Copper, Petrol, Zinc];
        for (int i = 0; i < 3; i++)
        {
            // The rows run from z = -.46 to .46 and rise from y = .45 to .69. The valves move
            // along x in the same steps, from -.5 to .5, so the wheels form a diagonal and stay
            // clear of each other.
            float z = (i - 1) * .46f,
                y = .45f + i * .12f;
            s.Paint(paints[i]).Pipe(.16f, V(-1.05f, 0, z), V(-1.05f, y, z), V(1.05f, y, z), V(1.05f, 0, z)); // pipe
            s.BothSides((s, x) => s.Paint(Iron).Upright(1.05f * x, z, .23f, 0, .08f).Disc(V((i - 1) * .5f + .22f * x, y, z), .22f, .035f, 0, Sideways)); // flanges
            s.HandWheel(V((i - 1) * .5f, y + .4f, z), .2f);
        }
        return s;
    }

    [Model("steam_vent")]
    static Sculpt Vent()
    {
        var s = Machine();
        s.Paint(Iron).Upright(0, 0, .46f, 0, .12f, .03f); // foot
        s.Paint(Copper).Upright(0, 0, .28f, 0, 1).Upright(0, 0, .38f, .86f, 1.08f, .04f); // stack and collar
        s.Paint(Petrol).Upright(0, 0, .3f, .35f, .55f); // band
        // A dark solid stands in for the hole. Its top at 1.09 must stay above the collar's 1.08,
        // or the collar would cover it.
        s.Paint(0x14161a).Upright(0, 0, .27f, 1, 1.09f); // mouth
        return s.Paint(Zinc).Box(V(0, 1.1f, 0), V(.3f, .015f, .025f), 0).Box(V(0, 1.1f, 0), V(.025f, .015f, .3f), 0); // bars
    }

    [Model("heat_exchanger")]
    static Sculpt Exchanger()
    {
        var s = Machine();
        s.BothSides((s, x) => s.Vessel(V(.42f * x, .46f, 0), .36f, 1.25f, x > 0 ? Copper : Zinc));
        // With a radius of .44 around x = -.42 and .42, the two heads overlap in the middle and
        // tie the vessels together.
        s.BothSides((s, x) => s.Paint(Iron).Disc(V(.42f * x, .46f, -1.05f), .44f, .06f, 0)); // heads
        s.Paint(Petrol).Pipe(.11f, V(-.42f, .7f, .9f), V(-.42f, 1.05f, .9f), V(.42f, 1.05f, .9f), V(.42f, .7f, .9f)); // crossover
        return s.HandWheel(V(-.42f, 1.05f, -.2f), .2f).Gauge(V(.42f, .88f, -.2f));
    }

    [Model("brew_vat")]
    static Sculpt Vat()
    {
        var s = Machine();
        s.Paint(Copper).Upright(0, 0, 1.35f, 0, .9f, .06f); // vat
        s.Paint(Iron).Upright(0, 0, 1.38f, .15f, .27f).Upright(0, 0, 1.38f, .58f, .7f); // hoops
        s.Paint(Crema).Upright(0, 0, 1.18f, .8f, .91f); // froth at the rim
        // The brew lies .01 above the froth and slightly off centre. Its edge stays within 1.06 +
        // .05 = 1.11 of the middle, so a rim of froth between .07 and .17 wide remains around it.
        s.Paint(Coffee, .1f).Upright(.04f, -.03f, 1.06f, .8f, .92f); // the brew
        // The last bubble, i = 21, sits 1.785 turns round at a radius of .956. The sizes repeat
        // through .05, .075 and .1.
        for (int i = 0; i < 22; i++)
            s.Paint(Crema).Ball(Out(i * .085f, .2f + i * .036f) + V(0, .92f, 0), V(.05f + i % 3 * .025f, .03f, .05f + i % 3 * .025f)); // a spiral of bubbles
        s.Paint(Zinc).Box(V(0, 1.02f, 0), V(1.36f, .04f, .09f), .02f, V(0, 25, 0)); // bridge
        return s.Paint(Petrol).Upright(0, 0, .22f, 1, 1.22f, .06f); // stirrer
    }

    /// <summary>A coffee machine as high as a house.</summary>
    [Model("percolator")]
    static Sculpt Percolator()
    {
        var s = Machine();
        s.Paint(Iron).Upright(0, 0, 1.7f, 0, .25f, .05f); // hob
        for (int i = 0; i < 18; i++)
            s.Paint(0x58a8ff, 1.6f).Cone(Out(i / 18f, 1.5f) + V(0, .25f, 0), Out(i / 18f, 1.6f) + V(0, .62f, 0), .11f, .01f); // gas flames
        s.Paint(Copper).Cone(V(0, .4f, 0), V(0, 3, 0), 1.42f, 1); // pot
        // The belt follows the taper of the pot. At y = 1.3 the pot's radius is 1.42 - .42 * .9 /
        // 2.6 = 1.27 and at 1.8 it is 1.19, so 1.31 and 1.23 both stand out by about .04. A new
        // pot shape needs new belt radii.
        s.Paint(Petrol).Cone(V(0, 1.3f, 0), V(0, 1.8f, 0), 1.31f, 1.23f); // belt
        s.Paint(Zinc).Upright(0, 0, 1.08f, 2.9f, 3.3f, .19f); // lid
        s.Paint(Sodium, 1.2f).Ball(V(0, 3.5f, 0), .32f); // glass knob
        // Pipe puts joints only at inner points. Its first point lies on the cone's axis, nine
        // tenths of the way up, which makes the cone's tip an inner point and gives it a joint.
        s.Paint(Copper).Cone(V(-1.1f, 1.2f, 0), V(-2.1f, 2.8f, 0), .4f, .2f).Pipe(.2f, V(-2, 2.64f, 0), V(-2.1f, 2.8f, 0), V(-2.5f, 2.7f, 0)); // spout
        s.Paint(Iron).Pipe(.16f, V(.9f, 2.7f, 0), V(2, 2.7f, 0), V(2.1f, 1.4f, 0), V(1.2f, 1, 0)); // handle
        return s.Ladder(0, -1.45f, 2.9f);
    }

    [Model("main_valve")]
    static Sculpt MainValve()
    {
        var s = Machine();
        s.Paint(Copper).Pipe(.24f, V(-.62f, 0, 0), V(-.62f, .45f, 0), V(.62f, .45f, 0), V(.62f, 0, 0)); // main
        s.Paint(Petrol).Ball(V(0, .5f, 0), .42f); // body
        s.BothSides((s, x) => s.Paint(Iron).Disc(V(.36f * x, .45f, 0), .35f, .04f, 0, Sideways)); // flanges
        return s.HandWheel(V(0, 1.3f, 0), .52f, 0xffc83a).Gauge(V(.66f, .8f, 0));
    }

    [Model("flare_stack")]
    static Sculpt Flare()
    {
        var s = Machine();
        s.Paint(Footing).Upright(0, 0, .55f, 0, .3f, .05f); // footing
        // Sections are .62 high and meet end to end, from .3 up to 3.4. The burner starts at 3.3,
        // inside the last one.
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? Oxide : Cream).Upright(0, 0, .2f, .3f + i * .62f, .92f + i * .62f); // stack
        for (int i = 0; i < 3; i++)
            s.Paint(Iron).Cone(Out(i / 3f, .5f), V(0, 2.2f, 0), .045f, .035f); // stays
        return s.Paint(Iron).Cone(V(0, 3.3f, 0), V(0, 3.7f, 0), .2f, .34f); // burner
    }

    /// <summary>Two units of pipe that separate a yard from open ground.</summary>
    [Model("pipe_fence")]
    static Sculpt PipeFence()
    {
        var s = Machine();
        s.Paint(Footing).Box(V(0, .14f, -.3f), V(.14f, .14f, .44f), .03f); // sleeper
        s.Paint(Petrol).Pipe(.21f, V(-1, .48f, -.15f), V(1, .48f, -.15f)); // main
        s.Paint(Copper).Pipe(.12f, V(-1, .4f, -.56f), V(1, .4f, -.56f)); // line
        // Only the end at x = 1 has a flange on the main, so fences placed in a row, two units
        // apart, get one flange at each seam.
        return s.Paint(Iron).Disc(V(1, .48f, -.15f), .28f, .06f, 0, Sideways).Disc(V(0, .4f, -.56f), .17f, .04f, 0, Sideways); // flanges
    }

    [Model("basin_wall")]
    static Sculpt BasinWall()
    {
        var s = Machine();
        // The wall hangs below y = 0, from -.03 down to -1.47. The scum and the tide mark stand
        // out from it on the -z side.
        s.Paint(Footing).Box(V(0, -.75f, .06f), V(1, .72f, .08f), 0); // wall
        s.Paint(Crema).Box(V(0, -1.08f, -.06f), V(1, .05f, .14f), .04f); // scum
        return s.Paint(Coffee).Box(V(0, -.85f, .03f), V(1, .2f, .06f), 0); // tide mark
    }

    /// <summary>The outlet for waste, which pours over a basin's edge along z.</summary>
    [Model("outfall")]
    static Sculpt Outfall()
    {
        var s = Machine();
        s.Paint(Oxide).Pipe(.45f, V(0, 0, -1.4f), V(0, .6f, -1.4f), V(0, .6f, .9f)); // pipe
        s.Paint(Iron).Disc(V(0, .6f, .85f), .56f, .07f, 0).Disc(V(0, .6f, -.4f), .54f, .06f, 0); // flanges
        s.Paint(0x6a3e1e, .1f).Pipe(.26f, V(0, .5f, .8f), V(0, .35f, 1.3f), V(0, -.2f, 1.65f), V(0, -1.2f, 1.8f)); // dregs
        // The froth is at the same depth, -1.08, as the scum of BasinWall; move the two together.
        for (int i = 0; i < 9; i++)
            s.Paint(Crema).Ball(Out(i / 9f, .5f + i % 2 * .25f) + V(0, -1.08f, 1.8f), V(.34f, .12f, .34f)); // froth
        return s.HandWheel(V(0, 1.4f, .2f), .3f);
    }

    [Model("lamp_sodium")]
    static Sculpt Lamp()
    {
        var s = Machine();
        s.Paint(Iron).Upright(0, 0, .2f, 0, .14f, .03f); // foot
        s.Paint(Petrol).Pipe(.06f, default, V(0, 2.95f, 0), V(0, 3.25f, .25f), V(0, 3.25f, .55f)); // pole
        s.Paint(Ochre).Box(V(0, 1, -.08f), V(.11f, .16f, .08f), .02f); // switch box
        s.Paint(Copper).Upright(0, .6f, .19f, 3.14f, 3.28f, .06f); // cap
        return s.Paint(Sodium, 2.2f).Ball(V(0, 3, .6f), V(.14f, .2f, .14f)); // bulb
    }
}
