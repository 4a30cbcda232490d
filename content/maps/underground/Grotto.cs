/*
 * Describes a cave map built around two rings of toadstools, a wide one of tall ones about the
 * origin and a small one about (0, 1). Map combines the drawing with Dress, which paints the
 * ground, places the wreck and computes the rings from angles measured from the y axis. The
 * mycelium and one of the two foxfire positions share the small ring's centre.
 */
namespace Vornic.Content;

/// <summary>The cave from which the toadstools come. They stand in a ring, and a train has fallen through the roof.</summary>
static class Grotto
{
    const string Drawing = """
        #########################  8
        #########rrrrrrr#########
        #######rrrrrrrrrrr#######
        ######mmrrrrrrrrrmm######  2
        #####mmrrrrmmmrrrrmm#####  2
        #####rrrrrmmmmmrrrrr#####  3
        #####rrrrrrmmmrrrrrr#####  2
        ######rmmrrrrrrrrmr######  2
        #######mmrrrrrrrmm#######  2
        #########rrrrrrr#########
        #########################  8
        """;

    public static readonly Map Map = new(Underground.Cave, Seed: 100030, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Mycelium(0, 1, 8).Track("M-15 6 C-10 9 -6 12 2 14");
            g.Puddle(3.4f, -5, 1.6f, .9f).Puddle(-5, 4, 1.3f, .8f).Puddle(6, 7, 1.2f, .8f).Puddle(-2, -11, 1.1f, .7f).Newspapers(-3, 10, 4, 9);
        });

        map.Put("metro_car_rust", -2.6f, 13.9f, -80)
            .Put("briefcases", -1, 10.4f, 30)
            .PutAll("wheelset", (3.2f, 14.2f, 10), (5.4f, 14.3f, -8), (1.5f, 13.2f, 60));
        // The seven places lie at (i + .5) / 7 of a turn. Leaving out 0 and 6 opens the ring at
        // about 26 degrees on both sides of the y axis, where the train lies.
        for (int i = 1; i < 6; i++) // a ring of seven, but the train has crushed the two between which it fell
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 7);
            map.TallToadstool(sin * 10.4f, cos * 10.4f, violet: i % 2 == 1).Clearing(sin * 10.4f, cos * 10.4f);
        }
        map.TallToadstool(-7.4f, 13.4f).TallToadstool(-8.9f, 13.4f, violet: true).TallToadstool(-10.4f, 12.7f);
        // Twelve clumps stand 30 degrees apart, and every third one is violet.
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            map.Put(i % 3 == 0 ? "toadstools_violet" : "toadstools", sin * 4.2f, 1 + cos * 4.2f, i * 50, .8f);
        }
        map.Mould((-3, -12), (3, -11), (-7.6f, 1), (8, 3), (6, -6), (-6, -7), (1, 11), (7, 12));
        map.PutAll("scree", (-2, -6, 0), (6, 0, 80), (-6, -1, 160), (2, 7, 30), (1.6f, -13.6f, 110)).Air("foxfire_motes", 1, (0, 1), (0, -12));
        map.Furnish(.6f);
    }
}
