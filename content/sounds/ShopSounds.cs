/*
 * Builds two short recipes from the shared tone builders, a rattle computed in eight steps and a
 * card turn layered by hand.
 */
using static Vornic.Content.Sounding.Tones;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of opening boxes and turning cards.</summary>
static class ShopSounds
{
    /// <summary>
    /// Each knock comes .085 later, 14 higher and 1 louder than the last, so the eighth is
    /// Thump(-7, 248) at .595.
    /// </summary>
    [Sound("box_rattle")]
    static SoundRecipe Rattle() =>
        new([
            .. Enumerable
                .Range(0, 8)
                .SelectMany(i => new[] { Thump(-14 + i, 150 + i * 14, .05f, i * .085f), Clink(-24 + i, 700 + i * 90, .05f, i * .085f + .02f) }),
        ])
        {
            Gain = -7,
        };

    [Sound("card_turn")]
    static SoundRecipe Card() => new(Whoosh(-12, 1200, 5000, .12f), Bar("g5", .1f, -6, .12f), Bell("d6", .15f, -12, .35f)) { Gain = -8 };
}
