namespace Vornic.Content;

/// <summary>An old town: what all its maps share.</summary>
static class OldTown
{
    public static readonly Theme Town = new(
        new(0x60646b, 0xa69c90, 0x8f857a, 0x6a7f4c, 0xc9c1b0, 0xeae4d2, 0xe0b848),
        Houses.Kind.Town,
        "lantern",
        "railing",
        ["planter_red", "planter_yellow", "planter_violet", "bin", "barrels", "bicycle", "rubbish", "post_box", "bench"],
        ["bush", "bush_dry", "flower_bed", "washing"],
        0x3f6f78
    )
    {
        Rail = "railing",
    };

    // The second name brings rain with it.
    [Registers]
    static void Register() => FightGround.AddScenes("oldtown", "city_02");
}
