/*
 * Holds the theme that the old town's maps pass to their constructors, and the view of the town
 * from afar. FromAfar and Register have no caller here and are marked by attributes instead.
 */
namespace Vornic.Content;

/// <summary>What all maps of the old town share.</summary>
static class OldTown
{
    /// <summary>
    /// Must stay above Town: static fields are set in the order of the text, and Town would
    /// otherwise receive an unset ground.
    /// </summary>
    static readonly Earth ground = new(
        Kerb: 0x84858a,
        Paint: 0xa8a89e,
        Yellow: 0xb09440,
        new('.', Materials.Slabs, 0x585a61),
        new('o', Materials.Cobbles, 0x505157),
        new('=', Materials.Asphalt, 0x3e434d, Verge.Kerb),
        new(',', Materials.Grass, 0x3a4a36, Verge.Border)
    );
    public static readonly Theme Town = new(
        ground,
        TownHouses.Style,
        "lantern",
        "railing",
        ["planter_red", "planter_yellow", "planter_violet", "bin", "barrels", "bicycle", "rubbish", "post_box", "bench"],
        ["bush", "bush_dry", "flower_bed", "washing"]
    )
    {
        Rail = "railing",
        Litter = ["upagain_spill"],
    };

    [Vista(1)]
    static Vista FromAfar() => new(0x4a5f9a, 0xffb07a, 0x7a6488, 0x3a3654) { Skyline = Skyline };

    [Registers]
    static void Register() => FightGround.AddScenes("oldtown");

    static void Skyline(Brush b, Vista vista, Random dice)
    {
        Gables.ClockTower(b.Ink(vista.Far), -42, 0, 172);
        // The far row is drawn first, so that the near one covers it. Heights vary from 70 to 100
        // percent of most: 51.8 to 74 far off, 35 to 50 nearby.
        foreach (var (color, wide, most, lit) in (ReadOnlySpan<(uint, float, float, float)>)[(vista.Far, 40, 74, .1f), (vista.Near, 52, 50, .45f)])
            for (float x = -Vista.Reach; x < Vista.Reach; x += wide)
                b.Transformed(x, 0, 1, 0, b => Gables.House(b, dice, wide / 2, most * (.7f + dice.NextSingle() * .3f), color, lit));
    }
}
