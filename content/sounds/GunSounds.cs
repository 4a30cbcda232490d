using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>What the shots of the hero's main guns share. They play constantly, so they are short, dry and quiet enough not to cover warnings.</summary>
static class GunSounds
{
    public static SoundRecipe Shot(params Tone[] tones) =>
        new(tones)
        {
            Distortion = 1.4f,
            Variants = 6,
            Gain = -6,
            MaxVoices = 3,
            PitchVariation = .25f,
        };

    /// <summary>The shot of a gun that fires slowly, and so can be louder.</summary>
    public static SoundRecipe SlowShot(params Tone[] tones) => Shot(tones).Louder(3);

    /// <summary>The shot of a crossbow: string, wood and flying bolt.</summary>
    public static SoundRecipe Bow(params Tone[] more) =>
        SlowShot([
            new()
            {
                Waveform = Pluck,
                Gain = -1,
                Pitch = 98,
                Release = .22f,
                HighPass = 70,
            },
            new()
            {
                Gain = -2,
                Pitch = 240,
                PitchTo = 85,
                PitchSweepTime = .05f,
                Release = .1f,
                Distortion = 1,
            },
            Crack(-9, 2000, .02f),
            Clink(-17, 640, .05f),
            Whoosh(-9, 2600, 900, .22f, .01f),
            .. more,
        ]);
}
