/*
 * Describes game sounds as data: each method tagged with Sound takes no arguments, layers tones
 * and returns them as a recipe with settings for the sound as a whole. A tone's own start time
 * decides when it is heard, not its place in the list. Coin is the one untagged helper, and the
 * three money recipes are built on it. Long sounds such as the hammering and the crowd are filled
 * in loops from index arithmetic instead of random numbers, so each call gives the same tones. The
 * methods share no state.
 */
using static Vornic.Content.Sounding.Stuff;
using static Vornic.Engine.Timbre;

namespace Vornic.Content.Sounding;

/// <summary>Pickups, the menu, the great moments, the camp.</summary>
static class Things
{
    // ---- what can be taken ----

    static Tone[] Coin(float at, float pitch, float gain = 0) =>
        [Clink(gain, pitch, .16f, at), new() { Gain = gain - 3, At = at, Pitch = pitch * 1.52f, Fade = .28f }, new() { Gain = gain - 9, At = at, Pitch = pitch * 2.41f, Fade = .14f }, Crack(gain - 14, 5000, .008f, at)];

    /// <summary>
    /// Coin layers a Clink, two plain tones at 1.52 and 2.41 times its pitch and a tiny Crack, so
    /// 2350 also sounds at 3572 and 5663.5. Ratios that are not whole numbers keep these from
    /// merging into one musical note, which gives the ring of metal. Its start time is the first
    /// argument and its gain the last.
    /// </summary>
    [Sound("gold")] static SoundRecipe OneCoin() => new(Coin(0, 2350)) { Takes = 3, Loose = 1, Loud = -8 };
    /// <summary>
    /// Four coins start at 0, .055, .1 and .17, each quieter than the one before. Coin's longest
    /// fade, .28, outlasts these gaps, so they blur into one handful.
    /// </summary>
    [Sound("TrySounds/Gold")]
    static SoundRecipe Coins() => new([.. Coin(0, 2250), .. Coin(.055f, 2680, -2), .. Coin(.1f, 2430, -4), .. Coin(.17f, 2900, -7)]) { Takes = 4, Loose = .6f, Loud = -7, Most = 2 };
    /// <summary>
    /// The start grows with i squared, so the coins spill fast and then thin out: the first gap is
    /// .026, the last .134, and the eleventh coin falls at .85. The remainder scatters the pitches
    /// between 2100 and 2999, beginning 2100, 2677, 2354, 2931.
    /// </summary>
    [Sound("coin_box")]
    static SoundRecipe ManyCoins() => new(
        [.. Enumerable.Range(0, 11).SelectMany(i => Coin(.05f + i * i * .006f + i * .02f, 2100 + i * 577 % 900, -i * .7f)), Bar("c6", 0, 0), Bar("g6", .07f, -1), Bell("c7", .14f, -5)]) { Room = .06f, Loud = -4 };

    [Sound("gainprop")] static SoundRecipe Pickup() => new(Bar("e5"), Bar("a5", .05f), Bell("e6", .1f, -5, .45f), Whoosh(-14, 1200, 4000, .2f)) { Room = .06f, Loud = -5, Loose = 0 };
    /// <summary>
    /// The slide stops at 880, which is a5, and the Bell rings an octave above it just before the
    /// slide ends.
    /// </summary>
    [Sound("redHeart")] static SoundRecipe Heart() => new(new() { Pitch = 420, PitchTo = 880, PitchTime = .05f, Attack = .003f, Fade = .12f }, Bell("a6", .045f, -7, .3f)) { Loud = -7, Loose = 1 };

    /// <summary>
    /// Two contacts are heard, at 0 and at .11. The tones that share .11 fuse into one heavy click,
    /// so move them together.
    /// </summary>
    [Sound("equip_weapon")]
    static SoundRecipe Equip() => new(Thump(-5, 170, .06f), Clink(-3, 900, .05f), Crack(-5, 1700, .02f), Clink(0, 640, .08f, .11f), Crack(-1, 1300, .03f, .11f), Thump(0, 150, .1f, .11f), Clink(-11, 2400, .2f, .13f)) { Loud = -3, Loose = .1f, Room = .03f };
    /// <summary>
    /// The Whoosh fills the gap between the first click and the second at .2. Without it they would
    /// sound like two separate events.
    /// </summary>
    [Sound("reload")]
    static SoundRecipe Reload() => new(Clink(-3, 1120, .04f), Crack(-6, 2200, .015f), Whoosh(-16, 900, 1700, .12f, .04f), Clink(0, 760, .06f, .2f), Crack(-2, 1500, .025f, .2f), Thump(-4, 170, .06f, .2f)) { Loud = -6, Loose = .2f };

    // ---- the menu: wood and air, never sharp ----

    [Sound("main_click")] static SoundRecipe Click() => new(Bar("d5", 0, 0, .07f), new() { Gain = -4, Pitch = 240, PitchTo = 120, PitchTime = .03f, Fade = .05f }, Crack(-17, 2600, .008f)) { Loud = -9, Loose = .15f };
    /// <summary>
    /// Both the air and the two notes rise here, and WindowCloses runs them downwards. Keep the
    /// pair mirrored, or the player can't tell them apart by ear.
    /// </summary>
    [Sound("window_open")] static SoundRecipe WindowOpens() => new(Whoosh(0, 500, 1900, .2f), Bar("a4", .04f, -9, .15f), Bar("e5", .09f, -9, .2f)) { Loud = -11, Loose = .1f };
    [Sound("window_close")] static SoundRecipe WindowCloses() => new(Whoosh(0, 1700, 450, .18f), Bar("e5", .02f, -10, .12f), Bar("a4", .07f, -9, .15f)) { Loud = -12, Loose = .1f };
    /// <summary>
    /// The second note is a half step below the first, and that small fall is what reads as a
    /// refusal.
    /// </summary>
    [Sound("denied")] static SoundRecipe Denied() => new(Bar("d#4", 0, 0, .12f), Bar("d4", .1f, 0, .2f), Thump(-9, 130, .06f)) { Loud = -7, Loose = 0 };
    [Sound("countdown")] static SoundRecipe Tick() => new(Bar("a5", 0, 0, .12f), Bar("a4", 0, -3, .2f), Crack(-14, 2400, .01f)) { Loud = -4, Loose = 0, Room = .05f };

    /// <summary>
    /// The bells climb a D major chord in even steps of .07, from .02 to .23.
    /// </summary>
    [Sound("upgrade")]
    static SoundRecipe Upgrade() => new(
        Thump(-3, 140, .14f), Whoosh(-8, 600, 3600, .4f), Bell("d5", .02f, -3), Bell("a5", .09f, -3), Bell("d6", .16f, -3), Bell("f#6", .23f, -4, 1), Sparks(-15, 60, .7f, .2f, 4500)) { Room = .14f, RoomSeconds = 1.1f, Loose = 0, Loud = -3 };

    /// <summary>
    /// The lock turns in two clicks, at 0 and .14, and the G major chord waits until .24 so that it
    /// doesn't cover them.
    /// </summary>
    [Sound("unlock")]
    static SoundRecipe Unlock() => new(
        Clink(0, 700, .06f), Crack(-2, 1500, .03f), Clink(0, 980, .08f, .14f), Thump(0, 170, .12f, .14f), Bell("g5", .24f, -4, 1), Bell("b5", .29f, -4, 1), Bell("d6", .34f, -4, 1), Bell("g6", .4f, -5, 1.2f), Whoosh(-8, 900, 4200, .5f, .18f))
        { Room = .16f, RoomSeconds = 1.2f, Loose = 0, Loud = -2 };

    /// <summary>
    /// The saw tone strains upwards for about .2, the Thump lands as it gives way, and the C major
    /// bells follow from .22.
    /// </summary>
    [Sound("box")]
    static SoundRecipe Box() => new(
        Clink(-4, 520, .08f), new() { Timbre = Saw, Gain = -14, Pitch = 190, PitchTo = 320, PitchTime = .2f, Attack = .05f, Fade = .16f, Around = 1100, Ring = 4 }, Thump(0, 130, .14f, .2f),
        Whoosh(-4, 700, 4500, .4f, .16f), Bell("c6", .22f, -3), Bell("e6", .28f, -3), Bell("g6", .34f, -3), Bell("c7", .4f, -5, 1), Sparks(-14, 70, .7f, .3f, 4500)) { Room = .14f, RoomSeconds = 1.1f, Loose = 0, Loud = -2 };

    [Sound("fight_result")]
    static SoundRecipe Award() => new(Thump(-2, 130, .2f), Bell("f5", 0, -2, .8f), Bell("a5", .08f, -2, .8f), Bell("c6", .16f, -2, .8f), Bell("f6", .26f, -2, 1.3f), Horn("f4", .24f, .3f, -13), Horn("c5", .24f, .3f, -14), Sparks(-14, 60, .8f, .25f, 4500))
        { Room = .18f, RoomSeconds = 1.3f, Loose = 0, Loud = -2 };

    // ---- the great moments ----

    [Sound("win")]
    static SoundRecipe Win() => new(
    [
        Horn("d4", 0, .12f), Horn("a4", 0, .12f), Horn("d4", .2f, .07f), Horn("a4", .2f, .07f), Horn("g4", .36f, .1f), Horn("b4", .36f, .1f),
        Horn("d4", .6f, .8f), Horn("a4", .6f, .8f), Horn("d5", .6f, .8f), Horn("f#5", .6f, .8f, -6), Thump(2, 120, .3f), Thump(0, 120, .2f, .2f), Thump(4, 110, .6f, .6f),
        Tail(-5, 7000, 1.5f, .6f), Bell("d6", .62f, -9, 1.4f), Bell("a6", .7f, -11, 1.4f),
    ]) { Room = .22f, RoomSeconds = 1.8f, Loose = 0, Loud = 0, Most = 1 };

    /// <summary>
    /// The horns step down from a to g to f at 0, .5 and 1, and end on F minor, since g# is its
    /// minor third. The thumps fall with them, 90, 84, 78, at the same three times.
    /// </summary>
    [Sound("loss")]
    static SoundRecipe Loss() => new(
    [
        Horn("a3", 0, .35f, -5), Horn("e4", 0, .35f, -7), Horn("g3", .5f, .35f, -5), Horn("d4", .5f, .35f, -7), Horn("f3", 1, 1, -4), Horn("c4", 1, 1, -7), Horn("g#3", 1, 1, -9),
        Thump(-3, 90, .6f), Thump(-3, 84, .6f, .5f), Thump(0, 78, 1.1f, 1),
    ]) { Room = .28f, RoomSeconds = 2.2f, Loose = 0, Loud = -1, Most = 1 };

    /// <summary>
    /// Two soft thumps beat like a heart, then the Whoosh rises under an E major chord. The last
    /// Thump and the Tail share 1.1, so they land as one blow.
    /// </summary>
    [Sound("revive")]
    static SoundRecipe Revive() => new(
    [
        Thump(2, 85, .2f), Thump(0, 78, .2f, .22f), Whoosh(-2, 300, 4500, 1, .3f), Bell("e5", .6f, -5, 1), Bell("b5", .7f, -5, 1), Bell("e6", .8f, -5, 1), Bell("g#6", .9f, -6, 1.5f), Thump(3, 130, .5f, 1.1f), Tail(-8, 5000, 1, 1.1f),
    ]) { Room = .22f, RoomSeconds = 1.8f, Loose = 0, Most = 1 };

    /// <summary>A siren over a drum: something big is coming.</summary>
    [Sound("TrySounds/Wanning"), Sound("alarm")]
    static SoundRecipe Alarm() => new(
        [.. Enumerable.Range(0, 3).SelectMany(i => new Tone[]
        {
            new() { Timbre = Saw, At = i * .55f, Pitch = 330, PitchTo = 620, PitchTime = .5f, Attack = .03f, Hold = .3f, Fade = .2f, Below = 2400, Above = 250, Voices = 3, Detune = 14, Width = .7f, Drive = 1 },
            Thump(3, 95, .4f, i * .55f), Horn("d3", i * .55f, .2f, -6), Horn("g#3", i * .55f, .2f, -9),
        })]) { Room = .16f, RoomSeconds = 1.4f, Loose = 0, Loud = 1, Most = 1 };

    // ---- the camp ----

    [Sound("campbuild")]
    static SoundRecipe Building()
    {
        var tones = new List<Tone>();
        // The blows fall in groups of three, four and two, with gaps near .24 inside a group and
        // near .48 between groups.
        float[] blows = [0, .24f, .48f, .95f, 1.19f, 1.43f, 1.67f, 2.15f, 2.4f];
        for (int i = 0; i < blows.Length; i++)
        {
            // The remainder is taken before the multiplication, so the factor cycles through 1,
            // 1.07 and 1.14, and the Thump plays 210, 224.7 and 239.4.
            float at = blows[i], pitch = 1 + i % 3 * .07f;
            // The four tones of a blow share one start, and three of them share the factor, so
            // they are heard as one piece of wood being struck.
            tones.AddRange([Thump(-1, 210 * pitch, .08f, at), Crack(-5, 1300, .03f, at), Clink(-7, 620 * pitch, .07f, at), new() { Timbre = Noise, Gain = 0, At = at, Around = 780 * pitch, Ring = 5, Fade = .08f }]);
        }
        // A saw between the hammers.
        for (int i = 0; i < 4; i++) tones.Add(Whoosh(-11, i % 2 == 0 ? 1500 : 2300, i % 2 == 0 ? 2500 : 1400, .22f, .68f + i * .3f));
        // The closing blow is lower and longer, and comes .2 after the last hammer. A blow added
        // to the list should stay before it.
        tones.AddRange([Thump(3, 100, .4f, 2.6f), Tail(-6, 1200, .6f, 2.6f)]);
        return new([.. tones]) { Room = .08f, Loose = 0, Loud = -4, Most = 1 };
    }

    [Sound("campUp")]
    static SoundRecipe CampRises() => new(
        Thump(2, 110, .4f), Horn("c4", 0, .18f), Horn("g4", 0, .18f), Horn("f4", .25f, .18f), Horn("a4", .25f, .18f), Horn("g4", .5f, .7f), Horn("c5", .5f, .7f), Horn("e5", .5f, .7f, -6), Thump(3, 105, .5f, .5f),
        Bell("c6", .52f, -7, 1.2f), Bell("g6", .6f, -9, 1.2f), Tail(-9, 6000, 1, .5f)) { Room = .2f, RoomSeconds = 1.6f, Loose = 0, Most = 1 };

    /// <summary>A crowd: many throats at once, hands, and one breath over all.</summary>
    [Sound("camp_guid_cheer")]
    static SoundRecipe Cheer()
    {
        // These two beds run through the whole sound: attack, hold and fade add up to 4.11. The
        // voices added below have to end within that time.
        var tones = new List<Tone>
        {
            new() { Timbre = Noise, Gain = 0, Attack = .01f, Hold = 3.9f, Fade = .2f, Vowels = "aeaea", Throat = .95f, Flutter = 1.5f, FlutterBy = .3f, Voices = 2, Width = 1 },
            new() { Timbre = Crackle, Gain = 4, Pitch = 60, Attack = .01f, Hold = 3.9f, Fade = .2f, Around = 1500, Ring = 1.5f, Voices = 2, Width = 1 },
        };
        for (int i = 0; i < 22; i++)
        {
            // Both values are scattered by remainders. The pitches start 150, 247, 344, 181 and
            // stay below 410. The starts wrap at 3.1, so voice 5 enters at 3.05 and voice 6 at
            // .56.
            float pitch = 150 + i * 97 % 260, at = i * .61f % 3.1f;
            // A voice lasts .97, so even one that starts just before 3.1 is over by 4.07, inside
            // the beds. The pan walks from -1 to 1 in seven steps, and voices above 270 get the
            // smaller Throat value.
            tones.Add(new()
            {
                Timbre = Saw, Gain = -12, At = at, Pitch = pitch, PitchTo = pitch * 1.25f, PitchTime = .8f, Unsteady = 1.5f, Attack = .12f, Hold = .35f, Fade = .5f,
                Vowels = i % 3 == 0 ? "ea" : i % 3 == 1 ? "oe" : "ae", Throat = pitch > 270 ? .85f : 1.02f, Pan = i % 7 / 3f - 1,
            });
        }
        return new([.. tones]) { Loops = true, Loose = 0, Loud = -7, Most = 1 };
    }

    /// <summary>Half a second to start up, then it runs evenly.</summary>
    [Sound("car_run")]
    static SoundRecipe Engine() => new(
        new() { Timbre = Saw, Pitch = 34, PitchTo = 62, PitchTime = .45f, Attack = .03f, Hold = 2.2f, Fade = .2f, Bend = .5f, BendBy = 3, Below = 900, Ring = 1.3f, Flutter = 31, FlutterBy = .35f, Voices = 2, Width = .4f, Drive = 1.5f },
        new() { Pitch = 34, PitchTo = 62, PitchTime = .45f, Attack = .03f, Hold = 2.2f, Fade = .2f, Drive = 2 },
        new() { Timbre = Noise, Gain = -9, Attack = .05f, Hold = 2.2f, Fade = .2f, Below = 1600, Above = 200, Flutter = 31, FlutterBy = .7f, Voices = 2, Width = 1 },
        Sparks(-8, 90, .3f, 0, 300)) { Loose = 0, Loud = -8, Most = 1 };
}
