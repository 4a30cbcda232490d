namespace Vornic.Content;

/// <summary>
/// The damage of one hit of each gun, relative to 10 for the assault rifle. Each step changes a gun's behaviour in its own way, so each gun has its
/// own numbers to stay as strong as the rifle. <c>tools/range</c> shows the result.
/// </summary>
public static class GunStrengths
{
    /// <summary>
    /// One number for all normal steps, or one for each of the last steps, and a factor for the super gun, whose skill is worth much more with some
    /// guns than with others. <c>dotnet run --project tools -- balance</c> writes the tables from these numbers.
    /// </summary>
    public static readonly IReadOnlyList<(string Gun, double[] Hits, float Super)> All =
    [
        ("weapon_ak47", [10], 1),
        ("weapon_laser", [12.3], 1.41f),
        ("weapon_rpg", [61], 1.34f),
        ("weapon_mg", [2.15, 2.9, 2.7, 2.6, 2.7], .72f),
        ("weapon_scatter", [6.3, 6.4, 6.4], .36f),
        ("weapon_firegun", [16, 10.7], .76f),
        ("weapon_laserX", [10.4], .6f),
        ("weapon_awp", [32], 1.62f),
        ("weapon_elecgun", [40], 1.25f),
        ("weapon_shotgun", [14.4, 11.8, 9.9], 1.09f),
        ("weapon_bouncegun", [33, 37, 44], .91f),
        ("weapon_firecrossbow", [14.7, 16.5, 21], .88f),
        ("weapon_icecrossbow", [25, 28], 1.57f),
        ("weapon_elecrossbow", [17.7, 19.8], 1.21f),
        ("weapon_crossbow", [22, 18.7, 18.1, 15.6], .6f),
        ("weapon_patriot", [17.7], .45f),
        ("weapon_tornado", [24, 28], 1.32f),
        ("weapon_boomcrossbow", [8.7], .38f),
        ("weapon_bubble", [12.7, 12.9, 15.3], 1.62f),
    ];

    public static float Super(string gun) => All.First(one => one.Gun == gun).Super;
}
