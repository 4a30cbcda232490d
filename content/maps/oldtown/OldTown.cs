namespace Vornic.Content;

/// <summary>An old town: what all its maps share.</summary>
static class OldTown
{
    public static readonly Theme Town = new(
        new(0x3e434d, 0x585a61, 0x505157, 0x3a4a36, 0x84858a, 0xa8a89e, 0xb09440),
        Houses.Kind.Town,
        "lantern",
        "railing",
        ["planter_red", "planter_yellow", "planter_violet", "bin", "barrels", "bicycle", "rubbish", "post_box", "bench"],
        ["bush", "bush_dry", "flower_bed", "washing"],
        0x24444e
    )
    {
        Rail = "railing",
    };

    // The second name brings rain with it.
    [Registers]
    static void Register() => FightGround.AddScenes("oldtown", "city_02");
}
