using static Vornic.Content.Sounding.Tones;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of throwing and placing second weapons. Their explosions are in <see cref="Impacts"/>.</summary>
static class SecondWeaponSounds
{
    /// <summary>The pin, and the swing of the arm.</summary>
    [Sound("throw")]
    static SoundRecipe Throw() => new(Clink(-5, 2300, .09f), Whoosh(0, 500, 1700, .24f, .04f)) { Variants = 3, Gain = -9 };

    /// <summary>A hollow shot from a wide tube.</summary>
    [Sound("howitzer_fire")]
    static SoundRecipe Howitzer() =>
        new(Thump(5, 150, .28f), Bark(-2, 380, .2f), Clink(-14, 310, .3f), Tail(-10, 900, .5f))
        {
            Distortion = 1.4f,
            Variants = 3,
            Gain = -1,
        };
}
