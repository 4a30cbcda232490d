/*
 * Builds the abandoned vehicles. Car, Van and Bus each start from a new Sculpt, Car by way of
 * Body, and the methods for the single models add their paintwork and loads on top. Those
 * additions use fixed heights that match the bonnet, roof and boot in Body or the roof in Van, so
 * a change to a shared shape has to be carried over to them. At moves and turns the shapes that
 * follow, and At(default) returns to the vehicle's own axes. Paint also lasts until the next call,
 * so several parts take the colour of the line before.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Abandoned cars, vans and a bus. Everything stands on y = 0 and looks along z.</summary>
static class Traffic
{
    const uint Glass = 0x24384a,
        Glint = 0x5c7c94,
        Chrome = 0xa8b0b6,
        Rubber = 0x1c1e22;

    /// <summary>
    /// The cast comes before the mask, which keeps the low 24 bits, the part that holds a colour
    /// written as 0xrrggbb. A negative amount darkens.
    /// </summary>
    static uint Shaded(uint paint, float by) => (uint)Brush.Shade(paint, by) & 0xffffff;

    // ---- cars: low enough for bullets to fly over, except for the police's ----

    [Model("car_red", 0x9c4436), Model("car_wedding", 0xb8aca4)]
    static Sculpt TwoTone(uint paint) => Car(paint, roof: 0xb8ac94).Paint(0x4c443c).Box(V(0, 1.14f, -.08f), V(.38f, .015f, .3f), .01f); // sunroof

    [Model("car_blue", 0x3d6a8c)]
    static Sculpt Striped(uint paint)
    {
        var s = Car(paint, roof: paint).Paint(0xb8b4a8);
        // Each entry is a height, a middle and a half length along z. The heights are the tops of
        // the panels in Body: .73 + .04 = .77 for the bonnet, 1.1 + .045 = 1.145 for the roof and
        // .73 + .035 = .765 for the boot.
        foreach (var (y, z, half) in (ReadOnlySpan<(float, float, float)>)[(.77f, 1.3f, .46f), (1.145f, -.2f, .56f), (.765f, -1.5f, .26f)])
            s.BothSides((s, x) => s.Box(V(.14f * x, y, z), V(.08f, .006f, half), 0)); // stripes over the bonnet, the roof and the boot
        return s;
    }

    [Model("car_cream", 0xa09478)]
    static Sculpt Packed(uint paint)
    {
        var s = Car(paint, roof: 0x5c4c40);
        s.Paint(0x8c4c34).Box(V(-.24f, 1.18f, -.25f), V(.24f, .06f, .4f), .04f).Paint(0x44687c).Box(V(.3f, 1.18f, -.15f), V(.2f, .05f, .3f), .04f); // suitcases
        // The straps end at y = 1.245, just above the taller suitcase at 1.24, and run across both
        // cases.
        return s.Paint(0xc0b08c).BothSides((s, z) => s.Box(V(0, 1.19f, -.2f + .16f * z), V(.56f, .055f, .025f), 0)); // straps
    }

    [Model("taxi", 0xb88c30)]
    static Sculpt Taxi(uint paint)
    {
        var s = Car(paint, roof: paint);
        s.Paint(0xffe8b0, .6f).Box(V(0, 1.19f, .08f), V(.3f, .055f, .1f), .03f); // sign
        // One index drives two rows of eight: i % 8 is the column and i / 8, a whole-number
        // division, is the row.
        for (int i = 0; i < 16; i++)
        {
            // Adding the row shifts the colours by one: tile 0 gives 0 and is dark, while tile 8
            // below it gives 9 and is light.
            s.Paint((i + i / 8) % 2 == 0 ? Rubber : 0xc8c4b8);
            // Tiles .15 apart with half sizes of .075 touch, and the columns run from x = -.6 to
            // .6.
            s.Box(V(-.525f + i % 8 * .15f, 1.145f, -.34f - i / 8 * .15f), V(.075f, .006f, .075f), 0); // chequered pattern on the roof
            // The middle lies on the side of the body at x = .82, so half of the thin tile stands
            // out.
            s.BothSides((s, x) => s.Box(V(.82f * x, .6f - i / 8 * .1f, -.68f + i % 8 * .18f), V(.008f, .05f, .09f), 0)); // chequered pattern on the doors
        }
        return s;
    }

    [Model("car_police", 0xb0b6be)]
    static Sculpt Police(uint paint)
    {
        var s = Car(paint, roof: paint);
        // The band is .01 wider than the body on each side, so a single box marks both flanks.
        s.Paint(0x2f62b0).Box(V(0, .56f, 0), V(.83f, .09f, 1.5f), 0).Box(V(0, .77f, 1.3f), V(.5f, .008f, .44f), 0); // band and bonnet
        s.Paint(0xd0b050).Disc(V(0, .78f, 1.3f), .2f, .008f, 0, V(90, 0, 0)); // badge
        s.Paint(Rubber).Box(V(0, 1.16f, -.1f), V(.6f, .02f, .15f), 0); // light bar
        // The lights reach y = 1.29; the loads and signs of the other cars end at 1.245 or lower.
        s.Paint(0x3a8aff, 2).Box(V(-.3f, 1.22f, -.1f), V(.26f, .07f, .12f), .04f); // blue light
        return s.Paint(0xff4030, 2).Box(V(.3f, 1.22f, -.1f), V(.26f, .07f, .12f), .04f); // red light
    }

    [Model("car_burnt", 0x443c38)]
    static Sculpt Burnt(uint paint)
    {
        // Starts from Body instead of Car, which leaves out the bumpers, lamps, mirrors and
        // reflections and allows dark glass and rusty hubs.
        var s = Body(paint, roof: 0x54402f, glass: 0x141416).Wheels(.82f, 1.18f, .3f, hub: 0x5c4030);
        foreach (
            var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)
                [(.2f, .77f, 1.35f, .36f), (-.25f, 1.145f, -.3f, .34f), (-.2f, .765f, -1.5f, .24f)]
        )
        {
            s.Paint(0x7c4828).Ball(V(x, y, z), V(size, .012f, size * 1.15f)); // rust
            // The ash lies .006 higher and is .002 thicker than the rust, so it shows on top of
            // it.
            s.Paint(0x74706c).Ball(V(x + .06f, y + .006f, z - .05f), V(size * .5f, .014f, size * .6f)); // ash
        }
        return s;
    }

    static Sculpt Car(uint paint, uint roof)
    {
        // Finishes a body with wheels and fittings. The roof has its own colour so that a model
        // can be in two tones.
        var s = Body(paint, roof, Glass).Wheels(.82f, 1.18f, .3f, Chrome);
        // The point is the middle of the windscreen's outer face: the box in Body is centred at
        // (.793, .476) in y and z, and moving .15 along its normal at 39 degrees gives (.91, .57).
        // The angle has to equal that of the box.
        s.At(V(0, .91f, .57f), V(39, 0, 0)).Glints(.2f); // windscreen
        // The same sum with -43 degrees gives the rear point. The last At is needed because
        // everything below is placed in the car's own axes.
        s.At(V(0, .91f, -.94f), V(-43, 0, 0)).Glints(.18f).At(default); // rear window
        s.Paint(Chrome).BothSides((s, z) => s.Box(V(0, .36f, 1.88f * z), V(.78f, .07f, .08f), .04f)); // bumpers
        s.Paint(0xc8c4b0).Box(V(0, .54f, -1.88f), V(.2f, .06f, .012f), 0); // number plate
        return s.BothSides(
            (s, x) =>
            {
                s.Paint(0xfff0b8, .9f).Box(V(.58f * x, .6f, 1.84f), V(.14f, .09f, .06f), .04f); // headlight
                s.Paint(0xc02018, .7f).Box(V(.58f * x, .62f, -1.84f), V(.15f, .07f, .06f), .03f); // tail light
                s.Paint(Chrome).Box(V(.79f * x, .82f, .55f), V(.08f, .045f, .035f), .02f); // mirror
                // Keeps the chrome of the mirror.
                s.Box(V(.82f * x, .64f, -.1f), V(.015f, .018f, .08f), 0); // handle
            }
        );
    }

    /// <summary>
    /// The shell without wheels or lamps, shared by Car and Burnt. The glass is a parameter because
    /// burnt cars have another colour there.
    /// </summary>
    static Sculpt Body(uint paint, uint roof, uint glass)
    {
        var s = new Sculpt().Faceted();
        s.Paint(Rubber).Box(V(0, .28f, 0), V(.76f, .1f, 1.78f), .02f); // floor
        s.Paint(paint).Box(V(0, .52f, 0), V(.82f, .22f, 1.88f), .11f); // body
        // These dark plates are .03 to .04 larger all round than the panels of the next line, and
        // the rim left uncovered looks like a gap.
        s.Paint(Shaded(paint, -.4f)).Box(V(0, .735f, 1.3f), V(.6f, .01f, .53f), 0).Box(V(0, .735f, -1.5f), V(.62f, .01f, .32f), 0); // seams
        s.Paint(Shaded(paint, .06f)).Box(V(0, .73f, 1.3f), V(.56f, .04f, .5f), .035f).Box(V(0, .73f, -1.5f), V(.58f, .035f, .29f), .03f); // bonnet and boot
        s.Paint(Rubber).Box(V(0, .56f, 1.87f), V(.36f, .09f, .025f), .01f); // grille
        // One block of glass runs through the cabin, so it serves as the windows of both sides.
        s.Paint(glass).Box(V(0, .9f, -.2f), V(.65f, .18f, .56f), 0); // side windows
        s.Box(V(0, .793f, .476f), V(.645f, .15f, .27f), 0, V(39, 0, 0)).Box(V(0, .8f, -.838f), V(.645f, .15f, .25f), 0, V(-43, 0, 0)); // front and rear
        s.Paint(roof).Box(V(0, 1.1f, -.2f), V(.69f, .045f, .62f), .04f); // roof
        return s.BothSides(
            (s, x) =>
            {
                // The paint is set again here because the pass for the other side ends with the
                // colour of the wings.
                s.Paint(roof).Cone(V(.67f * x, .73f, .79f), V(.64f * x, 1.09f, .36f), .045f, .04f); // pillars
                s.Cone(V(.67f * x, .73f, -.2f), V(.64f * x, 1.09f, -.2f), .04f, .04f).Cone(V(.66f * x, .73f, -1.12f), V(.63f * x, 1.09f, -.76f), .06f, .055f);
                // The wings sit at z = 1.18 either way, the same distance that Car and Burnt pass
                // to Wheels.
                s.Paint(Shaded(paint, -.12f)).BothSides((s, z) => s.Box(V(.74f * x, .6f, 1.18f * z), V(.11f, .1f, .42f), .08f)); // wings
            }
        );
    }

    // ---- vans and the bus ----

    [Model("van", 0x8c9aa4), Model("van_green", 0x5d8a5a)]
    static Sculpt Loaded(uint paint)
    {
        var s = Van(paint);
        s.Paint(0x30353c).BothSides((s, x) => s.Box(V(.74f * x, 1.97f, -.6f), V(.035f, .04f, 1.4f), .01f)); // roof rack
        // The bars end at y = 1.96, where the spare wheel's lowest point also lies: 2.06 - .1.
        for (int i = 0; i < 4; i++)
            s.Box(V(0, 1.92f, -1.85f + i * .82f), V(.76f, .04f, .035f), .01f);
        s.Paint(0x7c5838).Box(V(-.24f, 2.11f, -1.3f), V(.38f, .16f, .5f), .05f); // trunk
        s.Paint(0xb09868).BothSides((s, z) => s.Box(V(-.24f, 2.11f, -1.3f + .26f * z), V(.39f, .17f, .04f), .01f)); // straps of the trunk
        s.Paint(0x3c6074).Cone(V(.44f, 2.1f, -1.7f), V(.44f, 2.1f, .3f), .17f, .17f); // rolled tarpaulin
        return s.Paint(Rubber).Ring(V(-.25f, 2.06f, 0), .27f, .1f, V(90, 0, 0)); // spare wheel
    }

    [Model("ambulance", 0xb8b8b0)]
    static Sculpt Ambulance(uint paint)
    {
        var s = Van(paint);
        s.Paint(0xc0342a).Box(V(0, .9f, -.6f), V(.96f, .09f, 1.61f), 0); // stripe
        // A bar looks the same after half a turn, so three bars at 0, 60 and 120 degrees are
        // enough for a star with six points.
        for (int arm = 0; arm < 180; arm += 60)
        {
            // The bar passes right through the van and sticks out .01 on each side, which puts a
            // star on both.
            s.Paint(0x2f6cb0).Box(V(0, 1.4f, -1.1f), V(.96f, .26f, .07f), 0, V(arm, 0, 0)); // stars on the sides
            s.Box(V(0, 1.87f, -.5f), V(.15f, .01f, .58f), 0, V(0, arm, 0)); // star on the roof
        }
        s.Paint(0x8c908c).BothSides((s, x) => s.Box(V(.74f * x, 1.88f, -.6f), V(.03f, .02f, 1.3f), 0)); // roof rails
        s.Paint(0x4a90ff, 1.6f).Box(V(0, 1.95f, .8f), V(.5f, .08f, .12f), .05f); // blue light
        return s.Paint(0x5c646c).Box(V(0, 1.92f, -1.7f), V(.36f, .09f, .24f), .04f); // vent
    }

    /// <summary>
    /// The plain van under Loaded and Ambulance. Its roof is at y = 1.08 + .79 = 1.87, the height
    /// from which both place their additions.
    /// </summary>
    static Sculpt Van(uint paint)
    {
        var s = new Sculpt().Faceted();
        s.Paint(paint).Box(V(0, 1.08f, -.5f), V(.95f, .79f, 1.7f), .12f).Box(V(0, .68f, 1.55f), V(.93f, .39f, .72f), .14f); // body and bonnet
        s.Paint(Glass).Box(V(0, 1.4f, .65f), V(.96f, .24f, .36f), 0); // side windows
        s.Box(V(0, 1.24f, 1.22f), V(.84f, .26f, .42f), 0, V(55, 0, 0)); // windscreen
        // The point is again the middle of the glass's outer face: (1.24, 1.22) moved .26 along
        // the normal at 55 degrees is about (1.39, 1.435).
        s.At(V(0, 1.39f, 1.435f), V(55, 0, 0)).Glints(.32f).At(default);
        s.Paint(Rubber).Box(V(0, .72f, 2.26f), V(.42f, .14f, .025f), .01f).Box(V(0, 1.05f, -2.2f), V(.015f, .68f, .01f), 0); // grille, and the gap between the doors
        s.Paint(Chrome).Box(V(0, .36f, 2.25f), V(.88f, .1f, .08f), .04f).Box(V(0, .36f, -2.2f), V(.88f, .1f, .06f), .04f); // bumpers
        s.BothSides(
            (s, x) =>
            {
                s.Paint(paint).Cone(V(.85f * x, 1.04f, 1.68f), V(.85f * x, 1.76f, 1.17f), .06f, .06f); // pillar
                s.Paint(Glass).Box(V(.4f * x, 1.42f, -2.2f), V(.28f, .2f, .012f), 0); // rear window
                s.Paint(0xfff0b8, .9f).Box(V(.66f * x, .78f, 2.23f), V(.13f, .1f, .05f), .03f); // headlight
                s.Paint(0xc02018, .7f).Box(V(.76f * x, .68f, -2.19f), V(.07f, .13f, .03f), .02f); // tail light
            }
        );
        return s.Wheels(.94f, 1.42f, .34f, Chrome);
    }

    [Model("bus", 0xa8782c)]
    static Sculpt Bus(uint paint)
    {
        var s = new Sculpt().Faceted();
        s.Paint(paint).Box(V(0, 1.5f, 0), V(1.25f, 1.15f, 4.2f), .2f); // body
        // The first box is wider than the body and makes the side windows; the second is longer
        // and makes the front and rear ones.
        s.Paint(Glass).Box(V(0, 1.85f, 0), V(1.26f, .4f, 3.75f), 0).Box(V(0, 1.8f, 0), V(1, .48f, 4.22f), 0); // windows
        // Five posts 1.25 apart divide the 7.5 of glass into six equal windows.
        for (int i = -2; i <= 2; i++)
            s.Paint(paint).Box(V(0, 1.85f, i * 1.25f), V(1.28f, .42f, .08f), 0); // posts between the windows
        // The shift of .015 makes the bumpers stand out .06 at the front and .03 at the rear.
        s.Paint(0x2b3036).Box(V(0, 1.12f, 0), V(1.27f, .05f, 4), 0).Box(V(0, .5f, .015f), V(1.1f, .12f, 4.245f), .03f); // rubbing strip and bumpers
        s.Paint(0xfff0b8, .9f).BothSides((s, x) => s.Box(V(.8f * x, .9f, 4.2f), V(.18f, .12f, .05f), .04f)); // headlights
        s.Paint(0xc02018, .7f).BothSides((s, x) => s.Box(V(.86f * x, .95f, -4.19f), V(.12f, .16f, .04f), .03f)); // tail lights
        s.Paint(0x84847c).Box(V(0, 2.64f, 0), V(.98f, .05f, 3.9f), .04f); // roof
        for (int i = -5; i <= 5; i++)
            s.Paint(0x6c6c68).Box(V(0, 2.69f, i * .7f), V(.94f, .012f, .03f), 0); // ribs of the roof
        s.Paint(0x565c64).Box(V(0, 2.82f, -2.2f), V(.7f, .16f, 1), .08f); // air conditioner
        s.BothSides(
            (s, z) =>
            {
                // The turn lays the fan flat on top of the air conditioner, at y = 2.82 + .16 =
                // 2.98.
                s.At(V(0, 2.98f, -2.2f + .48f * z), V(90, 0, 0)).Paint(Rubber).Disc(default, .36f, .015f, 0); // a fan
                // The bars are .03 thick either way and the fan .015, so the guard covers it.
                s.Paint(0x8c9298).Ring(default, .37f, .03f).Box(default, V(.34f, .035f, .03f), 0).Box(default, V(.035f, .34f, .03f), 0).At(default); // fan guard
            }
        );
        s.Paint(Chrome).Box(V(0, 2.7f, .35f), V(.52f, .04f, .56f), .02f).Paint(Glass).Box(V(0, 2.73f, .35f), V(.44f, .02f, .48f), 0); // a shut hatch
        s.At(V(0, 2.75f, .35f)).Glints(.36f).At(default);
        s.Paint(Rubber).Box(V(0, 2.7f, 2.45f), V(.46f, .015f, .5f), 0); // an open hatch
        // Tilted by 38 degrees, the lid has its lower edge near x = .44, y = 2.7, beside the edge
        // of the opening.
        s.Paint(Chrome).Box(V(.68f, 2.88f, 2.45f), V(.3f, .025f, .52f), .01f, V(0, 0, 38)); // lid of the hatch
        s.Paint(0x8c4c34).Box(V(-.3f, 2.77f, 1.45f), V(.3f, .08f, .2f), .04f, V(0, 25, 0)); // suitcase on the roof
        return s.Wheels(1.25f, 2.6f, .46f, Chrome);
    }

    // ---- shared parts ----

    /// <summary>Adds the reflection of the sky to a flat window.</summary>
    static Sculpt Glints(this Sculpt s, float half) =>
        s.Paint(Glint).Box(V(-.2f, 0, 0), V(.08f, .006f, half), 0, V(0, 24, 0)).Box(V(.02f, 0, 0), V(.03f, .006f, half), 0, V(0, 24, 0));

    /// <summary>
    /// Adds four wheels. The values wide and apart are half distances from the middle of the
    /// vehicle, and the height equals the radius, so the tyres touch y = 0.
    /// </summary>
    static Sculpt Wheels(this Sculpt s, float wide, float apart, float radius, uint hub) =>
        s.BothSides(
            (s, x) =>
                s.BothSides(
                    (s, z) =>
                    {
                        // The tyre's outer face ends at wide + .03 and the hub's at wide + .05, so
                        // the hub stays visible.
                        s.Paint(Rubber).Disc(V((wide - .07f) * x, radius, apart * z), radius, .1f, .05f, V(0, 90, 0)); // tyre
                        s.Paint(hub).Disc(V((wide + .02f) * x, radius, apart * z), radius * .5f, .03f, .01f, V(0, 90, 0)); // hub
                    }
                )
        );
}
